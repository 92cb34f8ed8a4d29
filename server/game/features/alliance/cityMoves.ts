// Invitations to move the city to the alliance: an officer's, and the one free move of a new member.
import type { Point } from '#protocol/common';
import { MapObjType } from '#protocol/records/world';
import type { Answers } from '../../answers';
import { alliesIn, isOfficer } from '../../world/alliances/members';
import { sizeAt } from '../../world/footprints';
import { canMove, moveCity } from '../../world/relocation';
import { homeWorldOf, type World } from '../../world/World';
import type { Services } from '../index';

const CITY = { Type: MapObjType.Player, CId: 0 };
/** Tiles that it wants free around it: what stands right beside it would cover it. */
const ROOMY = 16;

/** Its land; before it has any, the city of one of its players. */
function seatOf(world: World, alliance: number): Point | undefined {
  const land = world.land
    .all()
    .find(({ Type, Gang }) => Type === MapObjType.GangLand && alliance > 0 && Gang?.Id === alliance);
  return land?.Pos ?? alliesIn(world, alliance)[0]?.user.WorldMap.Obj?.Pos;
}

export const answers = (services: Services): Answers => ({
  C2S_WMMoveCityReq(player, { UId, Pos }) {
    const world = homeWorldOf(services, player);
    const { Name, Head, GangId } = player.user;
    const member = alliesIn(world, GangId).find(({ user }) => user.UserID === UId);
    if (!member || !isOfficer(player) || !canMove(world, member, Pos)) return { Ret: 0 };
    member.user.GangInfo.MoveCity = { Name, Head, Pos };
    world.push(member)('S2C_WMMoveCityReqInfo', { Name, Head, Pos });
    return { Ret: 1 };
  },
  C2S_WMMoveCityNo({ user }) {
    user.GangInfo.MoveCity = null;
    return { Ret: 1 };
  },

  C2S_GangMoveCityOneFlag({ user }, { Flag }) {
    user.GangInfo.MoveCityOneFlag = Flag;
    return { Ret: 1, MoveCityOneFlag: Flag };
  },
  C2S_GangMoveCityOne(player, _, push) {
    const world = homeWorldOf(services, player);
    const { GangInfo, GangId, WorldMap } = player.user;
    const home = WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };
    const seat = seatOf(world, GangId);
    const Pos = seat && (world.roomNear(seat, ROOMY) ?? world.roomNear(seat, sizeAt(CITY)));
    if (player.abroad !== undefined || GangInfo.MoveCityOne || !Pos || !canMove(world, player, Pos))
      return { Ret: 0, MoveCityOne: GangInfo.MoveCityOne, Pos: home };
    GangInfo.MoveCityOne = 1;
    moveCity(world, player, Pos, push);
    return { Ret: 1, MoveCityOne: 1, Pos };
  },
});
