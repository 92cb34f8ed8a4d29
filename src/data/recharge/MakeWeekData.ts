// The weekly card whose awards the player chooses himself.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { fromTable } from '#core/tables/fromTable';
import type { Row } from '#core/tables/Tables';
import { type RowRecord, rowRecord } from '../records/rowRecords';
import { storeOf } from '../stores';
import { claimedToday } from './claimedToday';

type Choice = RowRecord<'MakeWeekData', Row<'MakeWeek'>>;

const choices = fromTable('MakeWeek', [] as readonly Choice[], ({ list }) =>
  list.map((row) => rowRecord('MakeWeekData', row)),
);

export const enum WeekCard {
  None = 0,
  Claimable = 1,
  Claimed = 2,
}

/** Awards of the smallest card. */
const FEWEST = 3;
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

  getMakeWeekGetState(): WeekCard {
    if (App.P.getWeekSTime() <= CGame.time.serverTime) return WeekCard.None;
    return claimedToday(App.P.getWeekSDayAward()) ? WeekCard.Claimed : WeekCard.Claimable;
  }

  /** 1 to 3; -1 without a card. */
  getCurTopUpIndex(): number {
    const tier = App.P.getWeekSAward().length - FEWEST + 1;
    return this.getMakeWeekGetState() !== WeekCard.None && tier >= 1 && tier <= TIERS ? tier : -1;
  }

  getRPState(): boolean {
    return this.getMakeWeekGetState() === WeekCard.Claimable;
  }
}
