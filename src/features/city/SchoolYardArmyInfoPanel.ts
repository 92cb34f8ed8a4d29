// What a kind of troops can do.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { UI_SchoolYardArmyInfoPanel } from '#ui/bindings/SceneRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { armsRow, costOf, StandingTroops, showAbilities } from './troops';

/**
 * Shows one kind of troops: its figure, cost, power and abilities. Everything is filled once in
 * `onInit` from the table row of the given id; the window listens to no events of its own.
 */
const OK = 23296;

export class SchoolYardArmyInfoPanel extends UIWindow<UI_SchoolYardArmyInfoPanel> {
  static {
    this.register(UI_SchoolYardArmyInfoPanel, { title: 21674, closedBy: ['btnOK'] });
  }

  override onInit(armyId: number): void {
    const { view } = this;
    view.btnOK.title = LMgr.TN(OK);
    const troops = armsRow(armyId);
    // An unknown id leaves the registered title and a working button, and nothing else is filled.
    if (!troops) return;
    this.frame.setTitle(LMgr.TC(troops.Name));
    this.own(new StandingTroops(view.comArmy)).show(troops);
    // Troops without a cost are shown with resource 0 and amount 0.
    const [resource, amount] = costOf(troops) ?? [0, 0];
    App.U.setCommonCostInfo(view.iconCost, resource);
    view.txtCost.text = CMath.numToString(amount);
    view.txtFight.text = troops.Power;
    showAbilities(
      [
        ...[view.txtCurAttrib1, view.txtCurAttrib2, view.txtCurAttrib3],
        ...[view.txtCurAttrib4, view.txtCurAttrib5, view.txtCurAttrib6],
      ],
      troops,
    );
  }
}
