// Which members have done most for the tasks of famous cities.
import { CommonWindow, ComPlayerHeadIcon, ComRankBg } from '../CommonRes';
import {
  component,
  dialog,
  emptyText,
  FILL,
  GAP,
  list,
  listPanel,
  mask,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * Shows a ranking of members with the player's own entry above the list. Own entry and list rows
 * are the same cell, so both are filled and aligned alike. The name grows between columns of fixed
 * width.
 */
export const MCTaskRankCell = component(
  'df18np',
  {
    bgRank: ComRankBg,
    txtPlace: text,
    playerIcon: ComPlayerHeadIcon,
    txtUserName: text,
    txtScore: text,
  },
  (m) =>
    stack(
      { w: 570, h: 108 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 14, right: 18, bottom: 6, gap: GAP.tight },
        stack(
          { w: 104, h: 80 },
          m.bgRank,
          m.txtPlace({ style: 'heading', size: 22, at: 'center', lines: 2, middle: true, w: 104, h: 72 }),
        ),
        m.playerIcon({ w: 80, h: 80 }),
        m.txtUserName({ style: 'heading', size: 24, grow: true, lines: 2, middle: true, h: 66 }),
        m.txtScore({ style: 'small', at: 'right', w: 130 }),
      ),
    ),
);

/**
 * hasAny only governs the text for an empty list: page 'no' shows txtNone. It is a page of its own
 * and does not follow from the number of rows here, so it must be set whenever the list is filled
 * or emptied. The own entry stays visible either way.
 */
export const MCTaskRankPanel = component(
  'df18no',
  {
    hasAny: pages('no', 'yes'),
    bgMask: mask,
    comWindow: CommonWindow,
    lstRank: list(MCTaskRankCell),
    selfInfo: MCTaskRankCell,
    txtNone: text,
  },
  (m) =>
    dialog(
      { h: 980, frame: m.comWindow, behind: m.bgMask },
      m.selfInfo({ align: 'center' }),
      listPanel(m.lstRank, {}, emptyText(m.txtNone, m.hasAny('no'))),
    ),
);
