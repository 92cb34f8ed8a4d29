// Light on the main screen: a gem that marks the story's line ("renwu"), calm or with its reward waiting, and a glint
// over the chest of the first purchase ("shouchong").
import type { Key } from '../../../src/engine/skeleton/format';
import type { Picture } from '../../art/Picture';
import { RAMPS, raised } from '../../art/paint';
import { shine, spark } from './bits';
import type { Skeleton } from './index';
import { rays, turning } from './rewards';

/**
 * Draws small lights for the main screen: a golden diamond that is calm, or swells before a shine,
 * rays that turn without it, and two glints that follow each other. The parts of the first
 * skeleton have no picture of their own, so each action shows just what its tracks name.
 */
const gem = (size: number): Picture => {
  // The tips stay 3 away from the border, which leaves room for the raised edge: a size of 28
  // gives a middle of 14 and tips at 3 and 25.
  const [c, r] = [size / 2, size / 2 - 3];
  const shape = `<path d="M${c} ${c - r}L${c + r} ${c}L${c} ${c + r}L${c - r} ${c}Z" fill="${RAMPS.gold[1]}"/>`;
  return { w: size, h: size, svg: raised(shape, { edge: 1, height: 4, shine: 0.8 }) };
};

const breath = (least: number, most: number, time: number): Key[] => [
  [0, least, 'swing'],
  [time / 2, most, 'swing'],
  [time, least],
];

/**
 * Action 1 only has to set the picture, so it plays once and is very short. A part that an action
 * doesn't name stays empty.
 */
const renwu = async (): Promise<Skeleton> => ({
  pictures: { gem: gem(28), rays: rays(150, 10, '#ffd76a'), shine: shine(70, '#ffd27a') },
  parts: [
    { name: 'rays', picture: '', glows: true },
    { name: 'shine', picture: '', glows: true },
    { name: 'gem', picture: '' },
  ],
  actions: {
    '1': { duration: 40, times: 1, tracks: { gem: { picture: [[0, 'gem']] } } },
    '2': {
      duration: 1600,
      tracks: {
        shine: { picture: [[0, 'shine']], scale: breath(0.7, 1.1, 1600) },
        gem: { picture: [[0, 'gem']], scale: breath(1, 1.2, 1600) },
      },
    },
    // Behind the button of all tasks.
    '3': {
      duration: 9000,
      tracks: { rays: { picture: [[0, 'rays']], rotation: turning(360, 9000) } },
    },
  },
});

/**
 * The glints run from 200 to 900 ms and from 900 to 1600, so the second starts as the first goes
 * out, and the rest of the 3200 is a pause. Their keys don't start at 0, and the parts themselves
 * have an alpha of 0.
 */
const shouchong = async (): Promise<Skeleton> => ({
  pictures: { spark: spark(40, '#ffe08a') },
  parts: [
    { name: 'first', picture: 'spark', x: -16, y: -12, alpha: 0, glows: true },
    { name: 'second', picture: 'spark', x: 15, y: 5, alpha: 0, glows: true },
  ],
  actions: {
    shouchong: {
      duration: 3200,
      tracks: Object.fromEntries(
        [200, 900].map((start, i) => [
          i === 0 ? 'first' : 'second',
          {
            alpha: [
              [start, 0],
              [start + 250, 1],
              [start + 700, 0],
            ],
            scale: [
              [start, 0.3],
              [start + 250, 1],
              [start + 700, 0.4],
            ],
          },
        ]),
      ),
    },
  },
});

export const hud = { renwu, shouchong };
