// What merging all troops of a drill ground would bring.
import { LMgr } from '#core/language/LMgr';
import { SYArmyInfo } from '#data/records/SYArmyInfo';
import type { List } from '#kit/index';
import { MapMgr } from '#map/messages/MapMgr';
import { UI_SchoolYardCompNewPanel, type UI_SchoolYardNewCell } from '#ui/bindings/SceneRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { DrillGround } from './DrillGround';
import { type Preview, previewTroops } from './mergePreview';
import { SchoolYardNewCell } from './SchoolYardNewCell';

const MERGE = 23252;
const ABOUT = 23253;
const NOTHING = 20937;

export class SchoolYardCompNewPanel extends UIWindow<UI_SchoolYardCompNewPanel> {
  static {
    this.register(UI_SchoolYardCompNewPanel, { title: 20934 });
  }

  private ground!: DrillGround;

  override onInit(unitId: string): void {
    const { view } = this;
    this.ground = new DrillGround(unitId);
    view.btnComOneKey.title = LMgr.TN(MERGE);
    const { used, made } = previewTroops(this.ground.ready, (armyId) => new SYArmyInfo(armyId, 0));
    view.IsNone.isOn = used.length > 0;
    view.desStr.text = LMgr.TN(used.length > 0 ? ABOUT : NOTHING);
    this.frame.setWhiteBgVisible(used.length > 0);
    this.fill(view.lstBase, used);
    this.fill(view.lstEnd, made);
  }

  protected override regEvent(): void {
    this.view.btnComOneKey.onClick(this.merge, this);
  }

  private fill(list: List<UI_SchoolYardNewCell>, troops: Preview['used']): void {
    list.setVirtual();
    this.rowsOf(list, SchoolYardNewCell, (cell, [armyID, amount]: Preview['used'][number]) =>
      cell.setArmyInfo({ armyID, amount }),
    )(troops);
  }

  private merge(): void {
    const { buildType } = this.ground;
    if (buildType) MapMgr.it().sendSchoolYardFastMerge(buildType);
  }
}
