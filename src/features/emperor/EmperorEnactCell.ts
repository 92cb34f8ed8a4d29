// The bonus that the emperor enacts for the whole realm, one a day.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { DateUtils } from '#core/time/DateUtils';
import { EmperorData } from '#data/emperor/EmperorData';
import { EmperorMgr } from '#data/emperor/EmperorMgr';
import { e } from '#types/events';
import type { UI_EmperorEnactCell } from '#ui/bindings/EmperorCityRes';
import { UIComponent } from '#ui/framework/UIComponent';

const TITLE = 54941;
const HELP = 54942;
const ENACT = 54943;
/**
 * The same value that `findIndex` gives for no match. If the city's bonus isn't among those shown,
 * `chosen` therefore stays unset and the next `upData` looks again.
 */
const NONE = -1;

export class EmperorEnactCell extends UIComponent<UI_EmperorEnactCell> {
  static {
    register('EmperorEnactCell', this);
  }

  private chosen = NONE;

  /**
   * The order matters: a cell's index is also the index of its bonus in `bonuses` and the value
   * kept in `chosen`.
   */
  private get cells() {
    const { resCell_0, resCell_1, resCell_2, resCell_3 } = this.view;
    return [resCell_0, resCell_1, resCell_2, resCell_3];
  }

  /**
   * Cut to the number of cells, so further table rows are never shown or chosen. With fewer rows,
   * `onInit` hides the cells that are left over.
   */
  private get bonuses() {
    return (csvMgr.getCsvDataArray('EmperorCityResAdd') ?? []).slice(0, this.cells.length);
  }

  override onInit(): void {
    this.captions({ desStr_0: TITLE, desStr_1: HELP });
    for (const [i, cell] of this.cells.entries()) {
      const row = this.bonuses[i];
      cell.visible = row !== undefined;
      cell.imgLoader.url = row?.Desc ?? '';
      cell.txtName.text = row ? LMgr.TC(row.Name) : '';
      cell.onClick(() => this.choose(i), this);
    }
  }

  protected override regEvent(): void {
    // Redraws the button alone, which moves the countdown on and frees the button when the time is
    // over, without touching the choice.
    this.listen(e.e99999, this.showButton);
    this.view.btn.onClick(this.enact, this);
  }

  /** What the player has chosen stays, also when there is news. */
  upData(): void {
    const city = EmperorData.it().getEmperorCityData();
    // Only an unset choice is filled from the city. A running bonus in the third row gives index
    // 2; with a `ResAddType` of 0 the first bonus is preselected.
    if (this.chosen === NONE && city)
      this.chosen = city.ResAddType > 0 ? this.bonuses.findIndex(({ Id }) => Id === city.ResAddType) : 0;
    for (const [i, cell] of this.cells.entries()) cell.IsSelected.isOn = i === this.chosen;
    this.showButton();
  }

  /**
   * Without city data the time counts as 0, so nothing is locked. The lock ends at the very moment
   * the server time reaches `ResAddTime`.
   */
  private get isLocked(): boolean {
    return (EmperorData.it().getEmperorCityData()?.ResAddTime ?? 0) > CGame.time.serverTime;
  }

  private showButton(): void {
    const data = EmperorData.it();
    const { btn } = this.view;
    // The countdown takes the place of the title only while there is an emperor; otherwise the
    // button keeps its usual title and is gray for everyone who doesn't reign.
    const isLocked = data.isEmperorData() !== null && this.isLocked;
    btn.grayed = isLocked || !data.isMyEmperorState();
    btn.title = isLocked
      ? DateUtils.countTimeAc(data.getEmperorCityData()?.ResAddTime ?? 0).sortTimeStr
      : LMgr.TN(ENACT);
  }

  private choose(index: number): void {
    // For anyone but the emperor a tap changes nothing, so the others go on seeing the selection
    // taken from the city.
    if (!EmperorData.it().isMyEmperorState() || !this.bonuses[index]) return;
    this.chosen = index;
    this.upData();
  }

  private enact(): void {
    // With nothing chosen the index is -1, which finds no bonus, and no request is sent. The reign
    // and the lock are checked again here, independently of the button's gray look.
    const bonus = this.bonuses[this.chosen];
    if (bonus && EmperorData.it().isMyEmperorState() && !this.isLocked)
      EmperorMgr.it().C2SEmperorCityResAdd(bonus.Id);
  }

  protected override onDestroyChildren(): void {
    for (const cell of this.cells) cell.imgLoader.url = '';
  }
}
