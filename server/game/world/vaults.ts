// What alliances have in their vaults, and what was built with it.
import type { ItemPair, Point } from '#protocol/common';
import type { BoxLog } from '#protocol/records/alliance';
import { TokenType } from '#protocol/records/item';
import { now } from '../players';
import { itemOf } from '../purse';
import type { World } from './World';

interface Vault {
  items: Map<number, number>;
  logs: BoxLog[];
}

const START: readonly (readonly [type: TokenType, amount: number])[] = [
  [TokenType.Gold, 600_000],
  [TokenType.Food, 400_000],
  [TokenType.Wood, 400_000],
  [TokenType.Iron, 100_000],
];
const LOGS = 20;

const vaults = new WeakMap<World, Map<number, Vault>>();

function vaultOf(world: World, alliance: number): Vault {
  const known = vaults.get(world) ?? new Map<number, Vault>();
  vaults.set(world, known);
  const vault = known.get(alliance) ?? {
    items: new Map(START.map(([type, amount]) => [itemOf(type), amount])),
    logs: [],
  };
  known.set(alliance, vault);
  return vault;
}

export const stockOf = (world: World, alliance: number): ItemPair[] => [...vaultOf(world, alliance).items];

export const logsOf = (world: World, alliance: number): BoxLog[] => vaultOf(world, alliance).logs;

/** Takes all of it or nothing. */
export function payFromVault(world: World, alliance: number, cost: readonly (readonly number[])[]): boolean {
  const { items } = vaultOf(world, alliance);
  if (cost.some(([item = 0, amount = 0]) => (items.get(item) ?? 0) < amount)) return false;
  for (const [item = 0, amount = 0] of cost) items.set(item, (items.get(item) ?? 0) - amount);
  return true;
}

export function noteBuilding(
  world: World,
  alliance: number,
  Name: string,
  BuildId: number,
  Pos: Point,
): void {
  const vault = vaultOf(world, alliance);
  vault.logs = [{ Time: now(), Name, Pos, BuildId }, ...vault.logs].slice(0, LOGS);
}
