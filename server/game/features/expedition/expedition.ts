// The expedition's battles and its camp: troops of its own, which come back with time, and recruits who join at once.
import type { AttributeConf, AttributeName, BattleInfo } from '#protocol/records/battle';
import settings from '../../../../content/settings/limits/expedition.json' with { type: 'json' };
import type { Answers, Push } from '../../answers';
import { beginFight, endFight, guardsOf, REFUSED, sideOf } from '../../battle/fights';
import type { Done } from '../../deeds';
import { kept, now, type Player } from '../../players';
import { earn, pay } from '../../purse';
import { homeWorldOf } from '../../world/World';
import { helpOf, spendHire } from '../alliance/lentHeroes';
import type { Services } from '../index';
import { checkpoint, readPairs } from './checkpoints';
import { keepLineUp, takeFame } from './fame';

const { RecruitCost, RecoveryTime } = settings.Expedition;
const [[ITEM = 0, EACH = 1] = []] = RecruitCost;

/** The camp leads more troops under better heroes. */
const LED = { base: 60, level: 2 };
const leads = ({ user }: Player, heroes: readonly number[]): number[] =>
  heroes.map((id) => {
    const hero = Object.values(user.Hero.List ?? {}).find(({ Id }) => Id === id);
    return hero ? LED.base + LED.level * hero.Lv : 0;
  });

const sumOf = (own: AttributeConf = {}, more: AttributeConf): AttributeConf => {
  const sum = { ...own };
  for (const name of Object.keys(more) as AttributeName[]) sum[name] = (sum[name] ?? 0) + (more[name] ?? 0);
  return sum;
};

/** As many as are there and as the heroes can lead. */
function hasTroops(player: Player, { Plan = [], Hero = [] }: BattleInfo): boolean {
  const count = Plan.reduce((sum, { Num }) => sum + Num, 0);
  const led = leads(
    player,
    Hero.map(({ CId }) => CId),
  ).reduce((sum, number) => sum + number, 0);
  return count > 0 && count <= Math.min(led, player.user.Expedition.ArmNum);
}

// ---- the pool ------------------------------------------------------------------------------------------------------------

const roomOf = ({ user }: Player): number => checkpoint(Math.max(1, user.Expedition.CId))?.ArmMax ?? 0;

const tellPool = ({ user: { Expedition } }: Player, push: Push): void =>
  push('S2C_ExpeditionGetArm', { Ret: 2, ArmNum: Expedition.ArmNum, Time: Expedition.Time });

/** Whoever came back since the last look; true if anybody did. */
function gather(player: Player): boolean {
  const { Expedition } = player.user;
  const missing = roomOf(player) - Expedition.ArmNum;
  const back = Math.min(missing, Math.floor((now() - Expedition.Time) / RecoveryTime));
  if (back <= 0) return false;
  Expedition.ArmNum += back;
  Expedition.Time += back * RecoveryTime;
  return true;
}

/** Changes the pool. The wait for the next soldier begins when the first one is missing. */
function change(player: Player, by: number): void {
  gather(player);
  const { Expedition } = player.user;
  if (Expedition.ArmNum >= roomOf(player)) Expedition.Time = now();
  Expedition.ArmNum = Math.max(0, Expedition.ArmNum + by);
}

export function begin({ user: { Expedition } }: Player): void {
  // Who has fought before goes on where he was.
  if (Expedition.CId <= 1) Object.assign(Expedition, { CId: 0, ArmNum: 300, FastTime: 0, Time: now() });
}

export function follow(player: Player, _: Done, push: Push): void {
  if (gather(player)) tellPool(player, push);
}

/** The city has grown so far, and a chapter of the story is over. */
function mayEnter({ user }: Player, limit: string | undefined): boolean {
  const [level = 0, story = 0] = JSON.parse(limit || '[]') as number[];
  return user.MainLv >= level && (story === 0 || user.Plot > story);
}

// ---- battles -------------------------------------------------------------------------------------------------------------

/** Who has been hired for the battle that is under way. */
const hired = (player: Player) => kept(player, 'hiredForBattle', () => ({ id: '' }));

export const answers = (services: Services): Answers => ({
  C2S_ExpeditionMarchNum: (player, { CIds }) => ({ Ret: 1, CIds, Num: leads(player, CIds) }),

  C2S_ExpeditionBattleEx(player, { Info, RentHeroId }) {
    const { Expedition } = player.user;
    const next = checkpoint(Expedition.CId + 1);
    if (!next || !mayEnter(player, next.Limit) || !hasTroops(player, Info)) return REFUSED;
    const help = RentHeroId ? helpOf(services, player, RentHeroId) : {};
    if (!help) return { ...REFUSED, Ret: 2 };
    hired(player).id = RentHeroId;
    const { Info: army, Attr } = sideOf(player, Info);
    keepLineUp(player, army);
    const own = { Info: army, Attr: sumOf(Attr, help) };
    return beginFight(player, 'expedition', next.Id, own, guardsOf(next.MonsterID));
  },

  /** Troops and the hired hero are taken here, so that nobody pays for a battle that never ended. */
  C2S_ExpeditionBattleRet(player, { BattleToken, Win, Loss }, push) {
    const { Expedition } = player.user;
    const answer = (Ret: number, isWon: boolean) => {
      const { CId, FastTime } = Expedition;
      return { Ret, Win: isWon, CId, FastTime };
    };
    return endFight(player, 'expedition', BattleToken, answer(0, false), (goal) => {
      change(player, -Math.max(0, Loss));
      const { id } = hired(player);
      if (id) spendHire(services, player, id, push);
      if (Win) {
        Expedition.CId = goal;
        Expedition.FastTime ||= now();
        takeFame(homeWorldOf(services, player), services.players.opened, player, goal);
        earn(player, readPairs(checkpoint(goal)?.FirstAward), push);
      }
      tellPool(player, push);
      return answer(1, Win);
    });
  },

  C2S_ExpeditionGetArm(player, { Num }, push) {
    const { Expedition } = player.user;
    gather(player);
    const isPossible = Number.isInteger(Num) && Num > 0 && Expedition.ArmNum + Num <= roomOf(player);
    const isPaid = isPossible && pay(player, [[ITEM, EACH * Num]], push);
    if (isPaid) change(player, Num);
    return { Ret: isPaid ? 1 : 0, ArmNum: Expedition.ArmNum, Time: Expedition.Time };
  },
});
