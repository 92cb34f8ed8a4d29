// Where a ruler's army has pitched its tents on the world map.
import { ButtonSmall, ComPlayerHeadIcon } from '../CommonRes';
import { component, FILL, loader, pages, stack, text } from '../form';
import { cardActions, cardWindow, pointing, rulerHead, worldCard } from './worldCards';

/**
 * bgImage is listed before playerIcon in the 104 square, so it lies behind the face. Strength and
 * alliance have a line of 26 each between head and buttons. btnShare and btnCollection aren't
 * placed here but go to worldCard with the rest of m.
 */
export const WorldCampInfoCell = component(
  'lmfr7v',
  {
    ActModel: pages('own', 'ally', 'other'),
    ...pointing,
    bgImage: loader,
    playerIcon: ComPlayerHeadIcon,
    btnAct1: ButtonSmall,
    btnAct2: ButtonSmall,
    btnAct3: ButtonSmall,
    btnCollection: ButtonSmall,
    btnShare: ButtonSmall,
    txtForce: text,
    txtGuild: text,
    txtPos: text,
    txtUserName: text,
  },
  (m) =>
    worldCard(
      284,
      m,
      rulerHead(
        stack({ w: 104, h: 104 }, m.bgImage(FILL), m.playerIcon(FILL)),
        m.txtUserName,
        m.txtPos({ style: 'small', grow: true }),
      ),
      m.txtForce({ style: 'small', h: 26 }),
      m.txtGuild({ style: 'small', h: 26 }),
      cardActions(m.btnAct1, m.btnAct2, m.btnAct3),
    ),
);

/**
 * The window adds no layout of its own here; it takes the cell as it is.
 */
export const WorldCampInfo = cardWindow('tgky4r', WorldCampInfoCell);
