// The main screen: who the player is at the top, what can be done at the bottom, what goes on at the edges.
import {
  BtnNext_2,
  ButtonSmall,
  CheckButton_2,
  CloseButton,
  ComItemIcon,
  ComPlayerHeadIcon,
  ComRedDot,
} from '../CommonRes';
import {
  area,
  type Box,
  bar,
  button,
  COLOR,
  component,
  drawing,
  FILL,
  group,
  list,
  loader,
  movie,
  own,
  pages,
  picture,
  place,
  SCREEN,
  spare,
  stack,
  text,
  title,
} from '../form';
import {
  BtnActivityIcon,
  BtnAttackFlag,
  BtnBag,
  BtnComSmall,
  BtnFavourites,
  BtnGuild,
  BtnHelpFlag,
  BtnJumpHidden,
  BtnMail,
  BtnMap,
  BtnMore,
  BtnPlayerExp,
  BtnPlayerSkill,
  BtnRole,
  BtnSearch,
  BtnStrength,
  BtnTask,
  BtnToCity,
  BtnToWorld,
  BtnWorldHospital,
  btnBuild,
  HudFightButton,
  HudVipButton,
  JumpButton,
} from './buttons';
import { HudCreateList } from './CreateList';

/**
 * One definition serves several members here. The member's name, such as `ShowAtkFlag` or
 * `ShowHelpFlag`, tells the switches apart, so turning one on leaves the others alone.
 */
const SWITCH = pages('off', 'on');

// ---- the bottom ----------------------------------------------------------------------------------------------------

export const HudChatInfo = button(
  '8ytro',
  { hideDes: spare(text), chatType: pages('world', 'alliance'), txtInfo: text, txtNewer: text },
  ({ chatType, txtInfo, txtNewer }) => {
    // Both lines share this, and only `top` or `bottom` is added. The height is used up exactly: 4
    // + 28 + 28 + 4 = 64, so a taller line would make them overlap. The left edge at 74 clears the
    // picture, which ends at 12 + 38 = 50.
    const line = { style: 'light', size: 22, left: 74, right: 16, h: 28, markup: true } as const;
    return stack(
      { w: 750, h: 64 },
      picture('HudRes/plaque')(FILL),
      picture('HudRes/talk')({ left: 12, w: 38, h: 38, by: chatType.changes({ color: { 1: 0x9fe08a } }) }),
      txtInfo({ ...line, top: 4 }),
      txtNewer({ ...line, bottom: 4 }),
    );
  },
);

/** What the story asks of the player. It ends where the city moves along with what is carried: nothing drops onto it. */
export const HudTaskInfo = button(
  's51vba',
  { IsComplete: pages('no', 'yes'), spaceCom: place },
  ({ IsComplete, spaceCom }) =>
    stack(
      { w: 340, h: 60 },
      picture('HudRes/plaque')(FILL),
      spaceCom({ w: 2, h: 2, left: 0 }),
      title({
        style: 'light',
        size: 22,
        left: 20,
        right: 20,
        h: 60,
        lines: 2,
        middle: true,
        by: IsComplete.changes({ color: { 1: 0x9ff07c } }),
      }),
    ),
);

/** A mail that has just come. */
export const BtnMailInfo = button('hud1mail', {}, () =>
  stack({ w: 420, h: 56 }, picture('CommonRes/ribbon')(FILL)),
);

/**
 * It has no picture, only a touch area and a title. `PosInfo` relies on that when it lays this
 * button over its text: a background added here would cover the position there.
 */
export const BtnTest = button('hud1test', {}, () =>
  stack({ w: 64, h: 40 }, area(FILL), title({ style: 'light' })),
);

/**
 * The margins of 14 leave the list 250 - 28 = 222 of width for its row of items.
 */
export const CSExtendItems = component(
  'f1qz1rs',
  { bg: picture('HudRes/plaque'), lstItems: list(ComItemIcon) },
  ({ bg, lstItems }) =>
    stack({ w: 250, h: 132 }, bg(FILL), lstItems({ layout: 'row', gap: 12, left: 14, right: 14, h: 108 })),
);

