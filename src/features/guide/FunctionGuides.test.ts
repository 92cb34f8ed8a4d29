// Features are taught when they have become useful, one after the other, and each once.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import '#data/index';
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { Net } from '#core/net/Net';
import { FightData } from '#data/battle/FightData';
import { FunOpen } from '#data/progress/FunOpen';
import { resetStores } from '#data/stores';
import { useService, useTables } from '#data/testing';
import { now, stepFrame, stopClock } from '#engine/index';
import { CMapManage } from '#map/CMapManage';
import { cityBuildings } from '#map/data/cityBuildings';
import { BuildType } from '#protocol/index';
import { FunOpenType } from '#types/features';
import { GuideKey, GuideSoftType, GuideType } from '#types/guide';
import { readTables } from '../../../content/build/tables';
import { GuideManage } from './GuideManage';

const guide = GuideManage.it();
const useful = new Set<BuildType>();
const showPanel = vi.fn();
let isBusy = false;
/** A window that is open. */
let opened = '';

beforeEach(() => {
  resetStores();
  useful.clear();
  isBusy = false;
  opened = '';
  useTables({ Guide: readTables().Guide } as never);
  useService('UIManage', {
    hasPanelOpen: () => isBusy,
    hideAllPanel() {},
    showPanel,
    getPanel: () => null,
    getTopPanelName: () => '',
    getPanelByName: (name: string) => (name === opened ? {} : null),
  } as never);
  vi.spyOn(Net, 'sendMsg').mockImplementation(() => {});
  vi.spyOn(cityBuildings, 'getBuildUnitByType').mockImplementation((type) =>
    useful.has(type) ? ({} as never) : null,
  );
  guide.cleanData(true);
  guide.updateGuidHistory(Array.from({ length: GuideKey.MAIN_GUIDE_END_IDX }, (_, i) => i + 1));
  guide.isMapReady = true;
});
afterEach(() => vi.restoreAllMocks());

/** What is taught now; it's learned at once. */
function lesson(): number {
  if (!guide.checkSpaceGuideInfo()) return 0;
  const { kind, node } = guide.position;
  expect(kind).toBe(GuideType.GUIDE_TYPE_FUN);
  while (!guide.position.isSoft) guide.checkNextStep(true);
  return node;
}

test('what is useful is taught in its order, and never again', () => {
  expect(lesson()).toBe(0);
  for (const type of [BuildType.GameHall, BuildType.Arena]) useful.add(type);
  expect([lesson(), lesson(), lesson()]).toEqual([GuideKey.FUN_ARENA, GuideKey.FUN_GAME_HALL, 0]);
  expect(Net.sendMsg).toHaveBeenCalledWith('C2S_Guide', { Id: GuideKey.FUN_ARENA });
});

test('heroes are taught once their window has opened', () => {
  vi.spyOn(App.P.getHeroData(), 'getHeroUpgradeStarFlag').mockReturnValue(true);
  const opens = vi.spyOn(FunOpen.prototype, 'IsFunOpen');
  opens.mockImplementation((feature) => feature !== FunOpenType.TYPE_1003);
  expect(lesson()).toBe(0);
  opens.mockReturnValue(true);
  expect(lesson()).toBe(GuideKey.FUN_HERO_STAR_UP);
});

test('nobody is taught while he’s busy, or before he’s through with the tutorial', () => {
  useful.add(BuildType.Arena);
  vi.spyOn(CMapManage.prototype, 'isTouched', 'get').mockReturnValueOnce(true);
  expect(lesson()).toBe(0);
  isBusy = true;
  expect(lesson()).toBe(0);
  isBusy = false;
  opened = 'GuideTipPanel';
  guide.checkSpaceGuideInfo(true);
  expect(guide.position.isIdle).toBe(true);
  opened = '';
  FightData.it().isDuplicateModel = true;
  expect(lesson()).toBe(0);
  FightData.it().isDuplicateModel = false;
  guide.cleanData(true);
  guide.updateGuidHistory([1, 2]);
  guide.isMapReady = true;
  expect(lesson()).toBe(0);
});

