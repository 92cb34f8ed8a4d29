// Sends every message, and lets the features' managers hear theirs.
import type { GameReplies, GameRequests, LoginReplies, LoginRequests } from '#protocol/index';
import { Connection } from './Connection';
import { hearMessages } from './managers';
import { questions } from './questions';

type Requests = GameRequests & Omit<LoginRequests, keyof GameRequests>;
type RequestName = keyof Requests & string;
type Reply = keyof GameReplies | keyof LoginReplies;

/** Requests that have an answer: `S2C_Tax` for `C2S_Tax`. */
type Answered = {
  [Name in RequestName]: Name extends `C2S_${infer Rest}`
    ? `S2C_${Rest}` extends Reply
      ? Name
      : never
    : never;
}[RequestName];

export class Net {
  private static instance: Net | null = null;
  private readonly connection = new Connection();

  static it(): Net {
    Net.instance ??= new Net();
    return Net.instance;
  }

  static getConnection(): Connection {
    return Net.it().connection;
  }

  /** For what has no answer; anything else is asked. */
  static sendMsg<Name extends Exclude<RequestName, Answered>>(
    name: Name,
    message: Requests[Name] & object,
  ): void {
    Net.getConnection().sendMsg(name, message);
  }

  /**
   * Asks the server something. The same question isn't sent again until its answer has come, right before the handlers
   * hear it; a refusal is an answer, too. A broken line and twenty seconds without a word also end the wait.
   * False: it's still being asked, so nothing was sent.
   */
  static ask<Name extends Answered>(name: Name, message: Requests[Name] & object): boolean {
    return Net.begin(name, message, false);
  }

  /**
   * One at a time, whatever the arguments: for all that costs something, and for armies whose window stays open meanwhile.
   * Where it closes at once, the next army may follow at once.
   */
  static askAlone<Name extends Answered>(name: Name, message: Requests[Name] & object): boolean {
    return Net.begin(name, message, true);
  }

  /**
   * For plays that are spent when a game begins: alone, however late the answer is, and once more after a line that broke
   * before it came. Only for what the server doesn't charge again then.
   */
  static insist<Name extends Answered>(name: Name, message: Requests[Name] & object): boolean {
    return Net.begin(name, message, true, true);
  }

  /** The player is back in his game after a lost line. */
  static askAgain(): void {
    questions.repeat((name, message) => Net.sendMsg(name as never, message as never));
  }

  /** Goes out each time, also before the last answer: while a button is held, and for settings, of which the last counts. */
  static askEach<Name extends Answered>(name: Name, message: Requests[Name] & object): void {
    Net.sendMsg(name as never, message as never);
  }

  /** The answer is still to come. */
  static isAsked(name: Answered): boolean {
    return questions.isAsked(name);
  }

  /** What was asked last, while the answer is still to come. */
  static lastAsked<Name extends Answered>(name: Name): Requests[Name] | null {
    return JSON.parse(questions.lastAsked(name) ?? 'null');
  }

  /** Without a line nothing is sent, and no answer will come. */
  private static begin<Name extends Answered>(
    name: Name,
    message: Requests[Name] & object,
    alone: boolean,
    insists = false,
  ): boolean {
    if (Net.getConnection().getIsConnect() && !questions.begin(name, message, alone, insists)) return false;
    Net.askEach(name, message);
    return true;
  }

  /** Managers whose code is still to come register when it arrives. */
  static registerMsg(): void {
    hearMessages();
  }
}
