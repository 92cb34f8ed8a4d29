// The way into a world: the player's record, a name for the role, joining.
import { S2C_Create } from '#protocol/game/entry';
import type { Answers, Send } from '../../answers';
import { releaseHealed, watchHealing } from '../../city/healing';
import { finishResearch, watchResearch } from '../../city/research';
import { isPlain } from '../../names';
import { now, type Player, type Players } from '../../players';
import { tables } from '../../tables';
import { sexOf } from '../../world/portraits';
import { settle } from '../../world/settling';
import { worldOf } from '../../world/World';
import { enterWeek } from '../activities/calendar';
import { recall } from '../chat';
import type { Services } from '../index';

const LONGEST_NAME = 30;

export const answers = (services: Services): Answers => ({
  C2S_Create(player, { Name, Head, Pos }, push) {
    const { players } = services;
    // Spaces around the name count neither towards its length nor as a difference from names in
    // use, and aren't stored.
    const name = Name.trim();
    const Err = checkName(players, name, player.world);
    // Nothing of the player has been changed up to here, so he can simply try another name.
    if (Err !== S2C_Create.OK) return { Err };
    nameRole(player, name);
    Object.assign(player.user, { Head, Pos, Sex: sexOf(Head) });
    // Without an object on the world map this writes to a throwaway one and has no effect.
    Object.assign(player.user.WorldMap.Obj ?? {}, { Head });
    settle(worldOf(services, player), player);
    welcome(player, players, push.after);
    return { Err };
  },

  C2S_LoadTime: () => undefined,
  C2S_JoinGame(player, _, push) {
    // A player who is abroad is not settled here. For others the map is sent only if settle
    // reports a change.
    const hasMoved = player.abroad === undefined && settle(worldOf(services, player), player);
    if (hasMoved) push.after('S2C_WorldMap', { WorldMap: player.user.WorldMap });
    recall(services, player, push);
    return {};
  },
});

/** Whether a role may have this name. */
export function checkName(players: Players, name: string, world: number): S2C_Create {
  // The form is checked before the name is looked up, so an unfit name is reported as invalid even
  // if it's taken. Exactly 30 characters still pass.
  if (name.length > LONGEST_NAME || !isPlain(name)) return S2C_Create.NameInvalid;
  return players.isNameTaken(name, world) ? S2C_Create.Have : S2C_Create.OK;
}

/**
 * The name is held twice, in the record and on the world map's object; changing one alone would
 * let them differ.
 */
export function nameRole({ user }: Player, name: string): void {
  user.Name = name;
  if (user.WorldMap.Obj) user.WorldMap.Obj.Name = name;
}

/**
 * Gives a player a long name and huge numbers. Each token's amount ends differently, type 2 having
 * 9,876,543,212, so that they can be told apart.
 */
export function enrich(player: Player): void {
  nameRole(player, 'Bartholomew of Wintermoonshire');
  player.user.Tokens = player.user.Tokens.map((_, type) => 9_876_543_210 + type);
  Object.assign(player.user.Power, { Sum: 98_765_432_109, MaxSum: 98_765_432_109 });
}

const features = tables.FunOpen;

/** What is open from the first day on is no news. */
function knowFeatures({ user }: Player): void {
  // One flag is enough to show that this was done before. Whatever opens at later levels is
  // therefore not marked here.
  if (Object.keys(user.OpenFlag).length > 0) return;
  for (const { Id, PLevel, MLevel } of features)
    if (user.IdentityLv >= PLevel && user.MainLv >= MLevel) user.OpenFlag[Id] = 1;
}

/** What a player gets unasked on entering. */
export function welcome(player: Player, players: Players, send: Send): void {
  // These steps and enterWeek come before S2C_User is sent, so that what they change in the record
  // goes out with it.
  knowFeatures(player);
  releaseHealed(player);
  finishResearch(player);
  const RunMap = enterWeek(player);
  send('S2C_User', { User: player.user, NowTime: now(), OpenTime: players.opened });
  send('S2C_ActivitySwitch', { RunMap });
  watchHealing(player, send);
  watchResearch(player, send);
}
