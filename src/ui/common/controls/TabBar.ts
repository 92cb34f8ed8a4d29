// The tabs of a window: they share its width, also when it's resized. A longer row is moved by a finger.
//
//   this.tabs = this.own(TabBar.on(view.tabList, [{ title: 20301 }, …], (index) => this.openTab(index)));
import { LMgr } from '#core/language/LMgr';
import type { List } from '#kit/index';
import type { UI_TabButton } from '#ui/bindings/CommonRes';
import type { TextKey } from '#ui/bindings/texts';
import { UIComponent } from '#ui/framework/UIComponent';
import { TabButton } from './TabButton';

export interface Tab {
  /** Settings name texts that the compiler doesn't know. */
  title: TextKey | (() => string);
  /** Where the title has a place for one. */
  number?: number;
  /** Whether it has a red point; asked again by `refresh`. */
  hasNews?: () => boolean;
}

const GAP = 6;
/** So many have room for their names beside each other. */
const MOST = 6;
const WIDTH_IN_LONG_ROW = 156;

export class TabBar extends UIComponent<List<UI_TabButton>> {
  override onInit(tabs: readonly Tab[], onOpen: (index: number) => void, open = 0): void {
    const { view } = this;
    this.rowsOf(view, TabButton, this.draw)(tabs);
    view.selectedIndex = open;
    view.onRowClick((_, index) => onOpen(index), this);
    view.on('sizeChanged', this.refresh, this);
  }

  refresh(): void {
    this.view.refresh();
  }

  private draw(button: TabButton, { title, number = 0, hasNews }: Tab, index: number): void {
    button.viewName = `tab_${index}`;
    button.setTabName(typeof title === 'function' ? title() : LMgr.Targs(title, number), false);
    const { width, itemCount } = this.view;
    button.setWidth(itemCount > MOST ? WIDTH_IN_LONG_ROW : width / itemCount - GAP);
    button.setHideRed(hasNews?.() ?? false);
  }
}