/**
 * `ButtonModel` decides which buttons fit the place the player is in. It is separate from the
 * `MainButtonModel` of `HudNewWnd`, which shows or hides this menu as a whole, and the layouts
 * don't link the two: a change of place has to set both. `btnWorld` and `btnCityMain` share one
 * corner, and their conditions split the four pages between them, so one of the two is there on
 * each page. A new page must be added to one of these conditions, or the corner stays empty.
 */
export const HudBottomMenu = component(
  'pgmvb9',
  {
    ButtonModel: pages('city', 'world', 'warFromCity', 'war'),
    ShowMailTip: pages('no', 'yes'),
    ShowHospital: pages('no', 'yes'),
    AlignModel: pages(2),
    chatInfo: HudChatInfo,
    csExItems: CSExtendItems,
    btnTaskInfo: HudTaskInfo,
    btnWorld: BtnToWorld,
    btnBuild,
    btnCityMain: BtnToCity,
    btnSearch: BtnSearch,
    btnTask: BtnTask,
    btnPlayerSkill: BtnPlayerSkill,
    btnMap: BtnMap,
    btnHospital: BtnWorldHospital,
    btnMore: BtnMore,
    btnMail: BtnMail,
    btnGuild: BtnGuild,
    btnBag: BtnBag,
    btnRole: BtnRole,
    btnMailInfo: BtnMailInfo,
    chatRed: ComRedDot,
    txtMailTitle: text,
    btnActivityIcon: BtnActivityIcon,
    btnTest: BtnTest,
    btnBigDisabled: ButtonSmall,
    btnGuildDisabled: ButtonSmall,
    btnHeroDisabled: ButtonSmall,
    btnCSBag: BtnBag,
    movShowMailTip: movie,
  },
  (m) => {
    // The capital sets the page switch apart from the buttons. Called with several names, it holds
    // on each of them.
    const { ButtonModel: Page } = m;
    // Places count from 0 and are 122 apart, which leaves 10 between buttons 112 wide. Place 0
    // begins at 134, where the 130 wide city or world button at 4 ends. Place 4 begins at 134 + 4
    // * 122 = 622 and ends at 734, so a sixth button would not fit into a width of 750.
    const main = (button: typeof m.btnRole, place: number): Box =>
      button({ left: 134 + place * 122, bottom: 4 });
    // Keeps members of the component in existence but out of sight, far beyond the left edge. They
    // can still be found by name, which leaving them out of the stack would prevent.
    const away = { w: 1, h: 1, left: -3000, top: 0 } as const;
    // The lower row of round buttons. It clears the chat, which reaches from 122 to 122 + 64 =
    // 186.
    const over = { bottom: 196 } as const;
    // The upper row. Buttons 92 high in the lower row end at 196 + 92 = 288, so 14 stay free
    // between the rows.
    const high = { bottom: 302 } as const;
    // The button and its title text both take this box, so they cover each other exactly and come
    // and go on the same page of `ShowMailTip`. The text is untouchable so that it doesn't keep
    // taps from the button under it.
    const mailTip = { left: 110, right: 110, bottom: 302, h: 56, show: m.ShowMailTip('yes') } as const;
    // Made once and kept, because the stack and both steps of the movie must mean the same box.
    // Calling `btnMailInfo` again for the movie would describe a second one.
    const mailSign = m.btnMailInfo(mailTip);
    // Order matters where boxes overlap: backgrounds come first and what lies on them follows. The
    // board therefore stands before the main row, and the mail button before its text. The board's
    // top edge is at 130 - 8 = 122, exactly where the chat begins. At the end, the movie fades the
    // mail button in from 0 to 300, leaves it until 5000, and has faded it out at 5500.
    return stack(
      { w: SCREEN.w, h: 420 },
      m.btnTask({ left: 12, ...over }),
      m.btnTaskInfo({ left: 116, bottom: 200 }),
      m.btnBuild({ right: 114, ...over, show: Page('city') }),
      m.btnSearch({ right: 114, ...over, show: Page('world') }),
      m.btnPlayerSkill({ right: 12, ...over }),
      m.btnMap({ right: 114, ...high, show: Page('world') }),
      m.btnHospital({ right: 216, ...high, show: m.ShowHospital('yes') }),
      m.btnActivityIcon({ right: 12, ...high }),
      m.csExItems({ left: 1000, bottom: 280 }),
      mailSign,
      m.txtMailTitle({ ...mailTip, style: 'number', at: 'center', lines: 2, untouchable: true }),
      m.chatInfo({ left: 0, right: 0, bottom: 122 }),
      m.chatRed({ left: 34, bottom: 158, w: 32, h: 32 }),
      picture('HudRes/board')({ left: -6, right: -6, bottom: -8, h: 130 }),
      m.btnWorld({ left: 4, bottom: 4, show: Page('city') }),
      m.btnCityMain({ left: 4, bottom: 4, show: Page('world', 'warFromCity', 'war') }),
      main(m.btnRole, 0),
      main(m.btnBag, 1),
      main(m.btnGuild, 2),
      main(m.btnMail, 3),
      main(m.btnMore, 4),
      m.btnCSBag({ right: 12, bottom: 300, show: Page('warFromCity', 'war') }),
      m.btnTest({ left: 12, ...high }),
      m.btnBigDisabled(away),
      m.btnGuildDisabled(away),
      m.btnHeroDisabled(away),
      m.movShowMailTip(
        { box: mailSign, at: 0, lasts: 300, property: 'alpha', from: 0, to: 1 },
        { box: mailSign, at: 5000, lasts: 500, property: 'alpha', from: 1, to: 0 },
      ),
    );
  },
);

