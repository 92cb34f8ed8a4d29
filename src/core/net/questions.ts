// Questions that wait for their answers. The same one isn't asked again meanwhile, however often the player taps.
import { cancelDelay, delay, now } from '#engine/index';
import { sinceClick } from '#kit/index';
import { service } from '../hub/services';

/**
 * ms after which an answer isn't waited for any longer. A dead line is noticed before; battles and the waiting panel give
 * up later or then, and whatever they have covered must work again.
 */
const PATIENCE = 20_000;
/** ms after which the player is shown that something is under way. */
const SLOW = 1000;
/** What is asked so many ms after a tap is asked for the player; other questions wait unseen. */
const BY_TAP = 500;

/** Answers that aren't called after their question: who is muted hears this of each line. */
const QUESTIONS: Readonly<Record<string, string>> = { S2C_NoChat: 'C2S_Chat' };

interface Question {
  name: string;
  /** What it asks, to know it again. */
  content: string;
  /** Bars all others of its name. */
  alone: boolean;
  /** Until there is an answer, also on the next line. */
  insists: boolean;
  /** Its line has broken. */
  isCut: boolean;
  byPlayer: boolean;
  isSlow: boolean;
  since: number;
  timer: number;
}

/** The oldest first. */
let waiting: Question[] = [];

export const questions = {
  /** False when the answer to the same question is still to come. */
  begin(name: string, message: object, alone: boolean, insists = false): boolean {
    const content = JSON.stringify(message);
    const byPlayer = sinceClick() < BY_TAP;
    const earlier = waiting.find(
      (other) => other.name === name && (alone || other.alone || other.content === content),
    );
    if (earlier) {
      earlier.byPlayer ||= byPlayer;
      if (byPlayer && !earlier.isCut) growSlow(earlier);
      return false;
    }
    const states = { isSlow: false, isCut: false, since: 0, timer: 0 };
    const question: Question = { name, content, alone, insists, byPlayer, ...states };
    wait(question);
    waiting.push(question);
    return true;
  },

  /** There is a line again. What goes out once more is given up if that one breaks, too. */
  repeat(send: (name: string, message: object) => void): void {
    for (const question of waiting.filter(({ isCut }) => isCut)) {
      question.insists = question.isCut = false;
      wait(question);
      send(question.name, JSON.parse(question.content));
    }
  },

  isAsked: (name: string): boolean => waiting.some((question) => question.name === name),

  /** The last one of that name, as JSON. */
  lastAsked: (name: string): string | undefined =>
    waiting.findLast((question) => question.name === name)?.content,

  get areAnswered(): boolean {
    return waiting.length === 0;
  },

  /** The player has tapped something, and waits for what comes of it. */
  get isPlayerWaiting(): boolean {
    return waiting.some(({ byPlayer }) => byPlayer);
  },

  /** Answers don't tell their question: each belongs to the oldest of its name. */
  answered(reply: string): void {
    if (waiting.length === 0) return;
    const name = QUESTIONS[reply] ?? reply.replace('S2C', 'C2S');
    const question = waiting.find((one) => one.name === name);
    if (question) end(question);
  },

  /** The line has gone, and all answers with it. */
  forget(): void {
    for (const question of waiting) cancelDelay(question.timer);
    waiting = waiting.filter(({ insists }) => insists);
    for (const question of waiting) Object.assign(question, { isCut: true, isSlow: false });
    showSign();
  },

  /** Somebody else plays, or the player has begun anew. */
  drop(): void {
    waiting = waiting.filter(({ isCut }) => !isCut);
  },
};

function wait(question: Question): void {
  question.since = now();
  question.timer = delay(SLOW, () => growSlow(question));
}

/** Time has passed, or the player has tapped again. */
function growSlow(question: Question): void {
  cancelDelay(question.timer);
  question.isSlow = true;
  question.timer = delay(question.since + PATIENCE - now(), () => giveUp(question));
  showSign();
}

function giveUp(question: Question): void {
  if (!question.insists) end(question);
  if (question.byPlayer) service('WaitingSign')?.tellNoAnswer();
}

function end(question: Question): void {
  cancelDelay(question.timer);
  waiting = waiting.filter((one) => one !== question);
  if (question.isSlow) showSign();
}

function showSign(): void {
  service('WaitingSign')?.show(waiting.some(({ byPlayer, isSlow }) => byPlayer && isSlow));
}
