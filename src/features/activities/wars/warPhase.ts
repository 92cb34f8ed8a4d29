// Where a war between servers stands: before a round, in it, between two, or over.
import type { CrossWarData, Received } from '#protocol/index';
import type { TextKey } from '#ui/bindings/texts';

const COMING = 21740;
const FOUGHT = 21637;
const OVER = 21744;
const ENDS_IN = 21639;
const BEGINS_IN = 21640;

interface Phase {
  /** What is said of the round. */
  text: TextKey;
  round: number;
  /** What the clock counts to, and when that is; 0 for nothing. */
  until: TextKey | 0;
  ends: number;
  isFought: boolean;
}

/** Null where nothing is said of rounds: outside the days on which the war is shown, or without a current round. */
export function phaseOf({ Base, Round }: Received<CrossWarData>, now: number): Phase | null {
  if (!Base || !Round || now < Number(Base.FrontTime) || now > Number(Base.AfterTime)) return null;
  const number = Number(Base.Round);
  const round = Round[number];
  if (!round) return null;
  const [start, end] = [Number(round.StartTime), Number(round.EndTime)];
  const coming = (of: number, at: number): Phase => ({
    text: COMING,
    round: of,
    until: BEGINS_IN,
    ends: at,
    isFought: false,
  });
  if (now < start) return coming(number, start);
  if (now <= end) return { text: FOUGHT, round: number, until: ENDS_IN, ends: end, isFought: true };
  const next = Number(Round[number + 1]?.StartTime ?? 0);
  return next > now
    ? coming(number + 1, next)
    : { text: OVER, round: number, until: 0, ends: 0, isFought: false };
}
