// The windows that the login needs, too: what can go wrong on the way in is told with them.
import type { ComNetErrorPanel } from './dialogs/ComNetErrorPanel';
import type { TipPanel } from './dialogs/TipPanel';

import './dialogs/CommonDelayPanel';
import './CommonTip';
import './dialogs/ComNetErrorPanel';
import './dialogs/TipPanel';
import './dialogs/WaitingSign';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    ComNetErrorPanel: ComNetErrorPanel;
    TipPanel: TipPanel;
  }
}
