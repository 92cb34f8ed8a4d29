// Places of the world map that the player keeps: a tap leads there, and what he no longer needs is thrown away.
import { NOTICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { say } from '#features/world/armies/marchChecks';
import { CMapData } from '#map/data/CMapData';
import { MapMgr } from '#map/messages/MapMgr';
import { e } from '#types/events';
import type { TFData } from '#types/records';
import { UI_WorldFavoritesPanel } from '#ui/bindings/SceneRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { KINDS } from './WorldAddFavoritesPanel';
import { WorldFavoritesCell } from './WorldFavoritesCell';

/**
 * Lists the kept places of one kind at a time and lets the player tick and delete them. The tab
 * and the editing switch live in the view's controllers, and `refresh` derives everything shown
 * from them and from CMapData. Ticks are kept in the place records, where the cells write them and
 * where this panel reads them for deleting. Whatever changes tab, mode or the kept places
 * therefore ends in `refresh`.
 */
const ALL = 23221;
const DELETE = 23222;
const ASK_DELETE = 20619;
const EMPTY = 51101;

export class WorldFavoritesPanel extends UIWindow<UI_WorldFavoritesPanel> {
  static {
    this.register(UI_WorldFavoritesPanel, { title: 20434, closedBy: ['bgMask'], layer: 'UITips' });
  }

  /**
   * The records of the tab in view. The array is never changed here, only replaced, but the
   * isSelected of its records is.
   */
  private places: readonly TFData[] = [];
  private showPlaces!: ShowRows<TFData>;

  override onInit(): void {
    const { view } = this;
    for (const [kind, tab] of [view.btnPage1, view.btnPage2, view.btnPage3].entries())
      tab.title = LMgr.TN(KINDS[kind]);
    this.captions({ btnSelectAll: ALL, btnDelete: DELETE, txtEmpty: EMPTY });
    view.lstCells.setVirtual();
    // The editing state is read at each drawing of a row, so redrawing the rows is enough to
    // switch their look.
    this.showPlaces = this.rowsOf(view.lstCells, WorldFavoritesCell, (cell, place) =>
      cell.show(place, view.IsEditModel.isOn),
    );
    // Asked for last, when the rows are ready to show what comes.
    MapMgr.it().sendQueryFavorites();
  }

  protected override regEvent(): void {
    const { PageIndex, btnOption, btnSelectAll, btnDelete } = this.view;
    PageIndex.onChange(this.refresh, this);
    btnOption.onClick(this.switchEditing, this);
    btnSelectAll.onClick(this.selectAll, this);
    btnDelete.onClick(this.askDelete, this);
    this.listen(e.e20047, this.refresh);
    this.listen(e.e20048, this.refresh);
  }

  private refresh(): void {
    const { PageIndex, IsEditModel, lstCells } = this.view;
    this.frame.setWhiteBgVisible(IsEditModel.isOn);
    this.places = CMapData.it().getFavoritesByType(PageIndex.selectedIndex);
    this.showPlaces(this.places);
    this.view.HasPlaces.isOn = this.places.length > 0;
    // Each refresh starts at the top, since a place scrolled to in one tab means nothing in
    // another.
    lstCells.scrollToRow(0);
  }

  // ---- throwing away -----------------------------------------------------------------------------------------------

  private switchEditing(): void {
    const { IsEditModel } = this.view;
    if (this.places.length === 0) {
      say(EMPTY);
      return;
    }
    // Ticks are cleared both on entering and on leaving, so that none from an earlier round is
    // deleted unnoticed.
    this.select(false);
    IsEditModel.isOn = !IsEditModel.isOn;
    this.refresh();
  }

  private select(isSelected: boolean): void {
    for (const place of this.places) place.isSelected = isSelected;
  }

  private selectAll(): void {
    // Ticks all unless all are ticked already: with two of three ticked it ticks the third, and
    // the next tap clears all three.
    this.select(!this.places.every(({ isSelected }) => isSelected));
    // Only the rows are redrawn; `refresh` of this panel would jump back to the top.
    this.view.lstCells.refresh();
  }

  private askDelete(): void {
    // Gathered before the question is asked, so OK deletes what was ticked at that moment. Only
    // places of the open tab count.
    const ids = this.places.filter(({ isSelected }) => isSelected).map(({ id }) => id);
    if (ids.length === 0) return;
    const onOk = (): void => {
      MapMgr.it().sendDeleteFavorite(ids);
      // Editing ends at once, without waiting for an answer.
      this.view.IsEditModel.isOn = false;
      this.refresh();
    };
    CommonTip.showTip({ text: LMgr.TN(ASK_DELETE), title: LMgr.TN(NOTICE), type: TipType.TIP_TYPE_2, onOk });
  }
}
