// The pieces of a treasure map: what the player has of them, and what he can ask his allies for.
import { ButtonBig, ComItemIcon, CommonWindow } from '../CommonRes';
import { actions, component, dialog, FILL, list, pages, picture, stack, text } from '../form';

/**
 * Lays out map pieces as selectable-looking cells in a window with one action button below them.
 * Each cell stacks its row picture first, then the selected frame, the icon and the name, so that
 * later parts lie on top. The name can't be touched, so it doesn't take taps meant for what is
 * under it.
 */
export const DemandAwardCell = component(
  'f5pqh4',
  { IsSelected: pages('no', 'yes'), itemCell: ComItemIcon, itemNameStr: text },
  (m) =>
    stack(
      { w: 180, h: 214 },
      picture('CommonRes/row')(FILL),
      picture('CommonRes/selected')({ ...FILL, show: m.IsSelected('yes') }),
      m.itemCell({ top: 18, start: { ShowName: 1 } }),
      m.itemNameStr({
        size: 24,
        at: 'center',
        markup: true,
        left: 10,
        right: 10,
        bottom: 18,
        untouchable: true,
      }),
    ),
);

/**
 * The list selects nothing by itself, so a cell's frame follows only that cell's own IsSelected
 * page. Cells 214 high fit in the list's 230.
 */
export const TeamTreasureDemandWnd = component(
  'u0p3q0',
  {
    isDemand: pages('lacking', 'complete'),
    comWindow: CommonWindow,
    desStr: text,
    list: list(DemandAwardCell),
    btn: ButtonBig,
  },
  (m) =>
    dialog(
      { frame: m.comWindow },
      m.desStr({ lines: 3, at: 'center', middle: true }),
      m.list({ h: 230, layout: 'flow', gap: 14, rowsAt: 'center', selection: 'none' }),
      actions(m.btn({ w: 280 })),
    ),
);
