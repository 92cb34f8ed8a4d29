// How active an alliance is today: what members do together counts, and each stage brings all a reward by mail.
import { allianceTables } from '../../../../content/rules/alliance';
import { dayOf } from '../../day';
import { kept, now, type Player } from '../../players';
import { allianceOf, zealOf } from '../../world/alliances/allianceBook';
import { alliesOf } from '../../world/alliances/members';
import type { World } from '../../world/World';
import { reward } from '../mail';

/** The last stage that he has been paid for today, in whichever alliance. */
function paidStage(player: Player) {
  const today = dayOf(now());
  const paid = kept(player, 'zealPaid', () => ({ day: today, stage: 0 }));
  if (paid.day !== today) Object.assign(paid, { day: today, stage: 0 });
  return paid;
}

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
    const paid = paidStage(ally);
    for (const { MaxNum, Award } of reached.filter((stage) => stage.MaxNum > paid.stage)) {
      reward(ally, 'alliance.mail.activity', Award, push);
      paid.stage = MaxNum;
    }
  }
}
