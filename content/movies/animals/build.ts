// Draws the game of the hunt, seen from the side: it runs to the right.
import type { Part } from '../../build/part';
import { movie, named, posed } from '../movie';
import { animals } from '.';

const TO_THE_RIGHT = 90;

export const parts = (): Part[] =>
  Object.entries(animals).flatMap(([id, { view, actions }]) =>
    Object.entries(actions).map(([action, moving]) => {
      const name = `Animal_${id}_${action}`;
      return movie(name, named(`${name}_`, posed(moving, { ...view, turn: TO_THE_RIGHT }), 3));
    }),
  );
