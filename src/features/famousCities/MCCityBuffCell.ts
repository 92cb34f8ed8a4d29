// What the famous cities of one kind give the alliances that hold them.
import { GREAT_CITY, SMALL_CITY } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { AttributeData } from '#data/attributes/AttributeData';
import { MingChenType } from '#types/cdef/world';
import type { UI_MCBuffListCell, UI_MCCityBuffCell } from '#ui/bindings/UnionRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { attributeRows } from '#ui/utils/attributeRows';
import { showWhole } from '#ui/utils/wholeList';
import { citiesOfType, cityPicture, cityRow, cityTitle } from './cities';

/**
 * Given a city type, the outer cell sets its heading and lists that type's cities by id; each
 * inner row then looks up its own table row, picture and gains. The type alone decides everything
 * shown, so `setType` can be called again to turn the cell into the other kind.
 */
export class MCCityBuffCell extends UIComponent<UI_MCBuffListCell> {
  private showCities!: ShowRows<number>;

  override onInit(): void {
    this.showCities = this.rowsOf(this.view.buffList, MCCityBuffOneCell);
  }

  setType(type: MingChenType): void {
    const isGreat = type === MingChenType.TYPE_2;
    this.view.CityType.isOn = isGreat;
    this.view.titleCell.title = LMgr.TN(isGreat ? GREAT_CITY : SMALL_CITY);
    this.showCities(citiesOfType(type).map(({ Id }) => Id));
    showWhole(this.view.buffList);
  }
}

class MCCityBuffOneCell extends UIComponent<UI_MCCityBuffCell> {
  setData(id: number): void {
    const row = cityRow(id);
    // A city without a table row, or without an `AttrId`, is looked up as 0.
    const gains = new AttributeData().formatFromConfigID(row?.AttrId ?? 0);
    this.view.txtCityName.text = cityTitle(row);
    this.view.imgCity.url = cityPicture(row);
    // One gain to a line; with none the text becomes empty, so nothing remains from a city drawn
    // here earlier.
    this.view.txtCityBuff.text = attributeRows.getGains(gains).join('\n');
  }
}
