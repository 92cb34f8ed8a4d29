// Two pieces beside each other: the one that is worn, and one that could be.
import { ButtonBig, ComItemIcon, CommonFullScreenWnd } from '../CommonRes';
import {
  actions,
  COLOR,
  column,
  component,
  FILL,
  fullScreen,
  group,
  list,
  loader,
  onSilk,
  pages,
  picture,
  row,
  spare,
  stack,
  text,
} from '../form';
import { EquipAttribSmallLine, hint } from './shared';

/**
 * Lays out a comparison of two items: two copies of one detail card side by side, then a grid of
 * icons with a title and a tip, and one main button. The code only declares named members and
 * places them; the texts, icons and page numbers come from whoever uses those members. Both halves
 * are the same component, so a change to the card shows left and right alike. This style is shared
 * by the card's three section titles.
 */
const title = { style: 'heading', size: 22, h: 30 } as const;

/**
 * The card's inner width is 341 - 22 - 18 = 301, just enough for an attribute line of 300.
 * baseAttrib_3 and exAttrib_4 get a height of 1, so they remain members but take almost no room in
 * the column. SkillModel splits the last box: 'known' shows name and description, while 'no' and
 * 'hidden' show the tip. The two parts overlap, so a page added to SkillModel must be given to one
 * of them.
 */
export const EquipFullInfoObject = component(
  'lhvs48',
  {
    BgModel: pages(2),
    SkillModel: pages('no', 'hidden', 'known'),
    baseAttrib_1: EquipAttribSmallLine,
    baseAttrib_2: EquipAttribSmallLine,
    baseAttrib_3: EquipAttribSmallLine,
    exAttrib_1: EquipAttribSmallLine,
    exAttrib_2: EquipAttribSmallLine,
    exAttrib_3: EquipAttribSmallLine,
    exAttrib_4: EquipAttribSmallLine,
    itemIcon: ComItemIcon,
    txtFight: text,
    txtEName: text,
    txtSlotLev: text,
    txtSlotQuality: text,
    txtTitle1: text,
    txtTitle2: text,
    txtTitle3: text,
    txtSkillName: text,
    txtSkillDesc: text,
    txtSkillTip: text,
  },
  (m) =>
    stack(
      { w: 341, h: 656 },
      picture('CommonRes/sheet')(FILL),
      column(
        { ...FILL, left: 22, right: 18, top: 18, bottom: 14, gap: 4 },
        stack({ h: 106 }, m.itemIcon),
        m.txtEName({ style: 'heading', size: 24, at: 'center' }),
        m.txtFight({ style: 'heading', size: 22, at: 'center', color: COLOR.vermilion }),
        m.txtSlotLev({ style: 'small', at: 'center' }),
        m.txtSlotQuality({ style: 'small', at: 'center' }),
        m.txtTitle1(title),
        m.baseAttrib_1,
        m.baseAttrib_2,
        m.baseAttrib_3({ h: 1 }),
        m.txtTitle2(title),
        m.exAttrib_1,
        m.exAttrib_2,
        m.exAttrib_3,
        m.exAttrib_4({ h: 1 }),
        m.txtTitle3(title),
        stack(
          { grow: true, h: 92 },
          column(
            { ...FILL, show: m.SkillModel('known') },
            m.txtSkillName({ style: 'heading', size: 22 }),
            m.txtSkillDesc({ size: 22, lines: 2 }),
          ),
          m.txtSkillTip({ ...hint, at: 'left', lines: 3, ...FILL, show: m.SkillModel('no', 'hidden') }),
        ),
      ),
    ),
);

/**
 * IsNone hides only the grid; the dark panel, title and tip stay on 'yes', so the tip can still be
 * read when nothing is listed. The five columns share what is left after the side insets of 14 and
 * four gaps of 28.
 */
export const EquipChangePanel = component(
  '6zi5h',
  {
    IsNone: pages('no', 'yes'),
    comWindow: CommonFullScreenWnd,
    bgLoader: spare(loader),
    leftInfo: EquipFullInfoObject,
    rightInfo: EquipFullInfoObject,
    btnChange: ButtonBig,
    lstEquip: list(ComItemIcon),
    txtTitle: text,
    txtTip: text,
    groupStone: group,
  },
  (m) =>
    fullScreen(
      onSilk(m.comWindow),
      row({ justify: 'between' }, m.leftInfo, m.rightInfo),
      m.groupStone(
        column(
          { grow: true, gap: 8 },
          m.txtTitle({ style: 'light', size: 26, at: 'center' }),
          m.txtTip({ style: 'light', at: 'center' }),
          stack(
            { grow: true },
            picture('CommonRes/nightPanel')(FILL),
            m.lstEquip({
              left: 14,
              right: 14,
              top: 18,
              bottom: 14,
              show: m.IsNone('no'),
              layout: 'grid',
              columns: 5,
              gap: 28,
              rowGap: 66,
              selection: 'none',
              rowsAt: 'center',
            }),
          ),
        ),
      ),
      actions(m.btnChange({ purpose: 'main' })),
    ),
);
