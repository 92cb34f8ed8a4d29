// Draws the divine beasts, and their signs.
import { beastIcon, beastSigns } from '../../art/beasts';
import type { Part } from '../../build/part';
import type { Frames } from '../../pack/sheet';
import { render } from '../figures/render';
import { movie, named, posed } from '../movie';
import { divineBeasts } from '.';

export function parts(): Part[] {
  // The entries are functions, so an icon is rendered only when its function is called, not when
  // the parts are listed.
  const icons: Frames = Object.fromEntries(
    Object.entries(divineBeasts).map(([id, { icon }]) => [
      `godBeastIcon_${id}_png`,
      async () => beastIcon(Number(id), await render(icon.pose(0), icon.view)),
    ]),
  );
  const movies = Object.entries(divineBeasts).flatMap(([id, beast]) =>
    beast.movies.map((moving, kind) => {
      // The number is the place in the beast's list of movies: GodBeast_3_2 is the egg of beast 3
      // in the city.
      const name = `GodBeast_${id}_${kind}`;
      return movie(name, named(name, posed(moving, moving.view)));
    }),
  );
  return [movie('GodBeast', { ...icons, ...beastSigns }), ...movies];
}
