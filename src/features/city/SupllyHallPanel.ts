// The supply house: what it gives from time to time, and the doors to the daily gifts.
import { ActivityData } from '#data/activities/ActivityData';
import { ActivityGroup, ActivityPage } from '#types/activities';
import { UI_SupllyHall } from '#ui/bindings/SceneRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { SupllyCell, SupllyType, type Supply } from './SupllyCell';

export class SupllyHallPanel extends UIWindow<UI_SupllyHall> {
  static {
    this.register(UI_SupllyHall, { name: 'SupllyHallPanel', title: 20133, coversMap: true });
  }

  override onInit(): void {
    const { lstActity } = this.view;
    const daily = ActivityData.it().getUITypeAllAcData(ActivityGroup.SupplyHall, ActivityPage.DailyRecharge);
    const supplies: Supply[] = [
      { type: SupllyType.TYPE_ITEM_SUPPLY },
      ...daily.map(({ cfg }) => ({ type: SupllyType.TYPE_Daily_Check, activity: cfg })),
    ];
    lstActity.setVirtual();
    this.rowsOf(lstActity, SupllyCell, this.drawRow)(supplies);
  }

  /** Lessons find it by this name. */
  private drawRow(cell: SupllyCell, supply: Supply, index: number): void {
    cell.viewName = `supllyCell_${index}`;
    cell.setType(supply);
  }
}
