// The windows of armies, by name.
import type { WorldAddSpeedItemPanel } from './WorldAddSpeedItemPanel';
import type { WorldMarchInfoPanel } from './WorldMarchInfoPanel';

import './WorldAddSpeedItemPanel';
import './WorldMarchInfoPanel';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    WorldAddSpeedItemPanel: WorldAddSpeedItemPanel;
    WorldMarchInfoPanel: WorldMarchInfoPanel;
  }
}
