// Gifts for who subscribes to reminders, and for who follows the game's account.
import { ButtonBig, ButtonSmall, ComAwardIcon } from '../CommonRes';
import { column, component, FILL, GAP, loader, pages, picture, row, sheetPage, stack, text } from '../form';
import { poster } from './poster';

export const SubscribeCell = component(
  'u9suoe',
  {
    cellType: pages('reminders', 'account'),
    loadBg: loader,
    loadTitle: loader,
    timeStr: text,
    desStr: text,
    copyStr: text,
    itemCell_0: ComAwardIcon,
    itemCell_4: ComAwardIcon,
    itemCell_3: ComAwardIcon,
    itemCell_2: ComAwardIcon,
    itemCell_1: ComAwardIcon,
    getBtn: ButtonBig,
    copyBtn: ButtonSmall,
  },
  (m) =>
    sheetPage(
      poster({ picture: m.loadBg, sign: m.loadTitle, h: 300 }, m.timeStr({ style: 'light' })),
      stack(
        { grow: true },
        picture('CommonRes/sheet')(FILL),
        column(
          { ...FILL, left: 30, right: 30, top: 30, bottom: 36, gap: GAP.far, justify: 'between' },
          m.desStr({ style: 'heading', lines: 2, at: 'center', middle: true }),
          row(
            { h: 140, gap: GAP.far, justify: 'center' },
            m.itemCell_0,
            m.itemCell_1,
            m.itemCell_2,
            m.itemCell_3,
            m.itemCell_4,
          ),
          row(
            { h: 68, gap: GAP.near, justify: 'center' },
            m.copyStr({ w: 360, at: 'right' }),
            m.copyBtn({ w: 150 }),
          ),
          m.getBtn({ w: 280, align: 'center', purpose: 'main' }),
        ),
      ),
    ),
);
