// Common fragments become a hero's own.
import {
  BtnAdd,
  ButtonBig,
  ButtonSmall,
  CheckButton_2,
  ComItemIcon,
  CommonWindow,
  RoundButton,
} from '../CommonRes';
import {
  type Box,
  component,
  dialog,
  FILL,
  mask,
  type Part,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * The items are laid out in the opposite order to their declaration: `itemFragment` stands left of
 * the arrow and `itemExchange` right of it, so the arrow points from the one to the other.
 */
export const HeroFragmentExchangePanel = component(
  'b38e2y',
  {
    ExchangeModel: pages('free', 'filled'),
    UpgradeType: pages('star', 'step', 'lacks'),
    bgMask: mask,
    commonPanel: CommonWindow,
    itemExchange: ComItemIcon,
    itemFragment: ComItemIcon,
    btnExchange: ButtonBig,
    btnCheckRank: CheckButton_2,
    btnCheckStar: CheckButton_2,
    btnAdd: BtnAdd,
    btnDel: RoundButton,
    btnAddTen: ButtonSmall,
    btnAddMax: ButtonSmall,
    btnUpgrade: ButtonBig,
    txtCheckRank: text,
    txtCheckStar: text,
    txtValue: text,
    desStr: text,
  },
  (m) => {
    // Each box and its words make a row that grows, so the two pairs share the width evenly.
    const tick = (box: Part, words: Part): Box => row({ h: 64, gap: 10, grow: true }, box, words);
    // Both texts use these options. They start from a width of 160 and grow into what the box
    // leaves, with a second line for longer words.
    const words = {
      style: 'small',
      size: 22,
      lines: 2,
      middle: true,
      grow: true,
      w: 160,
      align: 'center',
    } as const;
    // From top to bottom: what is exchanged, a line of words, the amount, the two ticks, the two
    // buttons. In the row of the amount the field and the wide buttons take 120 + 110 + 130, and
    // the four gaps 40, so 400 are gone before `btnDel` and `btnAdd` are counted; widen one of
    // them only with that sum in mind. `bgMask` is handed to the dialog to lie behind it.
    return dialog(
      { frame: m.commonPanel, behind: m.bgMask },
      row(
        { h: 170, gap: 60, justify: 'center' },
        m.itemFragment({ align: 'start' }),
        picture('CommonRes/arrow')({ w: 56, h: 56, align: 'center' }),
        m.itemExchange({ align: 'start' }),
      ),
      m.desStr({ style: 'heading', size: 24, at: 'center' }),
      row(
        { h: 70, gap: 10, justify: 'center' },
        m.btnDel({ align: 'center' }),
        stack(
          { w: 120, h: 56, align: 'center' },
          picture('CommonRes/input')(FILL),
          m.txtValue({ style: 'heading', at: 'center', ...FILL }),
        ),
        m.btnAdd({ align: 'center' }),
        m.btnAddTen({ w: 110, align: 'center' }),
        m.btnAddMax({ w: 130, align: 'center' }),
      ),
      row(
        { h: 70, gap: 12 },
        tick(m.btnCheckRank, m.txtCheckRank(words)),
        tick(m.btnCheckStar, m.txtCheckStar(words)),
      ),
      row(
        { h: 84, gap: 30, justify: 'center' },
        m.btnExchange({ w: 250, purpose: 'main' }),
        m.btnUpgrade({ w: 250 }),
      ),
    );
  },
);
