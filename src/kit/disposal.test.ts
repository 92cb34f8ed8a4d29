// Nothing of a closed window is left: no listener, tween or callback that would keep it alive, or call into it.
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { afterEach, expect, test } from 'vitest';
import { Container, stage, Tween } from '#engine/index';
import { type Button, type Component, type List, packages, root } from './index';
import { addPackage, clearStage, drag, finger, part, pass, show, square, tap } from './testing';

afterEach(clearStage);

setFlagsFromString('--expose-gc');
const collectGarbage = runInNewContext('gc') as () => void;

function addWindow(): void {
  addPackage({
    Row: { kind: 'button', children: [square(), { kind: 'text', name: 'title', x: 0, y: 0 }] },
    Bar: { kind: 'slider', children: [square({ name: 'bar' }), square({ name: 'knob' })] },
    Wnd: {
      width: 750,
      height: 1334,
      opaque: true,
      controllers: [{ name: 'page', pages: ['0', '1'] }],
      transitions: [
        { name: 'shine', auto: -1, steps: [{ at: 0, lasts: 500, target: 2, property: 'alpha', to: 0 }] },
        {
          name: 'show',
          steps: [
            { at: 100, target: 2, label: 'half' },
            { at: 300, target: 2, property: 'alpha', to: 1 },
          ],
        },
      ],
      children: [
        {
          kind: 'list',
          name: 'list',
          list: { row: 'ui://TestRes/Row', layout: 'column', scroll: 'y' },
          x: 0,
          y: 0,
          width: 100,
          height: 300,
        },
        part('Bar', { name: 'bar', y: 400 }),
        part('Row', { name: 'button', x: 200 }, { tab: { controller: 'page', page: 1 } }),
        { kind: 'loader', name: 'loader', x: 0, y: 0 },
        { kind: 'group', name: 'group', x: 0, y: 0 },
      ],
    },
  });
}

let calls = 0;
const called = (): void => void calls++;

/** Opens the window and keeps everything in it busy. */
function openBusyWindow(): Component {
  const view = show('Wnd');
  const list = view.getChild('list') as List;
  list.setVirtual();
  list.itemCount = 100;
  list.onRowClick(called);
  list.scrollToRow(50, true);
  view.on('frame', called);
  view.getController('page')?.onChange(called);
  const film = view.getTransition('show');
  film?.setHook('half', called);
  film?.play(called);
  Tween.get(view).to({ alpha: 0 }, 500).call(called);
  Tween.get(view.displayListContainer).to({ x: 5 }, 500).call(called);
  finger.down(1, 250, 50);
  finger.up(1, 250, 50);
  finger.down(1, 50, 150);
  finger.move(1, 50, 100);
  pass(50);
  return view;
}

function openAndClose(): WeakRef<Component> {
  const view = openBusyWindow();
  view.dispose();
  finger.up(1, 50, 100);
  return new WeakRef(view);
}

test('a window that was opened and closed 200 times is gone', async () => {
  addWindow();
  const windows = Array.from({ length: 200 }, openAndClose);
  pass(100);
  // The last touch remembers what it met.
  tap(700, 1300);
  // What a weak reference was asked for stays until the script has paused.
  await new Promise((done) => setTimeout(done));
  collectGarbage();
  expect(windows.flatMap((view, i) => (view.deref() ? i : []))).toEqual([]);
  expect(['touchMove', 'touchEnd', 'touchCancel'].filter((type) => stage.has(type as 'touchMove'))).toEqual(
    [],
  );
});

test('after its end nothing fires on a view, and late calls do nothing', () => {
  addWindow();
  const view = openBusyWindow();
  const [list, page] = [view.getChild('list') as List, view.getController('page')!];
  view.dispose();
  calls = 0;
  finger.up(1, 50, 100);
  pass(2000);
  tap(50, 50);
  page.selectedIndex = 0;
  list.itemCount = 5;
  view.on('frame', called);
  view.getTransition('show')?.play(called);
  (view.getChild('button') as Button | null)?.onClick(called);
  pass(500);
  expect([calls, list.numChildren, view.parent, view.disposed]).toEqual([0, 0, null, true]);
});

test('a view can end in any of its own handlers', () => {
  addWindow();
  const ends: ((view: Component) => void)[] = [
    (view) => view.on('touchBegin', () => view.dispose()),
    (view) => view.on('touchEnd', () => view.dispose()),
    (view) => view.onClick(() => view.dispose()),
    (view) => view.getChild('button')?.onClick(() => view.dispose()),
    (view) => view.getController('page')?.onChange(() => view.dispose()),
    (view) => view.on('frame', () => view.dispose()),
  ];
  for (const end of ends) {
    const view = show('Wnd');
    end(view);
    tap(250, 50);
    pass(20);
    expect([view.disposed, root.numChildren]).toEqual([true, 0]);
  }
  const view = show('Wnd');
  const list = view.getChild('list') as List;
  list.setVirtual();
  list.itemCount = 100;
  list.scrollPane?.onScroll(() => view.dispose());
  drag([50, 250], [50, 50]);
  expect([view.disposed, root.numChildren]).toEqual([true, 0]);
});

test('engine objects that code put in are let go, not destroyed', () => {
  addWindow();
  const view = packages.create('TestRes', 'Wnd') as Component;
  const skeletons = [view.displayListContainer, view.displayObject].map((inside) =>
    inside.addChild(new Container()),
  );
  const heard: string[] = [];
  for (const skeleton of skeletons) skeleton.on('added', () => heard.push('added again'));
  view.dispose();
  expect(skeletons.every(({ parent }) => parent === null)).toBe(true);
  for (const skeleton of skeletons) stage.addChild(skeleton).removeFromParent();
  expect(heard).toEqual(['added again', 'added again']);
});
