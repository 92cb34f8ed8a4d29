// Makes the list of what features bring, from their files: the names that they register, by folder. The windows of a
// folder load together, when the first of them opens.
import { readdirSync } from 'node:fs';
import { join, resolve } from 'node:path';
import type { Plugin } from 'vite';
import { registeredIn, type Source, sourcesIn } from './registered.ts';
import { writeWindowNames } from './windowNames.ts';

const LIST = 'virtual:features';
const SRC = resolve(import.meta.dirname, '../src');
const FEATURES = join(SRC, 'features');
/** Others ask it at any time: it belongs to `src/data/`, or into the folder's `index.ts`. */
const IS_SERVICE = /\bstatic it\(/;

/** Files that register something. */
const filesOf = (feature: string): Source[] =>
  sourcesIn(join('features', feature)).filter(
    ({ text }) => !IS_SERVICE.test(text) && registeredIn(text).length > 0,
  );

function listOfFeatures(): string {
  const rows = readdirSync(FEATURES).map((feature) => {
    const registered = filesOf(feature).flatMap(({ text }) => registeredIn(text));
    const windows = registered.map(({ windowClass, ...window }) => window);
    return `  { windows: ${JSON.stringify(windows)}, load: () => import('${LIST}/${feature}') },\n`;
  });
  return `export default [\n${rows.join('')}];\n`;
}

const importsOf = (feature: string): string =>
  filesOf(feature)
    .map(({ path }) => `import ${JSON.stringify(join(SRC, path))};\n`)
    .join('');

export const lateWindows: Plugin = {
  name: 'late-windows',
  resolveId: (id) => (id.startsWith(LIST) ? `\0${id}` : undefined),
  load(id) {
    if (!id.startsWith(`\0${LIST}`)) return;
    const feature = id.slice(LIST.length + 2);
    return feature ? importsOf(feature) : listOfFeatures();
  },
  /** The compiler knows a new file at once, the page at the next look at it. */
  configureServer({ watcher, moduleGraph }) {
    watcher.on('all', (_, path) => {
      if (!path.startsWith(SRC) || path.includes('/bindings/')) return;
      writeWindowNames();
      if (!path.startsWith(FEATURES)) return;
      for (const [id, module] of moduleGraph.idToModuleMap)
        if (id.startsWith(`\0${LIST}`)) moduleGraph.invalidateModule(module);
    });
  },
};
