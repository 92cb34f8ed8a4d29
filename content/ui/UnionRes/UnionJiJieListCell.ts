// A rally as a card with the heads of both sides.
import { ComAnimotionAndImgCell, ComPlayerHeadIcon, RoundButton } from '../CommonRes';
import { area, button, column, component, FILL, GAP, list, pages, picture, row, stack, text } from '../form';

/**
 * Builds a card for one rally from two rows of heads, with a block between them for the picture,
 * the name and the place. A head with its name is a button, a row of heads is a component around a
 * sideways list, and the card uses that component twice, once for each side. The card's own area
 * for presses lies beneath all of this.
 */
export const JiJieTeamCell = button('bwws2l', { headCell: ComPlayerHeadIcon, playerNameStr: text }, (m) =>
  column(
    { w: 96, h: 128, gap: 2 },
    m.headCell({ w: 92, h: 92 }),
    m.playerNameStr({ style: 'small', at: 'center' }),
  ),
);

/**
 * Six heads fit without scrolling: 6 x 96 + 5 x 6 = 606 of the 610. A seventh reaches past the
 * edge.
 */
export const UnionJiJieTeamListCell = component('bwws2k', { list: list(JiJieTeamCell) }, (m) =>
  stack({ w: 610, h: 132 }, m.list({ left: 0, top: 0, w: 610, h: 132, layout: 'row', gap: 6 })),
);

/**
 * clickBg comes before the column, so the add button and the heads lie above it and get their own
 * presses, while the card takes the rest. The insets leave 480 - 28 = 452 in height; two rows of
 * heads and the block between them use 132 + 120 + 132 = 384, so 68 remain for the heading and
 * three gaps.
 */
export const UnionJiJieListCell = component(
  'bwws2j',
  {
    jiJieType: pages('joins', 'defends'),
    clickBg: area,
    diFangTeamListIR: UnionJiJieTeamListCell,
    woFangTeamListIR: UnionJiJieTeamListCell,
    addBtn: RoundButton,
    comAnimotionAndImgCell: ComAnimotionAndImgCell,
    posStr: text,
    timeTypeTitle: text,
    desStr: text,
    timeTypeDes: text,
    diFangIconNameStr: text,
  },
  (m) =>
    stack(
      { w: 650, h: 480 },
      picture('CommonRes/row')(FILL),
      m.clickBg,
      column(
        { ...FILL, left: 20, right: 20, top: 14, bottom: 14, gap: GAP.tight },
        row(
          { gap: GAP.near },
          m.timeTypeTitle({ style: 'heading', grow: true }),
          m.timeTypeDes({ style: 'heading', w: 160 }),
        ),
        m.woFangTeamListIR,
        row(
          { gap: GAP.near, h: 120 },
          m.comAnimotionAndImgCell({ w: 120, h: 120 }),
          column(
            { grow: true, justify: 'center' },
            m.diFangIconNameStr({ style: 'heading' }),
            m.posStr({ style: 'small' }),
            m.desStr({ style: 'small' }),
          ),
          m.addBtn,
        ),
        m.diFangTeamListIR,
      ),
    ),
);
