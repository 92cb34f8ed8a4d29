// The emperor's court as a world knows it: who reigns, who holds the offices, what is in force and in the treasury.
import type { ItemPair, Point, Time } from '#protocol/common';
import type { RankData } from '#protocol/records/player';
import type { EmperorCityData, EmperorCityOwner } from '#protocol/records/war';
import { MapObjType } from '#protocol/records/world';
import { ItemId } from '#protocol/samples/items';
import { bonusOf, courtTables, EMPEROR, Matter, POLICIES } from '../../../../content/rules/court';
import { type Attributes, addTo, giveBonus } from '../../bonuses';
import { dayOf } from '../../day';
import { kept, now, type Player } from '../../players';
import { placeAtHome } from '../absence';
import { allianceOf } from '../alliances/allianceBook';
import { isLeader } from '../alliances/members';
import type { World } from '../World';

export interface Court extends Required<EmperorCityData> {
  /** Since the last war for the throne, by user. */
  donors: Record<number, RankData>;
  wasWar: boolean;
  /** To which the counts of the day belong. */
  day: number;
}

/** A ruler as the court speaks of him, whether somebody plays him or not. */
export interface Courtier {
  UId: number;
  UName: string;
  UHead: string;
  GId: number;
  GCode: string;
  Power: number;
  /** Where his city stands. */
  Pos: Point;
  player?: Player;
}

const HOUR = 3600;
const DAY = 24 * HOUR;
/** From one war for the throne to the next, and how long each lasts. */
const ROUND = 3 * HOUR;
const WAR = HOUR;

/** The war that runs, or the next one. */
export function warAt(time: Time): { isOn: boolean; start: Time; end: Time } {
  const round = time - (time % ROUND);
  const isOn = time < round + WAR;
  const start = isOn ? round : round + ROUND;
  return { isOn, start, end: start + WAR };
}

const FIRST_MONEY = 12_000;
/** What each day brings into the box: gold, wood, food, iron. */
const TRIBUTE: readonly ItemPair[] = [
  [ItemId.Gold, 200_000],
  [ItemId.Wood, 300_000],
  [ItemId.Food, 300_000],
  [ItemId.Iron, 100_000],
];
const PREDECESSORS = 2;
const FIRST_OFFICIALS = 6;

export const courtierOf = (player: Player): Omit<Courtier, 'player'> => ({
  UId: player.user.UserID,
  UName: player.user.Name,
  UHead: player.user.Head,
  GId: player.user.GangId,
  GCode: player.user.GangCode,
  Power: player.user.Power.Sum,
  Pos: placeAtHome(player),
});

const rulersOf = (world: World): Courtier[] =>
  world.land
    .all()
    .filter(({ Type, UId = 0 }) => Type === MapObjType.Player && UId > 0)
    .map(({ UId = 0, Name = '', Head = '', Power = 0, Gang, Pos }) => ({
      UId,
      UName: Name,
      UHead: Head,
      GId: Gang?.Id ?? 0,
      GCode: Gang?.Code ?? '',
      Power,
      Pos,
    }));

export function courtierBy(world: World, id: number): Courtier | undefined {
  const player = world.citizen(id);
  return player ? { ...courtierOf(player), player } : rulersOf(world).find(({ UId }) => UId === id);
}

const asOwner = ({ UId, UName, UHead, GId, GCode }: Courtier, time: Time, isCrowned: boolean) =>
  ({
    UId,
    UName,
    UHead,
    GId,
    GCode,
    Time: time,
    Set: isCrowned ? 1 : 0,
    Name: '',
    Notice: '',
  }) satisfies EmperorCityOwner;

/** Of each chronicle: everybody hears all of them at each change. */
const CHRONICLED = 50;

/** The latest at the end. */
export function chronicle<Entry>(entries: Entry[], entry: Entry): void {
  entries.push(entry);
  entries.splice(0, entries.length - CHRONICLED);
}

/** Before players win the throne the other rulers share it out among themselves. */
function begin(world: World): Court {
  const [first, ...others] = rulersOf(world);
  const past = others.slice(-PREDECESSORS).map((one, i) => asOwner(one, now() - (9 - 3 * i) * DAY, true));
  const court: Court = {
    OwnerLogs: past,
    BattleLogs: [],
    PosList: {},
    PosCD: {},
    GCZLMap: {},
    GCZLLog: [],
    DLPHData: {},
    DLPHLogs: [],
    Money: FIRST_MONEY,
    Dui: 0,
    Box: [],
    BoxLogs: [],
    BoxUserMap: {},
    ResAddType: 0,
    ResAddTime: 0,
    GiftLogs: {},
    donors: {},
    OwnerCur: { ...NOBODY },
    wasWar: false,
    day: dayOf(now()),
  };
  addToBox(court, TRIBUTE);
  if (!first) return court;
  enthrone(court, first);
  for (const [i, one] of others.slice(0, FIRST_OFFICIALS).entries()) appoint(court, one, EMPEROR + i + 1);
  return court;
}

