// Texts for the player, by number or key, with their arguments filled in.
import { packages } from '#kit/index';
import type { TextKey } from '#ui/bindings/texts';
import { App } from '../hub/App';
import { csvMgr } from '../tables/csvMgr';
import { listCell } from '../tables/listCell';

type Argument = string | number;

/** Keys by text id. */
const keys = new Map<string, string>();

const broken = (text: string): string => text.replaceAll('<br>', '\n');

const brokenIn = (entry: unknown): unknown => {
  if (Array.isArray(entry)) return entry.map(brokenIn);
  return typeof entry === 'string' ? broken(entry) : entry;
};

/** Every `{0}` takes the first argument, and so on; what an argument brings in, later ones still fill. */
function fill(text: string, entries: readonly (readonly [name: string | number, value: Argument])[]): string {
  return broken(
    entries.reduce((filled, [name, value]) => filled.replaceAll(`{${name}}`, () => String(value)), text),
  );
}

export const LMgr = {
  /** Reads the text ids. Until their table is there, an id is looked up as a key. Layouts name both: "@10102". */
  init(): void {
    packages.textSource = LMgr.byNumber;
    for (const { Id, Value } of csvMgr.find('ClientLanguage')?.list ?? []) keys.set(String(Id), Value);
  },

  /** The text of a number or key that code names; nothing for 0 and where there is none. */
  TN: (id: TextKey | 0 | undefined): string => (id ? LMgr.byNumber(id) : ''),

  /** The text of a number that a setting, a story or the server names. */
  byNumber: (id: Argument): string => LMgr.TC(LMgr.keyOf(id)),

  /** Under what key the text of a number stands. */
  keyOf: (id: Argument): string => keys.get(String(id)) || String(id),

  /** The text of a key that a table or the server names; the key itself where there is none. */
  TC: (key: Argument): string => broken(App.getKey(key) || String(key)),

  /** A text that is a list: read before its breaks become lines. */
  list: (key: string): readonly string[] =>
    listCell<unknown>(App.getKey(key) || key).map((text) => broken(String(text))),

  /** A text that is a list of different things, lists among them: its type says what stands where. */
  parts: <Parts extends readonly unknown[]>(key: string): Partial<Parts> =>
    brokenIn(listCell<unknown>(App.getKey(key) || key)) as Partial<Parts>,

  Targs: (id: TextKey | 0 | undefined, ...args: Argument[]): string => LMgr.TargsStr(LMgr.TN(id), ...args),

  /** Fills a given text. */
  TargsStr: (text: string, ...args: Argument[]): string =>
    args.length > 0
      ? fill(
          text,
          args.map((value, i) => [i, value] as const),
        )
      : text,

  /** Fills placeholders with names. */
  TargsStr_2: (text: string, values?: Record<string, Argument>): string =>
    values ? fill(text, Object.entries(values)) : text,

  TargsStr_3: (text: string, list?: readonly Argument[]): string =>
    list ? LMgr.TargsStr(text, ...list) : text,

  /** "key|#12|other": a text whose arguments are literals (with "#") or texts of their own. */
  getComText(composite: string, separator = '|'): string {
    const [key = '', ...rest] = composite.split(separator);
    const text = key && LMgr.TC(key);
    const args = rest.map((part) => (part.startsWith('#') ? part.slice(1) : LMgr.TC(part) || part));
    return text && LMgr.TargsStr(text, ...args);
  },
};
