// A research with its level: the player's own of a kind, or a certain level.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { register } from '#core/registry';
import type { CollegeRow } from '#data/city/tables';
import { tell } from '#data/tell';
import { CMapData } from '#map/data/CMapData';
import type { UI_CollegeCell } from '#ui/bindings/CollegeRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { researchRow } from './step';

const LEVEL = 10112;
const BUILD_FIRST = 22010;
const RISEN = 'xushengji';

/** What a research stands on isn't in the city: says so, and answers true. */
export function lacksBuilding({ OpenBuildType }: CollegeRow): boolean {
  const type = Number(OpenBuildType);
  return type > 0 && !CMapData.it().isHasBuildBuilding(type);
}

export function openResearch(
  row: CollegeRow | null,
  window: 'CollegeUpgradeWnd' | 'CollegeArmyUpgradeWnd',
): void {
  if (!row) return;
  if (lacksBuilding(row)) tell(BUILD_FIRST, App.U.getBuildNameByType(Number(row.OpenBuildType)));
  else CGame.ui.showPanel(window, Number(row.Id));
}

export class CollegeListCell extends UIComponent<UI_CollegeCell> {
  static {
    register('CollegeListCell', this);
  }

  private type = 0;
  private risen: Armature | null = null;

  protected override regEvent(): void {
    this.view.onClick(this.onTap, this);
  }

  /** The player's research of this kind. */
  setType(type: number): void {
    this.type = type;
    this.syncInfo();
  }

  getType(): number {
    return this.type;
  }

  /** This level, whatever the player has reached. */
  setData(id: number | string): void {
    this.type = 0;
    this.draw(researchRow(id));
  }

  private draw(row: CollegeRow | null): void {
    if (!row) return;
    const { view } = this;
    view.txtName.text = LMgr.TC(row.Name);
    view.txtLevel.text = LMgr.Targs(LEVEL, row.Level);
    view.iconLoader.url = row.Icon;
  }

  syncInfo(): void {
    const row = App.C.getConfigByType(this.type);
    if (!row) return;
    this.draw(row);
    const { view } = this;
    const isOpen =
      App.C.checkIsUnLocked(Number(row.NextId), false) && App.P.getMainCityLev() >= Number(row.MainLv);
    view.IsLocked.isOn = !isOpen;
    view.ShowRedDot.isOn = isOpen && App.C.checkCanUpgrade(Number(row.Id));
    view.IsBuildLocked.isOn = !isOpen && lacksBuilding(row);
  }

  private onTap(): void {
    openResearch(App.C.getConfigByType(this.type), 'CollegeUpgradeWnd');
  }

  playUpgradeMovie(): void {
    if (this.risen) return;
    this.risen = Armature.create(this.view.comSpace.displayListContainer, RISEN, RISEN, 0, 0, 1);
    this.risen.setCompleteCallBack(this.endMovie, this);
  }

  private endMovie(): void {
    this.risen?.destroy();
    this.risen = null;
  }

  protected override onDestroyChildren(): void {
    this.endMovie();
    this.view.iconLoader.url = '';
  }
}
