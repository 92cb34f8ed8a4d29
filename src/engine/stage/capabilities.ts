// What kind of device and host the client runs on.

export type Runtime = 'web' | 'native' | 'minigame' | 'quickgame1' | 'quickgame2';

const agent = (): string => globalThis.navigator?.userAgent ?? '';

export const capabilities = {
  runtime: 'web' as Runtime,

  get isMobile(): boolean {
    // Tablets of one maker call themselves desktops.
    const isTablet = /Macintosh/.test(agent()) && navigator.maxTouchPoints > 1;
    return isTablet || /Android|iPhone|iPad|iPod|Mobile/i.test(agent());
  },

  /** Width ÷ height of the window. */
  get windowRatio(): number {
    return globalThis.innerWidth / globalThis.innerHeight;
  },
};
