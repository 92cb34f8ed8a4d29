// New kinds of soldiers and buildings are presented one after the other.
import { CGame } from '#core/hub/CGame';
import { beforeRecord } from '#core/start/beforeRecord';
import { csvMgr } from '#core/tables/csvMgr';
import { type BuildType, MapObjType } from '#protocol/index';
import { e } from '#types/events';

const WINDOWS = ['CommonNewArmyPanel', 'CommonNewBuildPanel'];

export const discoveries = {
  waiting: [] as (() => unknown)[],

  /** Row of table Arms. */
  presentTroops(id: number): void {
    discoveries.present(() => CGame.ui.showPanel('CommonNewArmyPanel', id));
  },

  presentBuilding(type: BuildType): void {
    const row = csvMgr.getDataBy('Build', { Type: type });
    if (row) discoveries.present(() => CGame.ui.showPanel('CommonNewBuildPanel', MapObjType.Build, row.Id));
  },

  present(show: () => unknown): void {
    discoveries.waiting.push(show);
    discoveries.showNext();
  },

  showNext(): void {
    if (!WINDOWS.some((window) => CGame.ui.getPanelByName(window))) discoveries.waiting.shift()?.();
    if (discoveries.waiting.length > 0) CGame.event.once(e.e21002, discoveries.showNext, discoveries);
  },
};

beforeRecord(() => {
  discoveries.waiting = [];
});
