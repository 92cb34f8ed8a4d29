// The talents that hold in a plan: the player's own for battles, or those kept with a team.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { RoleInfoMgr } from '#data/player/RoleInfoMgr';
import { PlayerCollegeSelType } from '#protocol/index';
import { MergeEventType } from '#types/cdef/items';
import { TalentChangeType } from '#types/cdef/screens';
import type { UI_ComPlayerTalentIcon } from '#ui/bindings/CommonRes';
import { CommonTip, ItemTipType } from '#ui/common/CommonTip';
import { CPlayerTalentIcon } from '#ui/common/icons/CPlayerTalentIcon';
import { Owner } from '#ui/framework/Owner';

const CHANGE = 21273;

export class Talents extends Owner(Object) {
  /** -1 is none. */
  index = -1;
  private readonly icon: CPlayerTalentIcon;

  constructor(
    view: UI_ComPlayerTalentIcon,
    /** Row of table SetTeam; null: of no team. */
    private readonly team: number | null,
  ) {
    super();
    this.icon = this.own(CPlayerTalentIcon.on(view));
    this.icon.setCallBack(this.choose, this);
    if (team !== null) this.index = App.P.getWarHall().getTeamInfoById(team)?.Idx ?? -1;
  }

  private choose(): void {
    if (this.team === null)
      CGame.ui.showPanel('CommonTalentSelectPanel', TalentChangeType.Type_2_BattleTalent);
    else CGame.ui.showPanel('CommonTalentSelectPanel', TalentChangeType.Type_3_FightTeam, this.index);
  }

  refresh(): void {
    const skills = App.P.getPlayerSkillData();
    const tree = this.team === null ? skills.getDefaultTalentInfo() : skills.getTalentTree(this.index);
    this.index = tree?.talentIndex ?? -1;
    tree?.syncCurrentType();
    if (tree) this.icon.setData(tree.talentIndex, true, tree.viewType, tree.talentName);
    else if (this.team !== null) this.icon.showSetView();
    else this.icon.clean();
  }

  setOfTeam(index: number): void {
    if (this.team === null) return;
    this.index = index;
    this.refresh();
  }

  /** A team brings its own: the server changes them, for a price unless the player's VIP level spares it. */
  takeOver(index: number): void {
    if (index < 0 || index === this.index) return;
    const change = () => RoleInfoMgr.it().sendPlayerCollegeChange(PlayerCollegeSelType._0, index);
    const [item, amount] = Global.it().getTalentChangeCost();
    if (App.P.getVip() >= Global.it().getTalentFreeVIPLev()) change();
    else if (item !== undefined && amount !== undefined)
      CommonTip.showItemTip(LMgr.TN(CHANGE), item, amount, ItemTipType.ITEM_TIP_TYPE_1, () => {
        if (App.U.getTotalAmount(item) >= amount) change();
        else App.U.speedyBuyByUse(item, amount, MergeEventType.BUY_AND_USE);
      });
  }

  onDestroy(): void {
    this.giveBack();
  }
}
