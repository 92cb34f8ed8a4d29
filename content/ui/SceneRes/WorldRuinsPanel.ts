// Ruins on the world map: what may lie in them, and how long they can be dug in.
import { ButtonSmall, ComAwardIcon } from '../CommonRes';
import { component, list, loader, pages, text } from '../form';
import {
  cardActions,
  cardHead,
  cardPicture,
  cardSpoils,
  cardWindow,
  pointing,
  worldCard,
} from './worldCards';

/**
 * Lays out the card of a ruin, 394 high: head, spoils, two lines for times, then up to three
 * actions. The texts of both times are set apart from the spoils, each with a fixed height of 26,
 * so a long text in one does not move the other. The finished cell is then handed to cardWindow.
 */
export const WorldRuinsInfoCell = component(
  'jkj9dn',
  {
    ActModel: pages('free', 'digging'),
    ...pointing,
    bgImage: loader,
    btnAct1: ButtonSmall,
    btnAct2: ButtonSmall,
    btnAct3: ButtonSmall,
    txtDesc: text,
    lstAwards: list(ComAwardIcon),
    btnShare: ButtonSmall,
    btnCollection: ButtonSmall,
    imgLoader: loader,
    txtUserName: text,
    txtPos: text,
    txtLastTime: text,
    txtWorkTime: text,
  },
  (m) =>
    worldCard(
      394,
      m,
      cardHead(cardPicture(m.bgImage, m.imgLoader), m.txtUserName, m.txtPos({ style: 'small' })),
      ...cardSpoils(m.txtDesc({ style: 'small', h: 28 }), m.lstAwards),
      m.txtLastTime({ style: 'small', h: 26 }),
      m.txtWorkTime({ style: 'small', h: 26 }),
      cardActions(m.btnAct1, m.btnAct2, m.btnAct3),
    ),
);

export const WorldRuinsPanel = cardWindow('tax1ck', WorldRuinsInfoCell);
