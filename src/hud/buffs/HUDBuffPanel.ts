// Everything that strengthens the player, and for how long.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { Net } from '#core/net/Net';
import { register } from '#core/registry';
import { e } from '#types/events';
import { type UI_HUDBuffLine, UI_HUDBuffPanel } from '#ui/bindings/HudRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { durations } from '#ui/utils/durations';
import { type BuffRow, buffRows } from './buffRows';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    HUDBuffPanel: HUDBuffPanel;
  }
}

const TITLE = 21735;

export class HUDBuffPanel extends UIWindow<UI_HUDBuffPanel> {
  static {
    register('HUDBuffPanel', this);
  }

  private showRows!: ShowRows<BuffRow>;

  constructor() {
    super(UI_HUDBuffPanel);
  }

  override onInit(): void {
    const { comPanel, lstBuff } = this.view;
    this.own(CommonWindow.on(comPanel, LMgr.TN(TITLE), this));
    lstBuff.setVirtual();
    this.showRows = this.rowsOf(lstBuff, HUDBuffLine, (line, buff, index) => line.setData(buff, index));
    if (App.P.getGangId() > 0) Net.ask('C2S_GangBox', {});
    this.refresh();
  }

  protected override regEvent(): void {
    this.view.bgMask.onClick(() => this.hiddenSelf(), this);
    this.listen(e.e33008, this.refresh);
    this.listen(e.e20021, this.refresh);
  }

  private refresh(): void {
    this.showRows(buffRows());
  }
}

const enum Look {
  Heading = 0,
  Light = 1,
  Dark = 2,
}

class HUDBuffLine extends UIComponent<UI_HUDBuffLine> {
  static {
    register('HUDBuffLine', this);
  }

  private endTime = 0;

  protected override regEvent(): void {
    this.listen(e.e99999, this.showTime);
  }

  setData(row: BuffRow | undefined, index: number): void {
    if (!row) return;
    const { view } = this;
    view.Type.selectedIndex = row.isHeading ? Look.Heading : index % 2 === 0 ? Look.Light : Look.Dark;
    view.txtTitle.text = view.txtBuffInfo.text = row.text;
    this.endTime = row.endTime ?? 0;
    this.showTime();
  }

  private showTime(): void {
    const left = this.endTime > 0 ? CGame.time.getLastSec(this.endTime) : 0;
    this.view.txtLastTime.text = left > 0 ? durations.formatSecByLastTime(left) : '';
  }
}
