// A talent: its picture, its name and how far it's learned.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import type { UI_PlayerCollegeIcon } from '#ui/bindings/RoleInfoRes';
import { Tappable } from '#ui/common/controls/Tappable';
import { groundOf } from './grounds';

/** Pages of `Model`. */
const enum State {
  Closed = 0,
  Open = 1,
  Learned = 2,
}

export class PlayerCollegeIcon extends Tappable<UI_PlayerCollegeIcon> {
  static {
    register('PlayerCollegeIcon', this);
  }

  /**
   * Only draws what it's given; the caller finds out the level and whether the talent is open. An
   * unknown id changes the page of Model and leaves the rest as it was.
   */
  setData(id: number, level: number, isOpen: boolean): void {
    const { view } = this;
    const row = csvMgr.getDataById('PlayerCollege', id);
    // A level counts before isOpen, so a learned talent looks learned even if isOpen is false.
    view.Model.selectedIndex = level > 0 ? State.Learned : isOpen ? State.Open : State.Closed;
    if (!row) return;
    view.txtName.text = LMgr.TC(row.Name);
    view.txtLevel.text = `${level}/${row.Level}`;
    view.bgLoader.url = groundOf(row);
    view.iconLoader.url = row.Icon;
  }
}
