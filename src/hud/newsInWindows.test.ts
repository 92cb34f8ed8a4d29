// What the main screen's buttons count is found in the windows that they open, whatever the player has.
import { expect, test, vi } from 'vitest';
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { ActivityData } from '#data/activities/ActivityData';
import { useWindows } from '#data/testingWindows';
import { ActivityGroup } from '#types/activities';
import { now } from '../../server/clock';
import { findFeatures } from '../../server/game/features/index';
import { joined } from '../../tools/joined';
import { allianceCalls } from './bottom/allianceCalls';

useWindows();
await import('#login/LoginMgr');
await Promise.all(
  Object.values(import.meta.glob('../features/activities/**/*Cell.ts')).map((load) => load()),
);
const { hubTabs } = await import('#features/activities/hubTabs');
const { welfareTabs } = await import('#features/recharge/welfare/tabs');
const game = await joined();
const features = await findFeatures();

test.each([
  ['a newcomer', false, false],
  ['a newcomer where payment is hidden', false, true],
  ['who has everything', true, false],
  ['who has everything where payment is hidden', true, true],
])('%s', (name, isRich, hidesPayment) => {
  vi.spyOn(ChannelMgr.it(), 'hidesPayment').mockReturnValue(hidesPayment);
  const me = game.login(name.length, isRich ? 3 : 1);
  if (isRich) for (const { enrich } of features.values()) enrich?.(me);
  game.show(me);
  const data = ActivityData.it();
  const counted = (group: ActivityGroup): number => data.getMainBtnTypeRPData(group).redNum;
  // Some tabs call only in the hub.
  const news = hubTabs().map((tab) => (tab.row ? data.getAcTypeRPData(tab.row).redNum : Number(tab.news())));
  expect(counted(ActivityGroup.Hub)).toBe(news.reduce((sum, waiting) => sum + waiting, 0));
  expect(counted(ActivityGroup.Welfare)).toBe(welfareTabs().filter((tab) => tab.hasNews()).length);
});

test('an alliance that the game leads calls nobody to work that it doesn’t offer', () => {
  game.login(30, 1);
  App.P.setWishNum(99);
  App.F.BaoLeiRP = true;
  const calls = [5, 20_001].map((alliance) => {
    App.P.setGangId(alliance);
    return allianceCalls();
  });
  expect(calls).toEqual([false, true]);
});

test('a tab of the welfare window knows the next round of its activity, too', () => {
  vi.spyOn(ChannelMgr.it(), 'hidesPayment').mockReturnValue(false);
  game.login(31, 1);
  const tabs = welfareTabs();
  const ended = (): number =>
    tabs.filter(({ activity }) => activity && activity.serverData.RewardTime <= now()).length;
  expect([tabs.some(({ activity }) => activity), ended()]).toEqual([true, 0]);
  game.sleep();
  expect(ended()).toBe(0);
});
