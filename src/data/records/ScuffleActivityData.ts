// What the player has done in one activity of the war between servers.
import type { RankData } from '#protocol/index';

/** Defeated in all, killed, cities taken, cities driven away. */
export interface Hits {
  sum: number;
  kill: number;
  city: number;
  fly: number;
}

const NONE: Hits = { sum: 0, kill: 0, city: 0, fly: 0 };

export class ScuffleActivityData {
  curRankIdx = 0;
  current = NONE;
  total = NONE;
  private readonly rankings = new Map<string, readonly RankData[]>();

  constructor(readonly CId: number) {}

  updateRankList(round: string | number, list: readonly RankData[] = []): void {
    this.rankings.set(String(round), list);
  }

  getRankList(round: string | number): readonly RankData[] {
    return this.rankings.get(String(round)) ?? [];
  }
}
