// A general with his banner between two spearmen: what marches over the world map.
import type { Material } from '../../art/paint';
import { moved, type Solid } from '../figures/solids';
import type { Vector } from '../figures/vectors';
import { rider } from './cavalry';
import { marching, thrusting } from './infantry';
import { breath, type Unit } from './Unit';
import { banner } from './weapons';

/**
 * From the belt, as `rider` expects it. The hand and the banner both use it, so the pole stays in
 * his grip.
 */
const HAND: Vector = [-13, 3, 5];

interface Colours {
  coat: Material;
  horse: Material;
  mane: Material;
  flag: Material;
}

/**
 * `time` moves only the cloth of the banner, and `stride` the horse. Without a stride the horse
 * stands, as it does in the attack.
 */
const general = ({ coat, horse, mane, flag }: Colours, time: number, stride?: number): Solid[] =>
  rider(
    { stride, right: HAND, lean: 2, weapon: banner(HAND, flag, time) },
    { coat, armour: 'gold', plume: 'red' },
    { skin: horse, mane, cloth: coat },
  );

/**
 * The second spearman is 0.3 ahead, so that the two don't move as one. The remainder is needed: at
 * time 0.8 he is at 0.1, while 1.1 would make `strike` raise a negative number to the power 1.5,
 * which is NaN.
 */
const between = (leader: Solid[], spearman: (time: number) => Solid[], time: number): Solid[] => [
  ...moved(leader, [0, 0, 6]),
  ...moved(spearman(time), [30, 0, -12]),
  ...moved(spearman((time + 0.3) % 1), [-30, 0, -16]),
];

/**
 * The colours reach only the general and his horse. The spearmen are called with a time alone and
 * so wear the default dress of the infantry.
 */
const companyIn = (colours: Colours): Unit => ({
  view: { w: 190, h: 180, feet: [95, 110], shadow: 46 },
  actions: {
    run: { frames: 8, pose: (time) => between(general(colours, time, time), marching, time) },
    attack: { frames: 6, pose: (time) => between(general(colours, breath(time)), thrusting, time) },
  },
});

export const company = companyIn({ coat: 'purple', horse: 'white', mane: 'stone', flag: 'vermilion' });
export const jadeCompany = companyIn({ coat: 'jade', horse: 'bronze', mane: 'gold', flag: 'gold' });
