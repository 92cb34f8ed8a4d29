// How far the player has come on the expedition, and what waits for him there.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import type { ById } from '#protocol/index';
import { changed, counted } from '../counted';
import { type RedPoint, redPoint } from '../redPoint';
import { storeOf } from '../stores';
import { type Chapter, chapters, type FamePrize, famous } from './checkpoints';
import { watchValue } from './watch';

type Conquerors = ById<{ Head: string; Name: string }>;

export class ExpeditionData {
  static {
    register('ExpeditionData', this);
  }

  /**
   * Replaced as a whole by each reply about the hall of fame; until the first one it is empty and
   * mrtRP stays false.
   */
  private conquerors: Conquerors = {};

  static it(): ExpeditionData {
    return storeOf(ExpeditionData);
  }

  // ---- chapters ------------------------------------------------------------------------------------------------------

  getAllExpeditionData(): Readonly<Record<number, Chapter>> {
    // Called for its side effect and not for its result: it writes chapterRPData into the
    // chapters, which would otherwise be returned without their red points.
    this.chapterAwards();
    return chapters();
  }

  getCheckPointData(chapter: number): Chapter | undefined {
    return this.getAllExpeditionData()[chapter];
  }

  /** The last checkpoint that the player has taken. */
  getOverMaxExpediTionData(): { curChapterId: number; curCheckPointId: number; isAttack: boolean } {
    // Without any progress the id is 0. If that finds no row, chapter and stage are 0 and isAttack
    // is false, which getCurFightData takes as the very start.
    const row = csvMgr.getCsvData('Expedition')?.[App.P.getExpedition()?.CId ?? 0];
    return {
      curChapterId: row?.Chapter ?? 0,
      curCheckPointId: row?.Stage ?? 0,
      isAttack: row !== undefined,
    };
  }

  /** The one to fight for next; `isMax`: all are taken. */
  getCurFightData(): { curFightChapterId: number; curFightCheckPointId: number; isMax: boolean } {
    const { curChapterId: chapter, curCheckPointId: stage } = this.getOverMaxExpediTionData();
    const next = (curFightChapterId: number, curFightCheckPointId: number, isMax = false) => ({
      curFightChapterId,
      curFightCheckPointId,
      isMax,
    });
    if (chapter === 0) return next(1, 1);
    // After stage 4 of a chapter comes stage 5 if the table has it; after the last stage comes
    // stage 1 of the next chapter.
    if (chapters()[chapter]?.cfgData[stage + 1]) return next(chapter, stage + 1);
    if (chapters()[chapter + 1]?.cfgData[1]) return next(chapter + 1, 1);
    // With neither a further stage nor a further chapter, the last one taken is returned again,
    // and isMax is what tells it from one still to be fought.
    return next(chapter, stage, true);
  }

  // ---- hall of fame --------------------------------------------------------------------------------------------------

  getMRTListData(): readonly FamePrize[] {
    return famous();
  }

  setSeverMRTData(reply: { MingAward?: Conquerors }): void {
    this.conquerors = reply.MingAward ?? {};
    // The same key that chapterAwards is counted by, although mrtRP reads the new list directly.
    changed('player');
  }

  getSeverMRTData(): Conquerors {
    return this.conquerors;
  }

  // ---- red points ----------------------------------------------------------------------------------------------------

  private readonly chapterAwards = counted(['player'], (): RedPoint => {
    const { curFightChapterId: current, isMax } = this.getCurFightData();
    const taken = App.P.getExpedition()?.ChapterAward ?? {};
    let sum = 0;
    for (const [id, chapter] of Object.entries(chapters())) {
      // The current chapter still has a stage to win, except when isMax is set: then it is
      // finished too and its award is due.
      const isDone = Number(id) < current || (isMax && Number(id) === current);
      const award = chapter.sortChapterData?.expeditionCfg.Id ?? '';
      // Tests for the key and not its value, so an award recorded with a value of 0 counts as
      // taken. The result is written for every chapter, which also clears a red point that no
      // longer applies.
      chapter.chapterRPData = redPoint(isDone && !(award in taken) ? 1 : 0);
      sum += chapter.chapterRPData.redNum;
    }
    return redPoint(sum);
  });

  get chapterGetRPData(): RedPoint {
    return this.chapterAwards();
  }

  /** Awards of the hall of fame are left; only their numbers are compared. */
  get mrtRP(): boolean {
    const taken = Object.keys(App.P.getExpedition()?.MingAward ?? {}).length;
    return taken < Object.keys(this.conquerors).length;
  }

  /** The first sweep of a day is free, once a stage is won. */
  get sweepingRP(): boolean {
    // FastNum has no default on purpose of the comparison below: when it is missing it is
    // undefined and not 0, so no free sweep is announced.
    const { CId = 0, FastNum } = App.P.getExpedition() ?? {};
    return CId > 0 && FastNum === 0;
  }

  /** The idle reward grows no further. */
  get addTimeRP(): boolean {
    const from = App.P.getExpedition()?.FastTime ?? 0;
    // A start time of 0 shows nothing; otherwise the elapsed time would be counted from zero and
    // pass any ordinary limit.
    return from > 0 && CGame.time.serverTime - from >= Global.it().getHangTimeMax();
  }

  IsHasRedFlag(): boolean {
    // Reading chapterGetRPData may also refresh the red points of the single chapters, but it is
    // skipped when one of the first two conditions already holds.
    return this.sweepingRP || this.mrtRP || this.chapterGetRPData.redState || this.addTimeRP;
  }

  IsCanGetExpedtionAward(): boolean {
    const { CId = 0, FastTime = 0 } = App.P.getExpedition() ?? {};
    // The time must be past the minimum; reaching it exactly is not enough.
    return CId > 0 && CGame.time.serverTime - FastTime > Global.it().getHangMinGetAwardDelayTime();
  }

  // ---- heroes who watch over the camp --------------------------------------------------------------------------------

  /** Worth of a hero; those that the week recommends count more. */
  getJianJunValue(star: number, level: number, quality: number, isRecommended: boolean): number {
    const global = Global.it();
    const gains = { HeroLvAdd: global.getHeroLvAdd(), HeroStarAdd: global.getHeroStarAdd() };
    // A hero that is not recommended gets a bonus of 0, so the same call to watchValue serves both
    // cases.
    const bonus = isRecommended ? global.getJianJunAdd() : 0;
    return watchValue(global.getHeroJianJun(quality), { Lv: level, Star: star }, gains, bonus);
  }
}
