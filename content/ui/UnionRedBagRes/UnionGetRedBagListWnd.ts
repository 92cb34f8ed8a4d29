// The red packets that are there, from the game and from the alliance.
import { ButtonBig, ButtonSmall, CloseButton, ComPlayerHeadIcon, ComRedDot } from '../CommonRes';
import {
  button,
  column,
  component,
  emptyText,
  FILL,
  GAP,
  list,
  listPanel,
  loader,
  mask,
  pages,
  picture,
  row,
  selected,
  spare,
  stack,
  text,
} from '../form';
import { redPaper } from './envelope';

/**
 * Lists red packets under two tabs, one for the game's and one for the alliance's. A row shows its
 * state through btnState: the keys 0, 1 and 2 are the places of taken, gone and noMore, which dim
 * the button to 0.8, while open, the fourth, leaves it at full strength. The dimming alone doesn't
 * stop a tap.
 */
export const UnionGetRedBagCell_2 = component(
  'ps1a11',
  {
    btnState: pages('taken', 'gone', 'noMore', 'open'),
    loadIcon: loader,
    playerName: text,
    nameStr: text,
    useBtn: ButtonBig,
    headIcon: ComPlayerHeadIcon,
    timeStr: text,
  },
  (m) =>
    stack(
      { w: 570, h: 136 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 16, right: 16, bottom: 6, gap: GAP.near },
        m.headIcon({ w: 88, h: 88 }),
        column(
          { grow: true, gap: 2, justify: 'center' },
          m.playerName({ style: 'heading', size: 24 }),
          m.nameStr({ style: 'small' }),
          m.timeStr({ style: 'small' }),
        ),
        m.loadIcon({ w: 64, h: 64 }),
        m.useBtn({ w: 150, by: m.btnState.changes({ alpha: { 0: 0.8, 1: 0.8, 2: 0.8 } }) }),
      ),
    ),
);

/**
 * A radio button keeps its chosen state, and selected() reads it to swap the picture and the
 * title. The title exists twice in the same place, so titleUp and titleDown both need their text,
 * or the label vanishes when the tab is chosen. The red dot comes last, to lie over the pictures,
 * and depends on ShowRedDot alone, not on the choice.
 */
export const RedBagTabButton = button(
  'ps1ax',
  { ShowRedDot: pages('off', 'on'), titleUp: text, titleDown: text, redDot: ComRedDot },
  (m) =>
    stack(
      { w: 280, h: 64 },
      picture('CommonRes/tabOff')({ ...FILL, show: selected('no') }),
      picture('CommonRes/tabOn')({ ...FILL, show: selected('yes') }),
      m.titleUp({
        style: 'button',
        size: 24,
        at: 'center',
        ...FILL,
        left: 10,
        right: 10,
        show: selected('no'),
      }),
      m.titleDown({
        style: 'button',
        size: 24,
        at: 'center',
        ...FILL,
        left: 10,
        right: 10,
        show: selected('yes'),
      }),
      m.redDot({ right: 0, top: -4, show: m.ShowRedDot('on') }),
    ),
  { button: { mode: 'radio' } },
);

/**
 * Each tab button is tied to a page of tabType, so choosing one also shows or hides the line with
 * desStr and jumpVip, which belongs to the game page only. The text for an empty list follows
 * hasAny, not the number of rows, so hasAny has to be set whenever the list is filled.
 */
export const UnionGetRedBagListWnd = component(
  'ps1av',
  {
    loadBg: spare(loader),
    tabType: pages('game', 'alliance'),
    hasAny: pages('no', 'yes'),
    bgMask: mask,
    list: list(UnionGetRedBagCell_2),
    closeBtn: CloseButton,
    systemTabBtn: RedBagTabButton,
    unionTabBtn: RedBagTabButton,
    doDataStr: text,
    desStr: text,
    jumpVip: ButtonSmall,
  },
  (m) =>
    redPaper(
      { w: 690, h: 1000, behind: m.bgMask, close: m.closeBtn },
      row(
        { h: 66, gap: GAP.near, justify: 'center' },
        m.systemTabBtn({ tab: m.tabType('game') }),
        m.unionTabBtn({ tab: m.tabType('alliance') }),
      ),
      row(
        { h: 66, gap: GAP.near, show: m.tabType('game') },
        m.desStr({ style: 'light', size: 24, grow: true }),
        m.jumpVip({ w: 130 }),
      ),
      listPanel(m.list, {}, emptyText(m.doDataStr, m.hasAny('no'))),
    ),
);
