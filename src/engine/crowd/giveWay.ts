// The rule by which one agent avoids another: of all velocities relative to the other that would make the two meet
// within the horizon, it takes the shortest way out. Both do so, and each takes half of that way.
import type { CrowdAgent } from './CrowdAgent';
import type { Rules } from './Rules';

/** Everybody keeps a little to one side: two who come straight at each other would stop for ever. */
const LEAN = 0.1;
const LEAN_LENGTH = Math.sqrt(1 + LEAN * LEAN);

export function giveWay(
  agent: CrowdAgent,
  other: CrowdAgent,
  horizon: number,
  timeStep: number,
  rules: Rules,
): void {
  const x = other.x - agent.x;
  const y = other.y - agent.y;
  const velocityX = agent.velocityX - other.velocityX;
  const velocityY = agent.velocityY - other.velocityY;
  const reach = agent.radius + other.radius;
  const square = x * x + y * y;
  const overlap = square <= reach * reach;

  // Velocities that make them meet form a cone with a round tip: the disc of those that meet at the very horizon.
  const time = overlap ? timeStep : horizon;
  const fromTipX = velocityX - x / time;
  const fromTipY = velocityY - y / time;
  const fromTip = Math.sqrt(fromTipX * fromTipX + fromTipY * fromTipY);
  const ahead = fromTipX * x + fromTipY * y;

  // The way out: its direction, and its length, which is negative for a velocity that is out already.
  let nx: number;
  let ny: number;
  let way: number;
  if (overlap || ahead < -reach * fromTip) {
    const outX = fromTip > 0 ? fromTipX / fromTip : Math.sign(agent.order - other.order);
    const outY = fromTip > 0 ? fromTipY / fromTip : 0;
    nx = (outX - LEAN * outY) / LEAN_LENGTH;
    ny = (outY + LEAN * outX) / LEAN_LENGTH;
    way = reach / time - fromTipX * nx - fromTipY * ny;
  } else {
    const side = x * fromTipY - y * fromTipX > 0 ? 1 : -1;
    const leg = Math.sqrt(square - reach * reach);
    nx = (-side * (y * leg + side * x * reach)) / square;
    ny = (side * (x * leg - side * y * reach)) / square;
    way = -(velocityX * nx + velocityY * ny);
  }
  const share = other.maxNeighbours > 0 ? 0.5 : 1;
  rules.nx[rules.count] = nx;
  rules.ny[rules.count] = ny;
  rules.least[rules.count++] = agent.velocityX * nx + agent.velocityY * ny + way * share;
}
