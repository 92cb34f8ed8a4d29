// The levels of the king's manual as its page lists them: what each brings, and what of it waits.
import { Global } from '#core/config/Global';
import type { Row } from '#core/tables/Tables';
import { AwardStatu, type ItemPair } from '#protocol/index';
import { ActivityForbesData } from './ActivityForbesData';
import { progressOf } from './goals';

export interface Pass {
  readonly level: number;
  /** In the level, of those that lead to the next. */
  readonly points: number;
  readonly needed: number;
  readonly isBought: boolean;
  /** The day's first levels are cheaper. */
  readonly hasDiscount: boolean;
  /** How often the day's tasks were changed. */
  readonly renewed: number;
  /** Levels whose rewards are claimed. */
  readonly common: readonly number[];
  readonly golden: readonly number[];
}

export function passOf(activity: Row<'ActivitySwitch'>): Pass {
  const { InNode, FlagMap } = progressOf(activity) ?? {};
  const [level = 0, points = 0, discounts = 0, , bought = 0] = InNode?.InV ?? [];
  const [common = [], golden = []] = InNode?.InF ?? [];
  const limits = Global.it();
  const row = ActivityForbesData.it().getForbesLvData(activity.Id, level);
  return {
    level,
    points,
    common,
    golden,
    needed: level > limits.getForbesCfMax() ? limits.getForbesCfExp() : (row?.cfg.Exp ?? 0),
    isBought: bought === 1,
    hasDiscount: discounts <= 0,
    renewed: FlagMap?.[0] ?? 0,
  };
}

/** One side of a level: common or golden rewards. */
export interface Track {
  readonly awards: readonly ItemPair[];
  readonly state: AwardStatu;
  /** How many levels of the row wait. */
  readonly waiting: number;
  /** The level that a claim names. */
  readonly claims: number;
}

export interface PassLevel {
  readonly level: number;
  /** It stands for all levels beyond the last: every few of them it brings its rewards again. */
  readonly isEndless: boolean;
  readonly isLocked: boolean;
  readonly common: Track;
  readonly golden: Track;
}

/** `due`: levels of the row that the player has reached. */
function trackOf(
  awards: readonly ItemPair[],
  due: readonly number[],
  claimed: readonly number[],
  first: number,
): Track {
  const waiting = awards.length > 0 ? due.filter((level) => !claimed.includes(level)) : [];
  const isClaimed = awards.length > 0 && due.length > 0;
  const state =
    waiting.length > 0 ? AwardStatu.Claimable : isClaimed ? AwardStatu.Claimed : AwardStatu.Running;
  return { awards, state, waiting: waiting.length, claims: waiting[0] ?? first };
}

/** From the first level on. */
export function passLevels(activity: Row<'ActivitySwitch'>): PassLevel[] {
  const { level, isBought, common, golden } = passOf(activity);
  const most = Global.it().getForbesCfMax();
  const step = Math.max(1, Global.it().getForbesMaxAddLv());
  const rows = ActivityForbesData.it().getForbesData(activity.Id).slice(1);
  return rows.map(({ sortCAward, sortGAward }, i) => {
    const isEndless = i + 1 > most;
    const first = isEndless ? most + step : i + 1;
    const due: number[] = [];
    for (let one = first; one <= level && (isEndless || one === first); one += step) due.push(one);
    return {
      level: i + 1,
      isEndless,
      isLocked: !isBought,
      common: trackOf(sortCAward, due, common, first),
      golden: trackOf(sortGAward, isBought ? due : [], golden, first),
    };
  });
}

export const waitingLevels = (levels: readonly PassLevel[]): number =>
  levels.reduce((sum, { common, golden }) => sum + common.waiting + golden.waiting, 0);

/** The next one worth looking forward to. */
export function milestoneOf(levels: readonly PassLevel[], level: number): PassLevel | undefined {
  const step = Global.it().getForbesMaxAddLv();
  const next = (Math.floor(level / step) + 1) * step;
  return next >= Global.it().getForbesCfMax() ? levels.at(-1) : levels[next - 1];
}

/** Where the list opens: on what waits, else on the next level. */
export function placeToShow(levels: readonly PassLevel[], level: number): number {
  const waits = levels.findIndex(({ common, golden }) => common.waiting + golden.waiting > 0);
  return waits >= 0 ? waits : Math.min(level, levels.length - 1);
}

/** What a purchase costs; the first levels of a day less. */
export function priceOfLevels(count: number, hasDiscount: boolean): readonly [full: number, price: number] {
  const full = count * (Global.it().getForbesLCost()[0]?.[1] ?? 0);
  // Multiplied first: a factor of 0.67 would lose a piece of jade.
  return [full, hasDiscount ? Math.floor((full * Global.it().getForbesLYHZK()) / 10_000) : full];
}
