// Another ruler's city on the world map, or the player's own.
import { ButtonSmall, ComPlayerHeadIcon } from '../CommonRes';
import { component, FILL, loader, pages, picture, row, stack, text } from '../form';
import { cardActions, cardWindow, pointing, rulerHead, worldCard } from './worldCards';

/**
 * Draws a ruler's card and, within it, a row of five stars for the walls. The page number of
 * DefCount is the number of pieces left, so one switch sets all the stars. STAR is both the size
 * of a star and the step to the next, and the card uses it again for the width of the row.
 */
const STAR = 20;
/** Pieces of a wall, from none to all. A star stands for two; one that has lost the second is pale. */
const PIECES = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10];
/**
 * The alpha of a star that is half gone. With 5 pieces, stars 0 and 1 are full, star 2 is shown
 * because 5 > 4 and pale because 5 is 2 * 2 + 1, and stars 3 and 4 are hidden.
 */
const PALE = 0.45;

/** How well the city's walls hold. */
export const WorldDefCount = component('kg8nyz', { DefCount: pages(PIECES.length) }, ({ DefCount }) =>
  stack(
    { w: 5 * STAR, h: STAR },
    ...[0, 1, 2, 3, 4].map((star) =>
      picture('CommonRes/star')({
        w: STAR,
        h: STAR,
        left: star * STAR,
        top: 0,
        show: DefCount(...PIECES.filter((pieces) => pieces > 2 * star)),
        by: DefCount.changes({ alpha: { [2 * star + 1]: PALE } }),
      }),
    ),
  ),
);

/**
 * bgImage and playerIcon fill the same square of 104, with the icon placed second.
 */
export const WorldPlayerInfoCell = component(
  'fndo9d',
  {
    ActModel: pages('near', 'other'),
    ...pointing,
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
    defCount: WorldDefCount,
    txtUserName: text,
    txtPos: text,
    txtGuild: text,
    txtForce: text,
  },
  (m) =>
    worldCard(
      284,
      m,
      rulerHead(
        stack({ w: 104, h: 104 }, m.bgImage(FILL), m.playerIcon(FILL)),
        m.txtUserName,
        m.txtPos({ style: 'small', grow: true }),
      ),
      row(
        { h: 26, gap: 6 },
        m.txtForce({ style: 'small', grow: true }),
        text({ style: 'small', text: '@map.walls', at: 'right', w: 100 }),
        m.defCount({ w: 5 * STAR, h: STAR }),
      ),
      m.txtGuild({ style: 'small', h: 26 }),
      cardActions(m.btnAct1, m.btnAct2, m.btnAct3, m.btnAct4, m.btnAct5, m.btnAct6),
    ),
);

export const WorldPlayerInfo = cardWindow('pfjpwb', WorldPlayerInfoCell);
