// The expedition: its battles, and recruits for it, as many as its checkpoint has room for.
import type { AttributeConf, AttributeName, BattleInfo } from '#protocol/records/battle';
import settings from '../../../content/settings/limits/expedition.json' with { type: 'json' };
import type { Answers } from '../answers';
import { beginFight, endFight, guardsOf, REFUSED, sideOf } from '../battle/fights';
import { now, type Player } from '../players';
import { earn, pay } from '../purse';
import { tables } from '../tables';
import { hireHero } from './alliance/lentHeroes';
import type { Services } from './index';

/**
 * Sends troops against the checkpoint after the last one taken and settles the battle once its
 * result comes in. A battle is begun and ended under the same name, 'expedition', and its token
 * links the two requests. Both work on player.user.Expedition: CId is the last checkpoint taken,
 * ArmNum the pool that losses shrink and recruits fill. The room for recruits is looked up by CId.
 */
const [[ITEM = 0, EACH = 1] = []] = settings.Expedition.RecruitCost;
const room = new Map((tables.Expedition ?? []).map(({ Id, ArmMax }) => [Number(Id), Number(ArmMax)]));

const checkpoints = new Map((tables.Expedition ?? []).map((row) => [Number(row.Id), row]));

/** The camp leads more troops under better heroes. */
const LED = { base: 60, level: 2 };
const leads = ({ user }: Player, heroes: readonly number[]): number[] =>
  heroes.map((id) => {
    const hero = Object.values(user.Hero.List ?? {}).find(({ Id }) => Id === id);
    // A hero of level 10 leads 60 + 2 * 10 = 80.
    return LED.base + LED.level * (hero?.Lv ?? 0);
  });

const sumOf = (own: AttributeConf = {}, more: AttributeConf): AttributeConf => {
  // A copy, so that the hired hero's attributes don't stay in the player's own: { a: 5 } and { a:
  // 2, b: 3 } give { a: 7, b: 3 }.
  const sum = { ...own };
  for (const name of Object.keys(more) as AttributeName[]) sum[name] = (sum[name] ?? 0) + (more[name] ?? 0);
  return sum;
};

const troopsIn = ({ Plan = [] }: BattleInfo): number => Plan.reduce((sum, { Num }) => sum + Num, 0);

export const answers = (services: Services): Answers => ({
  C2S_ExpeditionMarchNum: (player, { CIds }) => ({ Ret: 1, CIds, Num: leads(player, CIds) }),

  C2S_ExpeditionBattleEx(player, { Info, RentHeroId }, push) {
    const { Expedition } = player.user;
    const next = checkpoints.get(Expedition.CId + 1);
    const count = troopsIn(Info);
    if (!next || count <= 0 || count > Expedition.ArmNum) return REFUSED;
    // Hiring comes after the checks above, so a refused march never reaches it. Without RentHeroId
    // an empty set of attributes is added.
    const hired = RentHeroId ? hireHero(services, player, RentHeroId, push) : {};
    if (!hired) return { ...REFUSED, Ret: 2 };
    const guards = guardsOf(Number(next.MonsterID));
    const { Info: army, Attr } = sideOf(player, Info);
    const own = { Info: army, Attr: sumOf(Attr, hired) };
    return beginFight(player, 'expedition', Number(next.Id), own, guards);
  },

  C2S_ExpeditionBattleRet(player, { BattleToken, Win, Loss }, push) {
    const { Expedition } = player.user;
    const answer = (Ret: number, isWon: boolean) => {
      const { CId, FastTime } = Expedition;
      return { Ret, Win: isWon, CId, FastTime };
    };
    // The refusal is built before the callback runs; the answer in the callback is built after it
    // has changed CId, so a victory shows the new checkpoint.
    return endFight(player, 'expedition', BattleToken, answer(0, false), (goal) => {
      // A negative Loss counts as none, and the pool stops at 0: 300 less 400 leaves 0.
      Expedition.ArmNum = Math.max(0, Expedition.ArmNum - Math.max(0, Loss));
      push('S2C_ExpeditionGetArm', { Ret: 2, ArmNum: Expedition.ArmNum, Time: Expedition.Time });
      if (Win) {
        Expedition.CId = goal;
        earn(player, JSON.parse(checkpoints.get(goal)?.FirstAward || '[]'), push);
      }
      return answer(1, Win);
    });
  },

  C2S_ExpeditionGetArm(player, { Num }, push) {
    const { Expedition } = player.user;
    // Before the first victory CId is 0, which would find no room; the first checkpoint's row
    // serves instead.
    const most = room.get(Math.max(1, Expedition.CId)) ?? 0;
    const isPossible = Number.isInteger(Num) && Num > 0 && Expedition.ArmNum + Num <= most;
    // Payment stands last in the condition, so a number that doesn't fit costs nothing.
    if (isPossible && pay(player, [[ITEM, EACH * Num]], push)) {
      Expedition.ArmNum += Num;
      Expedition.Time = now();
      return { Ret: 1, ArmNum: Expedition.ArmNum, Time: Expedition.Time };
    }
    return { Ret: 0, ArmNum: Expedition.ArmNum, Time: Expedition.Time };
  },
});
