// Other rulers send armies out, too: around whoever looks at the world, some are always on their way.
import { randomUUID } from 'node:crypto';
import type { Point } from '#protocol/common';
import { ArrowType, MapObjType, MarchType, type WorldMapData } from '#protocol/records/world';
import { anyOf } from '../chance';
import { now } from '../players';
import type { March, World } from './World';
import { distance, secondsFor } from './ways';

/** Armies of other rulers in sight, and how far they go. */
const AROUND = 5;
const FAR = 14;
/** They take their time. */
const LEISURE = 3;

const MARCHES: Partial<Record<MapObjType, MarchType>> = {
  [MapObjType.Monster]: MarchType.Monster,
  [MapObjType.Resource]: MarchType.Collection,
  [MapObjType.Player]: MarchType.Player,
};

function send(world: World, lord: WorldMapData, target: WorldMapData, type: MarchType): void {
  const { UId = 0, Name = '', Head = '', Lv = 1, Pos, Gang } = lord;
  const Sec = secondsFor(Pos, target.Pos) * LEISURE;
  // Some are well on their way already.
  const STime = now() - Math.floor(Math.random() * Sec * 0.5);
  const march: March = {
    player: null,
    record: {
      Id: randomUUID(),
      Type: type,
      Arrow: ArrowType.Go,
      Sta: Pos,
      End: target.Pos,
      STime,
      ETime: STime + Sec,
      Sec,
      UId,
      UName: Name,
      UHead: Head,
      ULv: Lv,
      GangId: Gang?.Id ?? 0,
      GangCode: Gang?.Code ?? '',
      EndUId: 0,
      EndGangId: 0,
      TType: target.Type,
      TCId: target.CId,
      Tiles: 1,
    },
  };
  world.marches.set(march.record.Id, march);
}

export function roam(world: World, place: Point): void {
  const out = [...world.marches.values()].filter(({ player }) => !player);
  let missing = AROUND - out.filter(({ record }) => distance(record.Sta, place) < FAR).length;
  if (missing <= 0) return;
  const near = world.around(place);
  for (const lord of near) {
    if (missing <= 0) return;
    const isHome = !out.some(({ record }) => record.UId === lord.UId);
    if (lord.Type !== MapObjType.Player || world.ownerOf(lord) || !isHome) continue;
    const isTarget = (one: WorldMapData): boolean =>
      one !== lord && world.land.raided.includes(one.Type) && !world.ownerOf(one);
    const targets = near.filter((one) => isTarget(one) && distance(one.Pos, lord.Pos) < FAR);
    const target = anyOf(targets);
    const type = target && MARCHES[target.Type];
    if (!target || !type) continue;
    send(world, lord, target, type);
    missing--;
  }
}
