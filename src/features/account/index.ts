// The windows of accounts and servers, by name.
import type { AccountBindWnd } from './AccountBindWnd';
import type { AccountSetWnd } from './AccountSetWnd';
import type { ChooseServerListWnd } from './ChooseServerListWnd';
import type { GiftCodeWnd } from './GiftCodeWnd';

import './AccountBindWnd';
import './AccountSetWnd';
import './ChooseServerListWnd';
import './GiftCodeWnd';

/**
 * Merges the names into the Windows interface. The type imports vanish at run time; the bare ones
 * load the modules, whose static blocks register the windows.
 */
declare module '#ui/framework/UIWindow' {
  interface Windows {
    AccountBindWnd: AccountBindWnd;
    AccountSetWnd: AccountSetWnd;
    ChooseServerListWnd: ChooseServerListWnd;
    GiftCodeWnd: GiftCodeWnd;
  }
}
