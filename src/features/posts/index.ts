// The windows of the city's posts, by name.
import type { AppointMainWnd } from './AppointMainWnd';
import type { AppointSelectPanel } from './AppointSelectPanel';
import type { OneKeyAppointWnd } from './OneKeyAppointWnd';

import './AppointMainWnd';
import './AppointSelectPanel';
import './OneKeyAppointWnd';

/**
 * Makes these names and their classes known to the type checker; the bare imports above run the
 * modules, whose static blocks register the windows.
 */
declare module '#ui/framework/UIWindow' {
  interface Windows {
    AppointMainWnd: AppointMainWnd;
    AppointSelectPanel: AppointSelectPanel;
    OneKeyAppointWnd: OneKeyAppointWnd;
  }
}
