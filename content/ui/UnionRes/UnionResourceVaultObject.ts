// The alliance's vault: what is in it, what towns bring, the player's share, and what was built with it.
import { ButtonBig, ComAttribIcon, RuleButton } from '../CommonRes';
import {
  type Box,
  column,
  component,
  emptyText,
  FILL,
  GAP,
  grid,
  list,
  listPanel,
  type Part,
  pages,
  picture,
  row,
  same,
  spare,
  stack,
  text,
} from '../form';
import { COSTS, costParts } from './buildingRows';
import { JobNameIconUnionCell } from './shared';

/**
 * Builds a page from three panels of fixed height and a log that takes the space left. The panels
 * hold the player's share with the button to claim it, a table of the four resources, and the
 * towns with six bonuses. Small local helpers draw a resource's picture with its amounts, so that
 * each resource looks the same wherever it appears. A bonus is 320 wide, so two of them fit side
 * by side into the 654 inside a panel.
 */
export const BuffAttribInfo = component(
  'klw11pb',
  { buffIcon: ComAttribIcon, txtBuffName: text, txtBuffValue: text },
  (m) =>
    row(
      { w: 320, h: 38, gap: GAP.tight },
      m.buffIcon({ w: 34, h: 34 }),
      m.txtBuffName({ style: 'small', grow: true }),
      m.txtBuffValue({ style: 'small', w: 66 }),
    ),
);

/**
 * The spread of COSTS supplies the fields that costParts needs. The cast to never switches off the
 * type check at that call, so a field missing from COSTS wouldn't be reported here.
 */
export const ComResourceLog = component(
  'r7hel5',
  { txtDesc1: spare(text), txtDesc2: spare(text), ...COSTS, txtInfo: text },
  (m) =>
    stack(
      { w: 646, h: 100 },
      picture('CommonRes/row')(FILL),
      column(
        { ...FILL, left: 20, right: 16, top: 10, bottom: 12, gap: GAP.tight, justify: 'center' },
        m.txtInfo({ style: 'small' }),
        costParts(m as never),
      ),
    ),
);

/**
 * The margins take 26 of the height: a panel of 152 leaves 126 for its parts and the gaps between
 * them. Count this in when a row is added, as the height doesn't grow with the content.
 */
const panel = (h: number, ...parts: Part[]): Box =>
  stack(
    { h },
    picture('CommonRes/row')(FILL),
    column({ ...FILL, left: 20, right: 20, top: 12, bottom: 14, gap: GAP.tight }, ...parts),
  );

const HEAD = { style: 'heading', size: 24 } as const;
/**
 * The number belongs to the picture's name: 1 is money, 3 food, 4 wood and 5 iron. It isn't a
 * position, so don't renumber it.
 */
const cost = (page: number): Box => picture(`CommonRes/cost${page}`)({ w: 34, h: 34 });
/**
 * Equal width and equal growth give the cells of a row the same share of the space, whatever their
 * texts are.
 */
const CELL = { style: 'small', grow: true, w: 60 } as const;

/**
 * ShowBuildLog controls just the text for an empty log; the list itself stays in place, so clear
 * its entries when there is nothing to show.
 */
