// The shop: jade for money, what a share or a video brings, the travelling merchant, and goods for jade.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { SOLD_OUT } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { getItemName } from '#data/items/names';
import { RechargeMgr } from '#data/recharge/RechargeMgr';
import { WXShareData } from '#data/sharing/WXShareData';
import { allGoods, type Goods, goodsByType, leftOf, priceOf } from '#data/shops/goods';
import { NewShopData } from '#data/shops/NewShopData';
import { ShopMgr } from '#data/shops/ShopMgr';
import { inform, tell, toast } from '#data/tell';
import { BuildType, type ItemPair, RechType, WXShareType } from '#protocol/index';
import { e } from '#types/events';
import type { TimeLimitedShopData } from '#types/records';
import { GiftShopPage, SHOP_TYPE } from '#types/shops';
import { UI_GiftShopWnd } from '#ui/bindings/ShopRes';
import { type Tab, TabBar } from '#ui/common/controls/TabBar';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { replacementOf } from '#ui/utils/shareOffers';
import { type Heap, ShopCoinCell } from './ShopCoinCell';
import { Offer, ShopGiftCell, type ShownGoods } from './ShopGiftCell';

const CAPTIONS = {
  desStr: 23171,
  btnFree: 23167,
  btnRefresh: 23168,
  txtInfo_1: 23169,
  shareRefreshBtn: 23170,
  shareBuyNum: 23172,
  txtJade: 'shop.jadeAbout',
} as const;
const LEAVES = 20135;
const RENEWED = 20136;
const COMES = 20137;
const NOT_RENEWED = 20140;
const VIP = 20603;
const AND_UP = 30109;
const DOUBLE = 50203;
const PRICE = 50205;
const WAIT = 53862;
const VOUCHERS = 53857;
const RENEW_VIDEOS = 53858;
const NO_SHARES = 53860;
const SHARES_LEFT = 53861;
const FREE = 52528;

/** Pages of `ActiveStatue`: the merchant. */
const enum Merchant {
  Elsewhere = 0,
  Away = 1,
  Here = 2,
  /** He won't open his other bag any more. */
  Tired = 3,
}

const shop = () => App.P.getShopData();

interface Page extends Tab {
  page: GiftShopPage;
}

const pages = (): Page[] => {
  const channel = ChannelMgr.it();
  const all: (Page & { shown: boolean })[] = [
    { page: GiftShopPage.PAGE_EMONEY, title: 30068, shown: !channel.hidesPayment() },
    {
      page: GiftShopPage.PAGE_SHARE,
      title: 53856,
      shown: channel.isShareAd(WXShareType._6),
      hasNews: () => NewShopData.it().videoShopBuyRP.redNum > 0,
    },
    {
      page: GiftShopPage.PAGE_LIMIT_TIME,
      title: 20124,
      shown: App.M?.isHasBuildBuilding(BuildType.GiftShop) ?? false,
      hasNews: () => shop().IsShowTimeLimitRedHotFlag(),
    },
    { page: GiftShopPage.PAGE_USUAL, title: 30139, shown: true },
    { page: GiftShopPage.PAGE_VIP, title: 20126, shown: true },
  ];
  return all.filter(({ shown }) => shown);
};

export class GiftShopWnd extends UIWindow<UI_GiftShopWnd> {
  static {
    this.register(UI_GiftShopWnd, { title: 20131, coversMap: true });
  }

  private pages: Page[] = [];
  private tabs!: TabBar;
  private page = GiftShopPage.PAGE_USUAL;
  /** Until when the merchant stays, or stays away. */
  private phaseEnds = 0;
  private showMerchant!: ShowRows<TimeLimitedShopData>;
  private showGoods!: ShowRows<Goods>;
  private showHeaps!: ShowRows<Heap>;
  private showVideos!: ShowRows<{ CId: number; Flag: number }>;

  override onInit(page = GiftShopPage.PAGE_LIMIT_TIME): void {
    const { lstPage, lstItems, itemBoxList2, itemCoinList2, itemShareList } = this.view;
    this.captions(CAPTIONS);
    this.pages = pages();
    const wanted = this.pages.findIndex((tab) => tab.page === page);
    const first = Math.max(0, wanted);
    this.page = this.pages[first]?.page ?? GiftShopPage.PAGE_USUAL;
    this.tabs = this.own(TabBar.on(lstPage, this.pages, (index) => this.openPage(index), first));
    for (const list of [lstItems, itemBoxList2, itemCoinList2, itemShareList]) list.setVirtual();
    this.showMerchant = this.rowsOf(lstItems, ShopGiftCell, this.drawMerchant);
    this.showGoods = this.rowsOf(itemBoxList2, ShopGiftCell, this.drawGoods);
    this.showHeaps = this.rowsOf(itemCoinList2, ShopCoinCell);
    this.showVideos = this.rowsOf(itemShareList, ShopGiftCell, this.drawVideo);
    if (this.page === GiftShopPage.PAGE_LIMIT_TIME) ShopMgr.it().sendQueryTimeLimitShopData();
    this.refresh();
  }

