// Something to do today: a function of the game with the way to it, or an activity with what it gives.
import { CGame } from '#core/hub/CGame';
import { GO } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { getSortAwardList_4 } from '#data/items/awards';
import { NewJumpData } from '#data/jumps/NewJumpData';
import { FunOpen } from '#data/progress/FunOpen';
import type { TodayActData } from '#data/records/TodayActData';
import { TodayFunType } from '#types/cdef/screens';
import type { UI_FunListCell } from '#ui/bindings/HelpRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';

/**
 * Shows either a function from the table or an activity, one at a time. Each setter clears the
 * other's field, and the taps go by which one is set: the button jumps only for a function, the
 * picture opens details only for an activity. Both setters draw through show, then decide whether
 * the jump is hidden.
 */
export class TodayFunCell extends UIComponent<UI_FunListCell> {
  private row: Row<'TodayFunList'> | null = null;
  private activity: TodayActData | null = null;
  private showAwards!: ShowRows<number>;

  override onInit(): void {
    this.captions({ btnGo: GO });
    this.showAwards = this.rowsOf(this.view.lstAwards, CAwardIcon, (icon, item: number) =>
      icon.setConfigData(item, 1),
    );
  }

  protected override regEvent(): void {
    this.view.btnGo.onClick(this.go, this);
    this.view.imgLoader.onClick(
      () => this.activity && CGame.ui.showPanel('TodayActivityInfoPanel', this.activity),
      this,
    );
  }

  setFunData(id: number): void {
    this.row = csvMgr.getDataById('TodayFunList', id);
    this.activity = null;
    // With an unknown id both fields are null by now, so taps do nothing; the picture and text
    // stay undrawn.
    if (!this.row) return;
    const { Image, Type, Desc, Awards, JumpID } = this.row;
    const text = LMgr.TC(Desc);
    // Null means that awards don't apply, which differs from an empty list: show switches Type off
    // for null, but on for a list without items.
    this.show(Image, text, Type === TodayFunType.Type_1 ? null : listCell<number>(Awards));
    this.view.HideJump.isOn = !(JumpID > 0);
  }

  setActivityData(activity: TodayActData): void {
    this.row = null;
    this.activity = activity;
    this.show(activity.viewImage, activity.name, activity.awards);
    this.view.HideJump.isOn = true;
  }

  private show(picture: string, text: string, awards: readonly number[] | null): void {
    const { view } = this;
    view.imgLoader.url = `${picture}_png`;
    view.Type.isOn = awards !== null;
    view.txtDesc.text = view.txtName.text = text;
    // Runs without awards too, because an empty list has to clear the icons of the entry shown
    // before. The sorted items are reduced to their ids, which is what the icons take.
    this.showAwards(getSortAwardList_4(awards ?? []).map(({ Id }) => Id));
  }

  private go(): void {
    if (!this.row) return;
    const { FunOpenID, JumpID } = this.row;
    if (FunOpen.it().IsFunOpen(FunOpenID, true)) NewJumpData.jumpByID(JumpID);
  }
}
