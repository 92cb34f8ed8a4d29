// The alliance's treasures: those that are being explored, and those that are dug out.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { NOTHING_YET, PLACE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { CMath } from '#core/runtime/CMath';
import { ownDonations, rowOf, Stage } from '#data/treasures/treasure';
import { CMapData } from '#map/data/CMapData';
import { MapObjType, type TreasureData } from '#protocol/index';
import { e } from '#types/events';
import { type UI_TeamTreasureListCell, UI_TeamTreasureListWnd } from '#ui/bindings/TeamTreasureRes';
import { TabBar } from '#ui/common/controls/TabBar';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { goToTile } from '#ui/utils/links';

/** By `Stage`. */
const TABS = [{ title: 53123 }, { title: 53124 }] as const;

/**
 * Lists the treasures of one tab at a time. The whole list is read from App.F and filtered again
 * on each refresh, which follows opening, a change of tab and e64000, so no copy of the data is
 * kept here. The cells get the records themselves and work out their own texts.
 */
export class TeamTreasureListWnd extends UIWindow<UI_TeamTreasureListWnd> {
  static {
    this.register(UI_TeamTreasureListWnd, { title: 53122 });
  }

  private tab = 0;
  private showTreasures!: ShowRows<TreasureData>;

  override onInit(tab = 0): void {
    const { tabList, list } = this.view;
    // Set before the tab bar is made: should the bar report its first tab, openTab finds it
    // already open and doesn't refresh while showTreasures is still unset.
    this.tab = tab;
    this.own(TabBar.on(tabList, TABS, (index) => this.openTab(index), tab));
    this.captions({ noDateStr: NOTHING_YET });
    list.setVirtual();
    this.showTreasures = this.rowsOf(list, TeamTreasureListCell);
    this.refresh();
  }

  protected override regEvent(): void {
    this.listen(e.e64000, this.refresh);
  }

  private openTab(tab: number): void {
    if (tab === this.tab) return;
    this.tab = tab;
    this.refresh();
  }

  private refresh(): void {
    const { view, tab } = this;
    // Treasures without a row in the table are left out, so the cells needn't handle an unknown
    // kind.
    const known = Object.values(App.F.getGangTeamTreasureListData()).filter(rowOf);
    // Tab 1 takes the stage Dug and tab 0 takes every other stage, so each known treasure is on
    // exactly one tab.
    const shown = known.filter(({ State }) => (State === Stage.Dug ? 1 : 0) === tab);
    view.tabType.selectedIndex = tab;
    view.noDateStr.visible = shown.length === 0;
    this.showTreasures(shown);
  }
}

const FOUND_BY = 53127;
const STAGE = 53113;
const EXPLORING = 53171;
const KIND = 53126;
const FIND_IT = 53114;
const TO_DIG = 53128;
const EXPLORE = 53130;
const DIG = 53129;
const GIVEN = 21804;
const DISTANCE = 53125;

/**
 * A straight line in tiles, rounded down: from (0, 0) to (3, 4) it's 5, to (1, 1) it's 1. If the
 * player's own place isn't known, it's 0.
 */
function distanceTo({ X, Y }: TreasureData['Pos']): number {
  const home = App.P.getWorldMap()?.Obj?.Pos;
  return home ? Math.floor(Math.hypot(home.X - X, home.Y - Y)) : 0;
}

class TeamTreasureListCell extends UIComponent<UI_TeamTreasureListCell> {
  private treasure: TreasureData | null = null;

  protected override regEvent(): void {
    // Bound once, but the treasure is looked up at the tap. The list is virtual and a cell can be
    // given another treasure, so a position captured here could be that of an earlier one.
    this.view.btn.onClick(() => goToTile(this.treasure?.Pos.X, this.treasure?.Pos.Y), this);
  }

  setData(treasure: TreasureData): void {
    const { view } = this;
    const { SId, Pos, UserName, State, Wa } = treasure;
    this.treasure = treasure;
    view.loadIcon.url = CMapData.it().getResURL(MapObjType.Treasure, SId);
    // A treasure with no finder's name is titled by its kind.
    view.titleStr.text = UserName
      ? LMgr.Targs(FOUND_BY, playerText(UserName))
      : CMapData.it().getCfgTypeName(MapObjType.Treasure, SId);
    view.juliStr.text = LMgr.Targs(DISTANCE, distanceTo(Pos));
    view.posStr.text = LMgr.Targs(PLACE, Pos.X, Pos.Y);
    // From here on the stage decides each text: a dug treasure shows its kind and the amount Wa,
    // while one being explored shows its stage and how many of the player's donations are used,
    // such as 2 of 5.
    const isDug = State === Stage.Dug;
    const kind = Global.it().getTeamTreaseTypeLabel(rowOf(treasure)?.Type ?? 0);
    view.typeStr.text = isDug ? LMgr.Targs(KIND, kind) : LMgr.Targs(STAGE, LMgr.TN(EXPLORING));
    view.savaValue.text = isDug ? LMgr.TN(TO_DIG) + CMath.numToString(Wa) : LMgr.TN(FIND_IT);
    view.btn.title = LMgr.TN(isDug ? DIG : EXPLORE);
    view.txtToday.text = isDug
      ? ''
      : LMgr.Targs(GIVEN, ownDonations(treasure), Global.it().getTreasureUseNum());
  }
}
