// Donations to a building of the alliance: what it looks like, how far it is, and what a member can give.
import { ButtonSmall, CommGreenBar, CommonWindow } from '../CommonRes';
import {
  type Box,
  column,
  component,
  dialog,
  FILL,
  GAP,
  loader,
  mask,
  type Part,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * Lays out a dialog with a card for the building on top, then a line of text, two ways to give
 * side by side, and a last line with a number. The same helper builds both ways, an icon and its
 * price over a button, so they keep one shape. The page hasArea decides whether the card shows its
 * area line; the rest of the dialog doesn't depend on it.
 */
const gives = (icon: Part, cost: Part, button: Part): Box =>
  column(
    { grow: true, gap: GAP.tight },
    row({ gap: GAP.tight, h: 40, justify: 'center' }, icon, cost),
    button,
  );

/**
 * The suffixes of one offer don't match: loadExpIcon_1, txtGold and donationBtn_2 belong together,
 * and loadExpIcon, txtCash and donationBtn form the other. Code that fills prices or handles
 * presses has to keep to these sets.
 */
export const UnionDonationWnd = component(
  'ipys2b',
  {
    hasArea: pages('no', 'yes'),
    bgMask: mask,
    comWindow: CommonWindow,
    donationBtn: ButtonSmall,
    donationBtn_2: ButtonSmall,
    loadExpIcon: loader,
    loadBuildIcon: loader,
    loadExpIcon_1: loader,
    txtCash: text,
    txtGold: text,
    desStr_0: text,
    lvStr: text,
    getValue: text,
    numStr: text,
    areaStr: text,
    probar: CommGreenBar,
  },
  (m) => {
    // A fixed width for both prices keeps icon and price at the same place in each column, however
    // many digits a price has.
    const price = { style: 'heading', size: 24, w: 90 } as const;
    // The two columns grow to share the row, while their buttons stay 200 wide and are centred, so
    // a wider dialog moves the buttons apart without stretching them.
    return dialog(
      { frame: m.comWindow, behind: m.bgMask },
      stack(
        { h: 190 },
        picture('CommonRes/row')(FILL),
        row(
          { ...FILL, left: 20, right: 20, gap: GAP.near },
          m.loadBuildIcon({ w: 200, h: 150 }),
          column(
            { grow: true, gap: GAP.tight, justify: 'center' },
            m.lvStr({ style: 'heading' }),
            m.areaStr({ style: 'small', show: m.hasArea('yes') }),
            m.probar({ h: 34 }),
            m.getValue({ style: 'small' }),
          ),
        ),
      ),
      m.desStr_0({ style: 'body', lines: 2, middle: true, at: 'center' }),
      row(
        { gap: GAP.near, h: 112 },
        gives(
          m.loadExpIcon({ w: 38, h: 38 }),
          m.txtCash(price),
          m.donationBtn({ w: 200, align: 'center', purpose: 'pay' }),
        ),
        gives(
          m.loadExpIcon_1({ w: 38, h: 38 }),
          m.txtGold(price),
          m.donationBtn_2({ w: 200, align: 'center', purpose: 'main' }),
        ),
      ),
      m.numStr({ style: 'small', at: 'center' }),
    );
  },
);
