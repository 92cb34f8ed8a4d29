// One button over a building. Held down, it does its work again and again, faster and faster.
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { stage } from '#engine/index';
import { e } from '#types/events';
import type { UI_FastMenuCell } from '#ui/bindings/SceneRes';
import { UIComponent } from '#ui/framework/UIComponent';

/** Ticks of 30 ms: until the first repeat, then between repeats, which shrink to the least. */
const FIRST = 20;
const SLOW = { interval: 5, least: 2 };
const FAST = { interval: 10, least: 4 };

/** Of buttons that have no news. */
const QUIET_SCALE = 0.6;

export class SceneFastMenu extends UIComponent<UI_FastMenuCell> {
  static {
    register('SceneFastMenu', this);
  }

  private action: (() => void) | null = null;
  private isEnabled = true;
  private isHeld = false;
  private ticks = 0;
  private sinceLast = 0;
  private hasBegun = false;
  private interval = 0;

  /** What the button is for; 0 for nothing. */
  get btnIndex(): number {
    return this.view.MenuType.selectedIndex;
  }

  set btnIndex(code: number) {
    this.view.MenuType.selectedIndex = code;
  }

  /** Steps back behind the buttons that call the player. */
  set isQuiet(on: boolean) {
    const scale = on ? QUIET_SCALE : 1;
    this.view.setScale(scale, scale);
  }

  set redHotFlag(on: boolean) {
    this.view.ShowRedHot.selectedIndex = on ? 1 : 0;
  }

  set arrow(arrow: 0 | 1 | 2) {
    this.view.BtnArrow.selectedIndex = arrow;
  }

  set info(text: string) {
    this.view.txtMonery.text = text;
  }

  set icon(url: string) {
    this.view.imgLoader.url = url;
  }

  /** Seconds that are left; 0 hides them. */
  setTime(seconds: number): void {
    this.view.ShowTime.selectedIndex = seconds > 0 ? 1 : 0;
    if (seconds > 0) this.view.txtTime.text = CGame.time.formatSec(seconds, true);
  }

  clean(): void {
    this.icon = this.info = '';
    this.setTime(0);
    this.redHotFlag = false;
    this.arrow = 0;
  }

  // ---- holding ---------------------------------------------------------------------------------------------------

  /** The finger is followed for the button's whole life: one lifted while nothing repeats is seen, too. */
  protected override regEvent(): void {
    this.view.setPivot(0.5, 0.5);
    this.view.on('touchBegin', this.onTouchBegin, this);
    this.view.onClick(this.onLetGo, this);
    this.view.on('releaseOutside', this.onLetGo, this);
  }

  /** What is done while the button is held, or nothing. */
  setTouchFunc(action: (() => void) | null): void {
    if (action && !this.action) CGame.event.on(e.e97777, this.onTick, this);
    else if (!action && this.action) CGame.event.off(e.e97777, this.onTick, this);
    this.action = action;
  }

  /** Off: nothing repeats until the finger comes again. */
  setTouchFuncEnabled(enabled: boolean): void {
    this.isEnabled = enabled;
    if (!enabled) this.isHeld = false;
  }

  private onTouchBegin(): void {
    this.isHeld = true;
    this.hasBegun = false;
    this.ticks = this.sinceLast = 0;
    this.interval = this.pace.interval;
  }

  private get pace() {
    return stage.frameRate === 30 ? SLOW : FAST;
  }

  private onLetGo(): void {
    this.isHeld = false;
  }

  private onTick(): void {
    if (!this.isHeld) return;
    this.ticks++;
    if (!this.hasBegun) {
      if (this.ticks < FIRST) return;
      this.hasBegun = true;
      this.action?.();
    } else if (++this.sinceLast > this.interval) {
      this.sinceLast = 0;
      this.interval = Math.max(this.pace.least, this.interval - 1);
      if (this.isEnabled) this.action?.();
    }
  }

  protected override onDestroyChildren(): void {
    this.setTouchFunc(null);
  }
}
