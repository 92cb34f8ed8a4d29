// A new alliance: its emblem and what it says of itself. A tap applies to join.
import { ComPlayerHeadIcon, ComUnionIcon } from '../CommonRes';
import { COLOR, column, component, FILL, loader, type Part, row, text } from '../form';
import { LeftChatNameCell, message, RightChatNameCell, SPEAKER } from './shared';

/**
 * Draws the message about a new alliance, once for each speaker. news() fills the inside of a
 * bubble: the emblem at the left, then a column with title, words and hint in the width that
 * remains. CreaGangChatCell calls it with the members of either side, and message() shows the one
 * that stateControl picks.
 */
const news = (
  emblem: typeof ComUnionIcon,
  title: typeof text,
  words: typeof text,
  hint: typeof text,
): Part[] => [
  row(
    { ...FILL, left: 18, right: 18, gap: 12 },
    emblem({ w: 84, h: 84 }),
    column(
      { grow: true, gap: 4, justify: 'center' },
      title({ style: 'heading', size: 24 }),
      words({ size: 22, lines: 2, markup: true }),
      hint({ style: 'small', color: COLOR.jade }),
    ),
  ),
];

/**
 * The three texts go to news() as DesStr_0, lb, DesStr_1. They share one type, so a swapped pair
 * would compile and merely show the wrong text in each place.
 */
export const CreaGangChatCell = component(
  'o54rn',
  {
    stateControl: SPEAKER,
    ownTalkBg: loader,
    othersTalkBg: loader,
    btnOtherIcon: ComPlayerHeadIcon,
    btnOwerIcon: ComPlayerHeadIcon,
    otherLoadIcon: ComUnionIcon,
    ownLoadIcon: ComUnionIcon,
    otherNameCell: LeftChatNameCell,
    ownNameCell: RightChatNameCell,
    lbOwn: text,
    lbOthers: text,
    otherDesStr_0: text,
    ownDesStr_0: text,
    otherDesStr_1: text,
    ownDesStr_1: text,
  },
  (m) =>
    message(
      m,
      { w: 500, h: 150 },
      news(m.otherLoadIcon, m.otherDesStr_0, m.lbOthers, m.otherDesStr_1),
      news(m.ownLoadIcon, m.ownDesStr_0, m.lbOwn, m.ownDesStr_1),
    ),
);
