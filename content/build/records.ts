// Writes what the records of the servers begin with, as their types say: the client takes it for what is missing in them.
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { API, type Checker, isUnionType, type Type, TypeFlags } from 'typescript/sync';
import { filesIn } from './sources';
import { type Made, PROJECT } from './step';

const PROTOCOL = join(PROJECT, 'src/protocol');
/** Not what messages are made of. */
const OTHERS = /\/(made|samples|fixtures)\/|\.test\.ts$/;

/**
 * Opens the compiler on the protocol's files, lets `read` ask about their types, and closes it
 * again. `read` must finish its work before it returns and give back plain data: types are of no
 * use once the compiler is closed.
 */
function inTypes<Found>(read: (forms: Forms, typeOf: (file: string, name: string) => Type) => Found): Found {
  const api = new API();
  const rootFiles = filesIn(PROTOCOL).filter((file) => !OTHERS.test(file));
  // `strict` is needed: without it null and undefined would vanish from the types, and neither
  // optional fields nor entries that may be null could be told from others. `types: []` keeps out
  // declarations of installed packages.
  const snapshot = api.createSnapshot({
    createPrograms: [{ rootFiles, compilerOptions: { strict: true, types: [] } }],
  });
  const { checker } = snapshot.getProjects()[0]!;
  const found = read(new Forms(checker), (file, name) => declared(checker, join(PROTOCOL, file), name));
  api.close();
  return found;
}

/** An empty one of each request that the game server answers, by name. */
export const emptyQuestions = (): Record<string, Record<string, unknown>> =>
  inTypes((forms, typeOf) => {
    const replies = forms.emptyOf(typeOf('catalogue.ts', 'GameReplies'));
    const requests = Object.entries(forms.emptyOf(typeOf('catalogue.ts', 'GameRequests')));
    // A request stays only if a reply has the same name with "S2C" in place of "C2S".
    return Object.fromEntries(requests.filter(([name]) => name.replace('C2S', 'S2C') in replies));
  });

export async function build(folder: string): Promise<Made[]> {
  // One `Forms` serves all the calls, so a record that several messages hold is written once.
  // `forms.written` stands first in the list though it is still empty then: it is the array
  // itself, which the calls of `ofMessages` after it fill.
  const [written, messages, posts, own] = inTypes((forms, typeOf) => {
    const ofServers = [typeOf('catalogue.ts', 'GameReplies'), typeOf('login.ts', 'LoginReplies')];
    const reservation = typeOf('reservation.ts', 'PosReplies');
    return [
      forms.written,
      ofServers.map((replies) => forms.ofMessages(replies)).join(''),
      forms.ofMessages(reservation),
      forms.ownFields([...ofServers, reservation]),
    ];
  });
  // The records come before `messages` and `posts`, which refer to them: a `const` must be
  // declared before it is used.
  const text = [
    '// What the records in messages begin with, made from their types by `npm run content`.\n',
    "import type { Holders, RecordForm } from '../typedMessages';\n\n",
    ...written,
    `\nexport const messages: Record<string, Holders> = {\n${messages}};\n`,
    `\nexport const posts: Record<string, Holders> = {\n${posts}};\n`,
    '\n// The fields of messages by their kinds; with the message, where the field is of another kind in others.\n',
    ...Object.entries(own).map(
      ([kind, names]) => `export const ${kind} = new Set(${JSON.stringify(names)});\n`,
    ),
  ];
  writeFileSync(join(folder, 'records.ts'), text.join(''));
  // The client's indexes get no row for this file: it is code.
  return [];
}

function declared(checker: Checker, file: string, name: string): Type {
  const symbols = checker.getExportsOfModule(checker.getSymbolOfSourceFile(file)!);
  const found = symbols.find((symbol) => symbol.name === name);
  if (!found) throw new Error(`${file} declares no ${name}.`);
  return checker.getDeclaredTypeOfSymbol(found);
}

/**
 * Only null counts here; a field that is merely `undefined` at times doesn't.
 */
const mayBeNull = (type: Type): boolean =>
  isUnionType(type) && type.getTypes().some(({ flags }) => flags & TypeFlags.Null);

/**
 * A number or a text. Booleans are not among them.
 */
