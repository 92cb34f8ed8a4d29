// The windows about the dragon's visit, by name.
import type { WorldBossListPanel } from './WorldBossListPanel';

import './WorldBossListPanel';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    WorldBossListPanel: WorldBossListPanel;
  }
}
