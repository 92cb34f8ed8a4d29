// One world as its players share it: what stands there, who marches there, and whom to tell.
import type { GameReplies } from '#protocol/catalogue';
import type { Point, Time } from '#protocol/common';
import type { MarchData, WorldMapData } from '#protocol/records/world';
import type { Push } from '../answers';
import type { Services } from '../features/index';
import { now, type Player, whereIs } from '../players';
import { coverOf, type Placed, sizeAt } from './footprints';
import { cityOf, Land } from './land';
import { seaLand, WAR } from './sea';

export interface March {
  record: MarchData;
  /** Nobody: another ruler's. */
  player: Player | null;
}

export class World {
  readonly land: Land;
  /** Hears how the players' attacks end. */
  onBattle: ((march: March, target: WorldMapData, wins: boolean) => void) | null = null;
  readonly marches = new Map<string, March>();
  /** What grows again. */
  private readonly gone: { object: WorldMapData; until: Time }[] = [];

  constructor(
    readonly id: number,
    private readonly services: Services,
  ) {
    this.land = id === WAR ? seaLand() : new Land();
    for (const player of this.players)
      for (const record of Object.values(player.user.WorldMap.Marches ?? {}))
        this.marches.set(record.Id, { record, player });
  }

  get players(): Player[] {
    return this.services.players.standingIn(this.id);
  }

  push(player: Player): Push {
    return this.services.pushTo(player);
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

  /** Whether that fits between woods, water and all that stands there. `but`: what doesn't count. */
  hasRoom(thing: Placed, but: (other: WorldMapData) => boolean = () => false): boolean {
    const others = this.around(thing.Pos).filter((other) => !but(other));
    const taken = new Set(others.flatMap(coverOf));
    return (
      this.land.isBare(thing.Pos.X, thing.Pos.Y, sizeAt(thing)) &&
      coverOf(thing).every((tile) => !taken.has(tile))
    );
  }

  ownerOf({ UId }: WorldMapData): Player | undefined {
    return this.players.find(({ user }) => user.UserID === UId);
  }

  put(object: WorldMapData): void {
    this.land.objects.set(object.Id, object);
    this.tell('S2C_WMObjUp', { List: [object] });
  }

  /** `rest`: seconds until it's there again. */
  remove(object: WorldMapData, rest?: number): void {
    this.land.objects.delete(object.Id);
    this.tell('S2C_WMObjDel', { Ids: [object.Id] });
    if (rest) this.gone.push({ object, until: now() + rest });
  }

  growBack(): void {
    for (const entry of this.gone.filter(({ until }) => until <= now())) {
      this.gone.splice(this.gone.indexOf(entry), 1);
      this.put(entry.object);
    }
  }
}

const worlds = new WeakMap<Services, Map<number, World>>();

export const worldOf = (services: Services, player: Player): World => worldBy(services, whereIs(player));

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
