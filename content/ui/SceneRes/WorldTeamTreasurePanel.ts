// A treasure that the player's alliance has found.
import { ButtonSmall, CMTitleLabel, ComAwardIcon } from '../CommonRes';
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
 * Lays out a treasure's card, 460 high: head, three lines of 28 for the alliance and the times,
 * the spoils and five actions. overTime stands above miningTime, though they are declared the
 * other way round. The spoils are headed by a titleCell instead of a plain text; it fills the
 * width and starts with bgType 2.
 */
export const WorldTeamTreasureCell = component(
  'se1lf9',
  {
    ActModel: pages('explored', 'free', 'foreign', 'own'),
    ...pointing,
    bgImage: loader,
    btnShare: ButtonSmall,
    btnCollection: ButtonSmall,
    imgLoader: loader,
    nameStr: text,
    txtPos: text,
    gangNameStr: text,
    miningTime: text,
    overTime: text,
    btnAct1: ButtonSmall,
    btnAct2: ButtonSmall,
    btnAct3: ButtonSmall,
    btnAct4: ButtonSmall,
    btnAct5: ButtonSmall,
    titleCell: CMTitleLabel,
    lstAwards: list(ComAwardIcon),
  },
  (m) =>
    worldCard(
      460,
      m,
      cardHead(cardPicture(m.bgImage, m.imgLoader), m.nameStr, m.txtPos({ style: 'small' })),
      m.gangNameStr({ style: 'small', h: 28 }),
      m.overTime({ style: 'small', h: 28 }),
      m.miningTime({ style: 'small', h: 28 }),
      ...cardSpoils(m.titleCell({ h: 40, align: 'fill', start: { bgType: 2 } }), m.lstAwards),
      cardActions(m.btnAct1, m.btnAct2, m.btnAct3, m.btnAct4, m.btnAct5),
    ),
);

export const WorldTeamTreasurePanel = cardWindow('w31g1z', WorldTeamTreasureCell);
