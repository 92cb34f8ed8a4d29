// Entries of a list by what they have in common, in their order.

export type Groups<Entry> = Readonly<Record<string, readonly Entry[]>>;

export function grouped<Entry>(
  list: readonly Entry[],
  keyOf: (entry: Entry) => string | number,
): Groups<Entry> {
  const groups: Record<string, Entry[]> = Object.create(null);
  for (const entry of list) {
    const key = keyOf(entry);
    groups[key] ??= [];
    groups[key].push(entry);
  }
  return groups;
}
