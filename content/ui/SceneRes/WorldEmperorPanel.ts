// The emperor's city, its towers, and the famous cities that alliances fight for.
import { ButtonSmall, CommGreenBar, ComPlayerHeadIcon } from '../CommonRes';
import { component, loader, pages, row, stack, text } from '../form';
import { cardActions, cardHead, cardPicture, cardWindow, pointing, worldCard } from './worldCards';

/**
 * Pages count from 0, so the colour under key 1 is for 'war'; 'peace' has no entry. The bar's row
 * is always 32 high and only the bar itself depends on ShowBar, so the buttons keep their place
 * when it's hidden. txtInfo2 and txtInfo3 have 56 units for two lines, twice the 28 of txtInfo1.
 * playerIcon is placed over the city's picture but hidden.
 */
export const WorldEmperorInfoCell = component(
  'o9s7d0',
  {
    ActModel: pages(2),
    ...pointing,
    IsOpen: pages('peace', 'war'),
    UseStatue: pages(2),
    ShowBar: pages('no', 'yes'),
    bgImage: loader,
    btnAct1: ButtonSmall,
    btnAct2: ButtonSmall,
    btnAct3: ButtonSmall,
    btnAct4: ButtonSmall,
    btnAct5: ButtonSmall,
    btnAct6: ButtonSmall,
    playerIcon: ComPlayerHeadIcon,
    btnShare: ButtonSmall,
    btnCollection: ButtonSmall,
    imgIcon: loader,
    pointBar: CommGreenBar,
    txtTitle: text,
    txtInfo1: text,
    txtInfo2: text,
    txtInfo3: text,
    txtCityName: text,
  },
  (m) =>
    worldCard(
      410,
      m,
      cardHead(
        stack({ w: 130, h: 104 }, cardPicture(m.bgImage, m.imgIcon), m.playerIcon({ hidden: true })),
        m.txtCityName,
        m.txtTitle({ style: 'small', by: m.IsOpen.changes({ color: { 1: 0xb03a24 } }) }),
      ),
      m.txtInfo1({ style: 'small', h: 28, lines: 1 }),
      m.txtInfo2({ style: 'small', h: 56, lines: 2 }),
      m.txtInfo3({ style: 'small', h: 56, lines: 2 }),
      row({ h: 32 }, m.pointBar({ h: 30, grow: true, show: m.ShowBar('yes') })),
      cardActions(m.btnAct1, m.btnAct2, m.btnAct3, m.btnAct4, m.btnAct5, m.btnAct6),
    ),
);

/**
 * Shows the same cell whichever place of this kind it is filled for.
 */
export const WorldEmperorPanel = cardWindow('ccrgdt', WorldEmperorInfoCell);
