// Members' wishes, and the alliance's god.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { type ItemPair, SysMsgId } from '#protocol/index';
import { e } from '#types/events';
import { ChatMgr } from '../../chat/ChatMgr';
import { ChatShare } from '../../chat/shares';
import { itemInfo } from '../../items/itemInfo';
import type { Topic } from '../../manager';
import { showAwards, tell } from '../../tell';
import { membership } from './membership';

const TOO_LATE = 'alliance.tooLate';

export const wishes = {
  handlers: {
    S2C_GLWish({ Ret, List = [] }) {
      if (Ret !== 1) return;
      App.F.initWishListData();
      App.F.setWishListData(List);
      CGame.dispatchEvent(e.e33026);
    },
    S2C_GWish({ Ret, Wish }) {
      if (Ret !== 1) return;
      App.P.setWishNum((App.P.getUserData()?.WishNum ?? 0) + 1);
      CGame.dispatchEvent(e.e33026);
      const itemCfg = itemInfo(Number(Wish?.Need?.[0]?.[0]))?.row;
      if (itemCfg) {
        const share = { shareType: ChatShare.Wish, otherData: { wish: Wish, itemCfg } };
        ChatMgr.it().C2SChatShare(SysMsgId.GangComm, [JSON.stringify(share)]);
      }
      membership.requests.upUnionMainUIRedAc();
      CGame.dispatchEvent(e.e33040);
    },
    S2C_NGWish({ Wish, Do }) {
      if (Wish) App.F.setWishListData([Wish], Do);
      CGame.dispatchEvent(e.e33026);
    },
    S2C_GGod({ Ret, GodNum = 0, Award = [] }) {
      if (Ret !== 1) {
        tell(TOO_LATE);
        Net.ask('C2S_GLWish', {});
        return;
      }
      App.P.setGodNum(GodNum);
      showAwards(Award);
      CGame.dispatchEvent(e.e33026);
    },
  },
  requests: {
    C2SGLWish(): void {
      Net.ask('C2S_GLWish', {});
    },
    C2SGWish(Need: ItemPair[]): void {
      Net.askAlone('C2S_GWish', { Need });
    },
    /** Grants somebody's wish. */
    C2SGGod(Id: string): void {
      Net.askAlone('C2S_GGod', { Id });
    },
  },
} satisfies Topic;