const NOBODY: EmperorCityOwner = {
  UId: 0,
  UName: '',
  UHead: '',
  GId: 0,
  GCode: '',
  Time: 0,
  Set: 0,
  Name: '',
  Notice: '',
};

export const courtOf = (world: World): Court => kept(world, 'court', () => begin(world));

/** Everybody in the world asks again. */
export function tellCourt(world: World): void {
  world.save();
  world.tell('S2C_NEmperorCityUpdate', {});
}

// ---- the throne --------------------------------------------------------------------------------------------------

/** While there is war for the throne nobody rules. */
export const reigns = ({ OwnerCur }: Court, { user }: Player): boolean =>
  !warAt(now()).isOn && OwnerCur.Set === 1 && OwnerCur.UId === user.UserID;

/** Under house arrest: his armies stay at home until it lapses, or until there is war for the throne. */
export function isConfined(world: World, { user }: Player): boolean {
  const order = courtOf(world).GCZLMap[Matter.HouseArrest];
  return order?.TUid === user.UserID && order.KeepTime > now() && !warAt(now()).isOn;
}

export function appoint(court: Court, { UId, UName, UHead, GCode, Power }: Courtier, Pos: number): void {
  for (const [id, holder] of Object.entries(court.PosList))
    if (holder.Pos === Pos) delete court.PosList[Number(id)];
  court.PosList[UId] = { Pos, UId, UName, UHead, GCode, Power };
}

/** He begins anew: with offices to fill and gifts to give. */
export function enthrone(court: Court, ruler: Courtier): void {
  court.OwnerCur = asOwner(ruler, now(), true);
  Object.assign(court, { PosList: {}, PosCD: {}, GiftLogs: {} });
  appoint(court, ruler, EMPEROR);
}

/** Who reigned goes into the chronicle; whoever has won may say who follows. */
export function conquer(world: World, winner: Courtier): void {
  const court = courtOf(world);
  if (court.OwnerCur.Set === 1) court.OwnerLogs.push(court.OwnerCur);
  court.OwnerCur = asOwner(winner, now(), false);
  Object.assign(court, { PosList: {}, PosCD: {} });
  crownWinner(world);
}

/** How long the leader of those who have won may think about whom he crowns. */
const THINKING = HOUR;

/** Without an alliance, or where nobody plays its leader, there is nobody to wait for. Tells who reigns now. */
export function crownWinner(world: World): Courtier | undefined {
  const court = courtOf(world);
  const { Set: isCrowned, UId, GId, Time } = court.OwnerCur;
  const isAwaited = allianceOf(world, GId) && hasLeader(world, GId) && now() < Time + THINKING;
  if (isCrowned || UId === 0 || isAwaited) return undefined;
  const winner = courtierBy(world, UId);
  if (winner) enthrone(court, winner);
  return winner;
}

/** Who hasn't said in time who follows has lost the right to. */
export function forgoCrown(court: Court): void {
  if (court.OwnerCur.Set !== 1) court.OwnerCur = { ...NOBODY };
}

const hasLeader = (world: World, alliance: number): boolean =>
  world.citizens.some((player) => player.user.GangId === alliance && isLeader(player));

// ---- what it does for the realm ----------------------------------------------------------------------------------

const attributesOf = (buff: number): object => {
  const row = courtTables.PlayerBuff.find(({ Id }) => Id === buff);
  return courtTables.Attribute.find(({ Id }) => Id === row?.AttrId) ?? {};
};

function gainsOf({ PosList, GCZLMap, ResAddType, ResAddTime }: Court, { user }: Player): Attributes {
  const gains: Attributes = {};
  const office = courtTables.EmperorCityPos.find(({ Id }) => Id === PosList[user.UserID]?.Pos);
  for (const buff of office?.Buff ?? []) addTo(gains, attributesOf(buff));
  for (const { Id, KeepTime } of Object.values(GCZLMap))
    if (KeepTime > now()) addTo(gains, POLICIES[Id as keyof typeof POLICIES] ?? {});
  if (ResAddTime > now()) addTo(gains, bonusOf(ResAddType) ?? {});
  return gains;
}

/** What lapses is gone, and everybody has what offices, policies and bonuses give him. */
export function tendCourt(world: World): void {
  const court = courtOf(world);
  const today = dayOf(now());
  const lapsed = Object.values(court.GCZLMap).filter(({ State, CDTime }) => State > 0 && CDTime <= now());
  for (const { Id } of lapsed) delete court.GCZLMap[Id];
  if (court.day !== today) {
    Object.assign(court, { day: today, Dui: 0, BoxUserMap: {} });
    addToBox(court, TRIBUTE);
  }
  for (const player of world.citizens) giveBonus(player, 'court', gainsOf(court, player), world.push(player));
  if (lapsed.length > 0) tellCourt(world);
}

export function addToBox({ Box }: Court, goods: readonly ItemPair[]): void {
  for (const [item, amount] of goods) {
    const entry = Box.find(([id]) => id === item);
    if (entry) entry[1] += amount;
    else Box.push([item, amount]);
  }
}
