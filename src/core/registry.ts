// Classes by their registered names. Names are data: they find windows and services, and objects in pools. A class
// registers itself where it is defined: `static { register('BagMgr', this); }`.

import type { Ports } from './hub/ports';

/** Constructors as the registry holds them: what they take is known to those who ask by name. */
export type AnyClass = abstract new (...args: never[]) => object;

/** What lower layers ask of a service, it must have. */
export type Fitting<Name> = Name extends keyof Ports ? Ports[Name] : object;

const classes = new Map<string, AnyClass>();
const names = new WeakMap<object, string>();

export function register<Name extends string>(
  name: Name,
  cls: AnyClass & (Name extends keyof Ports ? { it(): Ports[Name] } : unknown),
): void {
  classes.set(name, cls);
  names.set(cls, name);
}

/** Registered name of a class, or of the class that an object was made from. */
export function nameOf(classOrObject: object): string {
  return names.get(classOrObject) ?? names.get(classOrObject.constructor) ?? '';
}

export function classOf(name: string): AnyClass | null {
  return classes.get(name) ?? null;
}
