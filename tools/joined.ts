// The client's stores and the whole stand-in server in one Node process: what a player is told after what he does or what
// happens to him, without a page. Tests call `useWindows()` and load `#login/LoginMgr` before.
import { vi } from 'vitest';
import '#data/index';
import '#map/data/CMapData';
import '#map/data/CSMapData';
import '#map/messages/MapMgr';
import '#ui/utils/UIUtils';
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { MessageCenter } from '#core/net/MessageCenter';
import { Net } from '#core/net/Net';
import { GameStart } from '#data/start/GameStart';
import { OverdueNews } from '#data/start/OverdueNews';
import { resetStores } from '#data/stores';
import { forgetTables, useTables } from '#data/testing';
import { stepFrame } from '#engine/index';
import type { GameRequests } from '#protocol/catalogue';
import { readLimits } from '../content/build/limits';
import { readTables } from '../content/build/tables';
import { asItComes } from '../server/asItComes';
import { secondsToMidnight } from '../server/game/day';
import { welcome } from '../server/game/features/account/entry';
import { openLeague } from '../server/game/league';
import { now, type Player } from '../server/game/players';

/** An answer may lead to the next question. */
const ROUNDS = 30;

type Question = [name: keyof GameRequests, request: object];

export async function joined() {
  forgetTables();
  useTables(readTables() as never);
  Global.it().setData(readLimits());
  vi.spyOn(console, 'warn').mockImplementation(() => {});

  let me: Player | undefined;
  const league = await openLeague((player, name, message) => {
    if (player === me) MessageCenter.it().dispatch(name, asItComes(name, message) as never);
  });
  const { services } = league;
  const asked: Question[] = [];
  vi.spyOn(Net, 'sendMsg').mockImplementation(
    ((...question: Question) => void asked.push(question)) as never,
  );
  Net.registerMsg();

  /** Until the client has no more questions. */
  function settle(): void {
    for (let i = 0; i < ROUNDS; i++) {
      for (const [name, request] of asked.splice(0)) if (me) league.ask(me, name, request as never);
      stepFrame();
    }
  }

  function heard<Reply>(reply: Reply): Reply {
    settle();
    return reply;
  }

  const ask = <Name extends keyof GameRequests>(player: Player, name: Name, request: GameRequests[Name]) =>
    heard(league.ask(player, name, request));

  const game = {
    ...league,
    settle,
    /** What any ruler does; the client hears what it's told of that. */
    ask,
    found: (...alliance: Parameters<typeof league.found>) => heard(league.found(...alliance)),
    join: (...members: Parameters<typeof league.join>) => heard(league.join(...members)),
    /** Whose client it is. */
    get me(): Player {
      if (!me) throw new Error('Nobody has entered.');
      return me;
    },
    /** What the player does. */
    play: <Name extends keyof GameRequests>(name: Name, request: GameRequests[Name]) =>
      ask(game.me, name, request),

    /** From now on it's this ruler's client, as after a login. Whoever had it before stays online. */
    show(player: Player): void {
      me = player;
      resetStores();
      welcome(player, services.players, services.pushTo(player));
      settle();
      ask(player, 'C2S_JoinGame', {});
      GameStart.it().prepareStores();
      GameStart.it().sendFirstQueries();
      ChannelMgr.it().countSubscribeRP();
      ChannelMgr.it().countWeiDuanRP();
      settle();
    },
    /** Logs a ruler in with the client. */
    login(account: number, world = 1): Player {
      const player = league.connect(account, world);
      game.show(player);
      return player;
    },

    wait(seconds: number, step = 1): void {
      for (let left = seconds; left > 0; left -= step) {
        league.wait(Math.min(step, left), step);
        CGame.time.syncServerTime(now());
        OverdueNews.it().eachSecond();
        settle();
      }
    },
    /** Until a second of a span that comes again and again. */
    until: (span: number, second: number, step = 1): void =>
      game.wait((second - (now() % span) + span) % span, step),
    /** Into the next day. */
    sleep(): void {
      game.wait(secondsToMidnight(now()) + 1, 600);
      game.wait(2);
    },
  };
  return game;
}
