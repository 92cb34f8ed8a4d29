// What brings points on a day of the contest for the best ruler.
import { register } from '#core/registry';
import type { ZQWZBestOwnerData } from '#data/activities/ZQWZData';
import { type UI_ZQJZCheckGetJiFengCell, UI_ZQJZCheckGetJiFengWnd } from '#ui/bindings/ActivityRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

/** A title, or what brings how many points; every other one is darker. */
type Line = { title: string } | { source: string; points: string; isDark: boolean };

export class ZQJZCheckGetJiFengWnd extends UIWindow<UI_ZQJZCheckGetJiFengWnd> {
  static {
    this.register(UI_ZQJZCheckGetJiFengWnd, { title: 52009 });
  }

  override onInit({ Des_3, Des_4 }: ZQWZBestOwnerData): void {
    const { list } = this.view;
    list.setVirtual();
    const lines = Des_4.flatMap((title, i): Line[] => [
      { title },
      ...(Des_3[i] ?? []).map(([source = '', points = ''], place) => ({
        source,
        points,
        isDark: place % 2 === 1,
      })),
    ]);
    this.rowsOf(list, ZQJZCheckGetJiFengCell)(lines);
  }
}

class ZQJZCheckGetJiFengCell extends UIComponent<UI_ZQJZCheckGetJiFengCell> {
  static {
    register('ZQJZCheckGetJiFengCell', this);
  }

  upData(line: Line): void {
    const { hideTitle, hideBg, titleCell, desStr_0, desStr_1 } = this.view;
    hideTitle.isOn = !('title' in line);
    if ('title' in line) titleCell.title = line.title;
    else {
      hideBg.isOn = line.isDark;
      desStr_0.text = line.source;
      desStr_1.text = line.points;
    }
  }
}
