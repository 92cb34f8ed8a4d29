// The supply house: what it gives from time to time, and the doors to the daily gifts.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { ActivityData } from '#data/activities/ActivityData';
import { ActivityGroup, ActivityPage } from '#types/activities';
import { UI_SupllyHall } from '#ui/bindings/SceneRes';
import { CommonFullScreenWnd } from '#ui/common/CommonFullScreenWnd';
import { UIWindow } from '#ui/framework/UIWindow';
import { SupllyCell, SupllyType, type Supply } from './SupllyCell';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    SupllyHallPanel: SupllyHallPanel;
  }
}

const TITLE = 20133;

export class SupllyHallPanel extends UIWindow<UI_SupllyHall> {
  static {
    register('SupllyHallPanel', this);
  }

  constructor() {
    super(UI_SupllyHall);
  }

  override onInit(): void {
    const { comPanel, lstActity } = this.view;
    this.own(CommonFullScreenWnd.on(comPanel, LMgr.TN(TITLE), this));
    const daily = ActivityData.it().getUITypeAllAcData(ActivityGroup.SupplyHall, ActivityPage.DailyRecharge);
    const supplies: Supply[] = [
      { type: SupllyType.TYPE_ITEM_SUPPLY },
      ...daily.map(({ cfg }) => ({ type: SupllyType.TYPE_Daily_Check, activity: cfg })),
    ];
    lstActity.setVirtual();
    this.rowsOf(lstActity, SupllyCell, (cell, supply: Supply) => cell.setType(supply))(supplies);
  }
}
