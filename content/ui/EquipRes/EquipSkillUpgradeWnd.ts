// Trains the skill of a piece with that of another, which is used up.
import { ButtonBig, ButtonSmall, CloseButton, ComItemIcon, CommonFullScreenWnd } from '../CommonRes';
import {
  actions,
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
import { EquipMateInfo, hint, sheet } from './shared';

/**
 * Lays out a training screen: two sheets side by side, for the current item and for the one to be
 * used, and under them one space that holds either the work sheet or a list to choose from.
 * OpenModel switches that space and ActModel the content of the right sheet; the layout doesn't
 * link the two, so each has to be set by itself. Both skill names take this style.
 */
const skillName = { style: 'heading', size: 24, at: 'center' } as const;
/**
 * Used for both descriptions, so the old and the new text have equal room and can be compared. A
 * line has 341 - 28 - 28 = 285 to fill, if the sheet keeps its width.
 */
const about = { size: 22, at: 'center', lines: 3, middle: true } as const;

/**
 * ActModel works out as follows: 'none' shows the tip alone, 'hidden' adds the view and delete
 * buttons, and 'known' shows name and description with the delete button. btnView needs its own
 * condition because the column around it is also shown for 'none'. The two sheets and their gap
 * make 341 + 12 + 341 = 694. Members wrapped in spare are declared but have no place in the
 * layout.
 */
export const EquipSkillUpgradeWnd = component(
  'lhvs49',
  {
    OpenModel: pages('list', 'work'),
    ActModel: pages('none', 'hidden', 'known'),
    IsNone: pages('no', 'yes'),
    comWindow: CommonFullScreenWnd,
    bgLoader: spare(loader),
    bgExLoader: spare(loader),
    mCostPointInfo: EquipMateInfo,
    txtTitle: spare(text),
    txtEquipCollegeAdd: spare(text),
    btnListClose: ButtonSmall,
    txtEquipTitle: text,
    txtEquipTip: text,
    lstEquip: list(ComItemIcon),
    groupStone: group,
    btnEQSelected: ButtonSmall,
    btnWork: ButtonBig,
    iconCurrent: ComItemIcon,
    txtTitle1: text,
    txtSkillName: text,
    txtSkillDesc: text,
    iconNew: ComItemIcon,
    btnDelete: CloseButton,
    btnView: ButtonSmall,
    txtTitle2: text,
    txtSkillNameNew: text,
    txtSkillDescNew: text,
    txtTipNew: text,
    txtSkillViewTip: text,
  },
  (m) =>
    fullScreen(
      onSilk(m.comWindow),
      row(
        { h: 420, gap: 12 },
        sheet(
          { grow: true, w: 341 },
          m.txtTitle1({ style: 'small', at: 'center' }),
          stack({ h: 110 }, m.iconCurrent),
          m.txtSkillName(skillName),
          m.txtSkillDesc(about),
        ),
        sheet(
          { grow: true, w: 341 },
          m.txtTitle2({ style: 'small', at: 'center' }),
          stack(
            { h: 110 },
            m.iconNew,
            m.btnDelete({ w: 52, h: 52, right: 60, top: -8, show: m.ActModel('hidden', 'known') }),
          ),
          stack(
            { grow: true },
            column(
              { ...FILL, gap: 8, show: m.ActModel('known') },
              m.txtSkillNameNew(skillName),
              m.txtSkillDescNew(about),
            ),
            column(
              { ...FILL, gap: 8, show: m.ActModel('none', 'hidden') },
              m.txtSkillViewTip({ ...hint, lines: 3 }),
              m.btnView({ align: 'center', show: m.ActModel('hidden') }),
            ),
          ),
        ),
      ),
      stack(
        { grow: true },
        sheet(
          { ...FILL, show: m.OpenModel('work') },
          m.txtTipNew({ size: 24, at: 'center', lines: 4, middle: true }),
          m.mCostPointInfo,
          m.btnWork({ align: 'center', purpose: 'main', w: 280, h: 84 }),
        ),
        m.groupStone(
          column(
            { ...FILL, gap: 8, show: m.OpenModel('list') },
            m.txtEquipTitle({ style: 'light', size: 26, at: 'center' }),
            m.txtEquipTip({ style: 'light', at: 'center' }),
            stack(
              { grow: true },
              picture('CommonRes/nightPanel')(FILL),
              m.lstEquip({
                left: 14,
                right: 14,
                top: 18,
                bottom: 14,
                layout: 'grid',
                columns: 5,
                gap: 28,
                rowGap: 66,
                selection: 'none',
                rowsAt: 'center',
              }),
            ),
            actions(m.btnListClose, m.btnEQSelected({ purpose: 'main' })),
          ),
        ),
      ),
    ),
);
