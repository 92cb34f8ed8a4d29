// Where a treasure lies. A tap leads there.
import { ComPlayerHeadIcon } from '../CommonRes';
import { column, component, FILL, GAP, loader, type Part, picture, row, text } from '../form';
import { LeftChatNameCell, message, RightChatNameCell, SPEAKER } from './shared';

/**
 * Draws a message about a place for either speaker. place() sets a fixed sign beside a name and a
 * line that may hold markup, and message() shows the side stateControl names.
 */
const place = (name: typeof text, where: typeof text): Part[] => [
  row(
    { ...FILL, left: 18, right: 18, gap: 10 },
    picture('CommonRes/place')({ w: 40, h: 40 }),
    column(
      { grow: true, gap: GAP.tight, justify: 'center' },
      name({ style: 'heading', size: 24 }),
      where({ size: 22, markup: true }),
    ),
  ),
];

/**
 * DesStr_0 is the name and lb the line below it. Both are texts, so only the order of arguments
 * keeps them apart.
 */
export const TreasureChatCell = component(
  'jnh516',
  {
    stateControl: SPEAKER,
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
  },
  (m) => message(m, { w: 460, h: 92 }, place(m.otherDesStr_0, m.lbOthers), place(m.ownDesStr_0, m.lbOwn)),
);
