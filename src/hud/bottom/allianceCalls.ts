// Whether the player's alliance has something for him: applicants, gifts, work, rewards.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { UnionTaskData } from '#data/alliance/UnionTaskData';
import { ExpeditionMgr } from '#data/expedition/ExpeditionMgr';
import { MCData } from '#data/famousCities/MCData';

/** Alliances that the game itself leads have neither fortresses nor science to work on. */
const atWork = (): boolean => !App.P.getIsSystemFamily() && (App.F.BaoLeiRP || App.F.IsCanFreeUpgradeSkill());

const CALLS: readonly (() => boolean)[] = [
  () => App.F.hasApplicants,
  () => App.F.getUnionPTGiftNum() + App.F.getUnionXYGiftNum() + App.F.getGuidePTGiftNum() > 0,
  atWork,
  () => App.F.showFightRedFlag || App.F.checkHelpRp(),
  () => App.F.wishPoolRP.redState || (App.P.getUserData()?.WishNum ?? 0) < Global.it().getGangWishNum(),
  () => ExpeditionMgr.it().myHasRentHeroState,
  () => UnionTaskData.it().IsHasTaskRedFlag() || App.F.IsShowVaultResourceRedFlag(),
  () => MCData.it().IsHasCityAward() || MCData.it().IsShowMCTaskRedHotFlag(),
];

export const allianceCalls = (): boolean => App.P.getGangId() > 0 && CALLS.some((calls) => calls());
