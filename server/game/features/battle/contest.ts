// The contest: everybody fights with the same numbers, against rivals of the stand-in server's own.
import type { PVPBattleInfo } from '#protocol/records/battle';
import type { Answers } from '../../answers';
import { beginFight, endFight, guardsOf, REFUSED, sideOf } from '../../battle/fights';

/** Rivals borrow their line-ups from the expedition's passes, rows of table Monster. */
const RIVALS = { first: 5001, count: 36 };
/**
 * Points for a win; a defeat brings 0.
 */
const POINTS = 20;

export const answers: Answers = {
  C2S_ArenaBattleEx(player, { AttInfo, OtherId }) {
    if (!AttInfo.Plan?.length) return REFUSED;
    // The same id meets the same line-up each time. Id 40 leaves 4 and gives row 5005. Math.abs is
    // needed because a remainder keeps its sign, and a negative one would fall below the first
    // row.
    const rival = guardsOf(RIVALS.first + (Math.abs(OtherId) % RIVALS.count));
    Object.assign(rival.Info, { Name: `Rival ${OtherId}`, Lv: player.user.IdentityLv });
    return beginFight(player, 'contest', OtherId, sideOf(player, AttInfo), rival);
  },

  C2S_ArenaBattleRet(player, { BattleToken, Win }) {
    const { user } = player;
    // Reads the counters at the moment it is called, so the refusal shows them unchanged and the
    // success shows the fight already counted.
    const answer = (Ret: number, Point: number) => {
      const { ArenaUseFree, ArenaFreeTime, ArenaBuyNum } = user;
      return { Ret, Win, Point, ArenaUseFree, ArenaFreeTime, ArenaBuyNum };
    };
    return endFight(player, 'contest', BattleToken, answer(0, 0), () => {
      // Counted for defeats as well as wins, but only when endFight accepts the token.
      user.ArenaUseFree++;
      return answer(1, Win ? POINTS : 0);
    });
  },

  C2S_ArenaSetBattle(player, { Info }) {
    // Stored with star 0 and level 1 for each hero, whatever the player's own have reached.
    const ArenaArmInfo: PVPBattleInfo = {
      Hero: (Info.Hero ?? []).map(({ CId }) => ({ Id: CId, Star: 0, Lv: 1 })),
      Plan: (Info.Plan ?? []).map(({ CId, Num }) => ({ Arm: { CId, Num } })),
      God: { CId: Info.GodId },
    };
    player.user.ArenaArmInfo = ArenaArmInfo;
    return { Ret: 1, ArenaArmInfo };
  },
};
