// Gives medals to the treasury, or to the policy that is being funded.
import { ButtonSmall, ComCostIcon, CommonWindow, EMoneyButton } from '../CommonRes';
import { actions, component, dialog, FILL, GAP, loader, picture, row, stack, text } from '../form';

/**
 * Shows a dialog with a picture on top, two rows of 84 and a pair of buttons. The upper row sets a
 * small picture and a heading beside allMoney, and the lower one sets myMoneyDes and a jump button
 * beside myMoney. Both rows end in a 40 wide icon and a 150 wide amount, so the two amounts stand
 * one under the other; change those widths in both rows. The growing text takes the width that is
 * left.
 */
export const EmperorDonateWnd = component(
  'xn539n',
  {
    allMoney: text,
    comPanel: CommonWindow,
    costCell: ComCostIcon,
    costCell_2: ComCostIcon,
    desStr: text,
    jumpBtn: ButtonSmall,
    loadBox: loader,
    loadIcon: loader,
    myMoney: text,
    myMoneyDes: text,
    oneDonationBtn: EMoneyButton,
    tenDonationBtn: EMoneyButton,
  },
  (m) =>
    dialog(
      { frame: m.comPanel },
      stack({ h: 230 }, m.loadIcon({ ...FILL, fill: 'width' })),
      stack(
        { h: 84 },
        picture('CommonRes/row')(FILL),
        row(
          { ...FILL, left: 18, right: 18, gap: GAP.near },
          m.loadBox({ w: 52, h: 52 }),
          m.desStr({ style: 'heading', size: 24, grow: true }),
          m.costCell({ w: 40, h: 40 }),
          m.allMoney({ style: 'heading', size: 26, w: 150 }),
        ),
      ),
      stack(
        { h: 84 },
        picture('CommonRes/row')(FILL),
        row(
          { ...FILL, left: 18, right: 18, gap: GAP.near },
          m.myMoneyDes({ style: 'heading', size: 24, grow: true }),
          m.jumpBtn({ w: 160, h: 60, title: '@21437' }),
          m.costCell_2({ w: 40, h: 40 }),
          m.myMoney({ style: 'heading', size: 26, w: 150 }),
        ),
      ),
      actions(m.oneDonationBtn({ w: 250 }), m.tenDonationBtn({ w: 250 })),
    ),
);
