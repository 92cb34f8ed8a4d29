// Finds the features of the game server: each file of this folder and of its rooms is one.
import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Deed } from '../../../content/rules/tasks';
import { every } from '../../clock';
import type { Accounts } from '../../login/accounts';
import type { Answers, Push } from '../answers';
import type { Done } from '../deeds';
import type { Player, Players } from '../players';
import { type World, worldsOf } from '../world/World';

/** What a feature's file exports. */
export interface Feature {
  /** By request; those that need the server's services get them. */
  answers?: Answers | ((services: Services) => Answers);
  /** Puts what the feature starts with into a player's record, once for each player, also for those of long ago. */
  begin?(player: Player): void;
  /**
   * What can be done again on a new day: counted before each record goes out, when nobody hears the push yet, and at
   * midnight for who is there.
   */
  newDay?(player: Player, push: Push): void;
  /** What time brings to a world that somebody has looked at. */
  everySecond?(world: World, services: Services): void;
  /** Hears of every request once it's answered. */
  follow?(player: Player, done: Done, push: Push, services: Services): void;
  /**
   * Fills a player for `npm run shot` with what windows must bear: in everything a very long name, a huge number and
   * an empty list.
   */
  enrich?(player: Player): void;
}

export interface Services {
  players: Players;
  accounts: Accounts;
  isOnline(player: Player): boolean;
  /** For what happens without a request of the player's. */
  pushTo(player: Player): Push;
  /** Tells all features of it. */
  did(player: Player, deed: Deed, count: number): void;
}

/** By their files. */
export type Features = ReadonlyMap<string, Feature>;

const FOLDER = import.meta.dirname;

export async function findFeatures(): Promise<Features> {
  const files = readdirSync(FOLDER, { recursive: true, encoding: 'utf8' });
  // In the order of their names, whatever room they are in: some build on what others have begun.
  const features = files
    .filter((file) => /^[^.]+\.ts$/.test(file) && file !== 'index.ts')
    .sort((a, b) => (basename(a) < basename(b) ? -1 : 1));
  const found = new Map<string, Feature>();
  for (const file of features)
    found.set(file, (await import(pathToFileURL(join(FOLDER, file)).href)) as Feature);
  return found;
}

/** Lets time pass in the worlds for as long as the servers run. */
export function tendWorlds(features: Features, services: Services): void {
  every(1000, () => {
    for (const { everySecond } of features.values())
      if (everySecond) for (const world of worldsOf(services).values()) everySecond(world, services);
  });
}

export function answersOf(features: Features, services: Services): Answers {
  const found: Answers = {};
  const owners: Record<string, string> = {};
  for (const [name, { answers = {} }] of features) {
    const own = typeof answers === 'function' ? answers(services) : answers;
    for (const request of Object.keys(own)) {
      const other = owners[request];
      if (other) console.warn(`${request} is answered by ${other} and by ${name}.`);
      owners[request] = name;
      Object.assign(found, { [request]: own[request as keyof Answers] });
    }
  }
  return found;
}
