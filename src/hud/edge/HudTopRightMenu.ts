// Shops, gifts and events at the right edge.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { ARMDef } from '#types/ARMDef';
import { HUDMenuType } from '#types/cdef/screens';
import type { UI_HUDTopRightMenu } from '#ui/bindings/HudRes';
import { EdgeMenu } from './EdgeMenu';
import type { HudMenuIcon } from './HudMenuIcon';
import { rightIcons } from './rightIcons';
import { placeIcons } from './slots';

const GAP = 8;

export class HudTopRightMenu extends EdgeMenu<UI_HUDTopRightMenu> {
  static {
    register('HudTopRightMenu', this);
  }

  protected override readonly rules = rightIcons;

  protected override decorate(icon: HudMenuIcon): void {
    // Runs after the icon has its type, since buttonType decides whether the movie is added.
    if (icon.buttonType === HUDMenuType.Type_14)
      icon.createArmature(ARMDef.FIRST_RECHARGE, ARMDef.FIRST_RECHARGE);
  }

  protected override place(shown: readonly HudMenuIcon[]): void {
    // Places change turns together, by the clock.
    const turn = Math.floor((CGame.time.serverTime * 1000) / Global.it().getHUDActIconAutoChangeDelayTime());
    for (const { column, row, icons } of placeIcons(shown)) {
      // The turn comes from the server's clock, so nothing has to be remembered between calls.
      // With a delay of 5000 and a clock of 17 seconds the turn is 3; a place with two icons shows
      // the second, one with three shows the first.
      const seen = icons[turn % icons.length];
      for (const icon of icons) {
        const { width, height } = icon.view;
        icon.isVisible = icon === seen;
        // Columns grow to the left, or to the right under isRTFModel. An icon 80 wide in column 1
        // stands at -88 or 88.
        icon.view.setXY((App.isRTFModel ? 1 : -1) * column * (width + GAP), row * (height + GAP));
      }
    }
  }
}
