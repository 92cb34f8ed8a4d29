// Rulers who are held captive: the windows of their captors and their own.
import type { CaptureArmyInfoPanel } from './CaptureArmyInfoPanel';
import type { CaptureBuildInfoPanel } from './CaptureBuildInfoPanel';
import type { CaptureChangeMoneyPanel } from './CaptureChangeMoneyPanel';
import type { CaptureOccupyInfoPanel } from './CaptureOccupyInfoPanel';
import type { CapturePlayerInfoPanel } from './CapturePlayerInfoPanel';

import './CaptureArmyInfoPanel';
import './CaptureBuildInfoPanel';
import './CaptureChangeMoneyPanel';
import './CaptureOccupyInfoPanel';
import './CapturePlayerInfoPanel';

/**
 * Loads the five windows and adds their names and types to the framework's Windows interface. The
 * type imports disappear when compiled; the plain imports are what runs the modules, and with them
 * static blocks such as the one that registers CaptureOccupyInfoPanel.
 */
declare module '#ui/framework/UIWindow' {
  interface Windows {
    CaptureArmyInfoPanel: CaptureArmyInfoPanel;
    CaptureBuildInfoPanel: CaptureBuildInfoPanel;
    CaptureChangeMoneyPanel: CaptureChangeMoneyPanel;
    CaptureOccupyInfoPanel: CaptureOccupyInfoPanel;
    CapturePlayerInfoPanel: CapturePlayerInfoPanel;
  }
}
