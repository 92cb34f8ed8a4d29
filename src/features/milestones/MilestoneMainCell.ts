// One goal of the world: how far all have come, what it brings, and the player's own task on the way.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { register } from '#core/registry';
import { DateUtils } from '#core/time/DateUtils';
import { MilestoneData } from '#data/milestones/MilestoneData';
import { MilestoneMgr } from '#data/milestones/MilestoneMgr';
import { type Milestone, MilestoneKind } from '#data/milestones/tables';
import type { Component } from '#kit/index';
import { type MilestoneData as Progress, type TaskData, TaskState } from '#protocol/index';
import { e } from '#types/events';
import type { UI_MilestoneMainCell } from '#ui/bindings/MilestoneRes';
import type { TextKey } from '#ui/bindings/texts';
import { ComProgressbar } from '#ui/common/controls/ComProgressbar';
import { ItemRewards } from '#ui/common/rows/Rewards';
import { TitleLabel_2 } from '#ui/common/rows/textRows';
import { UIComponent } from '#ui/framework/UIComponent';

/**
 * Shows one goal at a time and lets the player step through the list, claim awards and look up
 * details. The index of the shown goal picks its config, and the config's Id picks the server's
 * record; from these two a redraw derives a stage that steers the smaller drawing methods. A goal
 * without a record is still ahead, and only the last record can be running. While it runs, its
 * closing time is kept, so that the timer event can count down and redraw once it has passed.
 */
const WORLD = 54309;
const OWN = 54310;
const AWARDS = 20754;
const REACHED_ON = 54304;
const AHEAD = 54306;
const LEFT = 54197;
const LIGHT = 'lichengbei';
/** `BType` of those with places. */
const RANKED = 2;

/** Pages of `jinDuState`. */
const enum Stage {
  Counts = 0,
  Ranks = 1,
  Over = 3,
  Ahead = 4,
}

/** Pages of `isLock`. */
const enum Lock {
  None = 0,
  Ahead = 1,
  Open = 2,
}

export class MilestoneMainCell extends UIComponent<UI_MilestoneMainCell> {
  static {
    register('MilestoneMainCell', this);
  }

  private at = 0;
  /** The one that runs ends then. */
  private ends = 0;
  private worldBar!: ComProgressbar;
  private ownBar!: ComProgressbar;
  private worldAwards!: ItemRewards;
  private ownAwards!: ItemRewards;

  override onInit(): void {
    const { view } = this;
    this.worldBar = this.own(ComProgressbar.on(view.progressbar));
    this.ownBar = this.own(ComProgressbar.on(view.progressbar_2));
    this.worldAwards = this.own(ItemRewards.on(view.awardList));
    this.ownAwards = this.own(ItemRewards.on(view.awardList_2));
    this.title(view.titleCell, WORLD, 1);
    this.title(view.titleCell_2, OWN, 0);
    this.captions({ checkAwardBtn: AWARDS });
    this.shine(view.animotionGroup, '1');
    this.shine(view.animotionGroup_2, '2');
    const newest = this.store.getServerAllData().at(-1);
    // Without records this gives -1 and the cell starts at the first goal; otherwise it starts at
    // the goal of the last record.
    const newestAt = this.all.findIndex(({ cfg }) => cfg.Id === newest?.Id);
    this.at = Math.max(0, newestAt);
    this.draw();
  }

  private title(view: UI_MilestoneMainCell['titleCell'], text: TextKey, type: number): void {
    const label = this.own(TitleLabel_2.on(view));
    label.setType(type);
    label.setDesStr(LMgr.TN(text));
  }

  private shine({ displayListContainer, width, height }: Component, action: string): void {
    const light = Armature.create(displayListContainer, LIGHT, action, width / 2, height / 2, 0);
    // Own gets a small object whose onDestroy destroys the light, so that it ends together with
    // the cell.
    this.own({ onDestroy: () => light.destroy() });
  }

  protected override regEvent(): void {
    const { view } = this;
    this.listen(e.e99999, this.tick);
    view.leftBtn.onClick(() => this.turn(-1), this);
    view.rightBtn.onClick(() => this.turn(1), this);
    view.clickGetGroup.onClick(this.claim, this);
    view.clickGetGroup_2.onClick(this.claimTask, this);
    view.lockBtn.onClick(() => this.tellAbout(this.shown?.sortDes[3]), this);
    view.addAttrIcon.onClick(() => this.tellAbout(this.shown && this.store.gainOf(this.shown)), this);
    view.checkAwardBtn.onClick(this.showAwards, this);
    view.checkRank.onClick(this.showRanks, this);
  }

  private get store(): MilestoneData {
    return MilestoneData.it();
  }

