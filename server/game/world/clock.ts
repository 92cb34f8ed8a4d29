// What time brings to a world: armies arrive and come home, emptied fields bear again.
import { ArrowType, MarchType } from '#protocol/records/world';
import { now } from '../players';
import { arrive, leave } from './arrivals';
import { endCaptivities } from './captives';
import { finish } from './marches';
import { goOn } from './rallies';
import type { World } from './World';
import { mendWalls } from './walls';

/** Answers the world, as it is by now. */
export function advance(world: World): World {
  world.growBack();
  endCaptivities(world);
  mendWalls(world);
  const due = [...world.marches.values()].filter(({ record }) => record.ETime > 0 && record.ETime <= now());
  for (const march of due) {
    const { ETime, Arrow, Type } = march.record;
    // Who leads a rally has taken it along.
    if (ETime === 0 || ETime > now()) continue;
    if (Arrow === ArrowType.Return) finish(world, march);
    else if (Type === MarchType.Muster) goOn(world, march);
    else if (Arrow === ArrowType.Stop) leave(world, march);
    else arrive(world, march);
  }
  if (due.some(({ player }) => player)) world.save();
  return world;
}
