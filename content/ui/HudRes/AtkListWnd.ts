// AtkListWnd: who marches towards the player, who comes to help, and what the ruins send.
import {
  ButtonBig,
  ButtonSmall,
  CommGreenBar,
  CommonFullScreenWnd,
  ComPlayerHeadIcon,
  RuleButton,
  TabButton,
} from '../CommonRes';
import {
  actions,
  column,
  component,
  emptyText,
  FILL,
  fullScreen,
  group,
  list,
  listPanel,
  loader,
  pages,
  picture,
  row,
  stack,
  tabs,
  text,
} from '../form';
import { threatSigns } from './shared';

/**
 * Lists marches under three tabs, with a separate page for the ruins. AtkListWnd holds both bodies
 * in one stack and shows one at a time: a list of AtkListCell with a button below it, or the whole
 * of FSRuinsInfo, which has its own list of FSRuinsInfoCell. The two kinds of cell share the sizes
 * declared here, so their rows look alike. A change to one of these constants changes both.
 */
const ROW = { w: 650, h: 186 } as const;
/**
 * Two lower than the row of 58 that holds the button in both cells.
 */
const PLACE = { w: 190, h: 56 } as const;
/**
 * The bar grows into what the buttons beside it leave. With two buttons of 130 in a ruins cell it
 * gets 506 - 276 = 230, and with one of 150 in an attack cell 506 - 158 = 348.
 */
const BAR = { h: 30, grow: true, w: 200 } as const;

/**
 * The column starts at 12 and needs 34 + 4 + 58 + 4 + 62 = 162, so it ends at 174 of the 186 in
 * ROW. There is no room for a further row.
 */
export const FSRuinsInfoCell = component(
  'gvvtdn',
  {
    Type: pages(4),
    btnPos: ButtonSmall,
    monsterIcon: ComPlayerHeadIcon,
    barTime: CommGreenBar,
    btnView: ButtonSmall,
    btnHelp: ButtonSmall,
    txtMonsterName: text,
    txtTargetPos: text,
  },
  (m) =>
    stack(
      ROW,
      picture('CommonRes/row')(FILL),
      m.monsterIcon({ left: 18, top: 18, w: 92, h: 92 }),
      column(
        { left: 126, right: 18, top: 12, gap: 4 },
        m.txtMonsterName({ style: 'heading', size: 24, h: 34 }),
        row(
          { gap: 8, h: 58 },
          m.txtTargetPos({ style: 'body', grow: true, w: 180, h: 58, middle: true }),
          m.btnPos(PLACE),
        ),
        row({ gap: 8, h: 62 }, m.barTime(BAR), m.btnView({ w: 130, h: 60 }), m.btnHelp({ w: 130, h: 60 })),
      ),
    ),
);

/**
 * The step and the time stop 110 from the right edge, which keeps them clear of the rule button in
 * that corner, while the description runs lower and can use nearly the full width. When the list
 * is empty, listPanel gets its message from a text key and needs no page for it.
 */
export const FSRuinsInfo = component(
  'd7sndf',
  {
    adLoader: loader,
    btnRule: RuleButton,
    btnList: ButtonSmall,
    btnHelp: ButtonSmall,
    btnHistory: ButtonSmall,
    btnCancel: ButtonBig,
    txtStep: text,
    txtLastTime: text,
    txtDesc: text,
    lstInfo: list(FSRuinsInfoCell),
  },
  (m) =>
    column(
      { w: 694, h: 1070, gap: 12 },
      stack(
        { h: 200 },
        picture('CommonRes/dark')(FILL),
        m.adLoader({ ...FILL, left: 8, right: 8, top: 8, bottom: 8 }),
        m.txtStep({ style: 'light', size: 26, left: 28, right: 110, top: 24 }),
        m.txtLastTime({ style: 'light', left: 28, right: 110, top: 68 }),
        m.txtDesc({ style: 'light', lines: 2, left: 28, right: 28, top: 112, h: 70 }),
        m.btnRule({ right: 18, top: 18 }),
      ),
      row(
        { gap: 12, justify: 'center', h: 72 },
        m.btnList({ w: 200 }),
        m.btnHistory({ w: 200 }),
        m.btnHelp({ w: 230 }),
      ),
      listPanel(m.lstInfo, { empty: '@hud.noMarches' }),
      actions(m.btnCancel()),
    ),
);

/**
 * Type has six pages here and four in the ruins cell. The extra arguments 4 and 5 name the two
 * additional pages to threatSigns, so they must be kept in step with pages(6).
 */
export const AtkListCell = component(
  'kcepd3',
  {
    Type: pages(6),
    btnView: ButtonSmall,
    btnHelp: ButtonSmall,
    userIcon: ComPlayerHeadIcon,
    barTime: CommGreenBar,
    btnPos: ButtonSmall,
    txtName: text,
    txtLevel: text,
    txtTargetPos: text,
  },
  (m) =>
    stack(
      ROW,
      picture('CommonRes/row')(FILL),
      m.userIcon({ left: 18, top: 18, w: 92, h: 92 }),
      ...threatSigns(m.Type, { left: 38, top: 118 }, 4, 5),
      column(
        { left: 126, right: 18, top: 12, gap: 4 },
        row(
          { gap: 8, h: 34 },
          m.txtName({ style: 'heading', size: 24, grow: true, w: 200, h: 34 }),
          m.txtLevel({ style: 'small', at: 'right', w: 130, h: 34 }),
        ),
        row(
          { gap: 8, h: 58 },
          m.txtTargetPos({ style: 'body', grow: true, w: 180, h: 58, middle: true }),
          m.btnPos(PLACE),
        ),
        row({ gap: 8, h: 62 }, m.barTime(BAR), m.btnView({ w: 150, h: 60 })),
      ),
      // Helping begins in the window behind "view".
      m.btnHelp({ left: 0, top: 0, hidden: true }),
    ),
);

/**
 * PageIndex drives the three tabs and ActivityTye the two bodies. Nothing in the layout derives
 * one from the other, so both have to be set: the attacks and help tabs share the list body, and
 * the ruins tab needs the other. In the same way txtNone follows HasMarches and not the length of
 * the list.
 */
export const AtkListWnd = component(
  'kcepd1',
  {
    PageIndex: pages('attacks', 'help', 'ruins'),
    ActivityTye: pages('list', 'ruins'),
    comPanel: CommonFullScreenWnd,
    RuinsInfo: FSRuinsInfo,
    btnPage1: TabButton,
    btnPage2: TabButton,
    btnPage3: TabButton,
    groupTab: group,
    btnCancelAll: ButtonSmall,
    lstPlayer: list(AtkListCell),
    HasMarches: pages('no', 'yes'),
    txtNone: text,
  },
  (m) =>
    fullScreen(
      m.comPanel,
      m.groupTab(tabs(m.PageIndex, m.btnPage1, m.btnPage2, m.btnPage3)),
      stack(
        { grow: true },
        column(
          { ...FILL, gap: 12, show: m.ActivityTye('list') },
          listPanel(m.lstPlayer, {}, emptyText(m.txtNone, m.HasMarches('no'))),
          actions(m.btnCancelAll({ w: 240 })),
        ),
        m.RuinsInfo({ ...FILL, show: m.ActivityTye('ruins') }),
      ),
    ),
);
