// Links inside texts of mails: "kind#arguments".
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { NOT_IN_WAR } from '#core/language/commonTexts';
import { FunOpen } from '#data/progress/FunOpen';
import { tell } from '#data/tell';
import { FunOpenType } from '#types/features';

/**
 * Splits a link into kind and argument and hands the argument to the function that the kind
 * selects. These open an activity, move to a tile or show a captor, and tell the player when war
 * or a lost captor prevents it.
 */
const SET_FREE = 21393;
const NOT_CAPTURED = 21394;

/** Activities that teams do together. */
const TEAM_TASKS = 15;

const FOLLOW: Readonly<Record<string, (argument: string) => void>> = {
  1: openTeamTask,
  2: showTile,
  3: showCaptor,
};

function openTeamTask(): void {
  const [task] = service('ActivityData')?.getUITypeAllAcData(0, TEAM_TASKS) ?? [];
  // Checked before any window is hidden, so without such an activity the screen stays as it is.
  if (!task) return;
  CGame.ui.hideAllPanel();
  CGame.ui.showPanel('ActivityMainWnd', null, task.cfg);
}

function showTile(tile: string): void {
  const [x, y] = tile.split(',').map((text) => (text.trim() ? Number(text) : Number.NaN));
  goToTile(x, y);
}

/** Leaves all windows for a place of the world map; what isn't one does nothing. */
export function goToTile(x = 0, y = 0): void {
  // Written as a negation so that NaN, which fails every comparison, is turned away along with 0
  // and missing coordinates.
  if (!(x > 0 && y > 0) || !FunOpen.it().IsFunOpen(FunOpenType.TYPE_1006, true)) return;
  if (App.CS?.isBeyondSea(x, y)) {
    tell(NOT_IN_WAR);
    return;
  }
  CGame.ui.hideAllPanel();
  service('MapMgr')?.sendWorldMapInfo(x, y, true);
}

function showCaptor(playerId: string): void {
  const captor = App.M?.selfCaptureMaster;
  if (!captor) tell(NOT_CAPTURED);
  else if (captor.Obj?.UId === Number(playerId)) CGame.ui.showPanel('CaptureArmyInfoPanel', playerId);
  else tell(SET_FREE);
}

export const links = {
  getTextHref(link: string, separator = '#'): void {
    if (App.CS?.InCSMap) {
      tell(NOT_IN_WAR);
      return;
    }
    const [kind = '', argument = ''] = link.split(separator);
    // "2#120,45" goes to tile 120, 45. A kind that isn't in the table does nothing.
    FOLLOW[Number(kind)]?.(argument);
  },
};
