// The war between servers, as one face: `App.CS`. Its map is the world of those who fight in it: who joins gets a whole
// record of his own there, so its objects and marches stand in the world's stores.
import type { Ports } from '#core/hub/ports';
import { register } from '#core/registry';
import { beforeRecord } from '#core/start/beforeRecord';
import { combine } from './combine';
import { mapFiles } from './mapFiles';
import { ownCity } from './ownCity';
import { wars } from './wars';
import { worldMarches } from './worldMarches';
import { worldObjects } from './worldObjects';
import { worldSight } from './worldSight';

const model = combine(worldObjects, worldMarches, worldSight, ownCity, wars, {
  cleanData(): void {
    mapFiles.scuffleMapData.resetMapData();
    wars.cleanWars();
  },
}) satisfies Ports['CSMapData'];

export class CSMapData {
  static {
    register('CSMapData', this);
    beforeRecord(() => model.cleanData());
  }

  static it(): typeof model {
    return model;
  }
}
