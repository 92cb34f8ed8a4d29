// The red points of the exchange shops, which the player can switch off for single goods, and of the video shop.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { register } from '#core/registry';
import { LocalStorageMgr, PlayerSetting } from '#core/storage/LocalStorageMgr';
import { changed, counted } from '#data/counted';
import { type RedPoint, redPoint } from '#data/redPoint';
import { storeOf } from '#data/stores';
import {
  allGoods,
  type ExchangeShop,
  exchangeShops,
  type Goods,
  type GoodsById,
  goodsByType,
  isTempting,
} from './goods';

/** 1 for each of a shop's goods that may light its red point, by shop. */
type Reminders = Record<string, Record<string, number>>;

const NONE = redPoint(0);
const ONE = redPoint(1);

export class NewShopData {
  static {
    register('NewShopData', this);
  }

  private reminders: Reminders = {};

  static it(): NewShopData {
    return storeOf(NewShopData);
  }

  // ---- goods -------------------------------------------------------------------------------------------------------

  getShopTypeData(type: number | string): GoodsById {
    return goodsByType()[type] ?? {};
  }

  getShopIdData(id: number | string): Goods | null {
    return allGoods()[id] ?? null;
  }

  getShopCfgData(type: number | string, id: number | string): Goods | null {
    return this.getShopTypeData(type)[id] ?? null;
  }

  getExchangeShopTypeData(shop: number | string): ExchangeShop | null {
    return exchangeShops()[shop] ?? null;
  }

  getAllExchangeShopData(): Readonly<Record<string, ExchangeShop>> {
    return exchangeShops();
  }

  // ---- reminders ---------------------------------------------------------------------------------------------------

  /** At first every one of the goods reminds. */
  getTiXingExhangeData(): Reminders {
    const remindAll = (shop: string) =>
      Object.fromEntries(Object.keys(this.getShopTypeData(shop)).map((id) => [id, 1]));
    return Object.fromEntries(Object.keys(exchangeShops()).map((shop) => [shop, remindAll(shop)]));
  }

  getCuriXingExhangeData(): Reminders {
    return this.reminders;
  }

  setCuriXingAllExhangeData(reminders: Reminders): void {
    this.reminders = reminders;
    changed('shops');
  }

  setCuriXingExhangeData(shop: number | string, id: number | string, remind: number): void {
    const goods = this.reminders[shop];
    if (!goods || !(id in goods)) return;
    goods[id] = remind;
    changed('shops');
    this.keepReminders();
  }

  /** What the player has chosen on this device; goods that are new to him remind. */
  setCurCacheAc(): void {
    const chosen =
      LocalStorageMgr.it().getSetting<Reminders>(PlayerSetting.EXCHANGESHOP, App.P.getUserId()) ?? {};
    const reminders = { ...chosen };
    for (const [shop, goods] of Object.entries(this.getTiXingExhangeData()))
      reminders[shop] = { ...goods, ...chosen[shop] };
    this.setCuriXingAllExhangeData(reminders);
    this.keepReminders();
  }

  private keepReminders(): void {
    LocalStorageMgr.it().setSetting(PlayerSetting.EXCHANGESHOP, App.P.getUserId(), this.reminders);
  }

  // ---- red points --------------------------------------------------------------------------------------------------

  private readonly exchange = counted(['items', 'tokens', 'player', 'shops'], () => {
    const shops = Object.entries(this.reminders).map(([shop, reminders]): [string, RedPoint] => {
      const goods = Object.values(this.getShopTypeData(shop)).filter(({ cfg }) => reminders[cfg.Id] === 1);
      return [shop, goods.some(isTempting) ? ONE : NONE];
    });
    return { shops: Object.fromEntries(shops), isAny: shops.some(([, { redState }]) => redState) };
  });

  /** By exchange shop: something that it sells is within reach. */
  get exChangeRP(): Readonly<Record<string, RedPoint>> {
    return this.exchange().shops;
  }

  get exChangeMainRP(): boolean {
    return this.exchange().isAny;
  }

  private readonly videos = counted(['player'], (): RedPoint => {
    const channel = ChannelMgr.it();
    const offers = channel.isWxGameAc() || channel.isNativeAd() ? (App.P.getVideoShop()?.List ?? []) : [];
    return redPoint(offers.filter(({ Flag }) => !Number(Flag)).length);
  });

  /** Goods for videos, where there are videos. */
  get videoShopBuyRP(): RedPoint {
    return this.videos();
  }
}