// ---- marches -------------------------------------------------------------------------------------------------------

/** The chart of the sea in a war between servers: its picture is twice as wide as high. */
const CHART = { w: 300, h: 150 } as const;
/**
 * No picture is named here: the loader has to be given one. It is stretched over the whole box, so
 * a picture of other proportions would be distorted or leave room, depending on the loader.
 */
export const CSMiniMapBg = component('sqak1ri', { imgMap: loader }, ({ imgMap }) =>
  stack(CHART, imgMap(FILL)),
);

/**
 * As wide as the chart, so the title and the chart below it line up at both edges.
 */
export const BtnChart = button('hud1chart', {}, () =>
  stack({ w: CHART.w, h: 44 }, picture('HudRes/plaque')(FILL)),
);

/** What of it is on the screen. */
export const ChartScreen = component('hud1seen', {}, () =>
  stack({ w: 60, h: 40 }, picture('HudRes/seen')(FILL)),
);

/**
 * A title that stays, with the chart and its hint folded out below it. From the top, the title
 * takes 0 to 44, the chart 46 to 196 and the hint 198 to 248, which just fits the height of 250.
 * `comScreen` starts at the chart's own corner, 0 and 46: whoever moves the chart must move both.
 */
export const CSMiniMap = component(
  'sqak1rf',
  {
    IsOpen: pages('no', 'yes'),
    mapBg: CSMiniMapBg,
    comScreen: ChartScreen,
    btnTitle: BtnChart,
    btnHideTip: CheckButton_2,
    txtTitle: text,
    txtTipDesc: text,
  },
  ({ IsOpen, mapBg, comScreen, btnTitle, btnHideTip, txtTitle, txtTipDesc }) => {
    // Everything that folds hangs on this one condition. A part added below the title needs it
    // too, or it stays behind when the chart is closed.
    const show = IsOpen('yes');
    // Two arrows lie in the same spot and exactly one shows: turned by 90 when open, unturned when
    // closed. With 9 above and 26 of height, 9 remain below in the title's 44. Being untouchable,
    // they leave the tap to `btnTitle`.
    const fold = { w: 26, h: 26, right: 14, top: 9, untouchable: true } as const;
    // The title text ends 46 from the right, which keeps it clear of the arrow: that takes 14 + 26
    // = 40.
    return stack(
      { w: CHART.w, h: 250 },
      btnTitle({ left: 0, top: 0 }),
      txtTitle({ style: 'light', size: 22, left: 14, right: 46, top: 0, h: 44, untouchable: true }),
      picture('CommonRes/arrow')({ ...fold, rotation: 90, show }),
      picture('CommonRes/arrow')({ ...fold, show: IsOpen('no') }),
      mapBg({ left: 0, top: 46, show }),
      comScreen({ left: 0, top: 46, show }),
      picture('HudRes/plaque')({ left: 0, right: 0, top: 198, h: 50, show }),
      btnHideTip({ left: 4, top: 191, show }),
      txtTipDesc({ style: 'light', size: 22, left: 62, right: 8, top: 198, h: 50, show }),
    );
  },
);

