// Using, selling, merging and buying items, and the pushes that keep the bag up to date.
import type { ById, ItemPair, Result } from '../common';
import type { Item } from '../records/item';

declare module '../catalogue' {
  interface GameRequests {
    /** `Id`: the bag entry; `Choice`: the reward picked from a choice box, counted from 0. */
    C2S_BagUseItem: { Id: string; Num: number; Choice: number };
    /** Two lists of one order. */
    C2S_BagUseItemFast: { Ids: string[]; Nums: number[] };
    C2S_BagSellItem: { Id: string; Num: number };
    /** `ConfId`: row of table MergeItem; `Event` comes back and tells what the items were bought for. */
    C2S_MergeItem: { ConfId: number; Num: number; Event: number };
  }

  interface GameReplies {
    S2C_BagUseItem: { Ret: number; Rewards: ItemPair[] };
    S2C_BagUseItemFast: Result;
    S2C_BagSellItem: Result;
    /** Comes after `S2C_ItemUp` and the token pushes: the waiting action goes on at once. */
    S2C_MergeItem: { Ret: number; Event: number; Rewards: ItemPair[] };
    /** Bag entries added or changed. */
    S2C_ItemUp: { Type: number; Items: ById<Item> };
    /** Ids of the entries that left the bag. */
    S2C_ItemDel: { Items: string[] };
  }
}
