// The game hall: who may play today, what a finished game was worth, and who plays best. Games run on the player's
// device: the server believes only what could have been done in the time that has passed.
import { prize } from '#data/games/prize';
import type { Time } from '#protocol/common';
import type { CircusTroupeNode } from '#protocol/records/minigame';
import type { RankData } from '#protocol/records/player';
import { MiniGameType } from '#types/cdef/screens';
import { gameTables } from '../../../content/rules/games';
import settings from '../../../content/settings/limits/games.json' with { type: 'json' };
import type { Answers } from '../answers';
import { dayOf, secondsToMidnight } from '../day';
import type { Done } from '../deeds';
import { kept, now, type Player } from '../players';
import { earn, pairsOf, pay } from '../purse';
import { beginsAgain, noteReturn, type Startable } from '../startAgain';
import { homeWorldOf, type World } from '../world/World';
import type { Services } from './index';
import { reward } from './mail';
import { byValue, rulers } from './ranks';

const { GameItem, GameCost, MemoryCard, MagicBall } = settings.MiniGames;
const DAY = 86_400;
/** The clocks of player and server don't tick together. */
const LENIENCY = 2;
/** Nobody is faster: a pair of cards takes half a second to turn, and a chain of ten balls a second to draw. */
const [PAIRS_A_SECOND, POINTS_A_SECOND] = [2, 455];

/** What rulers whom nobody plays have reached, in pairs of cards or in chains: few reach much. */
const LUCK = { least: 3, most: 17, spread: 7919, steps: 1000 } as const;

type Row = (typeof gameTables.CircusTroupe)[number];

function luckOf(ruler: number): number {
  const luck = ((ruler * LUCK.spread) % LUCK.steps) / LUCK.steps;
  return LUCK.least + Math.floor(LUCK.most * luck ** 3);
}

const stepOf = ({ Type }: Row): number => (Type === MiniGameType.TYPE_1 ? MemoryCard.ScoreOnce : 95);

interface Result {
  Id: number;
  Point: number;
  Ex: number;
}

const games = (player: Player) =>
  kept(player, 'games', () => ({
    /** The game that is under way. */
    run: null as ({ id: number; plays: number; began: Time } & Startable) | null,
    /** The last one that was paid: its end may be told again when the answer was lost. */
    paid: null as (Result & { plays: number }) | null,
  }));

/** The player's best scores of the last day on which he played, by game. */
const dayBest = (player: Player) =>
  kept(player, 'gamesDay', () => ({ day: 0, scores: {} as Record<number, number> }));

function note(player: Player, game: number, score: number): void {
  const best = dayBest(player);
  const today = dayOf(now());
  if (best.day !== today) Object.assign(best, { day: today, scores: {} });
  best.scores[game] = Math.max(best.scores[game] ?? 0, score);
}

const rowOf = (id: number): Row | undefined => gameTables.CircusTroupe.find(({ Id }) => Id === id);

/** Today's record of a game. */
function today({ user }: Player, Id: number): CircusTroupeNode {
  const time = now();
  const dawn = time - DAY + secondsToMidnight(time);
  const known = user.CircusTroupeMap[Id];
  if (known && known.ScoreT >= dawn) return Object.assign(known, { ScoreT: dawn });
  const fresh = { Id, Free: 0, Play: 0, ScoreT: dawn };
  if (rowOf(Id)) user.CircusTroupeMap[Id] = fresh;
  return fresh;
}

/** Whoever has lost his page in the middle of a game ends it early. */
function isPossible({ Type }: Row, passed: number, { Point, Ex }: Result): boolean {
  if (!(Point >= 0 && Ex >= 0)) return false;
  const { GameTime } = Type === MiniGameType.TYPE_1 ? MemoryCard : MagicBall;
  const seconds = Math.min(GameTime, passed + LENIENCY);
  if (Type === MiniGameType.TYPE_1)
    return Point === Ex * MemoryCard.ScoreOnce && Ex <= seconds * PAIRS_A_SECOND;
  return Point % MagicBall.BaseScore === 0 && Point <= seconds * POINTS_A_SECOND;
}

