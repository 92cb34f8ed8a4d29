// The windows of this folder, by name, but for those that the login needs (`dialogs.ts`).
import type { AuctionPriceBuyPanel } from './AuctionPriceBuyPanel';
import type { ComCheckAwardWnd, ComCheckAwardWnd_2, ComCheckJinDuWnd } from './awardPreviews';
import type { CommonBuyPanel, CommonBuyPanel_2, CommonMergeBuyPanel, CustomBuyPanel } from './buyPanels';
import type { ComMoviePanel } from './ComMoviePanel';
import type { ComMyAuctionWnd } from './ComMyAuctionWnd';
import type { CommonAccessPanel } from './CommonAccessPanel';
import type { CommonGetRewardPanel } from './CommonGetRewardPanel';
import type { CommonItemSelectPanel } from './CommonItemSelectPanel';
import type { CommonItemUseExtendPanel } from './CommonItemUseExtendPanel';
import type { CommonItemUsePanel } from './CommonItemUsePanel';
import type { CommonNewArmyPanel } from './CommonNewArmyPanel';
import type { CommonNewBuildPanel } from './CommonNewBuildPanel';
import type { CommonTalentSelectPanel } from './CommonTalentSelectPanel';
import type { ComNoticWnd } from './ComNoticWnd';
import type { ComRuleWnd } from './ComRuleWnd';
import type { ComShouQuanWnd } from './ComShouQuanWnd';
import type { ComSwitchLanguageWnd } from './ComSwitchLanguageWnd';
import type { CommonFunOpenListPanel, CommonFunOpenUnlockPanel } from './featurePanels';
import type { GodBeastSelectPanel } from './GodBeastSelectPanel';
import type {
  ConQuestDanWnd,
  TipAwardInfoPanel,
  TipContentPanel,
  TipGodBeastSkillPanel,
  TipHeroSkillDescPanel,
} from './notes';
import type { ShareTipPanel, TipPushGiftPanel } from './offerPanels';
import type { CommonResourceInfoPanel, CommonResourcePanel } from './resourcePanels';
import type { TipAwardPanel } from './TipAwardPanel';
import type { TipItemPanel } from './TipItemPanel';

import './AuctionPriceBuyPanel';
import './awardPreviews';
import './buyPanels';
import './CommonAccessPanel';
import './CommonItemSelectPanel';
import './CommonItemUseExtendPanel';
import './CommonItemUsePanel';
import './resourcePanels';
import './CommonGetRewardPanel';
import './ComMoviePanel';
import './ComRuleWnd';
import './ComAuctionCell';
import './ComMyAuctionWnd';
import './ComNoticWnd';
import './ComShouQuanWnd';
import './ComSwitchLanguageWnd';
import './CommonNewArmyPanel';
import './CommonNewBuildPanel';
import './CommonTalentSelectPanel';
import './featurePanels';
import './GodBeastSelectPanel';
import './notes';
import './offerPanels';
import './TipsRedBagView';
import './TipAwardPanel';
import './TipItemPanel';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    AuctionPriceBuyPanel: AuctionPriceBuyPanel;
    ComCheckAwardWnd: ComCheckAwardWnd;
    ComCheckAwardWnd_2: ComCheckAwardWnd_2;
    ComCheckJinDuWnd: ComCheckJinDuWnd;
    ComMoviePanel: ComMoviePanel;
    ComMyAuctionWnd: ComMyAuctionWnd;
    ComNoticWnd: ComNoticWnd;
    ComShouQuanWnd: ComShouQuanWnd;
    ComSwitchLanguageWnd: ComSwitchLanguageWnd;
    CommonAccessPanel: CommonAccessPanel;
    CommonBuyPanel: CommonBuyPanel;
    CommonBuyPanel_2: CommonBuyPanel_2;
    CommonFunOpenListPanel: CommonFunOpenListPanel;
    CommonFunOpenUnlockPanel: CommonFunOpenUnlockPanel;
    CommonGetRewardPanel: CommonGetRewardPanel;
    CommonItemSelectPanel: CommonItemSelectPanel;
    CommonItemUseExtendPanel: CommonItemUseExtendPanel;
    CommonItemUsePanel: CommonItemUsePanel;
    CommonMergeBuyPanel: CommonMergeBuyPanel;
    CommonNewArmyPanel: CommonNewArmyPanel;
    CommonNewBuildPanel: CommonNewBuildPanel;
    CommonResourceInfoPanel: CommonResourceInfoPanel;
    CommonResourcePanel: CommonResourcePanel;
    CommonTalentSelectPanel: CommonTalentSelectPanel;
    CustomBuyPanel: CustomBuyPanel;
    GodBeastSelectPanel: GodBeastSelectPanel;
    ComRuleWnd: ComRuleWnd;
    TipAwardInfoPanel: TipAwardInfoPanel;
    ShareTipPanel: ShareTipPanel;
    TipAwardPanel: TipAwardPanel;
    TipPushGiftPanel: TipPushGiftPanel;
    ConQuestDanWnd: ConQuestDanWnd;
    TipContentPanel: TipContentPanel;
    TipGodBeastSkillPanel: TipGodBeastSkillPanel;
    TipHeroSkillDescPanel: TipHeroSkillDescPanel;
    TipItemPanel: TipItemPanel;
  }
}
