// AtkInfoPanel: a march that comes: whose it is, from where to where, when, and with whom.
import {
  ButtonBig,
  ButtonSmall,
  CMTitleLabel,
  ComArmyIcon,
  ComHeroIcon,
  CommGreenBar,
  CommonWindow,
  ComPlayerHeadIcon,
} from '../CommonRes';
import {
  actions,
  column,
  component,
  dialog,
  FILL,
  group,
  list,
  mask,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';
import { threatSigns } from './shared';

/**
 * Shows one march in a dialog: a summary at the top, the time with its bar, and below that the
 * players who take part. AtkInfoCell draws one participant with heroes and troops. AtkInfoPanel
 * uses it both as a single cell and as the entry of a list, and the Model page decides which of
 * the two shows. This constant gives the two place buttons of the summary one size, so that they
 * line up under each other.
 */
const PLACE = { w: 190, h: 58 } as const;

/**
 * The texts stop 260 from the right edge to stay clear of the heroes. The second icon covers 20 to
 * 126 from that edge and the first 136 to 242, which leaves 18 between text and icon. The troops
 * end at 220 + 156 = 376 of 390, so a taller list would leave the cell.
 */
export const AtkInfoCell = component(
  'kcepda',
  {
    txtTitle: text,
    playerIcon: ComPlayerHeadIcon,
    txtName: text,
    txtLevel: text,
    heroIcon1: ComHeroIcon,
    heroIcon2: ComHeroIcon,
    titleCell: CMTitleLabel,
    lstArms: list(ComArmyIcon),
  },
  (m) =>
    stack(
      { w: 600, h: 390 },
      picture('CommonRes/row')(FILL),
      m.playerIcon({ left: 18, top: 18, w: 88, h: 88 }),
      m.txtName({ style: 'heading', size: 24, left: 122, right: 260, top: 22, h: 36 }),
      m.txtLevel({ style: 'small', left: 122, right: 260, top: 62, h: 36 }),
      m.txtTitle({ style: 'small', left: 122, right: 260, top: 96, h: 30 }),
      m.heroIcon1({ w: 106, h: 144, right: 136, top: 14 }),
      m.heroIcon2({ w: 106, h: 144, right: 20, top: 14 }),
      m.titleCell({ left: 90, right: 90, top: 166 }),
      m.lstArms({ layout: 'row', gap: 26, left: 24, right: 16, top: 220, h: 156, selection: 'none' }),
    ),
);

/**
 * userInfo and lstUsers fill the same space, so they must not show together; each is tied to its
 * own page of Model. The summary is tight: its two rows start at 78 and take 56 + 2 + 56, ending
 * at 192 of 196. btnHelp shows on the alarm page alone. The dialog has a fixed height, and the
 * stack of participants takes whatever the other parts leave.
 */
export const AtkInfoPanel = component(
  'kcepd4',
  {
    Model: pages('one', 'several', 'unused'),
    Type: pages(4),
    ActModel: pages('alarm', 'calm'),
    bgMask: mask,
    comPanel: CommonWindow,
    btnCancel: ButtonBig,
    btnHelp: ButtonSmall,
    playerIcon: ComPlayerHeadIcon,
    barTime: CommGreenBar,
    btnPos: ButtonSmall,
    btnCurPos: ButtonSmall,
    titleCell: CMTitleLabel,
    txtName: text,
    txtLevel: text,
    txtPosTitle: text,
    txtTime: text,
    txtCurPostitle: text,
    baseInfo: group,
    userInfo: AtkInfoCell,
    lstUsers: list(AtkInfoCell),
  },
  (m) =>
    dialog(
      { h: 1090, frame: m.comPanel, behind: m.bgMask },
      m.baseInfo(
        stack(
          { h: 196 },
          picture('CommonRes/well')(FILL),
          m.playerIcon({ left: 16, top: 16, w: 88, h: 88 }),
          ...threatSigns(m.Type, { left: 34, top: 120 }),
          m.txtName({ style: 'heading', size: 24, left: 120, right: 16, top: 16, h: 34 }),
          m.txtLevel({ style: 'small', left: 120, right: 16, top: 50, h: 30 }),
          column(
            { left: 120, right: 14, top: 78, gap: 2 },
            row(
              { gap: 8, h: 56 },
              m.txtPosTitle({ style: 'body', grow: true, w: 150, h: 56, middle: true }),
              m.btnPos(PLACE),
            ),
            row(
              { gap: 8, h: 56 },
              m.txtCurPostitle({ style: 'body', grow: true, w: 150, h: 56, middle: true }),
              m.btnCurPos(PLACE),
            ),
          ),
        ),
      ),
      m.titleCell({ h: 48 }),
      row(
        { h: 70, gap: 10 },
        m.txtTime({ style: 'body', grow: true, w: 300, h: 70, middle: true }),
        m.btnHelp({ w: 250, h: 66, show: m.ActModel('alarm') }),
      ),
      m.barTime({ h: 30 }),
      stack(
        { grow: true },
        m.userInfo({ left: 0, top: 0, show: m.Model('one') }),
        m.lstUsers({ ...FILL, show: m.Model('several') }),
      ),
      actions(m.btnCancel({ w: 220 })),
    ),
);
