// What lower layers ask of alliances.
import type { FamilyData } from '#data/alliance/FamilyData';
import type { UnionTaskData } from '#data/alliance/UnionTaskData';
import type { GHelp } from '#protocol/index';

declare module '../ports' {
  interface Ports {
    FamilyData: FamilyData;
    UnionMgr: {
      C2SMusterDel(id: string): void;
      C2SWMMoveCity(itemId: number, x: number, y: number): void;
      /** Helps another member, or all. */
      sendC2S_GangSupplyHelp(callId: string): void;
      /** Asks the alliance for help with what is under way. */
      sendC2S_GangSendHelp(kind: GHelp, text: string, list: number[], marchId?: string): void;
    };
    UnionTaskData: UnionTaskData;
    /** Red packets that fall over the screen. */
    TipsRedBagView: {
      showSysyRedBag(packet: { RedId: number }): void;
      removeGetRedBagObj(redId: number): void;
    };
    /** Red packets by id. 0: a share can be taken, 1 it was, 2 nothing is left. */
    UnionBuyRedBagMgr: {
      getRedBagListData(): Readonly<Record<string, { isGetState: number }>>;
      getRedBagSystemListData(): Readonly<Record<string, { isGetState: number }>>;
    };
  }
}
