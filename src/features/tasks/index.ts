// The windows of tasks, by name.
import { TaskResBinder } from '#ui/bindings/TaskRes';
import type { TaskWnd } from './TaskWnd';

import './TaskWnd';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    /** `page`: of `TaskPage`. */
    TaskWnd: TaskWnd;
  }
}

TaskResBinder.bindAll();