  private get all(): readonly Milestone[] {
    return this.store.getMilestoneAllArrayCfgData();
  }

  private get shown(): Milestone | undefined {
    return this.all[this.at];
  }

  private recordOf(milestone: Milestone | undefined): Progress | undefined {
    // Undefined means there is no record for this goal, which draw treats as Ahead.
    return this.store.getServerAllData().find(({ Id }) => Id === milestone?.cfg.Id);
  }

  private isNewest(record: Progress): boolean {
    // Compares the objects themselves, so the record has to be an element of the store's list, as
    // recordOf returns it; a copy with the same Id would count as old.
    return this.store.getServerAllData().at(-1) === record;
  }

  private isOver(record: Progress): boolean {
    // A record followed by a later one is over whatever its CloseTime says. The newest with
    // CloseTime 1000 still runs at 1000 and is over at 1001.
    return !this.isNewest(record) || CGame.time.serverTime > record.CloseTime;
  }

  // ---- drawing -------------------------------------------------------------------------------------------------------

  draw(): void {
    const { view, shown } = this;
    if (!shown) return;
    const { cfg, sortDes, NeedData, rankData } = shown;
    const record = this.recordOf(shown);
    const isOver = record !== undefined && this.isOver(record);
    // The missing record comes first, as the other cases need one. Being over beats running, and
    // only a running goal looks at NeedData[2]: 1 picks Counts, anything else Ranks.
    const stage = !record
      ? Stage.Ahead
      : isOver
        ? Stage.Over
        : NeedData[2] === 1
          ? Stage.Counts
          : Stage.Ranks;
    view.loadBg.url = String(NeedData[0] ?? '');
    view.titleStr.text = sortDes[0] ?? '';
    view.desStr_0.text = sortDes[1] ?? '';
    view.desStr_1.text = sortDes[2] ?? '';
    view.addAttrIcon.visible = this.store.gainOf(shown) !== '';
    view.addAttrIcon.grayed = view.awardList.grayed = !record;
    view.taskType.selectedIndex = cfg.BType === RANKED ? 1 : 0;
    view.jinDuState.selectedIndex = stage;
    this.worldAwards.show(rankData[0]?.awardData ?? []);
    this.drawLock(String(NeedData[1] ?? ''), record !== undefined);
    this.drawWorld(shown, record, isOver);
    this.drawOwn(shown, stage);
    this.drawArrows();
    // Has to be set before tick, which reads it. With 0 the countdown rests and the text is
    // written here: the date if OkTime is set, nothing for a record without one, AHEAD without a
    // record.
    this.ends = record && !isOver ? record.CloseTime : 0;
    if (this.ends > 0) this.tick();
    else view.jinDuStr.text = record?.OkTime ? reachedOn(record.OkTime) : record ? '' : LMgr.TN(AHEAD);
  }

  private drawLock(icon: string, isOpen: boolean): void {
    const { isLock, lockBtn } = this.view;
    isLock.selectedIndex = icon === '' ? Lock.None : isOpen ? Lock.Open : Lock.Ahead;
    lockBtn.loadIcon.url = icon;
    lockBtn.grayed = !isOpen;
  }

  private drawWorld(shown: Milestone, record: Progress | undefined, isOver: boolean): void {
    const { view } = this;
    const { cfg, sortDes_2: texts, rankData } = shown;
    const goal = cfg.SumCondition;
    const sum = record?.InMapSum ?? 0;
    const { getState, numStr } =
      record && isOver ? this.store.getMilestoneIdRP(shown, record) : { getState: 0, numStr: '' };
    // A positive getState puts numStr into texts[1]. Otherwise the sum decides: 80 of 100 takes
    // texts[3], 100 of 100 takes texts[2]. Until the goal is over, texts[0] is shown instead.
    const outcome = getState > 0 ? (texts[1] ?? '').replace('{0}', numStr) : texts[sum < goal ? 3 : 2];
    view.desStr_2.text = (isOver ? outcome : texts[0]) ?? '';
    view.getState.selectedIndex = getState;
    view.loadGetIcon.url = isOver ? `milestoneGet_${getState}_png` : '';
    fill(this.worldBar, sum, goal);
    const isOpen = !record || (this.isNewest(record) && getState === 0);
    // The list button replaces the icon if there is more than one rank of awards and the goal is
    // ahead, or is the newest with getState 0. For Cities both are hidden then.
    const showsList = rankData.length > 1 && isOpen;
    view.loadGetIcon.visible = !showsList;
    view.checkAwardBtn.visible = showsList && cfg.SType !== MilestoneKind.Cities;
  }

