// The map of the whole world, by name.
import { WorldMapResBinder } from '#ui/bindings/WorldMapRes';
import type { WorldMapNewWnd } from './WorldMapNewWnd';

import './WorldMapNewWnd';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    WorldMapNewWnd: WorldMapNewWnd;
  }
}

WorldMapResBinder.bindAll();
