// The first purchase: three days of rewards, each to be claimed on its own day.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { CLAIMED, PRICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { FirstRechargeData } from '#data/recharge/FirstRechargeData';
import { FirstTopUpMgr } from '#data/recharge/FirstTopUpMgr';
import { RechargeMgr } from '#data/recharge/RechargeMgr';
import { resources } from '#engine/index';
import { type ItemPair, RechType } from '#protocol/index';
import { e } from '#types/events';
import { UI_FirstRechargeWnd, type UI_FirstTopUpItemCell_2 } from '#ui/bindings/FirstTopUpRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { captions } from '#ui/framework/captions';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { keepInside } from './keepInside';

const WORTH = 21263;
const CLAIM = 20449;
const THREE_DAYS = 21261;
const DOUBLED = 21306;
const TIME_LEFT = 21109;
const CAPTIONS = {
  btnPage1: 54733,
  btnPage2: 54734,
  btnPage3: 54735,
  txtDesc: 54736,
  desStr: 54857,
} as const;
const POPUP = 'CommonGetRewardPanel';

/** Pages of `ButtonType`. */
const enum Shows {
  Pay = 0,
  Claim = 1,
  Taken = 2,
}

const store = () => FirstRechargeData.it();

/** Not every game has it. */
const ownPicture = (name: string): string => (resources.has(name) ? name : '');

/**
 * The selected page is the day, and almost everything shown depends on it. So a change of page, a
 * payment or a claim all end in refresh, which reads the state from the store and draws the whole
 * page again.
 */
export class FirstRechargWnd extends UIWindow<UI_FirstRechargeWnd> {
  static {
    this.register(UI_FirstRechargeWnd, { name: 'FirstRechargWnd', closedBy: ['bgMask'] });
  }

  /**
   * Stays null when the table has no goods of this kind; the pay button then keeps its title
   * without a price.
   */
  private goods: Row<'RechargeShop'> | null = null;
  /**
   * The order counts: refresh changes the action of the one at index 1.
   */
  private movies: Armature[] = [];
  private showAwards!: ShowRows<ItemPair>;
  private showExtras!: ShowRows<ItemPair>;

  private get info() {
    return this.view.comInfo;
  }

  override onInit(): void {
    const { info } = this;
    captions(info, CAPTIONS);
    info.bgLoader.url = 'firstBg_0_png';
    info.loadBg.url = ownPicture('firstBg_1_png');
    info.loadIcon.url = 'firstIcon_0_png';
    this.goods = RechargeMgr.it().getRechargeCfg(RechType.Recharge2)[0] ?? null;
    if (this.goods) {
      info.btnPay.title = LMgr.Targs(PRICE, this.goods.UIMoney);
      info.btnPay.desStr.text = LMgr.Targs(WORTH, Global.it().getFirstRechargeUIMoney());
    }
    // Whether the day is taken is asked while a row is drawn, so the rows must be shown again
    // after a claim for the mark to appear.
    this.showAwards = this.rowsOf(info.lstAwards, FirstTopUpItemCell_2, (cell, pair: ItemPair) =>
      cell.show(pair, store().IsComplete(this.day)),
    );
    this.showExtras = this.rowsOf(info.lstExAwards, CAwardIcon, null, { amount: true });
    const play = (name: string, action: string) =>
      Armature.create(info.imgHero.displayObject, name, action, 0, 0, 0);
    keepInside(info.bgLoader, info.imgHero);
    this.movies = [play('cheng', 'xia'), play('kaisa', '1'), play('cheng', 'shang')];
    // Has to come last, since it uses the movies and both row functions made above.
    this.refresh();
  }

