// The player's marches at the side of the world.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { KitObject } from '#kit/index';
import { CMapData } from '#map/data/CMapData';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import { e } from '#types/events';
import type { UI_WorldTeamList } from '#ui/bindings/HudRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { isInWar } from './bottom/mainButtons';
import { canGetQueue, HudWorldMarchCell } from './HudWorldMarchCell';

/**
 * Shows the player's own marches as a list that folds, with a count in the title and a countdown
 * for the extra army. Several events lead to syncDisplay, which copies the marches from CMapData
 * into `shown` and then sets the number of rows. The row callback made in onInit reads `shown` and
 * `selected`, so both have to be current before the rows are filled. The event e99999 renews the
 * countdown alone.
 */
const TITLE = 20428;
const EXTRA = 21318;
const LEFT = 21323;

export class HudWorldMarchList extends UIComponent<UI_WorldTeamList> {
  static {
    register('HudWorldMarchList', this);
  }

  private isOpen = true;
  private shown: readonly WorldMarchData[] = [];
  /** On the map. */
  private selected = '';

  /** Its titles, and the rows that are there. */
  get parts(): readonly KitObject[] {
    // The rows are read anew on each access, so a result that is kept doesn't follow later changes
    // of the list.
    const { bgMask, btnTitle, lstTeam } = this.view;
    return [bgMask, btnTitle, ...lstTeam.children];
  }

  override onInit(): void {
    this.view.txtNewTeamTitle.text = LMgr.TN(EXTRA);
    this.list(this.view.lstTeam, HudWorldMarchCell, (cell, index) => {
      cell.setData(this.shown[index] ?? null);
      cell.mark(this.selected);
    });
    this.syncDisplay();
  }

  protected override regEvent(): void {
    this.view.btnTitle.onClick(this.changeVisible, this);
    for (const change of [e.e20037, e.e20087, e.e20040, e.e20022, e.e10000] as const)
      this.listen(change, () => this.syncDisplay());
    this.listen(e.e10021, this.select);
    this.listen(e.e10022, () => this.select(''));
    this.listen(e.e99999, this.syncTimes);
  }

  private select(id: string): void {
    // The same id again costs no redraw. e10022 comes here with '', which takes the mark off.
    if (id === this.selected) return;
    this.selected = id;
    this.syncDisplay();
  }

  changeVisible(): void {
    this.isOpen = !this.isOpen;
    this.syncDisplay();
  }

  syncDisplay(): void {
    const { view } = this;
    // Replaced before itemCount is set, because the rows look up their march here by index.
    this.shown = [...CMapData.it().getSelfMarchList().values()];
    const used = this.shown.length;
    view.IsOpen.isOn = this.isOpen;
    view.txtTitle.text = `${LMgr.TN(TITLE)}${used}/${CMapData.it().getSelfMaxMarchCount()}`;
    // The extra row has no march: with 2 marches the count is 3, and the cell at index 2 gets null
    // from `shown[index] ?? null`.
    view.lstTeam.itemCount = !isInWar() && canGetQueue() ? used + 1 : used;
    this.syncTimes();
  }

  /** New players lead one more army for some days. */
  private syncTimes(): void {
    // Seconds that are left. At 0 or below the block is switched off and its old text simply
    // stays.
    const left = CGame.time.getLastSec(App.P.getNewRoleTeamTime());
    this.view.NewUserTeam.isOn = left > 0;
    if (left > 0) this.view.txtNewTeamTime.text = LMgr.Targs(LEFT, CGame.time.formatSec(left));
  }
}