/** What an army is made of, or what it gathers where it stands. */
const DOINGS = ['time', 'army0', 'army1', 'army2', 'cost1', 'cost4', 'cost3', 'cost5', 'dice'];
/**
 * The position in `DOINGS` is the page number: page 1 shows `army0`, page 5 shows `cost4` and page
 * 6 `cost3`. The order is therefore part of the contract with whoever sets `MatchType`, and
 * sorting the names would show wrong icons. The number of pages follows from the length, so a new
 * name at the end needs no other change here.
 */
export const MarchIcon = component('os0j1p6', { MatchType: pages(DOINGS.length) }, ({ MatchType }) =>
  stack(
    { w: 44, h: 44 },
    ...DOINGS.map((name, page) => picture(`CommonRes/${name}`)({ ...FILL, show: MatchType(page) })),
  ),
);

/**
 * The groove comes first, the green part over it and the figure on top, all of the same size, so
 * the text stays readable at any length of the bar.
 */
export const TeamBar = bar('skg1b2', { txtValue: text }, ({ txtValue }) =>
  stack(
    { w: 150, h: 20 },
    picture('CommonRes/barBack')(FILL),
    own('bar', picture('CommonRes/barGreen'))(FILL),
    txtValue({ style: 'number', size: 20, at: 'center', ...FILL }),
  ),
);

/**
 * Also the width of `WorldTeamList`, so that cells fill their list from edge to edge.
 */
const TEAM = { w: 316, h: 64 } as const;
/**
 * Two of these fit side by side at the right: one from 2 to 62, the next from 63. An icon 34 wide
 * is centred on its button by adding (60 - 34) / 2 = 13, hence the 15 and 76 below.
 */
const ORDER = { w: 60, h: 60 } as const;

/**
 * `BtnModel` picks the orders: speed up and quit while moving, quit alone while standing, open for
 * an offer, none on the first page. Quit and open share a place, so no page may show both.
 * `ShowTimeBar` swaps a short text over a bar for one large text. Its first page is the shown one,
 * unlike the other switches here, which matters when it is set by number. The large text ends at
 * 46 + 204 = 250 and clears only the rightmost button, which begins at 254; the short one ends at
 * 188 and clears both.
 */
export const WorldTeamCell = component(
  'okl39b',
  {
    BtnModel: pages('none', 'moving', 'standing', 'offer'),
    ShowTimeBar: pages('shown', 'hidden'),
    IsSelected: pages('no', 'yes'),
    btnBg: loader,
    iconStatue: MarchIcon,
    barTime: TeamBar,
    btnAddSpeed: ButtonSmall,
    btnQuit: ButtonSmall,
    btnOpen: BtnNext_2,
    txtInfo: text,
    txtInfoBig: text,
  },
  (m) =>
    stack(
      TEAM,
      picture('HudRes/plaque')(FILL),
      m.btnBg(FILL),
      drawing({
        ...FILL,
        fillAlpha: 0,
        line: 3,
        lineColor: COLOR.gold,
        radius: 8,
        untouchable: true,
        show: m.IsSelected('yes'),
      }),
      m.iconStatue({ left: 6, w: 38, h: 38 }),
      m.txtInfo({ style: 'light', size: 20, left: 46, w: 142, top: 7, h: 24, show: m.ShowTimeBar('shown') }),
      m.barTime({ left: 46, w: 142, bottom: 9, show: m.ShowTimeBar('shown') }),
      m.txtInfoBig({
        style: 'light',
        size: 22,
        left: 46,
        w: 204,
        top: 6,
        bottom: 6,
        lines: 2,
        middle: true,
        show: m.ShowTimeBar('hidden'),
      }),
      m.btnAddSpeed({ right: 63, ...ORDER, show: m.BtnModel('moving') }),
      m.btnQuit({ right: 2, ...ORDER, show: m.BtnModel('moving', 'standing') }),
      m.btnOpen({ right: 2, ...ORDER, show: m.BtnModel('offer') }),
      picture('CommonRes/time')({ right: 76, w: 34, h: 34, untouchable: true, show: m.BtnModel('moving') }),
      picture('CommonRes/back')({
        right: 15,
        w: 34,
        h: 34,
        untouchable: true,
        show: m.BtnModel('moving', 'standing'),
      }),
    ),
);

