// Nothing but the update screen and its dialogs.
import { CGame } from '#core/hub/CGame';
import { WindowScene } from '#core/scenes/WindowScene';
import { CheckVersion } from '#core/update/CheckVersion';

export class VersionScene extends WindowScene {
  protected openWindow(): void {
    CGame.ui.showPanel('CheckVersionWnd', CheckVersion.it().getCheckVersionUIType());
  }
}
