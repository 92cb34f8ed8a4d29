// The Hall of Heroes: draws of heroes and of books, by the weights of their tables.
import type { ItemPair } from '#protocol/common';
import type { HeroGetObj, SkillGetObj } from '#protocol/records/hero';
import { DRAWS_FOR_THE_BEST, Pub } from '#protocol/supplement/numbers';
import { heroTables } from '../../../../content/heroes/heroes';
import { skillTables } from '../../../../content/heroes/skills';
import friends from '../../../../content/settings/limits/friends.json' with { type: 'json' };
import heroes from '../../../../content/settings/limits/heroes.json' with { type: 'json' };
import { at } from '../../../clock';
import type { Answers, Push } from '../../answers';
import { drawn } from '../../chance';
import { dayOf } from '../../day';
import { addHero, heroOf, heroRow } from '../../heroes/rank';
import { News, spreadNews } from '../../news';
import { kept, now, type Player } from '../../players';
import { earn, owned, pairsOf, pay } from '../../purse';

/**
 * Draws prizes by weight from the tables for heroes and for skill books, against a price, a limit
 * for the day or a free draw that returns after a wait. A request first lets the day's counters
 * begin anew, then settles free draw or payment, then draws, and hands out the prizes last. The
 * counters are live objects in the player's record, so a change to them is stored and is also what
 * the closing push sends. Heroes go to the player's heroes, or become fragments; other prizes go
 * to the purse, where pages of books are bound.
 */
const { Hero } = heroes;
const { FriendPoint } = friends;
/**
 * A hero's item id is this plus his CId: hero 12 is item 160012. Taking it off again gives an id
 * that heroRow knows only for heroes.
 */
const HERO_ITEM = 160_000;
/**
 * The pages of a book have the book's item id plus this.
 */
const PAGE = 1000;
const PAGES = 10;
const BEST = 4;
/** A wanted hero is as likely as this many others. */
const WANTED = 10;
/** Seconds until the world hears of it: first he has seen himself whom he has won. */
const NEWS_DELAY = 12;

const COSTS: { readonly [pool: number]: readonly [once: number[][], ten: number[][]] } = {
  [Pub.Normal]: [Hero.LowOne, Hero.LowTen],
  [Pub.Special]: [Hero.HighOne, Hero.HighTen],
  [Pub.Friends]: [FriendPoint.One, FriendPoint.Ten],
};

/**
 * By position: item, amount, weight.
 */
type Prize = readonly number[];

/**
 * A wanted item of weight 5 counts as 50 here, while the others keep theirs. If nothing is drawn,
 * the first prize is taken, and from an empty list comes [0, 0].
 */
function pick(prizes: readonly Prize[], wanted = 0): ItemPair {
  const weigh = ([item = 0, , weight = 0]: Prize): number => (item === wanted ? weight * WANTED : weight);
  const [item = 0, amount = 0] = drawn(prizes, weigh) ?? prizes[0] ?? [];
  return [item, amount];
}

/** Counters of the day begin anew; the free draws, too. */
function today(player: Player): { heroes: HeroGetObj; skills: SkillGetObj } {
  const { user } = player;
  const last = kept(player, 'recruiting', () => ({ day: 0 }));
  const none = { LowNum: 0, LowTime: 0, LowMax: 0 };
  user.Hero.HeroGet ??= { ...none, HighMax: 0 };
  user.Hero.SkillGet ??= { ...none };
  if (last.day !== dayOf(now())) {
    last.day = dayOf(now());
    // LowLook, HighLook and HighSum aren't named here, so they go on counting from day to day.
    Object.assign(user.Hero.HeroGet, none, { HighMax: 0 });
    Object.assign(user.Hero.SkillGet, none);
  }
  return { heroes: user.Hero.HeroGet, skills: user.Hero.SkillGet };
}

export const begin = (player: Player): void => void today(player);

export function newDay(player: Player, push: Push): void {
  const { heroes, skills } = today(player);
  push('S2C_HeroGetObj', { HeroGet: heroes });
  push('S2C_SkillGetObj', { SkillGet: skills });
}

/**
 * Two conditions: free draws left for today, and the wait since the last one over.
 */
const isFree = ({ LowNum, LowTime }: SkillGetObj, most: number): boolean => LowNum < most && LowTime <= now();

function useFreeDraw(draws: SkillGetObj): void {
  draws.LowNum++;
  draws.LowTime = now() + Hero.LowTime;
}

/** Of the best, everybody hears. */
function praise({ user: { Name, GangCode } }: Player, CId: number, push: Push): void {
  // Name and GangCode are read now, so the later news tells them as they were at the draw.
  if (heroRow(CId)?.Quality === BEST)
    at(now() + NEWS_DELAY, () => spreadNews(push.all, News.Recruit, { CId, Name, GangCode }));
}

/** Who is there already brings fragments. */
function welcome(player: Player, id: number, push: Push): void {
  const row = heroRow(id);
  // Asked before addHero, which would change the answer. When one draw of ten brings the same new
  // hero twice, the first joins and the second becomes fragments.
  const isNew = !heroOf(player, id);
  if (isNew) {
    addHero(player, id, push);
    praise(player, id, push);
  } else if (row) earn(player, [[row.Fragment, row.Split]], push);
  push('S2C_HeroAdd', { Type: isNew ? 1 : 0, CId: id });
}

