// Messages about treasures that friends dig for together. What is known of them stands in the alliance's store.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { ChatMgr } from '#data/chat/ChatMgr';
import { ChatShare } from '#data/chat/shares';
import { manager } from '#data/manager';
import { showAwards, tell } from '#data/tell';
import { type ItemPair, MapObjType, SysMsgId, type TreasureData } from '#protocol/index';
import { e } from '#types/events';

const GIVEN = 53143;

/** Tells the alliance where it is. */
function sharePlace({ SId, Pos }: TreasureData): void {
  const nameStr = App.M?.getCfgTypeName(MapObjType.Treasure, SId);
  if (!nameStr) return;
  const share = { shareType: ChatShare.Treasure, otherData: { posX: Pos.X, posY: Pos.Y, nameStr } };
  ChatMgr.it().C2SChatShare(SysMsgId.GangComm, [JSON.stringify(share)]);
}

export const TeamTreasureMgr = manager(
  'TeamTreasureMgr',
  {
    S2C_UseTreasure({ Ret, TreasureInfo }) {
      if (Ret !== 1) return;
      if (TreasureInfo) sharePlace(TreasureInfo as TreasureData);
      CGame.dispatchEvent(e.e23001, []);
    },
    S2C_TreasureTS({ Ret, Award }) {
      if (Ret === 1) showAwards(Award);
    },
    S2C_TreasureList({ Ret, TreasurMap = {} }) {
      if (Ret !== 1) return;
      App.F.initTeamTreasureListData();
      App.F.setTeamTreasureListData(TreasurMap);
    },
    S2C_TreasureSEx({ Ret }) {
      if (Ret === 1) tell(GIVEN);
    },
    S2C_NTreasureInfo({ TreasureInfo, Do }) {
      if (TreasureInfo) App.F.setTeamTreasureListData([TreasureInfo], Do);
      CGame.dispatchEvent(e.e64000);
    },
  },
  {
    /** Follows a map of the bag. */
    C2SUseTreasure: (Id: string, Num: number) => Net.askAlone('C2S_UseTreasure', { Id, Num }),
    C2STreasureTS: (x: number, y: number, Cost: ItemPair[]) =>
      Net.askAlone('C2S_TreasureTS', { Pos: { X: Number(x), Y: Number(y) }, Cost }),
    C2STreasureList: () => Net.ask('C2S_TreasureList', {}),
    C2STreasureSEx: (ExStr: string, NeedUser: number, Cost: ItemPair[], Award: ItemPair[]) =>
      Net.askAlone('C2S_TreasureSEx', { ExStr, NeedUser, Cost, Award }),
  },
);
