// Makes trouble for the emperor: alone, or together with others until it stops his decrees.
import {
  BtnCostIcon_2,
  ButtonBig,
  CMTitleLabel,
  CommGreenBar,
  CommonWindow,
  EMoneyButton,
} from '../CommonRes';
import {
  actions,
  column,
  component,
  dialog,
  FILL,
  GAP,
  list,
  listPanel,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';
import { EmperorResSmall, EmperorSkillIcon } from './shared';

/**
 * Shows ways to make trouble, with a cost button on the right of a cell. The showProgressBar page
 * picks the look: 'together' brings up the bar and costBtn, 'alone' only costBtn_2, and both
 * buttons share one 180 wide place. The window uses this cell twice, once by itself as
 * makeTroubleCell and again for the list entries, so a change here shows in both. The icon is a
 * button in its own right, and is made untouchable so that it doesn't take the touch.
 */
export const EmperorMakeTroubleCell = component(
  'h04y5b',
  {
    showProgressBar: pages('alone', 'together'),
    costBtn: BtnCostIcon_2,
    costBtn_2: EMoneyButton,
    desStr: text,
    nameStr: text,
    progressBar: CommGreenBar,
    skillIcon: EmperorSkillIcon,
  },
  (m) =>
    stack(
      { w: 640, h: 138 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 14, right: 14, gap: GAP.near },
        m.skillIcon({ untouchable: true }),
        {
          ...column(
            { grow: true, gap: 2, justify: 'center' },
            m.nameStr({ style: 'heading', size: 24 }),
            m.desStr({ style: 'small', lines: 2, middle: true, h: 56 }),
            m.progressBar({ h: 28, show: m.showProgressBar('together') }),
          ),
          closes: true,
        },
        stack(
          { w: 180, h: 76 },
          m.costBtn({ w: 180, show: m.showProgressBar('together') }),
          m.costBtn_2({ w: 180, show: m.showProgressBar('alone') }),
        ),
      ),
    ),
);

/**
 * The top row holds two pairs of label and amount. The labels grow and are set to the right, so
 * their text ends close to the 150 wide amount that follows. makeTroubleCell has its own
 * showProgressBar page, which the list entries don't share.
 */
export const EmperorMakeTroubleWnd = component(
  'n12ad5',
  {
    allMoneyStr: text,
    btnOK: ButtonBig,
    comPanel: CommonWindow,
    costCell_0: EmperorResSmall,
    costCell_1: EmperorResSmall,
    list: list(EmperorMakeTroubleCell),
    makeTroubleCell: EmperorMakeTroubleCell,
    myMoneyStr: text,
    titleCell: CMTitleLabel,
  },
  (m) =>
    dialog(
      { h: 1000, w: 740, frame: m.comPanel },
      row(
        { h: 44, gap: GAP.tight },
        m.allMoneyStr({ style: 'small', at: 'right', grow: true }),
        m.costCell_0,
        m.myMoneyStr({ style: 'small', at: 'right', grow: true }),
        m.costCell_1,
      ),
      m.makeTroubleCell({ align: 'center' }),
      m.titleCell({ align: 'center' }),
      listPanel(m.list, { left: 4, right: 4 }),
      actions(m.btnOK),
    ),
);
