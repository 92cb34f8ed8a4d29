// The ground of the arena: its hall between the flags of both sides.
import { arena } from '../../scene/buildings/leisure';
import { moved } from '../../scene/render/faces';
import { paintPicture } from '../../scene/render/picture';
import type { Pictures } from '../Picture';
import { blurred, definitions, glow, gradient, plate, rim } from '../paint';

/**
 * The size is used again for the inner drawing, which is 12 less each way (682 by 188) to leave 6
 * for the rim.
 */
const [W, H] = [694, 200];
/**
 * Painted once while the module loads; the top-level await makes importers wait until it is done.
 */
const hall = await paintPicture(moved(arena(), [0, 0, 0], -45), {
  w: 420,
  h: 330,
  middle: [210, 220],
  density: 2,
});

const dusk = gradient(['#2a1c3c', '#7a3a4a', '#e08a52']);
const light = glow([
  [0, '#ffd890', 0.8],
  [1, '#ffd890', 0],
]);
const shape = plate(W, H, 10);

/**
 * The nested svg cuts off what passes its edge, as the hall does: 330 * 0.86 is about 284, against
 * a height of 188. The offset in `whole` is multiplied by 0.86 because the translation acts
 * outside the scale. The rim comes last, over the cut.
 */
export const pictures: Pictures = {
  ground: {
    w: W,
    h: H,
    svg: [
      definitions(dusk, light),
      `<path d="${shape(4)}" fill="${dusk[1]}"/>`,
      `<svg x="6" y="6" width="${W - 12}" height="${H - 12}">`,
      `<ellipse cx="500" cy="150" rx="260" ry="130" fill="${light[1]}"/>`,
      blurred(`<ellipse cx="500" cy="190" rx="210" ry="22" fill="#1d1009" opacity="0.5"/>`, 6),
      `<g transform="translate(${310 + (hall.whole?.x ?? 0) * 0.86} ${-86 + (hall.whole?.y ?? 0) * 0.86}) scale(0.86)">${hall.svg}</g></svg>`,
      rim(shape, { metal: 'bronze', rim: 5 }),
    ].join(''),
  },
};
