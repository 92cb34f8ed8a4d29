// Builds the sample resource root in `public/resource/`, and the view classes. Steps whose sources haven't changed are
// skipped; what another clone has made is taken from the user's cache folder.
import { fork } from 'node:child_process';
import { join } from 'node:path';
import { writeIndexes } from './build/indexes';
import { inPlace } from './build/places';
import {
  lastOutcome,
  makeStep,
  type Outcome,
  ROOT,
  removeOthers,
  runStep,
  type Step,
  stampOf,
  takeOver,
} from './build/step';
import { forgetOldResults } from './pack/results';

const DRAWING = ['art/paint', 'art/Picture.ts', 'pack'];
const MOVIES = ['movies/build.ts', 'movies/figures', ...DRAWING];
const SCENE = ['scene', 'city/areas.ts', 'movies/figures/vectors.ts', 'art/dusk/dice.ts', 'city/looks.ts'];

/** What tables are made from. */
const TABLES = ['city', 'rules', 'battle', 'heroes', 'progress', 'world', 'war'];

/** In the order in which they begin: the compiler waits for the view classes, then those that take longest. */
const STEPS: Record<string, Step> = {
  views: {
    sources: ['ui', 'art', '../src/kit/description.ts'],
    to: 'src/ui/bindings',
    make: async (folder) => (await import('./ui/build')).buildViews(folder),
  },
  data: {
    sources: [
      'settings',
      'tables',
      'texts',
      'build/data.ts',
      'build/limits.ts',
      'build/tables.ts',
      'sets.ts',
      ...TABLES,
    ],
    make: async (folder) => (await import('./build/data')).buildData(folder),
  },
  ui: {
    sources: ['ui', 'art', 'pack', '../src/kit/description.ts'],
    make: async (folder) => (await import('./ui/build')).buildUi(folder),
  },
  pictures: {
    sources: ['art', 'pack', 'build/pictures.ts'],
    make: async (folder) => (await import('./build/pictures')).buildPictures(folder),
  },
  armies: {
    sources: ['movies/armies', ...MOVIES],
    make: async (folder) => (await import('./movies/build')).buildArmies(folder),
  },
  divineBeasts: {
    sources: [
      ...['movies/divine', 'movies/beasts', 'movies/armies/Unit.ts', 'art/beasts.ts', 'art/icon.ts'],
      ...MOVIES,
    ],
    make: async (folder) => (await import('./movies/build')).buildDivineBeasts(folder),
  },
  buildings: {
    sources: ['city/buildings.ts', ...SCENE],
    make: async (folder) => (await import('./scene/build')).buildBuildings(folder),
  },
  world: {
    sources: ['world', ...SCENE],
    make: async (folder) => (await import('./world/build')).buildWorld(folder),
  },
  sounds: {
    sources: ['sounds', 'heroes', 'pack/sound.ts', 'build/sounds.ts'],
    make: async (folder) => (await import('./build/sounds')).buildSounds(folder),
  },
  ground: {
    sources: SCENE,
    make: async (folder) => (await import('./scene/build')).buildGround(folder),
  },
  beasts: {
    sources: ['movies/beasts', 'movies/armies/Unit.ts', 'world/looks.ts', ...MOVIES],
    make: async (folder) => (await import('./movies/build')).buildBeasts(folder),
  },
  skins: {
    sources: ['movies/armies', ...MOVIES],
    make: async (folder) => (await import('./movies/build')).buildSkins(folder),
  },
  overview: {
    sources: ['overview', 'world/terrain.ts', 'world/places.ts', 'scene/render/noise.ts'],
    make: async (folder) => (await import('./overview/build')).buildOverview(folder),
  },
  skeletons: {
    sources: ['movies/skeletons', 'art/dusk', 'scene/props.ts', 'scene/render', ...MOVIES],
    make: async (folder) => (await import('./movies/build')).buildSkeletons(folder),
  },
  war: {
    sources: ['war', ...SCENE],
    make: async (folder) => (await import('./war/build')).buildWar(folder),
  },
  effects: {
    sources: ['movies/effects', ...MOVIES],
    make: async (folder) => (await import('./movies/build')).buildEffects(folder),
  },
};

/** Each works in a process of its own: this file once more, with the step's name. */
const inProcess = (name: string): Promise<Outcome> =>
  new Promise((done, failed) => {
    const started = performance.now();
    const work = fork(import.meta.filename, [name]);
    work.on('message', (outcome) => {
      console.log(`${name}: ${Math.round(performance.now() - started)} ms`);
      done(outcome as Outcome);
    });
    work.on('exit', (code) => failed(new Error(`The content step "${name}" failed (${code}).`)));
  });

/** While it waited for a place, another clone may have made the same. */
const makeInTurn = (name: string, step: Step): Promise<Outcome> =>
  inPlace(async () => takeOver(stampOf(name, step)) ?? inProcess(name));

async function buildAll(): Promise<void> {
  const steps = Object.entries(STEPS);
  const before = steps.flatMap(([name]) => lastOutcome(name) ?? []);
  const now = await Promise.all(
    steps.map(([name, step]) => runStep(name, step, () => makeInTurn(name, step))),
  );
  removeOthers(before, now);
  writeIndexes(
    join(import.meta.dirname, '..', ROOT),
    now.flatMap(({ made }) => made),
  );
  forgetOldResults();
}

const [wanted = ''] = process.argv.slice(2);
const step = STEPS[wanted];
if (step) process.send?.(await makeStep(wanted, step));
else await buildAll();
