// An icon at the edge of the main screen: its picture, its name, its news and the time that is left.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { register } from '#core/registry';
import { TriggerGiftData } from '#data/shops/TriggerGiftData';
import { createView } from '#kit/index';
import { HUDMenuFlag, HUDMenuType } from '#types/cdef/screens';
import { UI_HUDMenuIcon } from '#ui/bindings/HudRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { durations } from '#ui/utils/durations';

/**
 * Higher counts are cut down to this, so 150 waiting things show as 99.
 */
const MOST_SHOWN = 99;
/** Among the things that a gift's text tells. */
const GIFT_ICON = 5;

export class HudMenuIcon extends UIComponent<UI_HUDMenuIcon> {
  static {
    register('HudMenuIcon', this);
  }

  private type = HUDMenuType.Type_0;
  private extra = 0;
  private endTime = 0;
  private flag = HUDMenuFlag.NONE;
  private count = 0;
  private movie: Armature | null = null;

  static make(type: HUDMenuType, extra = 0): HudMenuIcon {
    const icon = HudMenuIcon.on(createView(UI_HUDMenuIcon) as UI_HUDMenuIcon);
    icon.setData(type);
    icon.setExData(extra);
    return icon;
  }

  get buttonType(): HUDMenuType {
    return this.type;
  }

  setData(type: HUDMenuType, endTime = 0): void {
    // Both values must match for the call to be skipped. Without an end time the call asks for 0,
    // so naming the same type again clears a deadline set earlier.
    if (type === this.type && endTime === this.endTime) return;
    this.type = type;
    this.endTime = endTime;
    this.syncDisplay();
  }

  /** Which gift, activity or feature it stands for. */
  setExData(extra: number): void {
    if (extra === this.extra) return;
    this.extra = extra;
    this.syncDisplay();
  }

  getExData(): number {
    return this.extra;
  }

  /** Seconds of the server's clock; 0 for none. */
  setTime(endTime: number): void {
    // The time alone is redrawn here; text, picture and flag don't depend on it.
    this.endTime = endTime;
    this.syncView();
  }

  /** Instead of what is left. */
  setTimeLabel(text: string): void {
    // Holds until the next syncView, which writes the countdown over it, or hides the field when
    // endTime is 0.
    this.view.ShowTime.isOn = true;
    this.view.txtTime.text = text;
  }

  setMenuFlag(count = 0, isNew = false, isReward = false): void {
    // A reward outranks news, and news outranks a bare count: setMenuFlag(3) gives REDHOT with 3,
    // setMenuFlag(3, true) gives NEW, and a call with no arguments clears the flag.
    if (isReward) this.setFlag(HUDMenuFlag.REWARD, count);
    else if (isNew) this.setFlag(HUDMenuFlag.NEW, count);
    else this.setFlag(count > 0 ? HUDMenuFlag.REDHOT : HUDMenuFlag.NONE, count);
  }

  setFlag(flag: HUDMenuFlag, count = 0): void {
    if (flag === this.flag && count === this.count) return;
    this.flag = flag;
    this.count = count;
    this.syncDisplay();
  }

  set isRightRedFlag(right: boolean) {
    this.view.RedFlagArrow.isOn = right;
  }

  createArmature(name: string, action: string): void {
    // The field holds a single movie, so the earlier one must be destroyed before its reference is
    // overwritten.
    this.removeMovie();
    const { imgIcon } = this.view;
    const [x, y] = [imgIcon.width / 2, imgIcon.height / 2];
    this.movie = Armature.create(imgIcon.displayObject, name, action, x, y, 0);
  }

  removeMovie(): void {
    this.movie?.destroy();
    this.movie = null;
  }

  // ---- display -----------------------------------------------------------------------------------------------------

  private syncDisplay(): void {
    const { view } = this;
    const isFeature = this.type === HUDMenuType.Type_100;
    this.viewName = `HudMenu_${this.type}`;
    // Type_100 borrows the page of Type_19, while viewName above and the text below keep its own
    // number.
    view.ButtonType.selectedIndex = isFeature ? HUDMenuType.Type_19 : this.type;
    const own = this.ownPicture;
    // Set after the page is chosen, because pages bring pictures of their own. Without an own
    // picture the url is left to the page.
    if (own) view.imgIcon.url = own;
    // A feature whose reward waits reads hud.menu.award instead of hud.menu.100.
    const isAward = isFeature && this.flag === HUDMenuFlag.REDHOT;
    view.txtName.text = LMgr.TC(`hud.menu.${isAward ? 'award' : this.type}`);
    view.ExFlag.selectedIndex = this.flag;
    // A count of 1 shows the red flag without a number; from 2 on the number appears.
    const showsCount = this.flag === HUDMenuFlag.REDHOT && this.count > 1;
    view.txtRedHotCount.text = showsCount ? Math.min(this.count, MOST_SHOWN) : '';
    this.syncView();
  }

  /** Of the feature or gift that it stands for. */
  private get ownPicture(): string {
    // An empty result means that the page's picture stays. That covers an extra of 0, other types,
    // and a gift that has no data.
    if (this.extra === 0) return '';
    if (this.type === HUDMenuType.Type_100) return `hudFunIcon_${this.extra}`;
    return this.type === HUDMenuType.Type_19
      ? (TriggerGiftData.it().getGiftIdData(this.extra)?.sortDes[GIFT_ICON] ?? '')
      : '';
  }

  /** Each second. */
  syncView(): void {
    const { view } = this;
    if (this.endTime <= 0) {
      view.ShowTime.isOn = false;
      return;
    }
    const left = this.endTime - CGame.time.serverTime;
    // The last second still counts: with an end of 1000 the time is visible at 1000 as 0 left, and
    // hidden at 1001.
    view.ShowTime.isOn = left >= 0;
    view.txtTime.text = durations.formatSecByLastTime(left);
  }

  protected override onDestroyChildren(): void {
    this.removeMovie();
  }
}
