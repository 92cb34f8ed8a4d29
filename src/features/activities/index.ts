// The events' window.
import { ActivityResBinder } from '#ui/bindings/ActivityRes';
import type { ActivityMainWnd } from './ActivityMainWnd';

import './ActivityMainWnd';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    ActivityMainWnd: ActivityMainWnd;
  }
}

ActivityResBinder.bindAll();
