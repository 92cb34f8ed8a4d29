// Divine beasts: the lair is built of two materials, then beasts hatch, eat and grow.
import { hatchPrice, hurryPrice } from '#data/beasts/hatching';
import { Meal, priceOfMeals } from '#data/beasts/meals';
import type { ItemPair } from '#protocol/common';
import type { GodBeastObj } from '#protocol/records/hero';
import { MEALS_FOR_A_FEAST } from '#protocol/supplement/numbers';
import { beastTables } from '../../../content/heroes/beasts';
import settings from '../../../content/settings/limits/beasts.json' with { type: 'json' };
import type { Answers, Push } from '../answers';
import { giftsOf } from '../beastGifts';
import { giveBonus } from '../bonuses';
import { startBuff } from '../buffs';
import { dayOf, serverDay } from '../day';
import type { Done } from '../deeds';
import { kept, now, type Player } from '../players';
import { owned, pairsOf, pay, payCash } from '../purse';
import { tables } from '../tables';
import type { Services } from './index';

const { OpenDay, BuildCost, EatBase, Eat10Dis, FreeEatNum } = settings.GodBeast;
const MINUTE = 60;
/**
 * Experience from one meal, before the best kind is multiplied by luck.
 */
const GAIN = { plain: 20, best: 100 };

const rowOf = (id: number) => beastTables.GodBeast.find(({ Id }) => Id === id);
const levels = new Map(beastTables.GodBeastLevel.map((row) => [row.Id, row.Exp]));
/**
 * Levels are keyed by type and level together: type 2 at level 15 is row 2015. A result of 0 means
 * there is no further level, and the callers take it as fully grown.
 */
const neededBy = ({ CId, Lv }: GodBeastObj): number => levels.get((rowOf(CId)?.Type ?? 0) * 1000 + Lv) ?? 0;
const beastOf = ({ user }: Player, id: number): GodBeastObj | undefined => user.GodBeast.List?.[id];

/**
 * The cash that makes up for missing materials, worked out from what the player owns and the
 * levels of the beasts already there.
 */
const shortfall = (player: Player, row: (typeof beastTables.GodBeast)[number]): number =>
  hatchPrice(
    row,
    (item) => owned(player, item),
    (id) => beastOf(player, id)?.Lv ?? 0,
  );

/**
 * One meal can bring several levels. If 100 and then 150 are needed, 90 plus 120 makes 210, which
 * gives one level and leaves 110.
 */
function grow(beast: GodBeastObj, experience: number): void {
  beast.Exp += experience;
  for (;;) {
    const needed = neededBy(beast);
    // At the last level the surplus is dropped, so the bar stays empty.
    if (needed === 0) beast.Exp = 0;
    if (needed === 0 || beast.Exp < needed) return;
    beast.Exp -= needed;
    beast.Lv++;
  }
}

/** Meals are counted by the day. */
function today(player: Player, beast: GodBeastObj): void {
  // The same kept record that eatPlain counts in, one for each beast. It starts at day 0, so the
  // first call resets the counts.
  const last = kept(player, `beast${beast.CId}`, () => ({ day: 0, free: 0 }));
  if (last.day === dayOf(now())) return;
  Object.assign(last, { day: dayOf(now()), free: 0 });
  // CritNum isn't reset, so the way to the next feast carries on overnight.
  Object.assign(beast, { FreeNum: 0, HighNum: 0 });
}

export function newDay(player: Player, push: Push): void {
  const { GodBeast } = player.user;
  for (const beast of Object.values(GodBeast.List ?? {})) today(player, beast);
  push('S2C_GodBeast', { GodBeast });
}

/** As much as from a plain meal, for the one that the player shows. */
export function feedFromOutside({ user: { GodBeast } }: Player, push: Push): void {
  const beast = GodBeast.List?.[GodBeast.ViewId];
  // A beast still in its egg or fully grown gets nothing, and no message goes out.
  if (!beast || beast.Time > now() || !neededBy(beast)) return;
  grow(beast, GAIN.plain);
  push('S2C_GodBeast', { GodBeast });
}

