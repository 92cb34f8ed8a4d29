// Where an item can be had.
import { CGame } from '#core/hub/CGame';
import { listCell } from '#core/tables/listCell';
import { getItemCfg } from '#data/items/names';

/** Does nothing for an item that the table sends nowhere. */
export function openSources(itemId: number): void {
  const places = listCell(getItemCfg(itemId)?.JumpUI);
  if (places.length > 0) CGame.ui.showPanel('CommonAccessPanel', itemId);
}
