// What a victory brings, and whether it goes on from there, by kind of battle.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { ExpeditionData } from '#data/expedition/ExpeditionData';
import { getCostCfgID } from '#data/items/amounts';
import { type ChapterObj, type ItemPair, TokenType } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import type { TextKey } from '#ui/bindings/texts';

const STAGES_LEFT = 20852;
const SCORE = 21078;
const NEXT_CHECKPOINT = 52545;

/** Pages of `TypeControl`. */
const enum Page {
  /**
   * The numbers go straight into selectedIndex of TypeControl, so they must match the order of its
   * pages.
   */
  Plain = 1,
  Chapter = 2,
  Expedition = 4,
  Contest = 5,
  Game = 6,
}

export interface MiniGameResult {
  score: number;
  /** The best score before. */
  log: number;
  awards?: readonly ItemPair[];
}

export interface Prize {
  page: Page;
  awards: readonly Readonly<ItemPair>[];
  /** How many stages are left. */
  left?: string;
  score?: string;
  isRecord?: boolean;
  /** Text of the button that leads on. */
  next?: TextKey;
}

/**
 * Shared by several cases. They spread it into a new object instead of changing it.
 */
const NOTHING: Prize = { page: Page.Plain, awards: [] };

function ofChapter(chapter: ChapterObj | null | undefined): Prize {
  const stages = listCell<number>(chapter && csvMgr.getDataById('Chapter', chapter.CId)?.Stage);
  // Stage is an index from 0 into the chapter's list of stages. A missing chapter or an index past
  // the end ends in NOTHING.
  const stage = chapter && stages[chapter.Stage];
  if (!stage) return NOTHING;
  const awards = listCell<ItemPair>(csvMgr.getDataById('ChapterStage', stage)?.Award);
  // With 5 stages, winning index 2 leaves 5 - 1 - 2 = 2, shown on the Chapter page. Winning index
  // 4 leaves 0, so the awards appear on the Plain page without a count.
  const left = stages.length - 1 - chapter.Stage;
  return left > 0
    ? { page: Page.Chapter, awards, left: LMgr.Targs(STAGES_LEFT, left) }
    : { ...NOTHING, awards };
}

function ofExpedition(): Prize {
  // Without expedition data the id is 0, which is then looked up like any other.
  const checkpoint = App.P.getExpedition()?.CId ?? 0;
  const awards = listCell<ItemPair>(csvMgr.getDataById('Expedition', checkpoint)?.FirstAward);
  const isLast = ExpeditionData.it().getCurFightData().isMax;
  return { page: isLast ? Page.Plain : Page.Expedition, awards, next: NEXT_CHECKPOINT };
}

/**
 * Number(null) is 0 and Number(undefined) is NaN. Neither is above 0, so a missing result gives no
 * awards; 30 gives one pair with the amount 30.
 */
const points = (token: TokenType, amount: number): readonly ItemPair[] =>
  amount > 0 ? [[getCostCfgID(token), amount]] : [];

/**
 * Only a higher score is a record: with 120 before, 120 is none and 121 is one.
 */
const ofGame = ({ score, log, awards = [] }: MiniGameResult): Prize => ({
  page: Page.Game,
  awards,
  score: LMgr.Targs(SCORE, score),
  isRecord: score > log,
});

/**
 * The caller must pass the result that belongs to the kind, since the casts check nothing at run
 * time.
 */
export function prizeOf(kind: Kind, result: unknown): Prize {
  switch (kind) {
    case Kind.Type_2_Chapter:
      return ofChapter(result as ChapterObj | null);
    case Kind.TYPE_22_Expedition:
      return ofExpedition();
    case Kind.TYPE_25_Arena_Challenge:
      return { page: Page.Contest, awards: points(TokenType.ArenaPoint, Number(result)) };
    case Kind.TYPE_28_UnionHunting:
      return { ...NOTHING, awards: points(TokenType.Hunting, Number(result)) };
    case Kind.TYPE_29_MiniGame:
    case Kind.TYPE_36_YYMiniGame:
      // Without a result the page is still Game, but there is no score, record or award.
      return result ? ofGame(result as MiniGameResult) : { ...NOTHING, page: Page.Game };
    default:
      return NOTHING;
  }
}
