// A place for a hero at a post: closed, free or taken.
import { register } from '#core/registry';
import type { HeroInfoData } from '#data/heroes/HeroInfoData';
import type { UI_AppointHeroIcon } from '#ui/bindings/AppointRes';
import { CHeroItemIcon } from '#ui/common/icons/CHeroItemIcon';
import { UIComponent } from '#ui/framework/UIComponent';

/** Pages of `iconType`. */
export const enum Place {
  Closed = 0,
  Free = 1,
  Taken = 2,
}

export class AppointHeroIcon extends UIComponent<UI_AppointHeroIcon> {
  static {
    register('AppointHeroIcon', this);
  }

  private icon!: CHeroItemIcon;
  private onTap: (() => unknown) | null = null;
  private onCancel: (() => unknown) | null = null;

  override onInit(): void {
    this.icon = this.own(CHeroItemIcon.on(this.view.heroIcon));
    this.icon.isShowName = this.icon.isShowLevel = true;
    // The inner icon takes no touches of its own, so that a tap on the picture counts as a tap on
    // the whole place.
    this.icon.touchEnabled = false;
  }

  protected override regEvent(): void {
    const { view } = this;
    view.cancelBtn.keepClicks = true;
    // The callback is read at the moment of the tap, so setCB may come after this and may replace
    // an earlier one. While it is null, a tap does nothing.
    view.cancelBtn.onClick(() => this.onCancel?.(), this);
    view.onClick(() => this.onTap?.(), this);
  }

  show(place: Place, hero: HeroInfoData | null, caption: string, canCancel = false): void {
    const { view } = this;
    view.iconType.selectedIndex = place;
    // An empty place does not offer the cancel button, even when canCancel is true.
    view.hasCanCelBtn.selectedIndex = hero && canCancel ? 1 : 0;
    view.txtInfo.text = caption;
    // Without a hero the icon keeps its former data, and the page of iconType tells the state.
    if (hero) this.icon.setData(hero.cfgID, true);
  }

  /**
   * Leaving out the second argument also clears an earlier cancel callback.
   */
  setCB(tapped: () => unknown, cancelled: (() => unknown) | null = null): void {
    this.onTap = tapped;
    this.onCancel = cancelled;
  }
}
