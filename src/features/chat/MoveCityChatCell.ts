// Invites the player to live beside his allies: the one free move of a member, or an officer's invitation.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import { countMoveCityCostData } from '#data/items/travelItems';
import { MoveCityType } from '#protocol/index';
import { CityMove } from '#types/cdef/social';
import type { UI_MoveCityChatCell } from '#ui/bindings/ChatRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIComponent } from '#ui/framework/UIComponent';

const MOVE = 50805;

export class MoveCityChatCell extends UIComponent<UI_MoveCityChatCell> {
  private head!: ComPlayerHeadIcon;
  private curType: CityMove = CityMove.NextToAlliance;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.headIR));
    this.captions({ costBtn: MOVE, moveBtn: MOVE, refuseBtn: 50806 });
  }

  protected override regEvent(): void {
    const { costBtn, moveBtn, refuseBtn } = this.view;
    for (const button of [costBtn, moveBtn])
      button.onClick(() => CGame.ui.showPanel('MoveCityWnd', this.curType), this);
    refuseBtn.onClick(() => UnionMgr.it().C2SWMMoveCityNo(), this);
  }

  setData(kind: CityMove): void {
    this.curType = kind;
    this.upData();
  }

  upData(): void {
    const { view, curType } = this;
    view.moveType.selectedIndex = curType;
    if (curType === CityMove.NextToAlliance) {
      const leader = App.F.getFamilyMengBaseData();
      this.show(LMgr.TN(54249), LMgr.TN(54250), leader ? getPlayerHeadUrl(leader.HeadId) : '');
      return;
    }
    const invitation = App.P.getGangInfo()?.MoveCity;
    if (invitation)
      this.show(LMgr.TN(54168), LMgr.Targs(50803, invitation.Name), getPlayerHeadUrl(invitation.Head));
    else this.show('', '', '');
    const item = countMoveCityCostData(MoveCityType.Gang);
    view.costBtn.txtCost.text = 1;
    App.U.setCommonCostInfo(view.costBtn.costCom, item);
  }

  private show(title: string, text: string, head: string): void {
    this.view.titleStr.text = title;
    this.view.desStr.text = text;
    this.head.setIcon(head);
  }
}
