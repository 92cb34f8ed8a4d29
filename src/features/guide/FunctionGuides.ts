// Guides that begin by themselves, each once: when a feature becomes useful, when its window opens, when an area of the
// city is free or the palace has grown.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { FightData } from '#data/battle/FightData';
import type { GuideStep } from '#data/guide/GuideStep';
import { guideSteps } from '#data/guide/guideSteps';
import type { HeroData } from '#data/heroes/HeroData';
import { isOpen } from '#data/progress/FunOpen';
import { TaskPlotData } from '#data/tasks/TaskPlotData';
import { CMapManage } from '#map/CMapManage';
import { cityBuildings } from '#map/data/cityBuildings';
import { hospital } from '#map/data/hospital';
import { mapFiles } from '#map/data/mapFiles';
import { BuildType } from '#protocol/index';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { GuideKey, GuideSoftType, GuideType } from '#types/guide';
import type { GuideManage } from './GuideManage';

interface Candidate {
  node: GuideKey;
  isDue(): boolean;
  /** What the guide is about. */
  target?(): number;
}

interface Choice {
  kind: GuideType;
  node: number;
  target: number;
}

const GROUNDS = [BuildType.InfantryGround, BuildType.CavalryGround, BuildType.ArcherGround];

/** It stands in the city that is shown, and can be used. */
const stands = (type: BuildType): boolean => cityBuildings.getBuildUnitByType(type, true, true) !== null;

const inCity =
  (type: BuildType, isReady: () => boolean = () => true) =>
  (): boolean =>
    mapFiles.IsInCityMap && stands(type) && isReady();

const isPast = (time: number | undefined): boolean => CGame.time.getLastSec(time ?? 0) === 0;

/** Heroes are there before the player can look at them. */
const withHeroes = (canGrow: (heroes: HeroData) => boolean) => (): boolean =>
  isOpen(FunOpenType.TYPE_1003) && canGrow(App.P.getHeroData());

/** The first that is due and new comes first. */
const CANDIDATES: readonly Candidate[] = [
  { node: GuideKey.FUN_HERO_LEVEL_UP, isDue: withHeroes((heroes) => heroes.getHeroUpgradeLevelFlag()) },
  { node: GuideKey.FUN_HERO_STAR_UP, isDue: withHeroes((heroes) => heroes.getHeroUpgradeStarFlag()) },
  { node: GuideKey.FUN_HERO_SKILL_LEARN, isDue: withHeroes((heroes) => heroes.getHeroLearnSkillFlag()) },
  {
    node: GuideKey.FUN_UNION_TASK,
    isDue: () => CGame.ui.getPanelByName('UnionMainWnd') !== null && App.UTask.HasFirstMTask(),
  },
  {
    node: GuideKey.FUN_GET_FREE_GIFT,
    isDue: inCity(BuildType.SupplyHall, () => isPast(App.P.getSupplyData()?.Time)),
  },
  {
    node: GuideKey.FUN_BUY_FREE_GOLD,
    isDue: inCity(BuildType.TaxHall, () => App.P.getTaxTHit() < Global.it().getTaxFreeNum()),
  },
  {
    node: GuideKey.FUN_AUTO_GET_GOLD,
    isDue: inCity(BuildType.Harvester, () => isPast(App.P.getUserData()?.HarvesteOver)),
  },
  {
    node: GuideKey.FUN_OPEN_BOX,
    isDue: () => mapFiles.IsInCityMap && CMapManage.it().getGuideBoxPos() !== null,
  },
  {
    node: GuideKey.FUN_WAR_HALL_INSET,
    isDue: inCity(BuildType.WarHall, () => App.P.getHeroData().getAllFreeHeros().length > 0),
  },
];

