// What the alliance has built on the world map and can build, and the vault that pays for it.
import { ComCostIcon, CommonFullScreenWnd, TabButton } from '../CommonRes';
import {
  type Box,
  column,
  component,
  FILL,
  fullScreen,
  GAP,
  group,
  list,
  listPanel,
  onSilk,
  type Part,
  pages,
  picture,
  row,
  stack,
  tabs,
  text,
} from '../form';
import { UnionBuildCell } from './buildingRows';
import { UnionResourceVaultObject } from './UnionResourceVaultObject';

/**
 * Shows two pages, buildings and vault, in one area of a full-screen window. PageIndex drives the
 * tabs and both pages, which fill the same stack, so the page condition is what keeps them apart.
 * The buildings page puts a dark bar with four stocks over its list, while the vault is a
 * component of its own. Each stock gives its icon a cost type as a starting value and sets the
 * amount beside it.
 */
const stock = (cost: number, icon: (options?: object) => Box, amount: Part): Box =>
  row({ grow: true, gap: GAP.tight }, icon({ w: 38, h: 38, start: { Type: cost } }), amount);

export const UnionBuildWnd = component(
  'yc36l6',
  {
    PageIndex: pages('buildings', 'vault'),
    comPaneel: CommonFullScreenWnd,
    lstBuild: list(UnionBuildCell),
    resIcon1: ComCostIcon,
    resIcon2: ComCostIcon,
    resIcon3: ComCostIcon,
    resIcon4: ComCostIcon,
    txtRes1: text,
    txtRes2: text,
    txtRes3: text,
    txtRes4: text,
    comVault: UnionResourceVaultObject,
    btnPage2: TabButton,
    btnPage1: TabButton,
    groupTab: group,
  },
  (m) => {
    // The four amounts share these options so that they look alike; "as const" keeps the style a
    // literal type instead of a plain string.
    const amount = { style: 'light', size: 24, grow: true } as const;
    // The cost types are 1, 3, 4 and 5 and don't follow the numbers of the icons: resIcon2 starts
    // with type 3, so txtRes2 must be filled with the amount of type 3, not 2.
    return fullScreen(
      onSilk(m.comPaneel),
      m.groupTab(tabs(m.PageIndex, m.btnPage1, m.btnPage2)),
      stack(
        { grow: true },
        column(
          { ...FILL, gap: GAP.near, show: m.PageIndex('buildings') },
          stack(
            { h: 56 },
            picture('CommonRes/dark')(FILL),
            row(
              { ...FILL, left: 20, right: 12, gap: GAP.near },
              stock(1, m.resIcon1, m.txtRes1(amount)),
              stock(3, m.resIcon2, m.txtRes2(amount)),
              stock(4, m.resIcon3, m.txtRes3(amount)),
              stock(5, m.resIcon4, m.txtRes4(amount)),
            ),
          ),
          listPanel(m.lstBuild),
        ),
        m.comVault({ ...FILL, show: m.PageIndex('vault') }),
      ),
    );
  },
);
