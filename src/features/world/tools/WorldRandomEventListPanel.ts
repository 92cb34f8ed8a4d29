// What the player's alliance hears of in the world: where it is, what it turned out to be, and its reward.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { CLAIM } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { getSortAwardList } from '#data/items/awards';
import { MapMgr } from '#map/messages/MapMgr';
import { type ItemPair, TaskState } from '#protocol/index';
import { GangProbeType } from '#types/cdef/social';
import { e } from '#types/events';
import { UI_WorldRandomEventListPanel } from '#ui/bindings/SceneRes';
import { ComText } from '#ui/common/controls/ComText';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Shows the alliance's current probe event on one of four pages, chosen from the state held in
 * App.F. A full redraw rereads that state when the window is shown and on e33041, while the
 * countdown alone is also redrawn on e99999. Going to the tile and claiming the reward both send a
 * message and hide the window without waiting for an answer, so the panel keeps no result of its
 * own.
 */
const ABOUT = 21855;
const EXPLORE = 21837;
const GO_THERE = 21852;
const REWARDS = 21850;
const NOW = 21838;
const TODAY = 21839;
const UNKNOWN = 21840;
const PLACE = 21841;
const STORY = 21843;
const TASK = 21845;
const NOTHING = 21846;
const ALL_SEEN = 21847;
const DONE = 21856;
const LEFT = 21865;

/**
 * These are page indexes of the view's ViewModel, so their order has to follow the pages there.
 */
const enum Page {
  None = 0,
  Unknown = 1,
  Known = 2,
  Done = 3,
}

export class WorldRandomEventListPanel extends UIWindow<UI_WorldRandomEventListPanel> {
  static {
    this.register(UI_WorldRandomEventListPanel, { title: 21853, closedBy: ['bgMask'] });
  }

  /**
   * Made in onInit, so showEvent can't run before that.
   */
  private showAwards!: ShowRows<Readonly<ItemPair>>;

  override onInit(): void {
    const { view } = this;
    this.own(ComText.on(view.txtDesc)).setTextStr(LMgr.TN(ABOUT));
    this.captions({
      btnSearch: EXPLORE,
      btnGo: GO_THERE,
      btnComplete: CLAIM,
      txtAwardTitle: REWARDS,
      txtDescTitle: NOW,
    });
    this.showAwards = this.rowsOf(view.lstAward, CAwardIcon, (icon, [id, amount]) => {
      icon.setLook({ amount: true });
      icon.setConfigData(id, amount);
    });
  }

  protected override regEvent(): void {
    const { btnSearch, btnGo, btnComplete } = this.view;
    btnSearch.onClick(this.goThere, this);
    btnGo.onClick(this.goThere, this);
    btnComplete.onClick(this.claim, this);
    this.listen(e.e33041, this.refresh);
    this.listen(e.e99999, this.count);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.refresh();
  }

  private refresh(): void {
    const { view } = this;
    const { gangProbePos: tile, gangProbeCount: seen, gangProbeEventID } = App.F;
    const most = Global.it().getGangProbeLimit();
    view.txtCount.text = LMgr.Targs(TODAY, seen, most);
    const row = csvMgr.getDataById('GangProbe', gangProbeEventID);
    // A place counts when both coordinates are above zero, so a tile of (0, 0) is treated like no
    // tile.
    const isThere = tile !== null && tile.X > 0 && tile.Y > 0;
    // The daily limit goes first: with 5 seen of 5, the empty page shows ALL_SEEN even if an event
    // row exists. With 2 of 5, neither row nor place gives NOTHING, and a place without a row
    // falls through to the Unknown page.
    if (seen >= most || (!row && !isThere)) {
      this.show(Page.None);
      view.txtNone.text = LMgr.TN(seen >= most ? ALL_SEEN : NOTHING);
    } else if (row) this.showEvent(row);
    else {
      this.show(Page.Unknown);
      view.txtTaskTitle.text = LMgr.TN(UNKNOWN);
      view.txtTaskInfo.text = LMgr.Targs(PLACE, tile?.X ?? 0, tile?.Y ?? 0);
    }
    // Fills in the countdown at once instead of leaving the old text until the next e99999.
    this.count();
  }

  private show(page: Page): void {
    this.view.ViewModel.selectedIndex = page;
  }

  private showEvent(row: {
    ProbeType: number;
    TaskTitle: string;
    Describe: string;
    Condition: number;
    Award: number;
  }) {
    const { view } = this;
    const task = App.F.gangProbeTaskData;
    const isTask = row.ProbeType === GangProbeType.TYPE_TASK;
    // Every task state but Running counts as done. Without task data the event stays on the Known
    // page, and a Condition of 3 reads 0/3.
    const isDone = isTask && task !== null && task.Do !== TaskState.Running;
    this.show(isDone ? Page.Done : Page.Known);
    view.txtTaskTitle.text = LMgr.TC(row.TaskTitle);
    const progress = isDone ? LMgr.TN(DONE) : `${task?.CurC ?? 0}/${row.Condition}`;
    view.txtTaskInfo.text = isTask
      ? LMgr.Targs(TASK, `${LMgr.TC(row.Describe)} (${progress})`)
      : LMgr.TN(STORY);
    // Award is the id of a dropItem row, whose Reward cell holds the [id, amount] pairs.
    this.showAwards(getSortAwardList(listCell<ItemPair>(csvMgr.getDataById('dropItem', row.Award)?.Reward)));
  }

  private count(): void {
    const left = CGame.time.getLastSec(App.F.gangProbeEndTime);
    // Once the time is up the text is emptied, so no zero is left standing.
    this.view.txtTaskTime.text = left > 0 ? LMgr.Targs(LEFT, CGame.time.formatSec(left)) : '';
  }

  /** The world moves there and opens it. */
  private goThere(): void {
    const tile = App.F.gangProbePos;
    // Without a tile nothing is sent and the window stays open.
    if (!tile) return;
    MapMgr.it().sendWorldMapInfo(tile.X, tile.Y, true);
    this.hiddenSelf();
  }

  private claim(): void {
    // The id is read at the moment of the tap, so it names the event that App.F holds then, even
    // if the drawn one is older.
    UnionMgr.it().sendGangProgeGetAward(App.F.gangProbeEventID);
    this.hiddenSelf();
  }
}
