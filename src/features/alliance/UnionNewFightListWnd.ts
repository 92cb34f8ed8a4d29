// What the alliance fights over just now: its rallies, and attacks on its members and buildings.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { UnionMgr } from '#data/alliance/UnionMgr';
import type { GangMuster } from '#protocol/index';
import { e } from '#types/events';
import { UI_UnionNewFightListWnd } from '#ui/bindings/UnionRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { UnionNewFightListCell } from './UnionNewFightListCell';

/**
 * `refresh` draws the list that `App.F` holds, at the start and on e33020. e33022 brings no redraw
 * by itself; it only asks for an update.
 */
export class UnionNewFightListWnd extends UIWindow<UI_UnionNewFightListWnd> {
  static {
    this.register(UI_UnionNewFightListWnd, { title: 20593, is: ['membersOnly'] });
  }

  private showFights!: ShowRows<GangMuster>;

  override onInit(): void {
    const { view } = this;
    this.captions({ btnRecord: 23040, txtNone: 'alliance.noFights' });
    // A virtual list reuses its cells while scrolling, so a cell must take over everything from
    // the fight it is given.
    view.lstInfo.setVirtual();
    this.showFights = this.rowsOf(view.lstInfo, UnionNewFightListCell, (cell, fight) =>
      cell.setMusterData(fight),
    );
    view.btnRecord.onClick(() => CGame.ui.showPanel('UnionFightListWnd'), this);
    // What is known already is shown before the update is asked for, so he needn't look at an
    // empty list meanwhile.
    this.refresh();
    UnionMgr.it().C2SMusterUpdate();
  }

  protected override regEvent(): void {
    this.listen(e.e33020, this.refresh);
    this.listen(e.e33022, () => UnionMgr.it().C2SMusterUpdate());
  }

  private refresh(): void {
    const fights = App.F.getGangFigghtList();
    this.view.hasAny.isOn = fights.length > 0;
    this.showFights(fights);
    // Being listed here counts as seen. The new fights are forgotten and e10019 is sent only while
    // the flag is up, so ordinary refreshes send nothing.
    if (!App.F.showFightRedFlag) return;
    App.F.newFights.clear();
    CGame.dispatchEvent(e.e10019);
  }
}
