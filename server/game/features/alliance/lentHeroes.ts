// Heroes whom members of an alliance lend each other for the expedition.
import type { GangRentHeroObj } from '#protocol/records/alliance';
import type { AttributeConf } from '#protocol/records/battle';
import type { HeroObj } from '#protocol/records/hero';
import { MapObjType, type WorldMapData } from '#protocol/records/world';
import { heroTables } from '../../../../content/heroes/heroes';
import { vipLevels } from '../../../../content/rules/vip';
import expedition from '../../../../content/settings/limits/expedition.json' with { type: 'json' };
import heroes from '../../../../content/settings/limits/heroes.json' with { type: 'json' };
import type { Answers, Push } from '../../answers';
import { dayOf } from '../../day';
import { heroOf, heroRow, measure } from '../../heroes/rank';
import { kept, now, type Player } from '../../players';
import { pairsOf, pay } from '../../purse';
import { homeWorldOf, type World } from '../../world/World';
import type { Services } from '../index';
import { reward } from '../mail';

const { RentHeroNum, RentHeroFree, RentHeroBuyCost, RentHeroAward } = expedition.Expedition;
/**
 * Only the first pair of the cost is used. With an empty list, item and price are both 0.
 */
const [[ITEM = 0, PRICE = 0] = []] = RentHeroBuyCost;
const MOST_LENT = 2;

/**
 * Only heroes of Type 1 are lent, both by rulers and by players.
 */
const fighters = heroTables.Hero.filter(({ Type }) => Type === 1);
const attributes = new Map<number, object>(heroTables.Attribute.map((row) => [row.Id, row]));

/**
 * The heroes he offers now. A new day doesn't clear them; they stay until C2S_GangRHRent replaces
 * the list.
 */
const lentBy = (player: Player) => kept(player, 'lentHeroes', () => ({ ids: [] as number[] }));

/** How often the player has hired whom today. */
function hiredBy(player: Player): Record<string, number> {
  const today = dayOf(now());
  const book = kept(player, 'hiredHeroes', () => ({ day: today, counts: {} as Record<string, number> }));
  // The day is checked on each reading, so yesterday's counts vanish without a timer. The record
  // is changed in place, so counts written to the returned object are kept.
  if (book.day !== today) Object.assign(book, { day: today, counts: {} });
  return book.counts;
}

/** How often he has been thanked today: his record notices a new day only when he is there. */
function thanksOf(lender: Player): { count: number } {
  const today = dayOf(now());
  const thanks = kept(lender, 'lenderThanks', () => ({ day: today, count: 0 }));
  if (thanks.day !== today) Object.assign(thanks, { day: today, count: 0 });
  return thanks;
}

export function newDay(player: Player): void {
  // Copies today's count instead of setting 0, because others may have hired his hero today before
  // his own record noticed the new day.
  player.user.GangInfo.RentHeroNum = thanksOf(player).count;
}

/** Each of the world's other rulers lends one hero, as strong as his city. */
function heroOfLord({ UId = 0, Lv = 1 }: WorldMapData): HeroObj {
  // The same ruler always lends the same hero: with 10 fighters, UId 23 gives index 3.
  const Id = fighters[UId % fighters.length]?.Id ?? 0;
  // One star for every four levels, at most 20: level 30 gives 7, and from level 80 on it stays at
  // 20.
  const hero: HeroObj = { Id, Lv, Exp: 0, Star: Math.min(20, Math.floor(Lv / 4)), Power: 0, Appoint: 0 };
  // Works on the hero itself. helpOf later needs his Attr, which isn't set above.
  measure(hero);
  return hero;
}

function heroesFor(world: World, { user }: Player): GangRentHeroObj[] {
  if (user.GangId <= 0) return [];
  // Taken from all players of the world once, before the entries are made, so that each entry only
  // has to add them up.
  const hires = world.citizens.map(hiredBy);
  const entry = (UId: number, Name: string, Head: string, Hero: HeroObj): GangRentHeroObj => {
    // The lender comes first in the id, and spendHire relies on that to find whom to thank.
    const Id = `${UId}_${Hero.Id}`;
    return { Id, UId, Name, Head, Hero, Num: hires.reduce((sum, counts) => sum + (counts[Id] ?? 0), 0) };
  };
  const allies = world.citizens.filter((one) => one.user.GangId === user.GangId);
  const ofPlayers = allies.flatMap((ally) =>
    lentBy(ally).ids.flatMap((id) => {
      const hero = heroOf(ally, id);
      // A hero who is on the list but no longer with his owner is skipped.
      return hero ? [entry(ally.user.UserID, ally.user.Name, ally.user.Head, hero)] : [];
    }),
  );
  const ofLords = world.land
    .all()
    .filter(({ Type, Gang }) => Type === MapObjType.Player && Gang?.Id === user.GangId)
    .map((lord) => entry(lord.UId ?? 0, lord.Name ?? '', lord.Head ?? '', heroOfLord(lord)));
  return [...ofPlayers, ...ofLords];
}

