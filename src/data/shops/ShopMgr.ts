// Buying in the shops, and the news of what they offer.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import type { Row } from '#core/tables/Tables';
import { manager } from '#data/manager';
import { showAwards, tell } from '#data/tell';
import { NewShopType } from '#protocol/index';
import { e } from '#types/events';
import { allGoods } from './goods';

const BOUGHT = 20322;
const EXCHANGED = 21025;
const NOT_RENEWED = 20140;
const BOUGHT_BY_VIDEO = 53701;

/** Bought, with and without a word. */
const OK = 1;
/**
 * The purchase is stored and announced as with `OK`, but the player gets no message.
 */
const SILENT = 2;

/**
 * Decides only which message follows a purchase; the request is the same for all shop types.
 */
const EXCHANGES: readonly NewShopType[] = [NewShopType._6, NewShopType._9, NewShopType._10, NewShopType._11];

/** Goods that are exchanged for points rather than bought. */
const isShopExchangeState = (row: Row<'NewShop'> | null | undefined): boolean =>
  row !== null && row !== undefined && EXCHANGES.includes(row.Type);

export const ShopMgr = manager(
  'ShopMgr',
  {
    // The delay panel goes before the result is looked at, because `sendShopBuy` put it up and a
    // refused purchase must release the screen too. A reply without `Ret` counts as refused.
    S2C_NewShop({ Ret = 0, ConfId = 0, NewShop = {} }) {
      CGame.ui.hiddenDelayPanel();
      if (Ret !== OK && Ret !== SILENT) return;
      // `setData` replaces the whole list of purchases, so the reply has to carry all of them, not
      // just the new one. It runs before the event, so that listeners already read the new state.
      App.P.getShopData().setData(NewShop);
      if (Ret === OK) tell(isShopExchangeState(allGoods()[ConfId]?.cfg) ? EXCHANGED : BOUGHT);
      CGame.dispatchEvent(e.e16001, Ret);
    },
    // A reply without the shop is stored as a closed one: with `Flag` 0 `IsTimeLimitOpen` is
    // false, and without `Shops` its list is empty.
    S2C_ShopUpdateObj({ ShopUpdate = { Flag: 0, OTime: 0, ETime: 0, Num: 0 } }) {
      App.P.getShopData().setUpgradeData(ShopUpdate);
      CGame.dispatchEvent(e.e16002);
    },

    S2C_Supply({ Supply }) {
      if (Supply) App.P.setSupplyData(Supply);
      CGame.dispatchEvent(e.e16003);
    },
    S2C_SupplyGet({ Ret, Items }) {
      if (Ret === OK) showAwards(Items);
    },

    // Without `VideoShop` the stored one stays, yet the events still go out.
    S2C_VideoShop({ VideoShop }) {
      if (VideoShop) App.P.setVideoShop(VideoShop);
      for (const id of [e.e58000, e.e58001, e.e10004] as const) CGame.dispatchEvent(id);
    },
    S2C_VideoShopUpdate({ Ret }) {
      if (Ret !== OK) tell(NOT_RENEWED);
    },
    S2C_VideoShopBuy({ Ret }) {
      if (Ret === OK) tell(BOUGHT_BY_VIDEO);
    },
  },
  {
    isShopExchangeState,
    /** `slot`: the place in the shop that opens for a while. A second tap can't buy twice. */
    sendShopBuy(goodsId: number | string, amount: number, slot = 2, event = 0): void {
      // Stays up until `S2C_NewShop` takes it away.
      CGame.ui.showDelayPanel();
      Net.askAlone('C2S_NewShop', { ConfId: Number(goodsId), Num: Number(amount), Idx: slot, Event: event });
    },
    sendQueryTimeLimitShopData: () => Net.ask('C2S_ShopList', {}),
    sendRefreshTimeLimitShop: () => Net.ask('C2S_ShopUpdate', {}),
    sendSupplyGet: () => Net.ask('C2S_SupplyGet', {}),
    C2SVideoShopUpdate: () => Net.ask('C2S_VideoShopUpdate', {}),
    C2SVideoShopBuy: (slot: number) => Net.ask('C2S_VideoShopBuy', { Idx: slot }),
  },
);
