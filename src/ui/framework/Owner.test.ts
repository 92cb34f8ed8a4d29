import { afterEach, beforeEach, expect, test } from 'vitest';
import { CGame } from '#core/hub/CGame';
import { type Component, type List, packages } from '#kit/index';
import { addPackage, clearStage, pass, show } from '#kit/testing';
import { e } from '#types/events';
import type { ShowRows } from './Owner';
import { UIComponent } from './UIComponent';

type RowView = Component & { lamp: Component };
type PageView = Component & { lstRows: List<RowView> };

const log: string[] = [];

class Row extends UIComponent<RowView> {
  private prefix = '';

  override onInit(prefix: string): void {
    this.prefix = prefix;
    log.push('made');
  }

  show(text: string): void {
    this.view.name = this.prefix + text;
  }

  protected override onDestroyChildren(): void {
    log.push(`gone ${this.view.name}`);
  }
}

class Page extends UIComponent<PageView> {
  names = ['a', 'b'];
  private showNames!: ShowRows<string>;

  override onInit(): void {
    this.showNames = this.rowsOf(this.view.lstRows, Row, null, 'row ');
    this.refresh();
    this.listen(e.e11005, this.refresh);
    this.listen(e.e20005, (id) => log.push(id));
  }

  private refresh(): void {
    this.showNames(this.names);
  }

  wrongCell(): void {
    class Cell extends UIComponent<Component & { flag: Component }> {}
    // @ts-expect-error: the cell is for other rows
    this.rowsOf(this.view.lstRows, Cell, () => {});
    // @ts-expect-error: the cell shows texts
    this.rowsOf(this.view.lstRows, Row)([1]);
  }
}

beforeEach(() => {
  log.length = 0;
  const list = { row: 'ui://TestRes/Row', layout: 'column' } as const;
  addPackage({
    Row: { width: 50, height: 20 },
    Page: { children: [{ kind: 'list', name: 'lstRows', x: 0, y: 0, width: 50, height: 100, list }] },
  });
});

afterEach(() => {
  clearStage();
  packages.remove('TestRes');
});

test('what an owner has taken on goes with it: cells, parts and events', () => {
  const page = Page.on(show<PageView>('Page'));
  page.names = ['c', 'd', 'e'];
  CGame.dispatchEvent(e.e11005);
  CGame.dispatchEvent(e.e20005, 'heard');
  pass(20);
  expect(page.view.lstRows.builtRows().map(({ name }) => name)).toEqual(['row c', 'row d', 'row e']);
  page.onDestroy();
  CGame.dispatchEvent(e.e20005, 'never heard');
  expect(log).toEqual(['made', 'made', 'made', 'heard', 'gone row e', 'gone row d', 'gone row c']);
});
