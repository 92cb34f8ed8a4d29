// How long a window with a long list takes to open, and a frame of scrolling it.
import { resources, stage, stepFrame } from '#engine/index';
import { type Component, type List, packages, root } from '#kit/index';
import { median, ROUNDS } from './measure';
import { loadIndex, startOurs } from './ourStage';
import type { BenchRow } from './row';

const FRAMES = 120;

interface Measured extends Component {
  createWnd(args: readonly unknown[]): void;
  onDestroy(animated: boolean): void;
}

/** The stage with the packages of some windows. */
export async function startWindows(...names: string[]): Promise<void> {
  await startOurs();
  await loadIndex();
  for (const name of names) {
    await new Promise((done) => resources.loadGroup(name, done));
    packages.add(name);
  }
  root.attach(stage);
}

/** `args`: what it's opened with; `fill`: the answer that it asks for. */
export function measureWindow<Window extends Measured>(
  label: string,
  make: () => Window,
  listOf: (window: Window) => List,
  { args = [] as readonly unknown[], fill = (): void => {} } = {},
): BenchRow[] {
  const open = (): Window => {
    const window = make();
    root.addChild(window);
    window.createWnd(args);
    fill();
    return window;
  };
  const rounds = Array.from({ length: ROUNDS }, () => {
    const start = performance.now();
    const window = open();
    const built = performance.now() - start;
    stepFrame();
    window.onDestroy(false);
    stepFrame();
    return built;
  });
  const window = open();
  stepFrame();
  const { scrollPane, itemCount } = listOf(window);
  if (itemCount === 0) throw new Error(`${label}: its list is empty`);
  const start = performance.now();
  for (let frame = 0; frame < FRAMES; frame++) {
    if (scrollPane) scrollPane.posY += 50;
    stepFrame();
  }
  const mean = (performance.now() - start) / FRAMES;
  window.onDestroy(false);
  return [
    { label: `${label}: the window opens`, ours: median(rounds), limit: 30 },
    { label: 'a frame of scrolling them', ours: mean, limit: 4 },
  ];
}
