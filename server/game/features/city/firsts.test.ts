/*
 * Plays one ruler through joining, gaining units and joining again, and checks which gains are
 * told to the client. The board is changed directly, so each change is noticed only at the next
 * request, when the feature compares what he has with what it has seen.
 */
import { expect, test } from 'vitest';
import { ArmType } from '#protocol/records/battle';
import { BuildType } from '#protocol/records/city';
import { MapObjType } from '#protocol/records/world';
import { troopRow } from '../../../../content/city/troops';
import { addUnit, unitsOf } from '../../city/board';
import { playWith } from '../../testing';
import * as city from './city';
import * as firsts from './firsts';

test('the first soldiers of a kind and the first building of a type are told of once, what he comes with never', () => {
  const { player, did, pushed } = playWith([city, firsts]);
  const join = () => did('C2S_JoinGame', {}, { Ret: 1 });
  const horseman = () =>
    addUnit(player, { Type: MapObjType.Arm, CId: troopRow(ArmType.Cavalry, 1), Pos: { X: 0, Y: 0 } });
  did('C2S_SDKTicket', {}, {});
  join();
  expect(pushed).toEqual([]);
  // A ruin has State 1. Setting it to 0 makes it count as a building without going through a
  // repair.
  const ruin = Object.values(unitsOf(player)).find(({ State }) => State === 1);
  Object.assign(ruin ?? {}, { State: 0 });
  horseman();
  did('C2S_MCRepair', {}, { Ret: 1 });
  expect(pushed.splice(0)).toEqual([
    ['S2C_NewBuildTypeGet', { Type: BuildType.Harvester }],
    ['S2C_NewArmGet', { CId: troopRow(ArmType.Cavalry, 1) }],
  ]);
  horseman();
  did('C2S_MCRepair', {}, { Ret: 1 });
  // A new kind that is already there when he joins is noted without a push.
  addUnit(player, { Type: MapObjType.Arm, CId: troopRow(ArmType.Long, 1), Pos: { X: 0, Y: 0 } });
  join();
  expect(pushed).toEqual([]);
});
