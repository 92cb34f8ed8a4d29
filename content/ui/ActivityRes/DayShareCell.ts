// A gift for sharing the game.
import { BtnShare_2 } from '../CommonRes';
import { column, component, FILL, GAP, loader, picture, SCENE, sheetPage, stack, text } from '../form';

/**
 * Lays a scene over a night panel, inset by 10 on each side so that the panel's edge stays visible
 * as a frame. The three texts are stacked from 50 below the top and the button is placed from the
 * bottom.
 */
export const DayShareCell = component(
  'bfs2by',
  { loadBg: loader, desStr_1: text, desStr_2: text, moneyValue: text, getBtn: BtnShare_2 },
  (m) =>
    sheetPage(
      stack(
        { grow: true },
        picture('CommonRes/nightPanel')(FILL),
        m.loadBg({ ...FILL, left: 10, right: 10, top: 10, bottom: 10, ...SCENE }),
        column(
          { left: 40, right: 40, top: 50, gap: GAP.near },
          m.desStr_1({ style: 'title', size: 38, at: 'center' }),
          m.desStr_2({ style: 'number', size: 28, at: 'center' }),
          m.moneyValue({ style: 'number', size: 60, at: 'center' }),
        ),
        m.getBtn({ w: 300, h: 84, bottom: 60 }),
      ),
    ),
);
