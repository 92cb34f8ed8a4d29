// Finds out what the client runs in, and brings the code for it. A plain page needs none.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import type { Host } from '#core/channel/Host';
import { page } from '#core/channel/page';
import { capabilities } from '#engine/index';

export async function enterHost(): Promise<void> {
  // A runtime named by the page wins; without one, a native bridge makes it 'native' and its
  // absence 'web'.
  capabilities.runtime = page.hostRuntime ?? (page.nativeBridge ? 'native' : 'web');
  const channel = ChannelMgr.it();
  const host = await findHost(channel);
  // Without a host of its own the channel keeps the one it has, and the language switch stays as
  // it was.
  if (!host) return;
  channel.host = host;
  channel.setIsShowSwitchLanguage(false);
}

/**
 * The first match wins, and the imports are dynamic, so a client loads only its own host's module.
 */
async function findHost(channel: ChannelMgr): Promise<Host | null> {
  if (channel.isWxGameAc()) return new (await import('./minigame/ChatGame')).ChatGame();
  if (channel.isQuickGame()) return new (await import('./minigame/QuickGame')).QuickGame();
  if (channel.isTouTiaoGameAc()) return new (await import('./minigame/ShortVideoGame')).ShortVideoGame();
  if (channel.isNativeSDK()) return new (await import('./native/index')).NativeSDK();
  const portal = page.h5sdkTmv?.portal;
  return portal ? new (await import('./PagePortal')).PagePortal(portal) : null;
}
