// How active an alliance is today: what members do together counts, and each stage brings a gift for all.
import { allianceTables } from '../../../content/rules/alliance';
import { dayOf } from '../day';
import { now } from '../players';
import { earn } from '../purse';
import { allianceOf, zealOf } from './allianceBook';
import { alliesOf } from './members';
import type { World } from './World';

export function stir(world: World, id: number, points = 1): void {
  const alliance = allianceOf(world, id);
  if (!alliance) return;
  const before = zealOf(alliance);
  const Liveness = before + points;
  alliance.zeal = { day: dayOf(now()), points: Liveness };
  const reached = allianceTables.GangLiveness.filter(({ MaxNum }) => before < MaxNum && MaxNum <= Liveness);
  for (const ally of alliesOf(world, id)) {
    const push = world.push(ally);
    push('S2C_NGangLiveness', { Liveness });
    for (const { Award } of reached) earn(ally, Award, push);
  }
}
