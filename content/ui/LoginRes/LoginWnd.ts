// The login screen over the city at dusk, and its forms.
import {
  type Box,
  button,
  column,
  component,
  FILL,
  field,
  input,
  list,
  loader,
  mask,
  movie,
  type Part,
  pages,
  picture,
  row,
  stack,
  text,
  title,
} from '../form';
import { groupTab, serverPicker, serverRow } from './servers';
import { ButtonBig, CloseButton, CommonWindow, INSIDE } from './shared';

export const ComBackground = component('kuy62g', { bgLoader: loader }, ({ bgLoader }) =>
  stack({ w: 750, h: 1334 }, bgLoader(FILL)),
);

/**
 * The order matters as well as the names, because serverRow picks the status colour by number:
 * page 1 is 'new' and page 2 is 'open'. Inserting a name before them would shift the colours
 * without any type error.
 */
const STATES = ['none', 'new', 'open', 'repair'] as const;

/**
 * Dot and star can share the place at left 24 because state has one page at a time; 'none' and
 * 'repair' show neither. The loader lies between the dark picture and the text, so what it loads
 * covers the first and not the second.
 */
export const CurrentServer = button(
  'op3711',
  { state: pages(...STATES), bgChangeServer: loader, txtCurrentServer: text },
  ({ state, bgChangeServer, txtCurrentServer }) =>
    stack(
      { w: 440, h: 76 },
      picture('CommonRes/dark')(FILL),
      bgChangeServer(FILL),
      picture('CommonRes/redDot')({ left: 24, show: state('new') }),
      picture('CommonRes/star')({ left: 24, show: state('open') }),
      txtCurrentServer({ style: 'light', size: 28, at: 'center', ...FILL, left: 70, right: 70 }),
      picture('CommonRes/arrow')({ right: 20 }),
    ),
);

// ---- forms -----------------------------------------------------------------------------------------------------

/** A label and the field that it names. */
const entry = (name: Part, place: Part): Box =>
  row({ gap: 14, h: 62 }, name, stack({ grow: true }, field(FILL), place));

/**
 * The fixed width makes the fields of both rows in a form begin at the same x, whatever the length
 * of the captions.
 */
const nameOf = { style: 'heading', size: 26, w: 130 } as const;
/**
 * left and right stand after FILL so that they win over what it sets for those sides; spread the
 * other way round, the text would lose its margin of 16 within the field.
 */
const typed = { size: 26, ...FILL, left: 16, right: 16 } as const;

/**
 * What both account forms have in common. Each spreads this and adds its own button, so a member
 * renamed here is renamed in LoginChangeUser and LoginRegister alike.
 */
const FORM = {
  comPanel: CommonWindow,
  txtInfo_1: text,
  txtInfo_2: text,
  txtUserName: input,
  txtPassword: input,
};

/**
 * Takes parts that the caller has already placed and adds what surrounds them. The panel must come
 * before the column, since it fills the same 650 by 440 area and would otherwise cover the rows.
 * The mask is made here and is not a member of the forms, unlike bgMask in LoginTip.
 */
const form = (panel: Part, account: Box, password: Box, action: Part): Box =>
  stack(
    { w: 750, h: 1334 },
    mask(),
    stack(
      { w: 650, h: 440 },
      panel,
      column({ ...INSIDE, gap: 22, justify: 'center' }, account, password, action),
    ),
  );

/**
 * The numbered captions are tied to the inputs only by the order here: txtInfo_1 names the user
 * name and txtInfo_2 the password.
 */
export const LoginChangeUser = component('uqo8lc', { ...FORM, btnLogin: ButtonBig }, (m) =>
  form(
    m.comPanel(FILL),
    entry(m.txtInfo_1(nameOf), m.txtUserName(typed)),
    entry(m.txtInfo_2(nameOf), m.txtPassword(typed)),
    m.btnLogin({ align: 'center' }),
  ),
);

/**
 * Has the same rows as LoginChangeUser; only the button differs, by its member name and by the
 * purpose 'main'.
 */
export const LoginRegister = component('sihe5l', { ...FORM, btnRegister: ButtonBig }, (m) =>
  form(
    m.comPanel(FILL),
    entry(m.txtInfo_1(nameOf), m.txtUserName(typed)),
    entry(m.txtInfo_2(nameOf), m.txtPassword(typed)),
    m.btnRegister({ align: 'center', purpose: 'main' }),
  ),
);

