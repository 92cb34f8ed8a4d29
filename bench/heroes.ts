// What the window of all heroes costs with 200 of them: to open it, and to scroll its list.
import '#data/index';
import '#ui/utils/UIUtils';
import '#ui/framework/UIManage';
import { takeLogin } from '#data/player/newRecord';
import { useTables } from '#data/testing';
import { resources, stage, stepFrame } from '#engine/index';
import { HeroMainWnd } from '#features/heroes/HeroMainWnd';
import { packages, root } from '#kit/index';
import { type HeroObj, HeroState } from '#protocol/index';
import { advancedUser } from '#protocol/samples/advanced';
import { madeTables } from '../content/sets';
import { median, ROUNDS } from './measure';
import { loadIndex, startOurs } from './ourStage';
import type { BenchRow } from './row';

const HEROES = 200;
const OWNED = 150;
const FRAMES = 120;
const FIRST = 1001;

/** The game's own heroes, many times over. */
function fill(): void {
  const made = madeTables();
  const heroes = made.Hero ?? [];
  const many = Array.from({ length: HEROES }, (_, i) => ({ ...heroes[i % heroes.length], Id: FIRST + i }));
  useTables({ ...made, Hero: many } as never);
  const List = many.slice(0, OWNED).map(
    ({ Id }, i): HeroObj => ({
      ...{ Id, Lv: 1 + (i % 60), Exp: 0, Star: i % 20, Power: 100 * i, Appoint: 0, State: HeroState.Standby },
      Attr: [i, i, i],
      Skills: [{ Id: 190003, Lv: 1, Exp: 0 }],
    }),
  );
  const user = advancedUser();
  takeLogin({ ...user, Hero: { ...user.Hero, List } });
}

function open(): HeroMainWnd {
  const window = new HeroMainWnd();
  root.addChild(window);
  window.createWnd([]);
  return window;
}

function openWindow(): BenchRow[] {
  fill();
  const rounds = Array.from({ length: ROUNDS }, () => {
    const start = performance.now();
    const window = open();
    const built = performance.now() - start;
    stepFrame();
    window.onDestroy(false);
    stepFrame();
    return built;
  });
  return [{ label: `${HEROES} heroes: the window opens`, ours: median(rounds), limit: 30 }];
}

function scroll(): BenchRow[] {
  const window = open();
  stepFrame();
  const { scrollPane } = window.view.lstHero;
  const frames = Array.from({ length: FRAMES }, () => {
    const start = performance.now();
    if (scrollPane) scrollPane.posY += 50;
    stepFrame();
    return performance.now() - start;
  });
  window.onDestroy(false);
  const mean = frames.reduce((sum, ms) => sum + ms, 0) / FRAMES;
  return [{ label: 'a frame of scrolling them', ours: mean, limit: 4 }];
}

export default {
  async run(): Promise<BenchRow[]> {
    await startOurs();
    await loadIndex();
    for (const name of ['CommonRes', 'HeroRes']) {
      await new Promise((done) => resources.loadGroup(name, done));
      packages.add(name);
    }
    root.attach(stage);
    return [...openWindow(), ...scroll()];
  },
};
