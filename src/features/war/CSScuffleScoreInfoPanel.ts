// What deeds in a war between servers are worth.
import { LV } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { UI_CSScuffleScoreInfoPanel, type UI_ScuffleScoreLine } from '#ui/bindings/CrossServiceRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Shows a table of levels and the points each brings, split into three pages. Opening the window
 * and changing the page both end in refresh, which picks the rows of that page, names their
 * subject and hands them to a virtual list. Every row is drawn by a small line component that gets
 * its level, its score and its shading.
 */
type Score = Row<'CrossWar1Score'>;

/** What has the level, by page. */
const SUBJECTS = [21763, 21764, 21764] as const;

export class CSScuffleScoreInfoPanel extends UIWindow<UI_CSScuffleScoreInfoPanel> {
  static {
    this.register(UI_CSScuffleScoreInfoPanel, { title: 21649 });
  }

  private showScores!: ShowRows<Score>;

  /** All wars count alike. */
  override onInit(_war = 0): void {
    const { view } = this;
    this.captions({ btnPage1: 21749, btnPage2: 21750, btnPage3: 21751, txtTitle2: 21752 });
    view.lstScore.setVirtual();
    // Rows with an odd index are shaded, so 0 and 2 stay plain while 1 and 3 are dark. The line
    // class stands further down, which works because it is named only when a window opens, after
    // the module has run.
    this.showScores = this.rowsOf(view.lstScore, ScuffleScoreLine, (line, { Level, Score }: Score, index) =>
      line.setData(Level, Score, index % 2 === 1),
    );
    this.refresh();
  }

  protected override regEvent(): void {
    this.view.PageIndex.onChange(this.refresh, this);
  }

  private refresh(): void {
    const page = this.view.PageIndex.selectedIndex;
    // Pages count from 0 and types from 1, so the third page, index 2, asks for Type 3.
    const scores = csvMgr.getDataArr('CrossWar1Score', { Type: page + 1 });
    this.view.txtTitle1.text = LMgr.TN(SUBJECTS[page]);
    this.showScores(scores);
    // A new page starts at its top and not where the last one was scrolled to. An empty page has
    // no row 0 to go to.
    if (scores.length > 0) this.view.lstScore.scrollToRow(0);
  }
}

class ScuffleScoreLine extends UIComponent<UI_ScuffleScoreLine> {
  setData(level: number, score: number, isShaded: boolean): void {
    this.view.txtName.text = LMgr.Targs(LV, level);
    this.view.txtValue.text = score;
    this.view.IsDouble.isOn = isShaded;
  }
}
