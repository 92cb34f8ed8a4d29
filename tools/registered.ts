// Finds in the sources what registers itself. Windows say there where they lie, which is needed before their class is
// loaded.
import { readdirSync, readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import type { UILayer, WindowKind } from '../src/ui/framework/WindowForm';

/**
 * Resolved from this folder, so the tools work from any working directory.
 */
const SRC = resolve(import.meta.dirname, '../src');

/** `class BagWnd`, `register('BagCell', this)`, `this.register(UI_ExBagWnd, { name: 'BagWnd', coversMap: true })`. */
const WORTH_KNOWING =
  /\bclass (?<owner>\w+)|\bregister\('(?<name>[^']+)'|^ +this\.register\(UI_(?<layout>\w+)(?:, \{(?<form>[^}]*)\})?/gm;
const VIEWS = /^import (?:type )?\{([^}]*)\} from '#ui\/bindings\/(\w+)'/gm;

export interface Registered {
  name: string;
  /** Package of its view. */
  packageName: string;
  /** Class of a window; empty for all else. */
  windowClass: string;
  layer?: UILayer;
  coversMap?: true;
  is?: readonly WindowKind[];
}

/**
 * Takes the first run of word characters after the name, quoted or not: "layer: 'UITips'" gives
 * UITips. A missing option gives undefined.
 */
const option = (form: string, name: string): string | undefined =>
  new RegExp(`\\b${name}: '?(\\w+)`).exec(form)?.[1];

/**
 * Both a missing list and an empty one give undefined, the latter because `match` returns null
 * when it finds nothing.
 */
function kindsIn(form: string): WindowKind[] | undefined {
  const list = /\bis: \[([^\]]*)\]/.exec(form)?.[1];
  return list?.match(/\w+/g)?.map((kind) => kind as WindowKind);
}

export function registeredIn(text: string): Registered[] {
  const views = [...text.matchAll(VIEWS)];
  // Looks for the import that lists the layout's class as a whole word, so UI_Bag is not found in
  // UI_BagCell. Failing that, the first bindings import decides, and without any the package is
  // empty.
  const packageOf = (layout: string): string =>
    (views.find(([, classes = '']) => new RegExp(`\\bUI_${layout}\\b`).test(classes)) ?? views[0])?.[2] ?? '';
  const found: Registered[] = [];
  let owner = '';
  for (const { groups = {} } of text.matchAll(WORTH_KNOWING)) {
    // `form` is empty without options, and also if they hold braces of their own, since the
    // pattern takes only a flat object.
    const { name, layout, form = '' } = groups;
    // Matches come in the order of the text, so the last class seen owns the registrations after
    // it.
    owner = groups.owner ?? owner;
    if (name) found.push({ name, packageName: packageOf(name), windowClass: '' });
    if (!layout) continue;
    // UI_ExBagWnd with the name 'BagWnd' becomes BagWnd; UI_TipPanel without a name becomes
    // TipPanel.
    found.push({
      name: option(form, 'name') ?? layout,
      packageName: packageOf(layout),
      windowClass: owner,
      layer: option(form, 'layer') as UILayer | undefined,
      coversMap: form.includes('coversMap: true') || undefined,
      is: kindsIn(form),
    });
  }
  return found;
}

export interface Source {
  /** From `src/`. */
  path: string;
  text: string;
}

/**
 * Goes through subfolders too. Tests are left out because their sample texts would count as
 * registrations, and sorting makes the result independent of the file system's order.
 */
export const sourcesIn = (folder: string): Source[] =>
  readdirSync(join(SRC, folder), { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
    .sort()
    .map((file) => ({ path: join(folder, file), text: readFileSync(join(SRC, folder, file), 'utf8') }));
