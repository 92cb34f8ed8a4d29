// What windows of the UI kit cost: to open one, and to scroll a long list in it.
import { resources, stage, stepFrame } from '#engine/index';
import {
  type ChildDescription,
  type Component,
  type ComponentDescription,
  type Label,
  type List,
  type ProgressBar,
  packages,
  root,
} from '#kit/index';
import { median, ROUNDS } from './measure';
import { loadIndex, startOurs } from './ourStage';
import type { BenchRow } from './row';

const FRAMES = 120;

const picture = (src: string, width: number, height: number): ChildDescription => ({
  kind: 'picture',
  picture: { src: `CommonRes/${src}` },
  x: 0,
  y: 0,
  width,
  height,
  relations: [{ target: -1, sides: ['width', 'height'] }],
});

const text = (name: string, x: number, y: number): ChildDescription => ({
  kind: 'text',
  name,
  text: { size: 22, color: 0x402010, stroke: 2, strokeColor: 0xffffff, autoSize: 'shrink' },
  x,
  y,
  width: 160,
  height: 30,
});

const nested = (component: string, more: Partial<ChildDescription>): ChildDescription => ({
  kind: 'component',
  component: { src: `ui://BenchRes/${component}` },
  x: 0,
  y: 0,
  ...more,
});

/** 13 parts with what is in the button and the bar. */
const ROW: ChildDescription[] = [
  picture('row', 640, 90),
  picture('quality3', 80, 80),
  {
    kind: 'loader',
    name: 'icon',
    loader: { url: 'ui://CommonRes/star', fill: 'scale' },
    x: 8,
    y: 8,
    width: 64,
    height: 64,
  },
  text('name', 100, 10),
  text('level', 100, 50),
  nested('Bar', { name: 'bar', x: 280, y: 30 }),
  nested('Button', { name: 'buy', x: 480, y: 10 }),
];

const components: (Partial<ComponentDescription> & { name: string; children: ChildDescription[] })[] = [
  {
    name: 'Button',
    kind: 'button',
    width: 150,
    height: 60,
    children: [picture('button2', 150, 60), text('title', 0, 15)],
  },
  {
    name: 'Bar',
    kind: 'progressBar',
    width: 180,
    height: 28,
    bar: { fill: 'right', title: 'percent' },
    children: [
      picture('barBack', 180, 28),
      { ...picture('barGreen', 172, 20), name: 'bar' },
      text('title', 10, 0),
    ],
  },
  { name: 'Row', width: 640, height: 90, children: ROW },
  {
    name: 'Window',
    width: 750,
    height: 1334,
    controllers: [{ name: 'page', pages: ['0', '1'] }],
    children: [
      picture('panel', 750, 1334),
      ...Array.from({ length: 23 }, (_, i) =>
        nested('Row', { name: `row_${i}`, y: i * 55, pages: [{ controller: 'page', visible: [0, 1] }] }),
      ),
    ],
  },
  {
    name: 'ListWindow',
    width: 750,
    height: 1334,
    children: [
      picture('panel', 750, 1334),
      {
        kind: 'list',
        name: 'list',
        list: { row: 'ui://BenchRes/Row', layout: 'column', rowGap: 6, scroll: 'y' },
        x: 50,
        y: 100,
        width: 640,
        height: 1100,
      },
    ],
  },
];

const countParts = (view: Component): number =>
  view.children.reduce(
    (sum, child) => sum + 1 + ('children' in child ? countParts(child as Component) : 0),
    0,
  );

async function addPackages(): Promise<void> {
  await loadIndex();
  await new Promise((done) => resources.loadGroup('CommonRes', done));
  const made = components.map((component) => ({
    id: component.name.toLowerCase(),
    kind: 'component',
    ...component,
  }));
  resources.put('BenchRes', { id: 'benchres', name: 'BenchRes', components: made, pictures: {} });
  packages.add('BenchRes');
}

/** Texts that haven't been seen before. */
let made = 0;
function fill(row: Component, index: number): void {
  made++;
  (row.getChild('name') as Label & { text: string }).text = `Lord ${index}`;
  (row.getChild('level') as Label & { text: string }).text = `Level ${made}`;
  (row.getChild('bar') as ProgressBar).value = index % 100;
  (row.getChild('buy') as Label).title = `Buy ${index}`;
}

/** Shaders and the atlas reach the graphics card with the first frame of the game, not with a window. */
function warmUp(): void {
  const button = root.addChild(packages.create('BenchRes', 'Button') as Label);
  button.title = 'Start';
  stepFrame();
  button.dispose();
}

function openWindow(): BenchRow[] {
  let parts = 0;
  const rounds = Array.from({ length: ROUNDS * 3 }, () => {
    const start = performance.now();
    const view = packages.create('BenchRes', 'Window') as Component;
    const built = performance.now();
    root.addChild(view);
    for (const [i, row] of view.children.entries()) if (i > 0) fill(row as Component, i);
    stepFrame();
    const shown = performance.now();
    parts = countParts(view);
    view.dispose();
    stepFrame();
    return [built - start, shown - start] as const;
  });
  return [
    { label: `window of ${parts} parts: built`, ours: median(rounds.map(([built]) => built)) },
    { label: 'the same, filled and drawn', ours: median(rounds.map(([, shown]) => shown)), limit: 16 },
    { label: 'the first time', ours: rounds[0]?.[1] ?? 0 },
  ];
}

/** At 50 pixels a frame a new row comes with every second. */
function scrollList(): BenchRow[] {
  const view = root.addChild(packages.create('BenchRes', 'ListWindow') as Component);
  const list = view.getChild('list') as List;
  list.setVirtual();
  list.renderer = (index, row) => fill(row, index);
  const opened = Array.from({ length: ROUNDS }, () => {
    list.itemCount = 0;
    stepFrame();
    const start = performance.now();
    list.itemCount = 1000;
    stepFrame();
    return performance.now() - start;
  });
  const frames = Array.from({ length: FRAMES }, () => {
    const begin = performance.now();
    if (list.scrollPane) list.scrollPane.posY += 50;
    stepFrame();
    return performance.now() - begin;
  });
  const mean = frames.reduce((sum, ms) => sum + ms, 0) / FRAMES;
  view.dispose();
  return [
    { label: 'virtual list of 1,000 rows: filled and drawn', ours: median(opened), limit: 16 },
    { label: 'a frame of scrolling it', ours: mean, limit: 4 },
  ];
}

export default {
  async run(): Promise<BenchRow[]> {
    await startOurs();
    await addPackages();
    root.attach(stage);
    warmUp();
    return [...openWindow(), ...scrollList()];
  },
};
