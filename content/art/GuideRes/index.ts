// Light at the edges of the screen while somebody marches towards the player.
import type { Picture, Pictures } from '../Picture';
import { blurred } from '../paint';

/** An eighth of the screen, which they fill: nobody sees that in a soft light. */
const [W, H] = [94, 167];

const glowing = (color: string): Picture => ({
  w: W,
  h: H,
  svg: blurred(
    `<path d="M0 0H${W}V${H}H0ZM4.5 4.5V${H - 4.5}H${W - 4.5}V4.5Z" fill-rule="evenodd" fill="${color}" opacity="0.75"/>`,
    3.5,
  ),
});

export const pictures: Pictures = { alarm: glowing('#e0301c'), relief: glowing('#35b86a') };
