// How active the alliance is today, and what its stages bring.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { labelled } from '#core/language/labelled';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { type UI_UnionLivenessAwardCell, UI_UnionLivenessWnd } from '#ui/bindings/UnionRes';
import { ComProgressbar } from '#ui/common/controls/ComProgressbar';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

const TODAY = 50537;
const RULE = 10014;

/** Pages of a stage's sign. */
const enum Sign {
  /**
   * Points lie inside the stage: at least MinNum, but still below MaxNum.
   */
  Waits = 0,
  Reached = 1,
  Before = 2,
}

/**
 * onInit writes what the table fixes for each stage, namely its span, end and awards. refresh
 * writes what moves with the points, and runs again on e33007.
 */
export class UnionLivenessWnd extends UIWindow<UI_UnionLivenessWnd> {
  static {
    this.register(UI_UnionLivenessWnd, { title: 50536, is: ['membersOnly'] });
  }

  /**
   * In the order of the stages, so that refresh can find a stage's bar by its row number.
   */
  private bars: readonly UnionProgressBar[] = [];

  override onInit(): void {
    const { view } = this;
    this.captions({ desStr_2: 50538, desStr_3: 50539 });
    const { progressBar_0, progressBar_1, progressBar_2, progressBar_3 } = view;
    this.bars = [progressBar_0, progressBar_1, progressBar_2, progressBar_3].map((bar) =>
      this.own(UnionProgressBar.on(bar)),
    );
    const ends = [view.jinDuValue_0, view.jinDuValue_1, view.jinDuValue_2, view.jinDuValue_3];
    const awards = [view.awardCell_0, view.awardCell_1, view.awardCell_2, view.awardCell_3];
    // The row number ties a stage to its bar, end text and award cell. A row without a full set of
    // these is passed over; places without a row stay as laid out.
    for (const [i, { MinNum, MaxNum, Award }] of this.stages.entries()) {
      const [bar, end, cell] = [this.bars[i], ends[i], awards[i]];
      if (!bar || !end || !cell) continue;
      // A bar measures only its own stage. From 50 to 120 its length is 70, and 80 points fill 30
      // of it.
      bar.max = MaxNum - MinNum;
      end.text = MaxNum;
      this.own(UnionLivenessAwardCell.on(cell)).upData(listCell<ItemPair>(Award));
    }
    this.refresh();
  }

  protected override regEvent(): void {
    this.listen(e.e33007, this.refresh);
    this.view.ruleBtn.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULE), this);
  }

  /**
   * Without the table this is an empty list, and both loops then do nothing.
   */
  private get stages() {
    return csvMgr.getCsvDataArray('GangLiveness') ?? [];
  }

  private refresh(): void {
    const { view } = this;
    // Counts as 0 points while the alliance's data is not there.
    const points = App.F.getGangDataBase()?.Liveness ?? 0;
    const signs = [view.bgIcon_0, view.bgIcon_1, view.bgIcon_2, view.bgIcon_3];
    view.curValue.text = labelled(LMgr.TN(TODAY), points);
    for (const [i, { MinNum, MaxNum }] of this.stages.entries()) {
      const [bar, sign] = [this.bars[i], signs[i]];
      // A stage not yet begun would come out negative: 30 points against a MinNum of 50 give -20,
      // shown as 0.
      if (bar) bar.value = Math.max(0, points - MinNum);
      // The end is tested first and belongs to Reached. For 50 to 120, 120 points are Reached, 50
      // to 119 are Waits and 49 is Before.
      if (sign)
        sign.btnState.selectedIndex =
          points >= MaxNum ? Sign.Reached : points < MinNum ? Sign.Before : Sign.Waits;
    }
  }
}

/** Never beyond its end. */
class UnionProgressBar extends ComProgressbar {
  /**
   * Runs as the class is evaluated, so the name is registered before the window takes hold of its
   * bars.
   */
  static {
    register('UnionProgressBar', this);
  }
}

class UnionLivenessAwardCell extends UIComponent<UI_UnionLivenessAwardCell> {
  private showAwards!: ShowRows<ItemPair>;

  override onInit(): void {
    this.showAwards = this.rowsOf(this.view.list, CItemIcon, null, { amount: true });
  }

  /**
   * Replaces the whole row of awards; an empty list leaves none.
   */
  upData(awards: readonly ItemPair[]): void {
    this.showAwards(awards);
  }
}
