// A game portal with its adapter.
import type { Portal } from '../../src/core/channel/Portal';
import type { HostPage } from '../../src/core/channel/page';
import { ask } from './dialog';
import { type Outcome, takeMoney } from './money';
import { PLAYER } from './player';

/** Told to the client. */
const RESULTS: Record<Outcome, number> = { paid: 1, failed: 2, cancelled: 3 };

const nothing = (): void => {};

export function installPortal(): void {
  const address = new URL(location.href);
  address.searchParams.set('mySdk', 'standIn');
  history.replaceState(null, '', address);
  const portal: Portal & { Init(ready: () => void): void } = {
    Init: (ready) => ready(),
    initDataAc() {
      const channel = (globalThis as HostPage).h5sdkTmv?.channel;
      channel?.setIsShowSendToDesktop(true);
      channel?.setIsShowBinDingAccount(true);
      channel?.setIsShowOtherPay(true);
    },
    JumpBindAccount: () => void ask('Bind your account?', 'Close'),
    Login: (done) => done({ agent: 'standIn', sortUrl: `uid=${PLAYER}`, loginData: {} }),
    Pay: async (purchase, done) => {
      const { money, orderid } = purchase as { money: string; orderid: string };
      done(RESULTS[await takeMoney(money, orderid)]);
    },
    Share: async (_, done) => done((await ask('Share the game?', 'Share', 'Cancel')) === 'Share'),
    Logout: () => location.reload(),
    CreateRole: nothing,
    StartGame: nothing,
    EventData: nothing,
    Concern: nothing,
    GotoGame: nothing,
    SendToDesktop: nothing,
    RoleLevelUp: nothing,
  };
  Object.assign(globalThis, { standInPortal: portal });
}
