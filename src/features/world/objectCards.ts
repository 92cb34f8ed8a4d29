// Cards and windows about strongholds, treasures and whatever else stands in the world, by name.
import type { WorldGangBuildInfoMorePanel } from './armies/WorldGangBuildInfoMorePanel';
import type { WorldBossInfoPanel } from './cards/WorldBossInfoPanel';
import type { WorldCampInfoPanel } from './cards/WorldCampInfoPanel';
import type { WorldCheckDarkFortressInfoPanel } from './cards/WorldCheckDarkFortressInfoPanel';
import type { WorldDarkFortressEarningsPanel } from './cards/WorldDarkFortressEarningsPanel';
import type { WorldDarkFortressInfoPanel } from './cards/WorldDarkFortressInfoPanel';
import type { WorldEmperorInfoPanel } from './cards/WorldEmperorInfoPanel';
import type { WorldGangBagInfoPanel } from './cards/WorldGangBagInfoPanel';
import type { WorldGangBuildInfoPanel } from './cards/WorldGangBuildInfoPanel';
import type { WorldGangMineInfoPanel } from './cards/WorldGangMineInfoPanel';
import type { WorldGangTowerInfoPanel } from './cards/WorldGangTowerInfoPanel';
import type { WorldRandomEventInfoPanel } from './cards/WorldRandomEventInfoPanel';
import type { WorldResTownInfoPanel } from './cards/WorldResTownInfoPanel';
import type { WorldRuinsInfoPanel } from './cards/WorldRuinsInfoPanel';
import type { WorldTeamTreasurePanel } from './cards/WorldTeamTreasurePanel';
import type { WorldRandomEventListPanel } from './tools/WorldRandomEventListPanel';

import './cards/WorldBossInfoPanel';
import './cards/WorldCampInfoPanel';
import './cards/WorldCheckDarkFortressInfoPanel';
import './cards/WorldDarkFortressEarningsPanel';
import './cards/WorldDarkFortressInfoPanel';
import './cards/WorldEmperorInfoPanel';
import './cards/WorldGangBagInfoPanel';
import './armies/WorldGangBuildInfoMorePanel';
import './cards/WorldGangBuildInfoPanel';
import './cards/WorldGangMineInfoPanel';
import './cards/WorldGangTowerInfoPanel';
import './cards/WorldRandomEventInfoPanel';
import './tools/WorldRandomEventListPanel';
import './cards/WorldResTownInfoPanel';
import './cards/WorldRuinsInfoPanel';
import './cards/WorldTeamTreasurePanel';

/**
 * Ties the names of sixteen windows to their classes, for the type checker and at run time. The
 * type-only imports are erased when the code is built, so they serve this declaration alone; the
 * bare imports are what makes each window's module run. Both halves have to name the same windows:
 * an entry without its bare import would still type-check although nothing here loads the class.
 */
declare module '#ui/framework/UIWindow' {
  // TypeScript merges this with the interface of the same name in the framework's module, so these
  // entries are added to those that stand elsewhere. The same name declared again with another
  // type is a compile error. A new window needs three things here: a type import, a bare import
  // and an entry.
  interface Windows {
    WorldBossInfoPanel: WorldBossInfoPanel;
    WorldCampInfoPanel: WorldCampInfoPanel;
    WorldCheckDarkFortressInfoPanel: WorldCheckDarkFortressInfoPanel;
    WorldDarkFortressEarningsPanel: WorldDarkFortressEarningsPanel;
    WorldDarkFortressInfoPanel: WorldDarkFortressInfoPanel;
    WorldEmperorInfoPanel: WorldEmperorInfoPanel;
    WorldGangBagInfoPanel: WorldGangBagInfoPanel;
    /**
     * Lives under armies, not under cards like its neighbours.
     */
    WorldGangBuildInfoMorePanel: WorldGangBuildInfoMorePanel;
    WorldGangBuildInfoPanel: WorldGangBuildInfoPanel;
    WorldGangMineInfoPanel: WorldGangMineInfoPanel;
    WorldGangTowerInfoPanel: WorldGangTowerInfoPanel;
    WorldRandomEventInfoPanel: WorldRandomEventInfoPanel;
    /**
     * Comes from the tools folder.
     */
    WorldRandomEventListPanel: WorldRandomEventListPanel;
    WorldResTownInfoPanel: WorldResTownInfoPanel;
    WorldRuinsInfoPanel: WorldRuinsInfoPanel;
    WorldTeamTreasurePanel: WorldTeamTreasurePanel;
  }
}