  /** Whoever lacks jade for goods of the shop is led to where it's sold. */
  protected override onOpenedAgain(wanted?: GiftShopPage): void {
    const index = this.pages.findIndex(({ page }) => page === wanted);
    if (index < 0) return;
    CGame.ui.hidePanel('CommonBuyPanel');
    this.view.lstPage.selectedIndex = index;
    this.openPage(index);
  }

  protected override regEvent(): void {
    const { btnRefresh, btnFree, checkJump, shareRefreshBtn } = this.view;
    btnRefresh.onClick(this.renewGoods, this);
    btnFree.onClick(this.renewGoods, this);
    checkJump.onClick(openVouchers, this);
    shareRefreshBtn.onClick(() => shareRefreshBtn.grayed || ShopMgr.it().C2SVideoShopUpdate(), this);
    this.listen(e.e99999, this.showTimeLeft);
    for (const change of [e.e16001, e.e16002, e.e50003, e.e58000, e.e11000] as const)
      this.listen(change, this.refresh);
    this.listen(e.e58001, () => this.tabs.refresh());
  }

  private openPage(index: number): void {
    this.page = this.pages[index]?.page ?? this.page;
    this.refresh();
  }

  private refresh(): void {
    const { view } = this;
    view.PageIndex.selectedIndex = this.page;
    view.ActiveStatue.selectedIndex = Merchant.Elsewhere;
    view.txtMoney.text = CMath.numToString(App.P.getEMoney());
    if (this.page === GiftShopPage.PAGE_LIMIT_TIME) this.refreshMerchant();
    else if (this.page === GiftShopPage.PAGE_EMONEY) this.showHeaps(heaps());
    else if (this.page === GiftShopPage.PAGE_SHARE) this.refreshVideos();
    else {
      const type = this.page === GiftShopPage.PAGE_VIP ? SHOP_TYPE.TYPE_3 : SHOP_TYPE.TYPE_2;
      this.showGoods(Object.values(goodsByType()[type] ?? {}));
    }
    this.tabs.refresh();
  }

  // ---- goods for everybody, and for VIPs -----------------------------------------------------------------------------

  private drawGoods(cell: ShopGiftCell, goods: Goods): void {
    const [item] = goods.sortItem;
    if (!item) return;
    const isRefused = goods.cfg.Vip > App.P.getVip();
    const reason = LMgr.TN(VIP) + goods.cfg.Vip + LMgr.TN(AND_UP);
    const offer = isRefused ? Offer.Refused : Offer.Price;
    const isSold = leftOf(goods) <= 0;
    cell.show({ item, offer, goods, reason, isSold }, () => {
      if (isRefused) toast(reason);
      else if (leftOf(goods) <= 0) tell(SOLD_OUT);
      else CGame.ui.showPanel('CommonBuyPanel', goods.cfg.Id, 0);
    });
  }

  // ---- the travelling merchant ---------------------------------------------------------------------------------------

  private refreshMerchant(): void {
    const isHere = shop().IsTimeLimitOpen();
    shop().SetTimeLimitClicked();
    this.phaseEnds = shop().getTimeLimitLastTime();
    this.view.ActiveStatue.selectedIndex = isHere ? this.showRenewal() : Merchant.Away;
    this.showMerchant(isHere ? shop().getTimeLimitShopList() : []);
    this.showTimeLeft();
  }

  private get renewal(): { isLeft: boolean; used: number; most: number; price: number } {
    const used = shop().getTimeLimitRefreshTime();
    const most = csvMgr.getDataById('Vip', App.P.getVip())?.ShopUpdate ?? 0;
    return { isLeft: most > used, used, most, price: Global.it().getTimeLimitShopRefreshCost(used) };
  }

  private showRenewal(): Merchant {
    const { btnRefresh, btnFree, txtRefreshCount } = this.view;
    const { isLeft, used, most, price } = this.renewal;
    txtRefreshCount.text = LMgr.Targs(RENEWED, used, most);
    btnRefresh.txtCost.text = String(price);
    btnRefresh.costCom.comeUp();
    btnRefresh.visible = price > 0;
    btnFree.visible = price <= 0;
    return isLeft ? Merchant.Here : Merchant.Tired;
  }

  private drawMerchant(cell: ShopGiftCell, { index, shopCfgID, isSell }: TimeLimitedShopData): void {
    const goods = allGoods()[shopCfgID];
    const [item] = goods?.sortItem ?? [];
    if (!goods || !item) return;
    const shown: ShownGoods = { item, offer: Offer.Price, goods, isSold: isSell, isSingle: true };
    cell.show(shown, () => {
      const price = priceOf(goods);
      if (!price || isSell) return;
      if (App.U.getTotalAmount(price.itemId) >= price.amount)
        CGame.ui.showPanel('CommonBuyPanel', goods.cfg.Id, 1, index);
      else App.U.showItemNotEnoughTip(price.itemId);
    });
  }

