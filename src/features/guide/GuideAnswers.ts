// What others ask of the tutorial: what the player may do yet, what he is led to, and what he knows already.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import type { GuidePosition } from '#data/guide/GuidePosition';
import type { GuideStep } from '#data/guide/GuideStep';
import { GlobalData } from '#data/player/GlobalData';
import { isOpen } from '#data/progress/FunOpen';
import { CMapManage } from '#map/CMapManage';
import { houseIncome } from '#map/data/houseIncome';
import { FunOpenType } from '#types/features';
import { GuideActType, GuideKey, GuideType } from '#types/guide';
import { hereOrWayThere } from './redirect';

/** Rulers below it can't tear down buildings while the first chapter runs. */
const EXPERIENCED = 30;
/** Lessons of the main tutorial: the first merge, and that from which on the list of buildings may close by itself. */
const FIRST_MERGE = 3;
const KNOWS_BUILDING = 9;

const AT_BUILDINGS: readonly GuideActType[] = [
  GuideActType.TYPE_CREATE_ARMY,
  GuideActType.TYPE_BUILD_BTN,
  GuideActType.TYPE_REPAIR,
  GuideActType.TYPE_OPEN_BOX,
];

/** Keys under which a mini game's help is known to have been shown. */
const GAMES: { readonly [game: number]: GuideKey } = {
  1: GuideKey.FIRST_RUN_GAME_1,
  2: GuideKey.FIRST_RUN_GAME_2,
};

export abstract class GuideAnswers {
  abstract readonly position: GuidePosition;
  abstract isInitMovieComplete: boolean;
  protected abstract readonly lacksMeans: boolean;

  abstract getCurrentConfig(): GuideStep | null;
  abstract saveGuideStep(id: number): void;
  abstract showGuideInfo(): void;
  abstract hideGuideInfo(): void;

  get isNewUser(): boolean {
    return this.position.isNew;
  }

  get IsGameInitMovie(): boolean {
    return this.isNewUser && !this.isInitMovieComplete;
  }

  get isShowBuildButton(): boolean {
    return !this.position.isMain || this.position.mainNode + 1 >= Global.it().getUnlockHUDGuideStepIndex();
  }

  get isShowUnlockMapTile(): boolean {
    return !this.position.isMain || this.position.mainNode + 1 >= Global.it().getUnlockMapTileStepIndex();
  }

  get isCanDrag(): boolean {
    return !(this.position.isMain && this.getCurrentConfig()?.LockDrag === 1) || this.lacksMeans;
  }

  /** He chooses what to build, or where. */
  get isBuilding(): boolean {
    return GlobalData.IsShowCreateList || CMapManage.it().isPlacing;
  }

  get isBusy(): boolean {
    return this.isBuilding || CGame.ui.hasPanelOpen();
  }

  get isAtBuilding(): boolean {
    const type = this.getCurrentConfig()?.Type;
    return type !== undefined && AT_BUILDINGS.includes(type);
  }

  get isCanUnlockTile(): boolean {
    const { mainNode, isSoft } = this.position;
    const step = this.getCurrentConfig();
    const isAhead = step?.GuideType === GuideType.GUIDE_TYPE_MAIN && step.NodeIndex > mainNode;
    return isSoft || Math.max(mainNode, isAhead ? step.NodeIndex : 0) >= GuideKey.UNLOCK_TILE;
  }

  get isInSoftGuide(): boolean {
    return this.position.isSoft;
  }

  get isInFunGuide(): boolean {
    return this.position.kind === GuideType.GUIDE_TYPE_FUN;
  }

  get isMainGuildEnd(): boolean {
    return !this.position.isMain;
  }

  isMainGuideEnd(): boolean {
    return this.position.finished.has(GuideKey.MAIN_GUIDE_END_IDX);
  }

  get isLockedDelete(): boolean {
    return App.P.getPlot() <= 1 && App.P.getRoleLev() < EXPERIENCED;
  }

  get IsFreeStatue(): boolean {
    const step = this.getCurrentConfig();
    return !step || step.GuideType === GuideType.GUIDE_TYPE_SOFT;
  }

  IsShowFirstRechageIcon(): boolean {
    return !ChannelMgr.it().hidesPayment() && this.position.finished.has(GuideKey.FIRST_RECHARGE_GUILD);
  }

  private teaches(node: GuideKey): boolean {
    return this.isInFunGuide && this.position.node === node;
  }

  IsHeroUpgradeLevelGuide(): boolean {
    return this.teaches(GuideKey.FUN_HERO_LEVEL_UP);
  }

  IsHeroUpgradeStarGuide(): boolean {
    return this.teaches(GuideKey.FUN_HERO_STAR_UP);
  }

  IsHeroLearnSkillGuide(): boolean {
    return this.teaches(GuideKey.FUN_HERO_SKILL_LEARN);
  }

  IsNeedShowMiniGameHelp(game: number): boolean {
    return !this.position.finished.has(GAMES[game] ?? 0);
  }

  SetMiniGameHelpFlag(game: number): void {
    const key = GAMES[game];
    if (key) this.saveGuideStep(key);
  }

  checkGuideOver(id: number): boolean {
    return this.position.finished.has(id);
  }

  IsNewUserMergeCrit(): boolean {
    const step = this.getCurrentConfig();
    return step?.GuideType === GuideType.GUIDE_TYPE_MAIN && step.NodeIndex === FIRST_MERGE;
  }

  get isCanAutoHiddenBuildButon(): boolean {
    return this.position.isSoft || this.position.mainNode >= KNOWS_BUILDING;
  }

  IsGuideWaitModel(): boolean {
    return CGame.ui.getPanel('GuideWnd')?.IsWaitModel() ?? false;
  }

  IsHasHouseGold(): boolean {
    return houseIncome.HasHouseGetGold();
  }

  IsCanShowWorldGuide(): boolean {
    return isOpen(FunOpenType.TYPE_1006);
  }

  /** A hint for the other map hides; every other one comes back, unless nobody is led anywhere. */
  checkGuideInfo(): void {
    const { isSoft, isIdle, isInTasks, current } = this.position;
    if (isSoft && current && hereOrWayThere(current) !== current) this.hideGuideInfo();
    else if (!isIdle && !isInTasks) this.showGuideInfo();
  }

  /** Who trains soldiers is shown the way again once no window is open. */
  checkExtendTouch(): void {
    const isTraining = this.getCurrentConfig()?.Type === GuideActType.TYPE_CREATE_ARMY;
    if (isTraining && !CGame.ui.hasPanelOpen()) this.showGuideInfo();
  }
}
