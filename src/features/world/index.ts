// The cards of the world map's objects and its tools, by name.
import type { WorldMonsterInfoPanel } from './cards/WorldMonsterInfoPanel';
import type { WorldPlayerInfoPanel } from './cards/WorldPlayerInfoPanel';
import type { WorldRescourceInfoPanel } from './cards/WorldRescourceInfoPanel';
import type { WorldAddFavoritesPanel } from './tools/WorldAddFavoritesPanel';
import type { WorldBuildCostPanel } from './tools/WorldBuildCostPanel';
import type { WorldFavoritesPanel } from './tools/WorldFavoritesPanel';
import type { WorldJumpPanel } from './tools/WorldJumpPanel';
import type { WorldMonsterSelectPanel } from './tools/WorldMonsterSelectPanel';
import type { WorldSearchPanel } from './tools/WorldSearchPanel';

import './armies/armyWindows';
import './armies/marchKinds';
import './objectCards';
import './tools/WorldAddFavoritesPanel';
import './tools/WorldBuildCostPanel';
import './tools/WorldFavoritesPanel';
import './tools/WorldJumpPanel';
import './cards/WorldMonsterInfoPanel';
import './tools/WorldMonsterSelectPanel';
import './cards/WorldPlayerInfoPanel';
import './cards/WorldRescourceInfoPanel';
import './tools/WorldSearchPanel';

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
