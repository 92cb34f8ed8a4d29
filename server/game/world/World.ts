// One world as its players share it: what stands there, who marches there, and whom to tell.
import type { GameReplies } from '#protocol/catalogue';
import type { Point, Time } from '#protocol/common';
import type { PVPBattleInfo } from '#protocol/records/battle';
import type { PVPMailReport } from '#protocol/records/mail';
import { MapObjType, type MarchData, type WorldMapData } from '#protocol/records/world';
import type { Deed } from '../../../content/rules/tasks';
import type { Push } from '../answers';
import type { Services } from '../features/index';
import { kept, type Memory, now, type Player, whereIs } from '../players';
import { awaited } from './absence';
import { coverOf, type Placed, sizeAt, tilesAt } from './footprints';
import { type Changes, cityOf, firstLand, Land } from './land';
import { meetHolder } from './marches';
import { seaLand, WAR } from './wars/sea';

export interface March {
  record: MarchData;
  /** Nobody: another ruler's. */
  player: Player | null;
  /** Who fights under him just now. */
  company?: readonly March[];
  /** What he has brought himself, while he leads them all. */
  own?: PVPBattleInfo;
}

/** Steps away from a place, the nearest first. Rows are a quarter as high as columns are wide. */
const AROUND = Array.from(
  { length: 13 * 49 },
  (_, i) => [(i % 13) - 6, Math.floor(i / 13) - 24] as const,
).sort(([ax, ay], [bx, by]) => Math.hypot(ax, ay / 4) - Math.hypot(bx, by / 4));

export type Merits = Pick<PVPMailReport, 'CWCId' | 'CWAtt' | 'CWDef'>;

export class World {
  readonly features: Memory;
  readonly land: Land;
  /** Hears how the players' attacks end. */
  onBattle: ((march: March, target: WorldMapData, wins: boolean) => void) | null = null;
  /** What such an attack counts in a war, for its report. */
  meritsFor: ((target: WorldMapData, wins: boolean) => Merits) | null = null;
  readonly marches = new Map<string, March>();
  /** What grows again. */
  private readonly gone: { object: WorldMapData; until: Time }[];

  constructor(
    readonly id: number,
    private readonly services: Services,
  ) {
    const { players } = services;
    this.features = players.memoryOf(id);
    const changes = kept(this, 'land', (): Changes => ({}));
    this.land = id === WAR ? seaLand(changes) : new Land(firstLand(players.opened), changes);
    this.gone = kept(this, 'gone', () => []);
    for (const player of this.players)
      for (const record of Object.values(player.user.WorldMap.Marches ?? {}))
        this.marches.set(record.Id, { record, player });
  }

  /** Those who stand there now. */
  get players(): Player[] {
    return this.services.players.standingIn(this.id);
  }

  /** Those who live there, also while they fight elsewhere: whatever ranks or pays asks for them. Nobody lives at sea. */
  get citizens(): Player[] {
    return this.services.players.inWorld(this.id);
  }

  citizen(id: number | undefined): Player | undefined {
    return this.citizens.find(({ user }) => user.UserID === id);
  }

  /** Whom one can know there. */
  get people(): Player[] {
    return this.id === WAR ? this.players : this.citizens;
  }

  isOnline(player: Player): boolean {
    return this.services.isOnline(player);
  }

  push(player: Player): Push {
    return this.services.pushTo(player);
  }

  did(player: Player, deed: Deed, count: number): void {
    this.services.did(player, deed, count);
  }

  /** Everybody in the world. */
  tell<Name extends keyof GameReplies>(name: Name, message: GameReplies[Name]): void {
    const [anybody] = this.players;
    if (anybody) this.push(anybody).all(name, message);
  }

  save(): void {
    this.services.players.save();
  }

  // ---- what stands there -------------------------------------------------------------------------------------

  around(place: Point): WorldMapData[] {
    return this.land.around(place, this.players.map(cityOf));
  }

  at({ X, Y }: Point): WorldMapData | undefined {
    const isThere = ({ Pos }: WorldMapData): boolean => Pos.X === X && Pos.Y === Y;
    return this.players.map(cityOf).find(isThere) ?? this.land.all().find(isThere);
  }

  cityById(id: string): WorldMapData | undefined {
    return this.players.map(cityOf).find(({ Id }) => Id === id) ?? this.land.objects.get(id);
  }

  /** Whether that fits between woods, water and all that stands there. `but`: what doesn't count. */
  hasRoom = (thing: Placed, but?: (other: WorldMapData) => boolean): boolean =>
    this.isFree(thing.Pos, sizeAt(thing), but);

  private isFree(place: Point, tiles: number, but: (other: WorldMapData) => boolean = () => false): boolean {
    if (!this.land.isBare(place.X, place.Y, tiles)) return false;
    const others = [...this.around(place), ...awaited(this.citizens)];
    const taken = new Set(others.flatMap((other) => (but(other) ? [] : coverOf(other))));
    return tilesAt(place, tiles).every((tile) => !taken.has(tile));
  }

  /** The nearest place with so many free tiles. */
  roomNear({ X, Y }: Point, tiles: number): Point | undefined {
    return AROUND.map(([dx, dy]) => ({ X: X + dx, Y: Y + dy })).find((place) => this.isFree(place, tiles));
  }

  ownerOf({ UId }: WorldMapData): Player | undefined {
    return this.players.find(({ user }) => user.UserID === UId);
  }

  put(object: WorldMapData, passes = false): void {
    this.land.put(object, passes);
    this.save();
    const isBandits = object.Type === MapObjType.Monster;
    this.tell(isBandits ? 'S2C_WMMonsterUp' : 'S2C_WMObjUp', { List: [object] });
    // Cities keep their rulers.
    if (object.Type !== MapObjType.Player) meetHolder(this, object);
  }

  /** `rest`: seconds until it's there again. */
  remove(object: WorldMapData, rest?: number): void {
    this.land.remove(object.Id);
    this.save();
    this.tell('S2C_WMObjDel', { Ids: [object.Id] });
    meetHolder(this, { ...object, UId: 0 });
    if (rest) this.gone.push({ object, until: now() + rest });
  }

  /** Not under a city that has moved there: it would have to give way. */
  growBack(): void {
    for (const entry of this.gone.filter(({ until }) => until <= now())) {
      if (!this.hasRoom(entry.object)) continue;
      this.gone.splice(this.gone.indexOf(entry), 1);
      this.put(entry.object);
    }
  }
}

const worlds = new WeakMap<Services, Map<number, World>>();

export const worldOf = (services: Services, player: Player): World => worldBy(services, whereIs(player));

/** Where he lives, also while he fights elsewhere: his alliance, his ranks and his rewards are there. */
export const homeWorldOf = (services: Services, player: Player): World => worldBy(services, player.world);

export function worldBy(services: Services, id: number): World {
  const known = worldsOf(services);
  let world = known.get(id);
  if (!world) {
    world = new World(id, services);
    known.set(id, world);
  }
  return world;
}

/** Those that somebody has looked at. */
export function worldsOf(services: Services): Map<number, World> {
  let known = worlds.get(services);
  if (!known) {
    known = new Map();
    worlds.set(services, known);
  }
  return known;
}
