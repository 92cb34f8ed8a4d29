// Short effects of battles, frame by frame.
import type { Picture } from '../../art/Picture';
import { blurred, DARK, definitions, gradient, type Material, RAMPS } from '../../art/paint';

/** Points up, as it flies. */
function arrow(feather: Material, sway: number): Picture {
  const wood = gradient([...RAMPS.orange.slice(0, 3)], 0);
  const trail = gradient([
    [0, '#fff3c4', 0.85],
    [1, '#fff3c4', 0],
  ]);
  return {
    w: 20,
    h: 76,
    svg: `${definitions(wood, trail)}<path d="M7 30L13 30L${11 + sway} 76L${9 + sway} 76Z" fill="${trail[1]}"/><rect x="8.600" y="8" width="2.800" height="34" fill="${wood[1]}" stroke="${DARK}" stroke-width="0.800"/><path d="M10 0L15 12L10 9.500L5 12Z" fill="#fff" stroke="${DARK}" stroke-width="1.200" stroke-linejoin="round"/><path d="M10 34L${4 - sway} 44L${5 - sway} 51L10 45L${15 - sway} 51L${16 - sway} 44Z" fill="${RAMPS[feather][1]}" stroke="${DARK}" stroke-width="1"/>`,
  };
}

/** A blade's flash, with sparks that fly apart; `time` from 0 to 1. */
function slash(time: number, color: string): Picture {
  const open = Math.sin(Math.min(1, time * 1.4) * Math.PI);
  const sparks = [15, 75, 130, 200, 262, 320].map((degrees, i) => {
    const turn = (degrees * Math.PI) / 180;
    const from = 8 + time * (16 + (i % 3) * 4);
    const to = from + 9 * (1 - time);
    const at = (r: number): string =>
      `${(38 + Math.cos(turn) * r).toFixed(1)} ${(38 + Math.sin(turn) * r).toFixed(1)}`;
    return `M${at(from)}L${at(to)}`;
  });
  const blade = `M10 62Q30 ${44 - open * 8} 66 12Q44 ${36 + open * 10} 10 62Z`;
  return {
    w: 76,
    h: 76,
    svg: `${blurred(`<circle cx="38" cy="38" r="${8 + open * 15}" fill="${color}" opacity="${(0.75 * (1 - time)).toFixed(2)}"/>`, 5)}<path d="${blade}" fill="#fff" opacity="${open.toFixed(2)}"/><path d="${sparks.join('')}" stroke="#ffe28a" stroke-width="3" stroke-linecap="round" opacity="${(1 - time * 0.8).toFixed(2)}"/>`,
  };
}

/** What boots and hooves raise. */
function dust(time: number): Picture {
  const cloud = (x: number, y: number, r: number): string =>
    `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${r * 0.7}"/>`;
  const spread = time * 9;
  const shapes =
    cloud(18 - spread, 22 - time * 4, 7 + time * 6) +
    cloud(30 + spread, 21 - time * 6, 6 + time * 7) +
    cloud(24, 16 - time * 8, 6 + time * 6);
  return {
    w: 48,
    h: 36,
    svg: blurred(`<g fill="#dcc08e" opacity="${(0.62 * (1 - time)).toFixed(2)}">${shapes}</g>`, 2.5),
  };
}

const flight = (feather: Material): Picture[] => [-1.5, 0, 1.5, 0].map((sway) => arrow(feather, sway));
const blow = (color: string): Picture[] => [0.05, 0.25, 0.45, 0.65, 0.85].map((time) => slash(time, color));

/** 098 is the player's side, 099 the enemy's. */
export const effects: Record<string, Picture[]> = {
  Effect_32098: flight('blue'),
  Effect_32099: flight('red'),
  /** From the emperor's towers, and where it hits. */
  Effect_3001: flight('orange'),
  Effect_3002: blow('#ffb45a'),
  Effect_dust: [0, 0.2, 0.4, 0.6, 0.8].map(dust),
  Effect_hit_098: blow('#8fd0ff'),
  Effect_hit_099: blow('#ff9a6a'),
};
