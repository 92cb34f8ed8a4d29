// Treasures that members dig for together.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { e } from '#types/events';
import type { Topic } from '../../manager';

export const treasures = {
  handlers: {
    S2C_TreasureList({ Ret, TreasurMap = {} }) {
      if (Ret !== 1) return;
      App.F.initTeamTreasureListData();
      App.F.setTeamTreasureListData(TreasurMap);
    },
    S2C_NTreasureInfo({ TreasureInfo, Do }) {
      if (TreasureInfo) App.F.setTeamTreasureListData([TreasureInfo], Do);
      CGame.dispatchEvent(e.e64000);
    },
  },
  requests: {},
} satisfies Topic;
