// What the server says about the board of the city. The model is written first, at once and whatever is on the screen;
// then the views hear of it and show how it came about.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { FAILED, NOT_BOUGHT } from '#core/language/commonTexts';
import type { Handlers, ServerMessages } from '#core/net/MessageCenter';
import { SoundControl } from '#core/sound/SoundControl';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { FunOpen } from '#data/progress/FunOpen';
import { FunUnlock } from '#data/progress/FunUnlock';
import { tell } from '#data/tell';
import { BuildType, type ItemPair, MapObjType } from '#protocol/index';
import { RefreshType } from '#types/cdef/index';
import { e } from '#types/events';
import type { TextKey } from '#ui/bindings/texts';
import { CMapData } from '../data/CMapData';
import type { Tile } from '../data/TMapSpace';
import { discoveries } from './discoveries';

const SUCCESS = 1;
const WOUNDED = 'map.wounded';

const city = () => CMapData.it();

/** What was dropped flies back; the player is told that it can't be done. */
function refuse(key = 0, reason: TextKey = FAILED): void {
  const units = city().getMapActUnits(key);
  const isWounded = units.some((id) => city().getCityUnitByID(id)?.IsHurt);
  city().delMapActInfo(key);
  tell(isWounded ? WOUNDED : reason);
  CGame.dispatchEvent(e.e20015, units);
}

/** The view takes units off the map while it can still ask for them. */
function removeUnits(ids: readonly string[] = []): void {
  for (const id of ids) {
    city().releaseUnit(id);
    if (city().getCityUnitByID(id)) CGame.dispatchEvent(e.e20011, id);
  }
  city().delUnitList(ids);
  CGame.dispatchEvent(e.e20075);
}

function openTiles(areaId: number): void {
  const row = csvMgr.getDataById('MapMask', areaId);
  for (const tile of [listCell<number>(row?.BasePos), ...listCell<readonly number[]>(row?.ExtendTile)])
    if (tile.length >= 2) CGame.dispatchEvent(e.e20025, ...(tile.map(Number) as Tile));
}

