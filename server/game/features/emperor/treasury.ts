// The treasury that everybody fills, the box of resources that the emperor hands out, and the bonus he gives the realm.
import type { ItemPair } from '#protocol/common';
import { TokenType } from '#protocol/records/item';
import { CollectType } from '#protocol/records/world';
import { ItemId } from '#protocol/samples/items';
import { BONUS_LASTS, bonusOf, courtTables } from '../../../../content/rules/court';
import emperorSettings from '../../../../content/settings/limits/emperor.json' with { type: 'json' };
import worldSettings from '../../../../content/settings/limits/world.json' with { type: 'json' };
import type { Answers } from '../../answers';
import { DONE, REFUSED } from '../../answers';
import { now, type Player } from '../../players';
import { itemOf, pairsOf, pay } from '../../purse';
import { cityOf } from '../../world/land';
import { homeWorldOf, type World } from '../../world/World';
import { type Court, chronicle, courtierBy, courtOf, reigns, tellCourt } from '../../world/wars/court';
import type { Services } from '../index';
import { reward } from '../mail';
import { fund } from './decrees';

const MEDALS = itemOf(TokenType.EmperorCityMoney);
const WEIGHTS = worldSettings.Collection.Weight;
const KINDS: Readonly<Record<number, CollectType>> = {
  [ItemId.Gold]: CollectType.Gold,
  [ItemId.Food]: CollectType.Food,
  [ItemId.Wood]: CollectType.Wood,
  [ItemId.Iron]: CollectType.Iron,
};

/**
 * Keeps out fractions, zero and negative amounts; a negative one would otherwise pass the
 * comparison with the stock and add to it.
 */
const isAmount = (amount: number): boolean => Number.isSafeInteger(amount) && amount > 0;

/**
 * The measure of the daily limit: 1000 of a resource with weight 2 count as 2000. An item missing
 * from `KINDS` takes the weight at index 0, or 0 if there is none.
 */
const weightOf = (goods: readonly ItemPair[]): number =>
  goods.reduce((sum, [item, amount]) => sum + amount * (WEIGHTS[KINDS[item] ?? 0] ?? 0), 0);

// ---- donors ------------------------------------------------------------------------------------------------------

const ranked = ({ donors }: Court) =>
  Object.values(donors).sort((a, b) => b.V - a.V || (a.T ?? 0) - (b.T ?? 0));

function noteDonor({ donors }: Court, player: Player, amount: number): void {
  const { UId = 0, Name = '', Head = '' } = cityOf(player);
  // Name and head are refreshed with each gift, and so is `T`. As the earlier `T` wins a tie, the
  // place goes to whoever reached the sum first.
  donors[UId] = { U: UId, N: Name, H: Head, V: (donors[UId]?.V ?? 0) + amount, T: now() };
}

/** By mail, and the ranking begins anew. */
export function thankDonors(world: World): void {
  const court = courtOf(world);
  // Places count from 0 here and from 1 in the table: the first donor has place 0 and matches a
  // row from 1 to 1. A donor without a known courtier or a player gets no mail but still takes up
  // his place.
  for (const [place, { U }] of ranked(court).entries()) {
    const award = courtTables.EmperorCityRankAward.find(
      ({ MinNum, MaxNum }) => place + 1 >= MinNum && place + 1 <= MaxNum,
    );
    const { player } = courtierBy(world, U) ?? {};
    const items = award && pairsOf(award.Award);
    if (player && items) reward(player, 'court.donors', items, world.push(player));
  }
  court.donors = {};
}

// ---- the box -----------------------------------------------------------------------------------------------------

function handOut(world: World, court: Court, goods: readonly ItemPair[], receiver: number): boolean {
  const ruler = courtierBy(world, receiver);
  const held = (item: number): number => court.Box.find(([id]) => id === item)?.[1] ?? 0;
  const isThere = goods.every(([item, amount]) => isAmount(amount) && amount <= held(item));
  // Each pair is compared with the stock by itself, so the same item twice, 60 and 60 of 100,
  // would pass that check. The subtraction below would also find just the first of them.
  const isOnce = new Set(goods.map(([item]) => item)).size === goods.length;
  // Adds to what this receiver has already been given; the limit is per ruler, not per gift.
  const load = (court.BoxUserMap[receiver] ?? 0) + weightOf(goods);
  if (!ruler || goods.length === 0 || !isThere || !isOnce || load > emperorSettings.EmperorCity.DayResSum)
    return false;
  // Changes the pairs of the box in place, so all checks have to be over by now. Items that aren't
  // handed out lose 0.
  for (const entry of court.Box) entry[1] -= goods.find(([item]) => item === entry[0])?.[1] ?? 0;
  court.BoxUserMap[receiver] = load;
  chronicle(court.BoxLogs, {
    Items: [...goods],
    Time: now(),
    Event: 0,
    Name1: court.OwnerCur.UName,
    Name2: ruler.UName,
  });
  if (ruler.player) reward(ruler.player, 'court.box', [...goods], world.push(ruler.player));
  return true;
}

export function answers(services: Services): Answers {
  const realm = (player: Player): { world: World; court: Court } => {
    const world = homeWorldOf(services, player);
    return { world, court: courtOf(world) };
  };

  return {
    C2S_EmperorCityMoney(player, { Money, GCZL }, push) {
      const { world, court } = realm(player);
      const decree = GCZL > 0 ? court.GCZLMap[GCZL] : undefined;
      // `GCZL` 0 means the treasury itself. A decree takes money just while it collects and is
      // below its goal, which shuts out those already in force.
      const isOpen = GCZL === 0 || (decree?.State === 0 && decree.Money < decree.MaxMoney);
      if (!isAmount(Money) || !isOpen || !pay(player, [[MEDALS, Money]], push)) return REFUSED;
      // `fund` may put the decree into force and pass a surplus to the treasury, so the whole
      // amount is used either way.
      if (decree) fund(court, decree, Money);
      else court.Money += Money;
      // The donor is credited with all he paid, including what went beyond a decree's goal.
      noteDonor(court, player, Money);
      tellCourt(world);
      return DONE;
    },
    C2S_EmperorCityMoneyRank: (player) => ({ Ret: 1, UserRank: ranked(realm(player).court) }),
    C2S_EmperorCityDayBox(player, { Res, TUid }) {
      const { world, court } = realm(player);
      if (!reigns(court, player) || !handOut(world, court, Res, TUid)) return REFUSED;
      tellCourt(world);
      return DONE;
    },
    C2S_EmperorCityResAdd(player, { Type }) {
      const { world, court } = realm(player);
      // A bonus that still runs can't be replaced, not even by another type; the next one may
      // begin at the moment it ends.
      if (!reigns(court, player) || !bonusOf(Type) || court.ResAddTime > now()) return REFUSED;
      Object.assign(court, { ResAddType: Type, ResAddTime: now() + BONUS_LASTS });
      tellCourt(world);
      return DONE;
    },
  };
}
