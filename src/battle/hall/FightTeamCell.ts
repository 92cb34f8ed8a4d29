// A place for a team that is kept for battles.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { BattleInfo } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import type { UI_FightTeamCell } from '#ui/bindings/FightRes';
import { CArmyIcon } from '#ui/common/icons/CArmyIcon';
import { CHeroIcon } from '#ui/common/icons/CHeroIcon';
import { ComGodBeastIcon } from '#ui/common/icons/ComGodBeastIcon';
import { CPlayerTalentIcon } from '#ui/common/icons/CPlayerTalentIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';

const NUMBER = 21264;
const EMPTY = 21265;
const SET = 50154;

/** Pages of `ShowInfo`. */
const enum Place {
  Locked = 0,
  Empty = 1,
  Kept = 2,
}

/** Pixels: of a team, of one that nobody leads, and of a place without one. */
const HEIGHTS = { led: 398, alone: 198, none: 180 } as const;

export class FightTeamCell extends UIComponent<UI_FightTeamCell> {
  static {
    register('FightTeamCell', this);
  }

  private place = -1;
  private heroes: readonly CHeroIcon[] = [];
  private beast!: ComGodBeastIcon;
  private talent!: CPlayerTalentIcon;
  private showTroops!: ShowRows<NonNullable<BattleInfo['Plan']>[number]>;

  override onInit(): void {
    const { view } = this;
    this.heroes = [view.comHero1, view.comHero2].map((icon) => this.own(CHeroIcon.on(icon)));
    this.beast = this.own(ComGodBeastIcon.on(view.comGodBeastA));
    this.talent = this.own(CPlayerTalentIcon.on(view.iconTalent));
    this.captions({ btnSet: SET, desStr: EMPTY });
    this.showTroops = this.rowsOf(view.lstArms, CArmyIcon, (icon, troop) => {
      icon.isShowNum = true;
      if (troop) icon.setData(troop.CId, troop.Num);
    });
  }

  protected override regEvent(): void {
    this.view.btnSet.onClick(
      () => CGame.ui.showPanel('FightTeamPlanWnd', Kind.TYPE_26_BattleTeamEdit, this.place),
      this,
    );
  }

  setData(place: number): void {
    const { view } = this;
    this.place = place;
    const hall = App.P.getWarHall();
    const team = hall.getTeamInfoById(place);
    const lack = hall.lackOf(place);
    view.ShowInfo.selectedIndex = team ? Place.Kept : lack ? Place.Locked : Place.Empty;
    view.txtTeamID.text = team?.Name || LMgr.Targs(NUMBER, place + 1);
    view.txtDesc.text = lack;
    if (team) this.showTeam(team.Info, team.Idx);
    const isLed = [...this.heroes, this.beast, this.talent].some(({ isVisible }) => isVisible);
    view.height = HEIGHTS[team ? (isLed ? 'led' : 'alone') : 'none'];
  }

  private showTeam(info: BattleInfo | undefined, talents: number): void {
    for (const [slot, icon] of this.heroes.entries()) {
      const hero = info?.Hero?.[slot]?.CId ?? 0;
      icon.isShowStatue = false;
      icon.isVisible = hero > 0;
      if (hero > 0) icon.setData(hero);
    }
    const beast = info?.GodId ?? 0;
    this.beast.isVisible = beast > 0;
    this.beast.setData(beast, true);
    const tree = App.P.getPlayerSkillData().getTalentTree(talents);
    this.talent.isVisible = tree !== null;
    if (tree) this.talent.setData(tree.talentIndex, true, tree.viewType, tree.talentName);
    this.showTroops((info?.Plan ?? []).filter(({ CId, Num }) => CId > 0 && Num > 0));
  }
}
