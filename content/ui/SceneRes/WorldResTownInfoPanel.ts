// A town that feeds the alliance that holds it, or makes it stronger.
import { ButtonSmall, ComAttribIcon, ComCostIcon } from '../CommonRes';
import { component, loader, type Part, type Piece, pages, row, type TextOptions, text } from '../form';
import { cardHead, cardPicture, cardWindow, pointing, worldCard } from './worldCards';

/**
 * Lays out a town's card: a head with picture, name, place and a title, then three lines of what
 * the town gives. ICON keeps the three icons equal, and at 36 they fit the 38 of a line.
 */
const ICON = { w: 36, h: 36 };

/** What it gives, and how much. */
const gift = (icon: Part, name: Piece<TextOptions>, amount: Piece<TextOptions>): Part =>
  row(
    { gap: 8, h: 38 },
    icon,
    name({ style: 'small', grow: true }),
    amount({ w: 84, size: 22, at: 'right' }),
  );

/**
 * gift takes the name and the amount unplaced and styles them itself, so the lines stay alike;
 * only the icon comes placed. The third line pairs attIcon with txtInfo_3 and txtRes3, while the
 * first two pair a cost icon with the texts of the same number.
 */
export const WorldResTownInfoCell = component(
  'r7hegd',
  {
    ...pointing,
    TownType: pages('feeds', 'strengthens', 'both'),
    bgImage: loader,
    resIcon1: ComCostIcon,
    resIcon2: ComCostIcon,
    btnShare: ButtonSmall,
    btnCollection: ButtonSmall,
    imgLoader: loader,
    txtUserName: text,
    txtPos: text,
    txtDescTitle: text,
    txtRes1: text,
    txtRes2: text,
    txtRes3: text,
    txtInfo_1: text,
    txtInfo_2: text,
    txtInfo_3: text,
    attIcon: ComAttribIcon,
  },
  (m) =>
    worldCard(
      290,
      m,
      cardHead(
        cardPicture(m.bgImage, m.imgLoader),
        m.txtUserName,
        m.txtPos({ style: 'small' }),
        m.txtDescTitle({ style: 'small' }),
      ),
      gift(m.resIcon1(ICON), m.txtInfo_1, m.txtRes1),
      gift(m.resIcon2(ICON), m.txtInfo_2, m.txtRes2),
      gift(m.attIcon(ICON), m.txtInfo_3, m.txtRes3),
    ),
);

export const WorldResTownInfoPanel = cardWindow('ev7gkb', WorldResTownInfoCell);
