// All steps of the build.
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { CONTENT, type Step } from './step';

/** Pictures of the UI packages, which have a folder each. */
const PACKAGE_PICTURES = readdirSync(join(CONTENT, 'art'))
  .filter((name) => name.endsWith('Res'))
  .map((name) => `art/${name}`);
const LAYOUTS = ['ui', ...PACKAGE_PICTURES];

/** What the game can't begin without: the compiler waits for the first four, the player's page for all. */
export const FIRST_STEPS: Record<string, Step> = {
  views: { by: 'ui/buildViews.ts', reads: LAYOUTS, to: 'src/ui/bindings' },
  textKeys: { by: 'build/textKeys.ts', reads: ['texts'], to: 'src/ui/bindings' },
  columns: { by: 'build/columns.ts', reads: ['activities', 'tables'], to: 'src/core/tables/made' },
  records: { by: 'build/records.ts', reads: ['../src/protocol'], to: 'src/core/net/made' },
  data: { by: 'build/data.ts', reads: ['activities', 'settings', 'tables', 'texts'] },
  ui: { by: 'ui/build.ts', reads: LAYOUTS },
};

/** Pictures and sounds, made one by one: what takes longest in the first city comes first. */
export const STEPS_OF_PARTS: Record<string, Step> = {
  ground: { by: 'scene/ground/build.ts' },
  uiSheets: { by: 'ui/buildSheets.ts', reads: LAYOUTS },
  sheets: { by: 'build/sheets.ts' },
  scenes: { by: 'build/scenes.ts' },
  buildings: { by: 'scene/buildings/build.ts' },
  skeletons: { by: 'movies/skeletons/build.ts' },
  sounds: { by: 'build/sounds.ts' },
  armies: { by: 'movies/armies/build.ts' },
  world: { by: 'world/build.ts' },
  overview: { by: 'overview/build.ts' },
  beasts: { by: 'movies/beasts/build.ts' },
  divineBeasts: { by: 'movies/divine/build.ts' },
  animals: { by: 'movies/animals/build.ts' },
  skins: { by: 'movies/armies/buildSkins.ts' },
  war: { by: 'war/build.ts' },
  effects: { by: 'movies/effects/build.ts' },
};