export const UnionResourceVaultObject = component(
  'k3f9ky',
  {
    jobNameIR: spare(JobNameIconUnionCell),
    jobNameIR_2: same('jobNameIR'),
    jobNameIR_3: same('jobNameIR'),
    jobNameIR_4: same('jobNameIR'),
    ShowBuildLog: pages('no', 'yes'),
    buffIcon_1: BuffAttribInfo,
    buffIcon_2: BuffAttribInfo,
    buffIcon_3: BuffAttribInfo,
    buffIcon_4: BuffAttribInfo,
    buffIcon_5: BuffAttribInfo,
    buffIcon_6: BuffAttribInfo,
    txtResMoney: text,
    txtResFood: text,
    txtResWood: text,
    txtResIron: text,
    resTitle_1: text,
    resTitle_2: text,
    resTitle_3: text,
    resTitle_4: text,
    txtTotalMoney: text,
    txtTotalFood: text,
    txtTotalWood: text,
    txtTotalIron: text,
    txtSpeedMoney: text,
    txtSpeedFood: text,
    txtSpeedWood: text,
    txtSpeedIron: text,
    txtWeightMoney: text,
    txtWeightFood: text,
    txtWeightWood: text,
    txtWeightIron: text,
    resDesc_1: text,
    resDesc_2: text,
    resDesc_3: text,
    txtNoLog: text,
    txtTotalResTown: text,
    txtTotalBuffTown: text,
    lstLog: list(ComResourceLog),
    btnGetRes: ButtonBig,
    btnResTownRule: RuleButton,
    btnBuffTownRule: RuleButton,
  },
  (m) => {
    // Two of these make 380 in a grid of 390, so the gap between them can't exceed 10.
    const share = (page: number, amount: Part): Box => row({ gap: GAP.tight, w: 190 }, cost(page), amount);
    // The picture sits in a box of 110, the width of the heading resTitle_2 above it. With the
    // same gap and three cells that grow alike, total, speed and weight line up under their
    // descriptions.
    const held = (page: number, ...cells: Part[]): Box =>
      row({ gap: GAP.near, h: 34 }, stack({ w: 110, h: 34 }, cost(page)), ...cells);
    // The three panels take 636 of the 1090 in height. The log gets what remains after its heading
    // and the gaps, so a higher panel makes the log shorter.
    return column(
      { w: 694, h: 1090, gap: GAP.tight },
      panel(
        152,
        m.resTitle_1(HEAD),
        row(
          { gap: GAP.near, h: 88 },
          grid(
            2,
            { gap: GAP.tight, w: 390 },
            share(1, m.txtResMoney(CELL)),
            share(3, m.txtResFood(CELL)),
            share(4, m.txtResWood(CELL)),
            share(5, m.txtResIron(CELL)),
          ),
          m.btnGetRes({ w: 220, purpose: 'claim' }),
        ),
      ),
      panel(
        232,
        row(
          { gap: GAP.near, h: 32 },
          m.resTitle_2({ ...HEAD, w: 110 }),
          m.resDesc_1({ ...CELL, style: 'heading', size: 22 }),
          m.resDesc_2({ ...CELL, style: 'heading', size: 22 }),
          m.resDesc_3({ ...CELL, style: 'heading', size: 22 }),
        ),
        held(1, m.txtTotalMoney(CELL), m.txtSpeedMoney(CELL), m.txtWeightMoney(CELL)),
        held(3, m.txtTotalFood(CELL), m.txtSpeedFood(CELL), m.txtWeightFood(CELL)),
        held(4, m.txtTotalWood(CELL), m.txtSpeedWood(CELL), m.txtWeightWood(CELL)),
        held(5, m.txtTotalIron(CELL), m.txtSpeedIron(CELL), m.txtWeightIron(CELL)),
      ),
      panel(
        252,
        m.resTitle_3(HEAD),
        row(
          { gap: GAP.near, h: 48 },
          m.txtTotalResTown({ style: 'small', grow: true }),
          m.btnResTownRule({ w: 44, h: 44 }),
          m.txtTotalBuffTown({ style: 'small', grow: true }),
          m.btnBuffTownRule({ w: 44, h: 44 }),
        ),
        grid(
          2,
          { gap: GAP.tight },
          m.buffIcon_1,
          m.buffIcon_2,
          m.buffIcon_3,
          m.buffIcon_4,
          m.buffIcon_5,
          m.buffIcon_6,
        ),
      ),
      m.resTitle_4({ style: 'number', size: 26, at: 'center' }),
      listPanel(m.lstLog, {}, emptyText(m.txtNoLog, m.ShowBuildLog('no'))),
    );
  },
);
