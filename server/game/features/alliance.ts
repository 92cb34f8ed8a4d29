// Alliances: who belongs to one, its buildings in the world, and the armies in them.
import type { ById, Point, Result } from '#protocol/common';
import {
  type GangDataBase,
  type GangMember,
  type GangMemberBase,
  GangPosition,
} from '#protocol/records/alliance';
import type { BattleInfo } from '#protocol/records/battle';
import {
  ArrowType,
  MapObjType,
  MarchType,
  type WorldMapData,
  type WorldMapGang,
} from '#protocol/records/world';
import type { Answers, Push } from '../answers';
import type { Player } from '../players';
import { allianceOf, type BuildingType, isBuilding, openAlliance, PARTS } from '../world/alliances';
import { leave } from '../world/arrivals';
import { armiesIn, tendBuildings } from '../world/buildings';
import { advance } from '../world/clock';
import { depart } from '../world/departures';
import { type World, worldOf, worldsOf } from '../world/World';
import type { Services } from './index';

/**
 * Answers what a player asks about alliances: who they are, who belongs to them, which buildings
 * they have, and which armies stand inside. Requests that touch the world get it from worldFor,
 * which advances it before anything is read. Buildings are matched to the player by alliance id in
 * isOwn, and both demolishing and recalling send armies off through leave. Apart from the
 * requests, a timer tends the buildings of every world once a second.
 */
const SECOND = 1000;
const DONE: Result = { Ret: 1 };
const REFUSED: Result = { Ret: 0 };
/**
 * Cuts the member list and is also shown as the alliance's Limit, so the shown Count cannot exceed
 * it.
 */
const MOST_MEMBERS = 50;

/** Everybody is a deputy of his: the leader is one of the world's other rulers. */
const RANK = GangPosition.Elders;

interface Member {
  Id: number;
  Name: string;
  Level: number;
  Head: string;
  Power: number;
  Position: GangPosition;
}

function membersOf(world: World, id: number): Member[] {
  const players = world.players
    .filter(({ user }) => user.GangId === id)
    .map(({ user }) => ({
      ...{ Id: user.UserID, Name: user.Name, Level: user.IdentityLv, Head: user.Head, Power: user.Power.Sum },
      Position: RANK,
    }));
  // The place is counted after filtering, so the first ruler of this alliance in the order of the
  // land is its owner and the others are ordinary people.
  const lords = world.land
    .all()
    .filter(({ Type, Gang }) => Type === MapObjType.Player && Gang?.Id === id)
    .map(({ UId = 0, Name = '', Lv = 1, Head = '', Power = 0 }, place) => ({
      ...{ Id: UId, Name, Level: Lv, Head, Power },
      Position: place === 0 ? GangPosition.Owner : GangPosition.People,
    }));
  // Players stand first, so the cut falls on the rulers: with 3 players and 60 rulers, 47 rulers
  // stay. With 50 players or more no ruler is left, and so no owner either.
  return [...players, ...lords].slice(0, MOST_MEMBERS);
}

const asSeen = ({ Id, Name, Level, Head, Power, Position }: Member): GangMember => ({
  ...{ MemberId: Id, MemberName: Name, MemberLevel: Level, HeadId: Head, Power, Position },
  ...{ VipLevel: 0, Sex: 0, OffLine: 0, CWCId: 0 },
});

function baseOf(gang: WorldMapGang, members: readonly Member[]): GangDataBase {
  const { Id, Name, Code, Flag, Color } = gang;
  // The owner is looked for in the list that was already cut; without one the name stays empty.
  const leader = members.find(({ Position }) => Position === GangPosition.Owner);
  return {
    ...{ GangId: Id, Name, Code, Flag, Color, OwerName: leader?.Name ?? '' },
    ...{ Notice: '', Liveness: 0, Count: members.length, Limit: MOST_MEMBERS },
  };
}

/**
 * Gives the same RANK that membersOf gives to players, so a player's own record agrees with the
 * member list.
 */
const ownMembership = ({ user }: Player): GangMemberBase => ({
  ...{ MemberId: user.UserID, Position: RANK },
  ...{ HuntingDayPoint: 0, HuntingDayFood: 0, MemberGiftBox: 0 },
});

/**
 * Lands, irons and bags are told by their type and only by id. A pagoda is recognised by the part
 * it carries in Gang, and that whole part is sent.
 */
function tellGone({ Id, Type, Gang }: WorldMapData, push: Push): void {
  if (Type === MapObjType.GangLand) push('S2C_GangLandD', { Id });
  if (Type === MapObjType.GangIron) push('S2C_GangIronD', { Id });
  if (Type === MapObjType.GangBag) push('S2C_GangBagD', { Id });
  if (Gang?.Pagoda) push('S2C_GangPagodaObjDel', { Obj: Gang.Pagoda });
}

