// All that strengthens the player: his armies, his growth, and the rest.
import { App } from '#core/hub/App';
import { register } from '#core/registry';
import { type ArmyAttribute, attributeRows, getArmsListData, shownValue } from '#data/attributes/armsList';
import type { AttrKey } from '#data/attributes/attributes';
import type { UI_RoleInfoAttribCell, UI_RoleInfoAttribPage } from '#ui/bindings/RoleInfoRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';

/**
 * Shows the player's attributes as three titled lists, one below the other: armies, growth and the
 * rest. The page draws nothing by itself; its owner calls syncView, which reads the current
 * attributes, fills the lists and places each one under the last. The lists and their row drawers
 * are matched by position, so the order army, growth, others has to be the same in onInit and
 * syncView.
 */
const GROWTH: readonly AttrKey[] = [
  ...(['Gold', 'Wood', 'Food', 'Iron'] as const),
  ...(['GoldSpeed', 'WoodSpeed', 'FoodSpeed', 'IronSpeed', 'ResSpeed'] as const),
];
const OTHERS: readonly AttrKey[] = [
  ...(['MarchNum', 'MarchQueue', 'Hospital', 'HospitalO', 'ArmSpeed', 'MarchSpeed'] as const),
  ...(['Warehouse', 'WarehouseO', 'Weight', 'Strength', 'HospitalSpeed', 'MonMarchSpeed'] as const),
  ...(['BArmSpeed', 'BSquare', 'QArmSpeed', 'QSquare', 'GArmSpeed', 'YSquare', 'CollegeSpeed'] as const),
];
/**
 * Height given to a list for each of its rows.
 */
const ROW = 45;
const HEADING = 50;
const GAP = 24;

export class RoleInfoAttribCell extends UIComponent<UI_RoleInfoAttribCell> {
  static {
    register('RoleInfoAttribCell', this);
  }

  setData(attribute: ArmyAttribute): void {
    this.view.txtName.text = attribute.name;
    this.view.txtValue.text = shownValue(attribute);
  }
}

export class RoleInfoAttribPage extends UIComponent<UI_RoleInfoAttribPage> {
  static {
    register('RoleInfoAttribPage', this);
  }

  /**
   * Filled in onInit in the order of the lists; syncView picks the drawer by the same index.
   */
  private show: ShowRows<ArmyAttribute>[] = [];

  override onInit(): void {
    const { lstArm, lstGrow, lstOther } = this.view;
    this.captions({ titleArm: 23311, titleGrow: 23312, titleOther: 23313 });
    this.show = [lstArm, lstGrow, lstOther].map((list) =>
      this.rowsOf(list, RoleInfoAttribCell, (cell, attribute: ArmyAttribute, index) => {
        // Rows 0, 2, 4 and so on get the background, which makes stripes.
        cell.view.IsShowBg.isOn = index % 2 === 0;
        cell.setData(attribute);
      }),
    );
  }

  syncView(): void {
    const { view } = this;
    const set = App.P.getAttrib();
    const titles = [view.titleArm, view.titleGrow, view.titleOther];
    const lists = [view.lstArm, view.lstGrow, view.lstOther];
    // Runs down the page as lists are placed. With 4 rows in the first list, its title is at 0,
    // the list at 50 with a height of 180, and the next title at 50 + 180 + 24 = 254.
    let top = 0;
    for (const [i, rows] of [
      getArmsListData(set),
      attributeRows(set, GROWTH),
      attributeRows(set, OTHERS),
    ].entries()) {
      const [title, list] = [titles[i], lists[i]];
      if (!title || !list) continue;
      title.y = top;
      list.y = top + HEADING;
      // An empty list gets a height of 0, but its title and the gap after it still take their
      // room.
      list.height = rows.length * ROW;
      this.show[i]?.(rows);
      top = list.y + list.height + GAP;
    }
  }
}
