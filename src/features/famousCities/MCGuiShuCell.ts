// Who governs the famous cities of one kind.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { MCData } from '#data/famousCities/MCData';
import { MingChenType } from '#types/cdef/world';
import type { UI_MCGuiShuCell, UI_MCOneGuiShuCell } from '#ui/bindings/UnionRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { showWhole } from '#ui/utils/wholeList';
import { citiesOfType, cityPicture, cityRow, cityTitle } from './cities';

/**
 * The outer cell lists the cities of one type by id; each inner row finds out who governs its city
 * and opens a further window for it. Everything is read while `setData` runs and no data event is
 * listened to, so a change of governor shows only after the rows are filled again.
 */
const NOBODY = 20780;
const GOVERNOR = 20788;
const NO_GOVERNOR = 'famousCity.noGovernor';

export class MCGuiShuCell extends UIComponent<UI_MCGuiShuCell> {
  private showCities!: ShowRows<number>;

  override onInit(): void {
    this.showCities = this.rowsOf(this.view.lstCity, MCOneGuiShuCell);
  }

  setType(type: MingChenType): void {
    this.view.CityType.isOn = type === MingChenType.TYPE_2;
    this.showCities(citiesOfType(type).map(({ Id }) => Id));
    showWhole(this.view.lstCity);
  }
}

class MCOneGuiShuCell extends UIComponent<UI_MCOneGuiShuCell> {
  private city = 0;

  override onInit(): void {
    this.captions({ btn: 23089 });
  }

  protected override regEvent(): void {
    // `city` is read at the click, so the button follows the row when it is given another city.
    this.view.btn.onClick(() => CGame.ui.showPanel('McTaiShouListWnd', this.city), this);
  }

  setData(city: number): void {
    this.city = city;
    const row = cityRow(city);
    // With no owner on record, `UName` is undefined and the fallback text is used.
    const { UName, GCode = '' } = MCData.it().getCityNowOwnerByID(city) ?? {};
    this.view.cityName.text = cityTitle(row);
    this.view.imgCity.url = cityPicture(row);
    // Separates a city held by an alliance but lacking a governor from one nobody holds. A
    // governor's name, if there is one, outranks both.
    const isHeld = (MCData.it().getCityInfoByID(city)?.gangID ?? 0) > 0;
    const nobody = isHeld ? LMgr.TN(NO_GOVERNOR) : LMgr.TN(NOBODY);
    this.view.desStr.text = UName ? LMgr.Targs(GOVERNOR, GCode, UName) : nobody;
  }
}
