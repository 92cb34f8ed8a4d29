// Gifts for the time that the player is online today.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import type { ItemPair, Time } from '#protocol/index';
import { storeOf } from '../stores';

/** `addTime`: seconds online at which the row before gave its award. */
const giftOf = (cfg: Row<'OnlineSecsAward'>, before?: Row<'OnlineSecsAward'>) => ({
  cfg,
  awardData: listCell<ItemPair>(cfg.Reward),
  addTime: before?.Value ?? 0,
});
type Gift = ReturnType<typeof giftOf>;

export const enum GiftState {
  Waiting = 0,
  Claimable = 1,
  AllClaimed = 2,
}

/**
 * Stands for no gift left: `time` and `redNum` are both 0, which is what makes IsCanShowIcon give
 * false.
 */
const NOTHING = { getState: GiftState.AllClaimed, time: 0, redNum: 0, cfgId: -1, cfgTime: 0 };

/**
 * The first row has no row before it, so its `addTime` is 0. With rows at 60 and 300 seconds, the
 * second gets 60.
 */
const gifts = fromTable('OnlineSecsAward', {} as Readonly<Record<string, Gift>>, ({ list }) =>
  Object.fromEntries(list.map((row, index) => [row.Id, giftOf(row, list[index - 1])])),
);

export class OnlineSecsAwardData {
  static {
    register('OnlineSecsAwardData', this);
  }

  /** The gift that comes next: `time` is how many seconds it still takes, below 0 when it waits. */
  curOnlineData = NOTHING;

  static it(): OnlineSecsAwardData {
    return storeOf(OnlineSecsAwardData);
  }

  getOnlineSecsAwardData(id: number | string): Gift | null {
    return gifts()[id] ?? null;
  }

  getAllData(): Readonly<Record<string, Gift>> {
    return gifts();
  }

  /**
   * Recounts `curOnlineData` from the clock and the player's claims. With gifts at 60, 300 and 600
   * seconds, the first claimed and 400 seconds online, the next is the one at 300: `time` is -100,
   * `redNum` 1 and the state Claimable.
   */
  countGetAwardAc(): void {
    // Seconds already stored plus those since the start: 1000 - 900 + 200 gives 300.
    const online = CGame.time.serverTime - App.P.getOnlineStart() + App.P.getOnlineSecs();
    const claimed = App.P.getOnlineLs();
    const open = Object.values(gifts())
      .filter(({ cfg }) => !(cfg.Id in claimed))
      .map(({ cfg }) => ({ id: cfg.Id, seconds: cfg.Value }));
    // The lowest time comes first; between equal times the higher id wins.
    const [next] = open.sort((a, b) => a.seconds - b.seconds || b.id - a.id);
    const redNum = open.filter(({ seconds }) => seconds <= online).length;
    this.curOnlineData = next
      ? {
          getState: redNum > 0 ? GiftState.Claimable : GiftState.Waiting,
          time: next.seconds - online,
          redNum,
          cfgId: next.id,
          cfgTime: next.seconds,
        }
      : NOTHING;
  }

  /**
   * Counts anew first, because a gift can become due just by time passing, without a message.
   */
  getRedHotCount(): number {
    this.countGetAwardAc();
    return this.curOnlineData.redNum;
  }

  /** When the next gift comes. */
  getLastTime(): Time {
    return CGame.time.serverTime + this.curOnlineData.time;
  }

  /**
   * True while a gift is still to come or waits to be claimed. An overdue gift has a `time` of 0
   * or less, so `redNum` has to be checked too.
   */
  IsCanShowIcon(): boolean {
    this.countGetAwardAc();
    return this.curOnlineData.time > 0 || this.curOnlineData.redNum > 0;
  }
}
