// The alliance's vault and warehouse: what they hold, and the player's part of it.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { FAILED } from '#core/language/commonTexts';
import { Net } from '#core/net/Net';
import { e } from '#types/events';
import type { Topic } from '../../manager';
import { showAwards, tell } from '../../tell';

/** Of the warehouse. */
export const enum Transfer {
  Store = 1,
  TakeOut = 2,
}

export const vault = {
  handlers: {
    S2C_GangBox: (reply) => App.F.updateGangBoxInfo(reply),
    S2C_NGangBox: ({ Box }) => App.F.updateGangBox(Box),
    S2C_GangResSupply({ ResSupply = [], ResSupplyTime = 0 }) {
      if (ResSupply.length === 0) return;
      App.F.syncLastResSupplyTime(ResSupplyTime);
      showAwards(ResSupply);
      Net.ask('C2S_GangBox', {});
    },
    S2C_NGRSEvent: () => Net.ask('C2S_GangBox', {}),
    S2C_GangBagQur(reply) {
      if (reply.Ret === 1) CGame.dispatchEvent(e.e33034, reply);
    },
    S2C_GangBagSumW(reply) {
      if (reply.Ret === 1) CGame.dispatchEvent(e.e33035, reply);
    },
    S2C_WMGangBag({ Ret }) {
      if (Ret !== 1) tell(FAILED);
    },
  },
  requests: {
    sendQueryGangBoxInfo(): void {
      Net.ask('C2S_GangBox', {});
    },
    /** Collects what the towns have brought the player. */
    sendGetGangResSupply(): void {
      Net.askAlone('C2S_GangResSupply', {});
    },
    /** What the player keeps in the warehouse. */
    C2SGangBagQur(): void {
      Net.ask('C2S_GangBagQur', {});
    },
    /** What all members keep there. */
    C2SGangBagSumW(): void {
      Net.ask('C2S_GangBagSumW', {});
    },
    /** An army carries it; amounts in the warehouse's order of resources. */
    C2SWMGangBag(X: number, Y: number, Type: Transfer, Nums: number[]): void {
      Net.askAlone('C2S_WMGangBag', { Pos: { X, Y }, Type, Nums });
    },
  },
} satisfies Topic;
