// The chronicle of the realm: who reigns and what was decreed, or who made trouble.
import { Chronicle, type ChronicleLine } from '#data/emperor/chronicle';
import { EmperorData } from '#data/emperor/EmperorData';
import { UI_EmperorInteriorRecordWnd } from '#ui/bindings/EmperorCityRes';
import { EmperorGiftRecordCell } from '#ui/common/rows/textRows';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';

/** By page. */
const KINDS = [[Chronicle.Emperor, Chronicle.Decrees], [Chronicle.Mischief]] as const;

export class EmperorInteriorRecordWnd extends UIWindow<UI_EmperorInteriorRecordWnd> {
  static {
    this.register(UI_EmperorInteriorRecordWnd, { title: 54953 });
  }

  private showLines!: ShowRows<ChronicleLine>;

  override onInit(page = 0): void {
    const { list, PageIndex } = this.view;
    this.captions({ btnPage1: 54969, btnPage2: 54996 });
    list.setVirtual();
    // Both pages share this list and its way of drawing; a change of page only passes it other
    // lines.
    this.showLines = this.rowsOf(list, EmperorGiftRecordCell, (cell, { timeStr, desStr }) => {
      cell.setTimeStr(timeStr);
      cell.setDesStr(desStr);
    });
    // The page is set before the listener is added, and the call at the end draws it. Later
    // changes of page come through `onChange`.
    PageIndex.selectedIndex = page;
    PageIndex.onChange(this.upData, this);
    this.upData();
  }

  private upData(): void {
    // An index without an entry in `KINDS` falls back to the first page.
    const kinds = KINDS[this.view.PageIndex.selectedIndex] ?? KINDS[0];
    const lines = kinds.flatMap((kind) => EmperorData.it().getRecordTypeListData(kind));
    // The first page joins two kinds, so the lines are sorted again by time, the latest first.
    // `flatMap` made a new array, so the lists it was built from keep their order.
    this.showLines(lines.sort((a, b) => b.time - a.time));
  }
}
