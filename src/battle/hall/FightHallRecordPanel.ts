// Who has helped to defend the city.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { formatServerTime } from '#core/time/serverZone';
import { FightMgr } from '#data/battle/FightMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import type { WarHallRecord } from '#protocol/index';
import { e } from '#types/events';
import { type UI_FightHallRecordCell, UI_FightHallRecordPanel } from '#ui/bindings/FightRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

const TROOPS = 20555;

export class FightHallRecordPanel extends UIWindow<UI_FightHallRecordPanel> {
  static {
    this.register(UI_FightHallRecordPanel, { title: 20571, closedBy: ['bgMask'] });
  }

  override onInit(): void {
    const { lstRecord } = this.view;
    this.view.txtNone.text = LMgr.TN('warHall.nobodyHelped');
    lstRecord.setVirtual();
    this.list(lstRecord, FightHallRecordCell, (cell, index) =>
      cell.setData(App.P.getWarHall().getRecordList()[index]),
    );
    this.ask();
  }

  protected override regEvent(): void {
    this.listen(e.e26009, this.ask);
    this.listen(e.e26008, this.showCount);
  }

  private showCount(): void {
    const count = App.P.getWarHall().getRecordList().length;
    this.view.lstRecord.itemCount = count;
    this.view.IsNone.selectedIndex = count > 0 ? 0 : 1;
  }

  private ask(): void {
    FightMgr.it().C2SWarHallGoRecord();
  }
}

class FightHallRecordCell extends UIComponent<UI_FightHallRecordCell> {
  static {
    register('FightHallRecordCell', this);
  }

  private head!: ComPlayerHeadIcon;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.playerIcon));
  }

  setData(record: WarHallRecord | undefined): void {
    if (!record) return;
    const { view } = this;
    this.head.setIcon(getPlayerHeadUrl(record.Head));
    view.txtName.text = record.Name;
    view.txtAmount.text = LMgr.Targs(TROOPS, record.Num);
    view.txtTime.text = formatServerTime(record.Time * 1000, 'mm-dd HH:MM');
  }
}
