// The road of experience: which chapters are walked, which can be opened, and what waits in them.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { listCell } from '#core/tables/listCell';
import { itemInfo } from '#data/items/itemInfo';
import { tell } from '#data/tell';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { type UI_ChapterCell, UI_ExperienceRoadWnd } from '#ui/bindings/ExperienceRoadRes';
import { BadgedButton } from '#ui/common/controls/BadgedButton';
import { numbered } from '#ui/common/controls/numbered';
import { UIWindow } from '#ui/framework/UIWindow';
import { chapterRow, offerOf } from './chapters';

const ABOUT = 21818;
const CITY_TOO_SMALL = 20105;
const NOT_YET = 21835;
const RULES = 10060;

/** Pages of `ItemModel`. */
const enum Treasure {
  Locked = 0,
  Reached = 1,
  StepWaits = 2,
}

class ExperienceChapterCell extends BadgedButton<UI_ChapterCell> {
  private chapter = 0;

  setChapterIndex(chapter: number): void {
    this.chapter = chapter;
    this.view.imgCity.url = `roadCity_${chapter}_png`;
    this.syncView();
  }

  syncView(): void {
    const { view, chapter } = this;
    const row = chapterRow(chapter);
    if (!row) return;
    const road = App.P.getRoadTaskData();
    const current = road.getCurrentChapter();
    view.txtPlotName.text = LMgr.TC(row.PlotName);
    view.IsCurrent.isOn = chapter === current;
    view.IsComplete.isOn = chapter <= current && road.checkChapterIsComplete(chapter);
    view.ItemModel.selectedIndex =
      chapter > current
        ? Treasure.Locked
        : road.IsCanGetReward(chapter)
          ? Treasure.StepWaits
          : Treasure.Reached;
    this.setHideRed(road.HasChapterReward(chapter));
    const [pair] = listCell<ItemPair>(offerOf(chapter)?.Award);
    const item = pair && itemInfo(pair[0]);
    if (!item) return;
    view.imgIcon.url = item.row.Icon;
    view.txtNum.text = `x${pair[1]}`;
  }
}

export class ExperienceRoadWnd extends UIWindow<UI_ExperienceRoadWnd> {
  static {
    this.register(UI_ExperienceRoadWnd, { title: 21817 });
  }

  private chapters!: ExperienceChapterCell[];

  override onInit(): void {
    const { view } = this;
    this.frame.setExtendBackground('bgRoadTask_png');
    this.frame.setExtendBackgroundVisible(true);
    // The chapters have their places on it.
    view.comWindow.bgExtend.fill = 'none';
    view.imgTitle.url = 'roadTaskTitle_png';
    this.captions({ txtInfo: ABOUT });
    this.chapters = numbered<UI_ChapterCell>(view, 'chapter_').map((cell, i) => {
      const chapter = this.own(ExperienceChapterCell.on(cell));
      chapter.setChapterIndex(i + 1);
      chapter.setCB(this.open, this, i + 1);
      return chapter;
    });
    this.showCurrent();
  }

  protected override regEvent(): void {
    this.view.btnRule.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULES), this);
    this.listen(e.e38001, this.refresh);
    this.listen(e.e38002, this.refresh);
  }

  private refresh(): void {
    this.showCurrent();
    for (const chapter of this.chapters) chapter.syncView();
  }

  private showCurrent(): void {
    const { PlotIndex } = this.view;
    PlotIndex.selectedIndex = Math.min(App.P.getRoadTaskData().getCurrentChapter(), PlotIndex.pageCount - 1);
  }

  private open(chapter: number): void {
    const road = App.P.getRoadTaskData();
    if (chapter <= road.getCurrentChapter()) {
      road.setChapterBuyFlagClicked(chapter);
      CGame.ui.showPanel('ExperienceRoadChapterInfoPanel', chapter);
      this.refresh();
      return;
    }
    const level = chapterRow(chapter)?.LimitLv ?? 0;
    if (level > App.P.getMainCityLev()) tell(CITY_TOO_SMALL, level);
    else if (level > 0) tell(NOT_YET);
  }
}