export function answers(services: Services): Answers {
  // The worlds are asked for anew at each tick. unref keeps this timer from holding the process
  // open when nothing else is running.
  setInterval(() => {
    for (const world of worldsOf(services).values()) tendBuildings(world);
  }, SECOND).unref();

  // Advancing comes first, so that land and marches are not read as they stood at an earlier
  // request.
  const worldFor = (player: Player): World => {
    const world = worldOf(services, player);
    advance(world);
    return world;
  };

  // Zero means no alliance. Without the first check, a player with none would own any object whose
  // alliance id is 0 too.
  const isOwn = ({ user }: Player, { Gang }: WorldMapData): boolean =>
    user.GangId > 0 && Gang?.Id === user.GangId;

  /** The alliance's buildings of a kind, by id. */
  function buildings<Type extends BuildingType>(player: Player, type: Type) {
    const own = worldFor(player)
      .land.all()
      .filter((object) => object.Type === type && isOwn(player, object));
    // PARTS names the field of Gang that holds the details of this kind of building; only that
    // field is sent, not the whole map object.
    const part = PARTS[type];
    // The cast fits the list to whichever record type the reply asks for, so the compiler does not
    // check that PARTS matches the reply.
    return { List: Object.fromEntries(own.map(({ Id, Gang }) => [Id, Gang?.[part]])) as ById<never> };
  }

  /** Officers may; whoever stands in it goes home. */
  function demolish(player: Player, isIt: (object: WorldMapData) => boolean, push: Push): Result {
    const world = worldFor(player);
    const building = world.land.all().find((one) => isBuilding(one.Type) && isOwn(player, one) && isIt(one));
    if (!building) return REFUSED;
    // The armies are gathered while the building still stands in the world, and sent off only
    // after it is removed and the client is told.
    const inside = armiesIn(world, building);
    world.remove(building);
    tellGone(building, push);
    for (const march of inside) leave(world, march);
    return DONE;
  }

  // Fixes the kind of building and returns the handler for it. Kind and CId must both match, and
  // demolish takes the first match, so a request removes one building at most.
  const demolishRow =
    (type: BuildingType) =>
    (player: Player, { CId }: { CId: number }, push: Push): Result =>
      demolish(player, (one) => one.Type === type && one.CId === CId, push);

  // Builds a handler for one purpose of march; whatever depart refuses becomes a Ret of 0.
  const march =
    (purpose: MarchType) =>
    (player: Player, { Pos, Info }: { Pos: Point; Info: BattleInfo }, push: Push): Result =>
      depart(worldFor(player), player, Pos, Info, push, purpose) ? DONE : REFUSED;

  return {
    C2S_RandomGang({ user }) {
      const { Id, Name, Code } = openAlliance();
      // A player who already has an alliance gets Ret 0, though the details are filled in all the
      // same.
      return {
        Ret: user.GangId > 0 ? 0 : 1,
        GangId: Id,
        GangName: Name,
        GangCode: Code,
        OwnerHead: 'head_2',
      };
    },
    C2S_GangShow(player, { GangId }) {
      const gang = allianceOf(GangId);
      // Serves as the refusal and as the base of the good reply, where later keys replace Ret,
      // GangName and GangData; PosNum stays empty in both.
      const none = { Ret: 0, GangName: '', GangData: {} as never, PosNum: {}, GangId };
      if (!gang) return none;
      const members = membersOf(worldFor(player), GangId);
      const Power = members.reduce((sum, member) => sum + member.Power, 0);
      return {
        ...none,
        Ret: 1,
        GangName: gang.Name,
        GangData: { GangDataBase: baseOf(gang, members), Power },
      };
    },
    C2S_GangMemInfo: (player) => ({ Ret: player.user.GangId > 0 ? 1 : 0, MemberInfo: ownMembership(player) }),
    C2S_GangMemberList(player, { GangId }) {
      const members = membersOf(worldFor(player), GangId).map(asSeen);
      // Keyed by member id, so entries with the same id become one, and the last of them stays.
      return { Ret: 1, GangId, MemberMap: Object.fromEntries(members.map((one) => [one.MemberId, one])) };
    },

    C2S_GangLandInfo: (player) => ({ Ret: 1, GangLand: buildings(player, MapObjType.GangLand) }),
    C2S_GangIronInfo: (player) => ({ Ret: 1, GangIron: buildings(player, MapObjType.GangIron) }),
    C2S_GangBagInfo: (player) => ({ Ret: 1, GangBag: buildings(player, MapObjType.GangBag) }),
    C2S_GangPagodaInfo: (player) => ({ Ret: 1, GangPagoda: buildings(player, MapObjType.GangPagoda) }),

    C2S_GangLandDel: demolishRow(MapObjType.GangLand),
    C2S_GangIronDel: demolishRow(MapObjType.GangIron),
    C2S_GangBagDel: demolishRow(MapObjType.GangBag),
    // A pagoda is found by its position instead of a CId. The result of demolish is dropped; the
    // client learns of the removal from the push in tellGone.
    C2S_GangPagodaDel(player, { Pos }, push) {
      const isIt = (one: WorldMapData): boolean =>
        one.Type === MapObjType.GangPagoda && one.Pos.X === Pos.X && one.Pos.Y === Pos.Y;
      demolish(player, isIt, push);
      return undefined;
    },

    C2S_WMGangBuild: march(MarchType.GangBuild),
    C2S_WMGangIron: march(MarchType.GangIron),

    C2S_GangBuildMarchsInfo(player, { Pos }) {
      const world = worldFor(player);
      const building = world.at(Pos);
      // An empty building and a missing one both give an empty list; only Ret tells them apart.
      const inside = building ? armiesIn(world, building) : [];
      return { Ret: building ? 1 : 0, Marchs: inside.map(({ record }) => record) };
    },
    /** An officer sends a member's army home. */
    C2S_WMGangBuildRecall(player, { Id }) {
      const world = worldFor(player);
      const army = world.marches.get(Id);
      // Only an army that has stopped can be recalled; one still on its way is refused. The check
      // for 0 below is needed because two players without an alliance would otherwise count as
      // allies.
      const isAllys = army?.record.Arrow === ArrowType.Stop && army.record.GangId === player.user.GangId;
      if (!army || !isAllys || player.user.GangId === 0) return REFUSED;
      leave(world, army);
      return DONE;
    },
  };
}
