// The way into a world: the player's record, a name for the role, joining.
import { S2C_Create } from '#protocol/game/entry';
import type { Answers, Send } from '../answers';
import { releaseHealed, watchHealing } from '../city/healing';
import { now, type Player, type Players } from '../players';
import type { Services } from './index';

const LONGEST_NAME = 30;

export const answers = ({ players }: Services): Answers => ({
  C2S_Create(player, { Name, Head, Pos }, push) {
    // Trimmed before the checks, so a name of blanks is refused as empty and the stored name is
    // the one that was compared.
    const name = Name.trim();
    if (!name || name.length > LONGEST_NAME || /[[\]<>{}]/.test(name)) return { Err: S2C_Create.NameInvalid };
    if (players.isNameTaken(name, player.world)) return { Err: S2C_Create.Have };
    Object.assign(player.user, { Name: name, Head, Pos });
    // The map object carries its own copy of name and head, which has to follow. Without an object
    // the values land in a throwaway one.
    Object.assign(player.user.WorldMap.Obj ?? {}, { Name: name, Head });
    welcome(player, players, push.after);
    return { Err: S2C_Create.OK };
  },

  C2S_LoadTime: () => undefined,
  C2S_JoinGame: () => ({}),
});

/** What a player gets unasked on entering. */
export function welcome(player: Player, players: Players, send: Send): void {
  // Comes before the record is sent, so that the client is handed the state after the release.
  releaseHealed(player);
  send('S2C_User', { User: player.user, NowTime: now(), OpenTime: players.opened });
  send('S2C_ActivitySwitch', { RunMap: {} });
  watchHealing(player, send);
}
