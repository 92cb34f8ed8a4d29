// How the fights of alliances have ended: each side's members look back at them.
import type { GangMusterRecord } from '#protocol/records/alliance';
import { MapObjType, type WorldMapData } from '#protocol/records/world';
import { kept } from '../../players';
import type { March, World } from '../World';

/**
 * A fight is noted twice, once in each side's list, and in its own list a side stands in the S
 * fields. The lists are kept with the world, newest last; a 31st fight pushes out the oldest.
 */
const KEPT = 30;

export const fightsOf = (world: World, alliance: number): GangMusterRecord[] =>
  kept(world, `fights${alliance}`, (): GangMusterRecord[] => []);

function note(world: World, alliance: number, record: GangMusterRecord): void {
  // A side without an alliance comes with 0 and gets no list.
  if (alliance <= 0) return;
  const fights = fightsOf(world, alliance);
  fights.push(record);
  if (fights.length > KEPT) fights.shift();
}

export function noteFight(world: World, { record }: March, target: WorldMapData, wins: boolean): void {
  const attacker = { head: record.UHead, tag: record.GangCode, name: record.UName };
  const defender = { head: target.Head ?? '', tag: target.Gang?.Code ?? '', name: target.Name ?? '' };
  const { Type, CId } = target;
  note(world, record.GangId, {
    Type,
    CId,
    SHead: attacker.head,
    SGang: attacker.tag,
    SName: attacker.name,
    THead: defender.head,
    TGang: defender.tag,
    TName: defender.name,
    Win: wins,
  });
  // Seen from the defender, so sides and result are swapped; what he met was a player, hence Type
  // and CId. A target without a Name goes by its alliance's.
  note(world, target.Gang?.Id ?? 0, {
    Type: MapObjType.Player,
    CId: 0,
    SHead: defender.head,
    SGang: defender.tag,
    SName: defender.name || (target.Gang?.Name ?? ''),
    THead: attacker.head,
    TGang: attacker.tag,
    TName: attacker.name,
    Win: !wins,
  });
}