/** The player's marches, below a title that folds them away. Above it new players see how long they have one more. */
export const WorldTeamList = component(
  'okl39a',
  {
    IsOpen: pages('folded', 'open'),
    ShowAddTeam: SWITCH,
    NewUserTeam: SWITCH,
    bgMask: picture('HudRes/plaque'),
    txtNewTeamTitle: text,
    txtNewTeamTime: text,
    groupNewUser: group,
    btnTitle: ButtonSmall,
    txtTitle: text,
    groupTitle: group,
    lstTeam: list(WorldTeamCell),
  },
  (m) => {
    // The line for new users has a negative top and hangs from -34 to -2, above the component's
    // own box, so whoever places the list must leave that room free. Only `lstTeam` depends on
    // `IsOpen`; the title has to stay, being what opens the list again. Between 56 and 332 the
    // list has 276, enough for four marches: 4 * 64 + 3 * 4 = 268.
    return stack(
      { w: TEAM.w, h: 332 },
      m.groupNewUser(
        stack(
          { left: 0, right: 0, top: -34, h: 32, show: m.NewUserTeam('on') },
          m.bgMask(FILL),
          m.txtNewTeamTitle({ style: 'light', size: 22, left: 10, w: 146 }),
          m.txtNewTeamTime({ style: 'number', size: 20, at: 'right', right: 10, w: 146 }),
        ),
      ),
      m.groupTitle(
        stack(
          { left: 0, right: 0, top: 0, h: 52 },
          m.btnTitle(FILL),
          m.txtTitle({ ...FILL, style: 'number', size: 22, at: 'center', middle: true, untouchable: true }),
        ),
      ),
      m.lstTeam({
        left: 0,
        top: 56,
        bottom: 0,
        w: TEAM.w,
        gap: 4,
        selection: 'none',
        show: m.IsOpen('open'),
      }),
    );
  },
);

// ---- the edges -----------------------------------------------------------------------------------------------------

/** Shortcuts to what is ready in the city. */
export const HudJumpButtons = component(
  'myyae0',
  {
    ViewCount: pages('none', 'some'),
    ShowRedFlag: pages('no', 'yes'),
    AlignModel: pages(2),
    bgMask: picture('HudRes/plaque'),
    btnHidden: BtnJumpHidden,
    lstMenu: list(JumpButton),
    txtRedHotCount: text,
  },
  (m) => {
    // With nothing to jump to, the whole strip disappears, the button that folds it included.
    const some = { show: m.ViewCount('some') } as const;
    // The sizes fit a single `JumpButton` of 60 by 84: the list ends at 8 + 60 = 68, the fold
    // button runs from 78 to 122, and the plaque ends at 130. The red dot and its count need both
    // conditions in their `show` list; with the flag alone, a dot would float over an empty strip.
    return stack(
      { w: 480, h: 92 },
      m.bgMask({ left: 0, w: 130, h: 92, ...some }),
      m.lstMenu({ left: 8, w: 60, h: 84, gap: 0, layout: 'row', ...some }),
      m.btnHidden({ left: 78, ...some }),
      picture('CommonRes/redDot')({
        left: 48,
        top: -4,
        w: 28,
        h: 28,
        show: [m.ShowRedFlag('yes'), m.ViewCount('some')],
      }),
      m.txtRedHotCount({
        style: 'number',
        size: 20,
        at: 'center',
        left: 48,
        top: -4,
        w: 28,
        h: 28,
        show: [m.ShowRedFlag('yes'), m.ViewCount('some')],
      }),
    );
  },
);

/** The icons of the edges are put into `comView`, on a tray as large as they need. */
const COLUMN = { w: 84, h: 440 } as const;
/**
 * No height is given, only the corner and the width, since the icons decide how far down the
 * column goes.
 */
const first = { left: 0, top: 0, w: COLUMN.w } as const;
/**
 * One piece for both menus. Each registers it as a member, so it can be found by name and fitted
 * to the icons.
 */
