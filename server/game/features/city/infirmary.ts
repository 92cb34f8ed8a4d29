// The infirmary: the wounded come, wait, and are healed, faster for those who pay.
import { ArmState, type HospitalObj } from '#protocol/records/city';
import type { Answers, Push } from '../../answers';
import { unitsOf } from '../../city/board';
import { bed, healingLeft, hospitalOf, releaseHealed, watchHealing } from '../../city/healing';
import { troops } from '../../city/rows';
import { buyTime, HEALING } from '../../city/speedUp';
import { now, type Player } from '../../players';

/**
 * As Type in a request it means the wounded of all kinds.
 */
const ANY = -1;

const tell = ({ user }: Player, push: Push): void => push('S2C_Hospital', { Hospital: user.Hospital });

export const answers: Answers = {
  C2S_HospitalHurt(player, { Id }, push) {
    const unit = unitsOf(player)[Id];
    const isIn = unit?.ArmState === ArmState.Hurt && bed(player, [unit], push).length > 0;
    return { Ret: isIn ? 1 : 0, Id };
  },

  C2S_HospitalRepair(player, { Type }, push) {
    // Those already healed leave first, so that an emptied list is seen as empty below and healing
    // gets a new start.
    releaseHealed(player, push);
    const hospital = hospitalOf(player);
    const isMeant = ({ CId }: HospitalObj): boolean => Type === ANY || troops(CId)?.Type === Type;
    const coming = hospital.Wait.filter(isMeant);
    if (coming.length === 0) return { Ret: 0 };
    // The start is set only when nobody is being healed. Resetting it for a list in progress would
    // throw away the time already served. It must be tested before the newcomers are added.
    if (hospital.List.length === 0) hospital.STime = now();
    hospital.Wait = hospital.Wait.filter((one) => !isMeant(one));
    hospital.List.push(...coming);
    const units = unitsOf(player);
    // Runs after the newcomers have joined the list, so healingLeft counts them too. One who is no
    // longer on the board is skipped here and in the push.
    for (const { Id } of coming) {
      const unit = units[Id];
      if (unit) unit.Time = now() + healingLeft(player);
    }
    tell(player, push);
    push('S2C_MCUp', { List: coming.flatMap(({ Id }) => units[Id] ?? []) });
    watchHealing(player, push);
    return { Ret: 1 };
  },

  C2S_HospitalFast(player, { Idx, Num }, push) {
    releaseHealed(player, push);
    const bought = buyTime(player, { Idx, Num, left: healingLeft(player) }, HEALING, push);
    if (bought === 0) return { Ret: 0 };
    // Bought time moves the start of healing back. The second release then lets out those whose
    // time is up, before the client is told and the watch is set anew.
    hospitalOf(player).STime -= bought;
    releaseHealed(player, push);
    tell(player, push);
    watchHealing(player, push);
    return { Ret: 1 };
  },
};
