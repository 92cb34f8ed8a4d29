// An alliance's building that goes up, stands, or is being torn down.
import { ButtonSmall, CommGreenBar } from '../CommonRes';
import { component, loader, pages, row, text } from '../form';
import { cardActions, cardHead, cardPicture, cardWindow, pointing, worldCard } from './worldCards';

/**
 * The lines between head and buttons have fixed heights, 50 + 26 + 34 + 28 + 28 = 166 units before
 * gaps, so a text that is empty or short doesn't move the rest. Another line would need more than
 * the card's present 434. txtSpeed keeps 170 units at the right and txtDesc takes what remains.
 */
export const WorldGangBuildInfoCell = component(
  'grw8gf',
  {
    ActModel: pages(4),
    ...pointing,
    UnitStatue: pages('stays', 'goes'),
    bgImage: loader,
    imgLoader: loader,
    btnShare: ButtonSmall,
    btnCollection: ButtonSmall,
    txtName: text,
    txtPos: text,
    txtGangName: text,
    txtTitle: text,
    txtDesc: text,
    txtSpeed: text,
    txtDeleteTime: text,
    btnAct1: ButtonSmall,
    btnAct2: ButtonSmall,
    btnAct3: ButtonSmall,
    hpBar: CommGreenBar,
  },
  (m) =>
    worldCard(
      434,
      m,
      cardHead(cardPicture(m.bgImage, m.imgLoader), m.txtName, m.txtPos({ style: 'small' })),
      m.txtGangName({ style: 'small', lines: 2, middle: true, h: 50 }),
      m.txtTitle({ style: 'small', h: 26 }),
      m.hpBar({ h: 34, align: 'fill' }),
      row(
        { gap: 10, h: 28 },
        m.txtDesc({ style: 'small', grow: true }),
        m.txtSpeed({ size: 22, w: 170, at: 'right' }),
      ),
      m.txtDeleteTime({ style: 'small', h: 28 }),
      cardActions(m.btnAct1, m.btnAct2, m.btnAct3),
    ),
);

/**
 * Only wraps the cell; all states are set on the cell's members.
 */
export const WorldGangBuildInfoPanel = cardWindow('r67jj4', WorldGangBuildInfoCell);
