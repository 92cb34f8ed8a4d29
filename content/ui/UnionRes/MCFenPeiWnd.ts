// Where the leader hands out what a famous city yields: the award, the members, and how much the chosen one gets.
import { ButtonBig, ComItemIcon, CommonFullScreenWnd, EmperorPlayerIcon, GroupSlider } from '../CommonRes';
import {
  actions,
  column,
  component,
  FILL,
  fullScreen,
  GAP,
  list,
  listPanel,
  onSilk,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * Arranges the handing out in the order it is done: the award with its name and description, the
 * grid of members, the slider for the amount and the button that confirms. The member grid has
 * three columns and selection 'none', so the list marks nobody by itself, and the choice has to be
 * kept and shown elsewhere. Slider and button know nothing of each other here.
 */
export const MCFenPeiWnd = component(
  'r5b9f3',
  {
    comWindow: CommonFullScreenWnd,
    slider: GroupSlider,
    btn: ButtonBig,
    itemIcon: ComItemIcon,
    listUsers: list(EmperorPlayerIcon),
    txtItemName: text,
    txtDesc: text,
    txtItemDesc: text,
  },
  (m) =>
    fullScreen(
      onSilk(m.comWindow),
      stack(
        { h: 150 },
        picture('CommonRes/row')(FILL),
        row(
          { ...FILL, left: 24, right: 24, top: 16, bottom: 20, gap: GAP.far },
          m.itemIcon,
          column(
            { grow: true, gap: GAP.tight, justify: 'center' },
            m.txtItemName({ style: 'heading' }),
            m.txtItemDesc({ style: 'small', lines: 2, h: 58 }),
          ),
        ),
      ),
      m.txtDesc({ style: 'light', size: 24, at: 'center' }),
      listPanel(m.listUsers, { layout: 'grid', columns: 3, gap: 8, rowGap: 12, selection: 'none' }),
      m.slider({ align: 'center' }),
      actions(m.btn({ w: 260, purpose: 'main' })),
    ),
);
