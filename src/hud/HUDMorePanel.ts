// What has no button of its own on the main screen, four to a row.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { LMgr } from '#core/language/LMgr';
import { labelled } from '#core/language/labelled';
import { register } from '#core/registry';
import { e } from '#types/events';
import { type UI_HUDMoreLine, UI_HUDMorePanel } from '#ui/bindings/HudRes';
import { inLines } from '#ui/framework/inLines';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { type MoreEntry, moreEntries, openEntry } from './moreEntries';

const GROUP = 51622;
const PER_LINE = 4;

export class HUDMorePanel extends UIWindow<UI_HUDMorePanel> {
  static {
    this.register(UI_HUDMorePanel, { title: 21324, closedBy: ['bgMask'] });
  }

  private readonly lines = inLines(moreEntries(), PER_LINE);
  private showLines!: ShowRows<MoreEntry[]>;

  override onInit(): void {
    const { lstMenu, txtDesc } = this.view;
    this.showLines = this.rowsOf(lstMenu, HUDMoreLine);
    const { playersGroup } = ChannelMgr.it().host;
    txtDesc.text = playersGroup ? labelled(LMgr.TN(GROUP), playersGroup) : '';
    this.refresh();
  }

  protected override regEvent(): void {
    this.listen(e.e99999, this.refresh);
  }

  private refresh(): void {
    this.showLines(this.lines);
  }
}

class HUDMoreLine extends UIComponent<UI_HUDMoreLine> {
  static {
    register('HUDMoreLine', this);
  }

  private entries: readonly MoreEntry[] = [];

  private get cells() {
    const { cell_1, cell_2, cell_3, cell_4 } = this.view;
    return [cell_1, cell_2, cell_3, cell_4];
  }

  protected override regEvent(): void {
    for (const [place, cell] of this.cells.entries()) cell.onClick(() => this.open(place), this);
  }

  setData(entries: readonly MoreEntry[]): void {
    this.entries = entries;
    for (const [place, cell] of this.cells.entries()) {
      const entry = entries[place];
      cell.visible = entry !== undefined;
      if (!entry) continue;
      cell.ButtonType.selectedIndex = entry.type;
      cell.title = LMgr.TN(entry.name);
      cell.ShowRedDot.isOn = entry.hasNews?.() ?? false;
    }
  }

  private open(place: number): void {
    const entry = this.entries[place];
    if (entry) openEntry(entry);
  }
}
