// The tax hall: a levy brings gold by the best house, times luck. The first of a day are free, then they cost ever more.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { cashForLevy } from '#data/city/cash';
import { TaxHallData } from '#data/city/TaxHallData';
import { TaxHallMgr } from '#data/city/TaxHallMgr';
import { GlobalData } from '#data/player/GlobalData';
import { tell } from '#data/tell';
import { CMapData } from '#map/data/CMapData';
import { BuildType, LEVIES_A_DAY, MapObjType, MINUTES_OF_A_LEVY, TokenType } from '#protocol/index';
import { e } from '#types/events';
import { type UI_RoomLine, UI_TaxHallWnd } from '#ui/bindings/TaxHallRes';
import { CommonTip, ItemTipType } from '#ui/common/CommonTip';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

const ALL_DONE = 20563;
const SURE = 21141;
const DONE = 30025;
const FREE = 30026;
const LUCK_TELLS = 30022;
const LUCK_FULL = 30024;
const BONUS = 30021;
const HOUSES = 50608;
const TIMES = 30002;
/** A jackpot brings so many times the gold; luck for it fills up over as many levies. */
const JACKPOT = 10;
/** Pages of `hitControl` by the least multiplier. */
const HITS = [1, 2, 5, 10];
/** Ticks for which a multiplier stands before the next. */
const TURN = 4;

/** Actions of the movie. */
const [COINS, IDLE] = ['1', '2'];

/**
 * Read anew at each call and not kept in the window, so the price, the texts and the check after
 * the question all go by the count of that moment.
 */
const taxesDone = (): number => App.P.getTaxTHit();

/**
 * `done` counts the levies already made, so this is the price of the one after them. A result of 0
 * means that it is free: `levy` then sends without asking.
 */
function costOfNext(done: number): number {
  const limits = Global.it();
  const [free, each, most] = [limits.getTaxFreeNum(), limits.getTaxCash(), limits.getTaxCostMaxNum()];
  return cashForLevy(done, { free, each, most });
}

/**
 * Two digits at least: 1 gives "01", 10 stays "10". The turning labels and the result of a levy
 * both pass through here, so they look alike.
 */
const timesText = (multiplier: number): string => String(multiplier).padStart(2, '0');

/** "01", "02", "10": what a levy can be multiplied with. */
export const multipliers = (chances: readonly number[]): string[] =>
  chances.flatMap((chance, i) => (chance > 0 ? timesText(i + 1) : []));

type Kind = readonly [level: number, count: number];

/**
 * Counts the player's houses by level, lowest level first: houses of levels 3, 1 and 3 give [[1,
 * 1], [3, 2]]. Each pair becomes one `RoomLine`.
 */
function houses(): Kind[] {
  const counts = new Map<number, number>();
  for (const { type, cfgID } of CMapData.it().getAllUnit().values()) {
    // Units that aren't buildings get null instead of a row, and the check below drops them
    // together with buildings of other types.
    const row = type === MapObjType.Build ? csvMgr.getDataById('Build', cfgID) : null;
    if (row?.Type !== BuildType.House) continue;
    const level = row?.Level;
    counts.set(level, (counts.get(level) ?? 0) + 1);
  }
  // A Map keeps the order in which levels were first met on the map, so they must be sorted here.
  return [...counts].sort(([a], [b]) => a - b);
}

/**
 * Both buttons end in `levy`, which sends the request or first asks for payment. The answer comes
 * back as an event: `showHit` shows its gold and multiplier, then draws count, price and luck anew
 * through `refresh`.
 */
export class TaxHallWnd extends UIWindow<UI_TaxHallWnd> {
  static {
    this.register(UI_TaxHallWnd, { closedBy: ['btnClose'] });
  }

  private idle: Armature | null = null;
  /**
   * Null while no coins fall; `throwCoins` sets it and its end callback clears it.
   */
  private coins: Armature | null = null;
  private labels: string[] = [];
  /**
   * Counts the e97777 events, but only those that come while no result of a levy is shown.
   */
  private ticks = 0;

  override onInit(): void {
    this.captions({ btnTaxation: 23147, txtGetTitle: 23148, txtInfo_1: 23149 });
    this.labels = multipliers(Global.it().getTaxBei());
    this.rowsOf(this.view.numList, RoomLine)(houses());
    this.refresh();
    // Must come before the coins: their callbacks hide and show this movie, and skip that as long
    // as there is none.
    this.idle = this.play(IDLE, 0);
    this.throwCoins();
    TaxHallMgr.it().sendTaxOpen();
  }

  protected override regEvent(): void {
    const { btnFreeBuy, btnTaxation } = this.view;
    // Both buttons share one handler: whether a levy is free follows from the count, not from the
    // button that was tapped.
    btnFreeBuy.onClick(this.levy, this);
    btnTaxation.onClick(this.levy, this);
    this.listen(e.e18001, this.refresh);
    this.listen(e.e18002, this.showHit);
    // The first levies are free again.
    this.listen(e.e11008, () => TaxHallMgr.it().sendTaxOpen());
    this.listen(e.e97777, this.turnMultiplier);
  }

  /**
   * `play` creates these movies by hand, so the window has to destroy them itself. Either may be
   * null, as the coins are once they have fallen.
   */
  protected override onDestroyChildren(): void {
    this.idle?.destroy();
    this.coins?.destroy();
  }

  // ---- drawing -------------------------------------------------------------------------------------------------------

