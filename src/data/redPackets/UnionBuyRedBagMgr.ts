// Messages about red packets.
import { CGame } from '#core/hub/CGame';
import { manager } from '#data/manager';
import type { Received, RedLog } from '#protocol/index';
import { e } from '#types/events';
import { RedPacketData } from './RedPacketData';

const store = (): RedPacketData => RedPacketData.it();

/** A packet has come, or somebody took a share of it. The chat shows what is left in it. */
function tellPacket(list: RedPacketData['ofGame'], packet?: Received<RedLog>): void {
  if (!packet) return;
  list.take(packet);
  CGame.dispatchEvent(e.e24002);
  CGame.dispatchEvent(e.e65001);
}

export const UnionBuyRedBagMgr = manager(
  'UnionBuyRedBagMgr',
  {
    S2C_LRedBag({ Ret, RedLogList = [] }) {
      if (Ret !== 1) return;
      store().ofGame.replace(RedLogList);
      CGame.dispatchEvent(e.e65001);
    },
    S2C_GLRedBag({ Ret, RedLogList = [] }) {
      if (Ret === 1) store().ofAlliance.replace(RedLogList);
    },
    S2C_NRedBagLog({ RedLog }) {
      tellPacket(store().ofGame, RedLog);
    },
    S2C_NGRedBagLog({ RedLog }) {
      tellPacket(store().ofAlliance, RedLog);
    },
  },
  {
    getRedBagSystemListData: () => store().ofGame.all,
    getRedBagListData: () => store().ofAlliance.all,
  },
);
