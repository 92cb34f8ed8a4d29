// Light at the edges of the screen while somebody marches towards the player.
import type { Picture, Pictures } from '../Picture';
import { blurred } from '../paint';

const [W, H] = [375, 667];

const glowing = (color: string): Picture => ({
  w: W,
  h: H,
  svg: blurred(
    `<path d="M0 0H${W}V${H}H0ZM18 18V${H - 18}H${W - 18}V18Z" fill-rule="evenodd" fill="${color}" opacity="0.75"/>`,
    14,
  ),
});

export const pictures: Pictures = { alarm: glowing('#e0301c'), relief: glowing('#35b86a') };