test('nobody is taught while he looks for the place of a house, unless he opens his alliance meanwhile', () => {
  vi.spyOn(CMapManage.prototype, 'isPlacing', 'get').mockReturnValue(true);
  vi.spyOn(App.UTask, 'HasFirstMTask').mockReturnValue(true);
  useful.add(BuildType.Arena);
  guide.tellOfFeatures([1002]);
  expect(lesson()).toBe(0);
  isBusy = true;
  opened = 'UnionMainWnd';
  expect(lesson()).toBe(GuideKey.FUN_UNION_TASK);
});

test('what has opened is told in turn, after the window that announces it, and once', () => {
  const told = (): number => {
    guide.checkSpaceGuideInfo();
    const { kind, node } = guide.position;
    while (!guide.position.isSoft) guide.checkNextStep(true);
    return kind === GuideType.GUIDE_TYPE_CITY_LEVEL_UP ? node : 0;
  };
  const [archers, arena, other] = [1002, 1027, 1018];
  isBusy = true;
  guide.tellOfFeatures([other, archers, arena]);
  expect(told()).toBe(0);
  isBusy = false;
  const news = [told(), told(), told()];
  expect(new Set(news).size, 'two of them, and nothing').toBe(3);
  expect(news.at(-1)).toBe(0);
  guide.tellOfFeatures([archers]);
  expect(told()).toBe(0);
});

test('neither a window nor a host takes a new ruler out of the tutorial, and no host ends a lesson', () => {
  vi.spyOn(FunOpen.prototype, 'IsFunOpen').mockImplementation((id) => id !== FunOpenType.TYPE_1038);
  vi.spyOn(App.P.getHeroData(), 'getAllFreeHeros').mockReturnValue([1]);
  vi.spyOn(ChannelMgr.it(), 'getIsShowSendToDesktop').mockReturnValue(true);
  const taught = (): number[] => {
    guide.functions.checkFunGuide('FightNewPlanWnd');
    guide.showDesktopIconGuide();
    const { node } = guide.position;
    guide.stopGuideStep();
    guide.showDesktopIconGuide();
    return [node, guide.position.node];
  };
  guide.cleanData(true);
  guide.updateGuidHistory([1, 2]);
  expect(taught()).toEqual([3, 3]);
  guide.updateGuidHistory([GuideKey.MAIN_GUIDE_END_IDX]);
  expect(taught()).toEqual([GuideKey.FUN_HERO_AUTO_IN, GuideSoftType.DESKTOP_ICON]);
});

test('what is new is taught at once when the tutorial ends', () => {
  useful.add(BuildType.Arena);
  guide.position.begin(GuideType.GUIDE_TYPE_MAIN, GuideKey.MAIN_GUIDE_END_IDX);
  guide.checkNextStep();
  expect(guide.position.node).toBe(GuideKey.FUN_ARENA);
});

test('who skips has all lessons of the tutorial behind him', () => {
  guide.cleanData(true);
  guide.updateGuidHistory([1, 2]);
  expect(guide.position.node).toBe(3);
  guide.sendJumpMessage(true);
  expect([guide.isMainGuildEnd, guide.isMainGuideEnd()]).toEqual([true, true]);
});

test('who is alone is told of alliances when he has seen his city for a while, not between two windows', () => {
  stopClock();
  vi.spyOn(FunOpen.prototype, 'IsFunOpen').mockReturnValue(true);
  const isToldAfter = (ms: number): boolean => {
    stepFrame(ms);
    guide.hints.eachSecond();
    return showPanel.mock.calls.some(([name]) => name === 'GuideTipPanel');
  };
  guide.cityReadyAt = now();
  isBusy = true;
  expect(isToldAfter(20_000)).toBe(false);
  isBusy = false;
  expect([isToldAfter(1000), isToldAfter(3000), isToldAfter(1000)]).toEqual([false, false, true]);
});
