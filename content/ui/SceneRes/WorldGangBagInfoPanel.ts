// An alliance's warehouse, where members keep what mustn't be plundered.
import { ButtonSmall } from '../CommonRes';
import { component, loader, pages, text } from '../form';
import { cardActions, cardHead, cardPicture, cardWindow, pointing, worldCard } from './worldCards';

/**
 * The alliance's name has a line of its own below the head, 50 high for up to two lines and
 * centred in height, so a short name doesn't shift the buttons. btnShare and btnCollection reach
 * worldCard through m.
 */
export const WorldGangBagInfoCell = component(
  'egejan',
  {
    ActModel: pages(4),
    ...pointing,
    bgImage: loader,
    imgLoader: loader,
    btnAct1: ButtonSmall,
    btnAct2: ButtonSmall,
    btnAct3: ButtonSmall,
    btnCollection: ButtonSmall,
    btnShare: ButtonSmall,
    gangNameStr: text,
    txtPos: text,
    txtUserName: text,
  },
  (m) =>
    worldCard(
      294,
      m,
      cardHead(cardPicture(m.bgImage, m.imgLoader), m.txtUserName, m.txtPos({ style: 'small' })),
      m.gangNameStr({ style: 'small', lines: 2, middle: true, h: 50 }),
      cardActions(m.btnAct1, m.btnAct2, m.btnAct3),
    ),
);

/**
 * Height and content come from the cell.
 */
export const WorldGangBagInfoPanel = cardWindow('kaf7sm', WorldGangBagInfoCell);
