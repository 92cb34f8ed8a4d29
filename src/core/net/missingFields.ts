// Servers leave out what is 0 or empty, or say null. In the records that a message holds it's put back, as their types
// say; a message's own fields stay missing, since there it often says that nothing has changed.
import { messages, posts } from './made/records';

/** What a record's fields are while they're missing, and which of its fields hold records. */
export interface RecordForm {
  readonly begins: Readonly<Record<string, number | string | boolean | object>>;
  readonly holds?: Holders;
}

export type Holders = Readonly<Record<string, Form>>;

/** In brackets: of each entry of a list or a map, and what stands for one that is null. Without that it isn't there. */
type Form = RecordForm | readonly [form: Form | null, nothing?: object | null];

type Fields = Record<string, unknown>;

/** Adds what is missing to a message of the login or game server. */
export const completeMessage = (name: string, message: unknown): void => completeAll(message, messages[name]);

/** The same for an answer of the reservation service. */
export const completePost = (name: string, answer: unknown): void => completeAll(answer, posts[name]);

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

function completeAll(message: unknown, holders?: Holders): void {
  if (!isObject(message)) return;
  dropNulls(message);
  completeHeld(message, holders);
}

function completeHeld(holder: Fields, holders?: Holders): void {
  if (!holders) return;
  for (const name in holders) if (name in holder) complete(holder[name], holders[name]!);
}

function complete(value: unknown, form: Form): void {
  if (!isObject(value)) return;
  if ('begins' in form) {
    dropNulls(value);
    for (const name in form.begins) value[name] ??= beginningOf(form.begins[name]);
    completeHeld(value, form.holds);
  } else completeEntries(value, ...form);
}

function completeEntries(entries: Fields, form: Form | null, nothing?: object | null): void {
  if (nothing === undefined) dropNulls(entries);
  for (const key in entries) {
    if (nothing) entries[key] ??= beginningOf(nothing);
    if (form) complete(entries[key], form);
  }
}

/** The others of a list move up. */
function dropNulls(value: Fields): void {
  if (Array.isArray(value)) {
    if (value.includes(null)) value.splice(0, value.length, ...value.filter((entry) => entry !== null));
  } else for (const name in value) if (value[name] === null) delete value[name];
}

/** Lists and records of its own for each. */
const beginningOf = (value: unknown): unknown => (!isObject(value) ? value : Array.isArray(value) ? [] : {});
