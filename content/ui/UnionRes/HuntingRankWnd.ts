// Who has shot most today, and what his place brings.
import { CommonFullScreenWnd, ComPlayerHeadIcon, ComRankBg } from '../CommonRes';
import {
  component,
  FILL,
  fullScreen,
  GAP,
  list,
  listPanel,
  loader,
  onSilk,
  picture,
  row,
  spare,
  stack,
  text,
} from '../form';

/**
 * Shows a ranking with the player's own row above the list. Both use HuntingRankCell, and the
 * three widths here are shared by the cells and the column titles, so a change reaches both at
 * once. The name takes the space that remains.
 */
const [PLACE, SCORE, FOOD] = [108, 120, 120];

/**
 * The food column is split between a picture of 44 and a text of FOOD - 50, which is 70; that
 * leaves 6 of the 120 for the gap between them. The place is written over bgRank in one stack, so
 * both share the first column.
 */
export const HuntingRankCell = component(
  'infkij',
  {
    bgRank: ComRankBg,
    txtPlace: text,
    playerIcon: ComPlayerHeadIcon,
    imgFood: loader,
    txtUserName: text,
    txtScore: text,
    txtFood: text,
  },
  (m) =>
    stack(
      { w: 660, h: 108 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 14, right: 14, bottom: 6, gap: GAP.tight },
        stack(
          { w: PLACE, h: 80 },
          m.bgRank,
          m.txtPlace({ style: 'heading', size: 26, at: 'center', w: PLACE, h: 64, lines: 2, middle: true }),
        ),
        m.playerIcon({ w: 80, h: 80 }),
        m.txtUserName({ style: 'heading', size: 24, grow: true, lines: 3, middle: true, h: 92 }),
        m.txtScore({ style: 'heading', size: 26, at: 'center', w: SCORE }),
        m.imgFood({ w: 44, h: 44 }),
        m.txtFood({ style: 'heading', size: 26, w: FOOD - 50 }),
      ),
    ),
);

export const HuntingRankWnd = component(
  'infkii',
  {
    btnBg: spare(loader),
    comPanel: CommonFullScreenWnd,
    comSelf: HuntingRankCell,
    lstRank: list(HuntingRankCell),
    txtTitle1: text,
    txtTitle2: text,
    txtTitle3: text,
    txtTitle4: text,
  },
  (m) => {
    const title = { style: 'light', at: 'center' } as const;
    // The first title is 20 wider than the PLACE column, 128 instead of 108, which shifts the name
    // title to the right. The other two fixed titles keep the exact widths of SCORE and FOOD, and
    // the own row is centred to line up with the list.
    return fullScreen(
      onSilk(m.comPanel),
      row(
        { h: 36, gap: GAP.tight },
        m.txtTitle1({ ...title, w: PLACE + 20 }),
        m.txtTitle2({ ...title, grow: true }),
        m.txtTitle3({ ...title, w: SCORE }),
        m.txtTitle4({ ...title, w: FOOD }),
      ),
      m.comSelf({ align: 'center' }),
      listPanel(m.lstRank, { empty: '@hunting.nobody' }),
    );
  },
);
