// What the publisher's kit in a native app can do. Each app brings one.
import type { Goods } from '#core/channel/Host';
import type { UserInfo } from '#core/channel/identity';
import type { PayInfo } from '../PayInfo';

export type LoginParam = Partial<Pick<UserInfo, 'sortUrl'>> & Pick<UserInfo, 'agent'>;

export abstract class ChannelKit {
  private isFirst = false;
  private loginCb: ((user: LoginParam) => void) | null = null;

  abstract readonly loginParam: LoginParam;
  abstract Init(): void;
  abstract Pay(info: PayInfo): void;
  /** Asks the app for the login, where it doesn't come unasked. */
  protected requestLogin(): void {}

  /** At once when the kit has logged in already, else when it does. */
  Login(done: (user: LoginParam) => void): void {
    if (this.isFirst) {
      done(this.loginParam);
      return;
    }
    this.loginCb = done;
    this.requestLogin();
  }

  protected loggedIn(): void {
    this.isFirst = true;
    const done = this.loginCb;
    this.loginCb = null;
    done?.(this.loginParam);
  }

  /** The next login waits for new data. */
  forgetLogin(): void {
    this.isFirst = false;
  }

  getC2SOrderExt(_goods: Goods): Record<string, string> {
    return {};
  }

  upSdkRoleInfo(): void {}
  firstGoWorld(): void {}
  setShowKeFuUI(): void {}
  showSdkSetUI(): void {}
}
