// What the client needs inside a native app: the app's calls, and the update with its screen.
import { SceneManager } from '#core/scenes/SceneManager';
import { SceneConsts } from '#types/screens';
import type { CheckVersionWnd } from '../update/CheckVersionWnd';
import type { CheckExitGameTipPanel, CheckVersionTipPanel } from '../update/VersionDialog';
import { VersionScene } from '../update/VersionScene';

import '../update/CheckVersionWnd';
import '../update/VersionDialog';

export { NativeSDK } from './NativeSDK';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    CheckVersionWnd: CheckVersionWnd;
    CheckVersionTipPanel: CheckVersionTipPanel;
    CheckExitGameTipPanel: CheckExitGameTipPanel;
  }
}

SceneManager.it().register(SceneConsts.Version, new VersionScene());