// ---- servers ---------------------------------------------------------------------------------------------------

export const ServerCell = button(
  'nhunq9',
  {
    state: pages(...STATES),
    IsSelected: pages('no', 'yes'),
    DoubleLine: pages(2),
    txtCurrentServer: text,
    txtStatue: text,
  },
  ({ state, IsSelected, txtCurrentServer, txtStatue }) =>
    serverRow(state, IsSelected, txtCurrentServer, txtStatue),
);

/**
 * Has no members because groupTab draws from the button's own title and selected state. The
 * function is passed itself, not called.
 */
export const ServerGroup = button('sgr4up', {}, groupTab);

/**
 * Hands over the whole of m, from which serverPicker takes the members that Picker names. The
 * three captions go separately, and their order decides which picture each explains: txtInfo_1 the
 * red dot, txtInfo_2 the star, txtInfo_3 the starOff picture.
 */
export const ServerList = component(
  'p19ic5',
  {
    bgMask: mask,
    btnClose: CloseButton,
    chooseNameStr: text,
    lstGroup: list(ServerGroup),
    lstServer: list(ServerCell),
    txtInfo_1: text,
    txtInfo_2: text,
    txtInfo_3: text,
  },
  (m) => serverPicker(m, m.txtInfo_1, m.txtInfo_2, m.txtInfo_3),
);

// ---- the screen ------------------------------------------------------------------------------------------------

export const YuYueBtn = button('zxdtuo', {}, () =>
  stack(
    { w: 320, h: 92 },
    picture('CommonRes/button1')(FILL),
    title({ style: 'button', size: 34, at: 'center', ...FILL }),
  ),
);

/**
 * One of these is on at a time and decides which controls of LoginWnd appear. 'storeGuest' and
 * 'storeUser' show what 'guest' and 'user' do except btnLogin. 'channel' shows the line
 * autoLoginDes, where 'channelButton' shows btnLogin. A new name stays without controls of its own
 * until it is added to the conditions below.
 */
const PAGES = [
  'guest',
  'user',
  'server',
  'servers',
  'name',
  'channel',
  'channelButton',
  'reservation',
  'storeGuest',
  'storeUser',
] as const;

/**
 * Meant to be spread first, so that a button can still replace a value: btnChangeUser and
 * btnRegister turn the width of 160 into 250.
 */
const small = { w: 160, h: 64, purpose: 'other' } as const;
/** Beside the reservation. */
const aside = { ...small, w: 200 } as const;

