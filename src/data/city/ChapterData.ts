// Battles that guard locked areas of the city. Each stands on a tile of the area until it's won.
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { ById, Chapter, ChapterObj } from '#protocol/index';

export class ChapterData {
  private readonly list: ById<ChapterObj>;
  private battle: ChapterObj | null = null;

  /** `chapters` is the player record's own and is written in place. */
  constructor(chapters: Chapter = {}) {
    chapters.List ??= {};
    this.list = chapters.List;
  }

  setData(chapter: ChapterObj): void {
    this.list[chapter.CId] = chapter;
  }

  getData(id: number): ChapterObj | null {
    return this.list[id] ?? null;
  }

  delData(id: number): void {
    delete this.list[id];
  }

  /** By the area that it guards. */
  getDataByUnlockIndex(areaId: number): ChapterObj | null {
    const tile = listCell<number>(csvMgr.getDataById('MapMask', areaId)?.BasePos);
    return tile.length >= 2 ? this.getDataByPos(Number(tile[0]), Number(tile[1])) : null;
  }

  getDataByPos(x: number, y: number): ChapterObj | null {
    return Object.values(this.list).find(({ Pos }) => Pos.X === x && Pos.Y === y) ?? null;
  }

  IsHasDuplicate(): boolean {
    return this.getFirstDuplicateData() !== null;
  }

  getFirstDuplicateData(): ChapterObj | null {
    return Object.values(this.list)[0] ?? null;
  }

  /** How far the player has come: the last chapter that is held, less one; -1 when all are won. */
  getMaxChapterIndex(): number {
    let last = 0;
    for (const id in this.list) last = Math.max(last, Number(id));
    return last - 1;
  }

  /** Remembers the battle that is being fought, for the window that tells of its end. */
  saveBattleChapter(chapter: ChapterObj): void {
    this.battle = { ...chapter, Pos: { ...chapter.Pos } };
  }

  getBattleChapter(): ChapterObj | null {
    return this.battle;
  }
}
