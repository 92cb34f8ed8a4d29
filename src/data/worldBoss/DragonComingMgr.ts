// Messages about the world boss.
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { Net } from '#core/net/Net';
import type { BattleInfo, ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { closeSentPlan, sendOff } from '../battle/sentPlan';
import { manager } from '../manager';
import { DragonComingData } from './DragonComingData';

const askAgain = () => Net.ask('C2S_DragonComingShowInfo', {});

function tellReward(reward: ItemPair[] = []): void {
  service('UIUtils')?.tipIconAc(reward);
  askAgain();
}

export const DragonComingMgr = manager(
  'DragonComingMgr',
  {
    S2C_WMDragonComing({ Ret }) {
      if (Ret !== 1) return;
      CGame.ui.hidePanelByName('WorldBossInfoPanel');
      closeSentPlan('C2S_WMDragonComing');
      // It was one of the player's attacks.
      askAgain();
    },
    S2C_DragonComingShowInfo(reply) {
      if (reply.Ret !== 1) return;
      DragonComingData.it().updateInfo(reply);
      CGame.dispatchEvent(e.e35001);
    },
    S2C_NDragonComingChange({ MonsterStatus, MonType = 0, ComeTime = 0, AttLogs }) {
      const boss = DragonComingData.it();
      const isNextWave = MonsterStatus?.some(({ Id }) => !boss.getMonsterInfo(Id));
      boss.updateMonsterList(MonsterStatus);
      boss.syncMonsterTime(MonType, ComeTime);
      boss.addLogList(AttLogs);
      // They have come just now: only the server knows how long they stay, and which wave it is.
      if (isNextWave || !boss.IsRuning()) askAgain();
      CGame.dispatchEvent(e.e35002);
    },
    S2C_DragonComingRank({ Ret, UserRank = [], GangRank = [] }) {
      if (Ret !== 1) return;
      CGame.dispatchEvent(e.e35003, UserRank);
      CGame.dispatchEvent(e.e35004, GangRank);
    },
    S2C_DragonComingVipAward({ Ret, AwardID = 0, Reward }) {
      if (Ret !== 1) return;
      DragonComingData.it().updateVipAward(AwardID);
      tellReward(Reward);
    },
    S2C_DragonComingScoreAward({ Ret, AwardID = 0, Reward }) {
      if (Ret !== 1) return;
      DragonComingData.it().updateDamageAward(AwardID);
      tellReward(Reward);
    },
  },
  {
    sendQueryInfo: askAgain,
    sendQueryDamageRank: () => Net.ask('C2S_DragonComingRank', {}),
    sendGetVipAward: (AwardID: number) => Net.ask('C2S_DragonComingVipAward', { AwardID }),
    sendGetDamageGift: (AwardID: number) => Net.ask('C2S_DragonComingScoreAward', { AwardID }),
    sendBattleInfo: (X: number, Y: number, Info: BattleInfo) =>
      sendOff('C2S_WMDragonComing', { Pos: { X, Y }, Info }),
  },
);
