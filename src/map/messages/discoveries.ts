// New kinds of soldiers and buildings are presented one after the other, each once: servers may tell of one again.
import { CGame } from '#core/hub/CGame';
import { beforeLogin } from '#core/start/beforeRecord';
import { whenHere } from '#core/start/whenBack';
import { csvMgr } from '#core/tables/csvMgr';
import { storeOf } from '#data/stores';
import { type BuildType, MapObjType } from '#protocol/index';
import { e } from '#types/events';

interface Discovery {
  name: string;
  show(): unknown;
}

/** What this player has seen. */
class Presented {
  readonly names = new Set<string>();
}

let waiting: Discovery[] = [];

export const discoveries = {
  /** Row of table Arms. */
  presentTroops(id: number): void {
    present({ name: `troops ${id}`, show: () => CGame.ui.showPanel('CommonNewArmyPanel', id) });
  },

  presentBuilding(type: BuildType): void {
    const row = csvMgr.getDataBy('Build', { Type: type });
    if (!row) return;
    const show = () => CGame.ui.showPanel('CommonNewBuildPanel', MapObjType.Build, row.Id);
    present({ name: `building ${type}`, show });
  },
};

function present(discovery: Discovery): void {
  const isKnown = waiting.some(({ name }) => name === discovery.name);
  if (isKnown || storeOf(Presented).names.has(discovery.name)) return;
  waiting.push(discovery);
  showNext();
}

const showNext = (): void => whenHere(presentNext);

function presentNext(): void {
  const next = CGame.ui.openOf('presentation').length > 0 ? undefined : waiting.shift();
  if (next) {
    storeOf(Presented).names.add(next.name);
    next.show();
  }
  if (waiting.length > 0) CGame.event.once(e.e21002, showNext, discoveries);
}

beforeLogin(() => {
  waiting = [];
});
