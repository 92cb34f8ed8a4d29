// Who belongs to an alliance: players, and rulers who live in its world.

import type { Time } from '#protocol/common';
import {
  type GangDataBase,
  type GangMember,
  type GangMemberBase,
  GangPosition,
} from '#protocol/records/alliance';
import { MapObjType, type WorldMapData } from '#protocol/records/world';
import settings from '../../../../content/settings/limits/alliance.json' with { type: 'json' };
import { kept, now, type Player, whereIs } from '../../players';
import { sexOf } from '../portraits';
import type { World } from '../World';
import { type Alliance, allianceOf, zealOf } from './allianceBook';
import { bookOf } from './memberBook';

export const MOST_MEMBERS = 50;

export interface Member {
  Id: number;
  Name: string;
  Level: number;
  Head: string;
  Power: number;
  Position: GangPosition;
  Vip: number;
  Sex: number;
  /** Seconds since he was last here; 0 while he is. */
  away: number;
  /** Row of the war between servers in which he fights. */
  war?: number;
}

// ---- posts -------------------------------------------------------------------------------------------------------

interface Post {
  position: GangPosition;
  /** When the alliance took him in; of earlier members it isn't known. */
  since?: Time;
}

/** A player is a deputy unless his alliance has given him another post. */
export const postOf = (player: Player): Post =>
  kept(player, 'alliancePost', (): Post => ({ position: GangPosition.Elders }));

const hasPost = (player: Player, least: GangPosition): boolean =>
  player.user.GangId > 0 && postOf(player).position >= least;

/** Leader and deputies place buildings and take them down. */
export const isOfficer = (player: Player): boolean => hasPost(player, GangPosition.Elders);
export const isLeader = (player: Player): boolean => hasPost(player, GangPosition.Owner);

export const isPost = (post: number): boolean => settings.Family.PosNum.some(([id]) => id === post);

/** How many may have it; -1 is any number. */
export const mostIn = (post: GangPosition): number =>
  settings.Family.PosNum.find(([id]) => id === post)?.[1] ?? -1;

export function postsOf(members: readonly Member[]): Record<number, number> {
  const counts: Record<number, number> = {};
  for (const { Position } of members) counts[Position] = (counts[Position] ?? 0) + 1;
  return counts;
}

// ---- members -----------------------------------------------------------------------------------------------------

/** Also those who fight elsewhere just now. */
export const alliesOf = (world: World, id: number): Player[] =>
  id > 0 ? world.people.filter(({ user }) => user.GangId === id) : [];

/** Those whose cities stand there now, for what happens on its map. */
export const alliesIn = (world: World, id: number): Player[] =>
  alliesOf(world, id).filter((ally) => whereIs(ally) === world.id);

/** Rulers whom nobody plays. */
export const rulersOf = (world: World, id: number): WorldMapData[] =>
  world.land.all().filter(({ Type, Gang }) => Type === MapObjType.Player && id > 0 && Gang?.Id === id);

/** Rulers come for a while, then go: seconds since one was last here. */
const HOUR = 3600;
const STAYS = 0.4;
function awayFor(id: number): number {
  const round = HOUR * (1 + (id % 7) / 2);
  const since = (now() + id * 977) % round;
  return Math.max(0, Math.floor(since - round * STAYS));
}

/** The leader first. Without one among the players, the strongest of the other rulers leads. */
export function membersOf(world: World, id: number): Member[] {
  const posts = allianceOf(world, id)?.posts ?? {};
  const players = alliesOf(world, id).map((player): Member => {
    const { UserID, Name, IdentityLv, Head, Power, Vip, Sex } = player.user;
    return {
      Id: UserID,
      Name,
      Level: IdentityLv,
      Head,
      Power: Power.Sum,
      Vip,
      Sex,
      Position: postOf(player).position,
      away: world.isOnline(player) ? 0 : now() - player.lastSeen,
      war: player.user.CrossWarUser.CId,
    };
  });
  const rulers = rulersOf(world, id)
    .sort((a, b) => (b.Power ?? 0) - (a.Power ?? 0))
    .map(
      ({ UId = 0, Name = '', Lv = 1, Head = '', Power = 0 }): Member => ({
        Id: UId,
        Name,
        Level: Lv,
        Head,
        Power,
        Vip: 0,
        Sex: sexOf(Head),
        Position: posts[UId] ?? GangPosition.People,
        away: awayFor(UId),
      }),
    );
  const all = [...players, ...rulers];
  const [strongest] = rulers;
  if (strongest && !all.some(({ Position }) => Position === GangPosition.Owner))
    strongest.Position = GangPosition.Owner;
  return all.sort((a, b) => b.Position - a.Position);
}

export const asSeen = (member: Member): GangMember => ({
  MemberId: member.Id,
  MemberName: member.Name,
  MemberLevel: member.Level,
  HeadId: member.Head,
  Power: member.Power,
  Position: member.Position,
  VipLevel: member.Vip,
  Sex: member.Sex,
  OffLine: member.away,
  CWCId: member.war ?? 0,
});

export function baseOf(alliance: Alliance, members: readonly Member[]): GangDataBase {
  const leader = members.find(({ Position }) => Position === GangPosition.Owner);
  const { Id: GangId, Name, Code, Flag, Color, notice: Notice, sets: Sets, picture } = alliance;
  return {
    GangId,
    Name,
    Code,
    Flag,
    Color,
    OwerName: leader?.Name ?? '',
    Notice,
    Sets,
    Liveness: zealOf(alliance),
    Count: members.length,
    Limit: MOST_MEMBERS,
    ImageId: picture?.id ?? '',
  };
}

export const ownMembership = (player: Player): GangMemberBase => ({
  MemberId: player.user.UserID,
  Position: postOf(player).position,
  ...bookOf(player),
});
