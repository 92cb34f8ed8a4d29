// Hires a hero of an ally for a battle of the expedition; who has no hire left today can buy one more.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { OK } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { ExpeditionMgr } from '#data/expedition/ExpeditionMgr';
import { getItemName } from '#data/items/names';
import { tell } from '#data/tell';
import type { GangRentHeroObj } from '#protocol/index';
import { e } from '#types/events';
import { UI_FightNewRentHeroChooseWnd } from '#ui/bindings/FightNewRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { TabBar } from '#ui/common/controls/TabBar';
import { CHeroIcon } from '#ui/common/icons/CHeroIcon';
import { ComAttrCell_5 } from '#ui/common/rows/attributeRows';
import { ComHeroRentCell } from '#ui/common/rows/ComHeroRentCell';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { hiresLeft } from '../plan/Leaders';
import { type ForHire, heroesForHire, inOrder, isSamePick } from './hiring';

/**
 * Shows who can be hired, tracks the choice and passes it on. The rows come with e54016, and the
 * query goes out only once the window is shown, so list and card start empty. `heroes` keeps
 * everyone who can be hired whatever the tab, `before` stays as it was at opening, and `picked`
 * follows the clicks; rows and card are drawn again from these and the tab. The choice leaves as
 * event e26004, either straight from the button or when e54019 is heard.
 */
const LEFT = 52567;
const BOUGHT = 52568;
const NO_MORE = 52569;
const BUY_ONE = 52570;
/** All of them, then by the troops that they lead. */
const TABS = ([52554, 30030, 30031, 30032, 52555] as const).map((title) => ({ title }));

/**
 * Counts as 0 while there is no gang info.
 */
const boughtToday = (): number => App.P.getGangInfo()?.RentHeroBuy ?? 0;
/** How many hires the player's VIP level sells a day. */
function mostBought(): number | null {
  const row = csvMgr.getDataById('Vip', App.P.getVip());
  // Null when the table has no row for the VIP level: the count then stays blank and nothing is
  // offered for sale.
  return row ? row.RentHeroBuy : null;
}

export class FightNewRentHeroChooseWnd extends UIWindow<UI_FightNewRentHeroChooseWnd> {
  static {
    this.register(UI_FightNewRentHeroChooseWnd, { title: 20595, coversMap: true });
  }

  /** Who had the place when the window opened. */
  private before: GangRentHeroObj | null = null;
  /**
   * May stand outside the open tab, and may even be missing from `heroes`; then the card is blank,
   * yet he is still picked.
   */
  private picked: GangRentHeroObj | null = null;
  private tab = 0;
  private heroes: readonly ForHire[] = [];
  private showRows!: ShowRows<ForHire>;
  private showBonuses!: ShowRows<string>;
  private card!: CHeroIcon;

  override onInit(_kind: number, before: GangRentHeroObj | null = null): void {
    const { view } = this;
    this.before = this.picked = before;
    this.own(TabBar.on(view.tabList, TABS, (index: number) => this.openTab(index)));
    this.card = this.own(CHeroIcon.on(view.heroCell));
    view.rentBtn.title = LMgr.TN(OK);
    view.hasRentNum.text = LMgr.Targs(LEFT, hiresLeft());
    const most = mostBought();
    view.buyRentNum.text = most === null ? '' : LMgr.Targs(BOUGHT, boughtToday(), most);
    for (const each of [view.list, view.attrList]) each.setVirtual();
    this.showRows = this.rowsOf(view.list, ComHeroRentCell, this.drawRow);
    this.showBonuses = this.rowsOf(view.attrList, ComAttrCell_5);
    // No hero has arrived yet, so this blanks the card and the bonuses even when `before` is set.
    // They fill when `showHeroes` runs.
    this.showPicked();
  }

  protected override regEvent(): void {
    this.view.rentBtn.onClick(this.hire, this);
    this.listen(e.e54016, this.showHeroes);
    this.listen(e.e54019, this.accept);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    ExpeditionMgr.it().C2SGangRHQuery();
  }

  private showHeroes(lent: readonly GangRentHeroObj[]): void {
    this.heroes = heroesForHire(lent);
    this.showList(this.before);
  }

  private openTab(tab: number): void {
    if (tab === this.tab) return;
    this.tab = tab;
    this.showList(this.before);
    this.view.list.showRow(0);
  }

  private showList(pinned: GangRentHeroObj | null): void {
    // Tab 0 lets everybody through; the others are shifted by one, so tab 1 keeps `armType` 0 and
    // tab 4 keeps `armType` 3.
    const ofTab = this.heroes.filter(({ armType }) => this.tab === 0 || armType === this.tab - 1);
    this.showRows(inOrder(ofTab, pinned));
    this.showPicked();
  }

  private drawRow(row: ComHeroRentCell, hero: ForHire): void {
    row.upData(hero);
    // Each drawing compares with `picked` again, so the mark moves only when the rows are redrawn,
    // as `pick` does through `showList`.
    row.isSelectedAc(isSamePick(hero.itemData, this.picked));
    row.setCB(this.pick, this, hero.itemData);
  }

  private pick(hero: GangRentHeroObj): void {
    if (isSamePick(hero, this.picked)) return;
    this.picked = hero;
    // With null nobody is pinned: the rows stand by level, quality and `UId` alone, and the new
    // pick doesn't jump to the top.
    this.showList(null);
  }

  private showPicked(): void {
    const { view } = this;
    // Searches all of `heroes`, not just the tab's, so the card keeps its hero while the player
    // looks through other tabs.
    const found = this.heroes.find(({ itemData }) => isSamePick(itemData, this.picked));
    view.isChooseData.selectedIndex = found ? 1 : 0;
    view.heroName.text = found ? LMgr.TC(found.name) : '';
    if (found) {
      const { Id, Star: star, Lv: level } = found.itemData.Hero;
      this.card.setData(Id, { checkOwn: false, star, level });
    } else this.card.clean(true);
    this.showBonuses(found?.attrListData ?? []);
  }

  // ---- hiring --------------------------------------------------------------------------------------------------------

  private hire(): void {
    // No pick, or the same hero of the same ally as before, changes nothing: the window closes
    // without an event.
    if (!this.picked || isSamePick(this.picked, this.before)) this.hiddenSelf();
    else if (hiresLeft() > 0) this.accept();
    else this.offerOneMore();
  }

  private offerOneMore(): void {
    const most = mostBought();
    // Only the first entry of the cost counts; an empty list gives item 0 and amount 0.
    const [[item, amount] = [0, 0]] = Global.it().getRentHeroBuyCost();
    if (most === null) return;
    // With 2 for sale a day, 1 bought goes on to the price and 2 bought ends here. The limit comes
    // before the purse, so nobody is sent to the shop for a hire that he can't buy.
    if (boughtToday() >= most) tell(NO_MORE);
    else if (App.U.getTotalAmount(item) < amount) App.U.gotoShopUI();
    else
      CommonTip.showTip({
        text: LMgr.Targs(BUY_ONE, amount, getItemName(item)),
        type: TipType.TIP_TYPE_2,
        // This only sends the purchase. The window stays open with its pick until e54019 runs
        // `accept`.
        onOk: () => ExpeditionMgr.it().C2SGangRHBuyNum(),
      });
  }

  private accept(): void {
    CGame.dispatchEvent(e.e26004, this.picked);
    this.hiddenSelf();
  }
}
