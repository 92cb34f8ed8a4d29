// What the ranks of a war between servers win: those of each round, and those of the whole war.
import { SURE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { UI_CSScuffleRankAwardPanel } from '#ui/bindings/CrossServiceRes';
import { type RankAwardRow, ScuffleRankAwardCell } from '#ui/common/rows/rankAwards';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';

/** By page. */
const PAGES = [
  { type: 2, about: 21742 },
  { type: 1, about: 21743 },
] as const;

/**
 * Shows the awards of a single war, one kind per page. The war is kept in a field because refresh
 * runs again whenever the page changes, long after onInit has received it.
 */
export class CSScuffleRankAwardPanel extends UIWindow<UI_CSScuffleRankAwardPanel> {
  static {
    this.register(UI_CSScuffleRankAwardPanel, { title: 21648, closedBy: ['btnOK'] });
  }

  private war = 0;
  private showAwards!: ShowRows<RankAwardRow>;

  override onInit(war = 0): void {
    const { view } = this;
    this.war = war;
    this.captions({ btnPage1: 21793, btnPage2: 21794, btnOK: SURE });
    view.lstRankAward.setVirtual();
    this.showAwards = this.rowsOf(view.lstRankAward, ScuffleRankAwardCell);
    // Comes last, as it needs both the war and the row function set above.
    this.refresh();
  }

  protected override regEvent(): void {
    this.view.PageIndex.onChange(this.refresh, this);
  }

  private refresh(): void {
    // The pages run against the types: the first page, with PageIndex off, shows type 2, and the
    // second shows type 1. Both the text and the rows come from the same entry.
    const { type, about } = PAGES[this.view.PageIndex.isOn ? 1 : 0];
    this.view.desStr_0.text = LMgr.TN(about);
    this.showAwards(csvMgr.getDataArr('CrossWarRankAward', { CId: this.war, Type: type }));
  }
}
