// A general with his banner between two spearmen: what marches over the world map.
import { moved, type Solid } from '../figures/solids';
import type { Vector } from '../figures/vectors';
import { rider } from './cavalry';
import { marching, thrusting } from './infantry';
import { breath, type Unit } from './Unit';
import { banner } from './weapons';

const DRESS = { coat: 'purple', armour: 'gold', plume: 'red' } as const;
const GREY_HORSE = { skin: 'white', mane: 'stone', cloth: 'purple' } as const;
const HAND: Vector = [-13, 3, 5];

const general = (time: number, stride?: number): Solid[] =>
  rider({ stride, right: HAND, lean: 2, weapon: banner(HAND, 'vermilion', time) }, DRESS, GREY_HORSE);

const between = (leader: Solid[], spearman: (time: number) => Solid[], time: number): Solid[] => [
  ...moved(leader, [0, 0, 6]),
  ...moved(spearman(time), [30, 0, -12]),
  ...moved(spearman((time + 0.3) % 1), [-30, 0, -16]),
];

export const company: Unit = {
  view: { w: 190, h: 180, feet: [95, 110], shadow: 46 },
  actions: {
    run: { frames: 8, pose: (time) => between(general(time, time), marching, time) },
    attack: { frames: 6, pose: (time) => between(general(breath(time)), thrusting, time) },
  },
};
