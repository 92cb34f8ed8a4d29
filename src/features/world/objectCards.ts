// Cards and windows about strongholds, treasures and whatever else stands in the world, by name.
import type { WorldBossInfoPanel } from './WorldBossInfoPanel';
import type { WorldBossListPanel } from './WorldBossListPanel';
import type { WorldCampInfoPanel } from './WorldCampInfoPanel';
import type { WorldCheckDarkFortressInfoPanel } from './WorldCheckDarkFortressInfoPanel';
import type { WorldDarkFortressEarningsPanel } from './WorldDarkFortressEarningsPanel';
import type { WorldDarkFortressInfoPanel } from './WorldDarkFortressInfoPanel';
import type { WorldEmperorInfoPanel } from './WorldEmperorInfoPanel';
import type { WorldGangBagInfoPanel } from './WorldGangBagInfoPanel';
import type { WorldGangBuildInfoMorePanel } from './WorldGangBuildInfoMorePanel';
import type { WorldGangBuildInfoPanel } from './WorldGangBuildInfoPanel';
import type { WorldGangMineInfoPanel } from './WorldGangMineInfoPanel';
import type { WorldGangTowerInfoPanel } from './WorldGangTowerInfoPanel';
import type { WorldRandomEventInfoPanel } from './WorldRandomEventInfoPanel';
import type { WorldRandomEventListPanel } from './WorldRandomEventListPanel';
import type { WorldResTownInfoPanel } from './WorldResTownInfoPanel';
import type { WorldRuinsInfoPanel } from './WorldRuinsInfoPanel';
import type { WorldTeamTreasurePanel } from './WorldTeamTreasurePanel';

import './WorldBossInfoPanel';
import './WorldBossListPanel';
import './WorldCampInfoPanel';
import './WorldCheckDarkFortressInfoPanel';
import './WorldDarkFortressEarningsPanel';
import './WorldDarkFortressInfoPanel';
import './WorldEmperorInfoPanel';
import './WorldGangBagInfoPanel';
import './WorldGangBuildInfoMorePanel';
import './WorldGangBuildInfoPanel';
import './WorldGangMineInfoPanel';
import './WorldGangTowerInfoPanel';
import './WorldRandomEventInfoPanel';
import './WorldRandomEventListPanel';
import './WorldResTownInfoPanel';
import './WorldRuinsInfoPanel';
import './WorldTeamTreasurePanel';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    WorldBossInfoPanel: WorldBossInfoPanel;
    WorldBossListPanel: WorldBossListPanel;
    WorldCampInfoPanel: WorldCampInfoPanel;
    WorldCheckDarkFortressInfoPanel: WorldCheckDarkFortressInfoPanel;
    WorldDarkFortressEarningsPanel: WorldDarkFortressEarningsPanel;
    WorldDarkFortressInfoPanel: WorldDarkFortressInfoPanel;
    WorldEmperorInfoPanel: WorldEmperorInfoPanel;
    WorldGangBagInfoPanel: WorldGangBagInfoPanel;
    WorldGangBuildInfoMorePanel: WorldGangBuildInfoMorePanel;
    WorldGangBuildInfoPanel: WorldGangBuildInfoPanel;
    WorldGangMineInfoPanel: WorldGangMineInfoPanel;
    WorldGangTowerInfoPanel: WorldGangTowerInfoPanel;
    WorldRandomEventInfoPanel: WorldRandomEventInfoPanel;
    WorldRandomEventListPanel: WorldRandomEventListPanel;
    WorldResTownInfoPanel: WorldResTownInfoPanel;
    WorldRuinsInfoPanel: WorldRuinsInfoPanel;
    WorldTeamTreasurePanel: WorldTeamTreasurePanel;
  }
}
