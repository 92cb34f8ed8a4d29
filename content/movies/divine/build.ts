// Draws the divine beasts, and their signs.
import { beastIcon, beastSigns } from '../../art/beasts';
import type { Made } from '../../build/step';
import { render } from '../figures/render';
import { named, writeMovie } from '../movie';
import { divineBeasts } from '.';

export async function build(root: string): Promise<Made[]> {
  const icons = Object.entries(divineBeasts).map(async ([id, { icon }]) => {
    const face = await render(icon.pose(0), icon.view);
    return [`godBeastIcon_${id}_png`, beastIcon(Number(id), face)] as const;
  });
  const movies = Object.entries(divineBeasts).flatMap(([id, { movies }]) =>
    movies.map(async ({ view, frames, pose }, kind) => {
      const times = Array.from({ length: frames }, (_, i) => i / frames);
      const drawn = await Promise.all(times.map((time) => render(pose(time), view)));
      const name = `GodBeast_${id}_${kind}`;
      return writeMovie(root, name, named(name, drawn));
    }),
  );
  const pictures = { ...Object.fromEntries(await Promise.all(icons)), ...beastSigns };
  return [await writeMovie(root, 'GodBeast', pictures), ...(await Promise.all(movies))];
}
