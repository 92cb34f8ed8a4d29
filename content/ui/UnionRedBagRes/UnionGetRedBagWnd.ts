// What was in a red packet, and who had how much of it.
import { CloseButton, ComPlayerHeadIcon } from '../CommonRes';
import {
  column,
  component,
  FILL,
  GAP,
  list,
  listPanel,
  loader,
  mask,
  pages,
  picture,
  row,
  spare,
  stack,
  text,
} from '../form';
import { redPaper } from './envelope';

/**
 * Shows the sender, the player's own share and a list of all who took one. The row's medal appears
 * only on the page isMaxMoney yes; the row compares no amounts itself, so the page must be set for
 * the right row, and set back to no when a row is used again for another player.
 */
export const UnionGetRedBagCell = component(
  'v9zio',
  {
    isMaxMoney: pages('no', 'yes'),
    nameStr: text,
    timeStr: text,
    getValueStr: text,
    headIcon: ComPlayerHeadIcon,
  },
  (m) =>
    stack(
      { w: 560, h: 100 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 16, right: 20, bottom: 6, gap: GAP.near },
        m.headIcon({ w: 72, h: 72 }),
        column(
          { grow: true, gap: 2, justify: 'center' },
          m.nameStr({ style: 'heading', size: 24 }),
          m.timeStr({ style: 'small' }),
        ),
        picture('CommonRes/medal1')({ w: 48, h: 48, show: m.isMaxMoney('yes') }),
        picture('CommonRes/cost2')({ w: 32, h: 32 }),
        m.getValueStr({ style: 'heading', w: 80 }),
      ),
    ),
);

/**
 * On the page nothing, the amount and desStr_4 are hidden, while the sender, desStr and the list
 * stay. The amount and the text after it are both 180 wide and the amount is aligned right, so
 * they meet in the middle however many digits there are. An empty list shows a fixed text, so no
 * page is needed for it here.
 */
export const UnionGetRedBagWnd = component(
  'v9zim',
  {
    loadBg: spare(loader),
    loadBg_2: spare(loader),
    myGet: pages('nothing', 'share'),
    bgMask: mask,
    closeBtn: CloseButton,
    headIcon: ComPlayerHeadIcon,
    desStr: text,
    playerNameStr: text,
    desStr_3: text,
    desStr_4: text,
    list: list(UnionGetRedBagCell),
    desStr_2: text,
    getValueStr: text,
  },
  (m) =>
    redPaper(
      { w: 690, h: 1000, behind: m.bgMask, close: m.closeBtn },
      column(
        { gap: 4 },
        m.headIcon({ w: 96, h: 96, align: 'center' }),
        m.playerNameStr({ style: 'number', size: 28, at: 'center' }),
        m.desStr_2({ style: 'light', size: 24, at: 'center' }),
      ),
      row(
        { h: 60, gap: GAP.near, justify: 'center', show: m.myGet('share') },
        m.getValueStr({ style: 'title', size: 48, at: 'right', w: 180 }),
        m.desStr_3({ style: 'number', size: 28, w: 180 }),
      ),
      m.desStr_4({ style: 'light', at: 'center', show: m.myGet('share') }),
      m.desStr({ style: 'light', at: 'center' }),
      listPanel(m.list, { empty: '@redPacket.untouched' }),
    ),
);
