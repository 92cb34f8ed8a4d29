// Saved teams, who defends the city, and who may join the player's rallies.
import type { SetTeam } from '#protocol/records/battle';
import { restTables } from '../../../content/rules/rest';
import type { Answers } from '../answers';
import type { Player } from '../players';

const teamsOf = ({ user }: Player): NonNullable<SetTeam['Arr']> => (user.SetTeam.Arr ??= []);

/** A place for a team opens with the city's level and VIP. */
function isOpen({ user }: Player, place: number): boolean {
  const row = restTables.SetTeam[place];
  return row !== undefined && user.MainLv >= row.MainLv && user.Vip >= row.Vip;
}

export const answers: Answers = {
  C2S_SetTeam(player, { Idx, Obj }) {
    if (!isOpen(player, Idx)) return { Ret: 0, Idx, Obj };
    teamsOf(player)[Idx] = Obj;
    return { Ret: 1, Idx, Obj };
  },

  C2S_SetTeamRename(player, { Idx, Name }) {
    const team = teamsOf(player)[Idx];
    if (team) team.Name = Name.trim();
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

  // Allies help each other: nobody has sent troops yet.
  C2S_WarHallGoList: () => ({ Ret: 1, List: [] }),
  C2S_WarHallGoNum: () => ({ Ret: 1, Num: 0, MNum: 5000 }),
  C2S_WarHallGoRecord: () => ({ Ret: 1, Records: [] }),
};
