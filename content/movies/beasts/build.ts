// Draws the beasts of the world map.
import type { Made } from '../../build/step';
import { render } from '../figures/render';
import { named, writeMovie } from '../movie';
import { beasts } from '.';

/** They always look at us. The first frame also stands for them in lists. */
export const build = (root: string): Promise<Made[]> =>
  Promise.all(
    Object.entries(beasts).map(async ([id, { view, actions }]) => {
      const { frames = 0, pose } = actions.stand ?? {};
      const poses = Array.from({ length: frames }, (_, i) => pose?.(i / frames) ?? []);
      const drawn = await Promise.all(poses.map((solids) => render(solids, { ...view, turn: 0 })));
      const [first] = drawn;
      const name = `Monster_${id}`;
      return writeMovie(root, name, {
        ...named(`${name}_`, drawn, 3),
        ...(first && { [`${name}_icon`]: { w: first.w, h: first.h, svg: first.svg } }),
      });
    }),
  );
