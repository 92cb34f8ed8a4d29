// A research, and whether it can go on.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Armature } from '#core/movie/Armature';
import { register } from '#core/registry';
import type { Row } from '#core/tables/Tables';
import { tell } from '#data/tell';
import type { Loader } from '#kit/index';
import { CMapData } from '#map/data/CMapData';
import type { UI_CollegeCell } from '#ui/bindings/CollegeRes';
import { ResearchIcon } from './ResearchIcon';

const BUILD_FIRST = 22010;
const RISEN = 'xushengji';

/** What a research stands on isn't in the city: says so, and answers true. */
function lacksBuilding({ OpenBuildType }: Row<'College'>): boolean {
  // A type of 0 means that no building is needed, so nothing can be lacking.
  const type = OpenBuildType;
  return type > 0 && !CMapData.it().isHasBuildBuilding(type);
}

export function openResearch(
  row: Row<'College'> | null,
  window: 'CollegeUpgradeWnd' | 'CollegeArmyUpgradeWnd',
): void {
  if (!row) return;
  // The window opens only if the building stands; otherwise the player is told which one to build.
  // `CCollegeArmyIcon` comes through here too, with the other window's name.
  if (lacksBuilding(row)) tell(BUILD_FIRST, App.U.getBuildNameByType(row.OpenBuildType));
  else CGame.ui.showPanel(window, row.Id);
}

export class CollegeListCell extends ResearchIcon<UI_CollegeCell> {
  static {
    register('CollegeListCell', this);
  }

  /**
   * The movie that is playing, null if there is none.
   */
  private risen: Armature | null = null;

  protected override regEvent(): void {
    this.view.onClick(this.onTap, this);
  }

  protected get picture(): Loader {
    return this.view.iconLoader;
  }

  override setType(type: number): void {
    // The type has to be set first, because `syncInfo` looks up the row that was reached for it.
    super.setType(type);
    this.syncInfo();
  }

  syncInfo(): void {
    const row = this.reached();
    if (!row) return;
    this.draw(row);
    const { view } = this;
    // Two conditions: the next level is unlocked, and the city is high enough. With a `MainLv` of
    // 12 and a city of level 11 the cell is locked, whatever the first one says.
    const isOpen = App.C.checkIsUnLocked(row.NextId, false) && App.P.getMainCityLev() >= row.MainLv;
    view.IsLocked.isOn = !isOpen;
    view.ShowRedDot.isOn = isOpen && App.C.checkCanUpgrade(row.Id);
    // The missing building is marked only on a cell that is locked anyway, so the two marks can't
    // contradict each other.
    view.IsBuildLocked.isOn = !isOpen && lacksBuilding(row);
  }

  private onTap(): void {
    openResearch(this.reached(), 'CollegeUpgradeWnd');
  }

  playUpgradeMovie(): void {
    // A second call during the movie is ignored; otherwise the first armature would be lost
    // without being destroyed.
    if (this.risen) return;
    this.risen = Armature.create(this.view.comSpace.displayListContainer, RISEN, RISEN, 0, 0, 1);
    // At its end the movie destroys itself and clears `risen`, which lets the next rise play
    // again.
    this.risen.setCompleteCallBack(this.endMovie, this);
  }

  private endMovie(): void {
    this.risen?.destroy();
    this.risen = null;
  }

  protected override onDestroyChildren(): void {
    super.onDestroyChildren();
    // The cell may go while the movie is still playing, so it is ended here as well.
    this.endMovie();
  }
}
