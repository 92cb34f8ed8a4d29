// One find of the mine is offered for another.
import { BtnCostIcon, ComPlayerHeadIcon } from '../CommonRes';
import { component, FILL, loader, type Part, pages, row, text } from '../form';
import { LeftChatNameCell, message, RightChatNameCell, SPEAKER } from './shared';

/**
 * Draws an offer to exchange, with a button that's there only while the offer is 'open'. Both
 * sides follow the one isExChange of the cell, while stateControl picks the side in message().
 */
const isExChange = pages('open', 'closed');

/**
 * The words get the width the button leaves: 500 - 20 - 16 - 150 - 12 = 302, for at most three
 * lines.
 */
const offer = (state: typeof isExChange, words: typeof text, button: typeof BtnCostIcon): Part[] => [
  row(
    { ...FILL, left: 20, right: 16, gap: 12, closes: true },
    words({ size: 22, lines: 3, middle: true, grow: true, markup: true }),
    button({ w: 150, show: state('open') }),
  ),
];

export const MiningExchangeChatCell = component(
  's4kyt',
  {
    stateControl: SPEAKER,
    isExChange,
    ownTalkBg: loader,
    othersTalkBg: loader,
    lbOwn: text,
    lbOthers: text,
    btnOtherIcon: ComPlayerHeadIcon,
    btnOwerIcon: ComPlayerHeadIcon,
    otherExChangeBtn: BtnCostIcon,
    ownExChangeBtn: BtnCostIcon,
    otherNameCell: LeftChatNameCell,
    ownNameCell: RightChatNameCell,
  },
  (m) =>
    message(
      m,
      { w: 500, h: 104 },
      offer(m.isExChange, m.lbOthers, m.otherExChangeBtn),
      offer(m.isExChange, m.lbOwn, m.ownExChangeBtn),
    ),
);
