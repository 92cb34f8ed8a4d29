// Takes apart all equipment of some qualities.
import { ButtonBig, CheckButton_2, CommonWindow } from '../CommonRes';
import { actions, component, dialog, FILL, mask, pages, picture, row, stack, text } from '../form';

/**
 * Offers up to four lines with a tick, and a button that confirms them. A line is tapped as a
 * whole: its tick is untouchable, and a fully transparent mask lies last, over the text and the
 * tick.
 */
export const EquipSplitLine = component(
  'lhvs1e',
  { bgMask: mask, btnCheck: CheckButton_2, txtInfo: text },
  (m) =>
    stack(
      { w: 600, h: 84 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 24, right: 14 },
        m.txtInfo({ style: 'heading', size: 24, grow: true }),
        m.btnCheck({ untouchable: true }),
      ),
      m.bgMask({ fillAlpha: 0 }),
    ),
);

export const BagEquipSplitAllPanel = component(
  'lhvs1d',
  {
    QualityCount: pages(5),
    bgMask: mask,
    comWindow: CommonWindow,
    qLine_1: EquipSplitLine,
    qLine_2: EquipSplitLine,
    qLine_3: EquipSplitLine,
    qLine_4: EquipSplitLine,
    btnOK: ButtonBig,
    txtTip: text,
    txtDesc: text,
  },
  (m) =>
    dialog(
      { frame: m.comWindow, behind: m.bgMask },
      m.txtDesc({ lines: 2 }),
      m.qLine_1({ align: 'fill', show: m.QualityCount(1, 2, 3, 4) }),
      m.qLine_2({ align: 'fill', show: m.QualityCount(2, 3, 4) }),
      m.qLine_3({ align: 'fill', show: m.QualityCount(3, 4) }),
      m.qLine_4({ align: 'fill', show: m.QualityCount(4) }),
      m.txtTip({ style: 'small', lines: 2, at: 'center' }),
      actions(m.btnOK({ purpose: 'danger' })),
    ),
);
