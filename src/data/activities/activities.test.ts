// Which activities run, what waits in them, and what the buttons of the main screen show of it.
import { beforeEach, expect, test, vi } from 'vitest';
import '../index';
import '#ui/utils/UIUtils';
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { useSettings } from '#core/config/settings';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { MessageCenter } from '#core/net/MessageCenter';
import { Net } from '#core/net/Net';
import { stepFrame, storage } from '#engine/index';
import type { ActivityProgress, ActivitySwitchData } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { ActivityPage } from '#types/activities';
import { takeLogin } from '../player/newRecord';
import { resetStores } from '../stores';
import { forgetTables, useTables } from '../testing';
import { ActivityData } from './ActivityData';
import { ActivityDZPData } from './ActivityDZPData';

/**
 * In seconds. The tests move the clock from here, against the times that `running` sets.
 */
const NOW = 1_700_000_000;
/**
 * Values of `IsMain`, the outermost level of the tabs; the next line holds values of `UIMaxType`,
 * and the one after it of `ActivityType`.
 */
const [HUB, WELFARE] = [0, 1];
const [SEVEN_DAYS, JIGSAW, OFFERS] = [5, 8, 1];
const [GOALS, AFTER, PACKS, WHEELS] = [33, 31, 32, 49];

/**
 * `more` is spread last, so it can replace the defaults, such as the ActivityType.
 */
const row = (Id: number, IsMain: number, UIMaxType: number, more = {}) => ({
  Id,
  IsMain,
  UIMaxType,
  ActivityId: 1,
  UIMinType: 0,
  UIThreeType: 0,
  ActivityType: GOALS,
  ...more,
});

/**
 * At NOW these are open; at NOW + 10 they have closed but their rewards can still be had; at NOW +
 * 100 that is over too.
 */
const running = (...ids: number[]): Record<string, ActivitySwitchData> =>
  Object.fromEntries(
    ids.map((id) => [
      id,
      { Id: String(id), ActivityType: 1, OpenTime: NOW - 9, CloseTime: NOW + 9, RewardTime: NOW + 99 },
    ]),
  );

/**
 * One goal for each state, numbered from 0. State 1 is a reward that waits: progress(1, 1, 0)
 * makes three goals, two of which count.
 */
const progress = (...states: number[]): ActivityProgress => ({
  Id: '',
  Datas: Object.fromEntries(states.map((AwardStatu, i) => [i, { DataID: i, Value: 0, AwardStatu }])),
});

/**
 * Steps a frame right after the message, so that a test can look at the outcome on its next line.
 */
function receive(name: string, message: object): void {
  MessageCenter.it().dispatch(name, message);
  stepFrame();
}

beforeEach(() => {
  forgetTables();
  resetStores();
  // The marks of new tabs lie in storage under this key and would otherwise pass from one test to
  // the next.
  storage.remove('allNewActivity');
  // Has to come before the spies below, or it would undo them. It also takes back the spy on
  // hidesPayment that one of the tests sets.
  vi.restoreAllMocks();
  vi.spyOn(Net, 'sendMsg').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  Net.registerMsg();
  CGame.time.syncServerTime(NOW, NOW - 86_400);
  useTables({
    ActivitySwitch: [
      row(3, HUB, JIGSAW),
      row(12, HUB, JIGSAW, { UIMinType: 1 }),
      row(40, HUB, SEVEN_DAYS, { ActivityType: AFTER, UIMinType: -1 }),
      row(41, HUB, SEVEN_DAYS, { ActivityType: PACKS, UIMinType: 2 }),
      row(50, WELFARE, OFFERS),
      row(60, 5, 23, { ActivityType: WHEELS }),
      row(70, HUB, ActivityPage.RedBlue, { ActivityId: 2 }),
    ],
    ActivityVip: [
      { Id: 1, SwitchId: 41, Value: 2, Vip: 1, Cost: [[420001, 50]] },
      { Id: 2, SwitchId: 41, Value: 9, Vip: 8, Cost: [] },
    ],
    ActivityDZP: [{ Id: 601, SwitchId: 60, Type: 1, NumReward: [{ times: 10, gifts: [] }] }],
    Item: [{ Id: 420001, Type: 4, ItemType: 2 }],
  });
  // Vip 1 is enough for the first pack above but not for the second, which asks for 8. UserID 7
  // returns as a key in the stored marks of the last test.
  takeLogin(sampleUser({ UserID: 7, Vip: 1, ActivityCommMap: {} }, NOW));
});

