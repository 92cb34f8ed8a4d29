// Nothing but the update screen and its dialogs.
import { CGame } from '#core/hub/CGame';
import { WindowScene } from '#core/scenes/WindowScene';

export class VersionScene extends WindowScene {
  protected openWindow(): void {
    CGame.ui.showPanel('CheckVersionWnd');
  }
}
