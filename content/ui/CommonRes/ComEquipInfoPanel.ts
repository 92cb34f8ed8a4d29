// All about a piece of equipment, and what can be done with it.
import { COLOR, column, component, dialog, FILL, mask, pages, picture, row, stack, text } from '../form';
import { EquipAttribLine } from './attributeRows';
import { ButtonSmall } from './buttons';
import { CommonWindow } from './frames';
import { ComItemIcon } from './itemIcons';

/**
 * Lays out a dialog for one piece of equipment, with three independent page sets choosing what it
 * shows. OpenType decides on the buttons: own and toWear show the bottom row with btnSplit and
 * btnLocked, own adds btnGoto and toWear adds btnEquip, while other leaves the whole row out.
 * ViewSkill fills one box 120 high in two ways: known gives txtSkillName and txtSkillDesc, none
 * and hidden give txtSkillTip instead. btnView is tied to both sets, to hidden and to own or
 * toWear. txtBind follows IsBind, and txtMakeUser is placed hidden and 1 high, so it takes next to
 * no room.
 */
export const ComEquipInfoPanel = component(
  'gav214ypb',
  {
    OpenType: pages('own', 'toWear', 'other'),
    ViewSkill: pages('none', 'hidden', 'known'),
    IsBind: pages('free', 'bound'),
    bgMask: mask,
    comWindow: CommonWindow,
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
    txtSkillName: text,
    txtSkillDesc: text,
    txtSkillTip: text,
    btnView: ButtonSmall,
    eqIcon: ComItemIcon,
    txtEName: text,
    txtBind: text,
    txtSlotLev: text,
    txtSlotQuality: text,
    txtFight: text,
    txtSlotDesc: text,
    btnEquip: ButtonSmall,
    txtMakeUser: text,
    btnSplit: ButtonSmall,
    btnGoto: ButtonSmall,
    btnLocked: ButtonSmall,
  },
  (m) =>
    dialog(
      { frame: m.comWindow, behind: m.bgMask, gap: 6 },
      stack(
        { h: 176 },
        picture('CommonRes/row')(FILL),
        row(
          { ...FILL, left: 18, right: 18, top: 12, bottom: 12, gap: 16 },
          m.eqIcon,
          column(
            { grow: true, gap: 4, justify: 'center' },
            m.txtEName({ style: 'heading', size: 26 }),
            row({ gap: 10 }, m.txtSlotLev({ grow: true }), m.txtSlotQuality({ grow: true })),
            row({ gap: 10 }, m.txtFight({ grow: true }), m.txtBind({ grow: true, show: m.IsBind('bound') })),
            m.txtMakeUser({ style: 'small', h: 1, hidden: true }),
          ),
        ),
      ),
      m.txtSlotDesc({ style: 'small', lines: 2 }),
      m.txtTitle1({ style: 'heading', size: 24 }),
      m.baseAttrib_1,
      m.baseAttrib_2,
      m.baseAttrib_3,
      m.txtTitle2({ style: 'heading', size: 24 }),
      m.exAttrib_1,
      m.exAttrib_2,
      m.exAttrib_3,
      m.exAttrib_4,
      row(
        { gap: 10 },
        m.txtTitle3({ style: 'heading', size: 24, w: 160 }),
        m.txtSkillName({
          style: 'heading',
          size: 24,
          color: COLOR.jade,
          grow: true,
          show: m.ViewSkill('known'),
        }),
        m.btnView({ w: 140, h: 56, show: [m.ViewSkill('hidden'), m.OpenType('own', 'toWear')] }),
      ),
      stack(
        { h: 120 },
        m.txtSkillDesc({ ...FILL, lines: 4, show: m.ViewSkill('known') }),
        m.txtSkillTip({ ...FILL, style: 'small', lines: 4, show: m.ViewSkill('none', 'hidden') }),
      ),
      row(
        { gap: 8, justify: 'center', h: 76, show: m.OpenType('own', 'toWear') },
        m.btnSplit({ w: 168, h: 66 }),
        m.btnLocked({ w: 168, h: 66 }),
        m.btnGoto({ w: 168, h: 66, purpose: 'main', show: m.OpenType('own') }),
        m.btnEquip({ w: 168, h: 66, purpose: 'main', show: m.OpenType('toWear') }),
      ),
    ),
);
