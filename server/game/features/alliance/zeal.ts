// How active an alliance is today: what members do together counts, and each stage brings all a reward by mail.
import { allianceTables } from '../../../../content/rules/alliance';
import { dayOf } from '../../day';
import { now } from '../../players';
import { allianceOf, zealOf } from '../../world/allianceBook';
import { alliesOf } from '../../world/members';
import type { World } from '../../world/World';
import { reward } from '../mail';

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
    for (const { Award } of reached) reward(ally, 'alliance.mail.activity', Award, push);
  }
}
