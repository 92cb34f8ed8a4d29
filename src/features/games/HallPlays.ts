// Plays of the game hall: free ones first, then those that cost coins, several at once if the player likes.
import { GameConfig } from '#core/config/GameConfig';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { Net } from '#core/net/Net';
import { csvMgr } from '#core/tables/csvMgr';
import { noteGame } from '#data/games/cutOff';
import { MiniGameData } from '#data/games/MiniGameData';
import { MiniGameMgr } from '#data/games/MiniGameMgr';
import type { CircusTroupeNode } from '#protocol/index';
import type { MiniGameType } from '#types/cdef/screens';
import { e } from '#types/events';
import type { UI_GameMagicBallWnd, UI_GameTimeSelectCell } from '#ui/bindings/GameHallRes';
import { Owner } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import type { Game, Plays } from './Plays';

/**
 * Ties a hall screen's start button, count menu and labels to the player's record for one type of
 * game. refresh works out the free and payable plays from the record, the CircusTroupe table and
 * the coins, clamps the chosen count and redraws; choosing a row or a change of goods leads back
 * to it. start only sends the request, and the event that answers it sets gameId and lets the Game
 * that was passed in begin. From then on results go out under gameId, not under the record's
 * current id.
 */
const COINS = 21062;
const FREE_LEFT = 21068;
const PAID_LEFT = 21069;
const NONE_LEFT = 21076;
const CHOSEN = 21250;
const FREE = 21251;
const COST = 21252;
const DAY = 86_400;
/** Of the menu's list, which then scrolls. */
const [ROW, EDGE, MOST_HIGH] = [50, 15, 265] as const;

const enum Menu {
  None = 0,
  Closed = 1,
  Open = 2,
}

/**
 * Just the parts used here, so another window whose binding has the same members can be passed as
 * well.
 */
export type StartView = Pick<
  UI_GameMagicBallWnd,
  | 'btnStart'
  | 'btnAdd'
  | 'comMenu'
  | 'lstMenu'
  | 'menuMask'
  | 'menuBgMask'
  | 'MenuModel'
  | 'ShowAddButton'
  | 'txtLastCount'
  | 'txtCostNum'
>;

class CountCell extends UIComponent<UI_GameTimeSelectCell> {
  show(text: string, isChosen: boolean): void {
    this.view.txtInfo.text = text;
    this.view.IsSelected.isOn = isChosen;
  }
}

export class HallPlays extends Owner(Object) implements Plays {
  private readonly coin = Global.it().getMiniGameCoinID();
  private readonly showCounts: (counts: readonly number[]) => void;
  /** Plays that the next game takes. */
  private chosen = 1;
  private free = 0;
  /** As many more as the player's coins and the day allow. */
  private payable = 0;
  /** The game that is under way, also when the day has changed since. */
  private gameId = 0;
  /**
   * Counts calls of report since the game started, not time by a clock.
   */
  private seconds = 0;

  /** `patience`: seconds after which a result that nobody has answered is told again. */
  constructor(
    private readonly view: StartView,
    private readonly type: MiniGameType,
    private readonly patience: number,
    private readonly game: Game,
  ) {
    super();
    view.lstMenu.setVirtual();
    // Each row compares itself with chosen while it is drawn, so the list must be shown again
    // after chosen changes; refresh does that through showMenu.
    this.showCounts = this.rowsOf(view.lstMenu, CountCell, (cell, count: number) =>
      cell.show(this.describe(count), count === this.chosen),
    );
    view.comMenu.onClick(() => this.turnMenu(Menu.Open), this);
    view.menuMask.onClick(() => this.turnMenu(Menu.Closed), this);
    view.lstMenu.onRowClick((_, row) => this.choose(row + 1), this);
    view.btnAdd.onClick(this.findCoins, this);
    this.listen(e.e28001, this.refresh);
    this.listenToGoods(this.refresh);
    this.listen(e.e28004, this.onStarted);
    this.listen(e.e28005, (id) => id === this.gameId && this.game.finish());
  }

  private get record(): CircusTroupeNode | null {
    return MiniGameData.it().getInfoByType(this.type);
  }

  get isAsked(): boolean {
    return Net.isAsked('C2S_CircusTroupeStart');
  }

  /**
   * Seconds until a day has passed since ScoreT, null without a record. With ScoreT 1000 and a
   * server time of 80000 it is 1000 + 86400 - 80000 = 7400.
   */
  get renewal(): number | null {
    const { record } = this;
    return record && Math.max(0, record.ScoreT + DAY - CGame.time.serverTime);
  }

