// Draws the game of the hunt, seen from the side: it runs to the right.
import type { Made } from '../../build/step';
import { render } from '../figures/render';
import { named, writeMovie } from '../movie';
import { animals } from '.';

const TO_THE_RIGHT = 90;

export const build = (root: string): Promise<Made[]> =>
  Promise.all(
    Object.entries(animals).flatMap(([id, { view, actions }]) =>
      Object.entries(actions).map(async ([action, { frames, pose }]) => {
        const poses = Array.from({ length: frames }, (_, i) => pose(i / frames));
        const drawn = await Promise.all(
          poses.map((solids) => render(solids, { ...view, turn: TO_THE_RIGHT })),
        );
        const name = `Animal_${id}_${action}`;
        return writeMovie(root, name, named(`${name}_`, drawn, 3));
      }),
    ),
  );
