// What a building does now and at its next level; of a camp, also which troops it makes.
import { App } from '#core/hub/App';
import { HIGHEST } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CArrow } from '#core/movie/CArrow';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { BuildType } from '#protocol/index';
import { ConstUI } from '#types/ConstUI';
import { UI_BuildInfoPanel } from '#ui/bindings/SceneRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { armsRow, costOf, StandingTroops, showAbilities } from './troops';

/**
 * Explains a building from table rows alone, given its id. `onInit` first lets `showBuilding`
 * compare the row with the one its `NextId` names, then adds the troops if the building is a camp.
 * The order matters, because both steps write `IsMax` and the later one holds.
 */
const NAME_AND_LEVEL = 20201;
const NOW = 23289;
const NEXT = 23288;
const TROOPS = 23287;

const CAMPS = [BuildType.InfantryCamp, BuildType.CavalryCamp, BuildType.ArcherCamp];

const nameOf = (row: Row<'Build'>): string => LMgr.Targs(NAME_AND_LEVEL, LMgr.TC(row.Name), row.Level);

export class BuildInfoPanel extends UIWindow<UI_BuildInfoPanel> {
  static {
    this.register(UI_BuildInfoPanel, { title: 20122, closedBy: ['bgMask'] });
  }

  override onInit(buildId: number): void {
    const { view } = this;
    this.captions({ txtTitle_1: NOW, txtTitle_2: NEXT, txtTitle_3: TROOPS });
    const row = csvMgr.getDataById('Build', buildId);
    // An unknown id leaves the window with its captions only.
    if (!row) return;
    this.showBuilding(row);
    // `Production` is read as a troop id for the three camps only; for other buildings it is
    // ignored.
    const troops = CAMPS.includes(row.Type) ? armsRow(row.Production) : null;
    view.BuildType.isOn = troops !== null;
    if (troops) this.showTroops(troops);
  }

  private showBuilding(row: Row<'Build'>): void {
    const { view } = this;
    // A `NextId` of 0 means there is no higher level, and an id without a row is treated the same
    // way.
    const next = row.NextId > 0 ? csvMgr.getDataById('Build', row.NextId) : null;
    // The beasts' hall has no level of its own to tell of.
    const isBeastHall = row.Type === BuildType.BeastAltar;
    view.IsMax.isOn = !next || isBeastHall;
    // The level is named only where a next one exists to compare with; at the top the plain name
    // stands alone.
    view.txtName.text = next && !isBeastHall ? nameOf(row) : LMgr.TC(row.Name);
    view.txtDesc.text = App.U.getBuildDescInfo(row);
    view.txtNext.text = next ? nameOf(next) : '';
    view.txtNextDesc.text = next ? App.U.getBuildDescInfo(next) : LMgr.TN(HIGHEST);
    // The beasts' hall is pictured as its next level if it has one, other buildings as they are
    // now.
    view.imgLoader.url = ConstUI.getBuildResPath((isBeastHall && next ? next : row).MapResId);
  }

  private showTroops(troops: Row<'Arms'>): void {
    const { view } = this;
    this.own(new StandingTroops(view.comArmy, CArrow.BOTTOM_LEFT, 1)).show(troops);
    // Troops without a cost are shown with resource 0 and amount 0.
    const [resource, amount] = costOf(troops) ?? [0, 0];
    App.U.setCommonCostInfo(view.iconCost, resource);
    view.txtCost.text = amount;
    view.txtArmyName.text = LMgr.TC(troops.Name);
    const { txtCurAttrib1, txtCurAttrib2, txtCurAttrib3, txtCurAttrib4, txtCurAttrib5 } = view;
    showAbilities([txtCurAttrib1, txtCurAttrib2, txtCurAttrib3, txtCurAttrib4, txtCurAttrib5], troops);
    const next = armsRow(troops.NextId);
    // Replaces what `showBuilding` set: in a camp, `IsMax` tells whether the troops have a next
    // grade, not the building.
    view.IsMax.isOn = !next;
    if (!next) return;
    view.txtNextArmyName.text = LMgr.TC(next.Name);
    const { txtNextAttrib1, txtNextAttrib2, txtNextAttrib3, txtNextAttrib4, txtNextAttrib5 } = view;
    showAbilities([txtNextAttrib1, txtNextAttrib2, txtNextAttrib3, txtNextAttrib4, txtNextAttrib5], next);
  }
}
