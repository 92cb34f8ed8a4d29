// Chooses the three heroes who watch over the camp.
import { ButtonBig, ComHeroIcon, CommonWindow } from '../CommonRes';
import {
  actions,
  column,
  component,
  dialog,
  list,
  listPanel,
  loader,
  mask,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * One hero cell serves two lists in the window below: the few who are chosen in a row on top, and
 * all who can be picked in a grid. The mark of isChoose is drawn last and so lies over the hero.
 * Ground and value at the foot share a middle line, 19 above the lower edge: 2 plus half of 34,
 * and 4 plus half of 30.
 */
export const ExpeditionChooseHeroCell = component(
  '8nan1x',
  { isChoose: pages('no', 'yes'), heroIcon: ComHeroIcon, valueBg: loader, jianJunValue: text },
  (m) =>
    // The cross that removes him looks out over his picture.
    stack(
      { w: 174, h: 262 },
      m.heroIcon({ top: 10 }),
      m.valueBg({ w: 140, h: 34, bottom: 2, url: 'ui://CommonRes/dark', fill: 'none' }),
      m.jianJunValue({ style: 'number', at: 'center', w: 130, bottom: 4, h: 30 }),
      picture('CommonRes/checkOn')({ w: 56, h: 56, top: 72, show: m.isChoose('yes') }),
    ),
);

/**
 * The upper list is 530 wide because three cells of 174 and two gaps of 4 make just that; a fourth
 * cell would have to be scrolled to. The grid keeps the same cell and gap in three columns, so
 * both lists change together when the cell's width does. The grid's column grows and takes the
 * height the fixed parts leave.
 */
export const ExpeditionChooseHeroWnd = component(
  '8nan1v',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    heroList: list(ExpeditionChooseHeroCell),
    desStr_1: text,
    desStr_2: text,
    desStr_3: text,
    qdBtn: ButtonBig,
    powerStr: text,
    chooseList: list(ExpeditionChooseHeroCell),
  },
  (m) =>
    dialog(
      { h: 1204, frame: m.comWindow, behind: m.bgMask },
      m.desStr_1({ style: 'heading', size: 26, at: 'center' }),
      m.chooseList({
        w: 530,
        h: 272,
        align: 'center',
        layout: 'row',
        gap: 4,
        selection: 'none',
        scroll: 'x',
      }),
      row(
        { gap: 12, justify: 'center' },
        m.desStr_2({ style: 'heading', w: 220, at: 'right' }),
        m.powerStr({ style: 'number', size: 30, w: 220 }),
      ),
      m.desStr_3({ style: 'small' }),
      column(
        { grow: true },
        listPanel(m.heroList, { layout: 'grid', columns: 3, gap: 4, rowGap: 2, selection: 'none' }),
      ),
      actions(m.qdBtn({ purpose: 'yes' })),
    ),
);
