// What scouts have seen. A tap opens the report.
import { ComPlayerHeadIcon } from '../CommonRes';
import { column, component, FILL, GAP, loader, type Part, picture, row, text } from '../form';
import { LeftChatNameCell, message, RightChatNameCell, SPEAKER } from './shared';

/**
 * Draws a scouting report for either speaker. report() puts a fixed picture beside a column of
 * title and details, and MailViewChatCell calls it once for each side, leaving it to message() to
 * show the right one.
 */
const report = (title: typeof text, about: typeof text): Part[] => [
  row(
    { ...FILL, left: 18, right: 18, gap: 10 },
    picture('ChatRes/report')({ w: 52, h: 52 }),
    column(
      { grow: true, gap: GAP.tight, justify: 'center' },
      title({ style: 'heading', size: 24 }),
      about({ size: 22, markup: true }),
    ),
  ),
];

/**
 * The bubble's 528 is the full room that shared.ts leaves beside the head, so it can't grow wider
 * without passing that limit.
 */
export const MailViewChatCell = component(
  'w32ou',
  {
    stateControl: SPEAKER,
    ownTalkBg: loader,
    othersTalkBg: loader,
    btnOtherIcon: ComPlayerHeadIcon,
    btnOwerIcon: ComPlayerHeadIcon,
    otherNameCell: LeftChatNameCell,
    ownNameCell: RightChatNameCell,
    otherDesStr_0: text,
    ownDesStr_0: text,
    oherPlayerName_0: text,
    ownPlayerName_0: text,
  },
  (m) =>
    message(
      m,
      { w: 528, h: 92 },
      report(m.otherDesStr_0, m.oherPlayerName_0),
      report(m.ownDesStr_0, m.ownPlayerName_0),
    ),
);
