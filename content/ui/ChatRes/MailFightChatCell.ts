// Who has fought whom. A tap opens the report.
import { ComAnimotionAndImgCell, ComPlayerHeadIcon } from '../CommonRes';
import { type Box, column, component, loader, type Part, stack, text } from '../form';
import { LeftChatNameCell, message, RightChatNameCell, SPEAKER } from './shared';

/**
 * Draws a battle as a title above two fighters standing side by side. MailFightChatCell groups the
 * members of each speaker's side into two Fighter objects, battle() places them, and fighter()
 * builds each one from its head, alliance and name. message() then shows the bubble of the
 * speaker. HEAD sizes the heads and also sets where names and figures go, so changing it moves all
 * of them.
 */
const HEAD = 68;
/** From a figure's corner to its feet, which stand where heads end. */
const FEET = { x: 79, y: 112 } as const;

/**
 * Names the pieces of one fighter, so that alliance and name, both plain texts, can't be mixed up
 * by order.
 */
interface Fighter {
  head: typeof ComPlayerHeadIcon;
  /**
   * Given for the second fighter only; without it fighter() adds nothing to the stack.
   */
  figure?: typeof ComAnimotionAndImgCell;
  alliance: typeof text;
  name: typeof text;
}

/**
 * A figure is placed by its feet: left is 34 - 79 = -45 and top is 68 - 112 = -44, so the feet
 * land at 34, 68, below the middle of the head. It follows the head in the stack and so lies over
 * it. The column fills the height exactly: 4 + 28 + 2 + 42 = 76.
 */
const fighter = (left: number, { head, figure, alliance, name }: Fighter): Box =>
  stack(
    { left, top: 46, w: 240, h: 76 },
    head({ w: HEAD, h: HEAD, left: 0, top: 2 }),
    ...(figure ? [figure({ left: HEAD / 2 - FEET.x, top: HEAD - FEET.y })] : []),
    column(
      { left: HEAD + 8, right: 0, top: 4, gap: 2 },
      alliance({ style: 'small', h: 28 }),
      name({ size: 22, lines: 2, lineSpacing: 2, h: 42 }),
    ),
  );

/**
 * Each fighter is 240 wide, so they span 18 to 258 and 272 to 512 in the bubble of 528.
 */
const battle = (title: typeof text, first: Fighter, second: Fighter): Part[] => [
  title({ style: 'heading', size: 24, left: 20, right: 20, top: 10, markup: true }),
  fighter(18, first),
  fighter(272, second),
];

export const MailFightChatCell = component(
  'egbbr',
  {
    stateControl: SPEAKER,
    ownTalkBg: loader,
    othersTalkBg: loader,
    btnOtherIcon: ComPlayerHeadIcon,
    btnOwerIcon: ComPlayerHeadIcon,
    otherPlayerIcon_0: ComPlayerHeadIcon,
    otherPlayerIcon_1: ComPlayerHeadIcon,
    ownPlayerIcon_0: ComPlayerHeadIcon,
    ownPlayerIcon_1: ComPlayerHeadIcon,
    ownGangName_0: text,
    oherGangName_0: text,
    otherDesStr_0: text,
    ownDesStr_0: text,
    oherPlayerName_0: text,
    oherGangName_1: text,
    oherPlayerName_1: text,
    ownPlayerName_0: text,
    ownGangName_1: text,
    ownPlayerName_1: text,
    otherNameCell: LeftChatNameCell,
    ownNameCell: RightChatNameCell,
    otherAnimotinCell: ComAnimotionAndImgCell,
    ownAnimotinCell: ComAnimotionAndImgCell,
  },
  (m) =>
    message(
      m,
      { w: 528, h: 134 },
      battle(
        m.otherDesStr_0,
        { head: m.otherPlayerIcon_0, alliance: m.oherGangName_0, name: m.oherPlayerName_0 },
        {
          head: m.otherPlayerIcon_1,
          figure: m.otherAnimotinCell,
          alliance: m.oherGangName_1,
          name: m.oherPlayerName_1,
        },
      ),
      battle(
        m.ownDesStr_0,
        { head: m.ownPlayerIcon_0, alliance: m.ownGangName_0, name: m.ownPlayerName_0 },
        {
          head: m.ownPlayerIcon_1,
          figure: m.ownAnimotinCell,
          alliance: m.ownGangName_1,
          name: m.ownPlayerName_1,
        },
      ),
    ),
);
