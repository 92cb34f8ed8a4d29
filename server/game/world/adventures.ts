// Adventures of an alliance's members: something stirs near their city. Scouts learn what it is; who then drives off
// bandits has seen it through.
import type { Point } from '#protocol/common';
import { type TaskData, TaskState } from '#protocol/records/task';
import { worldTables } from '../../../content/world/tables';
import { isBareGround } from '../../../content/world/terrain';
import type { Push } from '../answers';
import { kept, now, type Player } from '../players';
import type { World } from './World';

const DAY = 86_400;
/** Tiles from the player's city. */
const FAR = 9;

interface Adventure {
  place: Point;
  end: number;
  /** Row of what it is; 0 until somebody has been there. */
  event: number;
  /** Camps of bandits that have been driven off for it. */
  done?: number;
  /** Seen today, and which day that is. */
  seen: number;
  day: number;
}

const today = (): number => Math.floor(now() / DAY);

export const adventureRow = (id: number) => worldTables.GangProbe.find(({ Id }) => Id === id);

function freePlace(world: World, { X, Y }: Point): Point {
  for (let i = 0; i < 200; i++) {
    const place = { X: X + 3 + (i % FAR), Y: Y + 6 + Math.floor(i / FAR) };
    if (isBareGround(place.X, place.Y, 1) && !world.at(place)) return place;
  }
  return { X, Y };
}

const next = (world: World, near: Point) => ({
  place: freePlace(world, near),
  end: now() + DAY,
  event: 0,
  done: 0,
});

export function adventureOf(world: World, player: Player): Adventure {
  const home = player.user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };
  const adventure = kept(
    player,
    'adventure',
    (): Adventure => ({ ...next(world, home), seen: 0, day: today() }),
  );
  if (adventure.day !== today()) Object.assign(adventure, { seen: 0, day: today() });
  if (adventure.end <= now()) Object.assign(adventure, next(world, home));
  return adventure;
}

function taskOf({ event, done = 0 }: Adventure): TaskData {
  const Tar = adventureRow(event)?.Condition ?? 1;
  return { Id: event, Type: 0, CurC: done, Tar, Do: done < Tar ? TaskState.Running : TaskState.Done };
}

export const isSeenThrough = (adventure: Adventure): boolean => taskOf(adventure).Do === TaskState.Done;

export function tellAdventure(adventure: Adventure, push: Push): void {
  const { place, end, event } = adventure;
  push('S2C_NGangProbe', { Do: 1, ProbePos: place, ProbeOver: end });
  if (event > 0) push('S2C_NGangProbeUp', { ProbeId: event, ProbeTask: taskOf(adventure) });
}

/** The player's scouts are there; whether something still stirs. */
export function discover(world: World, player: Player, { X, Y }: Point): boolean {
  const adventure = adventureOf(world, player);
  const { place, event } = adventure;
  if (place.X !== X || place.Y !== Y) return false;
  if (event > 0) return true;
  Object.assign(adventure, { event: 1 + (adventure.seen % worldTables.GangProbe.length), done: 0 });
  tellAdventure(adventure, world.push(player));
  return true;
}

/** He has driven off bandits. */
export function seeThrough(world: World, player: Player): void {
  const adventure = adventureOf(world, player);
  if (adventure.event === 0 || isSeenThrough(adventure)) return;
  adventure.done = (adventure.done ?? 0) + 1;
  tellAdventure(adventure, world.push(player));
}

/** It's rewarded, and something else stirs. */
export function endAdventure(world: World, adventure: Adventure): void {
  adventure.seen++;
  Object.assign(adventure, next(world, adventure.place));
}
