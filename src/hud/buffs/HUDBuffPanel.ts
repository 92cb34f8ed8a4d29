// Everything that strengthens the player, and for how long.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { register } from '#core/registry';
import { e } from '#types/events';
import { type UI_HUDBuffLine, UI_HUDBuffPanel } from '#ui/bindings/HudRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { durations } from '#ui/utils/durations';
import { type BuffRow, buffRows } from './buffRows';

export class HUDBuffPanel extends UIWindow<UI_HUDBuffPanel> {
  static {
    this.register(UI_HUDBuffPanel, { title: 21735, closedBy: ['bgMask'] });
  }

  private showRows!: ShowRows<BuffRow>;

  override onInit(): void {
    const { lstBuff } = this.view;
    lstBuff.setVirtual();
    this.showRows = this.rowsOf(lstBuff, HUDBuffLine, (line, buff, index) => line.setData(buff, index));
    // Only members of an alliance ask. The list below is filled at once with what is known,
    // without waiting for the answer.
    if (App.P.getGangId() > 0) Net.ask('C2S_GangBox', {});
    this.refresh();
  }

  protected override regEvent(): void {
    this.listen(e.e33008, this.refresh);
    this.listen(e.e20021, this.refresh);
  }

  private refresh(): void {
    // All rows are built anew on both events, as a buff that starts or ends may shift every row
    // after it.
    this.showRows(buffRows());
  }
}

const enum Look {
  Heading = 0,
  Light = 1,
  Dark = 2,
}

/**
 * A line keeps its own end time and rewrites only the countdown on e99999, so the passing of time
 * needs no rebuilding of the list.
 */
class HUDBuffLine extends UIComponent<UI_HUDBuffLine> {
  static {
    register('HUDBuffLine', this);
  }

  /**
   * 0 stands for no end, and the time stays blank.
   */
  private endTime = 0;

  protected override regEvent(): void {
    this.listen(e.e99999, this.showTime);
  }

  setData(row: BuffRow | undefined, index: number): void {
    if (!row) return;
    const { view } = this;
    // The index counts headings too: below a heading at index 0, row 1 is dark and row 2 light.
    view.Type.selectedIndex = row.isHeading ? Look.Heading : index % 2 === 0 ? Look.Light : Look.Dark;
    view.txtTitle.text = view.txtBuffInfo.text = row.text;
    // A row without an end must reset this, or the line would go on counting for the buff it
    // showed before.
    this.endTime = row.endTime ?? 0;
    // Written at once, so a new row doesn't show the former time until the next event.
    this.showTime();
  }

  private showTime(): void {
    // Once the end has passed the field goes blank instead of showing zero or a negative time.
    const left = this.endTime > 0 ? CGame.time.getLastSec(this.endTime) : 0;
    this.view.txtLastTime.text = left > 0 ? durations.formatSecByLastTime(left) : '';
  }
}
