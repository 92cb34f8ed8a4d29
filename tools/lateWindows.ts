// Makes the list of what features bring, from their files: the names that they register, by folder. The windows of a
// folder load together, when the first of them opens.
import { readdirSync, readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import type { Plugin } from 'vite';

const LIST = 'virtual:features';
const FEATURES = resolve(import.meta.dirname, '../src/features');
const REGISTERED = /\bregister\('([^']+)'/g;
/** Others ask it at any time: it belongs to `src/data/`, or into the folder's `index.ts`. */
const IS_SERVICE = /\bstatic it\(/;
const VIEWS = /^import \{([^}]*)\} from '#ui\/bindings\/(\w+)'/gm;

interface File {
  path: string;
  /** Package of its view, by name. */
  registered: [name: string, packageName: string][];
}

function read(path: string): File {
  const text = readFileSync(path, 'utf8');
  if (IS_SERVICE.test(text)) return { path, registered: [] };
  const views = [...text.matchAll(VIEWS)];
  const packageOf = (name: string): string =>
    (views.find(([, classes = '']) => new RegExp(`\\bUI_${name}\\b`).test(classes)) ?? views[0])?.[2] ?? '';
  return { path, registered: [...text.matchAll(REGISTERED)].map(([, name = '']) => [name, packageOf(name)]) };
}

/** Files that register something. */
const filesOf = (feature: string): File[] =>
  readdirSync(join(FEATURES, feature), { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
    .sort()
    .map((file) => read(join(FEATURES, feature, file)))
    .filter(({ registered }) => registered.length > 0);

function listOfFeatures(): string {
  const rows = readdirSync(FEATURES).map((feature) => {
    const packages = Object.fromEntries(filesOf(feature).flatMap(({ registered }) => registered));
    return `  { packages: ${JSON.stringify(packages)}, load: () => import('${LIST}/${feature}') },\n`;
  });
  return `export default [\n${rows.join('')}];\n`;
}

const importsOf = (feature: string): string =>
  filesOf(feature)
    .map(({ path }) => `import ${JSON.stringify(path)};\n`)
    .join('');

export const lateWindows: Plugin = {
  name: 'late-windows',
  resolveId: (id) => (id.startsWith(LIST) ? `\0${id}` : undefined),
  load(id) {
    if (!id.startsWith(`\0${LIST}`)) return;
    const feature = id.slice(LIST.length + 2);
    return feature ? importsOf(feature) : listOfFeatures();
  },
  /** A new file is found at the next look at the page. */
  configureServer({ watcher, moduleGraph }) {
    watcher.on('all', (_, path) => {
      if (!path.startsWith(FEATURES)) return;
      for (const [id, module] of moduleGraph.idToModuleMap)
        if (id.startsWith(`\0${LIST}`)) moduleGraph.invalidateModule(module);
    });
  },
};
