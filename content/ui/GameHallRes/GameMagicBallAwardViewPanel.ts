// What the levels of the ball game win.
import { ComAwardIcon, CommonWindow } from '../CommonRes';
import {
  component,
  dialog,
  FILL,
  list,
  listPanel,
  loader,
  mask,
  pages,
  picture,
  row,
  spare,
  stack,
} from '../form';
import { RankBg } from './shared';

export const MagicBallAwardViewCell = component(
  'cpkv1w',
  { Level: pages(4), bgRank: spare(RankBg), lstAwards: list(ComAwardIcon), imgLoader: loader },
  (m) =>
    stack(
      { w: 574, h: 150 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 24, right: 20, gap: 24 },
        m.imgLoader({ w: 116, h: 116 }),
        m.lstAwards({ grow: true, h: 104, layout: 'row', gap: 10 }),
      ),
    ),
);

export const GameMagicBallAwardViewPanel = component(
  'cpkv26',
  { bgMask: mask, comPanel: CommonWindow, lstAwards: list(MagicBallAwardViewCell) },
  (m) => dialog({ h: 690, frame: m.comPanel, behind: m.bgMask }, listPanel(m.lstAwards, { gap: 8 })),
);
