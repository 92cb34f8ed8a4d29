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

/** These have answers, but the next may go out before. */
type Repeated =
  // The way in minds itself: see `journey`.
  | keyof LoginRequests
  | 'C2S_Auth'
  | 'C2S_Create'
  | 'C2S_JoinGame'
  | 'C2S_SDKTicket'
  | 'C2S_YKBindSDK'
  // The heartbeat.
  | 'C2S_Ping'
  | 'C2S_WG'
  // A finger that rests on a button sends many; a game's end is sent until the server has heard it.
  | 'C2S_ArmMakeEx'
  | 'C2S_HeroLevel'
  | 'C2S_SkillLevel'
  | 'C2S_CircusTroupeEnd'
  // The last one counts.
  | 'C2S_AutoMonsterComInfo'
  | 'C2S_AutoMonsterComSet'
  | 'C2S_AutoMonsterComTar'
  | 'C2S_AutoMonsterInfo'
  | 'C2S_AutoMonsterSet'
  | 'C2S_ExpeditionMarchNum'
  | 'C2S_MusterSet'
  | 'C2S_PlanNum'
  | 'C2S_WarHallGod'
  | 'C2S_WarHallPlan'
  | 'C2S_WMEnter'
  | 'C2S_WMList';

type Question = Exclude<Answered, Repeated>;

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

  /** For what has no answer, and for what is repeated on purpose; anything else is asked. */
  static sendMsg<Name extends Exclude<RequestName, Question>>(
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
  static ask<Name extends Question>(name: Name, message: Requests[Name] & object): boolean {
    return Net.begin(name, message, false);
  }

  /** One at a time, whatever the arguments: for all that costs something, and for armies. */
  static askAlone<Name extends Answered>(name: Name, message: Requests[Name] & object): boolean {
    return Net.begin(name, message, true);
  }

  /** The answer is still to come. */
  static isAsked(name: Answered): boolean {
    return questions.isAsked(name);
  }

  /** Without a line nothing is sent, and no answer will come. */
  private static begin<Name extends Answered>(
    name: Name,
    message: Requests[Name] & object,
    alone: boolean,
  ): boolean {
    if (Net.getConnection().getIsConnect() && !questions.begin(name, message, alone)) return false;
    Net.sendMsg(name as never, message as never);
    return true;
  }

  /** Managers whose code is still to come register when it arrives. */
  static registerMsg(): void {
    hearMessages();
  }
}
