// What goes on once the item that it lacked has been bought. A resumed action never buys again: what still lacks an item
// says so. Who began it has written down what it needs, in the map model or the bag.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import type { ItemPair } from '#protocol/index';
import { MergeEventType } from '#types/cdef/items';
import { e } from '#types/events';
import { moveItemAt } from '../items/travelItems';

type Resume = (action: MergeEventType, bought: readonly ItemPair[]) => void;

const drawHeroes: Resume = (action) => App.P.getHeroData().sendHeroPubMessage(action, true);
const feedBeast: Resume = (action) => CGame.dispatchEvent(e.e29006, action);

const ACTIONS: Partial<Record<MergeEventType, Resume>> = {
  [MergeEventType.HERO_NORMAL_ONCE]: drawHeroes,
  [MergeEventType.HERO_NORMAL_TEN]: drawHeroes,
  [MergeEventType.HERO_SPECIAL_ONCE]: drawHeroes,
  [MergeEventType.HERO_SPECIAL_TEN]: drawHeroes,
  [MergeEventType.HERO_SKILL_ONCE]: drawHeroes,
  [MergeEventType.HERO_SKILL_TEN]: drawHeroes,
  [MergeEventType.UNION_MUSTERDEL]: () => withMarch((id) => service('UnionMgr')?.C2SMusterDel(id)),
  [MergeEventType.WORLD_ADD_SPEED]: () =>
    withMarch((id) => service('MapMgr')?.sendWorldMarchFast(id, App.M?.curAddSpeedItemCfgID ?? 0)),
  [MergeEventType.WORLD_MARCH_RETURN]: (_, [recall]) =>
    withMarch((id) => {
      if (recall) service('MapMgr')?.sendWorldMatchReturn(id, recall[0]);
      CGame.dispatchEvent(e.e20009);
    }),
  [MergeEventType.MOVECITY_GAOJI]: moveCity,
  [MergeEventType.BUY_GODBEAST_EXP_ONCE]: feedBeast,
  [MergeEventType.BUY_GODBEAST_EXP_TEN]: feedBeast,
};

export const resumeAction: Resume = (action, bought) => ACTIONS[action]?.(action, bought);

function withMarch(act: (marchId: string) => void): void {
  const id = App.M?.curActionMarchID;
  if (!App.M || !id) return;
  App.M.curActionMarchID = '';
  act(id);
}

function moveCity(): void {
  const tile = App.M?.curFastBuyData;
  if (!App.M || !tile) return;
  App.M.curFastBuyData = null;
  const item = moveItemAt(tile.x, tile.y);
  if (item > 0) service('UnionMgr')?.C2SWMMoveCity(item, tile.x, tile.y);
}
