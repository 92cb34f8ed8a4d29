// Bandits on the world map: how strong they are, what they guard, and the way to them.
import { ButtonSmall, ComAwardIcon } from '../CommonRes';
import { component, FILL, list, loader, pages, picture, place, spare, stack, text } from '../form';
import { BtnStrengthBattle } from './shared';
import {
  cardActions,
  cardHead,
  cardLine,
  cardSpoils,
  cardWindow,
  placeAndLevel,
  pointing,
  worldCard,
} from './worldCards';

/**
 * Lays out one card, 430 high, from top to bottom: the head with picture, name, place, level and
 * force, then the troop count, the spoils, a line with a time, and the buttons. The whole record m
 * also goes to worldCard, which can so reach the parts that pointing adds. cardSpoils yields
 * several parts and is spread into the card. The declaration must stay above the window, which
 * takes the finished cell as a value.
 */
export const WorldMonsterInfoCell = component(
  'iv4m9r',
  {
    txtPosTitle: spare(text),
    txtCSPos: spare(text),
    comSpace: spare(place),
    ...pointing,
    ActType: pages('alone', 'together', 'raiders', 'den', 'lord'),
    bgImage: loader,
    btnBattle: BtnStrengthBattle,
    btnShare: ButtonSmall,
    btnCollection: ButtonSmall,
    btnGroupBattle: BtnStrengthBattle,
    btnCSBattle: ButtonSmall,
    btnCSGo: ButtonSmall,
    lstAwards: list(ComAwardIcon),
    txtInfo_1: text,
    txtUserName: text,
    txtUserLevel: text,
    txtArmCount: text,
    txtRefreshTime: text,
    txtPos: text,
    txtTimeTitle: text,
    txtForce: text,
  },
  (m) =>
    worldCard(
      430,
      m,
      cardHead(
        stack({ w: 130, h: 104 }, picture('CommonRes/well')(FILL), m.bgImage({ w: 130, h: 92 })),
        m.txtUserName,
        placeAndLevel(m.txtPos, m.txtUserLevel),
        m.txtForce({ style: 'small' }),
      ),
      m.txtArmCount({ style: 'small' }),
      ...cardSpoils(m.txtInfo_1({ style: 'small' }), m.lstAwards),
      cardLine(m.txtTimeTitle, m.txtRefreshTime),
      cardActions(m.btnBattle, m.btnGroupBattle, m.btnCSBattle, m.btnCSGo),
    ),
);

/**
 * The cell is handed over as a component, not as a placed part; the window and its cell keep
 * separate ids.
 */
export const WorldMonsterInfo = cardWindow('e81hub', WorldMonsterInfoCell);
