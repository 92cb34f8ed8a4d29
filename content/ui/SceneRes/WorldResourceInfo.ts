// A field on the world map: what it holds, who gathers there, and the way to it.
import { ButtonBig, ButtonSmall, ComAwardIcon, CommGreenBar } from '../CommonRes';
import { component, list, loader, pages, text } from '../form';
import {
  cardActions,
  cardHead,
  cardLine,
  cardPicture,
  cardSpoils,
  cardWindow,
  placeAndLevel,
  pointing,
  worldCard,
} from './worldCards';

/**
 * Lays out a field's card, 460 high: the head with place, level and speed, then a title over the
 * progress bar, a line with a time, the spoils and the buttons. speedStr is read as markup, so its
 * text may carry its own formatting. txtDesc is placed but hidden, with a height of 2. btnStart
 * leads the row of actions, before the three numbered buttons.
 */
export const WorldReourceInfoCell = component(
  'iv4m9p',
  {
    ActModel: pages('free', 'own', 'other', 'ally'),
    ...pointing,
    ResIcon: pages(5),
    bgImage: loader,
    btnAct1: ButtonSmall,
    btnAct2: ButtonSmall,
    btnAct3: ButtonSmall,
    lstAwards: list(ComAwardIcon),
    btnStart: ButtonBig,
    imgLoader: loader,
    btnShare: ButtonSmall,
    btnCollection: ButtonSmall,
    txtTitleDesc: text,
    progressBar: CommGreenBar,
    txtUserName: text,
    txtUserLevel: text,
    txtDesc: text,
    txtPos: text,
    txtDescTitle: text,
    txtRefreshTime: text,
    txtTimeTitle: text,
    speedStr: text,
  },
  (m) =>
    worldCard(
      460,
      m,
      cardHead(
        cardPicture(m.bgImage, m.imgLoader),
        m.txtUserName,
        placeAndLevel(m.txtPos, m.txtUserLevel),
        m.speedStr({ style: 'small', markup: true }),
      ),
      m.txtDescTitle({ style: 'small' }),
      m.progressBar({ h: 32 }),
      cardLine(m.txtTimeTitle, m.txtRefreshTime),
      ...cardSpoils(m.txtTitleDesc({ style: 'small' }), m.lstAwards),
      cardActions(m.btnStart, m.btnAct1, m.btnAct2, m.btnAct3),
      m.txtDesc({ hidden: true, h: 2 }),
    ),
);

/**
 * The cell's exported name is spelled differently from the window's, so a rename has to reach each
 * place that imports it.
 */
export const WorldResourceInfo = cardWindow('b3ei2e', WorldReourceInfoCell);
