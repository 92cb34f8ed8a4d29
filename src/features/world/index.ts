// The cards of the world map's objects, by name.
import type { WorldMonsterInfoPanel } from './WorldMonsterInfoPanel';
import type { WorldPlayerInfoPanel } from './WorldPlayerInfoPanel';
import type { WorldRescourceInfoPanel } from './WorldRescourceInfoPanel';

import './marchKinds';
import './WorldMonsterInfoPanel';
import './WorldPlayerInfoPanel';
import './WorldRescourceInfoPanel';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    WorldMonsterInfoPanel: WorldMonsterInfoPanel;
    WorldPlayerInfoPanel: WorldPlayerInfoPanel;
    WorldRescourceInfoPanel: WorldRescourceInfoPanel;
  }
}
