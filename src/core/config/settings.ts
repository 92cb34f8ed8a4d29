// Reads single values of the settings file by path, such as "Bag.MaxUseCount". What the file lacks is 0 or empty.
import type { ItemPair } from '#protocol/index';

type Section = { readonly [key: string]: unknown };

let file: Section = {};

export function useSettings(settings: Section | null): void {
  file = settings ?? {};
}

export function read<T>(path: string, absent: T): () => T {
  const keys = path.split('.');
  return () => {
    let value: unknown = file;
    for (const key of keys) value = (value as Section | undefined)?.[key];
    return (value as T | undefined) ?? absent;
  };
}

/** The file writes some numbers as texts. */
export const number = (path: string, absent = 0): (() => number) => {
  const value = read(path, absent);
  return () => Number(value());
};

export const numbers = (path: string) => read<readonly number[]>(path, []);
export const rows = <Cell>(path: string) => read<readonly (readonly Cell[])[]>(path, []);
export const texts = rows<string>;
/** Items with their amounts: costs and rewards. */
export const items = (path: string) => read<readonly ItemPair[]>(path, []);

/** One number of a list. */
export const entry = (path: string) => {
  const list = numbers(path);
  return (index: number): number => Number(list()[index] ?? 0);
};

/** One entry of a list whose last one also stands for all that follow. */
export const lastEntry = <Entry>(path: string, absent: Entry) => {
  const list = read<readonly Entry[]>(path, []);
  return (index: number): Entry => list()[Math.min(index, list().length - 1)] ?? absent;
};

/** The one item that something costs: the first of the list. */
export const cost = (path: string) => {
  const list = items(path);
  return (): ItemPair | [] => list()[0] ?? [];
};
