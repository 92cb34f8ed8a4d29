// The planning window stays until the server has let its army go. A late answer closes no other plan.
import { CGame } from '#core/hub/CGame';

const PLAN = 'FightNewPlanWnd';
let sender: unknown = null;

/** `isAsked`: what `Net.ask` tells. */
export function awaitSendOff(isAsked: boolean): void {
  if (isAsked) sender = CGame.ui.getPanelByName(PLAN);
}

export function closeSentPlan(): void {
  if (sender && sender === CGame.ui.getPanelByName(PLAN)) CGame.ui.hidePanelByName(PLAN);
  sender = null;
}
