// What the city asks of the server. Units that an answer will change are held until it comes, so that a second tap or
// drag can't use them twice.
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { type BuildType, type ById, type Point, WITH_CASH } from '#protocol/index';
import { RefreshType } from '#types/cdef/index';
import { boardLocks, type Goal } from '../data/boardLocks';
import { cityUnits } from '../data/cityUnits';
import { askOnce } from './askOnce';

const hold = (...ids: string[]): number => boardLocks.addMapActInfo(ids);

function lockPanels(lock: RefreshType): void {
  boardLocks.setRefreshLockedFlag(lock, true);
}

/** The screen is covered until the answer comes. */
function awaitAnswer(lock: RefreshType): void {
  lockPanels(lock);
  CGame.ui.showDelayPanel();
}

export const cityRequests = {
  // ---- the board -------------------------------------------------------------------------------------------------

  sendCreateBuild(Type: BuildType, x: number, y: number): void {
    const Pos = [{ X: x, Y: y }];
    if (Net.ask('C2S_MCBuild', { Type, Pos })) boardLocks.addBuildMessageInfo(Type, Pos);
  },

  sendCreateBuildOneKey(Type: BuildType, Pos: Point[]): void {
    lockPanels(RefreshType.BUILD_FAST_ONE_KEY);
    if (Net.ask('C2S_MCBuild', { Type, Pos })) boardLocks.addBuildMessageInfo(Type, Pos);
  },

  /** Merges units: the results stand on the first places, the others become free. */
  sendUpgrade(Ids: string[], Pos: Point[], FreePos: Point[]): void {
    Net.ask('C2S_MCMerge', { Ids, Pos, FreePos, ActKey: hold(...Ids) });
  },

  sendSwap(Id: string, TId: string): void {
    const [one, other] = [cityUnits.getCityUnitByID(Id), cityUnits.getCityUnitByID(TId)];
    if (!one || !other) return;
    const goals: Goal[] = [
      [Id, other.xTile, other.yTile],
      [TId, one.xTile, one.yTile],
    ];
    Net.ask('C2S_MCSwap', { Id, TId, ActKey: boardLocks.addMapActInfo([Id, TId], goals) });
  },

  sendMovePos(Id: string, x: number, y: number): void {
    Net.ask('C2S_MCMove', { Id, Pos: { X: x, Y: y }, ActKey: hold(Id) });
  },

  sendDeleteUnit(Id: string): void {
    askOnce(Id, () => Net.ask('C2S_MCDel', { Id }));
  },

  sendOpenMapBox(Id: string): void {
    askOnce(Id, () => Net.ask('C2S_MapBox', { Id }));
  },

  sendMapUnlock(Idx: number): void {
    askOnce(`area${Idx}`, () => Net.ask('C2S_MCUnlock', { Idx }));
  },

  sendBuildRepair(BId: string): void {
    askOnce(BId, () => Net.ask('C2S_MCRepair', { BId }));
  },

  /** `mode` 1 buys what is missing. */
  sendBuildUpgrade(mode: 0 | 1, CId: number): void {
    Net.askAlone('C2S_BuildLevel', { Type: mode, CId });
  },

  sendHouseGetMoney(BId: string): void {
    askOnce(BId, () => Net.ask('C2S_HouseGet', { BId }));
  },

  sendEasyBuyMsg(Type: number, CId: number, Idx: number, Num: number): void {
    Net.askAlone('C2S_EasyBuy', { Type, CId, Idx, Num });
  },

  C2SMergeItemFast(Type: number): void {
    Net.askAlone('C2S_MergeItemFast', { Type });
  },

  // ---- harvester -------------------------------------------------------------------------------------------------

  sendHarvesterGetMoney(): void {
    Net.ask('C2S_Harveste', {});
  },

  sendHarvesterRefreshTime(): void {
    Net.ask('C2S_HarvesterHuiFu', {});
  },

  sendHarvesterUpgrade(ShareId = 0): void {
    CGame.ui.showDelayPanel();
    Net.ask('C2S_HarvesterUp', { ShareId });
  },

  // ---- troops ----------------------------------------------------------------------------------------------------

  /** The place counts as taken at once, so that the next soldier gets another. */
  sendNewArmyCreate(BId: string, x: number, y: number): void {
    const Pos = { X: x, Y: y };
    const camp = cityUnits.getCityUnitByID(BId);
    if (camp) boardLocks.addBuildMessageInfo(camp.buildType, [Pos]);
    Net.askEach('C2S_ArmMakeEx', { BId, Pos });
  },

  sendArmyTrainFastExEMoney(Type: BuildType): void {
    cityRequests.sendArmyTrainFastExItem(Type, WITH_CASH, 1);
  },

  sendArmyTrainFastExItem(Type: BuildType, Idx: number, Num: number): void {
    awaitAnswer(RefreshType.ARMY_FAST_ONE_KEY);
    Net.askAlone('C2S_ArmFastEx', { Type, Idx, Num });
  },

  sendSchoolYardSquareIn(Type: BuildType): void {
    Net.ask('C2S_SquareIn', { Type });
  },

  sendSchoolYardSquareOut(Type: BuildType, Arms: ById<number>, Pos: Point[]): void {
    awaitAnswer(RefreshType.SCHOOL_SQUARE_OUT);
    Net.ask('C2S_SquareOut', { Type, Arms, Pos });
  },

  sendSchoolYardFastMerge(Type: BuildType): void {
    Net.ask('C2S_SquareMerge', { Type });
  },

  sendSchoolYardDelete(Arms: ById<number>): void {
    Net.ask('C2S_SquareDel', { Arms });
  },

  // ---- hospital --------------------------------------------------------------------------------------------------

  sendHospitalHurt(Id: string): void {
    askOnce(Id, () => Net.ask('C2S_HospitalHurt', { Id }));
  },

  /** -1: everybody who waits. */
  sendHospitalRepair(armyType: number): void {
    awaitAnswer(RefreshType.HOSPITAL_REPAIR);
    Net.askAlone('C2S_HospitalRepair', { Type: armyType });
  },

  sendArmyRecoveryFastAllEMoney(): void {
    cityRequests.sendArmyRecoveryFastAllItem(WITH_CASH, 1);
  },

  sendArmyRecoveryFastAllItem(Idx: number, Num: number): void {
    awaitAnswer(RefreshType.HOSPITAL_FAST_ONE_KEY);
    Net.askAlone('C2S_HospitalFast', { Idx, Num });
  },
};