export const LoginWnd = component(
  'op3715',
  {
    Page: pages(...PAGES),
    ShowWaiting: pages('no', 'yes'),
    comBg: ComBackground,
    blackBg: loader,
    bgTitle: loader,
    bgUserName: field,
    btnCurrentServer: CurrentServer,
    btnLogin: ButtonBig,
    btnNotice: ButtonBig,
    btnLanguage: ButtonBig,
    btnChangeUser: ButtonBig,
    btnCreate: ButtonBig,
    btnRegister: ButtonBig,
    btnRandom: ButtonBig,
    txtTip: text,
    txtUserName: text,
    txtCreateName: input,
    txtErrorCode: text,
    txtVerInfo: text,
    comChangeUser: LoginChangeUser,
    comRegister: LoginRegister,
    comServerList: ServerList,
    teamYYBtn: ButtonBig,
    shareYYBtn: ButtonBig,
    gzhYYBtn: ButtonBig,
    awardYYBtn: ButtonBig,
    ruleYYBtn: ButtonBig,
    bagYYBtn: ButtonBig,
    yuYueBtn: YuYueBtn,
    rankBtn: ButtonBig,
    minGameBtn: ButtonBig,
    autoLoginDes: text,
    showBg: movie,
    movWaiting: movie,
  },
  (m) => {
    const { Page } = m;
    // Governs the stack that holds btnChangeUser and btnRegister, so the two appear and vanish
    // together.
    const account = Page('guest', 'user', 'storeGuest', 'storeUser');
    // Kept in a constant because it is needed twice: as a layer of the screen and as the box whose
    // alpha showBg changes. A second call would give the movie a box other than the one on the
    // screen.
    const background = m.comBg(FILL);
    // Shared with movWaiting in the same way, which turns this very box.
    const spinner = picture('CommonRes/spinner')({ top: 620, centred: true, show: m.ShowWaiting('yes') });
    // Has the same condition as the spinner and must keep it, or one would stay without the other.
    // It comes just before the spinner in the stack and so lies beneath it.
    const shade = picture('CommonRes/dark')({
      top: 590,
      w: 140,
      h: 140,
      alpha: 0.85,
      show: m.ShowWaiting('yes'),
    });
    // The index sets the height: the first button is at 410, the second at 410 + 76 = 486 and the
    // sixth at 410 + 5 * 76 = 790. With a height of 64 this leaves 12 between them. rankBtn and
    // minGameBtn repeat 410 and 486 by hand to stand level with the first two, so change them
    // together.
    const reservation = [m.teamYYBtn, m.shareYYBtn, m.gzhYYBtn, m.awardYYBtn, m.ruleYYBtn, m.bagYYBtn].map(
      (place, i) => place({ ...aside, right: 16, top: 410 + i * 76, show: Page('reservation') }),
    );
    // Later entries lie above earlier ones. The server list and both account forms therefore cover
    // the controls, and the shade and spinner cover even those. The two forms have no page
    // condition here, so changing Page does not hide them. movWaiting runs from 0 to 360, where
    // the end looks like the start, so a repeat shows no jump.
    return stack(
      { w: 750, h: 1334 },
      background,
      m.blackBg(FILL),
      m.bgTitle({ top: 130, w: 520, h: 260 }),

      // Account and start.
      m.bgUserName({ bottom: 322, w: 440, h: 62, alpha: 0.9, show: Page('user', 'storeUser') }),
      m.txtUserName({
        style: 'heading',
        at: 'center',
        bottom: 326,
        w: 410,
        h: 54,
        show: Page('user', 'storeUser'),
      }),
      m.btnCurrentServer({ bottom: 312, show: Page('server') }),
      m.btnLogin({ bottom: 190, w: 340, h: 96, show: [Page('guest', 'user', 'server', 'channelButton')] }),
      stack(
        { w: 530, bottom: 96, show: account },
        m.btnChangeUser({ ...small, w: 250, left: 0 }),
        m.btnRegister({ ...small, w: 250, right: 0 }),
      ),
      m.autoLoginDes({ style: 'light', size: 26, at: 'center', w: 600, bottom: 250, show: Page('channel') }),

      // The ruler's name.
      stack(
        { w: 610, h: 330, bottom: 220, show: Page('name') },
        picture('CommonRes/panel')(FILL),
        column(
          { ...FILL, left: 50, right: 50, top: 44, bottom: 40, gap: 22 },
          m.txtTip({ style: 'heading', at: 'center', size: 30 }),
          row(
            { gap: 14, h: 66 },
            stack({ grow: true }, field(FILL), m.txtCreateName({ ...typed, size: 30, at: 'center' })),
            m.btnRandom({ w: 76, h: 66, purpose: 'other', title: '⟳' }),
          ),
          m.btnCreate({ align: 'center', w: 260, h: 80 }),
        ),
      ),

      // Reservation.
      ...reservation,
      m.yuYueBtn({ bottom: 190, show: Page('reservation') }),
      m.rankBtn({ ...aside, left: 16, top: 410, show: Page('reservation') }),
      m.minGameBtn({ ...aside, left: 16, top: 486, show: Page('reservation') }),

      m.btnNotice({ ...small, right: 16, top: 24 }),
      m.btnLanguage({ ...small, left: 16, top: 24 }),
      m.txtErrorCode({ style: 'light', at: 'center', w: 600, bottom: 56 }),
      m.txtVerInfo({ style: 'light', size: 22, at: 'center', w: 300, bottom: 20, alpha: 0.8 }),
      m.comServerList({ ...FILL, show: Page('servers') }),
      m.comChangeUser(FILL),
      m.comRegister(FILL),
      shade,
      spinner,
      m.showBg({ at: 0, lasts: 500, box: background, property: 'alpha', from: 0, to: 1 }),
      m.movWaiting({ at: 0, lasts: 1000, box: spinner, property: 'rotation', from: 0, to: 360 }),
    );
  },
);