/** After a task of the story that waits to be claimed. */
const LATER: readonly Candidate[] = [
  {
    node: GuideKey.FUN_DUPLICATE,
    isDue: () => isOpen(FunOpenType.TYPE_1019) && stands(BuildType.Expedition),
  },
  {
    node: GuideKey.FUN_HOSPITAL_FIRST,
    isDue: () => stands(BuildType.Hospital) && hospital.HasHospitalWoundedArmy(),
  },
  { node: GuideKey.FUN_ARENA, isDue: () => stands(BuildType.Arena) },
  {
    node: GuideKey.FUN_ARMY_SCHOOL,
    isDue: () => GROUNDS.some(stands),
    target: () => GROUNDS.find((type) => cityBuildings.isHasBuildBuilding(type)) ?? 0,
  },
  {
    node: GuideKey.FUN_GOD_BEAST_UNLOCK,
    isDue: () => {
      const beasts = App.P.getGodBeastData();
      return stands(BuildType.BeastAltar) && beasts.IsComplete && beasts.IsHasUnlocked();
    },
  },
  { node: GuideKey.FUN_GAME_HALL, isDue: () => stands(BuildType.GameHall) },
  { node: GuideKey.FUN_TRAVEL_SHOP, isDue: () => stands(BuildType.GiftShop) },
];

export class FunctionGuides {
  /** Rows of areas whose guides wait: one that opened after its battle, one just cleared of its mist. */
  private openedArea = 0;
  private unlockedArea = 0;
  /** Features that have opened, and of which he hasn't heard yet. */
  private news: number[] = [];

  constructor(private readonly guide: GuideManage) {}

  forget(): void {
    this.openedArea = this.unlockedArea = 0;
    this.news = [];
  }

  private isNew(node: number): boolean {
    return !this.guide.position.finished.has(node);
  }

  private start({ kind, node, target }: Choice, calls = true): void {
    this.guide.position.begin(kind, node, target);
    if (calls) CGame.dispatchEvent(e.e10014);
    this.guide.showGuideInfo();
  }

  // ---- features that become useful ---------------------------------------------------------------------------------

  private choose(): Choice | null {
    return this.chooseFrom(CANDIDATES) ?? this.claimTask() ?? this.chooseFrom(LATER);
  }

  private chooseFrom(candidates: readonly Candidate[]): Choice | null {
    const kind = GuideType.GUIDE_TYPE_FUN;
    const found = candidates.find(
      ({ node, isDue }) => this.isNew(node) && guideSteps.at(kind, node, 1) && isDue(),
    );
    return found ? { kind, node: found.node, target: found.target?.() ?? 0 } : null;
  }

  private claimTask(): Choice | null {
    const tasks = TaskPlotData.it();
    const task = tasks.getFirstTaskData() ?? tasks.getPlotCompleteData();
    if (!task || !tasks.IsPlotTaskFinish(task)) return null;
    const kind = GuideType.GUIDE_TYPE_TASK_COMPLETE;
    const node = guideSteps.about(kind, task.Id)?.NodeIndex ?? 0;
    return node > 0 && this.isNew(node) ? { kind, node, target: 0 } : null;
  }

  /** Begins the guide that is due; true also while it runs. `force`: whatever is open. */
  checkSpaceGuideInfo(force = false): boolean {
    const { guide } = this;
    const { position } = guide;
    if (!position.isSoft || !guide.isMapReady) return false;
    // The view would move away under his finger, and with it what he carries.
    if (CMapManage.it().isTouched) return false;
    // No window is open on the way into a battle, but he's busy all the same.
    if (FightData.it().isDuplicateModel) return false;
    // It would close before he has read it, and comes once in a life.
    if (CGame.ui.getPanelByName('GuideTipPanel')) return true;
    if (this.tellNews()) return true;
    const choice = this.choose();
    const staysOpen = choice?.node === GuideKey.FUN_UNION_TASK;
    // Over the window of his alliance it's no matter that a house still waits for its place.
    if (guide.isBuilding && !staysOpen) return false;
    const isBusy = (!staysOpen && CGame.ui.hasPanelOpen()) || (!position.isIdle && !position.isInTasks);
    if (isBusy && !force) return false;
    if (!choice) {
      this.checkUnlockMapGuide();
      return false;
    }
    if (!staysOpen) CGame.ui.hideAllPanel();
    this.start(choice);
    return true;
  }

  // ---- areas of the city -------------------------------------------------------------------------------------------

  /** Its battle is won. */
  onAreaOpened(area: number): void {
    if (this.guide.position.isIdle && guideSteps.about(GuideType.GUIDE_TYPE_MAP_UNLOCK, area))
      this.openedArea = area;
  }

  /** Its mist is gone. */
  onAreaUnlocked(area: number): void {
    this.unlockedArea = area;
    this.checkDuplicateUnlockGuide();
  }

