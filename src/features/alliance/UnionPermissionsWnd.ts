// Which post may do what.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { type UI_UnionPermissionsCell, UI_UnionPermissionsWnd } from '#ui/bindings/UnionRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

const RIGHT = 50163;

/**
 * The table has one row for each right and one column for each post. Both the headings and the
 * flags are matched by position, so their orders have to agree.
 */
export class UnionPermissionsWnd extends UIWindow<UI_UnionPermissionsWnd> {
  static {
    this.register(UI_UnionPermissionsWnd, { title: 50162, closedBy: ['bgMask'], is: ['membersOnly'] });
  }

  override onInit(): void {
    const { view } = this;
    // `toReversed` gives a copy, so the order of the list in `App.F` stays as it is.
    const posts = App.F.getAllGangJob().toReversed();
    const heads = [view.des_0, view.des_1, view.des_2, view.des_3, view.des_4, view.des_5];
    // The first heading belongs to the rights, so the posts are shifted by one: `des_1` takes
    // `posts[0]`. Headings without a post stay blank.
    for (const [i, head] of heads.entries()) head.text = i === 0 ? LMgr.TN(RIGHT) : (posts[i - 1] ?? '');
    view.list.setVirtual();
    this.rowsOf(view.list, UnionPermissionsCell)(csvMgr.getCsvDataArray('UnionQuanXianDes') ?? []);
  }
}

class UnionPermissionsCell extends UIComponent<UI_UnionPermissionsCell> {
  show({ Des, Value }: { Des: string; Value: string }): void {
    const { view } = this;
    const flags = listCell<number>(Value);
    view.desStr.text = LMgr.TC(Des);
    const icons = [view.icon_0, view.icon_1, view.icon_2, view.icon_3, view.icon_4];
    // Flags of 1, 0, 1 show `icon_0` and `icon_2`; the last two icons have no flag and are hidden.
    for (const [i, icon] of icons.entries()) icon.visible = flags[i] === 1;
  }
}
