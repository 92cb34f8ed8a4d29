// Who plays a small game best, and what the first place wins.
import { ButtonSmall, ComAwardIcon, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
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

const WIDE = 574;

export const RankCell = component(
  'cpkv1s',
  {
    IsSelf: pages('no', 'yes'),
    bgRank: RankBg,
    playerIcon: ComPlayerHeadIcon,
    txtUserName: text,
    txtScore: text,
  },
  (m) =>
    stack(
      { w: WIDE, h: 104 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 14, right: 24, gap: 14 },
        m.bgRank,
        m.playerIcon({ w: 84, h: 84 }),
        m.txtUserName({ style: 'heading', size: 24, lines: 2, middle: true, grow: true }),
        m.txtScore({ style: 'number', at: 'right', w: 110 }),
      ),
    ),
);

export const GameHallRankListPanel = component(
  'cpkv1r',
  {
    bgMask: mask,
    comPanel: CommonWindow,
    btnMore: ButtonSmall,
    lstAwards: list(ComAwardIcon),
    lstRank: list(RankCell),
    comSelf: RankCell,
    desStr_0: text,
    desStr_1: text,
    desStr_2: text,
    desStr_3: text,
  },
  (m) =>
    dialog(
      { h: 1110, frame: m.comPanel, behind: m.bgMask },
      row(
        { h: 142, gap: 12 },
        column(
          { grow: true, gap: 4 },
          m.desStr_3({ style: 'heading', size: 24 }),
          m.lstAwards({ h: 104, layout: 'row', gap: 10 }),
        ),
        m.btnMore({ w: 170 }),
      ),
      row(
        { h: 34, gap: 12, pad: [0, 14] },
        m.desStr_0({ style: 'small', at: 'center', w: 112 }),
        m.desStr_1({ style: 'small', grow: true }),
        m.desStr_2({ style: 'small', at: 'right', w: 130 }),
      ),
      listPanel(m.lstRank, { empty: '@21757', gap: 8 }),
      m.comSelf({ align: 'center' }),
    ),
);
