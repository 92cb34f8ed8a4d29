// Servers leave out what is 0 or empty. In the records that a message holds it's put back, as their types say; a
// message's own fields stay as they came, since there a missing one often says that nothing has changed.
import { messages, posts } from './made/records';

/** What a record's fields are while they're missing, and which of its fields hold records. */
export interface RecordForm {
  readonly begins: Readonly<Record<string, number | string | boolean | object>>;
  readonly holds?: Holders;
}

export type Holders = Readonly<Record<string, Form>>;

/** In brackets: of each record of a list or a map. */
type Form = RecordForm | readonly [Form];

type Fields = Record<string, unknown>;

/** Adds what is missing to a message of the login or game server. */
export function completeMessage(name: string, message: unknown): void {
  completeHeld(message, messages[name]);
}

/** The same for an answer of the reservation service. */
export function completePost(name: string, answer: unknown): void {
  completeHeld(answer, posts[name]);
}

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

function completeHeld(holder: unknown, holders?: Holders): void {
  if (!holders || !isObject(holder)) return;
  for (const name in holders) if (name in holder) complete(holder[name], holders[name]!);
}

function complete(value: unknown, form: Form): void {
  if (!isObject(value)) return;
  if ('begins' in form) {
    for (const name in form.begins) value[name] ??= beginningOf(form.begins[name]);
    completeHeld(value, form.holds);
  } else for (const key in value) complete(value[key], form[0]);
}

/** Lists and records of its own for each. */
const beginningOf = (value: unknown): unknown => (!isObject(value) ? value : Array.isArray(value) ? [] : {});
