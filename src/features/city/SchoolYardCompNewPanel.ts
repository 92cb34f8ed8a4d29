// What merging all troops of a drill ground would bring.
import { LMgr } from '#core/language/LMgr';
import { SYArmyInfo } from '#data/records/SYArmyInfo';
import type { List } from '#kit/index';
import { MapMgr } from '#map/messages/MapMgr';
import { e } from '#types/events';
import { UI_SchoolYardCompNewPanel, type UI_SchoolYardNewCell } from '#ui/bindings/SceneRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { DrillGround } from './DrillGround';
import { type Preview, previewTroops } from './mergePreview';
import { SchoolYardNewCell } from './SchoolYardNewCell';

/**
 * Previews a merge of the troops in one drill ground and requests it. `draw` passes the ground's
 * available troops to `previewTroops` and shows what would be used up and what would be made in
 * two lists. The preview stays local: the request carries the type of building and none of the
 * figures, and a later event causes a fresh drawing.
 */
type Amount = Preview['used'][number];

const MERGE = 23252;
const ABOUT = 23253;
const NOTHING = 20937;

export class SchoolYardCompNewPanel extends UIWindow<UI_SchoolYardCompNewPanel> {
  static {
    this.register(UI_SchoolYardCompNewPanel, { title: 20934 });
  }

  private ground!: DrillGround;
  private showUsed!: ShowRows<Amount>;
  private showMade!: ShowRows<Amount>;

  override onInit(unitId: string): void {
    const { view } = this;
    this.ground = new DrillGround(unitId);
    view.btnComOneKey.title = LMgr.TN(MERGE);
    this.showUsed = this.troopsIn(view.lstBase);
    this.showMade = this.troopsIn(view.lstEnd);
    this.draw();
  }

  protected override regEvent(): void {
    this.view.btnComOneKey.onClick(this.merge, this);
    this.listen(e.e20075, this.draw);
  }

  /**
   * Sets a list up once and returns the function that fills it, so `draw` can call it again with
   * new rows.
   */
  private troopsIn(list: List<UI_SchoolYardNewCell>): ShowRows<Amount> {
    list.setVirtual();
    return this.rowsOf(list, SchoolYardNewCell, (cell, [armyID, amount]: Amount) =>
      cell.setArmyInfo({ armyID, amount }),
    );
  }

  private draw(): void {
    const { view } = this;
    const { used, made } = previewTroops(this.ground.ready, (armyId) => new SYArmyInfo(armyId, 0));
    // Despite its name, the switch is on when there is something to merge.
    view.IsNone.isOn = used.length > 0;
    view.desStr.text = LMgr.TN(used.length > 0 ? ABOUT : NOTHING);
    this.frame.setWhiteBgVisible(used.length > 0);
    this.showUsed(used);
    this.showMade(made);
  }

  private merge(): void {
    const { buildType } = this.ground;
    // Not reached when the unit is gone, because the ground then gives 0 as its type.
    if (buildType) MapMgr.it().sendSchoolYardFastMerge(buildType);
  }
}
