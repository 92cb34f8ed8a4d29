// The emperor gives a ruler resources out of the imperial box.
import { ButtonBig, CMTitleLabel, ComCostIcon, CommonFullScreenWnd, GroupSlider } from '../CommonRes';
import {
  actions,
  component,
  FILL,
  fullScreen,
  GAP,
  list,
  listPanel,
  picture,
  row,
  stack,
  text,
} from '../form';
import { EmperorResCell_2 } from './shared';

/**
 * Shows four resource cells over a list whose entries have an icon, a name and a slider, with one
 * button at the bottom. In a 660 wide entry the insets leave 632, and icon and name take 56 + 110
 * = 166, so the slider grows into 466 less two gaps. This layout doesn't tie the sliders to the
 * resources above, so a limit on their sum has to be kept by the code that fills them.
 */
export const EmperorResDistributionCell = component(
  'vq97p9',
  { costCell: ComCostIcon, nameStr: text, sliderCell: GroupSlider },
  (m) =>
    stack(
      { w: 660, h: 136 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 16, right: 12, gap: GAP.near },
        m.costCell({ w: 56, h: 56 }),
        m.nameStr({ style: 'heading', size: 24, lines: 2, middle: true, w: 110, h: 64 }),
        m.sliderCell({ grow: true, w: 300 }),
      ),
    ),
);

/**
 * The four resource cells need 4 x 160 = 640 and three gaps in width.
 */
export const EmperorResDistributionWnd = component(
  'bzpgeh',
  {
    comPanel: CommonFullScreenWnd,
    titleStr: CMTitleLabel,
    desStr: text,
    costCell_0: EmperorResCell_2,
    costCell_1: EmperorResCell_2,
    costCell_2: EmperorResCell_2,
    costCell_3: EmperorResCell_2,
    list: list(EmperorResDistributionCell),
    getPlayerStr: text,
    btn: ButtonBig,
  },
  (m) =>
    fullScreen(
      m.comPanel,
      m.titleStr({ align: 'center' }),
      row(
        { gap: GAP.near, justify: 'center', h: 168 },
        m.costCell_0,
        m.costCell_1,
        m.costCell_2,
        m.costCell_3,
      ),
      m.getPlayerStr({ style: 'heading', at: 'center' }),
      m.desStr({ style: 'small', at: 'center' }),
      listPanel(m.list),
      actions(m.btn({ w: 300, purpose: 'main' })),
    ),
);
