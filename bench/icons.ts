// What the icons of a full bag cost: to scroll through them, and while nobody touches them.
import { CGame } from '#core/hub/CGame';
import { allItems } from '#data/items/itemInfo';
import { resources, stage, stepFrame } from '#engine/index';
import { type Component, type List, packages, root } from '#kit/index';
import { e } from '#types/events';
import type { UI_ComAwardIcon } from '#ui/bindings/CommonRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { startGame } from '../tools/preview/gallery/start';
import { average, median, ROUNDS } from './measure';
import { startOurs } from './ourStage';
import type { BenchRow } from './row';

const ITEMS = 1000;
const FRAMES = 120;
const ENGLISH = 2;

const PAGE = {
  id: 'iconpage',
  kind: 'component',
  name: 'Page',
  width: 750,
  height: 1334,
  children: [
    {
      kind: 'list',
      name: 'list',
      list: { row: 'ui://CommonRes/ComAwardIcon', layout: 'grid', rowGap: 70, columnGap: 20, scroll: 'y' },
      x: 50,
      y: 100,
      width: 650,
      height: 1100,
    },
  ],
};

async function load(): Promise<void> {
  const index = (file: string) =>
    new Promise((done) => resources.loadIndex(`/resource/${file}`, '/resource/', done));
  await index('default.res.json');
  await index('default_cfg.res.json');
  for (const group of ['CommonRes', 'CommonMore'])
    await new Promise((done) => resources.loadGroup(group, done));
  for (const key of resources.groupKeys('CommonRes')) if (/^\w+Res$/.test(key)) packages.add(key);
  resources.put('IconRes', { id: 'iconres', name: 'IconRes', components: [PAGE], pictures: {} });
  packages.add('IconRes');
  await startGame(ENGLISH);
}

/** A grid of all kinds of items, again and again. */
function openList(): { view: Component; list: List<UI_ComAwardIcon>; icons: CAwardIcon[] } {
  const items = [...allItems().keys()];
  const view = root.addChild(packages.create('IconRes', 'Page') as Component);
  const list = view.getChild('list') as List<UI_ComAwardIcon>;
  const icons = new Map<UI_ComAwardIcon, CAwardIcon>();
  list.setVirtual();
  list.renderer = (index, row) => {
    const icon = icons.get(row) ?? CAwardIcon.on(row, { name: true, amount: true });
    icons.set(row, icon);
    icon.setConfigData(items[index % items.length] ?? 0, index);
  };
  list.itemCount = ITEMS;
  stepFrame();
  return { view, list, icons: [...icons.values()] };
}

function measure(): BenchRow[] {
  openList().view.dispose();
  const opened = Array.from({ length: ROUNDS }, () => {
    const start = performance.now();
    const { view } = openList();
    const lasted = performance.now() - start;
    view.dispose();
    return lasted;
  });
  const { list, icons } = openList();
  const frames = Array.from({ length: FRAMES }, () => {
    const start = performance.now();
    if (list.scrollPane) list.scrollPane.posY += 50;
    stepFrame();
    return performance.now() - start;
  });
  const idle = median(
    Array.from({ length: ROUNDS }, () => average(() => CGame.dispatchEvent(e.e97777), 10_000)),
  );
  return [
    {
      label: `${ITEMS} icons, of which ${icons.length} are seen: made, filled and drawn`,
      ours: median(opened),
      // As long as the window of heroes may take.
      limit: 30,
    },
    {
      label: 'a frame of scrolling them',
      ours: frames.reduce((sum, ms) => sum + ms, 0) / FRAMES,
      limit: 4,
    },
    { label: 'a tick while nobody touches them', ours: idle, limit: 0.001 },
  ];
}

export default {
  async run(): Promise<BenchRow[]> {
    await startOurs();
    root.attach(stage);
    await load();
    return measure();
  },
};
