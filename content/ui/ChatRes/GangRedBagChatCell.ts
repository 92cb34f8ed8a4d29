// A red packet with its greeting. A tap opens it, or tells who got what.
import { ComPlayerHeadIcon } from '../CommonRes';
import { column, component, FILL, loader, type Part, pages, row, stack, text } from '../form';
import { LeftChatNameCell, message, RightChatNameCell, SPEAKER } from './shared';

/**
 * Draws a red packet message for either speaker. The one redBagState of the cell is handed to
 * packet() for both sides, so the picture fades the same way whoever sent it. message() then shows
 * the side that stateControl names.
 */
const redBagState = pages('closed', 'opened');

/**
 * Pages count from 0, so the key 1 in changes() means 'opened': the packet's alpha drops to 0.45
 * then. The mark comes after the sign in the stack and so lies over its lower right corner.
 */
const packet = (
  state: typeof redBagState,
  sign: typeof loader,
  mark: typeof loader,
  words: typeof text,
  kind: typeof text,
): Part[] => [
  row(
    { ...FILL, left: 18, right: 18, gap: 14 },
    stack(
      { w: 72, h: 72 },
      sign({ ...FILL, url: 'ui://ChatRes/redPacket', by: state.changes({ alpha: { 1: 0.45 } }) }),
      mark({ w: 34, h: 34, right: 0, bottom: 0, url: 'ui://CommonRes/checkOn' }),
    ),
    column(
      { grow: true, gap: 4, justify: 'center' },
      words({ size: 24, lines: 2, markup: true }),
      kind({ style: 'small' }),
    ),
  ),
];

/**
 * In each call the LoadIcon is the packet and the LineIcon the mark. Both are loaders, so the
 * compiler wouldn't notice if they were swapped.
 */
export const GangRedBagChatCell = component(
  'cbj8z',
  {
    stateControl: SPEAKER,
    redBagState,
    ownTalkBg: loader,
    othersTalkBg: loader,
    btnOtherIcon: ComPlayerHeadIcon,
    btnOwerIcon: ComPlayerHeadIcon,
    otherDesStr_0: text,
    ownDesStr_0: text,
    otherDesStr_1: text,
    ownDesStr_1: text,
    otherLoadIcon: loader,
    ownLoadIcon: loader,
    oherLineIcon: loader,
    ownLineIcon: loader,
    otherNameCell: LeftChatNameCell,
    ownNameCell: RightChatNameCell,
  },
  (m) =>
    message(
      m,
      { w: 460, h: 124 },
      packet(m.redBagState, m.otherLoadIcon, m.oherLineIcon, m.otherDesStr_0, m.otherDesStr_1),
      packet(m.redBagState, m.ownLoadIcon, m.ownLineIcon, m.ownDesStr_0, m.ownDesStr_1),
    ),
);
