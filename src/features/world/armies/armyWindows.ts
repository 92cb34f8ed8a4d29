// The windows of armies, by name.
import type { WorldAddSpeedItemPanel } from './WorldAddSpeedItemPanel';
import type { WorldCityArmyInfoPanel } from './WorldCityArmyInfoPanel';
import type { WorldMarchInfoPanel } from './WorldMarchInfoPanel';

import './WorldAddSpeedItemPanel';
import './WorldCityArmyInfoPanel';
import './WorldMarchInfoPanel';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    WorldAddSpeedItemPanel: WorldAddSpeedItemPanel;
    WorldCityArmyInfoPanel: WorldCityArmyInfoPanel;
    WorldMarchInfoPanel: WorldMarchInfoPanel;
  }
}
