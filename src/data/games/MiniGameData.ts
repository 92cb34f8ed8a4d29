// The games of the game hall: their periods, free plays and best scores, and what a finished game has won.
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { QDictionary } from '#core/runtime/QDictionary';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { storeOf } from '#data/stores';
import type { ById, CircusTroupeNode, ItemPair } from '#protocol/index';
import { ConstFightOpenType } from '#types/ConstFightOpenType';
import type { MiniGameResultData } from '#types/records';
import { fromRecord } from '../player/fromRecord';
import { prize } from './prize';

interface Game extends CircusTroupeNode {
  row: Row<'CircusTroupe'>;
}

const DAY = 86_400;

const runs = ({ ScoreT }: CircusTroupeNode, days = 1): boolean => {
  const now = CGame.time.serverTime;
  return ScoreT <= now && ScoreT + DAY * days > now;
};

export class MiniGameData {
  static {
    register('MiniGameData', this);
    fromRecord(({ CircusTroupeMap, CircusTroupeLog }) => {
      MiniGameData.it().updateGameList(CircusTroupeMap);
      MiniGameData.it().updateLogList(CircusTroupeLog);
    });
  }

  /** Level of the ball game that was chosen last. */
  magicBoxSelectLev = 1;

  private readonly games = new QDictionary<CircusTroupeNode>();
  private scores: Record<string, number> = {};
  /** The game whose result the player waits for; 0 is none. */
  private awaited = 0;

  static it(): MiniGameData {
    return storeOf(MiniGameData);
  }

  // ---- changes -----------------------------------------------------------------------------------------------------

  updateGameList(games: ById<CircusTroupeNode> | undefined): void {
    if (!games) return;
    this.games.clear();
    for (const game of Object.values(games)) this.updateInfo(game);
  }

  updateLogList(scores: ById<number> | undefined): void {
    if (scores) this.scores = { ...scores };
  }

  updateInfo(game: CircusTroupeNode | undefined): void {
    if (game) this.games.set(game.Id, game);
  }

  updateMiniGameLogScore(type: number, score: number): void {
    this.scores[type] = score;
  }

  // ---- questions -----------------------------------------------------------------------------------------------------

  /** By rising id, those that the table knows. */
  private get known(): Game[] {
    const rows = csvMgr.getCsvData('CircusTroupe') ?? {};
    return this.games.values.flatMap((game) => {
      const row = rows[game.Id];
      return row ? [{ ...game, row }] : [];
    });
  }

  private ofType(type: number): Game[] {
    return this.known.filter(({ row }) => row.Type === type);
  }

  getInfoByID(id: number): CircusTroupeNode | null {
    return this.games.get(id) ?? null;
  }

  /** The one that has begun within a day. */
  getInfoByType(type: number): CircusTroupeNode | null {
    const game = this.ofType(type).find((each) => runs(each));
    return game ? this.getInfoByID(game.Id) : null;
  }

  /** Levels count from 1. */
  getMiniGameLevelScore(type: number, level: number): number {
    for (const { row } of this.ofType(type)) {
      const needed = listCell<number>(row.Lev)[level - 1];
      if (needed !== undefined) return needed;
    }
    return 0;
  }

  getMiniGameLogScore(type: number): number {
    return this.scores[type] ?? 0;
  }

  /** A free play is left. */
  IsShowRedFlag(): boolean {
    return this.known.some((game) => game.row.Free > game.Free && runs(game, game.row.Days));
  }

  // ---- the end of a game -----------------------------------------------------------------------------------------------

  awaitResult(id: number): void {
    this.awaited = id;
  }

  /**
   * A game's end is told until the server has heard it, so answers may come twice, or when the next game has begun: only
   * the one that is waited for counts, which is true.
   */
  takeResult(id: number): boolean {
    const isAwaited = this.awaited === id;
    this.awaited = 0;
    return isAwaited;
  }

  prizeFor(id: number, score: number, figure: number, plays = 1): ItemPair[] {
    const row = csvMgr.getDataById('CircusTroupe', id);
    if (!row) return [];
    const [levels, rewards] = [listCell<number>(row.Lev), listCell<ItemPair[]>(row.Rewards)];
    return prize({ type: row.Type, levels, rewards }, score, figure, plays);
  }

  /**
   * `figure`: pairs found, or the level of the ball game. `plays` were spent at once, and each wins; without any the server
   * has refused the game, which wins nothing.
   */
  showResultInfo(id: number, score: number, figure: number, best: number, plays = 1): void {
    const awards = this.prizeFor(id, score, figure, plays);
    const result: MiniGameResultData = { gameID: id, score, exData: figure, log: 0, awards };
    const { Type: type } = csvMgr.getDataById('CircusTroupe', id) ?? {};
    if (type !== undefined) {
      result.log = this.getMiniGameLogScore(type);
      if (plays > 0) this.updateMiniGameLogScore(type, best);
    }
    const hasWon = result.awards.length > 0;
    CGame.ui.showPanel(
      hasWon ? 'FightVictoryWnd' : 'FightDefeatWnd',
      ConstFightOpenType.TYPE_29_MiniGame,
      result,
    );
  }
}
