/*
 * Importing this registers the window and adds its type to `Windows`.
 */
import type { WxBtnMainWnd } from './WxBtnMainWnd';

import './WxBtnMainWnd';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    WxBtnMainWnd: WxBtnMainWnd;
  }
}
