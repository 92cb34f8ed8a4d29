// The map of the whole world, by name.
import type { WorldMapNewWnd } from './WorldMapNewWnd';

import './WorldMapNewWnd';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    WorldMapNewWnd: WorldMapNewWnd;
  }
}
