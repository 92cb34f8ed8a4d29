// The windows of tasks, by name.
import type { TaskWnd } from './TaskWnd';

import './TaskWnd';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    /** `page`: of `TaskPage`. */
    TaskWnd: TaskWnd;
  }
}
