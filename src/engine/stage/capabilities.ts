// What kind of device and host the client runs on.
import { stage } from './Stage';

export type Runtime = 'web' | 'native' | 'minigame' | 'quickgame1' | 'quickgame2';

const agent = (): string => globalThis.navigator?.userAgent ?? '';

export const capabilities = {
  runtime: 'web' as Runtime,

  get isMobile(): boolean {
    // Tablets of one maker call themselves desktops.
    const isTablet = /Macintosh/.test(agent()) && navigator.maxTouchPoints > 1;
    return isTablet || /Android|iPhone|iPad|iPod|Mobile/i.test(agent());
  },

  /** Width ÷ height of the window, as the game lies in it: a phone may lie on its side. */
  get windowRatio(): number {
    const { innerWidth, innerHeight } = globalThis;
    return stage.layout.turned ? innerHeight / innerWidth : innerWidth / innerHeight;
  },
};
