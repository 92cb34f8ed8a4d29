// Buttons with a picture and a name, as the alliance's main window has them.
import { register } from '#core/registry';
import type { UI_BottomBtn } from '#ui/bindings/CommonRes';
import { ComRedDot } from './ComRedDot';
import { Tappable } from './Tappable';

export class BottomBtn extends Tappable<UI_BottomBtn> {
  static {
    register('BottomBtn', this);
  }

  private badge!: ComRedDot;

  override onInit(): void {
    this.badge = ComRedDot.on(this.view.redDot);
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

  setRedType(type: number): void {
    this.badge.setRedType(type);
  }

  setNumStr(count: number): void {
    this.badge.setNumStr(count);
  }

  /** True shows it. */
  setHideRed(shown: boolean): void {
    this.view.ShowRedDot.isOn = shown;
  }

  protected override onDestroyChildren(): void {
    super.onDestroyChildren();
    this.badge.onDestroy();
  }
}
