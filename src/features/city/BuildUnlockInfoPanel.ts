// The building that a battle would free, and the way into the battle, or to what is needed to win it.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { ChapterObj } from '#protocol/index';
import { ConstFightOpenType } from '#types/ConstFightOpenType';
import { ConstUI } from '#types/ConstUI';
import { UI_BuildUnlockPanel } from '#ui/bindings/SceneRes';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Presents the building tied to a chapter and leads on to the fight or to growing stronger.
 * `onInit` keeps the chapter for the battle button, marks the fight as too hard if the guild says
 * so, and then looks up the building to describe. Either button closes the window.
 */
const UNLOCKS = 20961;
const BATTLE = 23285;
const STRONGER = 'guide.tooWeak';
/** Page of `ButtonColor`: nothing that invites. */
const PLAIN = 2;

export class BuildUnlockInfoPanel extends UIWindow<UI_BuildUnlockPanel> {
  static {
    this.register(UI_BuildUnlockPanel, { name: 'BuildUnlockInfoPanel', title: 20122 });
  }

  private chapter: ChapterObj | null = null;

  override onInit(chapter: ChapterObj | null): void {
    const { view } = this;
    this.chapter = chapter;
    view.btnBattle.title = LMgr.TN(BATTLE);
    view.txtStronger.text = LMgr.TN(STRONGER);
    // Compared with false on purpose: without a guild object the answer is undefined, and the
    // warning stays off.
    view.Guards.isOn = chapter !== null && CGame.guild?.canWin(chapter) === false;
    if (view.Guards.isOn) view.btnBattle.ButtonColor.selectedIndex = PLAIN;
    const ids = chapter ? listCell<number>(csvMgr.getDataById('Chapter', chapter.CId)?.BuildId) : [];
    // Takes the first id that has a row: if 5 has none and 7 does, 7 is shown.
    const building = ids.map((id) => csvMgr.getDataById('Build', id)).find((row) => row);
    // Without a building the title and description stay as they were, but the battle button is
    // already set up above.
    if (!building) return;
    const name = LMgr.TC(building.Name);
    this.frame.setTitle(LMgr.Targs(UNLOCKS, name));
    view.txtTitle.text = name;
    view.imgLoader.url = ConstUI.getBuildResPath(building.MapResId);
    // A long description for the building's type goes first; the general one fills in where that
    // is missing or empty.
    const description = csvMgr.getDataById('BuildDesc', building.Type)?.LongDesc;
    view.txtDesc.text = description ? LMgr.TC(description) : App.U.getBuildDescInfo(building);
  }

  protected override regEvent(): void {
    this.view.btnBattle.onClick(this.battle, this);
    this.view.btnGrow.onClick(this.grow, this);
  }

  private grow(): void {
    this.hiddenSelf();
    CGame.guild?.showWayToNextArea();
  }

  private battle(): void {
    const { chapter } = this;
    // Without a chapter the button merely closes the window.
    if (chapter) CGame.ui.showPanel('FightNewPlanWnd', ConstFightOpenType.Type_2_Chapter, chapter);
    this.hiddenSelf();
  }
}