  protected override regEvent(): void {
    const { info } = this;
    info.btnClose.onClick(this.hiddenSelf, this);
    info.PageIndex.onChange(this.refresh, this);
    info.btnPay.onClick(() => RechargeMgr.it().requireRechangeAc(this.goods), this);
    info.btnGet.onClick(() => {
      // A greyed button may still be tapped, so the claim is checked again here before it is sent.
      // The server gets the day counted from 0.
      if (store().IsCanGetReward(this.day)) FirstTopUpMgr.it().sendGetFirstRechargeGift(this.day);
    }, this);
    this.listen(e.e99999, this.showNote);
    this.listen(e.e55001, this.refresh);
    this.listen(e.e11008, this.refresh);
    // The popup of what he has got stands alone.
    for (const change of [e.e21001, e.e21002] as const)
      this.listen(change, () => {
        // Runs on both events, so the window hides while the popup is there and returns when it is
        // gone.
        this.visible = CGame.ui.getPanelByName(POPUP) === null;
      });
  }

  protected override onDestroyChildren(): void {
    // The movies were not handed to `own`, so the window has to destroy them itself.
    for (const movie of this.movies) movie.destroy();
  }

  private get day(): number {
    // Counts from 0: btnPage1 is day 0 and btnPage3 is day 2.
    return this.info.PageIndex.selectedIndex;
  }

  private refresh(): void {
    const { info, day } = this;
    // Actions are named from 1, days count from 0: on day 0 the action '1' plays.
    this.movies[1]?.setAction(String(day + 1), 0);
    info.loadDes.url = ownPicture(`firstDes_${day}_png`);
    const isTaken = store().IsComplete(day);
    const isDue = store().IsCanGetReward(day);
    // Taken comes first, because a day that was claimed has also been paid for. A paid day that
    // isn't due yet still shows the claim button, greyed by the lines below.
    info.ButtonType.selectedIndex = isTaken ? Shows.Taken : store().IsRecharged() ? Shows.Claim : Shows.Pay;
    info.btnGet.title = LMgr.TN(isTaken ? CLAIMED : CLAIM);
    info.btnGet.desStr.text = '';
    info.btnGet.grayed = info.btnGet.isGrayed.isOn = !isDue;
    // A dot calls the player to another page, so the page he is on gets none even if its gift is
    // due.
    for (const [i, button] of [info.btnPage1, info.btnPage2, info.btnPage3].entries())
      button.ShowRedDot.isOn = i !== day && store().IsCanGetReward(i);
    const row = csvMgr.getDataById('Recharge2', day);
    this.showAwards(App.U.getSortAwardList(listCell<ItemPair>(row?.Rewards)) as readonly ItemPair[]);
    this.showExtras(App.U.getSortAwardList(listCell<ItemPair>(row?.OtherRewards)) as readonly ItemPair[]);
    this.showNote();
  }

  /** The offer may be prolonged for a while. */
  private showNote(): void {
    // After the purchase there is nothing left to prolong, so the time counts as 0 and no
    // countdown is shown.
    const left = store().IsRecharged() ? 0 : CGame.time.getLastSec(store().getExtendTime());
    this.info.TipColor.isOn = left === 0;
    this.info.showLimitGift.isOn = left > 0;
    const note = left > 0 ? LMgr.Targs(TIME_LEFT, CGame.time.formatSec(left, true)) : LMgr.TN(THREE_DAYS);
    // The note on doubled rewards takes precedence over both other texts, but needs a purchase.
    this.info.txtExtendDesc.text =
      store().IsRecharged() && store().IsDoubleReward() ? LMgr.TN(DOUBLED) : note;
  }
}

class FirstTopUpItemCell_2 extends UIComponent<UI_FirstTopUpItemCell_2> {
  private icon!: CItemIcon;

  override onInit(): void {
    this.icon = this.own(CItemIcon.on(this.view.itemCell));
    this.icon.isShowNum = true;
  }

  /**
   * Called for each drawn row, so it sets both the item and the mark; a row used again for another
   * day must not keep the old one.
   */
  show([item, amount]: ItemPair, isTaken: boolean): void {
    this.icon.setConfigData(item, amount);
    this.view.getState.isOn = isTaken;
  }
}
