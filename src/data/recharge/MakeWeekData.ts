// The weekly card whose awards the player chooses himself.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import type { ItemPair } from '#protocol/index';
import { storeOf } from '../stores';
import { claimedToday } from './claimedToday';

/**
 * Reads the three award cells of a row into lists and keeps the row itself beside them as `cfg`.
 */
const choiceOf = (row: Row<'MakeWeek'>) => ({
  cfg: row,
  reward_0: listCell<ItemPair>(row.Award1),
  reward_1: listCell<ItemPair>(row.Award2),
  reward_2: listCell<ItemPair>(row.Award3),
});
type Choice = ReturnType<typeof choiceOf>;

const choices = fromTable('MakeWeek', [] as readonly Choice[], ({ list }) => list.map(choiceOf));

export const enum WeekCard {
  None = 0,
  Claimable = 1,
  Claimed = 2,
}

/** Awards of the smallest card. */
const FEWEST = 3;
/**
 * With `FEWEST` this limits the sizes of a card to 3, 4 or 5 awards.
 */
const TIERS = 3;

export class MakeWeekData {
  static {
    register('MakeWeekData', this);
  }

  static it(): MakeWeekData {
    return storeOf(MakeWeekData);
  }

  getAllCfgData(): readonly Choice[] {
    return choices();
  }

  /**
   * The card ends at `getWeekSTime`: at that very second there is none any more. While it runs,
   * the time of the last award tells whether today's has been claimed.
   */
  getMakeWeekGetState(): WeekCard {
    if (App.P.getWeekSTime() <= CGame.time.serverTime) return WeekCard.None;
    return claimedToday(App.P.getWeekSDayAward()) ? WeekCard.Claimed : WeekCard.Claimable;
  }

  /** 1 to 3; -1 without a card. */
  getCurTopUpIndex(): number {
    // The number of chosen awards gives the tier: 3 awards are 3 - 3 + 1 = 1, and 5 are 3. Two
    // would give 0 and six would give 4; both lie outside the range and end as -1, as does a card
    // that has run out.
    const tier = App.P.getWeekSAward().length - FEWEST + 1;
    return this.getMakeWeekGetState() !== WeekCard.None && tier >= 1 && tier <= TIERS ? tier : -1;
  }

  getRPState(): boolean {
    return this.getMakeWeekGetState() === WeekCard.Claimable;
  }
}
