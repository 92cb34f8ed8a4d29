// The treasures that only the famous cities of one kind have.
import { GREAT_CITY, SMALL_CITY } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { MingChenType } from '#types/cdef/world';
import type { UI_McCityAwardCell, UI_TeShuMCAwardCell } from '#ui/bindings/CommonRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { showWhole } from '#ui/utils/wholeList';
import { nameOfCity, treasureOf } from './awardEntries';
import { citiesOfType, cityPicture, cityRow } from './cities';

/**
 * Shows one kind of city for each `setType`: a heading, and below it a row for each city of that
 * kind in the table.
 */
export class TeShuMCAwardCell extends UIComponent<UI_TeShuMCAwardCell> {
  private showCities!: ShowRows<number>;

  override onInit(): void {
    this.showCities = this.rowsOf(this.view.list, MCCityAwardCell);
  }

  setType(type: MingChenType): void {
    const isGreat = type === MingChenType.TYPE_2;
    this.view.titleCell.title = LMgr.TN(isGreat ? GREAT_CITY : SMALL_CITY);
    this.view.titleCell.bgType.isOn = isGreat;
    // Only ids go to the rows, which look up name, picture and treasure by themselves.
    this.showCities(citiesOfType(type).map(({ Id }) => Id));
    // Has to come after the rows are filled in, since it deals with the list as it is at that
    // moment.
    showWhole(this.view.list);
  }
}

class MCCityAwardCell extends UIComponent<UI_McCityAwardCell> {
  private icon!: CItemIcon;

  override onInit(): void {
    this.icon = this.own(CItemIcon.on(this.view.itemIR));
    this.icon.isShowNum = true;
  }

  setData(city: number): void {
    // Only the first pair is shown: of [[101, 5], [102, 1]] the icon gets item 101, five times.
    // The inner default catches a city without treasure; both values are then undefined, and the
    // icon is cleared so that none remains from an earlier city.
    const [[item, amount] = []] = treasureOf(city);
    this.view.cityNameStr.text = nameOfCity(city);
    this.view.loadIcon.url = cityPicture(cityRow(city));
    if (item && amount) this.icon.setConfigData(Number(item), Number(amount));
    else this.icon.clear();
  }
}
