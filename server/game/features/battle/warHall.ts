// Saved teams, who defends the city, allies who help with it, and who may join the player's rallies.
import type { Point } from '#protocol/common';
import type { SetTeam } from '#protocol/records/battle';
import { restTables } from '../../../../content/rules/rest';
import type { Answers } from '../../answers';
import type { Player } from '../../players';
import { dismiss, helpersFor, helpersLog, reinforce, roomAt, soldiersAt } from '../../world/reinforcements';
import { worldOf } from '../../world/World';
import type { Services } from '../index';

/**
 * Makes the list on first use and keeps it on the user, so writing to the result saves the team.
 */
const teamsOf = ({ user }: Player): NonNullable<SetTeam['Arr']> => (user.SetTeam.Arr ??= []);

/** A place for a team opens with the city's level and VIP. */
function isOpen({ user }: Player, place: number): boolean {
  // A place beyond the table has no row and stays closed; otherwise both the city's level and VIP
  // must suffice.
  const row = restTables.SetTeam[place];
  return row !== undefined && user.MainLv >= row.MainLv && user.Vip >= row.Vip;
}

/**
 * A player without an object on the map counts as living at 0, 0.
 */
const homeOf = ({ user }: Player): Point => user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };

/**
 * The world is looked up for each request from the player who asks, hence the services passed in
 * here.
 */
export const answers = (services: Services): Answers => ({
  C2S_SetTeam(player, { Idx, Obj }) {
    if (!isOpen(player, Idx)) return { Ret: 0, Idx, Obj };
    // Written by place, so the list may have gaps; renaming therefore checks that a team is there.
    teamsOf(player)[Idx] = Obj;
    return { Ret: 1, Idx, Obj };
  },

  C2S_SetTeamRename(player, { Idx, Name }) {
    const team = teamsOf(player)[Idx];
    if (team) team.Name = Name.trim();
    // Answers with the name as stored, already trimmed, and not as it was sent.
    return { Ret: team ? 1 : 0, Idx, Name: team?.Name ?? '' };
  },

  C2S_MusterSet({ user }, { Flag }) {
    user.MusterSet = { Flag };
    return { Ret: 1, Flag };
  },

  C2S_WarHallPlan({ user }, { Info }) {
    user.WarHall.Info = Info;
    return { Ret: 1, Info };
  },

  C2S_WarHallGod({ user }, { GodIds }) {
    user.WarHall.GodIds = GodIds;
    return { Ret: 1, GodIds };
  },

  C2S_WarHallGo: (player, { Pos, Info }, push) => ({
    Ret: reinforce(worldOf(services, player), player, Pos, Info, push) ? 1 : 0,
  }),
  // Both numbers are for the same point: the soldiers who are there and the room for them.
  C2S_WarHallGoNum: (player, { Pos }) => ({
    Ret: 1,
    Num: soldiersAt(worldOf(services, player), Pos),
    MNum: roomAt(worldOf(services, player), Pos),
  }),
  // A helper holds more than the client needs; only its march record goes out.
  C2S_WarHallGoList: (player) => ({
    Ret: 1,
    List: helpersFor(worldOf(services, player), homeOf(player)).map(({ record }) => record),
  }),
  /** The host sends somebody home. */
  C2S_WarHallReturn(player, { Id }) {
    const world = worldOf(services, player);
    // Searched only among the helpers at the player's own home, so the id of a march that stands
    // with another host finds nothing and is refused.
    const helper = helpersFor(world, homeOf(player)).find(({ record }) => record.Id === Id);
    if (!helper) return { Ret: 0 };
    dismiss(world, helper);
    return { Ret: 1, March: helper.record };
  },
  C2S_WarHallGoRecord: (player) => ({ Ret: 1, Records: helpersLog(player) }),
});
