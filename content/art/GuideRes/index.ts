// Light at the edges of the screen while somebody marches towards the player.
import type { Picture, Pictures } from '../Picture';
import { definitions, gradient } from '../paint';

/** A quarter of the screen, which they fill: nobody sees that in a soft light. */
const [W, H] = [188, 334];
const REACH = 24;
const STRENGTH = 0.6;

function glowing(color: string): Picture {
  const between = (side: number, angle: number) => {
    const reach = REACH / side;
    const soft = reach / 2;
    return gradient(
      [
        [0, color, STRENGTH],
        [soft, color, STRENGTH / 3],
        [reach, color, 0],
        [1 - reach, color, 0],
        [1 - soft, color, STRENGTH / 3],
        [1, color, STRENGTH],
      ],
      angle,
    );
  };
  const [across, down] = [between(W, 0), between(H, 90)];
  const light = (fill: string): string => `<path d="M0 0H${W}V${H}H0Z" fill="${fill}"/>`;
  return { w: W, h: H, svg: definitions(across, down) + light(across[1]) + light(down[1]) };
}

export const pictures: Pictures = { alarm: glowing('#e0301c'), relief: glowing('#35b86a') };
