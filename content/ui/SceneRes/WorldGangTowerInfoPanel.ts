// An alliance's tower, which claims the land around it.
import { ButtonSmall } from '../CommonRes';
import { component, loader, pages, text } from '../form';
import { cardActions, cardHead, cardPicture, cardWindow, pointing, worldCard } from './worldCards';

/**
 * The alliance's name is the last line of the head instead of a line below it, which keeps the
 * card at 240 with just the buttons under the head. btnShare and btnCollection go to worldCard
 * with m.
 */
export const WorldGangTowerInfoCell = component(
  'vasjbx',
  {
    ActModel: pages(4),
    ...pointing,
    bgImage: loader,
    imgLoader: loader,
    btnAct1: ButtonSmall,
    btnAct2: ButtonSmall,
    btnCollection: ButtonSmall,
    btnShare: ButtonSmall,
    gangNameStr: text,
    txtPos: text,
    txtUserName: text,
  },
  (m) =>
    worldCard(
      240,
      m,
      cardHead(
        cardPicture(m.bgImage, m.imgLoader),
        m.txtUserName,
        m.txtPos({ style: 'small' }),
        m.gangNameStr({ style: 'small' }),
      ),
      cardActions(m.btnAct1, m.btnAct2),
    ),
);

/**
 * Same cell, put into a window.
 */
export const WorldGangTowerInfoPanel = cardWindow('guzzhe', WorldGangTowerInfoCell);
