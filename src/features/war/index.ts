// The windows of the war between servers, by name.
import type { CSScuffleHelpPanel, CSScuffleLoginPanel, WorldPlayerCitySelectedPanel } from './arrival';
import type { CSScuffleArmyListPanel } from './CSScuffleArmyListPanel';
import type { CSScuffleBattleRankWnd } from './CSScuffleBattleRankWnd';
import type { CSScuffleVictoryPanel } from './CSScuffleVictoryPanel';
import type { CSScuffleNoticeFullPanel, CSScuffleNoticeSelfPanel } from './notices';

import './arrival';
import './CSScuffleArmyListPanel';
import './CSScuffleBattleRankWnd';
import './CSScuffleVictoryPanel';
import './notices';

/**
 * Ties each window's name to its class, so that code which looks a window up in `Windows` by name
 * gets the right type. The type imports above leave nothing behind at run time; the plain imports
 * are what load the modules, and with them static blocks such as those in `notices`.
 */
declare module '#ui/framework/UIWindow' {
  interface Windows {
    CSScuffleArmyListPanel: CSScuffleArmyListPanel;
    CSScuffleBattleRankWnd: CSScuffleBattleRankWnd;
    CSScuffleHelpPanel: CSScuffleHelpPanel;
    CSScuffleLoginPanel: CSScuffleLoginPanel;
    CSScuffleNoticeFullPanel: CSScuffleNoticeFullPanel;
    CSScuffleNoticeSelfPanel: CSScuffleNoticeSelfPanel;
    CSScuffleVictoryPanel: CSScuffleVictoryPanel;
    WorldPlayerCitySelectedPanel: WorldPlayerCitySelectedPanel;
  }
}
