// What a building of the alliance takes from its vault, while the player looks for its place on the map above.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { say } from '#features/world/armies/marchChecks';
import { CMapData } from '#map/data/CMapData';
import { costOf, isOwned, place } from '#map/world/placing';
import { ColorDef } from '#types/ColorDef';
import { ConstUI } from '#types/ConstUI';
import { UnionBuildType } from '#types/cdef/social';
import { e } from '#types/events';
import type { WPlaceData } from '#types/records';
import { UI_WorldBuildCostPanel } from '#ui/bindings/SceneRes';
import type { TextKey } from '#ui/bindings/texts';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Shows up to four costs of a building and waits for a tile that is picked outside this window.
 * Event e20067 brings each new tile and whether the building fits there, and the latest report is
 * what OK works with. OK either places the building or says why it can't stand there. Event e20062
 * ends the choice, with true after placing and false after cancelling.
 */
const OK = 23224;
const CANCEL = 23223;
const COSTS = 23225;

const NO_ROOM = 21206;
const NOT_THERE = 21205;
const ALLIES_LAND = 21208;
const OTHERS_LAND = 21207;

/** What the building is for, and why a place that has room isn't good enough. */
const KINDS: Partial<Record<UnionBuildType, readonly [hint: TextKey, refusal: TextKey]>> = {
  [UnionBuildType.GangLand]: [21191, NOT_THERE],
  [UnionBuildType.GangWarehouse]: [21190, 21210],
  [UnionBuildType.GangResours]: [21192, 21210],
  [UnionBuildType.GangFlag]: [21189, 21209],
};
/**
 * For these the refusal asks about the tile with 4 as the last argument, for the rest with 1.
 */
const LARGE: readonly UnionBuildType[] = [
  UnionBuildType.GangLand,
  UnionBuildType.GangWarehouse,
  UnionBuildType.GangResours,
];

export class WorldBuildCostPanel extends UIWindow<UI_WorldBuildCostPanel> {
  static {
    this.register(UI_WorldBuildCostPanel, { is: ['background'] });
  }

  /**
   * Set first in onInit, since `kind`, the costs and the event's handler all read it.
   */
  private record!: WPlaceData;
  private tile: readonly [x: number, y: number] = [0, 0];
  /**
   * False until the first report, so an early OK is refused and can't place anything at 0, 0.
   */
  private fits = false;

  override onInit(record: WPlaceData): void {
    const { view } = this;
    this.record = record;
    this.captions({ btnOK: OK, btnCancel: CANCEL, txtInfo_1: COSTS });
    const row = csvMgr.getCsvData('GangBuild')?.[record.cfgId];
    // Without a row only the captions are set; name, icon, hint and costs are left out.
    if (!row) return;
    view.txtName.text = LMgr.TC(row.Name);
    view.imgIcon.url = ConstUI.getWorldResourceResPath(row.FResId);
    view.txtTip.text = LMgr.TN(KINDS[this.kind]?.[0]);
    this.showCosts();
  }

  protected override regEvent(): void {
    const { btnOK, btnCancel } = this.view;
    btnOK.onClick(this.confirm, this);
    btnCancel.onClick(() => CGame.dispatchEvent(e.e20062, false), this);
    this.listen(e.e20067, (cfgId, x, y, fits) => {
      // Reports about another building must not change the tile of this one.
      if (cfgId !== this.record.cfgId) return;
      this.tile = [x, y];
      this.fits = fits;
    });
  }

  /**
   * Read from the table at each use; 0 where the table or the row is missing.
   */
  private get kind(): UnionBuildType {
    return csvMgr.getCsvData('GangBuild')?.[this.record.cfgId]?.Type ?? 0;
  }

  private showCosts(): void {
    const { view, record } = this;
    const isFree = isOwned(record);
    const costs = costOf(record);
    const places = [
      [view.resIcon1, view.txtRes1],
      [view.resIcon2, view.txtRes2],
      [view.resIcon3, view.txtRes3],
      [view.resIcon4, view.txtRes4],
    ] as const;
    for (const [index, [icon, text]] of places.entries()) {
      // A missing cost reads as item 0, which hides its slot: with two costs the third and fourth
      // pair disappear.
      const [item, amount] = costs[index] ?? [0, 0];
      icon.visible = text.visible = item > 0;
      if (item === 0) continue;
      App.U.setCommonCostInfo(icon, item);
      text.text = isFree ? '0' : CMath.numToString(amount);
      // Having exactly enough is green: with 500 asked, 500 in the vault is green and 499 red. A
      // building already owned shows 0 and is green whatever the vault holds.
      text.color = isFree || App.F.getGangVaultResAmount(item) >= amount ? ColorDef.green : ColorDef.red;
    }
  }

  private confirm(): void {
    // When `place` answers no, e20062 isn't sent and the choice goes on.
    if (!this.fits) say(this.refusal);
    else if (place(this.record, ...this.tile)) CGame.dispatchEvent(e.e20062, true);
  }

  private get refusal(): TextKey {
    const { kind } = this;
    const model = CMapData.it();
    const covers = [...this.tile, LARGE.includes(kind) ? 4 : 1] as const;
    // The order decides which reason is told: lack of room comes first, then, for GangLand alone,
    // whose land it is, and last the kind's own text from KINDS.
    if (!model.IsCanPutUnit(...covers)) return NO_ROOM;
    if (kind === UnionBuildType.GangLand && !model.IsFreeUnit(...covers))
      return model.IsSelfGangRecUnit(...covers) ? ALLIES_LAND : OTHERS_LAND;
    return KINDS[kind]?.[1] ?? NOT_THERE;
  }
}