function drawHero(player: Player, pool: number, draws: HeroGetObj): ItemPair {
  const { user } = player;
  const prizes = heroTables.HeroGet.find(({ Type }) => Type === pool)?.Rewards ?? [];
  // Without a wish this is 0, and HERO_ITEM + 0 is then looked for among the prizes. The friends'
  // pool knows no wishes.
  const wanted = pool === Pub.Normal ? user.Hero.LowCId : pool === Pub.Special ? user.Hero.HighCId : 0;
  if (pool === Pub.Normal) draws.LowLook = (draws.LowLook ?? 0) + 1;
  if (pool !== Pub.Special) return pick(prizes, HERO_ITEM + wanted);
  draws.HighLook = (draws.HighLook ?? 0) + 1;
  // Raised before the remainder is taken, so this draw counts itself: from DRAWS_FOR_THE_BEST - 1
  // it comes to a full multiple and draws from the best alone. Their weights and the wish still
  // hold among them.
  draws.HighSum = (draws.HighSum ?? 0) + 1;
  const best = prizes.filter(([item = 0]) => heroRow(item - HERO_ITEM)?.Quality === BEST);
  return pick(draws.HighSum % DRAWS_FOR_THE_BEST === 0 ? best : prizes, HERO_ITEM + wanted);
}

/** As soon as there are enough pages of a book, it's bound. */
export function bindPages(player: Player, book: number, push: Push): number {
  // With 23 pages, 2 books are bound, 20 pages are paid and 3 stay.
  const bound = Math.floor(owned(player, book + PAGE) / PAGES);
  if (bound > 0 && pay(player, [[book + PAGE, bound * PAGES]], push)) earn(player, [[book, bound]], push);
  return bound;
}

/**
 * Needs the drawn items to be in the purse already, since bindPages counts what is owned. A book
 * is listed if it was drawn or bound: one drawn and two bound give SNum 3 and MNum 20. Pages that
 * don't suffice yet aren't listed.
 */
function bindBooks(player: Player, drawn: readonly ItemPair[], push: Push): void {
  const List = skillTables.Item.filter(({ Type }) => Type === 10).flatMap(({ Id }) => {
    const books = drawn.filter(([item]) => item === Id).length;
    const bound = drawn.some(([item]) => item === Id + PAGE) ? bindPages(player, Id, push) : 0;
    return books + bound > 0 ? [{ SId: Id, SNum: books + bound, MId: Id + PAGE, MNum: bound * PAGES }] : [];
  });
  if (List.length > 0) push('S2C_SkillGetShow', { List });
}

export const answers: Answers = {
  C2S_HeroGet(player, { Type, Ten }, push) {
    const draws = today(player).heroes;
    const count = Ten ? 10 : 1;
    const refused = { Ret: 0, Type, Rewards: [] };
    // A pool without a price is unknown and refused before anything is counted or paid.
    const cost = COSTS[Type]?.[Ten ? 1 : 0];
    if (!cost) return refused;
    const used = Type === Pub.Special ? draws.HighMax : draws.LowMax;
    const most =
      Type === Pub.Friends ? Number.POSITIVE_INFINITY : Type === Pub.Special ? Hero.HighMax : Hero.LowMax;
    // The free draw is only for a single one from the normal pool, and passes by both limit and
    // price. Otherwise the limit is looked at before pay, so who is over it loses nothing. Ten
    // must fit as a whole: with 95 used of 100, they are refused.
    if (Type === Pub.Normal && !Ten && isFree(draws, Hero.LowNum)) useFreeDraw(draws);
    else if (used + count > most || !pay(player, pairsOf(cost), push)) return refused;
    // A free draw counts here, too.
    if (Type === Pub.Normal) draws.LowMax += count;
    if (Type === Pub.Special) draws.HighMax += count;
    // One after the other, as each draw moves the counters: the one from the best may fall in the
    // middle of ten.
    const Rewards = Array.from({ length: count }, () => drawHero(player, Type, draws));
    const heroes = Rewards.map(([item]) => item - HERO_ITEM).filter((id) => heroRow(id));
    const items = Rewards.filter(([item]) => !heroRow(item - HERO_ITEM));
    if (items.length > 0) earn(player, items, push);
    for (const id of heroes) welcome(player, id, push);
    push('S2C_HeroGetObj', { HeroGet: draws });
    return { Ret: 1, Type, Rewards };
  },

  C2S_HeroLook(player, { Type, CId }) {
    const { user } = player;
    const { heroes } = today(player);
    const [progress, needed] =
      Type === Pub.Normal ? [heroes.LowLook ?? 0, Hero.LowLook] : [heroes.HighLook ?? 0, Hero.HighLook];
    const prizes = heroTables.HeroGet.find((pool) => pool.Type === Type)?.Rewards ?? [];
    // CId 0 takes the wish back; any other hero must be among the prizes of this pool.
    const comes = CId === 0 || prizes.some(([item]) => item === HERO_ITEM + CId);
    if (progress < needed || !comes || (Type !== Pub.Normal && Type !== Pub.Special))
      return { Ret: 0, Type, CId };
    user.Hero[Type === Pub.Normal ? 'LowCId' : 'HighCId'] = CId;
    return { Ret: 1, Type, CId };
  },

  C2S_SkillGet(player, { Ten }, push) {
    const draws = today(player).skills;
    const count = Ten ? 10 : 1;
    const cost = pairsOf(Ten ? Hero.SkillLowTen : Hero.SkillLowOne);
    if (!Ten && isFree(draws, Hero.SkillLowNum)) useFreeDraw(draws);
    else if (draws.LowMax + count > Hero.SkillLowMax || !pay(player, cost, push))
      return { Ret: 0, Rewards: [] };
    draws.LowMax += count;
    const prizes = skillTables.HeroSkillGet[0]?.Rewards ?? [];
    const Rewards = Array.from({ length: count }, () => pick(prizes));
    // Before bindBooks, so that pages just drawn count towards a book.
    earn(player, Rewards, push);
    bindBooks(player, Rewards, push);
    push('S2C_SkillGetObj', { SkillGet: draws });
    return { Ret: 1, Rewards };
  },
};
