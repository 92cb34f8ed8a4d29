// Points of the hunt become food for the divine beasts.
import { ButtonBig, CommonWindow } from '../CommonRes';
import {
  actions,
  type Box,
  component,
  dialog,
  FILL,
  GAP,
  loader,
  mask,
  type Part,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * Shows the exchange as two headed blocks of two rows each, one row for the score and one for the
 * food. Every row comes from the same helper, which puts a name on the left and whatever values
 * follow it on the right over a common background. The window then adds the cost and the button
 * that asks for the exchange; no sums are worked out here.
 */
const line = (name: Part, ...value: Part[]): Box =>
  stack(
    { h: 68 },
    picture('CommonRes/row')(FILL),
    row({ ...FILL, left: 22, right: 22, bottom: 6, gap: GAP.tight }, name, ...value),
  );

export const HuntingExchangePanel = component(
  'infkik',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    imgFood1: loader,
    imgFood2: loader,
    txtInfo_1: text,
    txtInfo_2: text,
    txtInfo_3: text,
    txtInfo_4: text,
    txtInfo_5: text,
    txtInfo_6: text,
    txtTotalScore: text,
    txtTotalFood: text,
    txtLastScore: text,
    txtExchanged: text,
    txtCost: text,
    btnExchange: ButtonBig,
  },
  (m) => {
    const name = { style: 'body', grow: true } as const;
    // The width of 140 is for a number standing alone. Beside a food picture of 44 it is cut to
    // 90, 134 together, so both kinds of row end in much the same column.
    const value = { style: 'heading', at: 'right', w: 140 } as const;
    const food = { w: 44, h: 44 } as const;
    return dialog(
      { frame: m.comWindow, behind: m.bgMask },
      m.txtInfo_1({ style: 'heading', size: 26 }),
      line(m.txtInfo_2(name), m.txtTotalScore(value)),
      line(m.txtInfo_3(name), m.imgFood1(food), m.txtTotalFood({ ...value, w: 90 })),
      m.txtInfo_4({ style: 'heading', size: 26 }),
      line(m.txtInfo_5(name), m.txtLastScore(value)),
      line(m.txtInfo_6(name), m.imgFood2(food), m.txtExchanged({ ...value, w: 90 })),
      m.txtCost({ style: 'small', at: 'center' }),
      actions(m.btnExchange({ purpose: 'main' })),
    );
  },
);
