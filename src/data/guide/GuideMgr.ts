// Tells the server how far a player is in the tutorial.
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { ConstFightOpenType } from '#types/ConstFightOpenType';
import { manager } from '../manager';

export const GuideMgr = manager(
  'GuideMgr',
  {
    S2C_GuideBattle({ Ret, Report }) {
      if (Ret === 1) CGame.ui.showPanel('FightNewPlanWnd', ConstFightOpenType.Type_0_Report, Report);
    },
  },
  {
    sendUpdateGuideInfo: (id: number): void => Net.sendMsg('C2S_Guide', { Id: Number(id) }),
    sendPlayGuideBattle: () => Net.ask('C2S_GuideBattle', {}),
  },
);
