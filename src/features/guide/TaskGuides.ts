// Leads to where a task is done: by the way that its row names, a guide of its own, or the soft guide of its kind.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { guideSteps } from '#data/guide/guideSteps';
import { NewJumpData } from '#data/jumps/NewJumpData';
import { FunOpen } from '#data/progress/FunOpen';
import { TaskPlotData } from '#data/tasks/TaskPlotData';
import { tell } from '#data/tell';
import { CMapManage } from '#map/CMapManage';
import { cityBuildings } from '#map/data/cityBuildings';
import { newBuildings } from '#map/data/newBuildings';
import { BuildType, MTaskType, TaskState } from '#protocol/index';
import { UnionTaskModel } from '#types/cdef/index';
import { FunOpenType } from '#types/features';
import { GuideActType, GuideKey, type GuideSoftType, GuideType } from '#types/guide';
import type { TextKey } from '#ui/bindings/texts';
import type { GuideManage } from './GuideManage';
import { placeOfTask, TaskLine } from './taskPlaces';

const OPENS_AT_RULER = 20618;
const OPENS_AT_CITY = 21114;
const CLOSED = 20557;
const ALTAR_OPENS = 21024;
const NO_BEAST = 21821;
const NO_FORGE = 21822;

/** `Jump`: the way to it, a row of table NewJump. */
interface Task {
  Type: number;
  TarId: number;
  Jump?: number;
}

/** Follows the way that a row names. */
function follow({ Jump = 0 }: Pick<Task, 'Jump'>): boolean {
  const jump = Jump > 0 ? NewJumpData.getJumpDataByID(Jump) : null;
  if (jump) NewJumpData.commonJumpUI(jump);
  return jump !== null;
}

const isUsable = (type: BuildType): boolean => cityBuildings.getBuildUnitByType(type, false, true) !== null;

/** Steps of the road that are done in a window; `house` must stand for it. */
interface Room {
  feature: FunOpenType;
  window: string;
  args?: readonly unknown[];
  isReady?(): boolean;
  lack?: TextKey;
}

const forge = (window: string, args: readonly unknown[] = []): Room => ({
  feature: FunOpenType.TYPE_1049,
  window,
  args,
  lack: NO_FORGE,
  isReady: () => isUsable(BuildType.EquipResearch),
});
const heroes: Room = { feature: FunOpenType.TYPE_1003, window: 'HeroMainWnd' };

/** By their numbers. */
const ROOMS: { readonly [type: number]: Room } = {
  50: {
    feature: FunOpenType.TYPE_1026,
    window: 'GodBeastMainWnd',
    lack: NO_BEAST,
    isReady: () => isUsable(BuildType.BeastAltar) && App.P.getGodBeastData().IsHasUnlocked(),
  },
  51: forge('EquipMainWnd', [1]),
  52: forge('EquipCollegeWnd'),
  53: heroes,
  54: heroes,
  55: heroes,
  56: { feature: FunOpenType.TYPE_1049, window: 'EquipWearWnd' },
};

function enter({ feature, window, args, isReady = () => true, lack }: Room): void {
  if (!FunOpen.it().IsFunOpen(feature, true)) return;
  if (isReady()) CGame.ui.showPanelByName(window, args);
  else if (lack) tell(lack);
}

/** A building that can't be put up yet; the player is told why. */
function isStillClosed(buildId: number): boolean {
  const type: BuildType = csvMgr.getCsvData('Build')?.[buildId]?.Type ?? 0;
  const feature = newBuildings.getFunOpenData(type);
  if (feature && !feature.IsOpen()) {
    const { playerLev, mainCityLev } = feature;
    if (App.P.getRoleLev() < playerLev) tell(OPENS_AT_RULER, playerLev);
    else if (mainCityLev > 0) tell(OPENS_AT_CITY, mainCityLev);
    else tell(CLOSED);
    return true;
  }
  const isLocked = type === BuildType.BeastAltar && !App.P.getGodBeastData().IsUnLocked;
  if (isLocked) tell(ALTAR_OPENS, Global.it().getGodBeastOpenDay());
  return isLocked;
}

interface Errand {
  readonly task: Parameters<typeof placeOfTask>;
  isOpen(): boolean;
}

/** The story is there. */
function isRunning(id: number): boolean {
  const task = TaskPlotData.it().getFirstTaskData();
  return task?.Id === id && task.Do === TaskState.Running;
}

export class TaskGuides {
  /** What he was led to last, if he is led on until it's done. */
  private errand: Errand | null = null;
  /** It goes on once he has seen what has come of it. */
  private isInterrupted = false;

  constructor(private readonly guide: GuideManage) {}

  /** By line, type and what is asked for. Not away from the tutorial: it comes to tasks by itself. */
  lead(type: number, target: number, line: TaskLine, isOpen: Errand['isOpen'] | null = null): void {
    this.errand = isOpen && { task: [line, type, target], isOpen };
    const place = this.guide.letGo() ? placeOfTask(line, type, target) : null;
    if (!place) return;
    const [node, about, why] = place;
    if (why) tell(why);
    this.begin(node, about);
  }

