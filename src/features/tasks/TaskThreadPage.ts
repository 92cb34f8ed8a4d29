// The main tasks: those that can be claimed first.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import type { Row } from '#core/tables/Tables';
import { TaskMgr } from '#data/tasks/TaskMgr';
import { e } from '#types/events';
import type { UI_TaskThreadPage } from '#ui/bindings/TaskRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { Action, lead, PROGRESS, TaskRow } from './TaskRow';

/**
 * Lists the main tasks through a shared row cell and redraws them whenever e17001 arrives. Each
 * pass fetches the config rows anew and keeps the order the task data gives them, so nothing is
 * cached here. draw joins a config row with the player's own record of that task, from which the
 * title and the button's action follow.
 */
export class TaskThreadPage extends UIComponent<UI_TaskThreadPage> {
  private showTasks!: ShowRows<Row<'Task'>>;

  override onInit(): void {
    this.view.lstThread.setVirtual();
    this.showTasks = this.rowsOf(this.view.lstThread, TaskRow, this.draw);
  }

  protected override regEvent(): void {
    this.listen(e.e17001, this.showPage);
  }

  showPage(): void {
    this.showTasks(App.P.getTaskMData().getMTaskCfgArr());
  }

  private draw(cell: TaskRow, row: Row<'Task'>, index: number): void {
    cell.viewName = `ThreadCell_${index}`;
    const id = row.Id;
    const task = App.P.getTaskMData().getMainTaskDataByTaskID(id);
    // A task without a record counts as running and shows progress 0. Past this test the record
    // surely exists, which lets IsFinish be called unguarded.
    const isRunning = !task || task.IsRuning();
    const name = LMgr.TC(row.Describe);
    cell.show(
      {
        row,
        title: isRunning ? LMgr.Targs(PROGRESS, task?.CurC ?? 0, row.Condition) + name : name,
        action: isRunning ? Action.GoMain : task.IsFinish() ? Action.Claim : Action.Claimed,
        claim: () => TaskMgr.it().sendMTaskOk(id),
        go: () => lead.main(id),
      },
      true,
    );
  }
}
