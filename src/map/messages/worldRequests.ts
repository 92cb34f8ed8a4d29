// What the world map asks of the server.
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { sendOff } from '#data/battle/sentPlan';
import { cancelDelay, delay, now } from '#engine/index';
import type { AutoMonsterComSet, AutoMonsterSet, BattleInfo, MapObjType } from '#protocol/index';
import { CMapData } from '../data/CMapData';
import type { Place } from '../data/worldObjects';
import { askedLists, isSame } from './askedLists';

/** ms between two questions for what is around. */
const REST = 200;
/** ms for which the view must stay where it is before the marches around it are asked for. */
const SETTLED = 600;
const NOWHERE = { x: -1, y: -1 };

let askedAt = Number.NEGATIVE_INFINITY;
let later = 0;
let marchesLater = 0;
/** Where the view goes when its list comes; other lists are for where it is. */
let goal = NOWHERE;
/** The player waits for what he has searched for. */
let isSearching = false;

/** Whether the view goes to the tile for which a list has been asked. */
export function isGoal(asked?: Place): boolean {
  const isWanted = isOnItsWay() && isSame(goal, asked);
  if (isWanted) goal = NOWHERE;
  return isWanted;
}

/** The view is asked to go somewhere whose list hasn't come. */
export const isOnItsWay = (): boolean => goal !== NOWHERE;

/** Whether the player still waits for its answer. */
export function endSearch(): boolean {
  const was = isSearching;
  isSearching = false;
  return was;
}

/** No answer that comes later takes the player back into the world. */
export function stayHome(): void {
  endSearch();
  if (!isOnItsWay()) return;
  goal = NOWHERE;
  CMapData.it().clearAutoSelectPos();
}

const numbers = (x: number, y: number) => ({ X: Number(x), Y: Number(y) });

function askForList(place: Place): void {
  askedLists.add(place);
  Net.askEach('C2S_WMList', { Pos: { X: place.x, Y: place.y } });
}

/** A server may tell only of those around the view: of the others the player hears when he gets there. */
function askForMarches(): void {
  cancelDelay(marchesLater);
  // What is still being answered may be about the place before. Asked again meanwhile, it would show the player a sign.
  if (Net.isAsked('C2S_WMMarchListEx')) marchesLater = delay(SETTLED, askForMarches);
  else Net.ask('C2S_WMMarchListEx', {});
}

function askForGoal(): void {
  // An earlier tap has led there meanwhile.
  if (!isOnItsWay()) return;
  askedAt = now();
  askForList(goal);
  askForMarches();
}

