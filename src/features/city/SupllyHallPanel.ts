// The supply house: what it gives from time to time, and the doors to the daily gifts.
import { service } from '#core/hub/services';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { UI_SupllyHall } from '#ui/bindings/SceneRes';
import { CommonFullScreenWnd } from '#ui/common/CommonFullScreenWnd';
import { UIWindow } from '#ui/framework/UIWindow';
import { SupllyCell, SupllyType, type Supply } from './SupllyCell';

const TITLE = 20133;
/** Running activities of this group and kind are daily gifts. */
const GROUP = 2;
const DAILY_GIFTS = 6;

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
    const daily = service('ActivityData')?.getUITypeAllAcData(GROUP, DAILY_GIFTS) ?? [];
    const supplies: Supply[] = [
      { type: SupllyType.TYPE_ITEM_SUPPLY },
      ...daily.map(({ cfg }) => ({ type: SupllyType.TYPE_Daily_Check, activity: cfg })),
    ];
    lstActity.setVirtual();
    this.list(lstActity, SupllyCell, (cell, index) => {
      const supply = supplies[index];
      if (supply) cell.setType(supply);
    });
    lstActity.itemCount = supplies.length;
  }
}
