// Adventures of an alliance's members: something stirs near their city; who sends scouts there learns what it is, sees it
// through and is paid.
import type { Point } from '#protocol/common';
import { type TaskData, TaskState } from '#protocol/records/task';
import { ArrowType, MarchType } from '#protocol/records/world';
import settings from '../../../../content/settings/limits/alliance.json' with { type: 'json' };
import { worldTables } from '../../../../content/world/tables';
import { isBareGround } from '../../../../content/world/terrain';
import type { Answers, Push } from '../../answers';
import { kept, now, type Player } from '../../players';
import { earn } from '../../purse';
import { spoilsOf } from '../../world/arrivals';
import { hasFreeMarch } from '../../world/departures';
import { helpsFor } from '../../world/helps';
import { setOut } from '../../world/marches';
import { homeWorldOf, type World, worldOf } from '../../world/World';
import type { Services } from '../index';

const DAY = 86_400;
/** Tiles from the player's city. */
const FAR = 9;

interface Adventure {
  place: Point;
  end: number;
  /** Row of what it is; 0 until somebody has been there. */
  event: number;
  /** Seen today, and which day that is. */
  seen: number;
  day: number;
}

const today = (): number => Math.floor(now() / DAY);

function freePlace(world: World, { X, Y }: Point): Point {
  for (let i = 0; i < 200; i++) {
    const place = { X: X + 3 + (i % FAR), Y: Y + 6 + Math.floor(i / FAR) };
    if (isBareGround(place.X, place.Y, 1) && !world.at(place)) return place;
  }
  return { X, Y };
}

function adventureOf(world: World, player: Player): Adventure {
  const home = player.user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };
  const begin = () => ({ place: freePlace(world, home), end: now() + DAY, event: 0 });
  const adventure = kept(player, 'adventure', (): Adventure => ({ ...begin(), seen: 0, day: today() }));
  if (adventure.day !== today()) Object.assign(adventure, { seen: 0, day: today() });
  if (adventure.end <= now()) Object.assign(adventure, begin());
  return adventure;
}

/** Whoever has been there has seen it through. */
const taskOf = (Id: number): TaskData => ({ Id, Type: 0, CurC: 1, Tar: 1, Do: TaskState.Done });

function tell({ place, end, event }: Adventure, push: Push): void {
  push('S2C_NGangProbe', { Do: 1, ProbePos: place, ProbeOver: end });
  if (event > 0) push('S2C_NGangProbeUp', { ProbeId: event, ProbeTask: taskOf(event) });
}

export function answers(services: Services): Answers {
  return {
    C2S_GangProbeMarch(player, { Pos }, push) {
      const world = worldOf(services, player);
      const adventure = adventureOf(world, player);
      const isThere = adventure.place.X === Pos.X && adventure.place.Y === Pos.Y;
      if (!isThere || adventure.event > 0 || !hasFreeMarch(player) || player.user.GangId === 0)
        return { Ret: 0 };
      const { record } = setOut(world, player, { type: MarchType.Probe, at: adventure.place });
      const wait = setInterval(() => {
        if (record.Arrow === ArrowType.Go) return;
        clearInterval(wait);
        adventure.event = 1 + (adventure.seen % worldTables.GangProbe.length);
        tell(adventure, push);
        services.players.save();
      }, 1000);
      wait.unref();
      return { Ret: 1 };
    },

    C2S_GangProbeEnd(player, { ProbeId }, push) {
      const world = worldOf(services, player);
      const adventure = adventureOf(world, player);
      const row = worldTables.GangProbe.find(({ Id }) => Id === ProbeId);
      const isDue = row && adventure.event === ProbeId && adventure.seen < settings.Family.Probe.Limit;
      const { place: ProbePos, seen } = adventure;
      if (!isDue) return { Ret: 0, Award: [], ProbeId, ProbePos, ProbeNUm: seen };
      const Award = spoilsOf(row.Award);
      earn(player, Award, push);
      adventure.seen++;
      Object.assign(adventure, { event: 0, end: now() + DAY, place: freePlace(world, ProbePos) });
      push.after('S2C_NGangProbe', { Do: 1, ProbePos: adventure.place, ProbeOver: adventure.end });
      return { Ret: 1, Award, ProbeId: 0, ProbePos: adventure.place, ProbeNUm: adventure.seen };
    },

    /** Members hear of it as soon as they ask for what their alliance has. */
    C2S_GangHelpList(player, _, push) {
      const world = homeWorldOf(services, player);
      if (player.user.GangId > 0) tell(adventureOf(world, player), push);
      return { Ret: 1, HelpMap: helpsFor(world, player) };
    },
  };
}
