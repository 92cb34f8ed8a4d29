// An alliance's mine: each member can dig there for himself.
import { ButtonSmall, CMTitleLabel, ComAwardIcon } from '../CommonRes';
import { component, list, loader, pages, picture, row, text } from '../form';
import {
  cardActions,
  cardHead,
  cardLine,
  cardPicture,
  cardSpoils,
  cardWindow,
  pointing,
  worldCard,
} from './worldCards';

/**
 * ResIcon 0 shows no icon; 1 to 4 show one, and the numbers don't match the picture names: 3 gives
 * cost5, 4 gives cost1. A further resource needs an entry in both show and changes, and a higher
 * count of pages. titleCell heads the awards and starts with bgType 2.
 */
export const WorldGangMineInfoCell = component(
  'g70gdq',
  {
    ActModel: pages('own', 'other'),
    ...pointing,
    ResIcon: pages(5),
    bgImage: loader,
    btnAct1: ButtonSmall,
    btnAct2: ButtonSmall,
    titleCell: CMTitleLabel,
    lstAwards: list(ComAwardIcon),
    btnShare: ButtonSmall,
    btnCollection: ButtonSmall,
    imgLoader: loader,
    txtUserName: text,
    txtDesc: text,
    txtPos: text,
    txtDescTitle: text,
    txtTimeTitle: text,
    txtRefreshTime: text,
  },
  (m) =>
    worldCard(
      430,
      m,
      cardHead(cardPicture(m.bgImage, m.imgLoader), m.txtUserName, m.txtPos({ style: 'small' })),
      row(
        { gap: 10, h: 34 },
        m.txtDescTitle({ style: 'small', grow: true }),
        picture('CommonRes/cost3')({
          w: 32,
          h: 32,
          show: m.ResIcon(1, 2, 3, 4),
          by: m.ResIcon.changes({
            icon: { 1: 'CommonRes/cost3', 2: 'CommonRes/cost4', 3: 'CommonRes/cost5', 4: 'CommonRes/cost1' },
          }),
        }),
        m.txtDesc({ size: 22, w: 110, at: 'right' }),
      ),
      cardLine(m.txtTimeTitle, m.txtRefreshTime),
      ...cardSpoils(m.titleCell({ h: 40, align: 'fill', start: { bgType: 2 } }), m.lstAwards),
      cardActions(m.btnAct1, m.btnAct2),
    ),
);

/**
 * The window takes its content from the cell and adds none here.
 */
export const WorldGangMineInfoPanel = cardWindow('jmlqkm', WorldGangMineInfoCell);
