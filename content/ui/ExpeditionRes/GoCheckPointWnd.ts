// What a whole chapter brings, once all of its checkpoints are taken.
import { ButtonBig, ComItemIcon, CommonWindow } from '../CommonRes';
import { actions, component, dialog, FILL, list, loader, mask, picture, stack, text } from '../form';

/**
 * A dialog with a picture, two texts, a strip of items and one button to claim them. The strip
 * draws its dark ground first and the list over it. The list's insets of 16 stand after FILL and
 * replace its values there; put before it, they would be lost and the items would touch the edge.
 */
export const GoCheckPointWnd = component(
  'u15811',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    goBtn: ButtonBig,
    list: list(ComItemIcon),
    loadBg: loader,
    desStr_2: text,
    desStr: text,
  },
  (m) =>
    dialog(
      { frame: m.comWindow, behind: m.bgMask },
      m.loadBg({ w: 602, h: 230 }),
      m.desStr({ style: 'heading', at: 'center' }),
      m.desStr_2({ style: 'small', at: 'center', lines: 2, middle: true }),
      stack(
        { h: 136 },
        picture('CommonRes/dark')(FILL),
        m.list({
          ...FILL,
          left: 16,
          right: 16,
          top: 16,
          layout: 'row',
          gap: 14,
          rowsAt: 'center',
          selection: 'none',
        }),
      ),
      actions(m.goBtn({ purpose: 'claim' })),
    ),
);