  /**
   * Asking has an effect: a true answer also calls SetMiniGameHelpFlag, so keep the answer instead
   * of asking twice. Without a guild it is false.
   */
  needsHelp(): boolean {
    const isNew = CGame.guild?.IsNeedShowMiniGameHelp(this.type) ?? false;
    if (isNew) CGame.guild?.SetMiniGameHelpFlag(this.type);
    return isNew;
  }

  // ---- what is left ------------------------------------------------------------------------------------------------------

  refresh(): void {
    const { view, record, coin } = this;
    const row = record && csvMgr.getDataById('CircusTroupe', record.Id);
    const coins = App.U.getTotalAmount(coin);
    const paid = row ? row.Play - record.Play : 0;
    this.free = row ? Math.max(0, row.Free - record.Free) : 0;
    this.payable = Math.max(0, Math.min(coins, paid));
    const { free, payable } = this;
    // With 2 free plays, 3 paid ones open and 1 coin, payable is 1, so a choice of 5 drops to 3
    // and costs 1. The floor of 1 holds even when nothing is left.
    this.chosen = Math.max(1, Math.min(this.chosen, free + payable));
    const cost = Math.max(0, this.chosen - free);

    view.txtCostNum.text = LMgr.Targs(COINS, coins);
    if (free > 0) view.txtLastCount.text = LMgr.Targs(FREE_LEFT, free, row?.Free ?? 0);
    else view.txtLastCount.text = paid > 0 ? LMgr.Targs(PAID_LEFT, paid, row?.Play ?? 0) : LMgr.TN(NONE_LEFT);
    view.ShowAddButton.isOn = cost > 0 && paid > 0;
    // Tests paid, not payable: without coins the button still works, and start then opens the coin
    // panel because 1 is more than 0 + 0.
    view.btnStart.enabled = free > 0 || paid > 0;
    view.btnStart.ButtonModel.isOn = cost > 0;
    view.btnStart.txtCount.text = cost;
    App.U.setCommonCostInfo(view.btnStart.costIcon, coin);
    this.showMenu();
  }

  private showMenu(): void {
    const { view, free, payable } = this;
    const counts = GameConfig.getYuYue() ? 0 : free + payable;
    // Every refresh leaves the menu closed, which is also how it shuts after a row is chosen.
    view.MenuModel.selectedIndex = counts > 0 ? Menu.Closed : Menu.None;
    // 3 plays give 165, 5 give exactly 265, and from 6 on the height stays there.
    const height = Math.min(MOST_HIGH, counts * ROW + EDGE);
    view.lstMenu.height = height;
    view.menuBgMask.height = height + 10;
    view.comMenu.txtInfo.text = this.describe(this.chosen);
    this.showCounts(Array.from({ length: counts }, (_, row) => row + 1));
  }

  /**
   * Free plays are used up first: with 2 free, a count of 3 reads as 3 chosen, 2 free and 1 to
   * pay. Parts that would be zero are left out.
   */
  private describe(count: number): string {
    const cost = count - this.free;
    return [
      LMgr.Targs(CHOSEN, count),
      ...(this.free > 0 ? [LMgr.Targs(FREE, Math.min(count, this.free))] : []),
      ...(cost > 0 ? [LMgr.Targs(COST, App.U.getItemName(this.coin, true), cost)] : []),
    ].join(', ');
  }

  private turnMenu(page: Menu): void {
    this.view.MenuModel.selectedIndex = page;
  }

  private choose(count: number): void {
    this.chosen = count;
    this.refresh();
  }

  private findCoins(): void {
    CGame.ui.showPanel('CommonAccessPanel', this.coin);
  }

  // ---- a game --------------------------------------------------------------------------------------------------------------

  start(): void {
    const { record, chosen } = this;
    if (!record) return;
    if (chosen <= this.free + this.payable) MiniGameMgr.it().sendMiniGameStart(record.Id, chosen);
    else this.findCoins();
  }

  private onStarted(id: number): void {
    // The event may concern another game, and without a record no id matches.
    if (id !== this.record?.Id) return;
    this.gameId = id;
    this.chosen = 1;
    this.seconds = 0;
    this.game.begin();
  }

  /** Where nothing is won yet, a game that is cut off may begin again. */
  note(score: number, figure: number): void {
    const isWon = MiniGameData.it().prizeFor(this.gameId, score, figure).length > 0;
    if (isWon) noteGame('C2S_CircusTroupeEnd', { Id: this.gameId, Point: score, Ex: figure });
  }

  report(score: number, figure: number): void {
    // Meant to be called once a second. The count is raised after the test, so with a patience of
    // 5 the 1st, 6th and 11th calls send.
    if (this.seconds++ % this.patience === 0) MiniGameMgr.it().sendMiniGameEnd(this.gameId, score, figure);
  }

  onDestroy(): void {
    this.giveBack();
  }
}
