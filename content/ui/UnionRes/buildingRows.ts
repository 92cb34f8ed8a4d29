// What an alliance can build, kind by kind: how many stand, what the next costs, and each one's state.
import { BtnNext_2, ComCostIcon, CommGreenBar, RuleButton } from '../CommonRes';
import {
  type Box,
  column,
  component,
  FILL,
  GAP,
  list,
  loader,
  type Part,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';
import { JobNameIconUnionCell } from './shared';

/**
 * Lays out a section for one kind of building: a header, a description with costs, and a grid of
 * units. IsOpen decides whether more than the header shows, ActModel decides which texts a unit
 * shows, and ResCount how many costs appear. The cost members and their layout are exported apart
 * from the section, so that another component can spread COSTS and call costParts.
 */
const UNIT = { w: 150, h: 230 } as const;
/**
 * Less 14 on both sides this leaves 622, enough for four units of 150 and three gaps of 6, which
 * need 618.
 */
const SECTION = 650;

/** Pages of `ActModel`, in the order that code relies on. */
const STATES = [
  'locked',
  'free',
  'begun',
  'done',
  '',
  'missing',
  'leaving',
  'unplaced',
  'elsewhere',
] as const;

/**
 * Base for a unit's texts. It is spread first, so that options after it win: txtName replaces the
 * style and the height.
 */
const line = { style: 'small', at: 'center', left: 8, right: 8, h: 28 } as const;

/**
 * The alpha keys are page numbers, not names: 0 is locked and 5 is missing. The empty name in
 * STATES holds place 4, so removing it would shift missing to 4 and fade the wrong page.
 * txtUnlockInfo covers the space of the lines below the name, which is why none of those shows on
 * locked. In the same way the bar and txtTime share the bottom line, the bar for begun and done,
 * the time for leaving.
 */
export const UnionBuildUnitCell = component(
  'yc36lb',
  {
    ActModel: pages(...STATES),
    IsSelected: pages('no', 'yes'),
    imgLoader: loader,
    hpBar: CommGreenBar,
    txtDesc: text,
    txtName: text,
    txtPos: text,
    txtUnlockInfo: text,
    txtTime: text,
    txtHPBar: text,
  },
  (m) =>
    stack(
      UNIT,
      picture('CommonRes/row')(FILL),
      m.imgLoader({ top: 8, w: 112, h: 80, by: m.ActModel.changes({ alpha: { 0: 0.4, 5: 0.5 } }) }),
      m.txtName({ ...line, style: 'heading', size: 22, lines: 2, middle: true, top: 88, h: 52 }),
      m.txtUnlockInfo({ ...line, lines: 3, top: 140, h: 82, middle: true, show: m.ActModel('locked') }),
      m.txtDesc({
        ...line,
        top: 140,
        show: m.ActModel('free', 'begun', 'done', 'missing', 'leaving', 'unplaced', 'elsewhere'),
      }),
      m.txtPos({ ...line, top: 166, show: m.ActModel('begun', 'done', 'leaving') }),
      stack(
        { left: 10, right: 10, top: 194, h: 24, show: m.ActModel('begun', 'done') },
        m.hpBar(FILL),
        m.txtHPBar({ style: 'number', size: 22, at: 'center', ...FILL }),
      ),
      m.txtTime({ ...line, top: 192, show: m.ActModel('leaving') }),
      picture('CommonRes/selected')({ ...FILL, show: m.IsSelected('yes') }),
    ),
);

/** Four beside each other. */
export const UnionBuildCellLine = component(
  '9nma1qz',
  {
    cell_1: UnionBuildUnitCell,
    cell_2: UnionBuildUnitCell,
    cell_3: UnionBuildUnitCell,
    cell_4: UnionBuildUnitCell,
  },
  (m) => row({ gap: 6 }, m.cell_1, m.cell_2, m.cell_3, m.cell_4),
);

/**
 * Shows a cost while the count is greater than its place, counted from 0. Place 2 gives the pages
 * 3 and 4, so the third cost appears from three items on; with count 0 none does.
 */
const price = (m: { ResCount: ReturnType<typeof pages> }, place: number, icon: Part, amount: Part): Box =>
  row(
    { grow: true, gap: GAP.tight, show: m.ResCount(...[1, 2, 3, 4].filter((count) => count > place)) },
    icon,
    amount,
  );

/**
 * The five pages stand for counts of 0 to 4. A fifth cost would need another page here, and
 * changes to the list in price, to Costs and to costParts.
 */
export const COSTS = {
  ResCount: pages(5),
  resIcon1: ComCostIcon,
  resIcon2: ComCostIcon,
  resIcon3: ComCostIcon,
  resIcon4: ComCostIcon,
  txtRes1: text,
  txtRes2: text,
  txtRes3: text,
  txtRes4: text,
} as const;

/**
 * The template key expands to eight names, resIcon1 to txtRes4. The section casts its members to
 * this type, so the compiler won't notice there if one is absent; spreading COSTS is what provides
 * them.
 */
type Costs = { ResCount: ReturnType<typeof pages> } & Record<
  `${'resIcon' | 'txtRes'}${1 | 2 | 3 | 4}`,
  (options?: object) => Box
>;

/** Up to four items beside each other. */
export function costParts(m: Costs): Box {
  const icon = { w: 34, h: 34 };
  const amount = { style: 'heading', size: 22, grow: true } as const;
  return row(
    { gap: GAP.tight },
    price(m, 0, m.resIcon1(icon), m.txtRes1(amount)),
    price(m, 1, m.resIcon2(icon), m.txtRes2(amount)),
    price(m, 2, m.resIcon3(icon), m.txtRes3(amount)),
    price(m, 3, m.resIcon4(icon), m.txtRes4(amount)),
  );
}

/**
 * On page no the sheet, the texts and the units are hidden and the 60 high header remains, while
 * the layout's height stays 420. The sheet starts at 40, so the ribbon covers its top 20.
 */
export const UnionBuildCell = component(
  'yc36l7',
  {
    bgBox: picture('CommonRes/sheet'),
    IsOpen: pages('no', 'yes').from(1),
    ...COSTS,
    jobNameIR: JobNameIconUnionCell,
    lstUnit: list(UnionBuildUnitCell),
    txtDesc: text,
    txtTitle: text,
    nextBtn: BtnNext_2,
    btnRule: RuleButton,
    numStr: text,
  },
  (m) =>
    stack(
      { w: SECTION, h: 420 },
      m.bgBox({ ...FILL, top: 40, show: m.IsOpen('yes') }),
      picture('CommonRes/ribbonBlue')({ left: 0, right: 0, top: 0, h: 60 }),
      row(
        { left: 24, right: 16, top: 0, h: 60, gap: GAP.near },
        m.jobNameIR({ w: 44, h: 44 }),
        m.txtTitle({ style: 'number', size: 26, grow: true }),
        m.numStr({ style: 'number', w: 90, at: 'right' }),
        m.btnRule({ w: 48, h: 48 }),
        m.nextBtn({ w: 48, h: 48 }),
      ),
      column(
        { left: 18, right: 18, top: 66, h: 104, gap: GAP.tight, show: m.IsOpen('yes') },
        m.txtDesc({ style: 'small', lines: 2, middle: true, h: 56 }),
        costParts(m as unknown as Costs),
      ),
      m.lstUnit({
        left: 14,
        right: 14,
        top: 172,
        h: 234,
        layout: 'grid',
        columns: 4,
        gap: 6,
        rowGap: 6,
        show: m.IsOpen('yes'),
      }),
    ),
);
