// Leaves the chat for a place of the world map.
import { CGame } from '#core/hub/CGame';
import { FunOpen } from '#data/progress/FunOpen';
import { MapMgr } from '#map/messages/MapMgr';
import { FunOpenType } from '#types/features';

/** What isn't a place does nothing. */
export function goToTile(x: number, y: number): void {
  if (!(x > 0 && y > 0) || !FunOpen.it().IsFunOpen(FunOpenType.TYPE_1006, true)) return;
  CGame.ui.hideAllPanel();
  MapMgr.it().sendWorldMapInfo(x, y, true);
}
