// Plans of talents: up to seven, of which one is active.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { RoleInfoMgr } from '#data/player/RoleInfoMgr';
import { PlayerCollegeSelType } from '#protocol/index';
import type { UI_BtnTalentActive, UI_ComPlayerTalentIcon } from '#ui/bindings/CommonRes';
import type { UI_PlayerCollegeWnd, UI_PlayerSkillPanel } from '#ui/bindings/RoleInfoRes';
import type { CPlayerTalentIcon } from '#ui/common/icons/CPlayerTalentIcon';
import { payFor } from '#ui/utils/payFor';

/**
 * Holds what the windows of talents share about plans: their seven buttons, how an icon shows one,
 * and what it costs to make one active. showActivation and activate both work from isFree and
 * priceOf, so the price on the button and the price asked come from the same sources. A plan is
 * named by its index from 0.
 */
const ACTIVATE = 54670;

const isFree = (): boolean => App.P.getVip() >= Global.it().getTalentFreeVIPLev();

/**
 * Takes the first two numbers as item and amount. [5, 100] gives that pair, while [] and [5] give
 * undefined. An amount of 0 still counts as a price.
 */
export function priceOf(cost: readonly number[]): readonly [item: number, amount: number] | undefined {
  const [item, amount] = cost;
  return item === undefined || amount === undefined ? undefined : [item, amount];
}

export const planViews = (view: UI_PlayerCollegeWnd | UI_PlayerSkillPanel): UI_ComPlayerTalentIcon[] => [
  ...[view.btnModel_1, view.btnModel_2, view.btnModel_3, view.btnModel_4],
  ...[view.btnModel_5, view.btnModel_6, view.btnModel_7],
];

/** Locked while the player doesn't have it. */
export function showPlan(icon: CPlayerTalentIcon, index: number): void {
  const plan = App.P.getPlayerSkillData().getTalentTree(index);
  // Must come before viewType is read in the next line.
  plan?.syncCurrentType();
  icon.setData(index, plan !== null, plan?.viewType ?? 0, plan?.talentName ?? '');
}

export function showActivation(button: UI_BtnTalentActive): void {
  button.title = LMgr.TN(ACTIVATE);
  const price = priceOf(Global.it().getTalentChangeCost());
  button.IsFreeModel.isOn = isFree();
  if (!price) return;
  App.U.setCommonCostInfo(button.iconCost, price[0]);
  button.txtCost.text = price[1];
}

export function activate(index: number): void {
  const change = () => RoleInfoMgr.it().sendPlayerCollegeChange(PlayerCollegeSelType._0, index);
  const price = priceOf(Global.it().getTalentChangeCost());
  // A free change is sent at once. Otherwise it is handed to payFor together with the price, and
  // with no valid price nothing happens.
  if (isFree()) change();
  else if (price) payFor({ price }, change);
}
