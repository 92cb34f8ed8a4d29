// What the server says about the world map and the marches on it.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { FAILED } from '#core/language/commonTexts';
import { playerText } from '#core/language/playerText';
import type { Handlers, ServerMessages } from '#core/net/MessageCenter';
import { Net } from '#core/net/Net';
import { tellMoveRefused } from '#data/alliance/messages/cityMoves';
import { OneFlag, OneFlagData } from '#data/player/OneFlagData';
import { tell } from '#data/tell';
import { delay } from '#engine/index';
import { MarchType, type Point, type Received, type WorldMapData } from '#protocol/index';
import { e } from '#types/events';
import { CMapIndex } from '#types/map';
import type { TextKey } from '#ui/bindings/texts';
import { CMapData } from '../data/CMapData';
import { WorldAttackMovieData } from '../data/WorldAttackMovieData';
import { wars } from '../data/wars';
import { askedLists, isSame } from './askedLists';
import { CSMapMgr } from './CSMapMgr';
import { endSearch, isGoal, isOnItsWay, worldRequests } from './worldRequests';

const SUCCESS = 1;
const ENTERED = 1;
/** ms of a battle's movie. */
const BATTLE = 3000;
/** ms in which several things count as one. */
const TOGETHER = 300;

/** Who asks for it is shown around his city. */
const CORNER = { x: 0, y: 0 };

const NOT_FOUND = 'world.notFound';
const DRIVEN_OFF = 'war.drivenOff';

const model = () => CMapData.it();

const tellRefused = (text: TextKey = FAILED): void => tell(text);

/** Some channels want to hear of it. */
function firstGoWorld(): void {
  const flags = OneFlagData.it();
  if (flags.getCurTypeFlag(OneFlag.WorldMap) === '1') return;
  flags.requireOneFlagData(OneFlag.WorldMap, '1');
  ChannelMgr.it().firstGoWorld();
}

function entered(): void {
  const world = model();
  firstGoWorld();
  // Who has chosen a place meanwhile goes there.
  if (world.nextMap === CMapIndex.WORLD_MAP && !isOnItsWay()) {
    const { xTile, yTile } = world.selfInfo;
    // The list counts as one for another place, so that the view goes there.
    world.upateSearchPos(0, 0);
    worldRequests.sendWorldMapInfo(xTile, yTile);
  }
  world.nextMap = CMapIndex.NONE;
}

function left(): void {
  const world = model();
  if (world.hasLeftWorld) {
    world.hasLeftWorld = false;
    return;
  }
  const isAtWar = world.IsInCSMap || wars.IsInCrossServiceSucffleMap;
  if (world.prevMap === CMapIndex.CSMAP_Scuffle) CSMapMgr.it().sendCrossWarJoin(world.prevCrossCId);
  else if (isAtWar && world.prevMap !== CMapIndex.NONE) CSMapMgr.it().sendCrosssWarExit();
  else if (world.prevMap === CMapIndex.CITY_MAP) CGame.map?.ChangeSceneView(CMapIndex.CITY_MAP);
  else if (world.prevMap === CMapIndex.WORLD_MAP) {
    world.nextMap = CMapIndex.WORLD_MAP;
    worldRequests.sendWorldMapEnter();
  }
}

function updateObjects({ List = [] }: { readonly List?: readonly Received<WorldMapData>[] }): void {
  for (const record of List) model().updateWorldMapObj(record);
}

/** The alliance may just have begun it, and whoever was attacked may be out of it. */
const askForTrial = () => Net.ask('C2S_RuinsProbeInfo', {});

let asksAgain = false;

/** Something has happened there. Of several things at once, one list tells. */
function lookAgain({ Pos }: { readonly Pos?: Received<Point> }): void {
  const place = { x: Number(Pos?.X ?? 0), y: Number(Pos?.Y ?? 0) };
  if (asksAgain || !model().IsInWorldMap || !model().isNearView(place)) return;
  asksAgain = true;
  delay(TOGETHER, askAgain);
}

function askAgain(): void {
  asksAgain = model().IsInWorldMap && !worldRequests.sendWorldMapAgain();
  if (asksAgain) delay(TOGETHER, askAgain);
}

