/*
 * Builds tiny packages and checks which class, hooks and named members come out of them. A test
 * puts descriptions into the engine's resources, has the kit take them in, and asks for a
 * component by package and name; the kit then makes the registered class or the base class of the
 * kind. Loaded packages and registered classes are shared by the whole file. Only the packages are
 * removed between tests, so a class registered in one test still serves the same address in the
 * next.
 */
import { beforeEach, expect, test } from 'vitest';
import { Button, Component, type ComponentDescription, createView, type List, packages } from './index';
import { addPackage, clearStage, PACKAGE_ID, part, putPackage, square } from './testing';

beforeEach(() => {
  clearStage();
  for (const name of ['TestRes', 'OtherRes']) packages.remove(name);
});

test('a view class makes nothing until its package is there, then itself, also after the package came back', () => {
  class UI_Wnd extends Component {
    /**
     * The address by ids is the scheme, eight characters of package id and the component's id;
     * "testpack" has just those eight, and "wnd" is the name in lower case, as putPackage gives
     * it.
     */
    static readonly URL = `ui://${PACKAGE_ID}wnd`;
    static readonly PACKAGE = 'TestRes';
    static readonly COMPONENT = 'Wnd';
  }
  packages.register(UI_Wnd.URL, UI_Wnd);
  // A second registration sets the same map entry again, so it changes nothing.
  packages.register(UI_Wnd.URL, UI_Wnd);
  expect(createView(UI_Wnd)).toBeNull();
  addPackage({ Wnd: {} });
  expect(createView(UI_Wnd)).toBeInstanceOf(UI_Wnd);
  packages.remove('TestRes');
  expect(packages.has('TestRes')).toBe(false);
  expect(createView(UI_Wnd)).toBeNull();
  // Removing dropped the kit's entry, not the description in the engine's resources, so the
  // package can be taken in again without a load.
  expect(packages.add('TestRes')).toBe(true);
  expect(createView(UI_Wnd)).toBeInstanceOf(UI_Wnd);
  expect(createView(UI_Wnd)).not.toBe(createView(UI_Wnd));
  expect(packages.create('TestRes', 'Missing')).toBeNull();
});

test('both forms of an address mean the same class, for parts of other packages and rows too', () => {
  class Cell extends Component {}
  class Other extends Component {}
  packages.register('ui://TestRes/Cell', Cell);
  packages.register(`ui://${PACKAGE_ID}other`, Other);
  // Put into the resources but not added: the first address by name takes the package in.
  // Addresses by ids search loaded packages alone, so they come after it.
  putPackage({ Cell: {}, Other: {} });
  const nested = (src: string) => ({ kind: 'component' as const, component: { src }, x: 0, y: 0 });
  addPackage(
    {
      Wnd: {
        children: [
          nested('ui://TestRes/Cell'),
          nested(`ui://${PACKAGE_ID}cell`),
          nested('ui://TestRes/Other'),
          {
            kind: 'list',
            name: 'list',
            list: { row: `ui://${PACKAGE_ID}other`, layout: 'column' },
            x: 0,
            y: 0,
          },
        ],
      },
    },
    'OtherRes',
    'otherpac',
  );
  const view = packages.create('OtherRes', 'Wnd') as Component;
  const list = view.member('list') as List;
  list.itemCount = 1;
  // The slice leaves out the list itself, the fourth child; its one row is appended instead.
  const made = [...view.children.slice(0, 3), ...list.children].map((child) => child.constructor.name);
  expect(made).toEqual(['Cell', 'Cell', 'Other', 'Other']);
  expect(packages.urlOf('TestRes', 'Cell')).toBe(`ui://${PACKAGE_ID}cell`);
});

test('hooks run once, the inner ones first, with start pages in place', () => {
  const hooks: string[] = [];
  class Inner extends Component {
    protected override onBuilt({ name }: ComponentDescription): void {
      hooks.push(`${name}: page ${this.getController('page')?.selectedIndex}, ${this.numChildren} children`);
    }
  }
  class Outer extends Component {
    protected override onBuilt({ name }: ComponentDescription): void {
      const inner = this.getChild('inner') as Component;
      hooks.push(`${name}: inner at page ${inner.getController('page')?.selectedIndex}`);
    }
  }
  packages.register('ui://TestRes/Inner', Inner);
  packages.register('ui://TestRes/Outer', Outer);
  addPackage({
    Inner: { controllers: [{ name: 'page', pages: ['a', 'b', 'c'], start: 1 }], children: [square()] },
    Outer: { children: [part('Inner', { name: 'inner' }, { controllers: { page: 2 } })] },
  });
  packages.create('TestRes', 'Outer');
  // The outer layout asks for page 2, yet the inner hook still sees its own start page 1: the
  // instance's settings come after the inner component is built.
  expect(hooks).toEqual(['Inner: page 1, 1 children', 'Outer: inner at page 2']);
});

test('members are bound by exact name: controllers, children, transitions; of equal names the first', () => {
  addPackage({
    Btn: { kind: 'button', children: [square({ name: 'title' }), square({ name: 'redDot' })] },
    Wnd: {
      transitions: [{ name: 't0', steps: [] }],
      controllers: [{ name: 'PageIndex', pages: ['0', '1'] }],
      children: [
        square(),
        square({ name: 'cell_1', x: 10 }),
        part('Btn', { name: 'btnOk' }),
        square({ name: 'cell_1', x: 20 }),
        { kind: 'list', name: 'lstItems', list: { layout: 'column' }, x: 0, y: 0 },
      ],
    },
  });
  const view = packages.create('TestRes', 'Wnd') as Component & Record<string, unknown>;
  expect(view.members().map(({ name, kind }) => `${name} ${kind}`)).toEqual([
    'PageIndex other',
    'cell_1 other',
    'btnOk button',
    'lstItems list',
    't0 other',
  ]);
  expect((view.member('cell_1') as Component).x).toBe(10);
  expect(view.btnOk).toBe(view.member('btnOk'));
  // Neither a property that components have anyway, such as "parent", nor a name in other case
  // counts as a member.
  expect([view.member('cell_2'), view.member('parent'), view.member('pageIndex')]).toEqual([
    null,
    null,
    null,
  ]);
  const button = view.btnOk as Button;
  expect(button).toBeInstanceOf(Button);
  // The title is left out of a button's members, though it can still be had as a child.
  expect(button.members().map(({ name }) => name)).toEqual(['redDot']);
  expect(button.getChild('title')).not.toBeNull();
});
