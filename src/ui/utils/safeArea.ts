// Keeps the windows below the strip that a mini-game host keeps for its own buttons.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { CGame } from '#core/hub/CGame';
import { TopBanner } from '#core/scenes/TopBanner';
import { root } from '#kit/index';

export const safeArea = {
  /** After each change of the stage; with `fillStrip` when the host has told its screen. */
  syncUIRootTop(fillStrip = false): void {
    const screen = ChannelMgr.it().getUserInfo().wxSystemInfo;
    if (!screen) return;
    const scale = CGame.stageHeight / screen.screenHeight;
    CGame.uiTopOffset = Math.max(0, (screen.safeArea?.top ?? 0) * scale);
    if (fillStrip) TopBanner.it().syncHeight();
    root.y = CGame.uiTopOffset;
    root.setSize(CGame.stageWidth, CGame.stageHeight);
  },
};
