// Builds the sample resource root in `public/resource/`. Steps whose sources haven't changed are skipped.
import { fork } from 'node:child_process';
import { join } from 'node:path';
import { writeIndexes } from './build/indexes';
import { type Made, runStep } from './build/step';

const ROOT = join(import.meta.dirname, '../public/resource');

const DRAWING = ['art/paint', 'art/Picture.ts', 'pack'];
const MOVIES = ['movies/build.ts', 'movies/figures', ...DRAWING];
const SCENE = ['scene', 'city/areas.ts', 'movies/figures/vectors.ts', 'art/dusk/dice.ts', 'city/looks.ts'];

/** What tables are made from. */
const TABLES = ['city', 'rules', 'battle', 'heroes', 'progress', 'world', 'war'];

/** What each step is made from, and how. Its code is loaded only when there is something to do. */
const STEPS: Record<string, [sources: string[], make: () => Promise<Made[]>]> = {
  pictures: [
    ['art', 'pack', 'build/pictures.ts'],
    async () => (await import('./build/pictures')).buildPictures(ROOT),
  ],
  sounds: [
    ['sounds', 'heroes', 'pack/sound.ts', 'build/sounds.ts'],
    async () => (await import('./build/sounds')).buildSounds(ROOT),
  ],
  data: [
    [
      ...['settings', 'tables', 'texts', 'build/data.ts', 'build/limits.ts', 'build/tables.ts', 'sets.ts'],
      ...TABLES,
    ],
    async () => (await import('./build/data')).buildData(ROOT),
  ],
  armies: [['movies/armies', ...MOVIES], async () => (await import('./movies/build')).buildArmies(ROOT)],
  divineBeasts: [
    ['movies/divine', 'movies/beasts', 'movies/armies/Unit.ts', 'art/beasts.ts', 'art/icon.ts', ...MOVIES],
    async () => (await import('./movies/build')).buildDivineBeasts(ROOT),
  ],
  skins: [['movies/armies', ...MOVIES], async () => (await import('./movies/build')).buildSkins(ROOT)],
  beasts: [
    ['movies/beasts', 'movies/armies/Unit.ts', 'world/looks.ts', ...MOVIES],
    async () => (await import('./movies/build')).buildBeasts(ROOT),
  ],
  effects: [['movies/effects', ...MOVIES], async () => (await import('./movies/build')).buildEffects(ROOT)],
  skeletons: [
    ['movies/skeletons', 'art/dusk', 'scene/props.ts', 'scene/render', ...MOVIES],
    async () => (await import('./movies/build')).buildSkeletons(ROOT),
  ],
  buildings: [
    ['city/buildings.ts', ...SCENE],
    async () => (await import('./scene/build')).buildBuildings(ROOT),
  ],
  ground: [SCENE, async () => (await import('./scene/build')).buildGround(ROOT)],
  world: [['world', ...SCENE], async () => (await import('./world/build')).buildWorld(ROOT)],
  war: [['war', ...SCENE], async () => (await import('./war/build')).buildWar(ROOT)],
  overview: [
    ['overview', 'world/terrain.ts', 'world/places.ts', 'scene/render/noise.ts'],
    async () => (await import('./overview/build')).buildOverview(ROOT),
  ],
  ui: [
    ['ui', 'art', 'pack', '../src/kit/description.ts'],
    async () => (await import('./ui/build')).buildUi(join(ROOT, 'ui')),
  ],
};

/** Steps with work to do run side by side, each in a process of its own: this file once more, with the step's name. */
const inProcess = (name: string): Promise<Made[]> =>
  new Promise((done, failed) => {
    const step = fork(import.meta.filename, [name]);
    step.on('message', (made) => done(made as Made[]));
    step.on('exit', (code) => code && failed(new Error(`The content step "${name}" failed.`)));
  });

const wanted = process.argv[2];
if (wanted) {
  process.send?.(await STEPS[wanted]?.[1]());
} else {
  const steps = Object.entries(STEPS).map(([name, [sources]]) =>
    runStep(name, sources, () => inProcess(name)),
  );
  writeIndexes(ROOT, (await Promise.all(steps)).flat());
}
