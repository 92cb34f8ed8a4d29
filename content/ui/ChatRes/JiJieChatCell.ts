// A rally: whom it's against, how far that is, and how long one can still join.
import { ComPlayerHeadIcon } from '../CommonRes';
import { column, component, FILL, loader, type Part, pages, picture, row, stack, text } from '../form';
import { LeftChatNameCell, message, RightChatNameCell, SPEAKER } from './shared';

/**
 * Draws the call to a rally for either speaker, with a look that depends on whether it's still
 * gathering. The cell's one timeState goes to rally() for both sides, and message() picks the side
 * by stateControl. So the speaker and the rally's state are set independently.
 */
const timeState = pages('gathers', 'over');

/**
 * On 'over', page 1 counted from 0, the picture fades to 0.5 and the box with the time disappears.
 * While it gathers, the column of texts gets what the rest leaves: 528 - 36 for the margins - 60 -
 * 130 - 24 for two gaps = 278.
 */
const rally = (
  state: typeof timeState,
  words: typeof text,
  target: typeof text,
  distance: typeof text,
  time: typeof text,
): Part[] => [
  row(
    { ...FILL, left: 18, right: 18, gap: 12 },
    picture('ChatRes/rally')({ w: 60, h: 60, by: state.changes({ alpha: { 1: 0.5 } }) }),
    column(
      { grow: true, gap: 4, justify: 'center' },
      words({ style: 'heading', size: 24, markup: true }),
      target({ size: 22, markup: true }),
      distance({ style: 'small' }),
    ),
    stack(
      { w: 130, h: 44, show: state('gathers') },
      picture('CommonRes/dark')(FILL),
      time({ style: 'number', size: 22, at: 'center', ...FILL, left: 6, right: 6 }),
    ),
  ),
];

/**
 * All four texts of a side have the same type, so their order alone decides which is the heading,
 * the target, the distance and the time.
 */
export const JiJieChatCell = component(
  'qq9oh',
  {
    stateControl: SPEAKER,
    timeState,
    ownTalkBg: loader,
    othersTalkBg: loader,
    btnOtherIcon: ComPlayerHeadIcon,
    btnOwerIcon: ComPlayerHeadIcon,
    otherNameCell: LeftChatNameCell,
    ownNameCell: RightChatNameCell,
    lbOwn: text,
    lbOthers: text,
    otherDesStr_0: text,
    ownDesStr_0: text,
    otherDesStr_1: text,
    ownDesStr_1: text,
    otherTimeStr: text,
    ownTimeStr: text,
  },
  (m) =>
    message(
      m,
      { w: 528, h: 124 },
      rally(m.timeState, m.lbOthers, m.otherDesStr_0, m.otherDesStr_1, m.otherTimeStr),
      rally(m.timeState, m.lbOwn, m.ownDesStr_0, m.ownDesStr_1, m.ownTimeStr),
    ),
);