const isPlain = (beginning: string): boolean => beginning === '0' || beginning === "''";

interface Field {
  name: string;
  /**
   * Without null and undefined.
   */
  type: Type;
  /** It may be missing, and that means something of its own. */
  isOptional: boolean;
}

class Forms {
  /**
   * Lines of code in the order in which they must stand: a record after those that it holds.
   */
  readonly written: string[] = [];
  /** Names of the records written, by their types; null: there's nothing to add to them. */
  private readonly names = new Map<number, string | null>();
  /**
   * By the ids of types, the code for an empty value: `0`, `''`, `false`, `[]` or `{}`.
   */
  private readonly beginnings = new Map<number, string>();

  constructor(private readonly checker: Checker) {}

  /** The messages that hold records, each with the fields in which they stand. */
  ofMessages(replies: Type): string {
    return this.fieldsOf(replies)
      .map(({ name, type }) => [name, this.holders(this.fieldsOf(type))])
      .flatMap(([name, holders]) => (holders ? `  ${name}: { ${holders} },\n` : []))
      .join('');
  }

  ownFields(replies: readonly Type[]): Record<'numbers' | 'texts' | 'lists', string[]> {
    const messages = replies.flatMap((of) => this.fieldsOf(of));
    const fields = messages.flatMap((message) =>
      this.fieldsOf(message.type).map(({ name, type }) => ({
        name,
        message: message.name,
        beginning: this.beginningOf(type),
      })),
    );
    const thoseOf = (kind: string): string[] => {
      // Names that begin as something else in at least one message. If `id` is a number in message
      // A and a text in B, `numbers` gets "A/id" and `texts` gets "B/id"; if it is a number in
      // both, `numbers` gets just "id".
      const others = new Set(fields.flatMap(({ name, beginning }) => (beginning === kind ? [] : name)));
      const found = fields.flatMap(({ name, message, beginning }) =>
        beginning === kind ? (others.has(name) ? `${message}/${name}` : name) : [],
      );
      return [...new Set(found)].sort();
    };
    return { numbers: thoseOf('0'), texts: thoseOf("''"), lists: thoseOf('[]') };
  }

  emptyOf(messages: Type): Record<string, Record<string, unknown>> {
    // Beginnings are code, not JSON: only the quotes of `''` must be changed. Parsing anew for
    // each field also gives each its own list or object.
    const toValue = (beginning: string): unknown => JSON.parse(beginning.replaceAll("'", '"'));
    return Object.fromEntries(
      this.fieldsOf(messages).map(({ name, type }) => [
        name,
        Object.fromEntries(
          this.fieldsOf(type).map((field) => [field.name, toValue(this.beginningOf(field.type))]),
        ),
      ]),
    );
  }

  private fieldsOf(record: Type): Field[] {
    const { checker } = this;
    return checker.getPropertiesOfType(record).map((symbol) => {
      const given = checker.getTypeOfSymbol(symbol);
      const type = checker.getNonNullableType(given);
      // The ids differ when null or undefined was taken off. So `count?: number` is optional,
      // `list?: Item[]` is not, since a missing list is just empty, but `list: Item[] | null` is.
      const isOptional = type.id !== given.id && (!this.isCollection(type) || mayBeNull(given));
      return { name: symbol.name, type, isOptional };
    });
  }

  /** A missing one is empty, as a rule. */
  private isCollection(type: Type): boolean {
    return this.checker.isArrayType(type) || type.getStringIndexType() !== undefined;
  }

  private holders(fields: readonly Field[]): string {
    return fields
      .map(({ name, type }) => [name, this.formOf(type, name)])
      .flatMap(([name, form]) => (form ? `${name}: ${form}` : []))
      .join(', ');
  }