export const worldReplies: Handlers<ServerMessages> = {
  // ---- the world -------------------------------------------------------------------------------------------------

  S2C_WorldMap({ WorldMap }) {
    if (WorldMap?.Obj) App.P.updateSelfWorldMapInfo(WorldMap);
    model().syncSelfWorldMapData(WorldMap);
    CGame.dispatchEvent(e.e20022);
  },

  S2C_WMEnter({ Ret, Type }) {
    if (Ret !== SUCCESS) {
      CGame.ui.hiddenDelayPanel();
      tellRefused();
      return;
    }
    Net.ask('C2S_ServerTime', {});
    if (Type === ENTERED) entered();
    else left();
  },

  S2C_WMList({ Ret, Pos, List = [], GList = [] }) {
    const world = model();
    const middle = Pos && { x: Number(Pos.X ?? 0), y: Number(Pos.Y ?? 0) };
    const asked = askedLists.answered(middle);
    // On a slow line several are on their way: only the one that was asked for moves the view, and it always does.
    const isWanted = isGoal(asked);
    if (Ret !== SUCCESS || !middle) {
      if (!isWanted) return;
      world.clearAutoSelectPos();
      CGame.ui.hiddenDelayPanel();
      tellRefused();
      return;
    }
    const { x, y } = asked && !isSame(asked, CORNER) ? asked : middle;
    const isSearch = world.isSearchModel;
    if (isSearch) {
      CGame.dispatchEvent(e.e20009);
      world.setAutoSelectPos(x, y);
    }
    world.setWorldMapRefreshFlag(!isWanted);
    if (isWanted) {
      world.upateSearchPos(0, 0);
      CGame.ui.hiddenDelayPanel();
    }
    world.syncWorldMap(isSearch, { x, y, objects: List, buildings: GList });
    world.isSearchModel = false;
    CGame.dispatchEvent(e.e20102);
  },

  S2C_WMObjUp: updateObjects,
  S2C_WMMonsterUp: updateObjects,
  S2C_WMObjDel({ Ids = [] }) {
    for (const id of Ids) model().deleteWorldMapObj(id);
  },

  S2C_WMEvent: lookAgain,
  /** Who holds it may have changed. */
  S2C_NEmperorCityTaAttck: lookAgain,

  /** Where the player's city stands now has come before. */
  S2C_HitFly({ UName = '', Pos }) {
    tell(DRIVEN_OFF, playerText(UName), Pos?.X ?? 0, Pos?.Y ?? 0);
  },

  S2C_WMSearch({ Ret, Pos }) {
    if (!endSearch()) return;
    if (Ret !== SUCCESS || !Pos) {
      tellRefused(NOT_FOUND);
      return;
    }
    model().upateSearchPos(0, 0);
    worldRequests.sendWorldMapInfo(Number(Pos.X), Number(Pos.Y), true);
  },

  /** Where it stands now has come before. */
  S2C_WMMoveCity({ Ret }) {
    if (Ret !== SUCCESS) tellMoveRefused(FAILED);
  },

  // ---- places that the player keeps ------------------------------------------------------------------------------

  S2C_QueryMark({ Ret, List = [] }) {
    if (Ret === SUCCESS) model().syncFavorites(List);
  },
  S2C_AddMark({ Ret, Obj, MObj }) {
    if (Ret !== SUCCESS || !Obj) tellRefused();
    else model().addFavorite({ Obj, MObj });
  },
  S2C_DelMark({ Ret, Ids = [] }) {
    if (Ret === SUCCESS) model().deleteFavorites(Ids);
    else tellRefused();
  },

  // ---- marches ---------------------------------------------------------------------------------------------------

  S2C_WMMarchAdd({ March }) {
    if (March) model().updateWorldMarch(March);
  },
  S2C_WMMarchDel: ({ Id = '' }) => model().deleteWorldMarch(Id),
  S2C_WMMarchList({ Ret, List = [] }) {
    if (Ret === SUCCESS) for (const march of List) model().updateWorldMarch(march);
  },
  S2C_WMMarchListEx({ Ret, List = [] }) {
    if (Ret === SUCCESS) model().syncWorldMarchList(List);
  },
  S2C_WMMarch({ Ret, March }) {
    if (Ret === SUCCESS && March) model().updateWorldMarch(March);
  },
  S2C_WMMarchTime({ Ret, Id = '', ETime = 0, Sec = 0 }) {
    const march = model().getWorldMarchByID(Id);
    if (Ret !== SUCCESS || !march) return;
    Object.assign(march, { endTime: ETime, totalSec: Sec });
    CGame.dispatchEvent(e.e20037, march);
  },
  S2C_WMMarchFast({ Ret, March }) {
    CGame.ui.hiddenDelayPanel();
    if (Ret !== SUCCESS) tellRefused();
    else if (March && model().getWorldMarchByID(March.Id ?? '')) model().updateWorldMarch(March);
    CGame.dispatchEvent(e.e20041);
  },
  S2C_WMRecall({ Ret }) {
    CGame.ui.hiddenDelayPanel();
    if (Ret !== SUCCESS) tellRefused();
  },
  S2C_WMLook({ Ret }) {
    if (Ret !== SUCCESS) tellRefused();
  },
  S2C_WMAttack({ Ret }) {
    if (Ret !== SUCCESS) tellRefused();
  },
  S2C_WMCamp({ Ret }) {
    if (Ret !== SUCCESS) tellRefused();
  },

  S2C_DarkFortressShowInfo(state) {
    if (state.Ret !== SUCCESS) return;
    CGame.ui.getPanel('WorldDarkFortressInfoPanel')?.upData(state);
    CGame.ui.getPanel('WorldDarkFortressEarningsPanel')?.upData(state);
  },

  S2C_WMAttackAnim(record) {
    const attack = new WorldAttackMovieData(record);
    CGame.dispatchEvent(e.e20044, attack);
    // All marches that fought come back into view, not only the first.
    delay(BATTLE, () => CGame.dispatchEvent(e.e20045, attack));
  },

  // ---- warnings --------------------------------------------------------------------------------------------------

  S2C_FlashScreenUp: ({ List = [] }) => model().updateFSMarchList(List),
  S2C_FlashScreenAdd({ March }) {
    if (March) model().addFSMarch(March);
    if (March?.Type === MarchType.RuinsProbe) askForTrial();
    CGame.dispatchEvent(e.e10023);
  },
  S2C_FlashScreenDel({ Id = '' }) {
    if (model().getFSMarchInfo(Id)[0]?.type === MarchType.RuinsProbe) askForTrial();
    model().deleteFSMarch(Id);
    CGame.dispatchEvent(e.e10023);
  },

  // ---- the player ------------------------------------------------------------------------------------------------

  S2C_MusterSet({ Ret, Flag = 0 }) {
    if (Ret === 1) App.P.syncMusterSetInfo({ Flag });
  },

  /** New players lead one more army for a while. */
  S2C_NewRoleQueue({ NewRoleQueue = { Time: 0 } }) {
    App.P.syncNewRoleQueueInfo(NewRoleQueue);
    CGame.dispatchEvent(e.e20087);
  },
  /** What was in it flies through the city. */
  S2C_NRedBagTarId: () => CGame.dispatchEvent(e.e20026),

  S2C_MonsterLv({ MonsterLv = 0 }) {
    model().searchData.maxBattleMonsterLev = MonsterLv;
  },
  S2C_Cover: takeCover,
  S2C_CoverNew: takeCover,
};

function takeCover({ CoverTime = 0, CoverCD = 0, CoverKeep = 0 }): void {
  if (wars.InCSMap) {
    wars.selfCoverTime = Number(CoverTime);
    wars.selfCoverCDTime = Number(CoverCD);
    wars.selfCoverTotalSec = Number(CoverKeep);
  } else {
    App.P.setWorldCoverTime(Number(CoverTime));
    App.P.setWorldCoverCDTime(Number(CoverCD));
    App.P.setWorldCoverTotalSec(Number(CoverKeep));
  }
  CGame.dispatchEvent(e.e15001);
}
