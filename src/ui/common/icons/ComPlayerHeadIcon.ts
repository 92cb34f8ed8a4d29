// The head of a player: a picture of the game or of the web, with his level and VIP badge.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { UI_ComPlayerHeadIcon } from '#ui/bindings/CommonRes';
import { Tappable } from '#ui/common/controls/Tappable';

const VIP = 20603;

export class ComPlayerHeadIcon extends Tappable<UI_ComPlayerHeadIcon> {
  static {
    register('ComPlayerHeadIcon', this);
  }

  /** Until a head is set. */
  override onInit(): void {
    this.showDefaultIcon();
  }

  /** Empty shows nothing. The last player's head goes at once, even while a picture of the web is on its way. */
  setIcon(url: string): void {
    this.view.ShowDefaultIcon.isOn = false;
    this.view.imgLoader.url = url;
  }

  showDefaultIcon(): void {
    this.view.ShowDefaultIcon.isOn = true;
  }

  set imageIconScale(scale: number) {
    this.view.imgLoader.setScale(scale, scale);
  }

  /** Empty hides it. */
  setPlayerLv(level: string | number): void {
    this.view.txtLevel.text = level;
    this.setShowLevel(level !== '');
  }

  setShowLevel(shown: boolean): void {
    this.view.ShowLevel.isOn = shown;
  }

  /** `place`: page of where the badge stands. */
  setVipLv(level: number, place = 0): void {
    this.view.vipLv.text = LMgr.TN(VIP) + level;
    this.view.hideVip.isOn = level > 0;
    this.view.VipPos.selectedIndex = place;
  }

  /** Page 1 is an empty place with a plus. */
  setIsAddModelIndex(page: number): void {
    this.view.IsAddModel.selectedIndex = page;
  }

  setShowDesIndex(page: number): void {
    this.view.ShowDes.selectedIndex = page;
  }

  setShowDes(text: string): void {
    this.view.str.text = text;
  }
}