export const cityReplies: Handlers<ServerMessages> = {
  S2C_MCUp({ List = [] }) {
    for (const unit of List) city().updateUnitData(unit, true);
  },

  S2C_MCDel({ Ret, Ids }) {
    if (Ret === SUCCESS) removeUnits(Ids);
    else for (const id of Ids ?? []) city().releaseUnit(id);
  },

  S2C_ArmDel: ({ Ids }) => removeUnits(Ids),

  S2C_MCBuild({ Ret, Type, Pos, Id = '' }) {
    if (Type && Pos) for (const { X, Y } of Pos) city().deleteBuildMessageInfo(Type, X, Y);
    CGame.ui.hiddenDelayPanel();
    city().setRefreshLockedFlag(RefreshType.BUILD_FAST_ONE_KEY, false);
    CGame.dispatchEvent(e.e20020);
    if (Ret !== SUCCESS) {
      refuse();
      return;
    }
    if (Pos?.length === 1) {
      CGame.dispatchEvent(e.e20010, Id);
      CGame.dispatchEvent(e.e20028, Id);
    }
    CGame.dispatchEvent(e.e20017, Type ?? 0);
  },

  S2C_Build: ({ Build }) => city().initBuildLevData(Build),

  S2C_BuildLevel({ Ret, Type = 0, CId = 0 }) {
    if (Ret !== SUCCESS) return;
    CGame.dispatchEvent(e.e20016, { Type, CId });
    if (Type === BuildType.MainCity) CGame.dispatchEvent(e.e20090, App.P.getMainCityLev());
  },

  S2C_MCMove({ Ret, Id = '', Pos, ActKey = 0 }) {
    if (Ret !== SUCCESS) {
      refuse(ActKey);
      return;
    }
    city().delMapActInfo(ActKey);
    if (Pos) city().moveUnit(Id, Pos.X, Pos.Y);
    CGame.dispatchEvent(e.e20012, Id, ActKey);
  },

  S2C_MCSwap({ Ret, Id = '', TId = '', ActKey = 0 }) {
    if (Ret !== SUCCESS) {
      refuse(ActKey);
      return;
    }
    for (const goal of city().getMapActGoals(ActKey)) city().moveUnit(...goal);
    city().delMapActInfo(ActKey);
    CGame.dispatchEvent(e.e20013, Id, TId, ActKey);
  },

  S2C_MCMerge(reply) {
    const { Ret, Objs = [], ActKey } = reply;
    if (Ret !== SUCCESS) {
      refuse(ActKey, NOT_BOUGHT);
      return;
    }
    city().delMapActInfo(ActKey ?? 0);
    city().applyMerge(reply);
    const { sound_mcMerge, sound_mcMerge_2 } = SoundControl;
    SoundControl.playSoundE(Objs[0]?.Type === MapObjType.Arm ? sound_mcMerge_2 : sound_mcMerge);
    CGame.dispatchEvent(e.e20014, reply);
    CGame.dispatchEvent(e.e21006, Objs);
  },

  S2C_MCRepair({ Ret, BId = '' }) {
    city().releaseUnit(BId);
    if (Ret !== SUCCESS) return;
    SoundControl.playSoundE(SoundControl.sound_buildRepair);
    CGame.dispatchEvent(e.e20020, BId);
    CGame.dispatchEvent(e.e21007, BId);
  },

  S2C_MapBox({ Ret, Id = '', Award = [], Obj }) {
    city().releaseUnit(Id);
    if (Ret !== SUCCESS) return;
    // The view takes the box before it's gone, and shows what was in it when it's open.
    CGame.dispatchEvent(e.e20018, { Id, Award: Award as ItemPair[], Obj });
    city().delUnit(Id, true);
    city().syncUnitMapDistance();
    if (Obj) city().updateUnitData(Obj, true);
  },

  S2C_HouseGet({ Ret, BId = '', Gold = 0, Time = 0 }) {
    city().releaseUnit(BId);
    if (Ret !== SUCCESS) return;
    city().startHouseTime(BId, Time);
    CGame.dispatchEvent(e.e20027, BId, Gold);
  },

  S2C_EasyBuy({ Ret }) {
    if (Ret === SUCCESS) CGame.dispatchEvent(e.e20029);
  },

  S2C_MergeItemFast({ Ret, Rewards = [] }) {
    if (Ret === SUCCESS) App.U.tipIconAc(Rewards);
  },

  // ---- areas and their battles -----------------------------------------------------------------------------------

  S2C_MCUnlock({ Ret, Idx = 0, Unlock }) {
    city().releaseUnit(`area${Idx}`);
    if (Ret !== SUCCESS) {
      refuse();
      return;
    }
    city().awaitBattle(Idx);
    city().setUnlocked(Unlock ?? [Idx]);
    city().updateCityMapMaskData();
    openTiles(Idx);
    FunOpen.it().requireFunOpenAc();
    CGame.dispatchEvent(e.e21008, Idx);
  },

  S2C_ChapterUp({ ChapterObj: battle }) {
    if (!battle) return;
    App.P.getChapterData().setData(battle);
    city().awaitBattle(0);
    city().updateCityMapMaskData();
    if (battle.Pos) CGame.dispatchEvent(e.e20025, battle.Pos.X, battle.Pos.Y);
  },

  S2C_ChapterDel({ CId = 0 }) {
    const chapters = App.P.getChapterData();
    const { X = 0, Y = 0 } = chapters.getData(CId)?.Pos ?? {};
    chapters.delData(CId);
    city().awaitBattle(0);
    city().updateCityMapMaskData();
    FunOpen.it().requireFunOpenAc();
    if (X > 0 && Y > 0) {
      const area = city().getMapUnlockIndex(X, Y);
      if (area > 0) openTiles(area);
      else CGame.dispatchEvent(e.e20025, X, Y);
    }
    const unlock = csvMgr.getDataBy('MapUnlock', { Chapter: CId });
    if (unlock) CGame.dispatchEvent(e.e20088, unlock.Id);
  },

  // ---- what is new to the player ---------------------------------------------------------------------------------

  S2C_NewBuildTypeGet: ({ Type = 0 }) => discoveries.presentBuilding(Type),
  S2C_NewArmGet: ({ CId = 0 }) => discoveries.presentTroops(CId),
  S2C_FuncUnlock: ({ FuncUnlock }) => FunUnlock.it().updateFunList(FuncUnlock),

  // ---- harvester -------------------------------------------------------------------------------------------------

  S2C_Harveste({ Ret, HarvesteTime = 0, Gold = 0 }) {
    if (Ret !== SUCCESS) return;
    App.P.updateHarvesterLastHandTime(HarvesteTime);
    CGame.dispatchEvent(e.e20032);
    CGame.dispatchEvent(e.e20033, Gold);
  },

  S2C_HarvesterUp({ Ret, HarvesterLv = 0 }) {
    CGame.ui.hiddenDelayPanel();
    if (Ret !== SUCCESS) return;
    App.P.updateHarvesterLevel(HarvesterLv);
    CGame.dispatchEvent(e.e20032);
  },

  S2C_HarvesterHuiFu({ Ret, HarvesteOver = 0, HarvesteTime }) {
    if (Ret !== SUCCESS) return;
    if (HarvesteTime !== undefined) App.P.updateHarvesterLastHandTime(HarvesteTime);
    App.P.updateHarvesterOverTime(HarvesteOver);
    CGame.dispatchEvent(e.e20032);
  },
};
