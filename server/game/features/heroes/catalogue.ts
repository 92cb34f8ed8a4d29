// The catalogue of heroes: goals for how many the player has met, and for their stars.
import { cataloguePage } from '#data/heroes/cataloguePage';
import { starsOf } from '#data/heroes/stars';
import { summed } from '#data/items/summed';
import type { Flag, ItemPair } from '#protocol/common';
import { HeroTJ_FunType, HeroTJ_TagType, type HeroTJObj } from '#protocol/records/hero';
import { heroTables } from '../../../../content/heroes/heroes';
import settings from '../../../../content/settings/limits/heroes.json' with { type: 'json' };
import type { Answers, Push } from '../../answers';
import { heroRow } from '../../heroes/rank';
import type { Player } from '../../players';
import { earn, pairsOf, pay } from '../../purse';

const { HeroTJ } = heroTables;
type Goal = (typeof HeroTJ)[number];

/**
 * Just heroes whose quality belongs on the goal's page count. One kind of goal compares their
 * number with `Num`, the other the sum of their stars.
 */
function isReached({ user }: Player, { TagType, FunType, Num }: Goal): boolean {
  const heroes = (user.Hero.List ?? []).filter(({ Id }) => cataloguePage(heroRow(Id)?.Quality) === TagType);
  const stars = heroes.reduce((sum, { Star }) => sum + starsOf(Star), 0);
  return (FunType === HeroTJ_FunType._1 ? heroes.length : stars) >= Num;
}

/** Claims what has been reached and not been taken; `kind`: 0 the common award, 1 the special one. */
function claim(player: Player, goal: Goal, kind: Flag): ItemPair[] {
  const { HeroTJ: kept } = player.user;
  // The common award needs no purchase; the special one needs the page to be marked as bought.
  const isOpen = kind === 0 || kept.Tag?.[goal.TagType] === 1;
  kept.List ??= {};
  const taken = kept.List[goal.Id]?.Get ?? [0, 0];
  if (!isOpen || taken[kind] || !isReached(player, goal)) return [];
  // The award is marked as taken before it's handed out, so the caller must give what is returned.
  // `with` copies: [1, 0] becomes [1, 1] once the special one is taken, too.
  kept.List[goal.Id] = { CId: goal.Id, Get: taken.with(kind, 1) };
  return pairsOf(kind === 0 ? goal.LowAward : goal.HighAward);
}

/**
 * A goal of which nothing was taken has no entry, so an untouched one is told instead.
 */
const recordOf = ({ user }: Player, id: number): HeroTJObj =>
  user.HeroTJ.List?.[id] ?? { CId: id, Get: [0, 0] };

/**
 * Equal items are added up first, so that many claims are earned in one go. With nothing to give,
 * `earn` isn't called.
 */
function give(player: Player, prizes: readonly ItemPair[], push: Push): ItemPair[] {
  const Items = summed(prizes);
  if (Items.length > 0) earn(player, Items, push);
  return Items;
}

export const answers: Answers = {
  /** All that could be told has been told. */
  C2S_HeroTJQuery: () => undefined,

  C2S_HeroTJGetOne(player, { CId, Type }, push) {
    const goal = HeroTJ.find(({ Id }) => Id === CId);
    const Items = goal ? give(player, claim(player, goal, Type), push) : [];
    return { Ret: Items.length > 0 ? 1 : 0, Obj: recordOf(player, CId), Items };
  },

  C2S_HeroTJGetAll(player, { Tag, Fun }, push) {
    const goals = HeroTJ.filter(({ TagType, FunType }) => TagType === Tag && FunType === Fun);
    // Both awards of each goal are tried; what is closed, taken or out of reach adds nothing.
    // Special awards skipped now can still be claimed after the page is bought.
    const prizes = goals.flatMap((goal) => [...claim(player, goal, 0), ...claim(player, goal, 1)]);
    const Items = give(player, prizes, push);
    return { Ret: Items.length > 0 ? 1 : 0, List: goals.map(({ Id }) => recordOf(player, Id)), Items };
  },

  /** The other pages are bought with money. */
  C2S_HeroTJBuy(player, { Tag }, push) {
    const { HeroTJ: kept } = player.user;
    kept.Tag ??= {};
    // One page is for sale, and just once. This is settled before `pay`, so a second purchase
    // costs nothing.
    const canBuy = Tag === HeroTJ_TagType._3 && kept.Tag[Tag] !== 1;
    if (!canBuy || !pay(player, pairsOf(settings.HeroTJ.LowCost), push)) return { Ret: 0, Tag: kept.Tag };
    kept.Tag[Tag] = 1;
    return { Ret: 1, Tag: kept.Tag };
  },
};
