// The windows of this folder, by name, but for those that the login needs (`dialogs.ts`).
import type { AuctionPriceBuyPanel } from './auctions/AuctionPriceBuyPanel';
import type { ComMyAuctionWnd } from './auctions/ComMyAuctionWnd';
import type { ComCheckAwardWnd, ComCheckAwardWnd_2, ComCheckJinDuWnd } from './dialogs/awardPreviews';
import type { CommonTalentSelectPanel } from './dialogs/CommonTalentSelectPanel';
import type { ComNoticWnd } from './dialogs/ComNoticWnd';
import type { ComRuleWnd } from './dialogs/ComRuleWnd';
import type { ComShouQuanWnd } from './dialogs/ComShouQuanWnd';
import type { ComSwitchLanguageWnd } from './dialogs/ComSwitchLanguageWnd';
import type { CommonFunOpenListPanel, CommonFunOpenUnlockPanel } from './dialogs/featurePanels';
import type { GodBeastSelectPanel } from './dialogs/GodBeastSelectPanel';
import type {
  ConQuestDanWnd,
  TipAwardInfoPanel,
  TipContentPanel,
  TipGodBeastSkillPanel,
  TipHeroSkillDescPanel,
} from './dialogs/notes';
import type { ShareTipPanel, TipPushGiftPanel } from './dialogs/offerPanels';
import type { TipAwardPanel } from './dialogs/TipAwardPanel';
import type { TipItemPanel } from './dialogs/TipItemPanel';
import type { ComMoviePanel } from './effects/ComMoviePanel';
import type { CommonGetRewardPanel } from './effects/CommonGetRewardPanel';
import type { CommonNewArmyPanel } from './effects/CommonNewArmyPanel';
import type { CommonNewBuildPanel } from './effects/CommonNewBuildPanel';
import type {
  CommonBuyPanel,
  CommonBuyPanel_2,
  CommonMergeBuyPanel,
  CustomBuyPanel,
} from './items/buyPanels';
import type { CommonAccessPanel } from './items/CommonAccessPanel';
import type { CommonItemSelectPanel } from './items/CommonItemSelectPanel';
import type { CommonItemUseExtendPanel } from './items/CommonItemUseExtendPanel';
import type { CommonItemUsePanel } from './items/CommonItemUsePanel';
import type { CommonResourceInfoPanel, CommonResourcePanel } from './items/resourcePanels';

import './auctions/AuctionPriceBuyPanel';
import './dialogs/awardPreviews';
import './items/buyPanels';
import './items/CommonAccessPanel';
import './items/CommonItemSelectPanel';
import './items/CommonItemUseExtendPanel';
import './items/CommonItemUsePanel';
import './items/resourcePanels';
import './effects/CommonGetRewardPanel';
import './effects/ComMoviePanel';
import './dialogs/ComRuleWnd';
import './auctions/ComAuctionCell';
import './auctions/ComMyAuctionWnd';
import './dialogs/ComNoticWnd';
import './dialogs/ComShouQuanWnd';
import './dialogs/ComSwitchLanguageWnd';
import './effects/CommonNewArmyPanel';
import './effects/CommonNewBuildPanel';
import './dialogs/CommonTalentSelectPanel';
import './dialogs/featurePanels';
import './dialogs/GodBeastSelectPanel';
import './dialogs/notes';
import './dialogs/offerPanels';
import './effects/TipsRedBagView';
import './dialogs/TipAwardPanel';
import './dialogs/TipItemPanel';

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