  checkUnlockMapGuide(): boolean {
    const area = this.openedArea;
    this.openedArea = 0;
    const step = guideSteps.about(GuideType.GUIDE_TYPE_MAP_UNLOCK, area);
    if (area === 0 || !step || !this.guide.position.isIdle) return false;
    this.startAt(step);
    return true;
  }

  checkDuplicateUnlockGuide(): void {
    const area = this.unlockedArea;
    this.unlockedArea = 0;
    if (area === 0) return;
    const order = Number(csvMgr.getDataById('MapMask', area)?.UnlockIndex);
    const step = guideSteps.about(GuideType.GUIDE_TYPE_TILE_UNLOCK, order);
    if (step) this.startAt(step);
    else this.guide.showGuideInfo();
    // What the area holds may be shown already.
    if (step && CGame.ui.getPanelByName('BuildUnlockInfoPanel')) this.guide.checkNextStep(true);
  }

  private startAt({ GuideType: kind, NodeIndex }: GuideStep): void {
    this.start({ kind, node: NodeIndex, target: 0 });
  }

  // ---- what a level has opened -------------------------------------------------------------------------------------

  /** By the palace's level or his own, whichever was the last that was missing. */
  onFeaturesOpened(ids: readonly number[]): void {
    this.news.push(...ids);
  }

  /** One after the other, and none while he is busy with something else. */
  private tellNews(): boolean {
    if (this.news.length === 0 || !this.guide.position.isIdle || this.guide.isBusy) return false;
    while (this.news.length > 0) {
      const step = guideSteps.about(GuideType.GUIDE_TYPE_CITY_LEVEL_UP, this.news.shift() ?? 0);
      if (!step || !this.isNew(step.NodeIndex)) continue;
      this.startAt(step);
      return true;
    }
    return false;
  }

  // ---- windows -----------------------------------------------------------------------------------------------------

  /** Begins the guide of a window, by default of the one on top. */
  checkFunGuide(window = CGame.ui.getTopPanelName()): boolean {
    const { guide } = this;
    // A new ruler would lose the rest of the tutorial.
    if (guide.position.isMain) return false;
    if (CGame.ui.getTopPanelName() === 'RandomJoinUnionWnd') {
      if (guide.getCurrentConfig()?.NodeIndex !== GuideKey.FUN_GANG) this.teachNow(GuideKey.FUN_GANG);
      return true;
    }
    if (window === 'RoleInfoWnd' && isOpen(FunOpenType.TYPE_1025) && this.isNew(GuideKey.FUN_PLAYER_COLLEGE))
      return this.teachNow(GuideKey.FUN_PLAYER_COLLEGE);
    if (window === 'FightNewPlanWnd' && this.isNew(GuideKey.FUN_HERO_AUTO_IN) && canPlaceHeroes())
      return this.teachNow(GuideKey.FUN_HERO_AUTO_IN);
    if (window === 'GodBeastMainWnd' && this.isNew(GuideKey.FUN_GOD_BEAST_UPGRADE) && canRaiseBeast())
      this.start({ kind: GuideType.GUIDE_TYPE_FUN, node: GuideKey.FUN_GOD_BEAST_UPGRADE, target: 0 });
    return guide.isMainGuideEnd() && this.showDesktopIconGuide();
  }

  /** Counts as taught at once. */
  private teachNow(node: GuideKey): true {
    const { guide } = this;
    guide.position.begin(GuideType.GUIDE_TYPE_FUN, node);
    guide.saveGuideStep(node);
    guide.showGuideInfo();
    return true;
  }

  showDesktopIconGuide(): boolean {
    const node = GuideSoftType.DESKTOP_ICON;
    const { isBusy, position } = this.guide;
    const isDue = this.isNew(node) && isOpen(FunOpenType.TYPE_1064) && !isBusy && position.isIdle;
    if (!isDue || !ChannelMgr.it().getIsShowSendToDesktop()) return false;
    this.start({ kind: GuideType.GUIDE_TYPE_FUN, node, target: 0 });
    return true;
  }
}

const canPlaceHeroes = withHeroes(
  (heroes) => !isOpen(FunOpenType.TYPE_1038) && heroes.getAllFreeHeros().length > 0,
);

const canRaiseBeast = (): boolean =>
  cityBuildings.getBuildUnitByType(BuildType.BeastAltar, false, true) !== null &&
  App.P.getGodBeastData().IsCanFreeUpgrade();
