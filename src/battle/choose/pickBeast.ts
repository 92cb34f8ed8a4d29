// Opens the choice of a divine beast, or what leads to the first one.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { FunOpen } from '#data/progress/FunOpen';
import { tell } from '#data/tell';
import { CMapData } from '#map/data/CMapData';
import { BuildType } from '#protocol/index';
import { FunOpenType } from '#types/features';
import type { TextKey } from '#ui/bindings/texts';
import { CommonTip } from '#ui/common/CommonTip';

/**
 * Checks one condition after another and stops at the first that decides: a feature still closed,
 * no altar, a beast to choose from, and last the offers of a window that leads to one.
 */
const NO_LAIR = 21034;
const NO_BEAST = 21002;
const LAIR_UNFINISHED = 21003;
const ONLY_IN_CITY = 21004;

/** `kind`: of beasts; `current`: who holds the place now. */
export function pickBeast(kind: number, current: number): void {
  if (!FunOpen.it().IsFunOpen(FunOpenType.TYPE_1026, true, true)) return;
  const beasts = App.P.getGodBeastData();
  const city = CMapData.it();
  if (!city.getBuildUnitByType(BuildType.BeastAltar, false)) tell(NO_LAIR);
  else if (beasts.getGodBeastList(kind).length > 0) CGame.ui.showPanel('GodBeastSelectPanel', kind, current);
  else if (!city.IsInCityMap) tell(ONLY_IN_CITY);
  else if (beasts.IsComplete) offer(NO_BEAST, 'GodBeastMainWnd');
  else offer(LAIR_UNFINISHED, 'GodBeastBuildPanel');
}

/**
 * The window opens from the callback of the question, not at once.
 */
const offer = (question: TextKey, window: string): void =>
  CommonTip.it().ask(LMgr.TN(question), () => CGame.ui.showPanelByName(window));
