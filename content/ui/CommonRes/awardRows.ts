// Rows and cells of rewards.
import {
  COLOR,
  column,
  component,
  FILL,
  list,
  loader,
  pages,
  picture,
  row,
  type same,
  stack,
  text,
} from '../form';
import { ButtonBig } from './buttons';
import { ComAwardIcon, ComItemIcon, ComTweenAwardIcon } from './itemIcons';
import { CMTitleLabel } from './labels';
import { lines, strip, WIDTH } from './strips';

/** Icons with room for names of two lines below them. */
export const ComAwardLine = component(
  'gle1lb',
  { cell_1: ComAwardIcon, cell_2: ComAwardIcon, cell_3: ComAwardIcon, cell_4: ComAwardIcon },
  (m) =>
    row(
      { gap: 36, pad: [0, 12], h: 166 },
      ...[m.cell_1, m.cell_2, m.cell_3, m.cell_4].map((cell) => cell({ align: 'start' })),
    ),
);

const REWARD = { side: 120, gap: 28, most: 4 } as const;
const widthOf = (count: number): number => count * (REWARD.side + REWARD.gap) - REWARD.gap;

/** Fewer than four can stand in the middle. */
export const CommonGetRewardLine = component(
  'sewh2z',
  {
    NumCount: pages(5).from(4),
    cell_1: ComTweenAwardIcon,
    cell_2: ComTweenAwardIcon,
    cell_3: ComTweenAwardIcon,
    cell_4: ComTweenAwardIcon,
  },
  (m) => {
    const at = (place: number, count: number): [number, number] => [
      (widthOf(REWARD.most) - widthOf(count)) / 2 + place * (REWARD.side + REWARD.gap),
      0,
    ];
    return row(
      { gap: REWARD.gap, h: 186 },
      ...[m.cell_1, m.cell_2, m.cell_3, m.cell_4].map((cell, place) =>
        cell({
          align: 'start',
          by: m.NumCount.changes({ xy: { 1: at(place, 1), 2: at(place, 2), 3: at(place, 3) } }),
        }),
      ),
    );
  },
);

/** A goal, its rewards and the button to claim them; `others` are further names of its members. */
export const goalRow = <Others extends Record<string, ReturnType<typeof same>>>(
  id: string,
  others = {} as Others,
) =>
  component(
    id,
    {
      ...others,
      State: pages('running', 'claimable', 'claimed'),
      hasButton: pages('no', 'yes').from(1),
      getBtn: ButtonBig,
      jinduStr: text,
      list: list(ComItemIcon),
      titleDes: text,
    },
    (m) =>
      stack(
        { w: WIDTH, h: 196 },
        picture('CommonRes/row')(FILL),
        row(
          { left: 20, right: 20, top: 10, gap: 12 },
          m.titleDes({ style: 'heading', size: 24, grow: true }),
          m.jinduStr({ at: 'right', w: 210, by: m.State.changes({ color: { 1: COLOR.jade } }) }),
        ),
        row(
          { left: 20, right: 20, bottom: 16, gap: 12 },
          m.list({ layout: 'row', grow: true, h: 108 }),
          m.getBtn({ w: 170, show: m.hasButton('yes') }),
        ),
      ),
  );

export const ComAwardGetCell = goalRow('teew2q');

export const FunOpenListCell = component(
  'i3s9yi',
  {
    Statue: pages('waiting', 'ready', 'taken'),
    btnGet: ButtonBig,
    imgLoader: loader,
    lstAward: list(ComAwardIcon),
    txtFunDesc: text,
    txtFunOpen: text,
  },
  (m) =>
    strip(
      196,
      m.imgLoader({ w: 128, h: 128 }),
      lines(
        m.txtFunDesc({ style: 'heading', size: 24, lines: 2, middle: true, h: 62 }),
        m.lstAward({ layout: 'row', h: 104, gap: 10, selection: 'none' }),
      ),
      stack(
        { w: 160, h: 150 },
        m.txtFunOpen({
          style: 'small',
          lines: 4,
          at: 'center',
          middle: true,
          ...FILL,
          show: m.Statue('waiting'),
        }),
        m.btnGet({ w: 160, show: m.Statue('ready') }),
        picture('CommonRes/checkOn')({ show: m.Statue('taken') }),
      ),
    ),
);

export const CommonFunOpenUnlockCell = component('b1figf', { imgLoader: loader, txtFunName: text }, (m) =>
  column(
    { w: 190, h: 190, gap: 6, justify: 'center' },
    m.imgLoader({ w: 128, h: 128, align: 'center' }),
    m.txtFunName({ style: 'number', size: 24, at: 'center' }),
  ),
);

export const KMAwardCell_2 = component('lcab01', { getState: pages(4), itemIconCell: ComItemIcon }, (m) =>
  stack(
    { w: 120, h: 140 },
    m.itemIconCell({ top: 4 }),
    picture('CommonRes/checkOn')({ show: m.getState(2) }),
  ),
);

export const McCityAwardCell = component(
  'c4g1k9',
  { headType: pages(2), cityNameStr: text, itemIR: ComItemIcon, loadIcon: loader },
  (m) =>
    stack(
      { w: 280, h: 150 },
      picture('CommonRes/row')(FILL),
      m.loadIcon({ left: 10, w: 130, h: 100, top: 8 }),
      m.itemIR({ right: 20, top: 8 }),
      m.cityNameStr({ style: 'small', at: 'center', left: 12, right: 12, bottom: 8 }),
    ),
);

export const TeShuMCAwardCell = component(
  'hgpm6n',
  { list: list(McCityAwardCell), titleCell: CMTitleLabel },
  (m) =>
    column(
      { w: 570, gap: 8 },
      m.titleCell({ align: 'center' }),
      m.list({ layout: 'grid', columns: 2, h: 308, gap: 10 }),
    ),
  { followHeight: 'list' },
);
