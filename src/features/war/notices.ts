// Notices of streaks. They wait for each other: one that comes while another is shown joins the queue.
import type { Component, Transition } from '#kit/index';
import { UI_CSScuffleNoticeFullPanel, UI_CSScuffleNoticeSelfPanel } from '#ui/bindings/CrossServiceRes';
import { QueuedDialog } from '#ui/common/dialogs/QueuedDialog';
import { type Kill, legendOf, textOf, titleOf } from './streaks';

type NoticeView = Component & { movShow: Transition };

/** Goes by itself, or with a tap. */
abstract class Notice<V extends NoticeView> extends QueuedDialog<V, Kill> {
  protected abstract show(kill: Kill): void;

  protected override syncDisplay(): void {
    this.show(this.current);
    this.view.movShow.stop();
    this.view.movShow.play(() => this.next());
  }

  protected next(): void {
    this.view.movShow.stop();
    this.answer(undefined);
  }
}

/** The player's own streak, or one that he has ended. */
export class CSScuffleNoticeSelfPanel extends Notice<UI_CSScuffleNoticeSelfPanel> {
  static {
    this.register(UI_CSScuffleNoticeSelfPanel, { is: ['background'] });
  }

  protected override regEvent(): void {
    this.view.bgMask.onClick(this.next, this);
  }

  protected override show(kill: Kill): void {
    const { imgBgLoader, imgTitleLoader, txtTip } = this.view.comInfo;
    imgBgLoader.url = 'scuffle_NoticeBg_png';
    imgTitleLoader.url = titleOf(kill);
    txtTip.text = textOf(kill);
  }
}

/** A streak that everybody hears of. */
export class CSScuffleNoticeFullPanel extends Notice<UI_CSScuffleNoticeFullPanel> {
  static {
    this.register(UI_CSScuffleNoticeFullPanel, { layer: 'UITips' });
  }

  protected override regEvent(): void {
    this.view.sprMask.onClick(this.next, this);
  }

  protected override show(kill: Kill): void {
    const { imgBGLoader, imgTitleBGLoader, imgTitleLoader, txtDesc } = this.view.comInfo;
    const { side, text } = legendOf(kill);
    imgBGLoader.url = `scuffle_full_${side}Bg_png`;
    imgTitleBGLoader.url = 'scuffle_full_titleBg_png';
    imgTitleLoader.url = `scuffle_full_${side}Title_png`;
    txtDesc.text = text;
  }
}
