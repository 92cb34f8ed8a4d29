// What comes over the whole screen while a player is led: the light of a new city, and darkness that warns.
import type { Picture } from '../../art/Picture';
import { definitions, glow } from '../../art/paint';
import type { Skeleton } from './index';

const SIDE = 200;
const TO_SCREEN = 9;

function cloud(color: string, middle: number, edge: number): Picture {
  const light = glow([
    [0, color, middle],
    [1, color, edge],
  ]);
  return {
    w: SIDE,
    h: SIDE,
    svg: `${definitions(light)}<rect width="100%" height="100%" fill="${light[1]}"/>`,
  };
}

const film = async (picture: Picture, actions: Skeleton['actions']): Promise<Skeleton> => ({
  density: 0.5,
  pictures: { cloud: picture },
  parts: [
    { name: 'all', scaleX: TO_SCREEN, scaleY: TO_SCREEN },
    { name: 'cloud', parent: 'all', picture: 'cloud' },
  ],
  actions,
});

const alpha = (...keys: [time: number, alpha: number][]) => ({
  duration: keys.at(-1)?.[0] ?? 0,
  tracks: { cloud: { alpha: keys } },
});

export const guide = {
  /** It rises, and stays. */
  xinshou: () =>
    film(cloud('#ffe9a8', 0.6, 0), {
      1: alpha([0, 0], [900, 1]),
      2: alpha([0, 1], [1400, 0.7], [2800, 1]),
    }),
  heian: () => film(cloud('#12060a', 0.1, 0.85), { heian: alpha([0, 0], [700, 1], [2200, 1], [3000, 0]) }),
};
