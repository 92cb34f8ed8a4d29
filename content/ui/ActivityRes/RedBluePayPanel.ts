// Red tickets for money.
import { ButtonBig, CloseButton, ComAwardIcon } from '../CommonRes';
import {
  column,
  component,
  FILL,
  GAP,
  list,
  loader,
  mask,
  picture,
  SCENE,
  SCREEN,
  stack,
  text,
} from '../form';

export const RedBluePayPanel = component(
  'atjns6',
  {
    bgMask: mask,
    bgLoader: loader,
    imgBox: loader,
    imgTitle: loader,
    txtDesc: text,
    lstAwards: list(ComAwardIcon),
    btnBuy: ButtonBig,
    btnClose: CloseButton,
  },
  (m) =>
    stack(
      SCREEN,
      m.bgMask(FILL),
      stack(
        { w: 650, h: 720 },
        picture('CommonRes/panel')({ ...FILL, top: 24 }),
        stack(
          { left: 24, right: 24, top: 60, h: 300 },
          m.bgLoader({ ...FILL, ...SCENE }),
          m.imgBox({ left: 60, w: 170, h: 170 }),
        ),
        stack(
          { w: 420, h: 72, top: 0 },
          m.imgTitle(FILL),
          m.txtDesc({ style: 'title', size: 30, at: 'center', ...FILL, left: 24, right: 24 }),
        ),
        column(
          { left: 40, right: 40, top: 384, bottom: 40, gap: GAP.far },
          stack(
            { grow: true },
            picture('CommonRes/dark')(FILL),
            m.lstAwards({
              ...FILL,
              left: 16,
              right: 16,
              top: 20,
              layout: 'grid',
              columns: 4,
              gap: 36,
              rowsAt: 'center',
              selection: 'none',
            }),
          ),
          m.btnBuy({ w: 300, align: 'center' }),
        ),
        m.btnClose({ right: -8, top: 8 }),
      ),
    ),
);
