// HUDBuffPanel: everything that strengthens the player, and for how long.
import { CommonWindow } from '../CommonRes';
import { component, dialog, FILL, list, mask, pages, picture, stack, text } from '../form';

/**
 * Lists effects and their remaining time in a dialog, with headings between them. One component
 * serves both kinds of line: on the heading page only the ribbon and the title show, on the others
 * the effect and its time. Dark differs from light just by a faint shade.
 */
export const HUDBuffLine = component(
  'b0vb1r4',
  { Type: pages('heading', 'light', 'dark'), txtTitle: text, txtBuffInfo: text, txtLastTime: text },
  (m) =>
    stack(
      { w: 600, h: 50 },
      picture('CommonRes/ribbon')({ ...FILL, show: m.Type('heading') }),
      picture('CommonRes/shade')({ ...FILL, alpha: 0.25, show: m.Type('dark') }),
      m.txtTitle({ style: 'number', at: 'center', ...FILL, left: 60, right: 60, show: m.Type('heading') }),
      m.txtBuffInfo({ style: 'body', left: 16, right: 190, h: 50, show: m.Type('light', 'dark') }),
      m.txtLastTime({ style: 'small', at: 'right', w: 170, right: 16, h: 50, show: m.Type('light', 'dark') }),
    ),
);

/**
 * The list is the only content and grows to fill the fixed height.
 */
export const HUDBuffPanel = component(
  'b0vb1r3',
  { bgMask: mask, comPanel: CommonWindow, lstBuff: list(HUDBuffLine) },
  (m) => dialog({ h: 860, frame: m.comPanel, behind: m.bgMask }, m.lstBuff({ grow: true, gap: 2 })),
);
