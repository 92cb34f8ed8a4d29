// Tabs of a page that may change while it's open; more than fit can be scrolled.
//
//   this.days = this.own(TabRow.on(view.maxTitleList, SecondTabButton, (day) => this.openDay(day)));
//   this.days.show([{ title, hasNews: true }, …], this.day);
import { register } from '#core/registry';
import type { Component, List } from '#kit/index';
import type { UI_SubMenuButton } from '#ui/bindings/ActivityRes';
import { BadgedButton } from '#ui/common/controls/BadgedButton';
import { DotLook } from '#ui/common/controls/ComRedDot';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';

const PADDING = 44;
const NARROWEST = 130;
const WIDEST = 400;

export class SubMenuButton extends BadgedButton<UI_SubMenuButton> {
  static {
    register('SubMenuButton', this);
  }

  /** The tab is as wide as its name needs. */
  setTabName(name: string): void {
    const { titleUp, titleDown } = this.view;
    if (titleUp.text === name) return;
    this.setWidth(WIDEST);
    titleUp.text = titleDown.text = name;
    this.setWidth(Math.max(NARROWEST, titleUp.textWidth + PADDING));
  }

  setWidth(width: number): void {
    this.view.setSize(width, this.view.height);
  }
}

export interface PageTab {
  title: string;
  /** A number is shown. */
  hasNews?: boolean | number;
  isLocked?: boolean;
}

interface TabCell {
  onInit(): void;
  setTabName(name: string): void;
  setRedType(type: DotLook): void;
  setNumStr(count: number): void;
  setHideRed(shown: boolean): void;
  view: Component;
  onDestroy(): void;
}

/** Of the list's own buttons. */
interface TabClass {
  new (row: never): TabCell;
  on(row: never): unknown;
}

export class TabRow extends UIComponent<List> {
  private showTabs!: ShowRows<PageTab>;
  private open = 0;

  /** `onOpen` is asked first: what returns false stays closed. */
  override onInit(Button: TabClass, onOpen: (index: number) => unknown): void {
    const { view } = this;
    this.showTabs = this.rowsOf(view, Button as TabClass & (new (row: Component) => TabCell), this.draw);
    view.onRowClick((_, index) => {
      if (index === this.open) return;
      if (onOpen(index) === false) view.selectedIndex = this.open;
      else this.choose(index);
    }, this);
  }

  show(tabs: readonly PageTab[], open = this.open): void {
    this.showTabs(tabs);
    this.choose(open);
  }

  private choose(index: number): void {
    this.open = index;
    this.view.selectedIndex = index;
    this.view.showRow(index, true);
  }

  private draw(button: TabCell, { title, hasNews = false, isLocked = false }: PageTab): void {
    button.setTabName(title);
    button.setRedType(typeof hasNews === 'number' ? DotLook.Number : DotLook.Plain);
    if (typeof hasNews === 'number') button.setNumStr(hasNews);
    button.setHideRed(Boolean(hasNews));
    button.view.grayed = isLocked;
  }
}
