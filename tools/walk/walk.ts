// Lets a new ruler play by himself, with the clocks of page and servers driven, until he is where he should be or stuck.
import { now, pass } from '../../server/clock';
import type { Player } from '../../server/game/players';
import type { Guest } from '../../server/main';
import type { GamePage } from '../GamePage';
import type { Deed } from './ruler';

/**
 * Seconds of play: what a turn takes, and after how many without anything new he is stuck. He may well spend two minutes on
 * asking one ruler after another to be his friend.
 */
const TURN = 2;
const PATIENCE = 240;
/** After so many he waits for what is under way, by the clocks that he sees. That isn't play: who is stuck stays stuck. */
const BORED = 24;
/** Seconds: nobody waits longer than this. */
const EVENING = 3 * 3600;
/** Who has waited long comes back a little later still: what has been gathered is home then. */
const LATE = 0.15;
/** What is told of somebody who is stuck. */
const LAST_DEEDS = 15;

export interface Walk {
  /** Where he should come, and in how many minutes of play. */
  until: (player: Player) => boolean;
  minutes: number;
  /** Called after each turn. */
  watch?: (line: string, second: number) => unknown;
}

export async function walk(
  game: GamePage,
  { player }: Guest,
  { until, minutes, watch }: Walk,
): Promise<void> {
  const diary: string[] = [];
  const seen = new Set<string>();
  const fail = (why: string): never => {
    throw new Error([`${why} His last deeds:`, ...diary.slice(-LAST_DEEDS)].join('\n'));
  };
  const tell = async (second: number, line: string): Promise<void> => {
    diary.push(`${clock(second)} ${line}`);
    await watch?.(diary.at(-1) ?? '', second);
  };
  let newsAt = 0;
  /** Seconds until the next thing is ready. */
  let ready = Number.POSITIVE_INFINITY;
  for (let second = 0; !until(player); second += TURN) {
    const { did, sees, clocks } = await takeTurn(game);
    if (!seen.has(sees)) newsAt = second;
    seen.add(sees);
    await tell(second, `${did} (${sees})`);
    ready = Math.min(
      ready > TURN ? ready - TURN : Number.POSITIVE_INFINITY,
      ...clocks.filter((left) => left > TURN),
    );
    if (second - newsAt >= BORED && ready < EVENING) {
      await tell(second, `waits ${clock(ready)} for what is under way`);
      pass(ready);
      pass(ready * LATE);
      ready = Number.POSITIVE_INFINITY;
    }
    if (second - newsAt >= PATIENCE) fail(`He stands at ${sees}, and nothing is new since ${clock(newsAt)}.`);
    if (second >= minutes * 60) fail(`After ${minutes} minutes he stands at ${sees}.`);
  }
}

async function takeTurn(game: GamePage): Promise<Deed> {
  const deed = await game.ask(
    ({ CGame, ruler }, [time, seconds]) => {
      CGame.time.setServerTime(time);
      return ruler.turn(seconds);
    },
    [now(), TURN] as const,
  );
  pass(TURN);
  return deed;
}

const clock = (second: number): string => `${Math.floor(second / 60)}:${`${second % 60}`.padStart(2, '0')}`;
