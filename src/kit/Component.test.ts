import { afterEach, expect, test } from 'vitest';
import { Container, stage } from '#engine/index';
import {
  Button,
  Component,
  type Controller,
  type Group,
  isInButton,
  type KitObject,
  type List,
  ownerOf,
  packages,
  root,
} from './index';
import { addPackage, clearStage, part, show, square } from './testing';

afterEach(clearStage);

const named = (name: string): Component => Object.assign(new Component(), { name });
const names = (view: Component): string => view.children.map(({ name }) => name).join('');

test('children keep their order, on the screen too, and engine objects stay above them', () => {
  const view = new Component();
  const [a, b, c, d] = [named('a'), named('b'), named('c'), named('d')];
  const skeleton = view.displayListContainer.addChild(new Container());
  for (const child of [a, b, c]) view.addChild(child);
  expect(names(view)).toBe('abc');
  view.addChild(a);
  expect(names(view)).toBe('bca');
  view.addChildAt(d, 1);
  view.setChildIndex(b, 2);
  expect(names(view)).toBe('dcba');
  view.removeChild(c);
  expect(names(view)).toBe('dba');
  const shown = view.displayListContainer.children;
  expect(shown.map((object) => object.name).join('')).toBe('dba');
  expect(shown.at(-1)).toBe(skeleton);

  const other = new Button();
  for (const child of [...view.children]) other.addChild(child);
  expect([names(view), names(other)]).toEqual(['', 'dba']);
  expect(a.parent).toBe(other);
});

test('names are those of the display object until it gets another', () => {
  const view = named('uiMain');
  view.displayListContainer.name = 'inside';
  expect([view.displayObject.name, view.displayListContainer.name]).toEqual(['uiMain', 'inside']);
  view.displayObject.name = 'other';
  expect(view.name).toBe('uiMain');
  expect(root.displayObject.name).toBe('uiRoot');
});

test('a search reaches nested components and rows of lists', () => {
  addPackage({
    Row: { children: [square({ name: 'deep' })] },
    Inner: {
      children: [{ kind: 'list', list: { row: 'ui://TestRes/Row', layout: 'column' }, x: 0, y: 0 }],
    },
    Wnd: { children: [part('Inner'), square({ name: 'last' })] },
  });
  const view = packages.create('TestRes', 'Wnd') as Component;
  expect(view.find('deep')).toBeNull();
  ((view.getChildAt(0) as Component).getChildAt(0) as List).itemCount = 1;
  expect(view.find('deep')?.name).toBe('deep');
  expect(view.getChild('deep')).toBeNull();
  expect(view.find('last')).toBe(view.getChild('last'));
});

test('points convert through scaled, turned and shifted parents, right after a change', () => {
  root.y = 40;
  const view = root.addChild(new Component());
  root.attach(stage);
  view.setSize(200, 100);
  view.setPivot(0.5, 0.5);
  view.setXY(100, 100);
  view.setScale(2, 2);
  const { x, y } = view.localToGlobal(0, 0);
  expect([x, y]).toEqual([0, 90]);
  view.rotation = 90;
  const corner = view.localToGlobal(0, 0);
  expect([corner.x, corner.y].map(Math.round)).toEqual([300, -10]);
  const inside = view.localToGlobal(30, 20);
  const back = view.globalToLocal(inside.x, inside.y);
  expect([back.x, back.y].map(Math.round)).toEqual([30, 20]);
  expect([view.x, view.y]).toEqual([100, 100]);
  root.y = 0;
});

test('layers lie below what the root holds directly, also those of a later scene', () => {
  const [waiting, first, second, third] = [named('w'), named('1'), named('2'), named('3')];
  root.addLayer(first);
  root.addChild(waiting);
  root.addLayer(second);
  expect(names(root)).toBe('12w');
  first.removeFromParent();
  root.addLayer(third);
  expect(names(root)).toBe('23w');
  root.addLayer(second);
  expect(names(root)).toBe('32w');
});

test('moving or hiding a group moves or hides its members, wherever they are by now', () => {
  addPackage({
    Wnd: {
      controllers: [{ name: 'page', pages: ['0', '1'], start: 1 }],
      children: [
        {
          kind: 'group',
          name: 'group',
          x: 10,
          y: 20,
          width: 300,
          height: 50,
          pages: [{ controller: 'page', visible: [0] }],
        },
        square({ name: 'a', x: 10, y: 20, group: 0 }),
        square({ name: 'b', x: 210, y: 20, group: 0, relations: [{ target: -1, sides: ['bottom-bottom'] }] }),
        { kind: 'group', name: 'inner', x: 0, y: 0, group: 0 },
        square({ name: 'c', x: 50, y: 60, group: 3 }),
      ],
    },
  });
  const view = packages.create('TestRes', 'Wnd') as Component;
  const [group, a, b, , c] = view.children as [Group, KitObject, KitObject, Group, KitObject];
  const seen = (): boolean[] => [a, b, c].map(({ displayObject }) => displayObject.visible);
  expect(seen()).toEqual([false, false, false]);
  view.getController('page')!.selectedIndex = 0;
  expect(seen()).toEqual([true, true, true]);
  b.visible = false;
  group.visible = false;
  group.visible = true;
  expect(seen()).toEqual([true, false, true]);

  view.height += 500;
  expect([group.x, group.y, group.width, group.height]).toEqual([10, 20, 300, 600]);
  group.y = 0;
  group.x += 5;
  expect([a.y, b.y, c.y, a.x]).toEqual([0, 500, 40, 15]);
});

test('a touched display object tells its component and whether it lies in a button', () => {
  addPackage({
    Btn: { kind: 'button', children: [part('Icon')] },
    Icon: { children: [square()] },
    Wnd: { children: [part('Btn'), square()] },
  });
  const view = show('Wnd');
  const icon = (view.getChildAt(0) as Component).getChildAt(0) as Component;
  const effect = icon.displayListContainer.addChild(new Container());
  expect(ownerOf(effect)).toBe(icon);
  expect(isInButton(effect)).toBe(true);
  expect(isInButton(view.displayObject)).toBe(false);
  expect(ownerOf(stage)).toBeNull();
});

test('what waits for its page is built when that is turned, in the size that it has by then', () => {
  addPackage({
    Icon: { children: [square({ name: 'picture', relations: [{ target: -1, sides: ['width'] }] })] },
    Late: {
      controllers: [{ name: 'page', pages: ['0', '1'] }],
      children: [
        part(
          'Icon',
          {
            name: 'icon',
            pages: [{ controller: 'page', visible: [1] }],
            relations: [{ target: -1, sides: ['width'] }],
          },
          { late: true },
        ),
      ],
    },
  });
  const view = show('Late');
  view.width = 150;
  const icon = view.getChild('icon') as Component;
  expect(icon.numChildren).toBe(0);
  for (const page of [1, 0, 1]) (view.getController('page') as Controller).selectedIndex = page;
  expect(icon.children.map(({ width }) => width)).toEqual([150]);
});