test('a tab counts once, however much waits in it; other tabs keep their points', () => {
  // 50 belongs to the welfare window and 99 has no row in the table, so three of the five remain
  // for the hub. Whole numbers as keys are listed in ascending order, whatever order is given
  // here.
  receive('S2C_ActivitySwitch', { RunMap: running(40, 12, 3, 50, 99) });
  const store = ActivityData.it();
  expect(store.getMainBtnTypeAcData(HUB)?.map(({ cfg }) => cfg.Id)).toEqual(['3', '12', '40']);
  // The button may already count other news of the hub, so the tests compare with the number
  // before instead of a fixed one.
  const before = store.getMainBtnTypeRPData(HUB).redNum;

  const tabs = vi.fn();
  CGame.event.on(50000, tabs, store);
  receive('S2C_SendActivityComm', {
    TypeStr: String(GOALS),
    Node: { List: { 3: progress(1, 1, 0), 12: progress(1, 2) } },
  });
  // Switches 3 and 12 share IsMain 0, UIMaxType 8 and ActivityId 1, so the two of them name a
  // single tab.
  expect(tabs).toHaveBeenCalledWith({ 0: { 8: { 1: true } } });
  // Three goals wait, two in switch 3 and one in 12, yet the button goes up by 1 because they lie
  // in one tab.
  expect(store.getMainBtnTypeRPData(HUB).redNum).toBe(before + 1);
  expect(store.getUITypeAcTwoRP(HUB, JIGSAW, 1, 0)).toEqual({ redState: true, redNum: 2 });
  expect(store.getUITypeThreeData(HUB, JIGSAW, 1, 1)?.serverData).toHaveLength(1);

  receive('S2C_SendActivityComm', { TypeStr: String(AFTER), Node: { List: { 40: progress(1) } } });
  // A goal waits here by its state, but an activity of type AFTER doesn't show it before
  // CloseTime, NOW + 9.
  expect(store.getUITypeAcTwoRP(HUB, SEVEN_DAYS, 1, -1).redState).toBe(false);
  CGame.time.syncServerTime(NOW + 10, NOW - 86_400);
  // No message has come since the clock moved, so the recount is called by hand.
  store.countActivityCommMap();
  expect(store.getUITypeAcTwoRP(HUB, SEVEN_DAYS, 1, -1).redState).toBe(true);
  // Switch 50 runs, but no progress has come for it.
  expect(store.getUITypeThreeData(WELFARE, OFFERS, 1, 0)).toBeUndefined();
});

test('packs light up with what the player owns, may take and has not bought out', () => {
  receive('S2C_ActivitySwitch', { RunMap: running(41) });
  // `times` is how often pack 1 has been bought; its Value of 2 is the limit, so take(2) means
  // bought out.
  const take = (times: number): void =>
    receive('S2C_SendActivityComm', {
      TypeStr: String(PACKS),
      Node: { List: { 41: { Id: '41', FlagMap: { 1: times } } } },
    });
  take(1);
  const isRed = () => ActivityData.it().getMainNewAcRP(HUB, SEVEN_DAYS, 1);
  // The pack costs 50 of item 420001, which is paid from token 2 by its ItemType: 49 is one short.
  App.P.getTokenData().setToken(2, 49);
  expect(isRed()).toBe(false);
  App.P.getTokenData().setToken(2, 50);
  expect(isRed()).toBe(true);
  take(2);
  expect(isRed()).toBe(false);
});

test('a box of the wheel waits from its last turn on until it’s taken', () => {
  receive('S2C_ActivitySwitch', { RunMap: running(60) });
  // Each call sends the whole progress anew, so the cases don't build on each other.
  const waits = (Value: number, Info = {}) => {
    const Datas = { 601: { DataID: 601, Value, AwardStatu: 0, Info } };
    receive('S2C_SendActivityComm', { TypeStr: String(WHEELS), Node: { List: { 60: { Id: '60', Datas } } } });
    return ActivityDZPData.it().MainRPData[1]?.redState;
  };
  // The box asks for 10 turns: 9 are too few, 10 light it up, and the entry for 10 in Info says
  // that it has been taken.
  expect([waits(9), waits(10), waits(10, { 10: 1 })]).toEqual([false, true, false]);
});

