// What goes on, at the left edge, below the player's head.
import { register } from '#core/registry';
import type { UI_HUDTopLeftMenu } from '#ui/bindings/HudRes';
import { EdgeMenu } from './EdgeMenu';
import type { HudMenuIcon } from './HudMenuIcon';
import { leftIcons } from './leftIcons';

const GAP = 10;
/** Room of a name, beyond that of icons beside each other. */
const MORE = 20;

export class HudTopLeftMenu extends EdgeMenu<UI_HUDTopLeftMenu> {
  static {
    register('HudTopLeftMenu', this);
  }

  protected override readonly rules = leftIcons;

  protected override decorate(icon: HudMenuIcon): void {
    icon.isRightRedFlag = true;
    // Nothing stands beside it.
    const { txtName } = icon.view;
    txtName.setXY(txtName.x - MORE / 2, txtName.y);
    txtName.width += MORE;
  }

  protected override place(shown: readonly HudMenuIcon[]): void {
    let y = 0;
    for (const icon of shown) {
      icon.view.setXY(0, y);
      y += icon.viewHeight + GAP;
    }
  }
}
