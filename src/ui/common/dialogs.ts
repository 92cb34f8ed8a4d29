// The windows that the login needs, too: what can go wrong on the way in is told with them.
import type { ComNetErrorPanel } from './ComNetErrorPanel';
import type { TipPanel } from './TipPanel';

import './CommonDelayPanel';
import './CommonTip';
import './ComNetErrorPanel';
import './TipPanel';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    ComNetErrorPanel: ComNetErrorPanel;
    TipPanel: TipPanel;
  }
}
