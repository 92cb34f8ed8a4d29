// Notices of streaks. They wait for each other: one that comes while another is shown joins the queue.
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { register } from '#core/registry';
import type { Component, Transition } from '#kit/index';
import { CrossWar1Kill, type GameReplies, type Received } from '#protocol/index';
import { UI_CSScuffleNoticeFullPanel, UI_CSScuffleNoticeSelfPanel } from '#ui/bindings/CrossServiceRes';
import { QueuedDialog } from '#ui/common/dialogs/QueuedDialog';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    CSScuffleNoticeSelfPanel: CSScuffleNoticeSelfPanel;
    CSScuffleNoticeFullPanel: CSScuffleNoticeFullPanel;
  }
}

type Kill = Received<GameReplies['S2C_CW1Kill']>;

const ENDED = 21776;
const WON = 21783;
const HELD = 21784;
const LEGEND_OF_ATTACK = 21774;
const LEGEND_OF_DEFENCE = 21775;

/** Streaks with a picture of their own; the last stands for all above it. */
const PICTURES = [1, 2, 3, 5, 8];
const MOST = 12;

const isAttack = ({ Type }: Kill): boolean => Type === CrossWar1Kill.Att;

function titleOf(kill: Kill): string {
  if (kill.Flag === 1) return 'scuffle_300_png';
  const streak = Math.min(kill.Num ?? 0, MOST);
  const isKnown = streak === MOST || PICTURES.includes(streak);
  return isKnown ? `scuffle_${(isAttack(kill) ? 100 : 200) + streak}_png` : '';
}

function textOf(kill: Kill): string {
  const { AttN = '', DefN = '', Num = 0 } = kill;
  if (kill.Flag === 1) return LMgr.Targs(ENDED, playerText(DefN), playerText(AttN), Num);
  return LMgr.Targs(isAttack(kill) ? WON : HELD, Num);
}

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
    register('CSScuffleNoticeSelfPanel', this);
  }

  constructor() {
    super(UI_CSScuffleNoticeSelfPanel);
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
    register('CSScuffleNoticeFullPanel', this);
  }

  constructor() {
    super(UI_CSScuffleNoticeFullPanel);
  }

  protected override regEvent(): void {
    this.view.sprMask.onClick(this.next, this);
  }

  protected override show(kill: Kill): void {
    const { imgBGLoader, imgTitleBGLoader, imgTitleLoader, txtDesc } = this.view.comInfo;
    const side = isAttack(kill) ? 'atk' : 'def';
    imgBGLoader.url = `scuffle_full_${side}Bg_png`;
    imgTitleBGLoader.url = 'scuffle_full_titleBg_png';
    imgTitleLoader.url = `scuffle_full_${side}Title_png`;
    const text = isAttack(kill) ? LEGEND_OF_ATTACK : LEGEND_OF_DEFENCE;
    txtDesc.text = LMgr.Targs(text, playerText(kill.AttN ?? ''), kill.Num ?? 0);
  }
}
