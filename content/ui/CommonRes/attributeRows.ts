// Lines that show and compare attributes.
import {
  type Box,
  COLOR,
  column,
  component,
  FILL,
  gap,
  list,
  loader,
  pages,
  picture,
  stack,
  text,
} from '../form';
import { CMTitleLabel, trendArrow } from './labels';
import { inside, line, OFF_ON, value } from './strips';

const TREND = pages('same', 'up', 'down');
const ARROW = pages('hidden', 'shown');
/** Green and upwards, or red and downwards. */
const trend = (shown: typeof ARROW, way: typeof TREND): Box =>
  stack(
    { w: 26, h: 26 },
    trendArrow(0, 26, [shown('shown'), way('up')]),
    trendArrow(1, 26, [shown('shown'), way('down')]),
  );

export const ComAttrCell_0 = component(
  'wt88kq',
  { hideJianTou: ARROW, jianTouType: TREND, txtDesc: text, txtValue: text },
  (m) =>
    line(
      { h: 34 },
      m.txtDesc({ grow: true }),
      m.txtValue({ ...value, w: 110 }),
      trend(m.hideJianTou, m.jianTouType),
    ),
);

export const ComAttrCell_1 = component(
  'chyej3',
  {
    hideState: pages('both', 'one'),
    loadIcon: loader,
    txtAttrName: text,
    txtDesc: text,
    txtValue: text,
    txtValue_2: text,
  },
  (m) =>
    line(
      { w: 600, h: 32, gap: 6 },
      m.loadIcon({ w: 28, h: 28 }),
      m.txtAttrName({ grow: true }),
      m.txtValue({ ...value, w: 60 }),
      gap(4),
      m.txtDesc({ style: 'small', w: 206, show: m.hideState('both') }),
      m.txtValue_2({ ...value, w: 90, color: COLOR.jade, show: m.hideState('both') }),
    ),
);

export const ComAttrCell_2 = component(
  'dcm3nv',
  { list: list(ComAttrCell_1), titleIR: CMTitleLabel },
  (m) =>
    column({ w: 600, gap: 8 }, m.titleIR({ align: 'center' }), m.list({ h: 32, gap: 0, selection: 'none' })),
  { followHeight: 'list' },
);

export const ComAttrCell_3 = component(
  'jvv808',
  { hideJianTou: ARROW, jianTouType: TREND, txtDesc: text, txtValue_0: text, txtValue_1: text },
  (m) =>
    line(
      { w: 600, h: 32 },
      m.txtDesc({ grow: true }),
      m.txtValue_0({ ...value, w: 130 }),
      trend(m.hideJianTou, m.jianTouType),
      m.txtValue_1({ ...value, w: 130 }),
    ),
);

export const ComAttrCell_4 = component(
  'd8v5pg',
  { list: list(ComAttrCell_3), titleDes: text },
  (m) =>
    column(
      { w: 600, gap: 8 },
      m.titleDes({ style: 'heading' }),
      m.list({ h: 32, gap: 10, selection: 'none' }),
    ),
  { followHeight: 'list' },
);

const textLine = (id: string) =>
  component(id, { txtDesc: text }, ({ txtDesc }) => line({}, txtDesc({ grow: true })));

export const ComAttrCell_5 = textLine('ldyo0s');
export const ComAttrCell_6 = textLine('y866fj');
export const ComAttrCell_7 = textLine('r3kx9s');

export const EquipAttribLine = component(
  'tbb7rf',
  { Quality: pages(7), UseSlot: OFF_ON, txtExtend: text, txtName: text, txtValue: text },
  (m) =>
    line(
      {},
      m.txtName({ grow: true }),
      m.txtValue({ ...value, w: 110 }),
      m.txtExtend({ ...value, w: 176, color: COLOR.jade, show: m.UseSlot('on') }),
    ),
);

export const GodBeastAttribLine = component(
  'zy40e4',
  { IsUnlocked: pages('no', 'yes'), Model: pages(3), txtDesc: text },
  ({ IsUnlocked, txtDesc }) =>
    line({}, txtDesc({ grow: true, by: IsUnlocked.changes({ alpha: { 0: 0.55 } }) })),
);

export const ComArmyAttribCell = component('nde6wt', { ShowAdd: OFF_ON, txtValue: text, txtAdd: text }, (m) =>
  line(
    { w: 300 },
    m.txtValue({ grow: true, style: 'light' }),
    m.txtAdd({ ...value, style: 'number', w: 90, show: m.ShowAdd('on') }),
  ),
);

export const NewArmyAttribInfo = component(
  'hxgy3v',
  {
    imgAttribBg: loader,
    txtHp: ComArmyAttribCell,
    txtAtk: ComArmyAttribCell,
    txtDef: ComArmyAttribCell,
    txtSpeed: ComArmyAttribCell,
  },
  (m) =>
    stack(
      { w: 340, h: 200 },
      picture('CommonRes/shade')(FILL),
      m.imgAttribBg(FILL),
      column({ ...inside, gap: 4 }, m.txtHp, m.txtAtk, m.txtDef, m.txtSpeed),
    ),
);
