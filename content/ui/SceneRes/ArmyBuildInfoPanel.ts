// A camp: the troops that it makes, its supplies, and what fills them sooner.
import {
  ButtonBig,
  ComCostIcon,
  ComItemIcon,
  CommGreenBar,
  CommonWindow,
  EMoneyButton,
  speedUps,
} from '../CommonRes';
import { column, component, dialog, group, list, mask, pages, picture, place, row, text } from '../form';
import { attributes, ComFastUsee, stage } from './shared';

/**
 * Sets the camp's present troop beside the next one, each with a name and six attributes, above
 * the supply bar and the means to fill it. IsMax 'yes' takes away the whole next column. IsFull
 * 'yes' takes away txtInfo_3 and the column with the speed-up items, comFast and btnFast, while
 * the bar, txtRTime and btnOK stay on either page. ShowTipButton is handed to speedUps as a
 * condition. The paired arrays only group the names: attributes receives them flat, in the order 1
 * to 6. The three columns take 160, 205 and 205, which with two gaps of 16 makes 602.
 */
export const ArmyBuildInfoPanel = component(
  'telxfw',
  {
    IsMax: pages('no', 'yes'),
    IsFull: pages('no', 'yes'),
    ShowTipButton: pages('no', 'yes'),
    bgMask: mask,
    comPanel: CommonWindow,
    comArmCount: CommGreenBar,
    lstSpeedItem: list(ComItemIcon),
    btnFast: EMoneyButton,
    iconCost: ComCostIcon,
    btnOK: ButtonBig,
    comArmy: place,
    txtCost: text,
    txtInfo_1: text,
    txtInfo_2: text,
    txtInfo_3: text,
    txtInfo_4: text,
    txtInfo_5: text,
    txtArmyName: text,
    txtCurAttrib1: text,
    txtCurAttrib2: text,
    txtCurAttrib3: text,
    txtCurAttrib4: text,
    txtCurAttrib5: text,
    txtCurAttrib6: text,
    groupCurrent: group,
    txtNextArmyName: text,
    txtNextAttrib1: text,
    txtNextAttrib2: text,
    txtNextAttrib3: text,
    txtNextAttrib4: text,
    txtNextAttrib5: text,
    txtNextAttrib6: text,
    titleStr: text,
    txtRTime: text,
    comFast: ComFastUsee,
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: m.bgMask, gap: 10 },
      row(
        { gap: 16 },
        column(
          { gap: 6 },
          stage(m.comArmy, 160),
          row(
            { gap: 6, w: 160, justify: 'center' },
            m.txtInfo_1({ style: 'small', w: 62 }),
            m.iconCost({ w: 32, h: 32 }),
            m.txtCost({ size: 22, w: 52 }),
          ),
        ),
        m.groupCurrent(
          column(
            { w: 205, gap: 4 },
            m.txtInfo_4({ style: 'small' }),
            m.txtArmyName({ style: 'heading', size: 23 }),
            attributes(
              ...[m.txtCurAttrib1, m.txtCurAttrib2, m.txtCurAttrib3],
              ...[m.txtCurAttrib4, m.txtCurAttrib5, m.txtCurAttrib6],
            ),
          ),
        ),
        column(
          { w: 205, gap: 4, show: m.IsMax('no') },
          m.txtInfo_5({ style: 'small' }),
          m.txtNextArmyName({ style: 'heading', size: 23 }),
          attributes(
            ...[m.txtNextAttrib1, m.txtNextAttrib2, m.txtNextAttrib3],
            ...[m.txtNextAttrib4, m.txtNextAttrib5, m.txtNextAttrib6],
          ),
        ),
      ),
      picture('CommonRes/divider'),
      row(
        { gap: 10 },
        m.txtInfo_2({ style: 'heading', size: 24, grow: true }),
        m.titleStr({ style: 'number', at: 'right', w: 220 }),
      ),
      m.comArmCount({ h: 36, align: 'fill' }),
      row(
        { gap: 10 },
        m.txtInfo_3({ style: 'small', size: 22, grow: true, show: m.IsFull('no') }),
        m.txtRTime({ style: 'heading', size: 24, at: 'right', w: 260 }),
      ),
      column(
        { gap: 12, show: m.IsFull('no') },
        speedUps(m.lstSpeedItem, m.comFast, m.ShowTipButton('yes')),
        m.btnFast({ align: 'center' }),
      ),
      m.btnOK({ align: 'center' }),
    ),
);