const tray = picture('CommonRes/shade');
/**
 * The tray starts hidden and no page shows it, so it must be turned on from outside. It is
 * untouchable, so its surface takes no taps.
 */
const under = { ...first, untouchable: true, hidden: true } as const;
/**
 * The tray is placed before `comView` to lie behind the icons. `HudNewWnd` uses this component
 * twice in the same spot, once for war and once for city and world.
 */
export const HUDTopRightMenu = component('lh7m1mo', { AlignModel: pages(2), comView: place, tray }, (m) =>
  stack(COLUMN, m.tray(under), m.comView(first)),
);
/**
 * The same build for the other edge; `HudNewWnd` keeps this one in war as well, so it needs no
 * twin.
 */
export const HUDTopLeftMenu = component('lh7m1mt', { comView: place, tray }, (m) =>
  stack(COLUMN, m.tray(under), m.comView(first)),
);

/** Points back to the own city. */
export const WorldReturnArrow = component(
  'c4lx9f',
  { bgArrow: picture('HudRes/pointer'), txtPos: text, txtPosStr: text },
  ({ bgArrow, txtPos, txtPosStr }) =>
    stack(
      { w: 110, h: 110 },
      bgArrow({ centred: true }),
      txtPos({ style: 'number', size: 22, at: 'center', left: 0, right: 0, top: 30 }),
      txtPosStr({ style: 'light', size: 20, at: 'center', left: 0, right: 0, top: 58 }),
    ),
);

/** Tells of a rally that gathers. */
export const HudJiJieInfo = component('lbm4bs', { title: text, joinBtn: ButtonSmall }, (m) =>
  stack(
    { w: 446, h: 116 },
    picture('HudRes/plaque')(FILL),
    m.title({ style: 'light', size: 22, left: 14, right: 140, top: 6, bottom: 6, lines: 4, middle: true }),
    m.joinBtn({ right: 8, w: 126, h: 66 }),
  ),
);

/**
 * The jump button lies over the position text and, at 64, is higher than the plaque's 44, which
 * gives fingers more room. It stops 70 from the right because the favourites button takes the last
 * 64; stretching it further would take taps from that button.
 */
export const PosInfo = component(
  'ub988u',
  { btnJump: BtnTest, btnFavorit: BtnFavourites, txtInfo: text },
  ({ btnJump, btnFavorit, txtInfo }) =>
    stack(
      { w: 340, h: 64 },
      picture('HudRes/plaque')({ left: 0, right: 70, h: 44 }),
      txtInfo({ style: 'light', at: 'center', left: 8, right: 78, h: 44 }),
      btnJump({ left: 0, right: 70, h: 64 }),
      btnFavorit({ right: 0 }),
    ),
);

// ---- the whole -----------------------------------------------------------------------------------------------------

