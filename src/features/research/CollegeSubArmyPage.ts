// The weapons of the armies, four for each, and how many teams of smiths are at work.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CollegeData } from '#data/research/CollegeData';
import { CMapData } from '#map/data/CMapData';
import { MOST_SMITHS } from '#protocol/index';
import { e } from '#types/events';
import type { UI_ArmyUpgradeGroup, UI_SubArmyUpgradeList } from '#ui/bindings/CollegeRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { ARMIES } from './armies';
import { CCollegeArmyIcon } from './CCollegeArmyIcon';
import { canHaveLifeCard, offerLifeCard } from './lifeCard';

const BUILD_FIRST = 22010;
const TEAMS = 21449;

export class CollegeArmyGroup extends UIComponent<UI_ArmyUpgradeGroup> {
  static {
    register('CollegeArmyGroup', this);
  }

  private index = 0;
  private icons: CCollegeArmyIcon[] = [];

  override onInit(index: number): void {
    this.index = index;
    const { view } = this;
    // The cast only quiets the compiler: `index` must be a place in `ARMIES`, or the captions
    // below fail on undefined.
    const army = ARMIES[index] as (typeof ARMIES)[number];
    view.ArmyType.selectedIndex = index;
    this.captions({ desStr_0: army.weapons, desStr_1: army.about });
    view.txtUnlock.text = LMgr.Targs(BUILD_FIRST, App.U.getBuildNameByType(army.camp));
    this.icons = [view.btnIcon1, view.btnIcon2, view.btnIcon3, view.btnIcon4].map((icon, i) => {
      const cell = this.own(CCollegeArmyIcon.on(icon));
      // The type is worked out from the place, counted from 1, and the army: `btnIcon1` asks for 1
      // and `btnIcon4` for 4. The order of the buttons above therefore decides which weapon each
      // one shows.
      cell.setType(CollegeData.getCollegeArmyType(i + 1, army.type));
      return cell;
    });
  }

  syncInfo(): void {
    // Red points are allowed only while nobody works. One busy team is enough to take them away
    // from the whole group, even if a second one is free.
    const isIdle = App.C.getCurrentUpgraceCollege().length === 0;
    for (const icon of this.icons) icon.syncInfo(isIdle);
    const camp = ARMIES[this.index]?.camp;
    this.view.IsBuildLocked.isOn = camp !== undefined && CMapData.it().isHasBuildBuilding(camp);
  }
}

export class CollegeSubArmyPage extends UIComponent<UI_SubArmyUpgradeList> {
  static {
    register('CollegeSubArmyPage', this);
  }

  private groups: CollegeArmyGroup[] = [];

  override onInit(): void {
    const { group1, group2, group3 } = this.view;
    // The place in this list is also the number of the army, 0 to 2, and picks its entry in
    // `ARMIES`; changing the order changes which army a group stands for.
    this.groups = [group1, group2, group3].map((group, army) => this.own(CollegeArmyGroup.on(group, army)));
    // `onInit` of the groups only gives the icons their types, so this first call brings in their
    // state and the count of teams.
    this.syncInfo();
  }

  protected override regEvent(): void {
    // The button can be tapped only when it is shown, but whether the card can be had is asked
    // again at the tap.
    this.view.btnAdd.onClick(() => canHaveLifeCard() && offerLifeCard(), this);
    // Also the life card, which brings a team.
    for (const event of [e.e25001, e.e51000] as const) this.listen(event, this.syncInfo);
  }

  syncInfo(): void {
    for (const group of this.groups) group.syncInfo();
    const teams = App.C.getArmyCollegeTeamCount();
    this.view.txtTeam.text = LMgr.Targs(TEAMS, App.C.getUserTeamCount(), teams);
    // No button when the number of teams has reached `MOST_SMITHS`, or when the player can't have
    // the card that would bring another.
    this.view.HideAddButton.isOn = teams >= MOST_SMITHS || !canHaveLifeCard();
  }
}
