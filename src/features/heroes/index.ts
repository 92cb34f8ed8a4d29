// The windows of heroes, by name.
import { HeroResBinder } from '#ui/bindings/HeroRes';
import type { HeroInfoMainWnd } from './HeroInfoMainWnd';
import type { HeroMainWnd } from './HeroMainWnd';

import './HeroInfoMainWnd';
import './HeroMainWnd';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    HeroInfoMainWnd: HeroInfoMainWnd;
    HeroMainWnd: HeroMainWnd;
  }
}

HeroResBinder.bindAll();
