// Fallen troops that the alliance could bring back. Nothing opens it yet: who falls, and what help costs, isn't known.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import type { ItemPair } from '#protocol/index';
import type { UI_DeadsoldiersInfoWnd } from '#ui/bindings/SceneRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { SchoolYardNewCell_2 } from './SchoolYardNewCell_2';

export class DeadsoldiersInfoWnd extends UIWindow<UI_DeadsoldiersInfoWnd> {
  private readonly listData: readonly ItemPair[] = [];

  override onInit(): void {
    const { view } = this;
    view.loadBg.url = 'kuaFuEmperorBg_0_png';
    const [item, amount] = Global.it().getCreGangCst()[0] ?? [0, 0];
    App.U.setCommonCostInfo(view.costBtn.costCom, item);
    view.costBtn.txtCost.text = amount;
    view.helpNumStr.text = '帮助次数:10/10';
    view.restoreNumStr.text = '死兵恢复+3';
    view.list.setVirtual();
    this.rowsOf(view.list, SchoolYardNewCell_2, (cell, troops: ItemPair) => cell.setArmyInfo(...troops))(
      this.listData,
    );
  }
}
