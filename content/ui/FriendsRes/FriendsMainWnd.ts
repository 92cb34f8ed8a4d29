// Friends, those who want to be, and those who are blocked.
import { ButtonBig, ButtonSmall, CommonFullScreenWnd, ComPlayerHeadIcon, TabButton } from '../CommonRes';
import {
  actions,
  column,
  component,
  emptyText,
  FILL,
  fullScreen,
  GAP,
  group,
  inPanel,
  list,
  listPanel,
  loader,
  pages,
  picture,
  row,
  stack,
  strip,
  tabs,
  text,
} from '../form';

const HEAD = { w: 100, h: 100 };
const BUTTON = { w: 132, h: 60 };

export const FriendBlackCell = component(
  'f3c9c',
  {
    headIR: ComPlayerHeadIcon,
    areaIcon: loader,
    btn: ButtonBig,
    playerName: text,
    playerLv: text,
    locLabel: text,
  },
  (m) =>
    strip(
      { h: 132, picture: m.headIR(HEAD), title: m.playerName, end: m.btn({ w: 160, h: 64 }) },
      m.playerLv({ size: 22 }),
      row(
        { gap: GAP.tight },
        m.areaIcon({ w: 24, h: 24, url: 'ui://CommonRes/place' }),
        m.locLabel({ style: 'small', grow: true }),
      ),
    ),
);

export const FriendsCell = component(
  'pu008',
  {
    lineType: pages(2),
    cellType: pages('friend', 'application'),
    HelpModel: pages('none', 'helped', 'wanted'),
    bgBox: loader,
    userIcon: ComPlayerHeadIcon,
    areaIcon: loader,
    clearBtn: ButtonSmall,
    okBtn: ButtonSmall,
    userNameLabel: text,
    userLvLabel: text,
    locLabel: text,
    onLineLabel: text,
    timeLabel: text,
    btnSendPoint: ButtonSmall,
    btnFriendGoto: ButtonSmall,
    btnGetPoint: ButtonBig,
  },
  (m) => {
    const buttons = stack(
      { w: 2 * BUTTON.w + GAP.tight, h: 2 * BUTTON.h + GAP.tight },
      column(
        { ...FILL, gap: GAP.tight, justify: 'center', show: m.cellType('friend') },
        row(
          { gap: GAP.tight },
          m.btnGetPoint({ ...BUTTON, purpose: 'claim', title: '@friends.collect' }),
          m.btnSendPoint({ ...BUTTON, title: '@friends.send' }),
        ),
        m.btnFriendGoto({ h: BUTTON.h, align: 'fill', title: '@friends.visit' }),
      ),
      column(
        { right: 0, w: 160, gap: GAP.tight, show: m.cellType('application') },
        m.okBtn({ h: BUTTON.h, align: 'fill' }),
        m.clearBtn({ h: BUTTON.h, align: 'fill' }),
      ),
    );
    const corner = { style: 'small', w: 130, bottom: 10 } as const;
    return strip(
      {
        h: 148,
        reach: m.bgBox,
        picture: m.userIcon(HEAD),
        title: m.userNameLabel,
        end: buttons,
        over: [m.onLineLabel({ ...corner, left: 130 }), m.timeLabel({ ...corner, left: 270 })],
      },
      m.userLvLabel({ size: 22, lines: 2, h: 54 }),
      row(
        { gap: GAP.tight },
        m.areaIcon({ w: 24, h: 24, url: 'ui://CommonRes/place', untouchable: true }),
        m.locLabel({ style: 'small', grow: true }),
      ),
    );
  },
);

export const FriendsMainWnd = component(
  'pu002',
  {
    PageIndex: pages('friends', 'applications', 'blocked'),
    ShowNone: pages('no', 'yes'),
    titleBg: CommonFullScreenWnd,
    friendsList: list(FriendsCell),
    listBlack: list(FriendBlackCell),
    btnSearch: ButtonSmall,
    btnLog: ButtonSmall,
    tButton1: TabButton,
    tButton2: TabButton,
    tButton3: TabButton,
    menuGroup: group,
    btnFriendPoint: ButtonSmall,
    btnOneKey: ButtonBig,
    txtTodayPoint: text,
    noTipLabel: text,
  },
  (m) =>
    fullScreen(
      m.titleBg,
      m.menuGroup(tabs(m.PageIndex, m.tButton1, m.tButton2, m.tButton3)),
      column(
        { grow: true, gap: GAP.near, closes: true },
        row(
          { gap: GAP.near, h: 64, pad: [0, 12], show: m.PageIndex('friends') },
          m.txtTodayPoint({ grow: true }),
          picture('FriendsRes/friendship')({ w: 40, h: 40 }),
          m.btnFriendPoint({ w: 190 }),
        ),
        listPanel(
          m.friendsList,
          { show: m.PageIndex('friends', 'applications') },
          inPanel(m.listBlack, { show: m.PageIndex('blocked') }),
          emptyText(m.noTipLabel, m.ShowNone('yes')),
        ),
      ),
      actions(
        m.btnSearch({ w: 208 }),
        m.btnLog({ w: 208 }),
        m.btnOneKey({ w: 208, h: 66, purpose: 'claim', show: m.PageIndex('friends') }),
      ),
    ),
);
