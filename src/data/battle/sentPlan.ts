// The planning window stays until the server has let its army go. A late answer closes no other plan.
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';

const PLAN = 'FightNewPlanWnd';
/** By request: the plan from which it came. Armies of several plans may wait for their answers. */
const senders = new Map<string, unknown>();

/** `isAsked`: what `Net.ask` tells. */
export function awaitSendOff(request: string, isAsked: boolean): boolean {
  if (isAsked) senders.set(request, CGame.ui.getPanelByName(PLAN));
  return isAsked;
}

export const sendOff: typeof Net.askAlone = (request, message) =>
  awaitSendOff(request, Net.askAlone(request, message));

export function closeSentPlan(request: string): void {
  const sender = senders.get(request);
  senders.delete(request);
  if (sender && sender === CGame.ui.getPanelByName(PLAN)) CGame.ui.hidePanelByName(PLAN);
}
