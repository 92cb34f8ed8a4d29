// The road of a chapter in a window of its own.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { ExpeditionData } from '#data/expedition/ExpeditionData';
import { UI_CheckPointWnd } from '#ui/bindings/ExpeditionRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { CheckPointCell } from './CheckPointCell';
import { nextPlace } from './places';

/**
 * A window for the chapter it is opened with: the checkpoint cell gets that chapter's id, and this
 * class adds the captions, the place name and the red flag once, in onInit. After that it only
 * answers its button, which swaps it for ChapterWnd.
 */
const TITLE = 52515;

export class CheckPointWnd extends UIWindow<UI_CheckPointWnd> {
  static {
    this.register(UI_CheckPointWnd, { closedBy: ['closeBtn'] });
  }

  override onInit(chapter = 0): void {
    const { view } = this;
    this.captions({ title: TITLE, goChapterBtn: TITLE });
    this.own(CheckPointCell.on(view.checkPointCell)).setCurChapterId(chapter);
    view.chapterNameStr.text = nextPlace();
    App.U.setGObjectRedFlag(view.goChapterBtn, ExpeditionData.it().chapterGetRPData.redState);
  }

  protected override regEvent(): void {
    this.view.goChapterBtn.onClick(() => {
      this.hiddenSelf();
      // Looks the panel up by name first, so that a ChapterWnd which is already there isn't shown
      // a second time.
      if (!CGame.ui.getPanelByName('ChapterWnd')) CGame.ui.showPanel('ChapterWnd');
    }, this);
  }
}
