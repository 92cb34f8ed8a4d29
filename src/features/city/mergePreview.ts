// What a merge of everything would use up, and what would come of it. Kinds merge step by step: what one step makes,
// the next uses first.

/** Kinds with their amounts. */
type Amounts = (readonly [id: number, amount: number])[];

export interface Preview {
  used: Amounts;
  made: Amounts;
}

export interface MergeableTroops {
  armyID: number;
  amount: number;
  level: number;
  nextArmyID: number;
  IsCanUpgrade(): boolean;
}

/** Two of a kind become one of the next; `kindOf` tells of kinds that aren't there yet. */
export function previewTroops(
  ready: readonly MergeableTroops[],
  kindOf: (armyId: number) => MergeableTroops,
): Preview {
  const kinds = new Map(ready.map((kind) => [kind.armyID, kind]));
  const used = new Map<number, number>();
  const made = new Map<number, number>();
  const byLevel = () => [...kinds.values()].sort((a, b) => a.level - b.level || a.armyID - b.armyID);
  for (let list = byLevel(), at = 0; at < list.length; at++) {
    const kind = list[at] as MergeableTroops;
    const got = made.get(kind.armyID) ?? 0;
    const results = Math.floor((kind.amount + got) / 2);
    if (results === 0 || !kind.IsCanUpgrade()) continue;
    made.set(kind.nextArmyID, results);
    if (!kinds.has(kind.nextArmyID)) {
      kinds.set(kind.nextArmyID, kindOf(kind.nextArmyID));
      list = byLevel();
    }
    made.set(kind.armyID, Math.max(0, got - 2 * results));
    used.set(kind.armyID, Math.max(0, 2 * results - got));
  }
  return { used: listed(used), made: listed(made) };
}

const listed = (amounts: ReadonlyMap<number, number>): Amounts =>
  [...amounts].filter(([, amount]) => amount > 0).sort(([a], [b]) => a - b);

/** So many of one part make so many of the next. */
export interface PartRule {
  cost: readonly [part: number, amount: number];
  result: readonly [part: number, amount: number];
}

/** `rules` in the order of the chains; `held` tells how many of a part there are. */
export function previewParts(rules: readonly PartRule[], held: (part: number) => number): Preview {
  const used = new Map<number, number>();
  const made = new Map<number, number>();
  for (const { cost, result } of rules) {
    const [part, needed] = cost;
    const got = made.get(part) ?? 0;
    const times = Math.floor((held(part) + got) / needed);
    if (times === 0) continue;
    made.set(result[0], times * result[1]);
    made.set(part, Math.max(0, got - times * needed));
    used.set(part, Math.max(0, times * needed - got));
  }
  return { used: listed(used), made: listed(made) };
}
