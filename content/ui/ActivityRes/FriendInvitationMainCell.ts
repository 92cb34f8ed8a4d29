// Invited friends with their chests, and what inviting brings.
import { ComPlayerHeadIcon, ComRedDot, RuleButton, TabButton } from '../CommonRes';
import {
  button,
  column,
  component,
  FILL,
  GAP,
  list,
  listPanel,
  loader,
  pages,
  picture,
  row,
  SCENE,
  sheetPage,
  spare,
  stack,
  tabs,
} from '../form';
import { ZQJZAwardCell } from './shared';

/** To the friend's code. */
export const BindingBtn = button(
  'jh4v76',
  { ShowRedDot: pages('off', 'on'), boxIcon: loader, loadIcon: loader },
  (m) =>
    stack(
      { w: 112, h: 112 },
      picture('CommonRes/glow')(FILL),
      m.loadIcon({ left: 8, right: 8, top: 8, bottom: 8 }),
      stack({ w: 2, h: 2 }, m.boxIcon({ w: 2, h: 2 })),
      ComRedDot({ right: 0, top: 0, show: m.ShowRedDot('on') }),
    ),
);

/**
 * The glow and the chest show together on the page yes, and otherwise the head stands alone. They
 * share a middle: 72 wide from -4 and 56 wide from 4 both have it 32 from the right and the
 * bottom, so a new size for one needs a new offset.
 */
export const FriendInvitationHeadCell = component(
  'dkaopi',
  { showBox: pages('no', 'yes'), headIcon: ComPlayerHeadIcon, boxBtn: loader },
  (m) =>
    stack(
      { w: 124, h: 124 },
      m.headIcon,
      picture('CommonRes/glow')({ right: -4, bottom: -4, w: 72, h: 72, show: m.showBox('yes') }),
      m.boxBtn({
        right: 4,
        bottom: 4,
        w: 56,
        h: 56,
        url: 'ui://ActivityRes/boxReady',
        show: m.showBox('yes'),
      }),
    ),
);

/**
 * The list of heads is 124 high, just as its cells are, and stands in the middle of a strip of
 * 156. The tabs are given in the order of the pages of tabType. One award list serves both of them
 * and isn't switched by the page, so what fills it has to match the chosen tab.
 */
export const FriendInvitationMainCell = component(
  'j3vqpd',
  {
    tabType: pages('inviter', 'invited'),
    loadBg: loader,
    btnBg: spare(loader),
    bindingBtn: BindingBtn,
    awardList: list(ZQJZAwardCell),
    headList: list(FriendInvitationHeadCell),
    sendHeadIcon: ComPlayerHeadIcon,
    tabBtn_0: TabButton,
    tabBtn_1: TabButton,
    ruleBtn: RuleButton,
  },
  (m) =>
    sheetPage(
      stack(
        { h: 230 },
        picture('CommonRes/nightPanel')(FILL),
        m.loadBg({ ...FILL, left: 10, right: 10, top: 10, bottom: 10, ...SCENE }),
        m.bindingBtn({ left: 40, bottom: 50 }),
        m.ruleBtn({ right: 18, bottom: 18 }),
      ),
      stack(
        { h: 156 },
        picture('CommonRes/dark')(FILL),
        row(
          { ...FILL, left: 16, right: 16, gap: GAP.near },
          m.sendHeadIcon({ align: 'center' }),
          m.headList({ grow: true, h: 124, align: 'center', layout: 'row', gap: 14, selection: 'none' }),
        ),
      ),
      column({ gap: 0 }, tabs(m.tabType, m.tabBtn_0, m.tabBtn_1)),
      listPanel(m.awardList, { selection: 'none' }),
    ),
);
