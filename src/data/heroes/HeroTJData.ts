// The hero catalogue: how many heroes and stars of each page the player has, and which goals give an award.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { cataloguePage } from '#data/heroes/cataloguePage';
import { MOST_STARS } from '#data/heroes/stars';
import { HeroTJ_FunType, type HeroTJ_TagType, type ItemPair } from '#protocol/index';
import { counted } from '../counted';
import { storeOf } from '../stores';

export interface CatalogueGoal {
  cfg: Row<'HeroTJ'>;
  /**
   * From `LowAward`: needs only that the goal is reached.
   */
  ptAwardData: readonly ItemPair[];
  /**
   * From `HighAward`: also needs the page to be bought, as `hasAward` checks.
   */
  gjAwardData: readonly ItemPair[];
}

/** By what they count. */
type PageGoals = Readonly<Record<string, readonly CatalogueGoal[]>>;

export interface CatalogueCount {
  maxHeroNum: number;
  maxStarNum: number;
  getHeroNum: number;
  getStarNum: number;
}

/**
 * Groups the goals by page and then by what they count, keeping the order of the table within each
 * group.
 */
const goals = fromTable('HeroTJ', {} as Readonly<Record<string, PageGoals>>, ({ list }) => {
  const pages: Record<string, Record<string, CatalogueGoal[]>> = {};
  for (const cfg of list) {
    const goal = {
      cfg,
      ptAwardData: listCell<ItemPair>(cfg.LowAward),
      gjAwardData: listCell<ItemPair>(cfg.HighAward),
    };
    pages[cfg.TagType] ??= {};
    const page = pages[cfg.TagType] as Record<string, CatalogueGoal[]>;
    page[cfg.FunType] = [...(page[cfg.FunType] ?? []), goal];
  }
  return pages;
});

export class HeroTJData {
  static {
    register('HeroTJData', this);
  }

  static it(): HeroTJData {
    return storeOf(HeroTJData);
  }

  getHeroTJAllData(): Readonly<Record<string, PageGoals>> {
    return goals();
  }

  getHeroTJTabTypeData(page: HeroTJ_TagType): PageGoals | undefined {
    return goals()[page];
  }

  /** Pages without heroes have none. */
  get heroTJNumData(): Readonly<Record<string, CatalogueCount>> {
    return this.counts();
  }

  /** By page. */
  get heroTJTypeRP(): Readonly<Record<string, boolean>> {
    return this.redPages();
  }

  /** Where payment is hidden the catalogue is, too. */
  get heroTJMainRP(): boolean {
    // `hidesPayment` is asked at each read and kept out of `hasRedPage`, whose sources are only
    // the heroes and the player.
    return !ChannelMgr.it().hidesPayment() && this.hasRedPage();
  }

  /**
   * Goes through the whole hero table, so heroes that the player lacks still raise the two
   * maximums. With three heroes on a page, one of them owned with 3 big stars, `maxHeroNum` is 3,
   * `maxStarNum` is 3 times `MOST_STARS`, `getHeroNum` is 1 and `getStarNum` is 3. Small steps
   * within a star don't count.
   */
  private readonly counts = counted(['heroes'], () => {
    const counts: Record<string, CatalogueCount> = {};
    for (const { Id, Quality } of csvMgr.getCsvDataArray('Hero') ?? []) {
      const page = cataloguePage(Quality);
      counts[page] ??= { maxHeroNum: 0, maxStarNum: 0, getHeroNum: 0, getStarNum: 0 };
      const count = counts[page];
      const hero = App.P.getHeroData().getDataByID(Id);
      count.maxHeroNum++;
      count.maxStarNum += MOST_STARS;
      if (!hero) continue;
      count.getHeroNum++;
      count.getStarNum += hero.starBig;
    }
    return counts;
  });

  /**
   * Depends on the player as well as the heroes, because `hasAward` reads the claimed goals and
   * bought pages from his record. The pages come from the goals, so one without heroes appears
   * here as false.
   */
  private readonly redPages = counted(['heroes', 'player'], () =>
    Object.fromEntries(Object.keys(goals()).map((page) => [page, this.hasAward(page)])),
  );

  private readonly hasRedPage = counted(['heroes', 'player'], () =>
    Object.values(this.redPages()).includes(true),
  );

  private hasAward(page: string): boolean {
    const count = this.counts()[page];
    const { List, Tag } = App.P.getHeroTJ() ?? {};
    const isBought = Tag?.[page] === 1;
    if (!count) return false;
    return Object.values(goals()[page] ?? {})
      .flat()
      .some(({ cfg, ptAwardData, gjAwardData }) => {
        // Every kind of goal other than `_1` is measured in stars.
        const reached = cfg.FunType === HeroTJ_FunType._1 ? count.getHeroNum : count.getStarNum;
        if (reached < cfg.Num) return false;
        // `Get` holds the two claims in the order common, special. A goal without an entry counts
        // as unclaimed for both.
        const [common = 0, special = 0] = List?.[cfg.Id]?.Get ?? [];
        // With 5 of 5 reached and `Get` [1, 0], the common award is gone, so the goal counts only
        // if the page is bought and has a special award. An empty award list never lights the red
        // point.
        return (ptAwardData.length > 0 && !common) || (isBought && gjAwardData.length > 0 && !special);
      });
  }
}