export const worldRequests = {
  // ---- in, out and around ----------------------------------------------------------------------------------------

  sendWorldMapEnter(): void {
    Net.askEach('C2S_WMEnter', { Type: 1 });
  },

  sendWorldMapQuit(): void {
    Net.askEach('C2S_WMEnter', { Type: 0 });
  },

  /** Goes to a tile; what stands there is opened, or a window, once the world shows it. */
  sendWorldMapInfo(x: number, y: number, select = false, window = '', args: readonly unknown[] = []): void {
    const model = CMapData.it();
    // Its answer would lead away from where the player wants to be now.
    isSearching = false;
    if (select) model.setAutoSelectPos(Number(x), Number(y));
    else model.clearAutoSelectPos();
    if (window) model.setAutoOpenWnd(window, args);
    goal = { x: Number(x), y: Number(y) };
    // Of quick taps the last one counts.
    cancelDelay(later);
    const wait = askedAt + REST - now();
    if (wait <= 0) askForGoal();
    else later = delay(wait, askForGoal);
  },

  /** Renews what is around the view, which stays where it is. */
  sendWorldMapRefresh(x: number, y: number): void {
    askForList({ x: Number(x), y: Number(y) });
    cancelDelay(marchesLater);
    marchesLater = delay(SETTLED, askForMarches);
  },

  /** Since something has happened around the view. False: a slow server still answers the last such question. */
  sendWorldMapAgain(): boolean {
    if (Net.isAsked('C2S_WMMarchListEx')) return false;
    askForList(CMapData.it().getCurrentViewPos());
    askForMarches();
    return true;
  },

  sendQueryFavorites(): void {
    Net.ask('C2S_QueryMark', {});
  },

  sendAddFavorite(x: number, y: number, Type: number): void {
    Net.ask('C2S_AddMark', { Type, Pos: numbers(x, y) });
  },

  sendDeleteFavorite(Ids: string[]): void {
    Net.ask('C2S_DelMark', { Ids });
  },

  /** -1: any of its kind; -2: ruins. */
  sendWorldSearch(Type: MapObjType, SType: number, CId: number): void {
    isSearching = true;
    Net.ask('C2S_WMSearch', { Type, SType, CId });
  },

  /** Who fights on his own: against the great monsters, and against one kind. */
  sendAutoBattleTeamSet(Info: BattleInfo): void {
    Net.ask('C2S_AutoMonsterInfo', { Info });
  },
  sendMonsterAutoBattleTeamSet(Info: BattleInfo): void {
    Net.ask('C2S_AutoMonsterComInfo', { Info });
  },

  sendAutoBattleStart(orders: AutoMonsterSet): void {
    Net.askEach('C2S_AutoMonsterSet', { Open: 1, Set: orders });
  },
  sendAutoBattleEnd(): void {
    Net.askEach('C2S_AutoMonsterSet', { Open: 0 });
  },
  sendMonsterAutoBattleStart(orders: AutoMonsterComSet): void {
    Net.askEach('C2S_AutoMonsterComSet', { Open: 1, Set: orders });
  },
  sendMonsterAutoBattleEnd(): void {
    Net.askEach('C2S_AutoMonsterComSet', { Open: 0 });
  },

  /** Whom the troops hunt by themselves from now on. */
  sendMonsterAutoBattleChangeTarget(TarCId: number): void {
    Net.ask('C2S_AutoMonsterComTar', { TarCId });
  },

  // ---- marches ---------------------------------------------------------------------------------------------------

  sendWorldLook(x: number, y: number): void {
    Net.ask('C2S_WMLook', { Pos: numbers(x, y) });
  },

  sendWorldAttack(x: number, y: number, Info: BattleInfo): void {
    Net.ask('C2S_WMAttack', { Pos: numbers(x, y), Info });
  },

  sendWMCamp(x: number, y: number, Info: BattleInfo): void {
    Net.ask('C2S_WMCamp', { Pos: numbers(x, y), Info });
  },

  sendWorldRuinsWork(x: number, y: number, Info: BattleInfo, Idx: number): void {
    sendOff('C2S_WMRuins', { Pos: numbers(x, y), Info, Idx });
  },

  /** Whether allies' armies may join the player's rallies by themselves. */
  sendChangeMusterSetFlag(isOn: boolean): void {
    Net.askEach('C2S_MusterSet', { Flag: isOn ? 1 : 0 });
  },

  /** Item 0 is for free: the march stands still. */
  sendWorldMatchReturn(Id: string, CId: number): void {
    CGame.ui.showDelayPanel();
    Net.ask('C2S_WMRecall', { Id, CId });
  },

  sendWorldMarchFast(Id: string, CId: number): void {
    CGame.ui.showDelayPanel();
    Net.askAlone('C2S_WMMarchFast', { Id, CId });
  },

  /** A march with its troops. Everything that shows it asks, at each change. */
  sendQueryMarchInfo(Id: string): void {
    Net.ask('C2S_WMMarch', { Id });
  },

  sendQueryFlashScreenMarchList(): void {
    Net.ask('C2S_WMMarchList', {});
  },

  sendC2SDarkFortressShowInfo(x: number, y: number): void {
    Net.ask('C2S_DarkFortressShowInfo', { Pos: numbers(x, y) });
  },
};