const PRICE = { base: EatBase, shareForTen: Eat10Dis };

/**
 * Returns pairs of experience and multiplier, or undefined when the meal can't be paid, in which
 * case nothing is counted.
 */
function eatPlain(player: Player, beast: GodBeastObj, push: Push): [number, number][] | undefined {
  const last = kept(player, `beast${beast.CId}`, () => ({ day: 0, free: 0 }));
  const isFree = last.free < FreeEatNum;
  if (!isFree && !pay(player, pairsOf(rowOf(beast.CId)?.LowEatCost10), push)) return;
  last.free++;
  // FreeNum is a flag and not a count: 0 while a free meal is left today, 1 when the next one
  // costs.
  beast.FreeNum = last.free < FreeEatNum ? 0 : 1;
  return [[GAIN.plain, 1]];
}

function eatBest(
  player: Player,
  beast: GodBeastObj,
  meal: Meal.Once | Meal.Ten,
  push: Push,
): [number, number][] | undefined {
  const meals = meal === Meal.Ten ? 10 : 1;
  // The daily limit comes from the player's VIP row; without a row no best meals are allowed.
  const most = tables.Vip.find(({ Id }) => Id === player.user.Vip)?.GodBeastHighEat ?? 0;
  const food = rowOf(beast.CId)?.HighEatCost ?? 0;
  // Ten meals go through together or not at all. With 5 eaten and a limit of 12, ten are refused
  // while a single one still works.
  if (beast.HighNum + meals > most) return;
  // The price depends on how many were eaten today, so it must be worked out before HighNum goes
  // up.
  if (!pay(player, [[food, priceOfMeals(meal, beast.HighNum, PRICE)]], push)) return;
  beast.HighNum += meals;
  return Array.from({ length: meals }, () => {
    // The counter wraps to 0 at the feast, and that meal counts five times, for 500 experience.
    // Any other has one chance in ten to count double, for 200, and else gives 100.
    beast.CritNum = (beast.CritNum + 1) % MEALS_FOR_A_FEAST;
    const times = beast.CritNum === 0 ? 5 : Math.random() < 0.1 ? 2 : 1;
    return [GAIN.best * times, times];
  });
}

export const countBeasts = (player: Player, push?: Push): void =>
  giveBonus(player, 'beasts', giftsOf(player), push);

/** From a day of the server on everybody may build the altar. */
export function follow({ user: { GodBeast } }: Player, _: Done, push: Push, { players }: Services): void {
  // The lock opens once; after that this returns at once and sends nothing.
  if (GodBeast.Lock === 1 || serverDay(players.opened, now()) < OpenDay) return;
  GodBeast.Lock = 1;
  push('S2C_GodBeast', { GodBeast });
}

