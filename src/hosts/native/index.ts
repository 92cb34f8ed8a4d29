// What the client needs inside a native app: the app's calls, and the update with its screen.
import { SceneManager } from '#core/scenes/SceneManager';
import { SceneConsts } from '#types/screens';
import { VersionScene } from '../update/VersionScene';

import '../update/CheckVersionWnd';
import '../update/VersionDialog';

export { NativeSDK } from './NativeSDK';

SceneManager.it().register(SceneConsts.Version, new VersionScene());
