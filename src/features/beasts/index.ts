// The windows of divine beasts, by name.
import type { GodBeastBuildPanel } from './GodBeastBuildPanel';
import type { GodBeastMainWnd } from './GodBeastMainWnd';
import type { GodBeastRaiseWnd } from './GodBeastRaiseWnd';
import type { GodBeastUnlockPanel } from './GodBeastUnlockPanel';

import './GodBeastBuildPanel';
import './GodBeastMainWnd';
import './GodBeastRaiseWnd';
import './GodBeastUnlockPanel';

/**
 * Adds the four windows to the framework's table of names and types by declaration merging; the
 * bare imports above load their modules, so that each class registers itself when it's first
 * evaluated.
 */
declare module '#ui/framework/UIWindow' {
  interface Windows {
    GodBeastBuildPanel: GodBeastBuildPanel;
    GodBeastMainWnd: GodBeastMainWnd;
    GodBeastRaiseWnd: GodBeastRaiseWnd;
    GodBeastUnlockPanel: GodBeastUnlockPanel;
  }
}
