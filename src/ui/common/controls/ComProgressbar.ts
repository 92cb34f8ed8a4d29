// A bar of what has been reached, with a caption. The player can drag it where its view is a slider.
import { register } from '#core/registry';
import { type ProgressBar, Slider, type TextView } from '#kit/index';
import { UIComponent } from '#ui/framework/UIComponent';

export class ComProgressbar extends UIComponent<ProgressBar & { titleStr: TextView }> {
  static {
    register('ComProgressbar', this);
  }

  private least = 0;
  private most = 0;
  private current = 0;
  private onChange: (() => unknown) | null = null;

  protected override regEvent(): void {
    const { view } = this;
    if (view instanceof Slider) view.onChange(this.changed, this);
  }

  protected override onShowDone(): void {
    this.draw();
  }

  /** Called when the player drags it. */
  setChangeFunction(call: () => unknown, owner: object): void {
    this.onChange = () => call.call(owner);
  }

  private changed(): void {
    this.current = this.view.value;
    this.onChange?.();
  }

  get min(): number {
    return this.least;
  }

  set min(min: number) {
    this.least = min;
    this.value = Math.max(min, this.current);
  }

  get max(): number {
    return this.most;
  }

  set max(max: number) {
    this.most = max;
    this.value = this.current;
  }

  get value(): number {
    return this.current;
  }

  /** Never beyond the maximum, once there is one. */
  set value(value: number) {
    this.current = this.most > this.least ? Math.min(value, this.most) : value;
    this.draw();
  }

  private draw(): void {
    const { view, least, most, current } = this;
    view.min = least;
    view.max = most;
    view.value = most > least ? current : least;
  }

  set label(caption: string) {
    this.view.titleStr.text = caption;
  }

  setGray(grey: boolean): void {
    this.view.grayed = grey;
  }

  protected override onDestroyChildren(): void {
    this.onChange = null;
  }
}
