// Makes the readers and writers that `fields` names.
import type { Regenerating, UserData } from '#protocol/index';
import { changed } from '../counted';
import { BALANCES, ENERGIES, LISTS, MAPS, MEMBERS, NUMBERS, RECORDS, TEXTS } from './fields';

type Field = keyof UserData;
type Held<Name> = NonNullable<UserData[Name & Field]>;
type Reader<Names> = Names extends readonly [infer Name extends string, ...unknown[]] ? Name : never;
type Writer<Names> = Names extends readonly [unknown, infer Name extends string] ? Name : never;

type Readers<Rows, Absent = never> = {
  [Name in keyof Rows as Reader<Rows[Name]>]: () => Held<Name> | Absent;
};
type Writers<Rows> = { [Name in keyof Rows as Writer<Rows[Name]>]: (value: Held<Name>) => void };

type Plain = typeof NUMBERS & typeof TEXTS & typeof LISTS & typeof MAPS;
type Energy = (typeof ENERGIES)[keyof typeof ENERGIES];
type Energies = Record<Energy[0 | 1 | 2], () => number> & Record<Energy[3], (value?: Regenerating) => void>;
type Members<Name extends keyof typeof MEMBERS> = {
  [Name_ in keyof (typeof MEMBERS)[Name]]: (
    value: Held<Name>[(typeof MEMBERS)[Name][Name_] & keyof Held<Name>],
  ) => void;
};

interface Accessors
  extends Readers<Plain>,
    Writers<Plain>,
    Readers<typeof RECORDS, undefined>,
    Writers<typeof RECORDS>,
    Energies,
    Record<keyof typeof BALANCES, () => number>,
    Members<'GangInfo'>,
    Members<'HeroTJ'>,
    Members<'Sub'>,
    Members<'Expedition'> {}

class Holder {
  /** Exactly what the server sent, changed in place; null before the first login. */
  protected user: UserData | null = null;

  /** The record for who writes into it: red points that depend on it are counted again. */
  protected get written(): UserData | null {
    changed('player');
    return this.user;
  }
}

type Methods = Record<
  string,
  (this: { user: UserData | null; written: UserData | null }, value?: never) => unknown
>;
const methods = Holder.prototype as unknown as Methods;

function add(
  rows: { readonly [Name in Field]?: readonly [string | null, string?] },
  absent: () => unknown,
): void {
  for (const [field, [reader, writer]] of Object.entries(rows) as [Field, [string | null, string?]][]) {
    if (reader) {
      methods[reader] = function () {
        return this.user?.[field] ?? absent();
      };
    }
    if (writer) {
      methods[writer] = function (value) {
        const user = this.written;
        if (user) user[field] = value as never;
      };
    }
  }
}

add(NUMBERS, () => 0);
add(TEXTS, () => '');
add(LISTS, () => []);
add(MAPS, () => ({}));
add(RECORDS, () => undefined);

for (const [field, [value, most, time, write]] of Object.entries(ENERGIES)) {
  const read = (name: string, member: keyof Regenerating): void => {
    methods[name] = function () {
      return this.user?.[field as keyof typeof ENERGIES]?.[member] ?? 0;
    };
  };
  read(value, 'Value');
  read(most, 'Max');
  read(time, 'Time');
  methods[write] = function (energy) {
    const user = this.written;
    if (user && energy) user[field as keyof typeof ENERGIES] = energy;
  };
}

for (const [reader, types] of Object.entries(BALANCES)) {
  methods[reader] = function () {
    let sum = 0;
    for (const type of types) sum += this.user?.Tokens?.[type] ?? 0;
    return sum;
  };
}

for (const [field, members] of Object.entries(MEMBERS)) {
  for (const [writer, member] of Object.entries(members)) {
    methods[writer] = function (value) {
      const record = this.written?.[field as Field] as Record<string, unknown> | undefined;
      if (record) record[member] = value;
    };
  }
}

/** The record with its accessors. */
export const UserFields = Holder as new () => Holder & Accessors;
