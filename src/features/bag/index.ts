// The bag's window, by name.
import { BagResBinder } from '#ui/bindings/BagRes';
import type { BagWnd } from './BagWnd';

import './BagWnd';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    BagWnd: BagWnd;
  }
}

BagResBinder.bindAll();
