// Which channel the player comes from. Clocks and languages go by it, too, so it stands alone.
import type { SystemInfo } from './platform';

/** The player as his channel knows him. */
export interface UserInfo {
  /** Name of the channel. */
  agent: string;
  /** What the login server asks the channel with. */
  sortUrl?: string;
  loginData: Record<string, unknown>;
  wxSystemInfo?: SystemInfo;
}

/** Sell the game in Europe: its clocks and languages count there, and players enter without choosing anything. */
const EUROPEAN = ['vuzevazA5', 'zarazerAdadura', 'deraderEDI'];

export const identity = {
  user: { agent: '', loginData: {} } as UserInfo,

  /** The publisher's own build in the app store. */
  isStoreBuild: false,

  isEuropean: (): boolean => EUROPEAN.includes(identity.user.agent),
};
