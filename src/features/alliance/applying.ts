// Whoever has applied to an alliance waits for what it decides: the button says so, and a tap on it does, too.
import { LMgr } from '#core/language/LMgr';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { tell } from '#data/tell';
import type { UI_ButtonSmall } from '#ui/bindings/CommonRes';

const APPLY = 50114;
const APPLIED = 'alliance.applied';
const HAS_APPLIED = 50191;

export function showApplied(button: UI_ButtonSmall, hasApplied: boolean): void {
  button.title = LMgr.TN(hasApplied ? APPLIED : APPLY);
  button.grayed = hasApplied;
}

export function applyTo(allianceId: number, hasApplied: boolean): void {
  if (hasApplied) tell(HAS_APPLIED);
  else UnionMgr.it().C2SGangApply(allianceId);
}
