// Messages of the war for the famous cities.
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { EmperorData } from '#data/emperor/EmperorData';
import { manager } from '#data/manager';
import { tell } from '#data/tell';
import { type BattleInfo, FamousCityState, FCRewardType } from '#protocol/index';
import { e } from '#types/events';
import { closeSentPlan, sendOff } from '../battle/sentPlan';
import { MCData } from './MCData';

const SUCCESS = 1;
/** `Type` of a registration. */
const [ASK, REGISTER] = [1, 2];
const REFUSED = 20556;
const HANDED_OUT = 22064;

const askFor = (CId: number) => Net.ask('C2S_FCQuery', { CId });
const askForHelpers = (CId: number): void => {
  Net.ask('C2S_FCGoList', { CId });
  Net.ask('C2S_FCGoNum', { CId });
};

export const MingChenMgr = manager(
  'MingChenMgr',
  {
    S2C_FCState({ Ret, State = FamousCityState.Null, Time = 0, NextWeekReset = 0 }) {
      if (Ret === SUCCESS) MCData.it().syncActivityState(State, Time, NextWeekReset);
    },
    S2C_FCApply({ Ret, SkillNum = 0, CIds, Type, Owners }) {
      if (Ret !== SUCCESS) return;
      MCData.it().maxMCCount = SkillNum;
      MCData.it().syncApplyCity(CIds, Type === REGISTER);
      MCData.it().updateNowOwnerInfo(Owners);
    },
    S2C_FCQuery({ Ret, Base, Flag = 0 }) {
      if (Ret === SUCCESS) MCData.it().syncCityInfo(Base, Flag === 0);
    },
    S2C_FCALL({ Ret, CIdMap, FCTask, Rank }) {
      if (Ret === SUCCESS) MCData.it().syncAllCityInfo(CIdMap, FCTask, Rank);
    },
    S2C_FCRewardQuery({ Ret, Infos }) {
      if (Ret === SUCCESS) MCData.it().syncCityAward(Infos);
    },
    S2C_FCRewardSplit({ Ret, CId = 0, Type = FCRewardType.AttSplitReward, Reward }) {
      if (Ret !== SUCCESS) return;
      tell(HANDED_OUT);
      MCData.it().syncCityAwardSplit(CId, Type, Reward);
    },
    S2C_FCOwner({ Ret, Owners = [] }) {
      if (Ret === SUCCESS) CGame.dispatchEvent(e.e32005, Owners);
    },
    S2C_FCNowOwner({ Ret, Owners }) {
      if (Ret === SUCCESS) MCData.it().updateNowOwnerInfo(Owners);
    },
    S2C_GangFCLoss({ Ret, Loss = [] }) {
      if (Ret === SUCCESS) CGame.dispatchEvent(e.e32007, Loss);
    },
    S2C_GangFCSplit({ Ret, Split = [] }) {
      if (Ret === SUCCESS) CGame.dispatchEvent(e.e32008, Split);
    },

    S2C_FCUpdate({ CId = 0 }) {
      if (CId === 0) {
        Net.ask('C2S_FCALL', {});
        return;
      }
      askFor(CId);
      CGame.dispatchEvent(e.e32011, CId);
    },
    S2C_NFCWin({ CId = 0, Win = 0 }) {
      MCData.it().syncCityWin(CId, Win);
      CGame.dispatchEvent(e.e32027, CId);
    },
    S2C_NFCTask({ FCTask }) {
      MCData.it().syncCityTask(FCTask);
      CGame.dispatchEvent(e.e32028);
    },

    S2C_FCGoList({ Ret, CId = 0, List = [] }) {
      if (Ret !== SUCCESS) return;
      MCData.it().updateGoList(CId, List);
      CGame.dispatchEvent(e.e32009, CId);
    },
    S2C_FCGoNum(reply) {
      if (reply.Ret === SUCCESS) CGame.dispatchEvent(e.e32010, reply);
    },
    S2C_FCGo({ Ret }) {
      if (Ret === SUCCESS) closeSentPlan('C2S_FCGo');
      else tell(REFUSED);
    },
    S2C_FCReturn({ Ret, CId = 0 }) {
      if (Ret === SUCCESS) askForHelpers(CId);
    },
  },
  {
    sendQueryMCState: () => Net.ask('C2S_FCState', {}),
    sendQueryMCApply: () => Net.ask('C2S_FCApply', { Type: ASK }),
    /** An empty list withdraws. */
    sendMCApply: (CIds: number[]) => Net.ask('C2S_FCApply', { Type: REGISTER, CIds }),
    sendQueryFullCityInfo: () => Net.ask('C2S_FCALL', {}),
    sendQueryCityInfo: askFor,
    sendQueryCityOwnerInfo: (CId: number) => Net.ask('C2S_FCOwner', { CId }),
    sendQueryAllCityOwnerInfo: () => Net.ask('C2S_FCNowOwner', {}),
    sendQueryCityAward: (CId: number[]) => Net.ask('C2S_FCRewardQuery', { CId }),
    sendSplitCityAward: (CId: number, Type: FCRewardType, UserId: number, Num: number) =>
      Net.askAlone('C2S_FCRewardSplit', { CId, Type, UserId, Num }),
    sendQueryLostHistory: () => Net.ask('C2S_GangFCLoss', {}),
    sendQueryRewardSplitHistory: () => Net.ask('C2S_GangFCSplit', {}),
    sendQueryCityGoList: (CId: number) => Net.ask('C2S_FCGoList', { CId }),
    sendQueryCityGoArmyNum: (CId: number) => Net.ask('C2S_FCGoNum', { CId }),
    sendCityGo(X: number, Y: number, CId: number, Info: BattleInfo): void {
      if (EmperorData.it().isFightState(true)) sendOff('C2S_FCGo', { Pos: { X, Y }, CId, Info });
    },
    sendCityGoReturn: (CId: number, Id: string) => Net.ask('C2S_FCReturn', { CId, Id }),
  },
);
