// What a dark fortress gives to those who hold it, stage by stage.
import { CMTitleLabel, ComAwardIcon, CommGreenBar, CommonWindow } from '../CommonRes';
import {
  component,
  dialog,
  type ListOptions,
  list,
  loader,
  mask,
  type Part,
  type Piece,
  pages,
  row,
  text,
} from '../form';

/**
 * Takes a list member that hasn't been placed yet and places it, so the three reward rows keep the
 * same height and gap.
 */
const spoils = (rewards: Piece<ListOptions>): Part =>
  rewards({ h: 162, layout: 'row', gap: 18, selection: 'none' });

/**
 * Despite its name, hideTime shows the progress row on 'held' and leaves it out on 'untouched'.
 * The numbers of the texts don't follow the reading order: desStr_2 stands beside the picture, 3
 * and 4 share the next line, 5 follows, and desStr comes last, as the label of the bar. desStr_4
 * alone accepts markup. loadBg is kept as a hidden 2 by 2 piece.
 */
export const WorldDarkFortressEarningsPanel = component(
  'mj7ue1',
  {
    hideTime: pages('untouched', 'held'),
    bgMask: mask,
    comPanel: CommonWindow,
    titleCell_1: CMTitleLabel,
    titleCell_2: CMTitleLabel,
    titleCell_3: CMTitleLabel,
    comProgressBar: CommGreenBar,
    list_1: list(ComAwardIcon),
    list_2: list(ComAwardIcon),
    list_3: list(ComAwardIcon),
    desStr: text,
    desStr_2: text,
    desStr_3: text,
    desStr_4: text,
    desStr_5: text,
    loadBg: loader,
    loadIcon: loader,
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: m.bgMask, gap: 10 },
      row(
        { gap: 16, h: 132 },
        m.loadIcon({ w: 170, h: 132 }),
        m.desStr_2({ style: 'body', size: 22, lines: 5, grow: true }),
      ),
      row(
        { h: 30, gap: 12 },
        m.desStr_3({ style: 'small', grow: true }),
        m.desStr_4({ style: 'small', w: 200, markup: true, at: 'right' }),
      ),
      m.desStr_5({ style: 'small', h: 28 }),
      row(
        { h: 36, gap: 12, show: m.hideTime('held') },
        m.desStr({ style: 'small', w: 130 }),
        m.comProgressBar({ h: 34, grow: true }),
      ),
      m.titleCell_1({ align: 'center' }),
      spoils(m.list_1),
      m.titleCell_2({ align: 'center' }),
      spoils(m.list_2),
      m.titleCell_3({ align: 'center' }),
      spoils(m.list_3),
      m.loadBg({ w: 2, h: 2, hidden: true }),
    ),
);
