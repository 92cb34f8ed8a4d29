// What would make the player stronger, with a way to each; also the warning before a battle against a stronger enemy.
import { ButtonBig, ButtonSmall, CommonWindow, ComText } from '../CommonRes';
import {
  actions,
  column,
  component,
  dialog,
  FILL,
  GAP,
  list,
  listPanel,
  loader,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * `IsLocked` picks one of two small texts: `txtTimes` while open, the red `txtDesc` while locked.
 * `btnJump` follows no state, so it stays on a locked cell too. Of the 574 width, 36 go to the
 * margins, 88 to the picture and 140 to the button; the column of words gets the remaining 310
 * less two gaps.
 */
export const HelpCell = component(
  'en03ta',
  {
    IsLocked: pages('open', 'locked'),
    imgLoader: loader,
    comText: ComText,
    txtDesc: text,
    txtTimes: text,
    btnJump: ButtonSmall,
  },
  (m) =>
    stack(
      { w: 574, h: 136 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 18, right: 18, top: 6, bottom: 12, gap: GAP.near },
        m.imgLoader({ w: 88, h: 88 }),
        column(
          { grow: true, gap: GAP.tight, justify: 'center', closes: true },
          m.comText({ h: 60, align: 'fill' }),
          m.txtTimes({ style: 'small', show: m.IsLocked('open') }),
          m.txtDesc({ style: 'small', color: 0xa32a19, show: m.IsLocked('locked') }),
        ),
        m.btnJump({ w: 140 }),
      ),
    ),
);

/**
 * One window serves two uses. `list` shows `desStr`, the cells and `cancelBtn`; `warning` adds the
 * heading `desStr_2` above them and `goFightBtn` beside the first button. The two buttons are of
 * different kinds, so both are given 220 by 76 to stand as a pair.
 */
export const HelpWnd = component(
  'to8bdz',
  {
    uiType: pages('list', 'warning'),
    comPanel: CommonWindow,
    desStr: text,
    desStr_2: text,
    lstCells: list(HelpCell),
    cancelBtn: ButtonBig,
    goFightBtn: ButtonSmall,
  },
  (m) =>
    dialog(
      { h: 1080, frame: m.comPanel },
      column(
        { closes: true, gap: GAP.tight },
        m.desStr_2({ style: 'heading', lines: 2, at: 'center', middle: true, show: m.uiType('warning') }),
        m.desStr({ at: 'center' }),
      ),
      listPanel(m.lstCells, { selection: 'none' }),
      actions(
        m.cancelBtn({ w: 220, h: 76, purpose: 'other' }),
        m.goFightBtn({ w: 220, h: 76, purpose: 'danger', show: m.uiType('warning') }),
      ),
    ),
);