export const HudNewWnd = component(
  'lh7m1lt',
  {
    MainButtonModel: pages('none', 'city', 'create', 'world', 'friend', 'war'),
    ShowAtkFlag: SWITCH,
    ShowHelpFlag: SWITCH,
    ShowFaceRedHot: SWITCH,
    btnUserFace: ComPlayerHeadIcon,
    btnFight: HudFightButton,
    btnPlayerExp: BtnPlayerExp,
    btnStrength: BtnStrength,
    btnVIP: HudVipButton,
    txtCSKill: text,
    txtCSCity: text,
    txtCSFly: text,
    txtCSTotal: text,
    groupCSScore: group,
    btnBuff: BtnComSmall,
    comCSMap: CSMiniMap,
    lstTeam: WorldTeamList,
    jiJieInfoCell: HudJiJieInfo,
    jumpButtons: HudJumpButtons,
    topRightMenu: HUDTopRightMenu,
    csTopRightMenu: HUDTopRightMenu,
    topLeftMenu: HUDTopLeftMenu,
    mainMenu: HudBottomMenu,
    createList: HudCreateList,
    posInfo: PosInfo,
    posReturn: WorldReturnArrow,
    btnAtkFlag: BtnAttackFlag,
    btnHelpFlag: BtnHelpFlag,
    closeBtn: CloseButton,
    txtLookUserName: text,
    groupLook: group,
    AtkLightMovie: movie,
    HelpLightMovie: movie,
  },
  (m) => {
    // `MainButtonModel` is the one switch for the whole screen; almost every part below names the
    // pages it belongs to.
    const Page = m.MainButtonModel;
    // All pages but `friend`: in someone else's city the player's own figures give way to
    // `groupLook`. On `none` they are all that these conditions leave. A new page has to be added
    // here, or this corner goes missing on it.
    const home = Page('none', 'city', 'create', 'world', 'war');
    // The four lines of the war score are stacked by their height: tops at 4, 32, 60 and 88, the
    // last ending at 116 of 124.
    const score = { style: 'light', size: 22, w: 200, h: 28 } as const;
    // Smaller than the 92 these buttons are drawn at, so that both fit beside `btnBuff`: that ends
    // at 186, the flags start at 194 and 274, with 8 between neighbours.
    const wanted = { w: 72, h: 72, top: 210 } as const;
    // Some parts share a place and rely on their pages never meeting: `topRightMenu` with
    // `csTopRightMenu`, and `mainMenu` with `createList`. Two parts don't follow the pages at all.
    // `posReturn` waits beyond the left edge until it is given a position, and `jiJieInfoCell` is
    // hidden until it is shown from outside. Where a `show` holds a list, as for the red dot and
    // the two flags, every condition in it must be met.
    return stack(
      SCREEN,
      m.posReturn({ left: -3000, top: 0 }),
      m.btnUserFace({ left: 10, top: 60, w: 104, h: 104, show: home }),
      picture('CommonRes/redDot')({
        left: 94,
        top: 56,
        w: 28,
        h: 28,
        untouchable: true,
        show: [home, m.ShowFaceRedHot('on')],
      }),
      m.btnFight({ left: 122, top: 56, show: home }),
      m.btnPlayerExp({ left: 122, top: 106, show: home }),
      m.btnStrength({ left: 122, top: 156, show: home }),
      m.btnVIP({ left: 10, top: 166, show: home }),
      m.btnBuff({ left: 122, top: 214, w: 64, h: 64, show: home }),
      m.btnAtkFlag({ left: 194, ...wanted, show: [home, m.ShowAtkFlag('on')] }),
      m.btnHelpFlag({ left: 274, ...wanted, show: [home, m.ShowHelpFlag('on')] }),
      m.topLeftMenu({ left: 14, top: 258, show: Page('city', 'world', 'war') }),
      m.topRightMenu({ right: 10, top: 62, show: Page('city', 'world') }),
      m.csTopRightMenu({ right: 10, top: 62, show: Page('war') }),
      m.comCSMap({ left: 120, bottom: 472, show: Page('war') }),
      m.lstTeam({ right: 6, top: 528, bottom: 474, show: Page('world', 'war') }),
      m.jiJieInfoCell({ left: 110, top: 292, hidden: true }),
      m.groupCSScore(
        stack(
          { w: 210, h: 124, left: 330, top: 62, show: Page('war') },
          picture('HudRes/plaque')(FILL),
          m.txtCSTotal({ ...score, left: 8, top: 4 }),
          m.txtCSKill({ ...score, left: 8, top: 32 }),
          m.txtCSCity({ ...score, left: 8, top: 60 }),
          m.txtCSFly({ ...score, left: 8, top: 88 }),
        ),
      ),
      m.jumpButtons({ left: 10, bottom: 306, show: Page('city', 'world') }),
      m.posInfo({ left: 205, bottom: 404, show: Page('world', 'war') }),
      m.mainMenu({ left: 0, right: 0, bottom: 0, show: Page('city', 'world', 'war') }),
      m.createList({ left: 0, right: 0, bottom: 0, show: Page('create') }),
      m.groupLook(
        stack(
          { left: 0, right: 0, bottom: 60, h: 90, show: Page('friend') },
          picture('CommonRes/ribbon')({ left: 60, right: 60, h: 64 }),
          m.txtLookUserName({ style: 'number', at: 'center', left: 120, right: 120, h: 64 }),
          m.closeBtn({ right: 24 }),
        ),
      ),
      m.AtkLightMovie(),
      m.HelpLightMovie(),
    );
  },
);
