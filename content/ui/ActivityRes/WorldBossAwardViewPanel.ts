// WorldBossAwardViewPanel and the parts that only it uses.
import { ComAwardIcon, CommonWindow, ComRankBg, TabButton } from '../CommonRes';
import { component, group, list, mask, pages, text } from '../form';

export const WorldBossAwardCell = component('lv8smr', { lstAward: list(ComAwardIcon), strTitle: text });

export const WorldBossDamageAwardCell = component('lv8sms', {
  ShowRankText: pages(2),
  bgRank: ComRankBg,
  lstAward: list(ComAwardIcon),
  txtRank: text,
});

export const WorldBossAwardViewPanel = component('lv8smq', {
  PageIndex: pages(3),
  bgMask: mask,
  comWindow: CommonWindow,
  btnPage3: TabButton,
  btnPage2: TabButton,
  btnPage1: TabButton,
  groupTab: group,
  lstAwards: list(WorldBossAwardCell),
  lstRankAwards: list(WorldBossDamageAwardCell),
});
