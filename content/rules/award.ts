// How tables list what something brings.
export type Pairs = [item: number, amount: number][];

/** An item and how many of it, then the next: `award(JADE, 50, CHEST, 1)`. */
export const award = (...numbers: number[]): Pairs =>
  numbers.flatMap((item, i) =>
    i % 2 === 0 ? [[item, numbers[i + 1] ?? 0] as [item: number, amount: number]] : [],
  );
