// Who belongs to an alliance: players, and rulers who live in its world.
import {
  type GangDataBase,
  type GangMember,
  type GangMemberBase,
  GangPosition,
} from '#protocol/records/alliance';
import { MapObjType, type WorldMapGang } from '#protocol/records/world';
import { kept, type Player } from '../players';
import type { World } from './World';

const MOST_MEMBERS = 50;

export interface Member {
  Id: number;
  Name: string;
  Level: number;
  Head: string;
  Power: number;
  Position: GangPosition;
}

/** A player is a deputy unless his alliance has given him another post. */
export const postOf = (player: Player) =>
  kept(player, 'alliancePost', () => ({ position: GangPosition.Elders as GangPosition }));

/** Leader and deputies place buildings and take them down. */
export const isOfficer = (player: Player): boolean =>
  player.user.GangId > 0 && postOf(player).position >= GangPosition.Elders;

export const isLeader = (player: Player): boolean =>
  player.user.GangId > 0 && postOf(player).position === GangPosition.Owner;

export const alliesOf = (world: World, id: number): Player[] =>
  id > 0 ? world.players.filter(({ user }) => user.GangId === id) : [];

/** The leader first. Without one among the players, the strongest of the other rulers leads. */
export function membersOf(world: World, id: number): Member[] {
  const players = alliesOf(world, id).map((player): Member => {
    const { UserID, Name, IdentityLv, Head, Power } = player.user;
    return {
      ...{ Id: UserID, Name, Level: IdentityLv, Head, Power: Power.Sum },
      Position: postOf(player).position,
    };
  });
  const hasLeader = players.some(({ Position }) => Position === GangPosition.Owner);
  const rulers = world.land
    .all()
    .filter(({ Type, Gang }) => Type === MapObjType.Player && Gang?.Id === id)
    .sort((a, b) => (b.Power ?? 0) - (a.Power ?? 0))
    .map(({ UId = 0, Name = '', Lv = 1, Head = '', Power = 0 }, place): Member => {
      const leads = place === 0 && !hasLeader;
      return {
        ...{ Id: UId, Name, Level: Lv, Head, Power },
        Position: leads ? GangPosition.Owner : GangPosition.People,
      };
    });
  return [...players, ...rulers].sort((a, b) => b.Position - a.Position).slice(0, MOST_MEMBERS);
}

/** How many have each post. */
export function postsOf(members: readonly Member[]): Record<number, number> {
  const counts: Record<number, number> = {};
  for (const { Position } of members) counts[Position] = (counts[Position] ?? 0) + 1;
  return counts;
}

export const asSeen = ({ Id, Name, Level, Head, Power, Position }: Member): GangMember => ({
  ...{ MemberId: Id, MemberName: Name, MemberLevel: Level, HeadId: Head, Power, Position },
  ...{ VipLevel: 0, Sex: 0, OffLine: 0, CWCId: 0 },
});

export function baseOf(gang: WorldMapGang, members: readonly Member[]): GangDataBase {
  const { Id, Name, Code, Flag, Color } = gang;
  const leader = members.find(({ Position }) => Position === GangPosition.Owner);
  return {
    ...{ GangId: Id, Name, Code, Flag, Color, OwerName: leader?.Name ?? '' },
    ...{ Notice: '', Liveness: 0, Count: members.length, Limit: MOST_MEMBERS },
  };
}

export const ownMembership = (player: Player): GangMemberBase => ({
  ...{ MemberId: player.user.UserID, Position: postOf(player).position },
  ...{ HuntingDayPoint: 0, HuntingDayFood: 0, MemberGiftBox: 0 },
});
