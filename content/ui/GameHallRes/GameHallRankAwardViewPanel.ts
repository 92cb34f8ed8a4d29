// What the ranks of a small game win.
import { ComAwardIcon, CommonWindow } from '../CommonRes';
import { component, dialog, FILL, list, listPanel, mask, picture, row, stack, text } from '../form';
import { RankBg } from './shared';

export const RankAwardCell = component('cpkv1t', { bgRank: RankBg, lstAwards: list(ComAwardIcon) }, (m) =>
  stack(
    { w: 574, h: 132 },
    picture('CommonRes/row')(FILL),
    row(
      { ...FILL, left: 20, right: 20, gap: 24 },
      m.bgRank({ w: 110 }),
      m.lstAwards({ grow: true, h: 104, layout: 'row', gap: 10 }),
    ),
  ),
);

export const GameHallRankAwardViewPanel = component(
  'cpkv1u',
  { bgMask: mask, comPanel: CommonWindow, lstRank: list(RankAwardCell), desStr: text },
  (m) =>
    dialog(
      { h: 860, frame: m.comPanel, behind: m.bgMask },
      listPanel(m.lstRank, { gap: 8 }),
      m.desStr({ style: 'small', at: 'center', lines: 2, middle: true }),
    ),
);
