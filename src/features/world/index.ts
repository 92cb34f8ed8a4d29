// The cards of the world map's objects and its tools, by name.
import type { WorldAddFavoritesPanel } from './WorldAddFavoritesPanel';
import type { WorldBuildCostPanel } from './WorldBuildCostPanel';
import type { WorldFavoritesPanel } from './WorldFavoritesPanel';
import type { WorldJumpPanel } from './WorldJumpPanel';
import type { WorldMonsterInfoPanel } from './WorldMonsterInfoPanel';
import type { WorldMonsterSelectPanel } from './WorldMonsterSelectPanel';
import type { WorldPlayerInfoPanel } from './WorldPlayerInfoPanel';
import type { WorldRescourceInfoPanel } from './WorldRescourceInfoPanel';
import type { WorldSearchPanel } from './WorldSearchPanel';

import './armyWindows';
import './marchKinds';
import './objectCards';
import './WorldAddFavoritesPanel';
import './WorldBuildCostPanel';
import './WorldFavoritesPanel';
import './WorldJumpPanel';
import './WorldMonsterInfoPanel';
import './WorldMonsterSelectPanel';
import './WorldPlayerInfoPanel';
import './WorldRescourceInfoPanel';
import './WorldSearchPanel';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    WorldAddFavoritesPanel: WorldAddFavoritesPanel;
    WorldBuildCostPanel: WorldBuildCostPanel;
    WorldFavoritesPanel: WorldFavoritesPanel;
    WorldJumpPanel: WorldJumpPanel;
    WorldMonsterInfoPanel: WorldMonsterInfoPanel;
    WorldMonsterSelectPanel: WorldMonsterSelectPanel;
    WorldPlayerInfoPanel: WorldPlayerInfoPanel;
    WorldRescourceInfoPanel: WorldRescourceInfoPanel;
    WorldSearchPanel: WorldSearchPanel;
  }
}
