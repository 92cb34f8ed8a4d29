// The head of a player, with his VIP level.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { UI_ComPlayerHeadIcon } from '#ui/bindings/CommonRes';
import { UIComponent } from '#ui/framework/UIComponent';

const VIP = 20603;

export class ComPlayerHeadIcon extends UIComponent<UI_ComPlayerHeadIcon> {
  static {
    register('ComPlayerHeadIcon', this);
  }

  /** Until a head is set. */
  override onInit(): void {
    this.view.ShowDefaultIcon.selectedIndex = 1;
  }

  /** A picture of the game, or of the web. */
  setIcon(url: string): void {
    this.view.ShowDefaultIcon.selectedIndex = 0;
    this.view.imgLoader.url = url;
  }

  /** `place`: page of where the level stands. */
  setVipLv(level: number, place = 0): void {
    this.view.vipLv.text = LMgr.TN(VIP) + level;
    this.view.hideVip.selectedIndex = level > 0 ? 1 : 0;
    this.view.VipPos.selectedIndex = place;
  }

  protected override onDestroyChildren(): void {
    this.view.imgLoader.url = '';
  }
}