  private renewGoods(): void {
    if (!shop().IsTimeLimitOpen()) return;
    const { isLeft, price } = this.renewal;
    if (!isLeft) inform(NOT_RENEWED);
    else if (App.P.getEMoney() < price) App.U.gotoShopUI();
    else ShopMgr.it().sendRefreshTimeLimitShop();
  }

  private showTimeLeft(): void {
    if (this.page !== GiftShopPage.PAGE_LIMIT_TIME || this.phaseEnds <= 0) return;
    const time = CGame.time.formatSec(CGame.time.getLastSec(this.phaseEnds));
    if (shop().IsTimeLimitOpen()) this.view.txtRefreshTime.text = LMgr.Targs(LEAVES, time);
    else this.view.txtDelay.text = LMgr.Targs(COMES, time);
  }

  // ---- what a video brings -------------------------------------------------------------------------------------------

  private refreshVideos(): void {
    const { shareBuyNum, shareRefreshBtn } = this.view;
    const [voucher] = WXShareData.it().getWXShareData(WXShareType._6)?.costAward ?? [];
    if (voucher)
      shareBuyNum.text = LMgr.Targs(VOUCHERS, getItemName(voucher[0]), App.U.getTotalAmount(voucher[0]));
    const { List = [], Num = 0 } = App.P.getVideoShop() ?? {};
    const most = Global.it().getVideoShopUpdateNum();
    const left = Math.max(0, most - Num);
    shareRefreshBtn.title = LMgr.Targs(RENEW_VIDEOS, left, most);
    shareRefreshBtn.grayed = left === 0 || !List.some(({ Flag }) => Flag === 0);
    this.showVideos(List);
  }

  private drawVideo(cell: ShopGiftCell, offer: { CId: number; Flag: number }, index: number): void {
    const share = WXShareData.it().getWXShareData(WXShareType._6);
    const [item] = listCell<ItemPair>(csvMgr.getDataById('VideoShop', offer.CId)?.Item);
    if (!share || !item) return;
    const cost = replacementOf(share) ?? undefined;
    const shown = { item, share, cost, isSold: offer.Flag === 1, shareText: LMgr.TN(FREE) };
    cell.show({ ...shown, offer: cost ? Offer.Price : Offer.Share }, () => {
      if (offer.Flag !== 0 || mustWait(WXShareType._6)) return;
      if (replacementOf(share)) ShopMgr.it().C2SVideoShopBuy(index);
      // A video that earns nothing isn't played.
      else if (!WXShareData.it().getWxCanShareState(WXShareType._6)) tell(NO_SHARES);
      else ChannelMgr.it().share({ shareType: WXShareType._6, needData: index });
    });
  }
}

/** Tells how long the next share takes. */
function mustWait(kind: WXShareType): boolean {
  const { needTime } = WXShareData.it().getWxShareTimeState(kind);
  if (needTime > 0) tell(WAIT, needTime);
  return needTime > 0;
}

function openVouchers(): void {
  const [voucher] = WXShareData.it().getWXShareData(WXShareType._6)?.costAward ?? [];
  if (voucher) CGame.ui.showPanel('CommonAccessPanel', voucher[0]);
}

// ---- jade --------------------------------------------------------------------------------------------------------------------

function heaps(): Heap[] {
  const bought = new Map((App.P.getUserData()?.RechArr ?? []).map(([id, count]) => [id, count]));
  const tiers = RechargeMgr.it()
    .getRechargeCfg(RechType.Base)
    .map(
      (row): Heap => ({
        jade: row.Cash,
        picture: row.Icon,
        mark: bought.get(row.Id) ? '' : LMgr.TN(DOUBLE),
        button: LMgr.Targs(PRICE, row.UIMoney),
        buy: () => RechargeMgr.it().requireRechangeAc(row),
      }),
    );
  return [...sharedHeap(), ...tiers];
}

/** The first one is for a share, on channels that reward them. */
function sharedHeap(): Heap[] {
  const kind = WXShareType._4;
  const share = ChannelMgr.it().isShareAd(kind) ? WXShareData.it().getWXShareData(kind) : null;
  if (!share) return [];
  const { canNum } = WXShareData.it().getWxCanShareNum(kind);
  const [name = '', jade = '', picture = ''] = share.neeData;
  const buy = (): void => {
    if (mustWait(kind)) return;
    if (replacementOf(share)) ChannelMgr.it().shareRet(true, kind);
    else ChannelMgr.it().share({ shareType: kind });
  };
  const left = canNum > 0 ? LMgr.Targs(SHARES_LEFT, canNum) : LMgr.TN(NO_SHARES);
  return [{ jade, picture, mark: name, button: name, share, left, isOver: canNum <= 0, buy }];
}
