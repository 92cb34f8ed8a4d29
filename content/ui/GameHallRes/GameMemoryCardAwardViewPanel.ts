// What the memory game wins, by the pairs that are found.
import { ComAwardIcon, CommonWindow } from '../CommonRes';
import {
  column,
  component,
  dialog,
  FILL,
  list,
  listPanel,
  mask,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';
import { RankBg } from './shared';

export const MemoryCardAwardViewCell = component(
  'cpkv28',
  { StarLevel: pages(4), bgRank: RankBg, lstAwards: list(ComAwardIcon), desStr: text },
  (m) =>
    stack(
      { w: 574, h: 150 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 20, right: 20, gap: 20 },
        column(
          { w: 170, gap: 8, justify: 'center' },
          row(
            { justify: 'center', gap: 2, h: 44 },
            ...[1, 2, 3].map((star) =>
              picture('CommonRes/star')({
                w: 42,
                h: 42,
                show: m.StarLevel(...[1, 2, 3].filter((level) => level >= star)),
              }),
            ),
          ),
          m.desStr({ style: 'small', at: 'center', lines: 2, middle: true }),
        ),
        m.lstAwards({ grow: true, h: 104, layout: 'row', gap: 10 }),
      ),
      m.bgRank({ w: 1, h: 1, left: 0, top: 0, alpha: 0 }),
    ),
);

export const GameMemoryCardAwardViewPanel = component(
  'cpkv27',
  { bgMask: mask, comPanel: CommonWindow, lstAwards: list(MemoryCardAwardViewCell) },
  (m) => dialog({ h: 690, frame: m.comPanel, behind: m.bgMask }, listPanel(m.lstAwards, { gap: 8 })),
);
