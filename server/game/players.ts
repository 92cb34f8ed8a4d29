// The players of the stand-in game server, one for each account and world.
import type { Time } from '#protocol/common';
import type { UserData } from '#protocol/records/player';
import { sampleUser } from '#protocol/samples/user';
import { now } from '../clock';
import { openSaves } from '../saves';
import type { Push } from './answers';
import { type Beginning, NEWCOMER } from './beginnings';
import { beginDay, dayOf } from './day';
import type { Features } from './features/index';

export { now };

/** What features keep of a player or a world; use `kept`. */
export type Memory = Record<string, unknown>;

export interface Player {
  readonly world: number;
  /** The record that the client gets at login. Change it in place: it's saved after every request. */
  readonly user: Required<UserData>;
  readonly features: Memory;
  lastSeen: Time;
  /** The world in which he fights beside other servers' players, while he does. */
  abroad?: number;
}

/** Where his city stands now. */
export const whereIs = (player: Player): number => player.abroad ?? player.world;

/** His record is still to come. */
const UNHEARD: Push = Object.assign(() => {}, { after: () => {}, all: () => {} });

export type Players = ReturnType<typeof openPlayers>;

export function openPlayers(folder: string | null, features: Features) {
  const saves = openSaves(folder, 'players', () => ({
    opened: now(),
    players: [] as Player[],
    worlds: {} as Record<number, Memory>,
  }));
  // Files of long ago tell nothing of the worlds.
  const { opened, players, worlds = {} } = saves.content;
  saves.content.worlds = worlds;

  return {
    /** When the worlds opened. */
    opened,
    /** The account's player in a world, new or as it was left. */
    enter(account: number, world: number, beginning = NEWCOMER): Player {
      const player =
        players.find((known) => known.user.AccID === account && known.world === world) ??
        add(account, world, beginning);
      begin(player);
      if (dayOf(player.lastSeen) < dayOf(now())) beginDay(player.user);
      for (const { newDay } of features.values()) newDay?.(player, UNHEARD);
      player.lastSeen = now();
      return player;
    },
    /** The worlds in which the account has a role, the one played last first. */
    worldsOf(account: number): number[] {
      const roles = players.filter((player) => player.user.AccID === account && player.user.Name);
      return roles.sort((a, b) => b.lastSeen - a.lastSeen).map((player) => player.world);
    },
    /** Everybody who has a role, in any world. */
    all: () => players.filter((player) => player.user.Name),
    /** Those who have it in one world. */
    inWorld: (world: number) => players.filter((player) => player.world === world && player.user.Name),
    /** Everybody whose city stands there now. */
    standingIn: (world: number) => players.filter((player) => whereIs(player) === world && player.user.Name),
    /** What has become of a world since it opened. */
    memoryOf: (world: number): Memory => (worlds[world] ??= {}),
    isNameTaken: (name: string, world: number) =>
      players.some((player) => player.world === world && player.user.Name === name),
    save: saves.save,
    flush: saves.flush,
  };

  function add(account: number, world: number, beginning: Beginning): Player {
    const identity = {
      ...structuredClone(beginning),
      UserID: 100_001 + players.length,
      AccID: account,
      ServerId: world,
      Name: '',
      CreTime: now(),
      MonsterLv: 0,
    };
    const player = { world, user: sampleUser(identity, now()), features: {}, lastSeen: now() };
    players.push(player);
    return player;
  }

  /** Features that have come since the player was last here begin, too. */
  function begin(player: Player): void {
    const begun = kept(player, 'begun', (): string[] => []);
    for (const [name, feature] of features) {
      if (!feature.begin || begun.includes(name)) continue;
      feature.begin(player);
      begun.push(name);
    }
  }
}

/** What a feature keeps of a player beside the record, or of a world, as it was left. Plain data: it's saved. */
export function kept<Content>(
  { features }: { readonly features: Memory },
  feature: string,
  start: () => Content,
): Content {
  features[feature] ??= start();
  return features[feature] as Content;
}
