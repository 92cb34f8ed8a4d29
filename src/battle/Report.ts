// The outcome of a battle, kept until the server has answered it: a line that breaks costs nobody his victory.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import type { ChapterObj } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';

export interface Outcome {
  kind: Kind;
  token: string;
  isWon: boolean;
  /** The player's, by kind of troops. */
  lost: Record<number, number>;
  /** For which area it was fought. */
  area: number;
  chapter: ChapterObj | null;
}

const whoPlays = (): string => `${App.P.getUserId()} ${App.P.getUserData()?.ServerId}`;

export class Report {
  private outcome: Outcome | null = null;
  private player = '';
  private isSent = false;
  private isOwed = false;

  write(outcome: Outcome): void {
    this.outcome = outcome;
    this.player = whoPlays();
    this.isSent = false;
  }

  send(): void {
    if (!this.outcome) return;
    this.isSent = true;
    const { kind, token: BattleToken, isWon: Win, lost, area: CId } = this.outcome;
    if (kind === Kind.Type_2_Chapter) Net.ask('C2S_ChapterBattleRet', { BattleToken, Win, Loss: lost, CId });
    else if (kind === Kind.TYPE_22_Expedition) {
      const Loss = Object.values(lost).reduce((sum, count) => sum + count, 0);
      Net.ask('C2S_ExpeditionBattleRet', { BattleToken, Win, Loss });
    } else if (kind === Kind.TYPE_25_Arena_Challenge) Net.ask('C2S_ArenaBattleRet', { Win, BattleToken });
  }

  /** Gives what was reported, and keeps it no longer. */
  answered(): Outcome | null {
    const { outcome } = this;
    this.outcome = null;
    return outcome;
  }

  /** Who logs out before it was sent leaves it unsaid. */
  forgetUnsent(): void {
    if (!this.isSent) this.outcome = null;
  }

  /** Somebody has come into the game. */
  onJoined(): void {
    this.isOwed = this.outcome !== null && this.player === whoPlays();
    if (!this.isOwed) this.outcome = null;
  }

  /** What the line has swallowed, once the player can be told how it ended. */
  sendOwed(): void {
    if (!this.isOwed || !CGame.initCityMapSuccess) return;
    this.isOwed = false;
    this.send();
  }
}
