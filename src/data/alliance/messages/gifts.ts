// Gifts for members, and the alliance's box.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import type { ById, GGiftData } from '#protocol/index';
import { e } from '#types/events';
import type { Topic } from '../../manager';
import { showAwards } from '../../tell';

export const gifts = {
  handlers: {
    S2C_GangGiftList(reply) {
      if (reply.Ret !== 1) return;
      const taken = App.P.getGiftSelf();
      const guide = App.F.getGuidePTGiftData().filter(({ curCfg }) => !taken.includes(Number(curCfg.Id)));
      const common = waiting(reply.GiftsPT, reply.GiftMap);
      const rare = waiting(reply.GiftsGJ, reply.GiftMap);
      App.F.setGifts({ common: common.length, rare: rare.length, guide: guide.length });
      if (guide.length === 0) CGame.dispatchEvent(e.e68001);
      CGame.dispatchEvent(e.e33033, reply, common, rare, guide);
    },
    S2C_GangBox: (reply) => App.F.updateGangBoxInfo(reply),
    S2C_NGangBox: ({ Box }) => App.F.updateGangBox(Box),
    S2C_GangResSupply({ ResSupply = [], ResSupplyTime = 0 }) {
      if (ResSupply.length === 0) return;
      App.F.syncLastResSupplyTime(ResSupplyTime);
      showAwards(ResSupply);
      Net.ask('C2S_GangBox', {});
    },
    S2C_NGRSEvent: () => Net.ask('C2S_GangBox', {}),
  },
  requests: {},
} satisfies Topic;

const waiting = (gifts: readonly GGiftData[] = [], taken: ById<number> = {}): GGiftData[] =>
  gifts.filter(({ MapId }) => !(MapId in taken));
