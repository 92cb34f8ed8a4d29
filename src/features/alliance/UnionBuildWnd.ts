// The alliance's buildings by kind, and its vault on a second page.
import { App } from '#core/hub/App';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { CMapData } from '#map/data/CMapData';
import { UnionBuildType } from '#types/cdef/social';
import { e } from '#types/events';
import { UI_UnionBuildWnd } from '#ui/bindings/UnionRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import type { Near } from './buildingSlots';
import { writeResources } from './resources';
import { UnionBuildCell } from './UnionBuildCell';
import { UnionResourceVaultObject } from './UnionResourceVaultObject';

/**
 * Shows the alliance's buildings in a section for each kind, with the vault on the other page.
 * Opening draws what the client already knows and then sends five requests; the events in CHANGES
 * lead back to refresh, which redraws the page in view. The tile found on opening is kept and
 * handed to every section.
 */
const RULE = 10048;

const enum Page {
  Buildings = 0,
  Vault = 1,
}

const KINDS = [
  UnionBuildType.GangLand,
  UnionBuildType.GangFlag,
  UnionBuildType.GangResours,
  UnionBuildType.GangWarehouse,
] as const;

/** When something that the window lists has changed. */
const CHANGES = [
  ...[e.e33008, e.e33009, e.e20050, e.e20070, e.e33010, e.e33011, e.e33013, e.e33014, e.e33015],
] as const;

export class UnionBuildWnd extends UIWindow<UI_UnionBuildWnd> {
  static {
    this.register(UI_UnionBuildWnd, { title: 50151, coversMap: true, is: ['closedInWar', 'membersOnly'] });
  }

  private vault!: UnionResourceVaultObject;
  private showKinds!: ShowRows<UnionBuildType>;
  private near: Near = [-1, -1];

  override onInit(page: Page = Page.Buildings, x = -1, y = -1): void {
    const { view } = this;
    this.frame.setRuleId(RULE);
    this.captions({ btnPage1: 21873, btnPage2: 21874 });
    // Only when both are below 0 does the tile in view take their place; otherwise the pair is
    // used as given.
    this.near = x < 0 && y < 0 ? viewedTile() : [x, y];
    this.vault = this.own(UnionResourceVaultObject.on(view.comVault));
    this.showKinds = this.rowsOf(view.lstBuild, UnionBuildCell, (cell, kind) => cell.show(kind, this.near));
    // A page number beyond those the view has falls back to the buildings.
    view.PageIndex.selectedIndex = page < view.PageIndex.pageCount ? page : Page.Buildings;
    // Needs the vault and showKinds from above, since it draws through one of them.
    this.refresh();
    UnionMgr.it().C2SGangLandInfo();
    UnionMgr.it().C2SGangIronInfo();
    UnionMgr.it().C2SGangBagInfo();
    UnionMgr.it().sendQueryGangPagodaList();
    UnionMgr.it().sendQueryGangBoxInfo();
  }

  protected override regEvent(): void {
    for (const change of CHANGES) this.listen(change, this.refresh);
    this.listen(e.e99999, this.showNews);
    this.view.PageIndex.onChange(this.refresh, this);
  }

  private refresh(): void {
    const { txtRes1, txtRes2, txtRes3, txtRes4, PageIndex } = this.view;
    this.showNews();
    if (PageIndex.selectedIndex === Page.Vault) {
      // The sections aren't redrawn while the vault is in view. Nothing is lost by that, as a
      // change of page calls refresh again.
      this.vault.syncView();
      return;
    }
    writeResources([txtRes1, txtRes2, txtRes3, txtRes4], App.F.getGangVaultList());
    this.showKinds(KINDS);
  }

  /**
   * Runs on each e99999 as well, so it touches only the marks and leaves the lists alone.
   */
  private showNews(): void {
    this.view.btnPage2.ShowRedDot.isOn = App.F.IsShowVaultResourceRedFlag();
    if (this.view.PageIndex.selectedIndex === Page.Vault) this.vault.syncRedHotFlag();
  }
}

function viewedTile(): Near {
  const map = CMapData.it();
  if (!map.IsInWorldMap) return [-1, -1];
  const { x, y } = map.getCurrentViewPos();
  return [x, y];
}