function tellHires({ user: { GangInfo } }: Player, push: Push): void {
  const { RentHeroNum, RentHeroFree, RentHeroBuy, RentHeroUse } = GangInfo;
  push('S2C_GangRHUp', { RentHeroNum, RentHeroFree, RentHeroBuy, RentHeroUse });
}

/** Who has lent him is thanked, a few times a day. */
function thank(world: World, id: number): void {
  const lender = world.citizen(id);
  // A ruler whom nobody plays is no citizen, so there is nobody to thank. Past the limit hiring
  // goes on, but without reward.
  if (!lender || thanksOf(lender).count >= RentHeroNum) return;
  // The kept count is raised first and then copied, so the record and the count agree.
  lender.user.GangInfo.RentHeroNum = ++thanksOf(lender).count;
  tellHires(lender, world.push(lender));
  reward(lender, 'alliance.mail.lent', pairsOf(RentHeroAward), world.push(lender));
}

/**
 * Either a free hire is left, or more were bought than used.
 */
const mayHire = ({ user: { GangInfo } }: Player): boolean =>
  GangInfo.RentHeroFree < RentHeroFree || GangInfo.RentHeroUse < GangInfo.RentHeroBuy;

/** What a lent hero adds to the army, or null if the player can't hire him. */
export function helpOf(services: Services, player: Player, id: string): AttributeConf | null {
  const lent = heroesFor(homeWorldOf(services, player), player).find(({ Id }) => Id === id);
  // His own heroes are on the list as well but can't be hired. Num counts the hires by all players
  // together, so a hero in demand can be used up for everyone.
  if (!lent || lent.UId === player.user.UserID || lent.Num >= RentHeroNum || !mayHire(player)) return null;
  const row = heroRow(lent.Hero.Id);
  // The hero's main attribute, chosen by his Type counted from 1, as a share of the base. An
  // unknown hero or a missing value gives 0, and so no gain.
  const factor = (lent.Hero.Attr?.[(row?.Type ?? 0) - 1] ?? 0) / heroes.Hero.BaseAttrOdds;
  // Id is taken out, or it would be scaled and passed on as if it were an attribute.
  const { Id, ...gains } = (attributes.get(row?.RentAttrId ?? 0) ?? {}) as Record<string, number>;
  // With an attribute of 150 and a base of 100 the factor is 1.5, so a gain of 7 becomes 10.5 and
  // is rounded to 11.
  return Object.fromEntries(Object.entries(gains).map(([name, value]) => [name, Math.round(value * factor)]));
}

/** He has fought: one of today's hires is spent. */
export function spendHire(services: Services, player: Player, id: string, push: Push): void {
  const { GangInfo } = player.user;
  // Free hires go first. Nothing is checked here, so this may be called only for a hire that
  // helpOf allowed, and once for each battle.
  if (GangInfo.RentHeroFree < RentHeroFree) GangInfo.RentHeroFree++;
  else GangInfo.RentHeroUse++;
  const counts = hiredBy(player);
  counts[id] = (counts[id] ?? 0) + 1;
  tellHires(player, push);
  // parseInt stops at the underscore: "8_1001" gives 8, the lender's id.
  thank(homeWorldOf(services, player), Number.parseInt(id, 10));
}

export const answers = (services: Services): Answers => ({
  C2S_GangRHQuery: (player, { Flag }) => ({
    Ret: player.user.GangId > 0 ? 1 : 0,
    Flag,
    List: heroesFor(homeWorldOf(services, player), player),
  }),

  C2S_GangRHRent(player, { Ids }) {
    // Removes duplicates and the zeros of empty places before the number is checked.
    const ids = [...new Set(Ids)].filter((id) => id > 0);
    const { GangId } = player.user;
    if (GangId <= 0 || thanksOf(player).count >= RentHeroNum) return { Ret: 0 };
    // One unsuitable hero refuses the whole list, and the former one stays. An empty list passes
    // and takes all his heroes back.
    if (ids.length > MOST_LENT || ids.some((id) => heroRow(id)?.Type !== 1 || !heroOf(player, id)))
      return { Ret: 0 };
    lentBy(player).ids = ids;
    return { Ret: 1 };
  },

  C2S_GangRHBuyNum(player, _, push) {
    const { GangInfo, Vip } = player.user;
    const most = vipLevels[Vip]?.RentHeroBuy ?? 0;
    // The VIP level limits how many may be bought, and it is checked before paying. An unknown
    // level allows none.
    if (GangInfo.RentHeroBuy >= most || !pay(player, [[ITEM, PRICE]], push)) return { Ret: 0 };
    GangInfo.RentHeroBuy++;
    tellHires(player, push);
    return { Ret: 1 };
  },
});