  private refresh(): void {
    const { view } = this;
    const limits = Global.it();
    const bonus = TaxHallData.it().getAddF();
    const free = limits.getTaxFreeNum();
    const done = taxesDone();
    view.txtDesc.text = LMgr.Targs(LUCK_TELLS, limits.getTaxLuck(), JACKPOT);
    // The bonus is a fraction: 0.25 multiplies the gold by 1.25 here and is written as 25 in
    // `txtGain`.
    view.txtGet.text = CMath.numToString(MINUTES_OF_A_LEVY * CMapData.it().getMaxHouseOutput() * (1 + bonus));
    view.txtCount.text = LMgr.Targs(DONE, done, LEVIES_A_DAY);
    // Rounded because a product of fractions may miss the whole number: 100 * 0.07 gives
    // 7.000000000000001.
    view.txtGain.text = LMgr.Targs(BONUS, Math.round(100 * bonus));
    // With 3 free levies this is off for 0 to 2 done and turns on at 3, from where the next one
    // has a price.
    view.FreeControl.isOn = done >= free;
    view.btnFreeBuy.title = LMgr.Targs(FREE, done, free);
    view.btnTaxation.txtCost.text = String(costOfNext(done));
    view.btnTaxation.visible = done < LEVIES_A_DAY;
    // Without user data the luck counts as 0, so the bar can still be drawn.
    const luck = App.P.getUserData()?.TaxLHit ?? 0;
    view.txtBar.text = LMgr.Targs(LUCK_FULL, limits.getTaxLuck());
    view.progressBar.max = limits.getTaxLuck();
    view.progressBar.value = luck;
    view.progressBar.titleStr.text = `${luck}/${limits.getTaxLuck()}`;
  }

  /** That of a levy stands still beside its gold. */
  private turnMultiplier(): void {
    // The order matters: while a result is visible the count isn't raised at all. Otherwise the
    // text changes at ticks 4, 8, 12 and so on.
    if (this.view.txtHit.visible || ++this.ticks % TURN !== 0) return;
    const label = this.labels[Math.round(Math.random() * (this.labels.length - 1))];
    // With no labels the index comes out as 0 or -1 and finds nothing, so the text stays as it
    // was.
    if (label) this.view.txtCrit.text = `x${label}`;
  }

  private showHit(): void {
    const { comHit, txtHit, txtCrit, hitTrans } = this.view;
    const { it } = TaxHallData;
    // Takes the last page whose least multiplier is reached: 7 passes 1, 2 and 5 and gives page 2,
    // while 10 gives page 3.
    comHit.hitControl.selectedIndex = HITS.findLastIndex((least) => it().getBei() >= least);
    txtHit.text = `+${CMath.numToString(it().getGold())}`;
    txtCrit.text = `x${timesText(Math.max(1, it().getBei()))}`;
    // A visible `txtHit` also stops `turnMultiplier`, so the multiplier just written stays until
    // the transition ends and hides both again.
    comHit.visible = txtHit.visible = true;
    hitTrans.play(() => {
      comHit.visible = txtHit.visible = false;
    });
    this.refresh();
    this.throwCoins();
  }

  /**
   * Both movies are placed on the same display object, which is why the idle one is hidden while
   * coins fall. The callbacks run with this window as their `this`.
   */
  private play(action: string, times: number, onBegin?: () => void, onEnd?: () => void): Armature {
    const { displayObject } = this.view.loadArmature_1;
    return Armature.create(
      displayObject,
      'lianjin',
      action,
      0,
      0,
      times,
      1,
      false,
      onBegin,
      this,
      onEnd,
      this,
    );
  }

  /** In the place of the scales that sway. */
  private throwCoins(): void {
    // Another levy may be answered while coins still fall: the old movie goes before the new one
    // takes its field.
    this.coins?.destroy();
    // Makes a callback for either end of the movie. With false it only hides the idle one; with
    // true it shows that again and clears the coins away.
    const showIdle = (shown: boolean) => () => {
      if (this.idle) this.idle.visible = shown;
      if (!shown) return;
      this.coins?.destroy();
      this.coins = null;
    };
    this.coins = this.play(COINS, 1, showIdle(false), showIdle(true));
  }

  // ---- a levy --------------------------------------------------------------------------------------------------------

  private levy(): void {
    // The checks go from the day's limit to the money and then to the question. A price equal to
    // the cash at hand is still payable, and a free levy is never asked about.
    const cost = costOfNext(taxesDone());
    if (taxesDone() >= LEVIES_A_DAY) tell(ALL_DONE);
    else if (cost > App.P.getEMoney()) App.U.gotoShopUI();
    else if (cost > 0 && GlobalData.IsAskTaxBuy) this.askToPay(cost);
    else TaxHallMgr.it().sendTaxHall();
  }

  /** An earlier levy may be answered while he thinks: then the next one has another price. */
  private askToPay(cost: number): void {
    const jade = App.P.getTokenCfgID(TokenType.Cash);
    CommonTip.showItemTip(LMgr.TN(SURE), jade, cost, ItemTipType.ITEM_TIP_TYPE_1, (ticked) => {
      // The question showed `cost`; if the price has since risen, say from 20 to 30, `levy` starts
      // over with all its checks and can ask for 30. The same or a lower price goes through.
      if (costOfNext(taxesDone()) > cost) {
        this.levy();
        return;
      }
      // Reached only when the levy is really sent, so a tick given at an outdated price doesn't
      // count. The choice lives in `GlobalData` and outlasts this window.
      if (ticked) GlobalData.IsAskTaxBuy = false;
      TaxHallMgr.it().sendTaxHall();
    });
  }
}

/**
 * Declared below the window that uses it, which works because `onInit` runs only after the whole
 * module has been loaded.
 */
class RoomLine extends UIComponent<UI_RoomLine> {
  static {
    register('RoomLine', this);
  }

  show([level, count]: Kind): void {
    this.view.txtName.text = LMgr.Targs(HOUSES, level);
    this.view.txtCount.text = LMgr.Targs(TIMES, count);
  }
}
