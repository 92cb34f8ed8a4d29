// The divine beasts, by row of table GodBeast: in the city and in windows, hatched or still in the egg.
import { SIZE } from '../../art/beasts';
import type { Material } from '../../art/paint';
import { wave } from '../armies/Unit';
import { dragon } from '../beasts/dragon';
import type { View } from '../figures/render';
import { ball, moved, type Solid } from '../figures/solids';
import { baize } from './baize';
import { bird } from './bird';
import { qilin } from './qilin';
import { tiger } from './tiger';
import { tortoise } from './tortoise';

interface Beast {
  pose(time: number): Solid[];
  /** Degrees that it's turned from looking at us. */
  turn: number;
  /** The middle of its face: how high, and how far in front. */
  face: readonly [up: number, forward: number];
  /** Of the egg: the shell and its spots. */
  egg: readonly [shell: Material, spots: Material];
}

const azure = dragon({ back: 'blue', belly: 'parchment', mane: 'jade', horns: 'gold', eyes: 'gold' }, 0.9);

const BEASTS: Record<number, Beast> = {
  1: {
    pose: (time) => azure.actions.stand?.pose(time) ?? [],
    turn: 20,
    face: [134, 22],
    egg: ['blue', 'white'],
  },
  2: { pose: tiger, turn: 38, face: [102, 52], egg: ['white', 'ink'] },
  3: { pose: bird, turn: 25, face: [122, 14], egg: ['vermilion', 'gold'] },
  4: { pose: tortoise, turn: 38, face: [74, 76], egg: ['ink', 'jade'] },
  5: { pose: qilin, turn: 38, face: [106, 54], egg: ['gold', 'vermilion'] },
  6: { pose: baize, turn: 38, face: [108, 54], egg: ['white', 'purple'] },
};

const SPOTS: readonly (readonly [degrees: number, up: number, size: number])[] = [
  [-38, 0.35, 11],
  [12, 0.62, 8],
  [44, 0.12, 10],
  [-8, -0.1, 7],
  [-62, -0.3, 9],
  [22, -0.42, 11],
  [150, 0.3, 12],
  [230, 0.1, 10],
];
const [WIDE, HIGH] = [40, 54];

/** Something stirs inside. */
function egg(time: number, { egg: [shell, spots] }: Beast): Solid[] {
  const marks = SPOTS.map(([degrees, up, size]) => {
    const turn = (degrees * Math.PI) / 180;
    const out = Math.sqrt(1 - up ** 2) * (WIDE - size * 0.3);
    return ball(
      [Math.sin(turn) * out, up * (HIGH - 2), Math.cos(turn) * out],
      [size, size * 1.15, size * 0.55],
      spots,
      {
        turn: [0, degrees],
        shine: 0.6,
      },
    );
  });
  const whole = [ball([0, 0, 0], [WIDE, HIGH, WIDE], shell, { shine: 0.7 }), ...marks];
  const straw = Array.from({ length: 16 }, (_, i) => {
    const turn = (i / 16) * 2 * Math.PI;
    return ball(
      [Math.cos(turn) * 40, 8, Math.sin(turn) * 40],
      [17, 8 + (i % 3) * 2, 12],
      i % 2 ? 'bronze' : 'parchment',
      {
        turn: [0, (-i / 16) * 360 + 70, 12],
      },
    );
  });
  return [...moved(whole, [0, HIGH + 4, 0], [0, 0, wave(time) * 5]), ...straw];
}

export interface Look {
  view: View;
  frames: number;
  pose(time: number): Solid[];
}

/** Seen from above as everything on the map, where it stands on the altar behind its place; or from the front as somebody who presents himself. */
const inCity = (turn: number): View => ({ w: 190, h: 420, feet: [95, 135], turn, shadow: 52 });
const inWindow = (turn: number): View => ({ w: 330, h: 330, feet: [165, 280], turn, shadow: 90, slant: 14 });
const [SMALL, LARGE] = [0.6, 1.25];
const [BEAST_FRAMES, EGG_FRAMES] = [8, 6];

/** Larger, so that the face fills an icon. */
const CLOSE = 1.9;

function iconOf({ pose, turn, face: [up, forward] }: Beast): Look {
  const right = Math.sin((turn * Math.PI) / 180) * forward;
  const feet = [SIZE / 2 - right * CLOSE, SIZE / 2 + up * CLOSE] as const;
  return {
    view: { w: SIZE, h: SIZE, feet, turn, slant: 6 },
    frames: 1,
    pose: (time) => moved(pose(time), [0, 0, 0], [], CLOSE),
  };
}

/** By their number: in the city and in windows, then the egg in the city and in windows. */
function moviesOf(beast: Beast): Look[] {
  const { pose, turn } = beast;
  const sized =
    (make: (time: number) => Solid[], size: number) =>
    (time: number): Solid[] =>
      moved(make(time), [0, 0, 0], [], size);
  const shell = (time: number): Solid[] => egg(time, beast);
  return [
    { view: inCity(turn), frames: BEAST_FRAMES, pose: sized(pose, SMALL) },
    { view: inWindow(turn), frames: BEAST_FRAMES, pose: sized(pose, LARGE) },
    { view: inCity(0), frames: EGG_FRAMES, pose: sized(shell, SMALL) },
    { view: inWindow(0), frames: EGG_FRAMES, pose: sized(shell, LARGE * 1.3) },
  ];
}

export const divineBeasts: Record<string, { icon: Look; movies: Look[] }> = Object.fromEntries(
  Object.entries(BEASTS).map(([id, beast]) => [id, { icon: iconOf(beast), movies: moviesOf(beast) }]),
);
