// What the places of a goal win.
import { ComItemIcon, CommonWindow } from '../CommonRes';
import { laurel } from '../CommonRes/labels';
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
import { RANK_PLACE, RANK_ROW } from './MilestoneRankWnd';

/**
 * Takes its width from RANK_ROW, and the h after the spread replaces the 112 there with 176, since
 * the row has to hold a list of 148. Put before the spread, that height would be lost.
 */
export const MilestoneAwardRankCell = component(
  'y31cu',
  { RankIndex: pages(5), txtRank: text, list: list(ComItemIcon) },
  (m) =>
    stack(
      { ...RANK_ROW, h: 176 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 14, right: 18, bottom: 4, gap: GAP.near },
        stack({ w: 92, h: 72 }, laurel(m.RankIndex), m.txtRank({ ...RANK_PLACE, ...FILL })),
        m.list({ layout: 'row', grow: true, h: 148, gap: 16, selection: 'none' }),
      ),
    ),
);

/**
 * Here desStr_0 is the text for an empty list, not a description above it as in
 * CheckMiliestoneMcRankWnd. The dialog has no other content, so the list gets the room within the
 * frame.
 */
export const MilestoneAwardRankWnd = component(
  'y31cv',
  { bgMask: mask, comWindow: CommonWindow, list: list(MilestoneAwardRankCell), desStr_0: text },
  (m) =>
    dialog(
      { h: 900, frame: m.comWindow, behind: m.bgMask() },
      listPanel(m.list, { selection: 'none' }, emptyText(m.desStr_0)),
    ),
);
