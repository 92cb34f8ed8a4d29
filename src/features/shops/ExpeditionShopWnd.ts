// The shops of the expedition, the arena and the fair, which take the tokens that are won there.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { SOLD_OUT } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { DateUtils } from '#core/time/DateUtils';
import { getItemCfg } from '#data/items/names';
import { type Goods, goodsByType, isBehindExpedition, leftOf, priceOf } from '#data/shops/goods';
import { tell } from '#data/tell';
import { NewShopType, TokenType } from '#protocol/index';
import { e } from '#types/events';
import { UI_ExpeditionShopWnd } from '#ui/bindings/ShopRes';
import type { TextKey } from '#ui/bindings/texts';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { Offer, ShopGiftCell } from './ShopGiftCell';

const SHOPS: { readonly [Type in NewShopType]?: { title: TextKey; token: TokenType } } = {
  [NewShopType._5]: { title: 52549, token: TokenType.Expedition },
  [NewShopType._6]: { title: 52550, token: TokenType.ArenaPoint },
  [NewShopType._12]: { title: 52576, token: TokenType.CircusTroupe },
};
const NEW_STOCK = 52551;
const FROM_STAGE = 52548;
const VIP_NEEDED = 51511;
const DAY = 86_400;
const WEEK = 7;

/** The next Monday, when limits begin anew. */
function nextMonday(now: number): number {
  const today = CGame.time.getZeroTime(now);
  const { day } = DateUtils.it().getFormatBySecond(now * 1000, 9);
  return today + (WEEK - ((Number(day) + WEEK - 1) % WEEK)) * DAY;
}

export class ExpeditionShopWnd extends UIWindow<UI_ExpeditionShopWnd> {
  static {
    this.register(UI_ExpeditionShopWnd, { coversMap: true });
  }

  private type = NewShopType._5;
  private showGoods!: ShowRows<Goods>;

  override onInit(type = NewShopType._5): void {
    const { loadIcon, list } = this.view;
    this.type = type;
    this.frame.setTitle(LMgr.TN(SHOPS[type]?.title));
    loadIcon.url = getItemCfg(this.token)?.Icon ?? '';
    list.setVirtual();
    this.showGoods = this.rowsOf(list, ShopGiftCell, this.draw);
    this.refresh();
    this.showTimeLeft();
  }

  protected override regEvent(): void {
    this.listen(e.e99999, this.showTimeLeft);
    for (const change of [e.e16001, e.e16002, e.e11000] as const) this.listen(change, this.refresh);
  }

  private get token(): number {
    return App.P.getTokenCfgID(SHOPS[this.type]?.token ?? TokenType.Cash);
  }

  private refresh(): void {
    this.view.hasResValue.text = CMath.numToString(App.U.getTotalAmount(this.token));
    const goods = Object.values(goodsByType()[this.type] ?? {});
    this.showGoods([...goods.filter((one) => !isBehindExpedition(one)), ...goods.filter(isBehindExpedition)]);
  }

  private showTimeLeft(): void {
    const left = nextMonday(CGame.time.serverTime) - CGame.time.serverTime;
    const { endDay, endHour, endMinute, endSecond } = DateUtils.it().getFormatBySecond(left, 15);
    this.view.timeDes.text = LMgr.Targs(NEW_STOCK, endDay, endHour, endMinute, endSecond);
  }

  private draw(cell: ShopGiftCell, goods: Goods): void {
    const [item] = goods.sortItem;
    if (!item) return;
    const isRefused = goods.cfg.Vip > App.P.getVip();
    const offer = isBehindExpedition(goods) ? Offer.Locked : isRefused ? Offer.Refused : Offer.Price;
    const reason = isRefused ? LMgr.Targs(VIP_NEEDED, goods.cfg.Vip) : stageOf(goods);
    cell.show({ item, offer, goods, reason, isSold: leftOf(goods) <= 0 }, () => buy(goods));
  }
}

function stageOf({ cfg }: Goods): string {
  const stage = cfg.Extend > 0 ? csvMgr.getDataById('Expedition', cfg.Extend) : null;
  return stage ? LMgr.Targs(FROM_STAGE, stage.Chapter, stage.Stage) : '';
}

function buy(goods: Goods): void {
  const { Id, Vip } = goods.cfg;
  const price = priceOf(goods);
  if (Vip > App.P.getVip()) tell(VIP_NEEDED, Vip);
  else if (leftOf(goods) <= 0) tell(SOLD_OUT);
  else if (isBehindExpedition(goods) || !price) return;
  else if (App.U.getTotalAmount(price.itemId) < price.amount) App.U.showItemNotEnoughTip(price.itemId);
  else CGame.ui.showPanel('CommonBuyPanel', Id, leftOf(goods));
}
