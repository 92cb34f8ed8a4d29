// WorldBossRecordListPanel.
import { CommonWindow } from '../CommonRes';
import { component, list, mask } from '../form';
import { WorldBossBattleInfoLine } from './shared';

export const WorldBossRecordListPanel = component('lv8smt', {
  bgMask: mask,
  comWindow: CommonWindow,
  lstInfo: list(WorldBossBattleInfoLine),
});