  private begin(node: GuideSoftType, about: number): void {
    for (const window of ['TaskWnd', 'UnionTaskWnd', 'UnionMainWnd']) CGame.ui.hidePanelByName(window);
    CMapManage.it().hideAllMenus();
    this.guide.position.beginSoft(node, about);
    this.guide.showGuideInfo();
  }

  /** What he was led to is done once: a single soldier is seldom all that it takes. */
  goOn(): void {
    const { errand } = this;
    this.isInterrupted = CGame.ui.openOf('celebration').length > 0;
    if (!errand?.isOpen() || !this.guide.position.isIdle || CGame.ui.hasPanelOpen()) return;
    const place = placeOfTask(...errand.task);
    if (place) this.begin(place[0], place[1]);
  }

  /** A window has closed. */
  resume(): void {
    if (this.isInterrupted) this.goOn();
  }

  /** On a slow line he may be led once more than it takes. */
  get isErrandDone(): boolean {
    return this.errand?.isOpen() === false;
  }

  private leadTo(task: Task | undefined, line: TaskLine, isOpen?: Errand['isOpen']): void {
    if (task) this.lead(task.Type, task.TarId, line, isOpen);
  }

  nextArea(): void {
    this.lead(MTaskType.MCUnlock, 0, TaskLine.Main, () => true);
  }

  main(id: number): void {
    this.leadTo(csvMgr.getCsvData('Task')?.[id], TaskLine.Main);
  }

  daily(id: number): void {
    this.leadTo(csvMgr.getCsvData('TaskDay')?.[id], TaskLine.Daily);
  }

  team(id: number): void {
    this.leadTo(csvMgr.getCsvData('ActivityTeamTaskDay')?.[id], TaskLine.Daily);
  }

  alliance(model: UnionTaskModel, id: number): void {
    const [table, line] = ALLIANCE[model];
    const task = csvMgr.getCsvData(table)?.[id] as Task | undefined;
    const isGift = model === UnionTaskModel.MAIN_TASK && task?.Type === MTaskType.GangGift;
    if (isGift && App.F.getHasGuidePTGift()) {
      CGame.ui.hidePanelByName('UnionTaskWnd');
      this.guide.position.begin(GuideType.GUIDE_TYPE_FUN, GuideKey.FUN_GUIDE_GIFT);
      this.guide.showGuideInfo();
    } else if (task && !follow(task)) this.leadTo(task, line);
  }

  exploration(id: number): void {
    const row = csvMgr.getCsvData('GangProbe')?.[id];
    if (row && !follow(row)) this.lead(row.TType, row.TarId, TaskLine.Daily);
  }

  story(id: number): void {
    this.hideHint();
    const row = csvMgr.getCsvData('TaskPlot')?.[id];
    if (row && row.Type === 1 && isStillClosed(row.TarId)) return;
    if (row && follow(row)) return;
    const { position } = this.guide;
    const nodes = guideSteps
      .ofKind(GuideType.GUIDE_TYPE_PLOT)
      .filter(
        ({ PlotTask, NodeIndex }) => PlotTask === id && NodeIndex > 0 && !position.finished.has(NodeIndex),
      )
      .map(({ NodeIndex }) => NodeIndex);
    if (nodes.length === 0) {
      this.leadTo(row, TaskLine.Story, () => isRunning(id));
      return;
    }
    position.begin(GuideType.GUIDE_TYPE_PLOT, Math.min(...nodes));
    this.guide.showGuideInfo();
  }

  road(id: number): void {
    this.hideHint();
    const row = csvMgr.getCsvData('TaskRoad')?.[id];
    if (!row || follow(row)) return;
    const room = ROOMS[row.Type];
    if (room) enter(room);
    else this.leadTo(row, TaskLine.Story);
  }

  private hideHint(): void {
    const { position, hints } = this.guide;
    if (position.isIdle || position.isInTasks) hints.hide();
  }

  /** The tasks' window is open, and a step waits for the new chapter to be shown. */
  openChapter(): void {
    if (this.guide.getCurrentConfig()?.Type !== GuideActType.TYPE_SHOW_PLOT_OPEN) return;
    if (CGame.ui.getPanelByName('PlotTaskOpenWnd')) return;
    CGame.ui.setFullPanelVisible(false);
    CGame.ui.showPanel('PlotTaskOpenWnd');
  }
}

const ALLIANCE = {
  [UnionTaskModel.MAIN_TASK]: ['GangTask', TaskLine.Main],
  [UnionTaskModel.DAY_TASK]: ['GangTaskDay', TaskLine.Daily],
  [UnionTaskModel.WEEK_TASK]: ['GangTaskWeek', TaskLine.Weekly],
} as const;
