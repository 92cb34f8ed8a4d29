// The dragon's visit: what a player is told of it, and his armies' way there.
import type { GameReplies } from '#protocol/catalogue';
import { ArmType } from '#protocol/records/battle';
import { MapObjType, MarchType } from '#protocol/records/world';
import settings from '../../../content/settings/limits/worldBoss.json' with { type: 'json' };
import type { Answers } from '../answers';
import type { Player } from '../players';
import { ARRIVALS } from '../world/arrivals';
import { advance } from '../world/clock';
import { depart, MARCHES } from '../world/departures';
import { deedsIn, hurt, nextOf, visitOf } from '../world/dragon';
import { type World, worldOf, worldsOf } from '../world/World';
import type { Services } from './index';

const SECOND = 1000;

MARCHES[MapObjType.DragonComing] = MarchType.DragonComing;
ARRIVALS[MapObjType.DragonComing] = hurt;

export function answers(services: Services): Answers {
  setInterval(() => {
    for (const world of worldsOf(services).values()) visitOf(world);
  }, SECOND).unref();

  const worldFor = (player: Player): World => {
    const world = worldOf(services, player);
    advance(world);
    return world;
  };

  const stateFor = (player: Player): GameReplies['S2C_DragonComingShowInfo'] => {
    const visit = visitOf(worldFor(player));
    const none = { SeedArm: ArmType.Long, Monster: {}, AttLogs: [], UserInfo: { Score: 0 } };
    if (!visit) return { Ret: 1, StartTime: 0, EndTime: 0, MonType: 0, ComeTime: 0, Po: 0, ...none };
    const { damage, attacks } = deedsIn(visit, player);
    return {
      ...{ Ret: 1, StartTime: visit.start, EndTime: visit.end, Po: visit.step, ...nextOf(visit) },
      ...{ SeedArm: ArmType.Long, Monster: visit.beasts, AttLogs: visit.log },
      UserInfo: { Score: damage, MarchesLog: Object.fromEntries(attacks.map((id) => [id, 1])) },
    };
  };

  return {
    C2S_DragonComingShowInfo: stateFor,

    C2S_WMDragonComing(player, { Pos, Info }, push) {
      const world = worldFor(player);
      const visit = visitOf(world);
      if (!visit?.beasts[world.at(Pos)?.Id ?? '']) return { Ret: 0 };
      const { attacks } = deedsIn(visit, player);
      const hasAttacks = attacks.length < settings.DragonComing.AttNum;
      const march = hasAttacks && depart(world, player, Pos, Info, push);
      if (!march) return { Ret: 0 };
      attacks.push(march.Id);
      push.after('S2C_DragonComingShowInfo', stateFor(player));
      return { Ret: 1 };
    },
  };
}
