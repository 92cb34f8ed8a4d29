// The parts of the armies' gear, five for each army.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMapData } from '#map/data/CMapData';
import { e } from '#types/events';
import type { UI_PartGroup, UI_SubPartList } from '#ui/bindings/CollegeRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { ARMIES } from './armies';
import { PartTweenCell } from './PartTweenCell';

const BUILD_CAMP = 54852;

export class CollegePartGroup extends UIComponent<UI_PartGroup> {
  static {
    register('CollegePartGroup', this);
  }

  private army = 0;
  private cell!: PartTweenCell;

  /**
   * `army` counts from 0 and serves three purposes: the page of `ArmyType`, the entry in `ARMIES`
   * and the picture's name, which is `armyIcon_type0_png` for the first.
   */
  override onInit(army: number): void {
    this.army = army;
    const { view } = this;
    this.cell = this.own(PartTweenCell.on(view.partTweenCell, army));
    view.ArmyType.selectedIndex = army;
    view.imgLoader.url = `armyIcon_type${army}_png`;
    view.imgBg.url = 'Army_icon_bg_png';
    view.desStr_0.text = LMgr.TN(ARMIES[army]?.parts);
    this.captions({ btnLock: BUILD_CAMP });
    this.showLock();
  }

  protected override regEvent(): void {
    this.view.btnLock.onClick(this.buildCamp, this);
  }

  syncPartInfo(): void {
    this.cell.syncPartInfo();
    // The lock is looked at again too, since the camp may have been built after `onInit`.
    this.showLock();
  }

  private showLock(): void {
    const camp = ARMIES[this.army]?.camp;
    // Locked only if the army has a camp and the city lacks it. An index without an entry in
    // `ARMIES` gives no camp and so no lock.
    this.view.isLock.isOn = camp !== undefined && !CMapData.it().isHasBuildBuilding(camp);
  }

  private buildCamp(): void {
    const camp = ARMIES[this.army]?.camp;
    // The panels close first, so that they don't cover the city where the building is to be
    // placed. Without a guild nothing more happens after that.
    CGame.ui.hideAllPanel();
    if (camp !== undefined) CGame.guild?.showCreateBuildGuild(camp);
  }
}

export class CollegeSubPartPage extends UIComponent<UI_SubPartList> {
  static {
    register('CollegeSubPartPage', this);
  }

  private groups: CollegePartGroup[] = [];

  override onInit(): void {
    const { group1, group2, group3 } = this.view;
    // The place in the list is the army's number, so the order of the three groups must match
    // `ARMIES`.
    this.groups = [group1, group2, group3].map((group, army) => this.own(CollegePartGroup.on(group, army)));
  }

  protected override regEvent(): void {
    // The same event closes `CollegeInstertPartWnd`, so the page is up to date when that window
    // goes away.
    this.listen(e.e25002, this.syncInfo);
  }

  syncInfo(): void {
    for (const group of this.groups) group.syncPartInfo();
  }
}
