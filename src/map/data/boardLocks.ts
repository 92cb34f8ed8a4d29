// What waits for an answer of the server: units of the board, buildings being placed, and panels that mustn't redraw.
import { now } from '#engine/index';
import type { BuildType, Point } from '#protocol/index';
import type { RefreshType } from '#types/cdef/index';

/** ms after which an answer isn't waited for any longer. */
const PATIENCE = 8000;

/** Where a unit will stand. */
export type Goal = readonly [unitId: string, x: number, y: number];

interface Action {
  units: readonly string[];
  since: number;
  goals: readonly Goal[];
}

interface PlacedBuild {
  type: BuildType;
  x: number;
  y: number;
  since: number;
}

const actions = new Map<number, Action>();
/** Since when. */
const refreshes = new Map<RefreshType, number>();
let placed: PlacedBuild[] = [];
let lastKey = 0;

export const boardLocks = {
  // ---- units -----------------------------------------------------------------------------------------------------

  /** Holds units until the reply brings back the key. */
  addMapActInfo(units: readonly string[], goals: readonly Goal[] = []): number {
    actions.set(++lastKey, { units, since: now(), goals });
    return lastKey;
  },

  checkIsActLocked(id: string): boolean {
    for (const { units } of actions.values()) if (units.includes(id)) return true;
    return false;
  },

  /** What the player asked for, for replies that only say yes. */
  getMapActGoals: (key: number): readonly Goal[] => actions.get(key)?.goals ?? [],

  getMapActUnits: (key: number): readonly string[] => actions.get(key)?.units ?? [],

  /** Replies without a key free nothing. */
  delMapActInfo(key: number): void {
    actions.delete(key);
  },

  /** For replies that name the unit instead. */
  releaseUnit(id: string): void {
    for (const [key, { units }] of actions) if (units.includes(id)) actions.delete(key);
  },

  /** For another player, or a new line: no answer will come any more. */
  cleanMapActLocked(): void {
    actions.clear();
    refreshes.clear();
    placed = [];
  },

  /** Frees units whose reply doesn't come. If it does after all, it still finds where they were to stand. */
  syncMapActLockedList(): string[] {
    const lost: string[] = [];
    for (const [key, { units, since, goals }] of actions) {
      if (now() - since < PATIENCE) continue;
      actions.set(key, { units: [], since: Number.POSITIVE_INFINITY, goals });
      lost.push(...units);
    }
    return lost;
  },

  // ---- buildings and soldiers on their way -----------------------------------------------------------------------

  addBuildMessageInfo(type: BuildType, places: readonly Point[]): void {
    for (const { X, Y } of places) placed.push({ type, x: X, y: Y, since: now() });
  },

  deleteBuildMessageInfo(type: BuildType, x: number, y: number): void {
    placed = placed.filter((one) => one.type !== type || one.x !== x || one.y !== y);
  },

  /** For answers that don't tell the place: they come in the order of the questions. */
  deleteFirstBuildMessage(type: BuildType): void {
    const first = placed.find((one) => one.type === type);
    placed = placed.filter((one) => one !== first);
  },

  hasBuildMessage: (x: number, y: number): boolean => placed.some((one) => one.x === x && one.y === y),

  syncBuildMessageFlag(): void {
    placed = placed.filter(({ since }) => now() - since < PATIENCE);
  },

  // ---- panels ----------------------------------------------------------------------------------------------------

  setRefreshLockedFlag(lock: RefreshType, locked: boolean): void {
    if (locked) refreshes.set(lock, now());
    else refreshes.delete(lock);
  },

  getRefreshLockedFlag: (): boolean => [...refreshes.values()].some((since) => now() - since < PATIENCE),

  /** The waiting panel gave up: whatever was asked for, nobody waits for it any longer. */
  freeLocks(): void {
    refreshes.clear();
  },
};
