// Draws the armies of the maps, and their pictures in lists.
import { late } from '../../art/late';
import { type Part, together } from '../../build/part';
import type { Frames } from '../../pack/sheet';
import { cutOut, movie, named, posed } from '../movie';
import { armies } from '.';
import { DRAWN, eachAction } from './actions';

export const parts = (): Part[] => [together(stills()), ...marches()];

/** How much larger new troops are presented. */
const LARGE = 2.5;

/** Standing still, for lists and for phones that show no movies on the map. */
function stills(): Part[] {
  const icons: Frames = {};
  const large: Frames = {};
  for (const [id, { view, actions }] of Object.entries(armies)) {
    const [standing] = actions.stand ? posed(actions.stand, { ...view, turn: DRAWN[2] }) : [];
    if (!standing) continue;
    const first = late(standing);
    icons[`Army_${id}_icon_png`] = cutOut(first);
    large[`newArmy_${id}_png`] = async () => {
      const { w, h, svg } = await first();
      return { w: w * LARGE, h: h * LARGE, svg: `<g transform="scale(${LARGE})">${svg}</g>` };
    };
  }
  return [movie('ArmyIcon', icons), movie('NewArmy', large)];
}

const marches = (): Part[] =>
  eachAction(armies, (id, action, seen) => {
    const name = `Army_${id}_${action}`;
    const sides = Object.entries(seen).map(([side, frames]) => named(`${name}_${side}`, frames));
    return movie(name, Object.assign({}, ...sides));
  });
