// One of the beasts that all hunt together: how long it stays, what it's worth, and the way to it.
import { ButtonSmall, ComAwardIcon } from '../CommonRes';
import { component, FILL, list, loader, picture, place, stack, text } from '../form';
import { cardActions, cardHead, cardLine, cardSpoils, cardWindow, pointing, worldCard } from './worldCards';

/**
 * The card is 400 high and worldCard gets m whole, which is how btnShare and btnCollection reach
 * it without being placed here. comSpace is a 2 by 2 point whose middle falls at 64 + 1 = 65, half
 * of the 130 wide picture box. txtUserLevel is placed hidden, so it stays a member without being
 * seen. cardSpoils returns several parts, hence the spread into the card's own children.
 */
export const WorldBossInfoCell = component(
  'gs1uek',
  {
    ...pointing,
    bgImage: loader,
    btnAct1: ButtonSmall,
    btnAct2: ButtonSmall,
    btnAct3: ButtonSmall,
    btnShare: ButtonSmall,
    btnCollection: ButtonSmall,
    comSpace: place,
    imgLoader: loader,
    lstAwards: list(ComAwardIcon),
    txtInfo_1: text,
    txtUserName: text,
    txtUserLevel: text,
    txtArmCount: text,
    txtRefreshTime: text,
    txtPos: text,
    txtTimeTitle: text,
  },
  (m) =>
    worldCard(
      400,
      m,
      cardHead(
        stack(
          { w: 130, h: 104 },
          picture('CommonRes/well')(FILL),
          m.bgImage(FILL),
          m.imgLoader({ w: 130, h: 92 }),
          m.comSpace({ w: 2, h: 2, left: 64, top: 50 }),
        ),
        m.txtUserName,
        m.txtPos({ style: 'small' }),
        m.txtArmCount({ style: 'small' }),
        m.txtUserLevel({ hidden: true, h: 2 }),
      ),
      ...cardSpoils(m.txtInfo_1({ style: 'small' }), m.lstAwards),
      cardLine(m.txtTimeTitle, m.txtRefreshTime),
      cardActions(m.btnAct1, m.btnAct2, m.btnAct3),
    ),
);

/**
 * Wraps the cell above, so content and height are changed there, not here.
 */
export const WorldBossInfo = cardWindow('y6jvse', WorldBossInfoCell);
