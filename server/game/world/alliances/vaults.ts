// What alliances have in their vaults, and what was built with it.
import type { ItemPair, Point, Time } from '#protocol/common';
import type { BoxLog, DetailSupplyInfo } from '#protocol/records/alliance';
import { TokenType } from '#protocol/records/item';
import { MapObjType, type WorldMapData } from '#protocol/records/world';
import settings from '../../../../content/settings/limits/alliance.json' with { type: 'json' };
import { kept, now, type Player } from '../../players';
import { itemOf, pairsOf } from '../../purse';
import type { World } from '../World';
import { alliesOf } from './members';

interface Vault {
  /** Amounts by item. */
  items: Record<number, number>;
  /** When towns have last given to it. */
  since: Time;
  logs: BoxLog[];
}

const START: readonly (readonly [type: TokenType, amount: number])[] = [
  [TokenType.Gold, 600_000],
  [TokenType.Food, 400_000],
  [TokenType.Wood, 400_000],
  [TokenType.Iron, 100_000],
];
const HOUR = 3600;
const LOGS = 20;

const begin = (): Vault => ({
  items: Object.fromEntries(START.map(([type, amount]) => [itemOf(type), amount])),
  since: now(),
  logs: [],
});

/** Towns and shrines on an alliance's land. */
export const townsOf = (world: World, alliance: number): WorldMapData[] =>
  world.land
    .all()
    .filter(({ Type, Gang }) => Type === MapObjType.GangResource && alliance > 0 && Gang?.Id === alliance);

/** What the towns on an alliance's land give each hour. */
export function suppliesOf(world: World, alliance: number): DetailSupplyInfo[] {
  const towns = townsOf(world, alliance);
  return settings.Family.Supplys.flatMap(({ SupplyId, SupplyVauitItems }) => {
    const Num = towns.filter(({ CId }) => CId === SupplyId).length;
    const items = pairsOf(SupplyVauitItems, Num);
    return Num > 0 ? [{ SupplyId, Num, SupplyVauitItems: items }] : [];
  });
}

function vaultOf(world: World, alliance: number): Vault {
  const vault = kept(world, `vault${alliance}`, begin);
  const hours = Math.floor((now() - vault.since) / HOUR);
  if (hours <= 0) return vault;
  vault.since += hours * HOUR;
  for (const [item, amount] of suppliesOf(world, alliance).flatMap((town) => town.SupplyVauitItems ?? []))
    vault.items[item] = (vault.items[item] ?? 0) + amount * hours;
  return vault;
}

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

/** What members have earned for it; they all see it at once. */
export function giveToVault(world: World, alliance: number, items: readonly ItemPair[]): void {
  const vault = vaultOf(world, alliance);
  for (const [item, amount] of items) vault.items[item] = (vault.items[item] ?? 0) + amount;
  for (const ally of alliesOf(world, alliance))
    world.push(ally)('S2C_NGangBox', { Box: stockOf(world, alliance) });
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

// ---- what members have of the towns --------------------------------------------------------------------------------

const MINUTE = 60;
/** Minutes for which a member's share grows while he doesn't collect it. */
const LONGEST = 24 * 60;

/** `news`: when he hears of what has come together. */
const collectionOf = (player: Player) =>
  kept(player, 'townShare', () => ({ since: now() - HOUR, news: now() }));

export const lastCollection = (player: Player): Time => collectionOf(player).since;

/** Since when towns belong to those who have them, by their ids; others always have. */
const changedHands = (world: World): Record<string, Time> => kept(world, 'townsSince', () => ({}));

/** What they have given until now stays with those who had them. */
export function handOver(world: World, town: WorldMapData): void {
  for (const owner of [world.land.objects.get(town.Id)?.Gang?.Id, town.Gang?.Id])
    if (owner) vaultOf(world, owner);
  changedHands(world)[town.Id] = now();
  world.put(town);
}

/** Who has just collected or come to an alliance has no share yet. */
export function beginShare(player: Player): void {
  Object.assign(collectionOf(player), { since: now(), news: now() + HOUR });
}

/** What the towns have brought him since then. */
export function shareOf(world: World, player: Player): ItemPair[] {
  const amounts = new Map<number, number>();
  for (const { Id, CId } of townsOf(world, player.user.GangId)) {
    const since = Math.max(lastCollection(player), changedHands(world)[Id] ?? 0);
    const minutes = Math.min(LONGEST, Math.floor((now() - since) / MINUTE));
    const gives = settings.Family.Supplys.find(({ SupplyId }) => SupplyId === CId)?.SupplyItems ?? [];
    for (const [item = 0, amount = 0] of gives)
      amounts.set(item, (amounts.get(item) ?? 0) + amount * minutes);
  }
  return [...amounts].filter(([, amount]) => amount > 0);
}

export function collectShare(world: World, player: Player): ItemPair[] {
  const share = shareOf(world, player);
  if (share.length > 0) beginShare(player);
  return share;
}

/** Members who are online hear each hour that something waits for them. */
export function tellOfShares(world: World): void {
  for (const player of world.citizens) {
    const collection = collectionOf(player);
    if (player.user.GangId === 0 || collection.news > now() || !world.isOnline(player)) continue;
    const hasShare = shareOf(world, player).length > 0;
    collection.news = now() + (hasShare ? HOUR : MINUTE);
    if (hasShare) world.push(player)('S2C_NGRSEvent', {});
  }
}
