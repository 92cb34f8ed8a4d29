// What the player has asked not to be asked or shown again, until somebody else plays on the page.

const AT_FIRST = {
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

export const GlobalData = { ...AT_FIRST };

export const askAgain = (): void => void Object.assign(GlobalData, AT_FIRST);
