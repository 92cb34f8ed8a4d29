// The whole stand-in game server with several rulers in one process, for tests in which they meet. `tools/joined.ts` gives
// one of them a client.
import type { GameReplies, GameRequests } from '#protocol/catalogue';
import { ArmType } from '#protocol/records/battle';
import type { SquareObj } from '#protocol/records/city';
import { troopRow } from '../../content/city/troops';
import { pass } from '../clock';
import type { Accounts } from '../login/accounts';
import type { ReplyTo } from './answers';
import { SETTLED } from './beginnings';
import { secondsToMidnight } from './day';
import { findFeatures } from './features/index';
import { mailsOf } from './features/mail';
import { now, openPlayers, type Player } from './players';
import { runGame } from './runGame';
import { worldBy } from './world/World';

/** What `drill` gives. */
const SOLDIER = troopRow(ArmType.Infantry, 8);
export const army = (Num: number) => ({ Plan: [{ CId: SOLDIER, Num, Hp: 0 }], GodId: 0 });

type Message = [name: keyof GameReplies, message: object];

/** `hear`: whatever reaches a ruler, as it comes. */
export async function openLeague(hear: (player: Player, ...message: Message) => void = () => {}) {
  const features = await findFeatures();
  const players = openPlayers(null, features);
  const noAccounts = { find: () => undefined } as unknown as Accounts;
  const { services, online, answer, newDay } = runGame(players, noAccounts, features);
  const heard = new Map<Player, Message[]>();

  function ask<Name extends keyof GameRequests>(player: Player, name: Name, request: GameRequests[Name]) {
    return answer(player, name, structuredClone(request)) as ReplyTo<Name>;
  }

  /** In steps of some seconds; a midnight between them is one. */
  function wait(seconds: number, step = 1): void {
    for (let left = seconds; left > 0; left -= step) {
      const passing = Math.min(step, left);
      const isMidnight = passing >= secondsToMidnight(now());
      pass(passing);
      if (isMidnight) newDay();
    }
  }

  return {
    services,
    ask,
    wait,
    /** Until a second of a span that comes again and again. */
    until: (span: number, second: number, step = 1): void =>
      wait((second - (now() % span) + span) % span, step),

    /** His line is there; his client hasn't asked for anything yet. */
    connect(account: number, world: number, name = `Ruler${account}`): Player {
      const player = players.enter(account, world, SETTLED);
      player.user.Name ||= name;
      online.set(player, {
        send(...[reply, message]) {
          const sent: Message = [reply, structuredClone(message) as object];
          heard.set(player, [...(heard.get(player) ?? []), sent]);
          hear(player, ...sent);
        },
      });
      return player;
    },
    enter(account: number, world: number, name?: string): Player {
      const player = this.connect(account, world, name);
      ask(player, 'C2S_JoinGame', {});
      return player;
    },
    leave(player: Player): void {
      online.delete(player);
      player.lastSeen = now();
    },

    /** Old enough for everything, rich, and with soldiers. */
    drill({ user }: Player, Standby: number): void {
      user.MainCity.Square = { [SOLDIER]: { CId: SOLDIER, Standby, SetOut: 0, Hurt: 0 } as SquareObj };
      user.Attr.MarchQueue = 5;
      Object.assign(user, { IdentityLv: 20, MainLv: 7 });
      Object.assign(user.Tokens, { 0: 1e7, 1: 1e6, 2: 1e6, 16: 1e5 });
    },
    found: (leader: Player, Name: string, Code: string) =>
      ask(leader, 'C2S_CreateGang', { Name, Code, Flag: 1, Color: 1, Sets: [0, 1, 0], Cost: [] } as never),
    join: (player: Player, leader: Player) =>
      ask(player, 'C2S_GangApply', { GangId: leader.user.GangId } as never),

    /** What he was sent by this name, the oldest first. */
    news: <Name extends keyof GameReplies>(player: Player, wanted: Name) =>
      (heard.get(player) ?? []).flatMap(([name, message]) =>
        name === wanted ? [message as GameReplies[Name]] : [],
      ),
    /** Titles of his letters. */
    letters: (player: Player): string[] => Object.values(mailsOf(player)).map(({ title }) => title.Title),
    forgetNews: (): void => heard.clear(),
    world: (id: number) => worldBy(services, id),
  };
}
