// RoleInfoSetWnd: ways to sound, display and account.
import { CommonWindow } from '../CommonRes';
import {
  button,
  component,
  dialog,
  FILL,
  list,
  loader,
  mask,
  pages,
  picture,
  row,
  spare,
  stack,
  text,
} from '../form';

/**
 * Lists the kinds of settings as wide rows, each with a label and an arrow. The layout looks the
 * same on all four pages of btnType, so a row is told apart by the label that code gives it.
 */
export const RoleInfoSetCell = button(
  'k6nty',
  { btnType: pages('sound', 'display', 'account', 'others'), funIcon: spare(loader), iconLabel: text },
  (m) =>
    stack(
      { w: 590, h: 92 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 28, right: 20, gap: 16 },
        m.iconLabel({ style: 'heading', grow: true, w: 300 }),
        picture('CommonRes/arrow')({ w: 40, h: 40 }),
      ),
    ),
);

/**
 * The list grows into a fixed height of 460; four rows with their gaps need 404.
 */
export const RoleInfoSetWnd = component(
  'kmcv04',
  { bgMask: mask, titleBg: CommonWindow, numList: list(RoleInfoSetCell) },
  (m) => dialog({ frame: m.titleBg, behind: m.bgMask, h: 460 }, m.numList({ grow: true, gap: 12 })),
);
