// Keeps the windows below the strip that a mini-game host keeps for its own buttons.
import { CGame } from '#core/hub/CGame';
import { TopBanner } from '#core/scenes/TopBanner';
import { root } from '#kit/index';

/** In the host's pixels. */
interface HostScreen {
  screenHeight: number;
  safeArea?: { top: number };
}

/** Hosts without such a strip tell nothing. */
let screen: HostScreen | null = null;

export const safeArea = {
  setHostScreen(host: HostScreen): void {
    screen = host;
    safeArea.syncUIRootTop();
    TopBanner.it().syncHeight();
  },

  /** After each change of the stage. */
  syncUIRootTop(): void {
    if (!screen) return;
    const scale = CGame.stageHeight / screen.screenHeight;
    CGame.uiTopOffset = Math.max(0, (screen.safeArea?.top ?? 0) * scale);
    root.y = CGame.uiTopOffset;
    root.setSize(CGame.stageWidth, CGame.stageHeight);
  },
};
