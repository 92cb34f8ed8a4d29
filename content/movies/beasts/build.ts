// Draws the beasts of the world map.
import type { Part } from '../../build/part';
import { cutOut, movie, named, posed } from '../movie';
import { beasts } from '.';

/** They always look at us. The first frame also stands for them in lists. */
export const parts = (): Part[] =>
  Object.entries(beasts).map(([id, { view, actions }]) => {
    const frames = actions.stand ? posed(actions.stand, { ...view, turn: 0 }) : [];
    const [first] = frames;
    const name = `Monster_${id}`;
    return movie(name, {
      ...named(`${name}_`, frames, 3),
      ...(first && { [`${name}_icon`]: cutOut(first) }),
    });
  });
