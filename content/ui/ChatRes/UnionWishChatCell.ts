// Somebody asks for something: a wish, a call for help, a place in a team. A button answers.
import { ButtonSmall, ComPlayerHeadIcon } from '../CommonRes';
import { component, FILL, loader, type Part, row, text } from '../form';
import { LeftChatNameCell, message, RightChatNameCell, SPEAKER } from './shared';

/**
 * Draws a request with a button to answer it. asked() gives the words up to three lines and the
 * button a fixed 150, and message() shows the side of the speaker. The button has no page
 * condition, so the layout has one on the player's own side too.
 */
const asked = (words: typeof text, answer: typeof ButtonSmall): Part[] => [
  row(
    { ...FILL, left: 20, right: 16, gap: 12, closes: true },
    words({ size: 22, lines: 3, middle: true, grow: true, markup: true }),
    answer({ w: 150, purpose: 'main' }),
  ),
];

export const UnionWishChatCell = component(
  'b2opiz',
  {
    stateControl: SPEAKER,
    ownTalkBg: loader,
    othersTalkBg: loader,
    ownNameCell: RightChatNameCell,
    otherNameCell: LeftChatNameCell,
    btnOwerIcon: ComPlayerHeadIcon,
    btnOtherIcon: ComPlayerHeadIcon,
    lbOwn: text,
    lbOthers: text,
    ownWishBtn: ButtonSmall,
    otherWishBtn: ButtonSmall,
  },
  (m) => message(m, { w: 500, h: 104 }, asked(m.lbOthers, m.otherWishBtn), asked(m.lbOwn, m.ownWishBtn)),
);
