// A talent of the smiths: its picture in the colour of its quality, its name and how far it's learned.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { EquipData } from '#data/equipment/EquipData';
import type { UI_EquipCollegeIcon, UI_EquipCollegeIconSmall } from '#ui/bindings/EquipRes';
import { Tappable } from '#ui/common/controls/Tappable';
import { UIComponent } from '#ui/framework/UIComponent';

const groundOf = (quality: number): string => `ui://CommonRes/quality${quality}`;

export class EquipCollegeIcon extends Tappable<UI_EquipCollegeIcon> {
  static {
    register('EquipCollegeIcon', this);
  }

  setData(place: number, isOpen: boolean): void {
    const { view } = this;
    const row = EquipData.it().getEquipCollegeCurrentCfg(place);
    view.Model.isOn = isOpen;
    if (!row) return;
    view.txtName.text = LMgr.TC(row.Name);
    view.txtLevel.text = `${row.Level}/${EquipData.it().getCollegeMaxLevel(place)}`;
    view.iconLoader.url = row.Icon;
    view.bgLoader.url = groundOf(row.Quality);
    view.nameBgLoader.url = row.Level > 0 ? 'ui://CommonRes/ribbonBlue' : 'ui://CommonRes/dark';
  }
}

export class EquipCollegeIconSmall extends UIComponent<UI_EquipCollegeIconSmall> {
  static {
    register('EquipCollegeIconSmall', this);
  }

  /** Blank for a level that doesn't exist. */
  setData(id: number): void {
    const row = id > 0 ? csvMgr.getDataById('EquipCollege', id) : null;
    this.view.bgLoader.url = row ? groundOf(row.Quality) : '';
    this.view.iconLoader.url = row?.Icon ?? '';
  }
}
