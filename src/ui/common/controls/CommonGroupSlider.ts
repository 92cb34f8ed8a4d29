// Chooses an amount: a slider between a minus and a plus, and the number above it.
//
//   const amount = CommonGroupSlider.on(view.barAmount);
//   amount.setRange(1, most, first);
//   amount.setChangeFunction(this.showPrice, this);
import { register } from '#core/registry';
import type { Button, Component, Controller, Slider, TextView } from '#kit/index';
import type { UI_GreenGroupSlider, UI_GroupSlider } from '#ui/bindings/CommonRes';
import { UIComponent } from '#ui/framework/UIComponent';

/** What the number says. */
export const enum SliderTitle {
  /** Callers write it through `valueLabel`. */
  Own = -1,
  /**
   * Share of the maximum, rounded and capped at 100; the minimum plays no part. 3 of 8 gives 38%,
   * and a maximum of 0 gives 0%.
   */
  Percent = 0,
  ValueAndMax = 1,
  Value = 2,
  Max = 3,
}

type SliderView = Component & { btnAdd: Button; btnDel: Button; slider: Slider };

/**
 * The amount lives in these fields, and the view is redrawn from them. Code sets it through
 * `value`, which draws but doesn't call the listener; taps and drags go through `choose`, which
 * does both.
 */
export abstract class AmountSlider<V extends SliderView> extends UIComponent<V> {
  private least = 0;
  private most = 100;
  private current = 0;
  private title = SliderTitle.Value;
  private onChange: (() => unknown) | null = null;

  abstract get valueLabel(): TextView;
  /** Page 1 hides the number. */
  protected abstract get hideTitle(): Controller;

  protected override regEvent(): void {
    const { btnAdd, btnDel, slider } = this.view;
    btnAdd.onClick(this.add, this);
    btnDel.onClick(() => this.choose(this.current - 1), this);
    slider.onChange(() => this.choose(slider.value), this);
  }

  protected add(): void {
    this.choose(this.current + 1);
  }

  protected override onShowDone(): void {
    this.draw();
  }

  /** Called after every change by the player's hand. */
  setChangeFunction(call: () => unknown, owner: object): void {
    this.onChange = () => call.call(owner);
  }

  /** Of a range that is empty the maximum counts: nothing can be chosen. */
  setRange(min: number, max: number, value: number): void {
    this.least = min;
    this.most = max;
    // Comes after both bounds, because the setter caps by the new maximum: setRange(1, 0, 1) ends
    // with 0.
    this.value = value;
  }

  get min(): number {
    return this.least;
  }

  set min(min: number) {
    // Raised to the new minimum first, then capped by the maximum: with 3 chosen of at most 10, a
    // minimum of 5 makes it 5.
    this.setRange(min, this.most, Math.max(min, this.current));
  }

  get max(): number {
    return this.most;
  }

  set max(max: number) {
    this.setRange(this.least, max, this.current);
  }

  get value(): number {
    return this.current;
  }

  set value(value: number) {
    this.current = Math.min(value, this.most);
    this.draw();
  }

  protected choose(value: number): void {
    // What lies outside the range is dropped, not clamped, and a repeat doesn't reach the
    // listener. At 10 of 10 the plus asks for 11 and ends here.
    if (value === this.current || value < this.least || value > this.most) return;
    this.value = value;
    this.onChange?.();
  }

  set titleType(title: SliderTitle) {
    this.title = title;
    this.draw();
  }

  set isShowCount(shown: boolean) {
    this.hideTitle.isOn = !shown;
  }

  protected draw(): void {
    const { btnAdd, btnDel, slider } = this.view;
    const { least, most, current } = this;
    // For an empty range such as 1 to 0 the slider gets 0 to 0, so its minimum never lies above
    // its maximum.
    slider.min = Math.min(least, most);
    slider.max = most;
    slider.value = current;
    // A range with a single amount, such as 1 to 1, leaves nothing to move, so all three stop
    // taking touches.
    slider.touchable = btnAdd.touchable = btnDel.touchable = least < most;
    btnDel.grayed = current <= least;
    btnAdd.grayed = current >= most;
    this.write();
  }

  private write(): void {
    const { current, most, valueLabel } = this;
    // `Own` matches none of these branches, so a text that the caller wrote stays through every
    // redraw.
    if (this.title === SliderTitle.Value) valueLabel.text = current;
    else if (this.title === SliderTitle.Max) valueLabel.text = most;
    else if (this.title === SliderTitle.ValueAndMax) valueLabel.text = `${current}/${most}`;
    else if (this.title === SliderTitle.Percent)
      valueLabel.text = `${most > 0 ? Math.round(100 * Math.min(current / most, 1)) : 0}%`;
  }

  protected override onDestroyChildren(): void {
    // The closure holds the listener's owner, so it's let go together with the component.
    this.onChange = null;
  }
}

export class CommonGroupSlider extends AmountSlider<UI_GroupSlider> {
  static {
    register('CommonGroupSlider', this);
  }

  get valueLabel(): TextView {
    return this.view.slider.txtValue;
  }

  protected get hideTitle(): Controller {
    return this.view.slider.ShowTitle;
  }

  /** Room for more than a number. */
  set isWideTitle(wide: boolean) {
    this.view.slider.TitleWidth.isOn = wide;
  }
}

/** A tap on its number takes all. */
export class GreenGroupSlider extends AmountSlider<UI_GreenGroupSlider> {
  static {
    register('GreenGroupSlider', this);
  }

  get valueLabel(): TextView {
    return this.view.txtValue;
  }

  protected get hideTitle(): Controller {
    return this.view.ShowTitle;
  }

  protected override regEvent(): void {
    // Without this the minus, the plus and the slider would stay dead.
    super.regEvent();
    // Goes through `choose` like any other tap, so the listener hears of it, but not when the
    // maximum is already chosen.
    this.valueLabel.onClick(() => this.choose(this.max), this);
  }
}
