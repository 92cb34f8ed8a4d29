// What a kind of troops can do.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { UI_SchoolYardArmyInfoPanel } from '#ui/bindings/SceneRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { UIWindow } from '#ui/framework/UIWindow';
import { armsRow, costOf, StandingTroops, showAbilities } from './troops';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    SchoolYardArmyInfoPanel: SchoolYardArmyInfoPanel;
  }
}

const TITLE = 21674;
const OK = 23296;

export class SchoolYardArmyInfoPanel extends UIWindow<UI_SchoolYardArmyInfoPanel> {
  static {
    register('SchoolYardArmyInfoPanel', this);
  }

  constructor() {
    super(UI_SchoolYardArmyInfoPanel);
  }

  override onInit(armyId: number): void {
    const { view } = this;
    const frame = this.own(CommonWindow.on(view.comPanel, LMgr.TN(TITLE), this));
    view.btnOK.title = LMgr.TN(OK);
    view.btnOK.onClick(this.hiddenSelf, this);
    const troops = armsRow(armyId);
    if (!troops) return;
    frame.setTitle(LMgr.TC(troops.Name));
    this.own(new StandingTroops(view.comArmy)).show(troops);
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
