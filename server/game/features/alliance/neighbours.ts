// Rulers whom nobody plays are members like others: every now and then one of them does something for his alliance.
import { kept, now } from '../../players';
import { alliancesOf } from '../../world/alliances/allianceBook';
import { callAsRuler } from '../../world/alliances/helps';
import { alliesOf, rulersOf } from '../../world/alliances/members';
import type { World } from '../../world/World';
import { giveToAll } from './allianceGifts';
import { giveAsRuler } from './science';
import { grantAsRuler, wishAsRuler } from './wishes';

/** Seconds between two deeds in an alliance. */
const PAUSE = 30;

type Deed = (world: World, alliance: number) => void;

const DEEDS: readonly Deed[] = [
  giveAsRuler,
  callAsRuler,
  wishAsRuler,
  grantAsRuler,
  (world, id) => giveToAll(world, id, 'harvest'),
  giveAsRuler,
  grantAsRuler,
  (world, id) => giveToAll(world, id, 'zeal'),
];

export function everySecond(world: World): void {
  for (const { Id } of alliancesOf(world)) {
    const isSeen = alliesOf(world, Id).some((ally) => world.isOnline(ally));
    if (!isSeen || rulersOf(world, Id).length === 0) continue;
    const next = kept(world, `deeds${Id}`, () => ({ at: now() + PAUSE / 2, deed: 0 }));
    if (now() < next.at) continue;
    DEEDS[next.deed % DEEDS.length]?.(world, Id);
    Object.assign(next, { at: now() + PAUSE, deed: next.deed + 1 });
  }
}
