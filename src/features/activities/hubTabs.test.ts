// Which tabs the activity hub has, in which order, and on which it opens.
import { beforeEach, expect, test, vi } from 'vitest';
import '#data/index';
import { CGame } from '#core/hub/CGame';
import { ActivityData } from '#data/activities/ActivityData';
import { takeLogin } from '#data/player/newRecord';
import { resetStores } from '#data/stores';
import { forgetTables, useTables } from '#data/testing';
import { DragonComingData } from '#data/worldBoss/DragonComingData';
import { storage } from '#engine/index';
import { sampleUser } from '#protocol/samples/user';
import { ActivityPage, ActivityTab } from '#types/activities';
import { activityPage, fixedPage } from './hubPages';
import { hubTabs, wantedTab } from './hubTabs';

const NOW = 1_700_000_000;
const make = () => {
  throw new Error('not needed');
};

fixedPage(ActivityTab.yiJiShiNian, { title: 10101, make });
fixedPage(ActivityTab.DragonComming, { title: 10102, make });
fixedPage(ActivityTab.CS_Scuffle, { title: 10105, keys: () => [7, 8], hasNews: (war) => war === 8, make });
fixedPage(ActivityTab.emperor, { title: 10112, isOpen: () => false, make });
activityPage([ActivityPage.Logins, ActivityPage.Jigsaw], { make });

const [LOGINS, JIGSAW, SECOND_PART, GROWTH] = [11, 12, 13, 14];

const row = (Id: number, UIMaxType: number, SortType: number, more = {}) => ({
  Id,
  UIMaxType,
  SortType,
  IsMain: 0,
  ActivityId: Id,
  UIMinType: 0,
  UIThreeType: 0,
  ActivityType: 33,
  UIMaxTitle: `tab${Id}`,
  ...more,
});

function run(goals: Readonly<Record<number, readonly number[]>>): void {
  const List = Object.fromEntries(
    Object.entries(goals).map(([id, states]) => [
      id,
      { Id: id, Datas: states.map((AwardStatu, i) => ({ DataID: i, Value: 0, AwardStatu })) },
    ]),
  );
  takeLogin(sampleUser({ UserID: 7, ActivityCommMap: { 33: { List } } } as never));
  const data = ActivityData.it();
  data.setAllActivityData(
    Object.keys(goals).map((Id) => ({
      Id,
      ActivityType: 33,
      OpenTime: NOW - 9,
      CloseTime: NOW + 9,
      RewardTime: NOW + 9,
    })) as never,
  );
  data.countActivityCommMap();
}

const see = (id: number, page: number): void => ActivityData.it().setCurNewActivityValue(0, page, id);
const names = () => hubTabs().map(({ title, key }) => (key ? `${title}/${key}` : title));

beforeEach(() => {
  forgetTables();
  resetStores();
  storage.remove('allNewActivity');
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  CGame.time.syncServerTime(NOW, NOW - 86_400);
  useTables({
    ActivitySwitch: [
      row(LOGINS, ActivityPage.Logins, 3),
      row(JIGSAW, ActivityPage.Jigsaw, 2),
      row(SECOND_PART, ActivityPage.Jigsaw, 1, { ActivityId: JIGSAW, UIMinType: 1 }),
      row(GROWTH, ActivityPage.CityUpgrade, 9),
    ],
  });
});

test('tabs with news come first, activities before what is always there', () => {
  run({ [LOGINS]: [0, 1], [JIGSAW]: [0], [SECOND_PART]: [0] });
  DragonComingData.it().isShowRedHot = true;
  // The jigsaw is new to the player, so it counts as news.
  expect(names()).toEqual(['tab12', 'tab11', '10102', '10105/8', '10101', '10105/7']);
  see(JIGSAW, ActivityPage.Jigsaw);
  expect(names()).toEqual(['tab11', '10102', '10105/8', 'tab12', '10101', '10105/7']);
});

test('a city that has grown through all its goals has no tab; one with a reward to take has', () => {
  run({ [GROWTH]: [2, 2] });
  expect(names()).not.toContain('tab14');
  run({ [GROWTH]: [2, 1] });
  expect(names()).toContain('tab14');
});

test('the hub opens on what it is opened for', () => {
  run({ [LOGINS]: [0], [JIGSAW]: [1] });
  see(LOGINS, ActivityPage.Logins);
  DragonComingData.it().isShowRedHot = false;
  const tabs = hubTabs();
  const rows = ActivityData.it().tabRows;
  const openFor = (wanted: Partial<Parameters<typeof wantedTab>[1]>) => {
    const tab = tabs[wantedTab(tabs, { type: null, row: null, newsFirst: false, key: 0, ...wanted })];
    return tab?.key ? tab.key : tab?.title;
  };
  expect(openFor({ type: ActivityTab.DragonComming })).toBe('10102');
  expect(openFor({ type: ActivityTab.CS_Scuffle, key: 7 })).toBe(7);
  expect(openFor({ row: rows.find(({ Id }) => Number(Id) === LOGINS) ?? null })).toBe('tab11');
  expect(openFor({ newsFirst: true })).toBe('tab12');
  // Closed features lead to the first tab.
  expect(openFor({ type: ActivityTab.emperor })).toBe('tab12');
});
