// Gift packs for money that are offered for a while: that of the heroes, and those that something has set off.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import type { Row } from '#core/tables/Tables';
import { RechargeMgr } from '#data/recharge/RechargeMgr';
import { TriggerGiftData } from '#data/shops/TriggerGiftData';
import { type ItemPair, RechType } from '#protocol/index';
import { e } from '#types/events';
import { UI_HeroGiftActivityPanel, type UI_HeroGiftCell } from '#ui/bindings/ActivityRes';
import { TabButton } from '#ui/common/controls/TabButton';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

const OF_HEROES = 20894;
const PRICE = 20130;
const TEXTS = { desStr_0: 54605, desStr_1: 54606, txt: 51504 } as const;

/** Stands for the gift of heroes, of which there is only one. */
const HEROES = -1;

/**
 * Brings the gift of heroes and the triggered packs into one shape, so that refresh needn't know
 * where they come from.
 */
interface Pack {
  name: string;
  background: string;
  emblem: string;
  badge: string;
  /** In jade. */
  worth: string;
  /** The jade that comes with it, then everything else. */
  content: readonly ItemPair[];
  goods: Row<'RechargeShop'> | null;
}

/**
 * An unknown gift ends at 0 and so counts as over: it gets no tab, and a window showing it closes.
 */
const endOf = (gift: number): number =>
  (gift === HEROES ? App.P.getHeroData().heroGiftTime : App.P.getTriggerGift()?.List?.[gift]?.Time) ?? 0;

/** Those still on offer, that of the heroes first. */
const onOffer = (): number[] =>
  [HEROES, ...Object.keys(App.P.getTriggerGift()?.List ?? {}).map(Number)].filter(
    (gift) => CGame.time.getLastSec(endOf(gift)) > 0,
  );

function nameOf(gift: number): string {
  // The name of a triggered pack is entry 4 of its sortDes, one of those that packOf skips.
  return gift === HEROES ? LMgr.TN(OF_HEROES) : (TriggerGiftData.it().getGiftIdData(gift)?.sortDes[4] ?? '');
}

function packOf(gift: number): Pack {
  const recharge = RechargeMgr.it();
  const name = nameOf(gift);
  if (gift === HEROES)
    return {
      name,
      background: 'triggerGiftBg_0_png',
      emblem: 'triggerGiftTxt_0_png',
      badge: 'triggerGiftDis_0_png',
      worth: String(Global.it().getHeroGiftTotalMoney()),
      content: Global.it().getHeroGiftAwards(),
      goods: recharge.getRechargeCfg(RechType.HeroGift)[0] ?? null,
    };
  const { sortDes = [], awardData = [] } = TriggerGiftData.it().getGiftIdData(gift) ?? {};
  // The entries go by position: 0 is the worth, 1 the background, 2 the emblem and 7 the badge,
  // with 3 to 6 skipped. The number of commas matters.
  const [worth = '0', background = '', emblem = '', , , , , badge = ''] = sortDes;
  const goods = recharge.getRechargeCfg(RechType.TriggerGift, gift)[0] ?? null;
  return { name, background, emblem, badge, worth, content: awardData, goods };
}

class HeroGiftCell extends UIComponent<UI_HeroGiftCell> {
  private icon!: CAwardIcon;

  override onInit(): void {
    this.icon = this.own(CAwardIcon.on(this.view.awrdIcon));
  }

  setData([item, amount]: ItemPair): void {
    this.icon.setConfigData(item, amount);
    this.view.txtTitle.text = App.U.getItemName(item);
    this.view.txtCount.text = `x${amount}`;
  }
}

export class HeroGiftActivityPanel extends UIWindow<UI_HeroGiftActivityPanel> {
  static {
    this.register(UI_HeroGiftActivityPanel, { title: 21291, closedBy: ['bgMask'] });
  }

  /**
   * Kept by id and not by tab index, since indexes shift when another pack runs out.
   */
  private gift = HEROES;
  /**
   * The packs as the tabs last showed them. A tapped index is looked up here, so it must always
   * match the rows on screen.
   */
  private gifts: readonly number[] = [];
  private goods: Row<'RechargeShop'> | null = null;
  private showTabs!: ShowRows<number>;
  private showContent!: ShowRows<ItemPair>;

  /** Without a kind it begins with the gift of heroes. */
  override onInit(kind = RechType.HeroGift, gift = HEROES): void {
    const { view } = this;
    // The second argument counts for triggered packs alone; for any other kind the window starts
    // with the heroes.
    this.gift = kind === RechType.TriggerGift ? gift : HEROES;
    this.captions(TEXTS);
    this.showTabs = this.rowsOf(view.tabList, TabButton, (tab, one: number) => {
      tab.setTabName(nameOf(one));
      tab.setHideRed(false);
    });
    this.showContent = this.rowsOf(view.lstAwards, HeroGiftCell);
  }

  protected override regEvent(): void {
    const { btnBuy, tabList } = this.view;
    // The goods are read at the moment of the tap, so the button always asks for the pack that
    // refresh showed last.
    btnBuy.onClick(() => RechargeMgr.it().requireRechangeAc(this.goods), this);
    tabList.onRowClick((_, index) => this.choose(this.gifts[index]), this);
    this.listen(e.e99999, this.followTime);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    App.P.getHeroData().isShowHeroGiftTip = false;
    this.refresh();
    // Works after refresh, which fills `gifts`. A pack that isn't among them gives -1, which
    // becomes the first row.
    this.view.tabList.scrollToRow(Math.max(0, this.gifts.indexOf(this.gift)));
  }

  private choose(gift: number | undefined): void {
    if (gift === undefined || gift === this.gift) return;
    this.gift = gift;
    this.refresh();
  }

  private refresh(): void {
    const { view } = this;
    const { background, emblem, badge, worth, content, goods } = packOf(this.gift);
    // The first pair is the jade and goes into a text of its own. Three pairs thus make two rows
    // in the list.
    const [jade, ...more] = content;
    this.goods = goods;
    view.adImage.url = background;
    view.loadTxt.url = emblem;
    view.loadDisIcon.url = badge;
    view.txtMoney.text = jade?.[1] ?? '';
    view.txtTotal.text = worth;
    // Without goods the button keeps the title it had before.
    if (goods) view.btnBuy.title = LMgr.Targs(PRICE, goods.UIMoney);
    this.showContent(more);
    // Draws the tabs and the time left, and closes the window if the pack has meanwhile run out.
    this.followTime();
  }

  /** The window goes with the pack that it shows. */
  private followTime(): void {
    const left = CGame.time.getLastSec(endOf(this.gift));
    // Leaves before the tabs are touched, since the pack on show would no longer be among them.
    if (left <= 0) {
      this.hiddenSelf();
      return;
    }
    const { txtTime, tabList } = this.view;
    txtTime.text = CGame.time.formatSec(left);
    const gifts = onOffer();
    // Tabs are drawn again just when the set of packs changes, not at every call: '-1,2,4' becomes
    // '-1,4' when pack 2 ends. At first `gifts` is empty, so the tabs are drawn once in any case.
    if (gifts.join() !== this.gifts.join()) this.showTabs(gifts);
    this.gifts = gifts;
    // Set every time, because an ended pack moves those after it: pack 4 goes from index 2 to 1
    // when pack 2 leaves.
    tabList.selectedIndex = gifts.indexOf(this.gift);
  }
}