/** Of one day. Rulers whom nobody plays have their luck, too. */
function ranking(world: World, row: Row, day = dayOf(now())): RankData[] {
  const scores = new Map(
    world.citizens.map((player) => {
      const best = dayBest(player);
      return [player.user.UserID, best.day === day ? (best.scores[row.Id] ?? 0) : 0];
    }),
  );
  const scoreOf = (id: number): number => scores.get(id) ?? luckOf(id + day) * stepOf(row);
  return byValue(
    rulers(world)
      .map((ruler) => ({ ...ruler, V: scoreOf(ruler.U) }))
      .filter(({ V }) => V > 0),
  );
}

/** At midnight the best of each game are paid, and all begin anew. */
function closeDay(world: World): void {
  const hall = kept(world, 'hall', () => ({ day: dayOf(now()) }));
  const { day } = hall;
  if (day === dayOf(now())) return;
  hall.day = dayOf(now());
  for (const game of gameTables.CircusTroupe)
    for (const [i, { U }] of ranking(world, game, day).entries()) {
      const player = world.citizen(U);
      const won = gameTables.CircusTroupeRank.find(
        ({ GameId, MinNum, MaxNum }) => GameId === game.Id && MinNum <= i + 1 && i + 1 <= MaxNum,
      );
      if (!player || !won) continue;
      // Who moves to another world isn't paid there again.
      delete dayBest(player).scores[game.Id];
      reward(player, 'game.mail', pairsOf(won.Award), world.push(player));
    }
}

export function begin(player: Player): void {
  for (const { Id } of gameTables.CircusTroupe) today(player, Id);
}

/** At midnight pages ask by themselves. */
export const newDay = begin;

export const everySecond = closeDay;

export const follow = (player: Player, done: Done): void => noteReturn(games(player).run, done);

export function answers(services: Services): Answers {
  return {
    C2S_CircusTroupeInfo(player) {
      begin(player);
      return { Ret: 1, CircusTroupeMap: player.user.CircusTroupeMap };
    },

    /** Free plays go first; each other one costs a coin. */
    C2S_CircusTroupeStart(player, { Id, PlayNum }, push) {
      const row = rowOf(Id);
      const Node = today(player, Id);
      const { run } = games(player);
      if (run?.id === Id && run.plays === PlayNum && beginsAgain(run)) {
        run.began = now();
        return { Ret: 1, Node };
      }
      const free = Math.min(PlayNum, Math.max(0, (row?.Free ?? 0) - Node.Free));
      const paid = PlayNum - free;
      const isAllowed = row && Number.isInteger(PlayNum) && PlayNum > 0 && paid <= row.Play - Node.Play;
      if (!isAllowed || !pay(player, paid > 0 ? [[GameItem, paid * GameCost]] : [], push))
        return { Ret: 0, Node };
      Node.Free += free;
      Node.Play += paid;
      Object.assign(games(player), { run: { id: Id, plays: PlayNum, began: now() }, paid: null });
      return { Ret: 1, Node };
    },

    C2S_CircusTroupeEnd(player, { Id, Point, Ex }, push) {
      const memory = games(player);
      const { run, paid } = memory;
      const row = rowOf(Id);
      const { CircusTroupeLog: best } = player.user;
      const answer = (Ret: number, PlayNum: number) => ({
        Ret,
        Id,
        Point,
        Ex,
        PlayNum,
        Node: today(player, Id),
        Log: best[row?.Type ?? 0] ?? 0,
      });
      const isKnown = paid && paid.Id === Id && paid.Point === Point && paid.Ex === Ex;
      if (isKnown) return answer(1, paid.plays);
      if (!row || run?.id !== Id) return answer(0, 0);
      memory.run = null;
      const result = { Id, Point, Ex };
      if (!isPossible(row, now() - run.began, result)) return answer(0, 0);
      const { Type: type, Lev: levels, Rewards: rewards } = row;
      earn(player, prize({ type, levels, rewards: rewards as never }, Point, Ex, run.plays), push);
      best[type] = Math.max(best[type] ?? 0, Point);
      note(player, Id, Point);
      memory.paid = { ...result, plays: run.plays };
      return answer(1, run.plays);
    },

    C2S_CircusTroupeRank(player, { Id }) {
      const row = rowOf(Id);
      return row ? { Ret: 1, Arrs: ranking(homeWorldOf(services, player), row) } : { Ret: 0, Arrs: [] };
    },
  };
}
