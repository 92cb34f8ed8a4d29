// Where windows lie and what they cover, where that differs from an ordinary window on the main layer.
import type { LayerDefine } from '#core/scenes/LayerDefine';

type UILayer = Extract<
  keyof LayerDefine,
  'UIMain' | 'TweenLayer' | 'UITips' | 'UIRollContent' | 'UIGuide' | 'UINetTip' | 'UIMinGameBtn'
>;

const words = (text: string): string[] => text.trim().split(/\s+/);

const LAYERS: Partial<Record<UILayer, string[]>> = {
  UITips: words(`
    CommonGetRewardPanel FunOpenWnd TipPushGiftPanel CheckExitGameTipPanel WorldFavoritesPanel
    CommonItemSelectPanel PlayerUpgradePanel TipGodBeastSkillPanel TipPanel TeamTaskTipPanel TipItemPanel
    TipAwardPanel TipAwardInfoPanel TipHeroSkillDescPanel ComMoviePanel CSScuffleNoticeFullPanel
    CommonFunOpenUnlockPanel`),
  TweenLayer: words(`
    UnionBuyRedBagWnd UnionGetRedBagWnd UnionOpenRedBagWnd UnionSendRedBagWnd UnionGetRedBagListWnd ComRuleWnd`),
  UIGuide: words('PlotTaskOpenWnd GuideWnd GuideBeginPanel GuideTalkPanel GuideChoicePanel'),
  UIMinGameBtn: words('CheckVersionWnd CheckVersionTipPanel WxBtnMainWnd'),
  UINetTip: words('ComNetErrorPanel'),
  UIRollContent: words('RollContentWnd'),
};

const FULL_SCREEN = new Set(
  words(`
    UnionMainWnd UnionMemberListWnd UnionGiftWnd UnionBagSaveWnd UnionWishWnd StrongPartOneKeyMergePanel
    WelfareMainWnd MCFenPeiWnd UnionMCAwardWnd ActivityMainWnd DailySignInWnd AppointMainWnd ExpeditionHeroWnd
    ExpeditionRankWnd ExpeditionShopWnd ExpeditionMainWnd TeamTreasureMiningInfoWnd HeroJBWnd UnionHeroRentListWnd
    FightNewRentHeroChooseWnd HeroTJTypeListWnd HeroTJTypeAwardListWnd EmperorStatueWnd EmperorOfficialWnd
    EmperorMainWnd EmperorGiftWnd EmperorResDistributionWnd FightHallWnd CollegeWnd HospitalPanel GiftShopWnd
    SupllyHallPanel BagWnd HeroMainWnd HeroPubWnd HeroSelectWnd HeroInfoMainWnd HeroSkillLearnPanel
    FightHeroSelectPanel CommonResourcePanel MailViewContentWnd FSAttackListWnd FightNewPlanWnd PlayerCollegeWnd
    FightTeamPlanWnd
    GodBeastMainWnd GodBeastRaiseWnd HuntingMainWnd HuntingRankWnd HuntingSelectHeroWnd HuntingBattleWnd
    GameHallMainWnd GameMagicBallWnd GameMemoryCardWnd MiningGameWnd UnionBuildWnd RoleInfoWnd ChatWnd PowerWnd
    MailMainWnd MailContentWnd TaskWnd MiningMainWnd RankMainWnd VipMainWnd UnionScienceWnd UnionRankWnd
    FriendsMainWnd FriendPrivateChatWnd GuideFightFistBattleWnd`),
);

const layerByWindow = new Map(
  Object.entries(LAYERS).flatMap(([layer, names]) => names.map((name) => [name, layer as UILayer] as const)),
);

export const layerOf = (windowName: string): UILayer => layerByWindow.get(windowName) ?? 'UIMain';
export const isFullScreen = (windowName: string): boolean => FULL_SCREEN.has(windowName);