export const answers: Answers = {
  C2S_GodBeastBuild(player, { Idx }, push) {
    const { GodBeast } = player.user;
    // An unknown place has a need of 0, so nothing can be brought and the request is refused
    // below.
    const [item = 0, needed = 0] = BuildCost[Idx] ?? [];
    GodBeast.Item ??= [0, 0];
    // Takes no more than is still missing: with 100 needed, 70 given and 50 owned, 30 are brought.
    // Building may therefore take several requests.
    const brought = Math.min(owned(player, item), needed - (GodBeast.Item[Idx] ?? 0));
    if (!(brought > 0) || !pay(player, [[item, brought]], push)) return { Ret: 0, Item: GodBeast.Item };
    GodBeast.Item[Idx] = (GodBeast.Item[Idx] ?? 0) + brought;
    // Only when each material has reached its full amount does State become 1, which hatching
    // requires.
    if (BuildCost.every(([, most = 0], i) => (GodBeast.Item?.[i] ?? 0) >= most)) {
      Object.assign(GodBeast, { State: 1, Lock: 1 });
      push.after('S2C_GodBeast', { GodBeast });
    }
    return { Ret: 1, Item: GodBeast.Item };
  },

  C2S_GodBeastHatch(player, { CId }, push) {
    const { GodBeast } = player.user;
    const row = rowOf(CId);
    // Built before the checks, because a refusal carries it too; it joins the player's list only
    // further down. Time is when the hatching ends, in seconds.
    const Obj: GodBeastObj = {
      CId,
      Type: row?.Type ?? 0,
      Lv: 1,
      Exp: 0,
      FreeNum: 0,
      HighNum: 0,
      CritNum: 0,
      Time: now() + (row?.HatchTime ?? 0) * MINUTE,
    };
    const refused = { Ret: 0, Obj, ViewId: GodBeast.ViewId };
    // Paying stands last, so no cash is lost when the beast is unknown, already there or the lair
    // unfinished.
    if (
      !row ||
      GodBeast.State !== 1 ||
      beastOf(player, CId) ||
      !payCash(player, shortfall(player, row), push)
    )
      return refused;
    // Whatever is lacking was covered by cash above, so only what the player has is taken: of 10
    // needed and 7 owned, 7 go.
    const items = row.HatchCost.map(
      ([item = 0, needed = 0]): ItemPair => [item, Math.min(needed, owned(player, item))],
    );
    pay(player, items, push);
    GodBeast.List = { ...GodBeast.List, [CId]: Obj };
    // The first beast becomes the one on show; later ones don't replace it.
    GodBeast.ViewId ||= CId;
    return { Ret: 1, Obj, ViewId: GodBeast.ViewId };
  },

  C2S_GodBeastHatchFast(player, { CId }, push) {
    const beast = beastOf(player, CId);
    // A missing beast or one that has hatched leaves 0 seconds, and the request is refused without
    // a price.
    const left = Math.max(0, (beast?.Time ?? 0) - now());
    const price = hurryPrice(left, rowOf(CId)?.HatchTimeCash ?? 0);
    if (!beast || left === 0 || !payCash(player, price, push)) return { Ret: 0, Obj: beast as GodBeastObj };
    beast.Time = now();
    return { Ret: 1, Obj: beast };
  },

  C2S_GodBeastEat(player, { CId, Type }, push) {
    const beast = beastOf(player, CId);
    // Checked before any food is paid, so a meal can't be wasted on an egg or a fully grown beast.
    if (!beast || beast.Time > now() || !neededBy(beast))
      return { Ret: 0, Obj: beast as GodBeastObj, CritArr: [] };
    // Must come before the meal, or yesterday's counts would decide what is free and how many are
    // allowed.
    today(player, beast);
    // Wrapped in functions so that only the chosen meal is paid for. An unknown type finds none
    // and ends as a refusal.
    const meals: Record<number, () => [number, number][] | undefined> = {
      [Meal.Plain]: () => eatPlain(player, beast, push),
      [Meal.Once]: () => eatBest(player, beast, Meal.Once, push),
      [Meal.Ten]: () => eatBest(player, beast, Meal.Ten, push),
    };
    const CritArr = meals[Type]?.() ?? [];
    for (const [experience] of CritArr) grow(beast, experience);
    return { Ret: CritArr.length > 0 ? 1 : 0, Obj: beast, CritArr };
  },

  C2S_GodBeastSkillUse(player, { CId, SkillId }, push) {
    const beast = beastOf(player, CId);
    const skill = beastTables.GodBeastSkill.find(({ Id }) => Id === SkillId);
    // The skill must be the one of this very beast, which must have hatched and reached the
    // skill's level before the buff is started.
    const canUse = beast && beast.Time <= now() && rowOf(CId)?.UseSkill === SkillId;
    const isOpen = canUse && skill !== undefined && skill.Level <= beast.Lv;
    return { Ret: isOpen && startBuff(player, skill.PlayerBuff, push) ? 1 : 0 };
  },

  C2S_GodBeastView({ user }, { CId }) {
    const beast = user.GodBeast.List?.[CId];
    // An egg can't be put on show; the answer then names the beast shown so far.
    if (!beast || beast.Time > now()) return { Ret: 0, ViewId: user.GodBeast.ViewId };
    user.GodBeast.ViewId = CId;
    return { Ret: 1, ViewId: CId };
  },
};
