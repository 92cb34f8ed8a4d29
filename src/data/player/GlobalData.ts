// What the player has asked not to be asked or shown again, until the page closes.

export const GlobalData = {
  IsAskBuyHeroPubItem: true,
  IsAskBuySkillPubItem: true,
  IsAskBuyAddSpeedItem: true,
  IsAskBuyGodBeastExpItem: true,
  IsAskPVPBattle: true,
  IsAskTaxBuy: true,
  IsAskDeleteUnit: true,
  IsAskColleteUpgrade: true,
  IsAskBuildUpgrade: true,
  IsAskArmyCollegeUpgrade: true,
  IsAskRedBlueCostBuy: true,
  IsShowCaptureOccupyInfo: true,
  IsShowRedBlueTalkInfo: true,
  IsShowCSTipInfo: true,
  /** The build list is open: the tutorial's hints wait. */
  IsShowCreateList: false,
};
