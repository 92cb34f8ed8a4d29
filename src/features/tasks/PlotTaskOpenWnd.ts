// Announces a chapter of the story, with what it will give for good.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { csvMgr } from '#core/tables/csvMgr';
import { TaskPlotData } from '#data/tasks/TaskPlotData';
import { e } from '#types/events';
import { type UI_AttribLine, UI_PlotTaskOpenWnd } from '#ui/bindings/TaskRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { type Bonus, bonusesOf } from './bonuses';

/** Seconds until it goes by itself. */
const STAYS = 6;
const CHAPTER = 'plot.chapter';

/**
 * Shows the chapter's name and bonuses while an animation plays. It can close in three ways: by a
 * tap on sprMask, by the closeTweenAc hook of playTween, or by the clock in regEvent.
 */
export class PlotTaskOpenWnd extends UIWindow<UI_PlotTaskOpenWnd> {
  static {
    this.register(UI_PlotTaskOpenWnd, { closedBy: ['sprMask'], layer: 'UIGuide' });
  }

  private light: Armature | null = null;
  private shownAt = 0;

  override onInit(): void {
    const { loadBg, comSpace, attrList, ShowAttrib, playTween } = this.view;
    loadBg.url = 'plotTask_bg_jpg';
    playTween.setHook('closeTweenAc', this.hiddenSelf, this);
    // Set before the early return below, so the window still closes by the clock when the chapter
    // has no table row.
    this.shownAt = CGame.time.serverTime;
    const chapter = App.P.getPlot();
    const task = TaskPlotData.it().getZJTaskData(chapter)?.zjServerTaskData;
    const row = task && csvMgr.getDataById('TaskPlot', task.Id);
    if (!row) return;
    this.view.txtChapter.text = LMgr.Targs(CHAPTER, chapter);
    this.view.txtName.text = LMgr.TC(row.ZJName);
    const bonuses = bonusesOf(row);
    ShowAttrib.isOn = bonuses.length > 0;
    this.rowsOf(attrList, AttribLine)(bonuses);
    // Handed to Armature.create as a callback, so the tween is started from there and not directly
    // by onInit.
    const start = () => playTween.play();
    this.light = Armature.create(
      ...([comSpace.displayObject, 'shidai', String(chapter), 0, 0, 1, 1, false] as const),
      start,
      this,
    );
  }

  protected override regEvent(): void {
    this.listen(e.e99999, () => {
      // The time is compared with the server's clock. Opened at 100, the window closes on the
      // first e99999 at 106 or later.
      if (CGame.time.serverTime - this.shownAt >= STAYS) this.hiddenSelf();
    });
  }

  protected override onDestroyChildren(): void {
    // The animation is absent if onInit returned early. The full panel is made visible in either
    // case.
    this.light?.destroy();
    CGame.ui.setFullPanelVisible(true);
  }
}

class AttribLine extends UIComponent<UI_AttribLine> {
  show({ name, value }: Bonus): void {
    this.view.txtAttr.text = name;
    this.view.txtValue.text = `+${value}`;
  }
}
