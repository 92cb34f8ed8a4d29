// The alliance's exploration of the ruins.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import {
  type GameReplies,
  type GangRankNode,
  LAST_DEFEAT,
  type Point,
  type RankData,
  type Received,
  type Time,
} from '#protocol/index';
import { e } from '#types/events';
import { SeenOpenings } from '../player/seenOpenings';

type Info = Received<GameReplies['S2C_RuinsProbeInfo']>;

export class RuinsData {
  /**
   * Empty until the first reply, which is why the getters fall back to 0 or null. A reply replaces
   * it whole, so a field that the new one lacks is gone.
   */
  private info: Info = {};
  private scores = { self: 0, alliance: 0 };
  /** From 1; 0 until the player is found in the list. */
  private ranks = { self: 0, alliance: 0 };

  syncInfo(info: Info | null | undefined): void {
    if (!info) return;
    // Each day's ranks begin anew.
    if (info.StartTime !== this.info.StartTime) this.ranks = { self: 0, alliance: 0 };
    // Only after the comparison above, which needs the StartTime of the info before.
    this.info = info;
  }

  syncScore(self: number, alliance: number): void {
    this.scores = { self, alliance };
    CGame.dispatchEvent(e.e36002);
  }

  /** Who is missing from a list keeps his last rank. */
  syncRankInfo({ UserRank = [], GangRank = [] }: { UserRank?: RankData[]; GangRank?: GangRankNode[] }): void {
    // The place in the list is the rank: the first entry gives 0 + 1 = 1, and nobody found gives
    // -1 + 1 = 0.
    const self = UserRank.findIndex(({ U }) => U === App.P.getUserId()) + 1;
    const alliance = GangRank.findIndex(({ Id }) => Number(Id) === App.P.getGangId()) + 1;
    // A 0 falls through to the old rank: a player who was 4th and is missing now gets 0 || 4 = 4.
    this.ranks = { self: self || this.ranks.self, alliance: alliance || this.ranks.alliance };
    CGame.dispatchEvent(e.e36002);
  }

  /** It goes on, and the player hasn't looked yet. */
  get isShowRedHot(): boolean {
    // The begin time itself is the mark of what has been seen, so a new StartTime lights the point
    // again without any reset.
    return this.IsActivityRun() && SeenOpenings.it().ruins !== this.getActivityBeginTime();
  }

  /**
   * True only takes the mark away; the getter still answers false while the activity isn't
   * running.
   */
  set isShowRedHot(isNew: boolean) {
    SeenOpenings.it().ruins = isNew ? 0 : this.getActivityBeginTime();
    CGame.dispatchEvent(e.e36003);
  }

  // ---- what is going on --------------------------------------------------------------------------------------------

  IsActivityRun(): boolean {
    const left = (time: Time): number => CGame.time.getLastSec(time, false);
    // The begin belongs to the activity, the end doesn't. Without info both times are 0, and one
    // number can't be at most 0 and above 0, so nothing runs.
    return left(this.getActivityBeginTime()) <= 0 && left(this.getActivityEndTime()) > 0;
  }

  IsGangStart(): boolean {
    return this.info.Flag === 1;
  }

  /**
   * True before any info has come as well, since a missing NextTime reads as 0; that's why
   * IsGangActivityOpen asks for the start too.
   */
  IsGangEnd(): boolean {
    return this.getNextStepTime() === 0 || this.info.EndFlagUser === 1 || this.info.EndFlagGang === 1;
  }

  IsGangActivityOpen(): boolean {
    return this.IsGangStart() && !this.IsGangEnd();
  }

  /**
   * Narrower than IsGangEnd: neither the player's own end flag nor a missing next step counts
   * here.
   */
  IsGaneActivityEnd(): boolean {
    return this.IsGangStart() && this.info.EndFlagGang === 1;
  }

  IsDead(): boolean {
    return (this.info.Dead ?? 0) >= LAST_DEFEAT;
  }

  getGangCurrentStep(): number {
    return this.info.StepEd ?? 0;
  }

  getNextStepTime(): Time {
    return this.info.NextTime ?? 0;
  }

  getActivityBeginTime(): Time {
    return this.info.StartTime ?? 0;
  }

  getActivityEndTime(): Time {
    return this.info.EndTime ?? 0;
  }

  /** Null until the server has told it. */
  getRuinsPos(): Point | null {
    return this.info.RuinsPos ?? null;
  }

  getPlayerScore(): number {
    return this.scores.self;
  }

  getGangScore(): number {
    return this.scores.alliance;
  }

  getPlayerRank(): number {
    return this.ranks.self;
  }

  getGangRank(): number {
    return this.ranks.alliance;
  }
}
