// What alliances have in their vaults, and what was built with it.
import type { ItemPair, Point } from '#protocol/common';
import type { BoxLog } from '#protocol/records/alliance';
import { TokenType } from '#protocol/records/item';
import { kept, now } from '../players';
import { itemOf } from '../purse';
import type { World } from './World';

interface Vault {
  /** Amounts by item. */
  items: Record<number, number>;
  logs: BoxLog[];
}

const START: readonly (readonly [type: TokenType, amount: number])[] = [
  [TokenType.Gold, 600_000],
  [TokenType.Food, 400_000],
  [TokenType.Wood, 400_000],
  [TokenType.Iron, 100_000],
];
const LOGS = 20;

const begin = (): Vault => ({
  items: Object.fromEntries(START.map(([type, amount]) => [itemOf(type), amount])),
  logs: [],
});

const vaultOf = (world: World, alliance: number): Vault => kept(world, `vault${alliance}`, begin);

export const stockOf = (world: World, alliance: number): ItemPair[] =>
  Object.entries(vaultOf(world, alliance).items).map(([item, amount]) => [Number(item), amount]);

export const logsOf = (world: World, alliance: number): BoxLog[] => vaultOf(world, alliance).logs;

/** Takes all of it or nothing. */
export function payFromVault(world: World, alliance: number, cost: readonly (readonly number[])[]): boolean {
  const { items } = vaultOf(world, alliance);
  if (cost.some(([item = 0, amount = 0]) => (items[item] ?? 0) < amount)) return false;
  for (const [item = 0, amount = 0] of cost) items[item] = (items[item] ?? 0) - amount;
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
