// A fortress of the dark powers: who holds it, what its stages give, and the ways in.
import { ButtonSmall, CMTitleLabel, ComAwardIcon, CommGreenBar } from '../CommonRes';
import { component, list, loader, pages, row, text } from '../form';
import { BtnStrengthBattle } from './shared';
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
 * attrBtn stands third among the buttons, between btnAct2 and btnAct3, so the numbers of the
 * others aren't their positions in the row. titleCell serves as the heading of the awards and
 * starts with bgType 2; cardSpoils gives back several parts, which are spread among the card's
 * lines. nextStr and its bar have fixed widths, 130 + 10 + 232 = 372 units together, so a longer
 * text doesn't push the bar aside.
 */
export const WorldDarkFortressInfoCell = component(
  'mj7udy',
  {
    ...pointing,
    garrison: pages('untouched', 'left', 'held'),
    lineNumType: pages(2),
    hideStrengthBtn: pages('hidden', 'shown'),
    bgImage: loader,
    titleCell: CMTitleLabel,
    lstAwards: list(ComAwardIcon),
    btnAct1: ButtonSmall,
    btnAct2: ButtonSmall,
    btnAct3: ButtonSmall,
    btnAct4: ButtonSmall,
    comProgressBar: CommGreenBar,
    btnShare: ButtonSmall,
    btnCollection: ButtonSmall,
    attrBtn: BtnStrengthBattle,
    imgLoader: loader,
    nameStr: text,
    txtPos: text,
    powerStr: text,
    hasNumStr: text,
    txtTimeTitle: text,
    txtRefreshTime: text,
    nextStr: text,
  },
  (m) =>
    worldCard(
      450,
      m,
      cardHead(
        cardPicture(m.bgImage, m.imgLoader),
        m.nameStr,
        m.txtPos({ style: 'small' }),
        m.powerStr({ style: 'small' }),
      ),
      m.hasNumStr({ style: 'small', h: 26 }),
      row({ gap: 10, h: 32 }, m.nextStr({ style: 'small', w: 130 }), m.comProgressBar({ w: 232, h: 30 })),
      cardLine(m.txtTimeTitle, m.txtRefreshTime),
      ...cardSpoils(m.titleCell({ h: 40, align: 'fill', start: { bgType: 2 } }), m.lstAwards),
      cardActions(m.btnAct1, m.btnAct2, m.attrBtn, m.btnAct3, m.btnAct4),
    ),
);

/**
 * Layout changes belong in the cell; this only puts it into a window.
 */
export const WorldDarkFortressInfoPanel = cardWindow('ckrpx1', WorldDarkFortressInfoCell);