  private drawOwn({ cfg }: Milestone, stage: Stage): void {
    const { view, store } = this;
    const id = cfg.Id;
    const task = store.getCurTaskData(id);
    // Without a current task the goal's first one is described, with a count of 0.
    const goal = task ? store.getMilestoneTaskIdData(task.Id) : store.getMilestoneIdTaskData(id)?.firstData;
    const isReady = task?.Do === TaskState.Done && stage !== Stage.Ahead;
    const isRunning = stage === Stage.Counts || stage === Stage.Ranks;
    // A finished task of a goal without a record is shown as running, since claimTask wouldn't
    // send anything for it. A missing task counts as running too.
    view.getState_2.selectedIndex =
      task?.Do === TaskState.Done && !isReady ? TaskState.Running : (task?.Do ?? TaskState.Running);
    // In color while the goal runs and the task isn't rewarded yet, and after the end only if the
    // task is done but not yet claimed.
    view.awardList_2.grayed = !task || task.Do === TaskState.Rewarded || !(isReady || isRunning);
    view.progressbar_2.visible = stage !== Stage.Ahead;
    fill(this.ownBar, task?.CurC ?? 0, goal?.cfg.Condition ?? 0);
    view.desStr_4.text = goal ? LMgr.byNumber(goal.cfg.Describe) : '';
    this.ownAwards.show(goal?.awardData ?? []);
  }

  private drawArrows(): void {
    const { leftBtn, rightBtn } = this.view;
    const { all, at } = this;
    leftBtn.visible = at > 0;
    rightBtn.visible = at < all.length - 1;
    // Each dot sums up its whole side: at index 2 of 5 the left one covers 0 and 1, the right one
    // 3 and 4.
    leftBtn.ShowRedDot.isOn = all.slice(0, at).some(this.hasNews, this);
    rightBtn.ShowRedDot.isOn = all.slice(at + 1).some(this.hasNews, this);
  }

  /** The award of the one that runs waits for its end; tasks don't. */
  private hasNews(milestone: Milestone): boolean {
    const record = this.recordOf(milestone);
    if (!record) return false;
    const isSettled = !this.isNewest(record) || CGame.time.serverTime >= record.CloseTime;
    return (
      (isSettled && this.store.getMilestoneIdRP(milestone, record).redState) ||
      this.store.getTaskRP(record.Id)
    );
  }

  private tick(): void {
    if (this.ends === 0) return;
    const left = this.ends - CGame.time.serverTime;
    // At exactly 0 the countdown is still shown. Below 0 isOver holds for the same time, so draw
    // sets ends to 0 and doesn't call tick again; the two can't call each other forever.
    if (left >= 0) this.view.jinDuStr.text = LMgr.TN(LEFT) + DateUtils.countTimeAc(this.ends).sortTimeStr;
    else this.draw();
  }

  // ---- taps ----------------------------------------------------------------------------------------------------------

  private turn(step: number): void {
    // A step past either end finds no entry and changes nothing, so the index stays valid.
    if (!this.all[this.at + step]) return;
    this.at += step;
    this.draw();
  }

  private claim(): void {
    const record = this.recordOf(this.shown);
    if (record) MilestoneMgr.it().C2SMilestoneAward(record.Id);
  }

  private claimTask(): void {
    const record = this.recordOf(this.shown);
    // Looked up through the record, so the task of a goal still ahead isn't claimed, in line with
    // drawOwn.
    const task: TaskData | undefined = record && this.store.getCurTaskData(record.Id);
    if (task?.Do === TaskState.Done) MilestoneMgr.it().C2SMSTaskOk(task.Id);
  }

  private tellAbout(text = ''): void {
    const { desStr_1 } = this.view;
    if (text)
      CGame.ui.showPanel('HeroArmTypeDesTipPanel', text, desStr_1.localToGlobal(0, 0), desStr_1.width, true);
  }

  private showAwards(): void {
    const { rankData = [] } = this.shown ?? {};
    if (rankData.length > 0) CGame.ui.showPanel('MilestoneAwardRankWnd', rankData);
  }

  private showRanks(): void {
    const { cfg } = this.shown ?? {};
    // Throne is tested first and passes the index of the goal, whereas the request for ranks takes
    // its Id.
    if (cfg?.SType === MilestoneKind.Throne) CGame.ui.showPanel('MilestoneEmperorWnd', this.at);
    else if (cfg?.BType === RANKED) MilestoneMgr.it().C2SMilestoneRank(cfg?.Id);
  }
}

function fill(bar: ComProgressbar, count: number, goal: number): void {
  bar.max = goal;
  bar.value = count;
  bar.label = `${count}/${goal}`;
}

function reachedOn(time: number): string {
  const { year, month, days } = DateUtils.it().getFormatBySecond9(time * 1000);
  return LMgr.Targs(REACHED_ON, year, month, days);
}
