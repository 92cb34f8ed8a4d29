// Chooses troops of a drill ground, to send them out into the city or home.
import {
  BtnAdd,
  ButtonSmall,
  CheckButton,
  ComArmyIcon,
  CommonFullScreenWnd,
  NumSlider,
  RoundButton,
} from '../CommonRes';
import { column, component, FILL, fullScreen, list, listed, picture, row, stack, text } from '../form';

/**
 * Shows a list of troops, each row with a slider and buttons for its count, between a total with a
 * box for selecting all and two buttons that act on the choice. In a row the slider is 104 high
 * inside a line of 68 and is aligned to its end, so the extra 36 rises above the buttons, where
 * its title, switched on by ShowTitle, has room.
 */
export const SchoolYardPlanArmyCell = component(
  'nz1a6x',
  {
    armIcon: ComArmyIcon,
    txtArmName: text,
    txtCount: text,
    barCount: NumSlider,
    btnAdd: BtnAdd,
    btnDel: RoundButton,
    btnMax: ButtonSmall,
  },
  (m) =>
    stack(
      { w: 650, h: 148 },
      picture('CommonRes/row')(FILL),
      m.armIcon({ left: 22, top: 20 }),
      m.txtArmName({ style: 'heading', size: 24, left: 142, w: 300, top: 12 }),
      m.txtCount({ style: 'heading', size: 26, at: 'right', right: 26, w: 150, top: 12 }),
      row(
        { left: 142, right: 22, bottom: 14, h: 68, gap: 6 },
        m.btnDel,
        m.barCount({ grow: true, w: 160, h: 104, start: { ShowTitle: 1 }, align: 'end' }),
        m.btnAdd,
        m.btnMax({ w: 100 }),
      ),
    ),
);

/**
 * The list lies 22 inside the panel picture on all sides, and a row of 650 with these edges makes
 * 694. The picture comes first in the stack, so the rows are drawn over it.
 */
export const SchoolYardEditPanel = component(
  'pf6q4k',
  {
    bgCom: CommonFullScreenWnd,
    armyList: list(SchoolYardPlanArmyCell),
    txtTotalCount: text,
    btnDelete: ButtonSmall,
    btnReturn: ButtonSmall,
    btnSelectAll: CheckButton,
  },
  (m) =>
    fullScreen(
      m.bgCom,
      row(
        { h: 66, gap: 12 },
        m.txtTotalCount({ style: 'heading', size: 26, grow: true }),
        m.btnSelectAll({ w: 200 }),
      ),
      stack(
        { grow: true },
        picture('CommonRes/nightPanel')(FILL),
        ...listed(m.armyList, { left: 22, right: 22, top: 22, bottom: 22, empty: '@drill.nobody' }),
      ),
      column(
        { h: 88, justify: 'center' },
        row(
          { gap: 40, justify: 'center' },
          m.btnDelete({ w: 220, h: 76, purpose: 'other' }),
          m.btnReturn({ w: 220, h: 76, purpose: 'danger' }),
        ),
      ),
    ),
);
