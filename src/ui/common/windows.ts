// The windows of this folder, by name.
import type { ComNetErrorPanel } from './ComNetErrorPanel';
import type { TipPanel } from './TipPanel';

import './CommonDelayPanel';
import './ComNetErrorPanel';
import './CommonTip';
import './TipPanel';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    ComNetErrorPanel: ComNetErrorPanel;
    TipPanel: TipPanel;
  }
}
