// What the team's box brings, and how much more with each member.
import { ComDesCell, ComItemIcon, CommonWindow, RuleButton } from '../CommonRes';
import { awardShelf } from '../CommonRes/ComCheckAwardWnd';
import { component, dialog, FILL, GAP, list, mask, pages, row, stack, text } from '../form';

/**
 * Lays a dialog 720 high on a screen of 750 by 1334, with a text beside tipBtn and a shelf of
 * awards under both. A second mask and a description come after the dialog in the stack, so they
 * lie over it. Both hang on the page `on` of checkIcon, so they appear and go together; the layout
 * only reads that page and doesn't turn it.
 */
export const TeamTaskCheckAwardWnd = component(
  'sqqnnn',
  {
    checkIcon: pages('off', 'on'),
    bgMask: mask,
    comWindow: CommonWindow,
    list: list(ComItemIcon),
    jiaChengStr: text,
    tipBtn: RuleButton,
    tipBgMask: mask,
    checkDesIR: ComDesCell,
  },
  (m) =>
    stack(
      { w: 750, h: 1334 },
      dialog(
        { h: 720, frame: m.comWindow, behind: m.bgMask },
        row(
          { gap: GAP.near, justify: 'center' },
          m.jiaChengStr({ style: 'heading', size: 26, w: 420 }),
          m.tipBtn,
        ),
        awardShelf(m.list),
      ),
      m.tipBgMask({ ...FILL, show: m.checkIcon('on') }),
      m.checkDesIR({ show: m.checkIcon('on') }),
    ),
);
