// Makes messages what their types say. Servers leave out what is 0 or empty, or say null: in the records that a message
// holds it's put back; a message's own fields stay missing, since there it often says that nothing has changed. Some
// servers don't tell an empty list from an empty map, or numbers from texts: they become what belongs there.
import { lists, messages, numbers, posts, texts } from './made/records';

/** What a record's fields are while they're missing, and which of its fields hold records. */
export interface RecordForm {
  readonly begins: Readonly<Record<string, number | string | boolean | object>>;
  /** Numbers and texts that stay missing. */
  readonly mayHave?: Readonly<Record<string, number | string>>;
  readonly holds?: Holders;
}

export type Holders = Readonly<Record<string, Form>>;

/** In brackets: of each entry of a list or a map, and what stands for one that is null. Without that it isn't there. */
type Form = RecordForm | readonly [form: Form | null, nothing?: object | number | string | null];

type Fields = Record<string, unknown>;

/** Of messages' own fields: by name, or by message and name where messages differ. */
const BEGINNINGS = [
  [numbers, 0],
  [texts, ''],
  [lists, []],
] as const;

/** The same by message and then by name, as they have come so far: thousands come at once after a pause. */
const known = new Map<string, Map<string, unknown>>();

/** Null for a field of another kind. */
function beginningIn(message: string, name: string): unknown {
  let fields = known.get(message);
  if (!fields) {
    fields = new Map();
    known.set(message, fields);
  }
  let beginning = fields.get(name);
  if (beginning === undefined) {
    beginning = BEGINNINGS.find(([those]) => those.has(name) || those.has(`${message}/${name}`))?.[1] ?? null;
    fields.set(name, beginning);
  }
  return beginning;
}

/** Adds what is missing to a message of the login or game server. */
export const completeMessage = (name: string, message: unknown): void =>
  completeAll(name, message, messages[name]);

/** The same for an answer of the reservation service. */
export const completePost = (name: string, answer: unknown): void => completeAll(name, answer, posts[name]);

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

const isEmptyMap = (value: unknown): boolean =>
  isObject(value) && !Array.isArray(value) && Object.keys(value).length === 0;

function completeAll(message: string, content: unknown, holders?: Holders): void {
  if (!isObject(content)) return;
  dropNulls(content);
  for (const name in content) {
    const beginning = beginningIn(message, name);
    if (beginning !== null) content[name] = fitting(content[name], beginning);
  }
  completeHeld(content, holders);
}

function completeHeld(holder: Fields, holders?: Holders): void {
  if (!holders) return;
  for (const name in holders) if (name in holder) complete(holder[name], holders[name]!);
}

function complete(value: unknown, form: Form): void {
  if (!isObject(value)) return;
  if ('begins' in form) {
    dropNulls(value);
    for (const name in form.begins) value[name] = fitting(value[name], form.begins[name]);
    for (const name in form.mayHave)
      if (name in value) value[name] = fitting(value[name], form.mayHave[name]);
    completeHeld(value, form.holds);
  } else completeEntries(value, ...form);
}

function completeEntries(
  entries: Fields,
  form: Form | null,
  nothing?: object | number | string | null,
): void {
  if (nothing === undefined) dropNulls(entries);
  for (const key in entries) {
    if (nothing != null) entries[key] = fitting(entries[key], nothing);
    if (form) complete(entries[key], form);
  }
}

/** The others of a list move up. */
function dropNulls(value: Fields): void {
  if (Array.isArray(value)) {
    if (value.includes(null)) value.splice(0, value.length, ...value.filter((entry) => entry !== null));
  } else for (const name in value) if (value[name] === null) delete value[name];
}

/** What a field is when a server leaves it out, mistakes its kind, or writes a number as text or an id as a number. */
function fitting(value: unknown, beginning: unknown): unknown {
  if (value == null || (Array.isArray(beginning) && isEmptyMap(value))) return beginningOf(beginning);
  if (typeof beginning === 'string' && typeof value === 'number') return String(value);
  const isNumber = typeof beginning === 'number' && typeof value === 'string' && !Number.isNaN(Number(value));
  return isNumber ? Number(value) : value;
}

/** Lists and records of its own for each. */
const beginningOf = (value: unknown): unknown => (!isObject(value) ? value : Array.isArray(value) ? [] : {});
