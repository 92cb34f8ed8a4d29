// The loading picture with its bar and a line that tells what goes on.
import { e } from '#types/events';
import { UI_LoadingWnd } from '#ui/bindings/LoadingRes';
import { UIWindow } from '#ui/framework/UIWindow';

export class LoadingWindow extends UIWindow<UI_LoadingWnd> {
  static {
    this.register(UI_LoadingWnd, { name: 'LoadingWindow' });
  }

  override onInit(): void {
    this.view.bgLoader.url = 'loginBg_jpg';
    this.view.imgFirst.url = 'adFirstLoading_png';
    this.setProgress(0);
  }

  protected override onOpenedAgain(): void {
    this.setProgress(0);
  }

  protected override regEvent(): void {
    this.listen(e.e12003, this.setProgress);
    this.listen(e.e12004, this.setTip);
  }

  /** Percent. */
  setProgress(percent: number): void {
    const { comBar } = this.view;
    comBar.max = 100;
    comBar.value = Math.min(100, Math.ceil(percent));
    comBar.visible = comBar.value > 0;
  }

  private setTip(text: string): void {
    this.view.txtDesc.text = text;
  }
}
