// What players can do before the game opens.
import type { BagYuYueWnd } from './BagYuYueWnd';
import type { ShareYuYueWnd } from './ShareYuYueWnd';
import type { TeamYuYueWnd } from './TeamYuYueWnd';
import type { YuYueMainWnd } from './YuYueMainWnd';

import './BagYuYueWnd';
import './ShareYuYueWnd';
import './TeamYuYueWnd';
import './YuYueMainWnd';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    BagYuYueWnd: BagYuYueWnd;
    ShareYuYueWnd: ShareYuYueWnd;
    TeamYuYueWnd: TeamYuYueWnd;
    YuYueMainWnd: YuYueMainWnd;
  }
}