  /** Which records a field of this type holds, `[Point]` for a list or a map of them; null if none. */
  private formOf(type: Type, field: string): string | null {
    // Numbers, texts and booleans hold nothing, which also ends the descent through the types.
    if (!/^[[{]/.test(this.beginningOf(type))) return null;
    if (isUnionType(type)) return this.sharedForm(type.getTypes(), field);
    // Lists have a number index and maps usually a string index; what has neither is a record
    // itself.
    const held = type.getStringIndexType() ?? type.getNumberIndexType();
    return held ? this.formOfEntries(held, field) : this.nameOf(type, field);
  }

  /** With what stands for an entry that is null, unless that is simply not there. */
  private formOfEntries(held: Type, field: string): string | null {
    const type = held.getNonNullableType();
    // The cases that follow, by example: `(Point | null)[]` gives `[Point, null]`, `number[]`
    // gives `[null, 0]`, `Point[][]` gives `[[Point], []]`, and `Point[]` gives `[Point]`.
    // `boolean[]` gives null, as there is nothing to fill in.
    const form = this.formOf(type, field);
    if (mayBeNull(held)) return form && `[${form}, null]`;
    const beginning = this.beginningOf(type);
    if (this.isCollection(type) || isPlain(beginning)) return `[${form}, ${beginning}]`;
    return form && `[${form}]`;
  }

  /** Of a field that may be a list or a map, or a single number. */
  private sharedForm(types: readonly Type[], field: string): string | null {
    // Members that hold nothing drop out and equal forms fall together: `number | Item[]` gives
    // `[Item]`, and so does a list or a map of `Item`. Two different forms can't be told apart by
    // the field, hence the error.
    const [form = null, ...others] = new Set(types.flatMap((type) => this.formOf(type, field) ?? []));
    if (others.length > 0) throw new Error(`Which records does ${field} hold: ${form} or ${others}?`);
    return form;
  }

  /** Writes a record after those that it holds. One without a name of its own is called as the field in which it stands. */
  private nameOf(record: Type, field: string): string | null {
    const known = this.names.get(record.id);
    // Null is an answer too: the record has been looked at and needs no form.
    if (known !== undefined) return known;
    const fields = this.fieldsOf(record);
    // This goes down into the held records and writes them first, so it must come before the
    // `push` below. The types mustn't hold themselves, as a name is noted only after the fields
    // are done.
    const holders = this.holders(fields);
    const begins = this.beginningsOf(fields.filter(({ isOptional }) => !isOptional));
    // Optional numbers and texts are listed apart, so that their absence can still be told; other
    // optional fields are left out, though records in them still appear under `holds`.
    const mayHave = this.beginningsOf(
      fields.filter(({ isOptional, type }) => isOptional && isPlain(this.beginningOf(type))),
    );
    // A name is taken only when there is something to write, so records without a form use none
    // up.
    const name = holders || begins.length + mayHave.length > 0 ? this.freeName(record, field) : null;
    this.names.set(record.id, name);
    const others =
      (mayHave.length > 0 ? `, mayHave: {${mayHave}}` : '') + (holders && `, holds: { ${holders} }`);
    if (name) this.written.push(`const ${name}: RecordForm = { begins: {${begins}}${others} };\n`);
    return name;
  }

  private beginningsOf(fields: readonly Field[]): string[] {
    return fields.map(({ name, type }) => `${name}: ${this.beginningOf(type)}`);
  }

  private freeName(record: Type, field: string): string {
    const own = record.getSymbol()?.name ?? '';
    // Types without a name have a symbol such as `__type`, which the capital letter rules out;
    // they take the field's name.
    const name = /^[A-Z]/.test(own) ? own : field;
    const taken = new Set(this.names.values());
    let free = name;
    // The second `Point` becomes `Point2`, the third `Point3`.
    for (let i = 2; taken.has(free); i++) free = name + i;
    return free;
  }

  private beginningOf(type: Type): string {
    const known = this.beginnings.get(type.id);
    if (known) return known;
    const { checker } = this;
    const fits = (other: Type): boolean => checker.isTypeAssignableTo(type, other);
    // Literal types fit as well: `1 | 2` begins with `0`. A mixed union such as `number | Item[]`
    // fits none of these and ends as `{}`, which lets `formOf` go on to its members.
    const beginning = fits(checker.getNumberType())
      ? '0'
      : fits(checker.getStringType())
        ? "''"
        : fits(checker.getBooleanType())
          ? 'false'
          : checker.isArrayLikeType(type)
            ? '[]'
            : '{}';
    this.beginnings.set(type.id, beginning);
    return beginning;
  }
}
