// Windows that open by themselves do so once.
import { beforeEach, expect, test } from 'vitest';
import '#data/index';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { takeLogin } from '#data/player/newRecord';
import { GiftOffers } from '#data/shops/GiftOffers';
import { resetStores } from '#data/stores';
import { forgetTables, useService, useTables } from '#data/testing';
import { useWindows } from '#data/testingWindows';
import { storage } from '#engine/index';
import { BuildType, MapObjType, TriggerGiftType } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { HelpCellType } from '#types/cdef/screens';
import { availability } from './availability';
import { popups } from './popups';
import './UIUtils';

const DAY = 86_400;
const windows = useWindows();
const opened = () => windows.opened.splice(0).map(([name, args]) => [name, ...((args as unknown[]) ?? [])]);

beforeEach(() => {
  forgetTables();
  resetStores();
  CGame.initCommonRes = true;
  CGame.time.syncServerTime(1_700_000_000);
  takeLogin(sampleUser({ DayLoginEndTime: 1_700_000_000 + DAY }));
});

test("the day's gift is offered once a day, and opens only while it runs", () => {
  storage.set('dayGiftTip', '{"5":');
  expect([popups.showDayGiftUIAC(), popups.showDayGiftUIAC(), opened()]).toEqual([
    true,
    false,
    [['DayGiftWnd']],
  ]);
  CGame.time.setServerTime(1_700_000_000 + DAY);
  GiftOffers.it().isDayGiftDue = true;
  GiftOffers.it().isOpenGiftTipUI();
  expect([popups.showDayGiftUIAC(), opened()]).toEqual([false, []]);
});

test('gifts wait for the end of a battle or a draw, and come one by one', () => {
  const [zs, hero, skill] = [TriggerGiftType.zs, TriggerGiftType.hero, TriggerGiftType.skill];
  const college = TriggerGiftType.college;
  useTables({ TriggerGift: [zs, hero, skill, college].map((Type) => ({ Id: Type, Type })) });
  useService('BattleMgr', { getGoFight: () => true });
  for (const CId of [skill, hero, zs, college, 99])
    GiftOffers.it().take({ Obj: { CId, Time: 1_700_000_000 + DAY } });
  expect(opened()).toEqual([['TipPushGiftPanel', 0, college]]);
  App.P.getHeroData().isShowHeroGiftTip = true;
  popups.buyHeroGiftAc();
  expect([opened(), App.P.getHeroData().isShowHeroGiftTip]).toEqual([[['TipPushGiftPanel', 0, hero]], false]);
  GiftOffers.it().isOpenGiftTipUI();
  expect(opened()).toEqual([['TipPushGiftPanel', 0, skill]]);
});

test('what the help list offers, and which attacks the player has the stamina for', () => {
  useService('CMapData', { getBuildUnitByType: (type) => (type === BuildType.Mine ? {} : null) });
  useTables({
    FunOpen: [{ Id: 1006, PLevel: 99 }],
    WorldMapMonster: [1, 4, 5].map((Type) => ({ Id: Type, Type })),
    WorldMapDarkFortress: [{ Id: 1, Strength: 8 }],
  });
  const offered = [
    HelpCellType.TYPE_ORE,
    HelpCellType.TYPE_GOLD,
    HelpCellType.TYPE_MONSTER,
    HelpCellType.TYPE_Hero,
    HelpCellType.TYPE_ARENA,
  ].map(availability.CheckHelpFunOpen);
  expect(offered).toEqual([true, false, false, true, false]);

  App.P.updateStrength({ Value: 7, Max: 100, Time: 0 });
  Global.it().setData({ Strength: { OneCost: 5, GroupBattleMonsterCost: 10 } });
  const fits = (type: MapObjType, id: number) => availability.getIsCanBattle(type, id);
  expect([1, 4, 5, 99].map((id) => fits(MapObjType.Monster, id))).toEqual([true, false, true, false]);
  expect([fits(MapObjType.DarkFortress, 1), fits(MapObjType.Ruins, 1)]).toEqual([false, false]);
});
