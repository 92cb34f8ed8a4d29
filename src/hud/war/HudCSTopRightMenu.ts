// Help, ranks, troops and the way home, while one fights in a war between servers.
import { App } from '#core/hub/App';
import { register } from '#core/registry';
import type { UI_HUDTopRightMenu } from '#ui/bindings/HudRes';
import { EdgeMenu } from '../edge/EdgeMenu';
import type { HudMenuIcon } from '../edge/HudMenuIcon';
import { COLUMNS, warIcons } from './warIcons';

const GAP = 8;

export class HudCSTopRightMenu extends EdgeMenu<UI_HUDTopRightMenu> {
  static {
    register('HudCSTopRightMenu', this);
  }

  protected override readonly rules = warIcons;

  protected override place(shown: readonly HudMenuIcon[]): void {
    const columns = COLUMNS.map((types) => shown.filter(({ buttonType }) => types.includes(buttonType)));
    const side = App.isRTFModel ? 1 : -1;
    for (const [column, icons] of columns.filter(({ length }) => length > 0).entries()) {
      for (const [row, { view }] of icons.entries())
        view.setXY(side * column * (view.width + GAP), row * (view.height + GAP));
    }
  }
}
