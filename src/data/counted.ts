// Red points are asked for all the time and change rarely. A count is made on the first question after something that it
// depends on has changed, and kept until the next change. Stores say what they have written: `changed('heroes')`.

export type Source =
  | 'items'
  | 'tokens'
  /** Plain fields of the player's record: levels, VIP, awards taken. */
  | 'player'
  /** Buildings that stand in the city. */
  | 'city'
  | 'heroes'
  | 'beasts'
  | 'research'
  | 'mails'
  | 'friends'
  | 'alliance'
  | 'activities'
  | 'tasks'
  | 'shops';

const versions: { [Name in Source]?: number } = {};
/** Rises when everything may have changed. */
let age = 0;

export function changed(source: Source): void {
  versions[source] = (versions[source] ?? 0) + 1;
}

/** Another record, or the tables have come. */
export function everythingChanged(): void {
  age++;
}

/** What depends on the clock doesn't belong into `count`: nothing says that time has passed. */
export function counted<Value>(sources: readonly Source[], count: () => Value): () => Value {
  let seen = -1;
  let value: Value;
  return () => {
    let version = age;
    for (const source of sources) version += versions[source] ?? 0;
    if (version !== seen) {
      seen = version;
      value = count();
    }
    return value;
  };
}
