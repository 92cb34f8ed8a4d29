// The messages of the maps: `MapMgr.it().sendMapUnlock(area)`.
import { CGame } from '#core/hub/CGame';
import { registerManager } from '#core/net/managers';
import { combine } from '../data/combine';
import { captiveReplies, captiveRequests } from './captives';
import { cityReplies } from './cityReplies';
import { cityRequests } from './cityRequests';
import { troopReplies } from './troopReplies';
import { visitReplies, visitRequests } from './visits';
import { worldReplies } from './worldReplies';
import { worldRequests } from './worldRequests';

const manager = combine(cityRequests, captiveRequests, worldRequests, visitRequests, {
  registerMsg(): void {
    for (const replies of [cityReplies, troopReplies, captiveReplies, worldReplies, visitReplies])
      CGame.msg.onAll(replies);
  },
});

export class MapMgr {
  static {
    registerManager('MapMgr', this);
  }

  static it(): typeof manager {
    return manager;
  }
}