test('tabs that only sell something tell no news where payment is hidden', () => {
  useSettings({ RedBlue: { RedCost: [420_001, 1] } });
  receive('S2C_ActivitySwitch', { RunMap: running(3, 70) });
  const win = (isWon: 0 | 1): void => {
    // The last number of each entry tells whether it's won. The first one always is, so `isWon`
    // decides whether anything is left.
    const draws = { Id: '70', InNode: { InF: [[1, 0, 1] as const, [2, 1, isWon] as const] } };
    receive('S2C_SendActivityComm', {
      TypeStr: String(GOALS),
      Node: { List: { 3: progress(1), 70: draws } },
    });
  };
  const count = () => ActivityData.it().getMainBtnTypeRPData(HUB).redNum;
  win(0);
  App.P.getTokenData().setToken(2, 0);
  // Includes the waiting goal of switch 3, so falling back to this number later shows that only
  // the news of the draw went away.
  const withoutTickets = count();
  App.P.getTokenData().setToken(2, 1);
  expect(count()).toBe(withoutTickets + 1);
  win(1);
  expect(count(), 'nothing is left to win').toBe(withoutTickets);
  win(0);
  // The ticket and the open prize are still there, so nothing but the hidden payment can lower the
  // count.
  vi.spyOn(ChannelMgr.it(), 'hidesPayment').mockReturnValue(true);
  expect(count()).toBe(withoutTickets);
});

test('the last page of the seven days tells its rewards as they end, without a message', () => {
  receive('S2C_ActivitySwitch', { RunMap: running(40) });
  receive('S2C_SendActivityComm', { TypeStr: String(AFTER), Node: { List: { 40: progress(1) } } });
  const count = () => ActivityData.it().getMainBtnTypeRPData(HUB).redNum;
  const before = count();
  // Past the close, before the end of the rewards. The progress was sent once above, so only the
  // clock changes the count.
  CGame.time.syncServerTime(NOW + 10, NOW - 86_400);
  expect(count()).toBe(before + 1);
  CGame.time.syncServerTime(NOW + 100, NOW - 86_400);
  expect(count()).toBe(before);
});

test('a tab is new until its player has opened it, or it has ended', () => {
  const store = ActivityData.it();
  receive('S2C_ActivitySwitch', { RunMap: running(3, 40) });
  // Two tabs are new and the value is still 1: it's a flag, not a count.
  expect(store.getMainActivityTypeNewValue(HUB)).toBe(1);
  // The 1 is the ActivityId of the tab, not the value that is set.
  store.setCurNewActivityValue(HUB, JIGSAW, 1);
  // Switch 40 is left out and so has ended, which clears its tab without the player having opened
  // it.
  receive('S2C_ActivitySwitch', { RunMap: running(3) });
  expect([store.getCurNewActivityValue(HUB, JIGSAW, 1), store.getMainActivityTypeNewValue(HUB)]).toEqual([
    0, 0,
  ]);

  // Another player on this device starts anew, and leaves the first one's marks alone.
  takeLogin(sampleUser({ UserID: 8 }, NOW));
  // Opened before the activity runs for this player; once switch 3 starts, the tab is new all the
  // same.
  ActivityData.it().setCurNewActivityValue(HUB, JIGSAW, 1);
  receive('S2C_ActivitySwitch', { RunMap: running(3) });
  expect(ActivityData.it().getCurNewActivityValue(HUB, JIGSAW, 1)).toBe(1);
  // By UserID, IsMain, UIMaxType and ActivityId: 1 is new, 0 is opened or ended.
  expect(JSON.parse(storage.get('allNewActivity') ?? '')).toEqual({
    7: { 0: { 8: { 1: 0 }, 5: { 1: 0 } } },
    8: { 0: { 8: { 1: 1 } } },
  });
});
