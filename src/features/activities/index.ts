// The events' window.
import type { ActivityMainWnd } from './ActivityMainWnd';

import './ActivityMainWnd';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    ActivityMainWnd: ActivityMainWnd;
  }
}
