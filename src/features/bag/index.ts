// The bag's window, by name.
import type { BagWnd } from './BagWnd';

import './BagWnd';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    BagWnd: BagWnd;
  }
}
