// Presents a new piece of equipment with all that it adds.
import {
  COLOR,
  column,
  component,
  drawing,
  FILL,
  loader,
  mask,
  movie,
  pages,
  picture,
  place,
  row,
  stack,
  text,
} from '../form';
import { EquipAttribLine } from './attributeRows';
import { ButtonBig } from './buttons';
import { ComItemIcon } from './itemIcons';

/**
 * HasSkill has a third page for a skill that is not known yet. Both 'yes' and 'unknown' show
 * txtTitle3 and txtSkillTip, so the layout is the same for them and the text itself has to tell
 * the difference. On 'no' the two are hidden.
 */
export const ComEquipGetNewPanel = component(
  'csum14ypg',
  {
    HasSkill: pages('no', 'yes', 'unknown'),
    maskObj: mask,
    btnOK: ButtonBig,
    loadArmature: place,
    titleIcon: loader,
    itemIcon: ComItemIcon,
    txtTitle1: text,
    baseAttrib_1: EquipAttribLine,
    baseAttrib_2: EquipAttribLine,
    baseAttrib_3: EquipAttribLine,
    txtTitle2: text,
    exAttrib_1: EquipAttribLine,
    exAttrib_2: EquipAttribLine,
    exAttrib_3: EquipAttribLine,
    exAttrib_4: EquipAttribLine,
    txtTitle3: text,
    txtSkillTip: text,
    txtPValue: text,
    txtFight: text,
    playTeXiao: movie,
  },
  (m) => {
    // The sheet reaches from 430 to 1070 on the stage. The three base lines and the four extra
    // ones have no condition here, so a piece with fewer attributes needs the spare lines handled
    // by whoever fills them. txtFight is set to the right and txtPValue follows it, so the label
    // and its number meet with a gap of 10 between them.
    const sheet = stack(
      { left: 50, right: 50, top: 430, h: 640 },
      picture('CommonRes/sheet')(FILL),
      column(
        { ...FILL, left: 36, right: 36, top: 26, bottom: 26, gap: 4 },
        row(
          { gap: 10, justify: 'center' },
          m.txtFight({ style: 'heading', at: 'right', grow: true }),
          m.txtPValue({ style: 'heading', color: COLOR.jade, grow: true }),
        ),
        m.txtTitle1({ style: 'heading', size: 24 }),
        m.baseAttrib_1,
        m.baseAttrib_2,
        m.baseAttrib_3,
        m.txtTitle2({ style: 'heading', size: 24 }),
        m.exAttrib_1,
        m.exAttrib_2,
        m.exAttrib_3,
        m.exAttrib_4,
        m.txtTitle3({ style: 'heading', size: 24, show: m.HasSkill('yes', 'unknown') }),
        m.txtSkillTip({ lines: 2, grow: true, show: m.HasSkill('yes', 'unknown') }),
      ),
    );
    // The mask comes first and so lies behind everything else. The drawing over it is fully
    // transparent and untouchable. Only the sheet unfolds, within 220, while the item, the title
    // picture and the button are in place from the start. As nothing but scaleY is moved, the
    // sheet keeps its width of 650 throughout.
    return stack(
      { w: 750, h: 1334 },
      m.maskObj({ fillAlpha: 0.85 }),
      drawing({ ...FILL, fill: 0, fillAlpha: 0, untouchable: true }),
      m.loadArmature({ top: 290, w: 10, h: 10 }),
      m.titleIcon({ w: 420, h: 100, top: 90 }),
      m.itemIcon({ top: 180, scale: 1.5 }),
      sheet,
      m.btnOK({ bottom: 110 }),
      m.playTeXiao(
        { box: sheet, property: 'scaleY', at: 0, lasts: 220, from: 0.1, to: 1, ease: 'cubicOut' },
        { at: 300 },
      ),
    );
  },
);
