// Better weapons for an army: what they need, or, while the smiths are at work, what makes them faster.
import {
  ButtonBig,
  ButtonSmall,
  ComArmyCollegeIcon,
  ComItemIcon,
  CommGreenBar,
  CommonWindow,
  ComResLine,
  EMoneyButton,
  speedUps,
  useSeveral,
} from '../CommonRes';
import {
  column,
  component,
  dialog,
  FILL,
  group,
  list,
  mask,
  type Part,
  pages,
  picture,
  row,
  spare,
  stack,
  type TextOptions,
  text,
} from '../form';
import { from, HIGHEST, needs } from './needs';
import { CollegeCell } from './shared';

/** A team of smiths: idle, not hired yet, or at work. */
export const ArmyCollegeUpgradeCell = component(
  'aybxcp',
  {
    Model: pages('idle', 'locked', 'working'),
    iconWork: ComArmyCollegeIcon,
    barCurrent: CommGreenBar,
    desStr: text,
    btnBuyTeam: ButtonSmall,
    btnFast: ButtonSmall,
    txtName: text,
    txtDesc: text,
  },
  (m) =>
    stack(
      { w: 602, h: 104 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 20, right: 14, gap: 12, show: m.Model('idle', 'locked') },
        picture('CommonRes/lock')({ w: 44, h: 44, show: m.Model('locked') }),
        m.desStr({ grow: true, lines: 2, middle: true, h: 80 }),
        m.btnBuyTeam({ show: m.Model('locked') }),
      ),
      row(
        { ...FILL, left: 4, right: 14, gap: 6, show: m.Model('working') },
        stack({ w: 100, h: 100 }, m.iconWork({ left: -14, top: -5, scale: 0.84 })),
        column(
          { grow: true, gap: 2, justify: 'center' },
          m.txtName({ style: 'heading', size: 24 }),
          m.txtDesc({ style: 'small' }),
          m.barCurrent({ h: 30 }),
        ),
        m.btnFast,
      ),
    ),
);

/**
 * Built under an id of its own, so the window can declare it as comFast like its other pieces. It
 * reaches the layout through speedUps, together with the list of speed items and the 'yes' page of
 * ShowTipButton.
 */
export const ComFastUsee = useSeveral('wfazbz');

/**
 * Shared by the texts of the current and the next level, so that the two sides of the arrow look
 * alike. The text of the highest level stands alone and has options of its own.
 */
const about: TextOptions = { style: 'small', at: 'center' };

/**
 * ResCount picks the state of the whole window. Page 0 means that work is going on, pages 1 to 6
 * offer a new upgrade with that many lines of needs, and page 8 (HIGHEST) shows the last level.
 * HIGHEST + 1 makes nine pages, because they count from 0. Whoever fills the lines must also set
 * the page: on page 2 comRes1 and comRes2 show, and the other four stay hidden.
 */
export const CollegeArmyUpgradeWnd = component(
  'hdk9r',
  {
    ResCount: pages(HIGHEST + 1),
    ShowTipButton: pages('no', 'yes'),
    bgMask: mask,
    comPanel: CommonWindow,
    iconCurrent: ComArmyCollegeIcon,
    iconNext: ComArmyCollegeIcon,
    iconMax: ComArmyCollegeIcon,
    comRes1: ComResLine,
    comRes2: ComResLine,
    comRes3: ComResLine,
    comRes4: ComResLine,
    comRes5: ComResLine,
    comRes6: ComResLine,
    btnFast: EMoneyButton,
    btnStart: ButtonBig,
    lstSpeedItem: list(ComItemIcon),
    upgradeInfo1: ArmyCollegeUpgradeCell,
    upgradeInfo2: ArmyCollegeUpgradeCell,
    comFast: ComFastUsee,
    btnAddSpeedFast: EMoneyButton,
    iconWork: ComArmyCollegeIcon,
    barCurrent: CommGreenBar,
    barCityLev: spare(CommGreenBar),
    btnJump: spare(ButtonSmall),
    iconMainLev: spare(CollegeCell),
    txtCityLev: spare(text),
    groupMainCity: group,
    desStr_1: spare(text),
    txtDescCurrent: text,
    txtDescNext: text,
    txtDescMax: text,
    desStr_2: text,
    desStr_3: text,
    txtName: text,
    txtDesc: text,
  },
  (m) => {
    // Page 0 is below the first page that needs uses for a line, so the lines of cost disappear by
    // themselves while the work runs.
    const isRunning = m.ResCount(0);
    // from(1) gives 1 to 6, so one condition covers each possible number of needs. Page 8 is not
    // among them, which keeps the buttons away at the highest level.
    const isNew = m.ResCount(...from(1));
    // One side of the comparison: the icon in a box of fixed height with its text below. The 168
    // is also the height of the box around iconMax. With a gap of 2 it leaves 32 of the row's 202
    // for the text. The parameter text hides the imported text in here.
    const level = (icon: Part, text: Part): Part => column({ w: 250, gap: 2 }, stack({ h: 168 }, icon), text);
    // The blocks of the three states stand in one column and their conditions exclude each other,
    // so a new block needs isRunning, isNew or the page HIGHEST too. The two teams at the top have
    // no condition and stay in view in each state.
    return dialog(
      { frame: m.comPanel, behind: m.bgMask, gap: 10 },
      column({ gap: 6 }, m.upgradeInfo1, m.upgradeInfo2),

      row(
        { gap: 12, h: 150, show: isRunning },
        m.iconWork,
        column(
          { grow: true, gap: 6, justify: 'center' },
          m.txtName({ style: 'heading' }),
          m.txtDesc,
          m.barCurrent({ h: 34 }),
        ),
      ),
      m.desStr_3({ style: 'small', at: 'center', show: isRunning }),
      speedUps(m.lstSpeedItem, m.comFast, m.ShowTipButton('yes'), { show: isRunning }),
      m.btnAddSpeedFast({ align: 'center', show: isRunning }),

      row(
        { gap: 12, h: 202, justify: 'center', show: isNew },
        level(m.iconCurrent, m.txtDescCurrent(about)),
        picture('CommonRes/arrow')({ w: 60, h: 60 }),
        level(m.iconNext, m.txtDescNext(about)),
      ),
      m.desStr_2({ style: 'small', at: 'center', show: isNew }),
      needs(m.ResCount, [m.comRes1, m.comRes2, m.comRes3, m.comRes4, m.comRes5, m.comRes6]),
      row({ gap: 24, justify: 'center', h: 92, show: isNew }, m.btnFast, m.btnStart({ w: 300 })),

      column(
        { gap: 4, show: m.ResCount(HIGHEST) },
        stack({ h: 168 }, m.iconMax),
        m.txtDescMax({ at: 'center', lines: 2, middle: true }),
      ),
      m.groupMainCity(stack({ w: 1, h: 1 })),
    );
  },
);
