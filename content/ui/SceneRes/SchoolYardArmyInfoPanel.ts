// What a kind of troops can do.
import { ButtonBig, ComCostIcon, CommonWindow } from '../CommonRes';
import { column, component, dialog, mask, picture, place, row, text } from '../form';
import { attributes, stage } from './shared';

/**
 * Sets two columns over a centred button: the troops on a stage with their cost and strength at
 * the left, six attributes at the right. The cost and strength rows have the same widths, 32 + 8 +
 * 100 = 140 centred in 210, so their icons stand exactly under each other. The attributes go in by
 * number, first to sixth, and that order decides where each text lands.
 */
export const SchoolYardArmyInfoPanel = component(
  'k6di70',
  {
    comPanel: CommonWindow,
    comArmy: place,
    iconCost: ComCostIcon,
    txtCost: text,
    txtFight: text,
    txtCurAttrib1: text,
    txtCurAttrib2: text,
    txtCurAttrib3: text,
    txtCurAttrib4: text,
    txtCurAttrib5: text,
    txtCurAttrib6: text,
    btnOK: ButtonBig,
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: mask(), gap: 20 },
      row(
        { gap: 30 },
        column(
          { gap: 10 },
          stage(m.comArmy, 210),
          row({ gap: 8, w: 210, justify: 'center' }, m.iconCost({ w: 32, h: 32 }), m.txtCost({ w: 100 })),
          row(
            { gap: 8, w: 210, justify: 'center' },
            picture('CommonRes/type1')({ w: 32, h: 32 }),
            m.txtFight({ style: 'heading', size: 24, w: 100 }),
          ),
        ),
        column(
          { w: 320, justify: 'center' },
          attributes(
            ...[m.txtCurAttrib1, m.txtCurAttrib2, m.txtCurAttrib3],
            ...[m.txtCurAttrib4, m.txtCurAttrib5, m.txtCurAttrib6],
          ),
        ),
      ),
      m.btnOK({ align: 'center' }),
    ),
);
