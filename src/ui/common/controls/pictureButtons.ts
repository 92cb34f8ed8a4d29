// Buttons with a picture and a name, as the alliance's main window has them.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { DateUtils } from '#core/time/DateUtils';
import { e } from '#types/events';
import type { UI_BottomBtn, UI_FunctionBtn } from '#ui/bindings/CommonRes';
import { BadgedButton } from './BadgedButton';
import { ComRedDot, type DotLook } from './ComRedDot';
import { Tappable } from './Tappable';

const AUCTION = 12;
/** Time left: after more time was given, and before; it has ended today. */
const EXTENDED = 53729;
const RUNNING = 53730;
const ENDED = 53731;

export class BottomBtn extends BadgedButton<UI_BottomBtn> {
  static {
    register('BottomBtn', this);
  }

  setLoadIconImg(url = ''): void {
    this.view.iconStr.url = url;
  }

  setImgTypeIndex(page: number): void {
    this.view.buttonImgType.selectedIndex = page;
  }

  setNameStr(name = ''): void {
    this.view.desStr.text = name;
  }
}

/** A function of the alliance. That of the auction tells how long it still runs. */
export class FunctionBtn extends Tappable<UI_FunctionBtn> {
  static {
    register('FunctionBtn', this);
  }

  private badge!: ComRedDot;

  override onInit(): void {
    this.badge = ComRedDot.on(this.view.redDot);
  }

  setLoadIconImg(url = ''): void {
    this.view.iconNameStr.url = url;
  }

  setBgImg(url = ''): void {
    this.view.bgImg.url = url;
  }

  /** The function's number. */
  setChooseIcon(type: number): void {
    this.view.btnImg.selectedIndex = type;
    CGame.event.off(e.e99999, this.updateAc, this);
    if (type === AUCTION) CGame.event.on(e.e99999, this.updateAc, this);
  }

  setNameStr(name = ''): void {
    this.view.nameStr.text = name;
  }

  setRedType(type: DotLook): void {
    this.badge.setRedType(type);
  }

  setRedNum(count: number): void {
    this.badge.setNumStr(count);
  }

  /** True shows it. */
  setHideRed(shown: boolean): void {
    this.badge.isVisible = shown;
  }

  setBtnGrayed(grey: boolean): void {
    this.view.grayed = grey;
  }

  updateAc(): void {
    if (this.view.btnImg.selectedIndex !== AUCTION) return;
    const text = auctionTime();
    this.view.timeStr.text = text;
    this.setBtnGrayed(text === '');
  }

  protected override unregEvent(): void {
    CGame.event.off(e.e99999, this.updateAc, this);
  }

  protected override onDestroyChildren(): void {
    super.onDestroyChildren();
    this.badge.onDestroy();
  }
}

/** Empty before it starts, and from the day after it has ended. */
function auctionTime(): string {
  const now = CGame.time.serverTime;
  const { start, end, delayNum } = App.F.auction;
  if (now <= start) return '';
  if (now < end)
    return `${LMgr.TN(delayNum > 0 ? EXTENDED : RUNNING)} ${DateUtils.countTimeAc(end).sortTimeStr}`;
  return DateUtils.it().isSameDay(end, now) ? LMgr.TN(ENDED) : '';
}
