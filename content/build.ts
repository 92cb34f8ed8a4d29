// Builds the sample resource root in `public/resource/`, and the view classes. Steps whose sources haven't changed are
// skipped; what another clone has made is taken from the user's cache folder.
import { type ChildProcess, fork } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { writeWindowNames } from '../tools/windowNames';
import { writeIndexes } from './build/indexes';
import { inPlace } from './build/places';
import type { Sources } from './build/sources';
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

/** Pictures of the UI packages, which have a folder each. */
const PACKAGE_PICTURES = readdirSync(join(import.meta.dirname, 'art'))
  .filter((name) => name.endsWith('Res'))
  .map((name) => `art/${name}`);
const LAYOUTS = ['ui', ...PACKAGE_PICTURES];

/** In the order in which they begin: the compiler waits for the first three, then come those that take longest. */
const STEPS: Record<string, Step> = {
  views: { by: 'ui/buildViews.ts', reads: LAYOUTS, to: 'src/ui/bindings' },
  textKeys: { by: 'build/textKeys.ts', reads: ['texts'], to: 'src/ui/bindings' },
  columns: { by: 'build/columns.ts', reads: ['activities', 'tables'], to: 'src/core/tables/made' },
  data: { by: 'build/data.ts', reads: ['activities', 'settings', 'tables', 'texts'] },
  ui: { by: 'ui/build.ts', reads: LAYOUTS },
  sheets: { by: 'build/sheets.ts' },
  scenes: { by: 'build/scenes.ts' },
  armies: { by: 'movies/armies/build.ts' },
  divineBeasts: { by: 'movies/divine/build.ts' },
  buildings: { by: 'scene/buildings/build.ts' },
  world: { by: 'world/build.ts' },
  sounds: { by: 'build/sounds.ts' },
  ground: { by: 'scene/ground/build.ts' },
  beasts: { by: 'movies/beasts/build.ts' },
  animals: { by: 'movies/animals/build.ts' },
  skins: { by: 'movies/armies/buildSkins.ts' },
  overview: { by: 'overview/build.ts' },
  skeletons: { by: 'movies/skeletons/build.ts' },
  war: { by: 'war/build.ts' },
  effects: { by: 'movies/effects/build.ts' },
};

const atWork = new Set<ChildProcess>();

/** Each works in a process of its own: this file once more, with the step's name. */
const inProcess = (name: string): Promise<Outcome> =>
  new Promise((done, failed) => {
    const started = performance.now();
    const work = fork(import.meta.filename, [name]);
    atWork.add(work);
    work.on('message', (outcome) => {
      console.log(`${name}: ${Math.round(performance.now() - started)} ms`);
      done(outcome as Outcome);
    });
    work.on(
      'exit',
      (code) => atWork.delete(work) && failed(new Error(`The content step "${name}" failed (${code}).`)),
    );
  });

/** While it waited for a place, another clone may have made the same. */
const makeInTurn = (name: string, stamp: string): Promise<Outcome> =>
  inPlace(async () => takeOver(stamp) ?? inProcess(name));

async function buildAll(): Promise<void> {
  const steps = Object.entries(STEPS);
  const before = steps.flatMap(([name]) => lastOutcome(name) ?? []);
  const sources: Sources = new Map();
  const now = await Promise.all(
    steps.map(([name, step]) => {
      const stamp = stampOf(name, step, sources);
      return runStep(name, stamp, () => makeInTurn(name, stamp));
    }),
  );
  removeOthers(before, now);
  writeWindowNames();
  writeIndexes(
    join(import.meta.dirname, '..', ROOT),
    now.flatMap(({ made }) => made),
  );
  forgetOldResults();
}

const [wanted = ''] = process.argv.slice(2);
const step = STEPS[wanted];
if (step) {
  process.send?.(await makeStep(wanted, step));
} else {
  await buildAll().catch((error: Error) => {
    console.error(error.message);
    for (const work of atWork) work.kill();
    process.exit(1);
  });
}
