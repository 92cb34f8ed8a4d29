// Shared windows, opened as features open them.
import { CGame } from '#core/hub/CGame';
import { LayerDefine } from '#core/scenes/LayerDefine';
import { root } from '#kit/index';
import type { ItemPair } from '#protocol/index';
import { CommonTip, ItemTipType } from '#ui/common/CommonTip';
import { Board } from './Board';

const AWARDS: ItemPair[] = [
  [110020, 1],
  [180102, 3],
  [420001, 1500],
  [110034, 20],
  [100013, 5],
  [120012, 2],
  [430001, 999_999_999_999],
  [110064, 1],
  [210003, 1],
  [130002, 4],
];

/** What each opens. */
const OPENERS: Record<string, () => unknown> = {
  rewardsOne: () => CommonTip.showGetAwardTip(AWARDS.slice(0, 1), 'Rewards'),
  rewardsThree: () => CommonTip.showGetAwardTip(AWARDS.slice(0, 3), 'Rewards'),
  rewardsMany: () => CommonTip.showGetAwardTip(AWARDS, 'Rewards'),
  itemTip: () =>
    CommonTip.showItemTip('Free this captive for a ransom?', 420001, 1500, ItemTipType.ITEM_TIP_TYPE_1),
  awardList: () => CommonTip.showAwardViewTip(AWARDS, 'In this chest'),
  checkAwards: () => CGame.ui.showPanel('ComCheckAwardWnd', AWARDS, 'Rewards'),
  checkDesktop: () =>
    CGame.ui.showPanel(
      'ComCheckAwardWnd_2',
      AWARDS.slice(0, 3),
      'To the desktop',
      'Put the game on your desktop: it opens faster, and you get a gift.',
      true,
    ),
  checkProgress: () =>
    CGame.ui.showPanel('ComCheckJinDuWnd', {
      titleStr: 'Jigsaw',
      minTitleStr: 'Your goal',
      desStr: 'Train 500 soldiers in the camps of your city.',
      progressBarValue: 320,
      progressBarMaxValue: 500,
      progressBarDes: '320/500',
      awardData: AWARDS.slice(0, 5),
      jumpId: 1,
    }),
};

function open(opener: () => unknown): void {
  const { UIMain, TweenLayer, UITips } = LayerDefine.it();
  for (const layer of [UIMain, TweenLayer, UITips]) root.addChild(layer);
  CGame.initCommonRes = CGame.initConfigRes = true;
  opener();
}

export const windows: Record<string, () => Board> = Object.fromEntries(
  Object.entries(OPENERS).map(([name, opener]) => [name, () => new Board('night', () => open(opener))]),
);
