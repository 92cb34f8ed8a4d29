// Gift packs with heroes: their payouts, and the news of them.
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { manager } from '#data/manager';
import { showAwards } from '#data/tell';
import { e } from '#types/events';
import { SuperShopData } from './SuperShopData';

export const SuperShopMgr = manager(
  'SuperShopMgr',
  {
    // Shows the items only. The packs' states change through the two handlers below.
    S2C_SHeroGiftGet({ Ret, Items }) {
      if (Ret === 1) showAwards(Items);
    },
    // Replaces all the packs; without a list the old ones stay, but both events are still sent.
    S2C_SHeroGiftUp({ SHeroGift }) {
      SuperShopData.it().syncShopList(SHeroGift);
      CGame.dispatchEvent(e.e34001);
      CGame.dispatchEvent(e.e10003);
    },
    // Replaces the one pack with this `CId`, or adds it, and leaves the others alone.
    S2C_SHeroGiftObj({ Obj }) {
      if (!Obj) return;
      SuperShopData.it().syncShopData(Obj);
      CGame.dispatchEvent(e.e34002, Obj.CId);
      CGame.dispatchEvent(e.e10003);
    },
  },
  {
    /** `payout`: 1 the first, 2 the second. */
    C2SSHeroGiftGet: (id: number, payout: number) => Net.ask('C2S_SHeroGiftGet', { CId: id, Type: payout }),
  },
);
