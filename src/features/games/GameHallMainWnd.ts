// The game hall: which games are open today, the coins that buy plays, and the lanterns that games win.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { MiniGameData } from '#data/games/MiniGameData';
import { getCostCfgID } from '#data/items/amounts';
import { itemInfo } from '#data/items/itemInfo';
import { NewShopType, TokenType } from '#protocol/index';
import { MiniGameType } from '#types/cdef/screens';
import { e } from '#types/events';
import { type UI_GameHallCell, UI_GameHallMainWnd } from '#ui/bindings/GameHallRes';
import { CommonTip } from '#ui/common/CommonTip';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

const COINS = 21062;
const SHOP = 'game.shop';
const DAY = 86_400;

/**
 * One game in the list. The switch `IsActivited` of its view is also its memory: `setData` sets
 * it, and the window asks `IsOpen` when the row is tapped.
 */
export class GameHallCell extends UIComponent<UI_GameHallCell> {
  setData(type: number): void {
    const { view } = this;
    const row = csvMgr.getDataBy('CircusTroupe', { Type: type });
    if (row) {
      view.imgLoader.url = `gameHall_type${type}_png`;
      view.txtName.text = LMgr.TC(row.Name);
      view.txtDesc.text = LMgr.TC(row.Dsc);
    }
    // The texts come from a row found by type, but free plays and opening time from the row whose
    // id the player's record names. Without a record there are no free plays and the game is
    // closed.
    const record = MiniGameData.it().getInfoByType(type);
    const own = record && csvMgr.getDataById('CircusTroupe', record.Id);
    // What the row grants less what the record counts: 3 less 1 leaves 2 and lights the dot, 3
    // less 3 puts it out.
    const free = own ? own.Free - record.Free : 0;
    view.ShowRedDot.isOn = free > 0;
    view.redDot.numStr.text = free;
    // Open until `Days` days after `ScoreT`, both sides in seconds: from 1,000,000 and with 2
    // days, it's closed as soon as the server time is 1,172,800.
    view.IsActivited.isOn =
      Boolean(own) && CGame.time.serverTime < (record?.ScoreT ?? 0) + DAY * (own?.Days ?? 0);
  }

  IsOpen(): boolean {
    return this.view.IsActivited.isOn;
  }

  getDesc(): string {
    return this.view.txtDesc.text;
  }
}

export class GameHallMainWnd extends UIWindow<UI_GameHallMainWnd> {
  static {
    this.register(UI_GameHallMainWnd, { title: 21061, coversMap: true });
  }

  private readonly token = itemInfo(getCostCfgID(TokenType.CircusTroupe));
  private types: number[] = [];
  private readonly cells: GameHallCell[] = [];
  private showGames!: ShowRows<number>;

  override onInit(): void {
    const { view } = this;
    this.frame.setExtendBackground('gameHall_bg_jpg');
    this.frame.setExtendBackgroundVisible(true);
    this.frame.setAdImage('gameHall_banner_jpg');
    this.frame.setAdImageVisible(true);
    view.btnShop.title = LMgr.TN(SHOP);
    // Either of the two checks is enough to hide the shop.
    view.btnShop.visible = !ChannelMgr.it().hidePayAc() && !ChannelMgr.it().delayHidePayAc();
    view.loadIcon.url = this.token?.row.Icon ?? '';
    const types = csvMgr.getDataArr('CircusTroupe', {}).map(({ Type }) => Type);
    // Several rows may share a type; the set keeps one of each in the order of the table. A place
    // in this list is also the place in `cells`, and `open` relies on that.
    this.types = [...new Set(types)];
    // The tutorial finds games by these names.
    this.showGames = this.rowsOf(view.lstGames, GameHallCell, (cell, type: number, place) => {
      this.cells[place] = cell;
      cell.viewName = `gameCell_${place}`;
      cell.setData(type);
    });
    for (const change of [e.e28001, e.e28002] as const) this.listen(change, this.refresh);
    this.listenToGoods(this.refresh);
    // The first filling goes the same way as later changes, and needs `showGames` from above.
    this.refresh();
  }

  protected override regEvent(): void {
    const { view } = this;
    const coin = Global.it().getMiniGameCoinID();
    view.btnAdd.onClick(() => CGame.ui.showPanel('CommonAccessPanel', coin), this);
    view.btnShop.onClick(() => CGame.ui.showPanel('ExpeditionShopWnd', NewShopType._12), this);
    view.lstGames.onRowClick((_, place) => this.open(place), this);
  }

  /**
   * Two separate amounts: the coin that the config names, and the token of the games, which is
   * left out if its item isn't known.
   */
  private refresh(): void {
    this.showGames(this.types);
    const coins = App.U.getTotalAmount(Global.it().getMiniGameCoinID());
    this.view.txtCount.text = LMgr.Targs(COINS, coins);
    const { token } = this;
    if (token) this.view.hasResValue.text = CMath.numToString(App.U.getTotalAmount(token.row.Id));
  }

  private open(place: number): void {
    const cell = this.cells[place];
    // A closed game answers a tap with its own description as a tip.
    if (!cell?.IsOpen()) CommonTip.showLabelTip(cell?.getDesc() ?? '');
    else if (this.types[place] === MiniGameType.TYPE_1) CGame.ui.showPanel('GameMemoryCardWnd');
    else if (this.types[place] === MiniGameType.TYPE_2) CGame.ui.showPanel('GameMagicBallWnd');
  }
}
