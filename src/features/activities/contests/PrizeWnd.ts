// What the places of a contest win, on two pages.

import { App } from '#core/hub/App';
import { OK } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import type { RankPrize } from '#data/activities/ranks';
import type { List } from '#kit/index';
import type { UI_ZQJZCheckRankWnd } from '#ui/bindings/ActivityRes';
import type { UI_ComRankCell_3 } from '#ui/bindings/CommonRes';
import type { TextKey } from '#ui/bindings/texts';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { ZQJZCheckRankCell } from '../parts/ranks';

const TITLE = 52002;

export class PrizeList extends UIComponent<List<UI_ComRankCell_3>> {
  private showPrizes!: ShowRows<RankPrize>;

  override onInit(): void {
    // Comes before the rows are bound and filled. Rows of a virtual list are reused, so the
    // callback below has to set all that a row shows.
    this.view.setVirtual();
    // Awards are sorted first, then each is wrapped as { awardData }, the shape the row's upData
    // takes. The place in the list is handed on as well.
    this.showPrizes = this.rowsOf(
      this.view,
      ZQJZCheckRankCell,
      (row, { rankStr, awards }: RankPrize, place) =>
        row.upData(
          { rankStr, awardData: App.U.getSortAwardList(awards).map((awardData) => ({ awardData })) },
          place,
        ),
    );
  }

  show(prizes: readonly RankPrize[]): void {
    this.showPrizes(prizes);
  }
}

export abstract class PrizeWnd extends UIWindow<UI_ZQJZCheckRankWnd> {
  /** Texts of the tabs. */
  protected abstract readonly tabs: readonly [first: TextKey, second: TextKey];
  /**
   * Empty until onInit sets it; prizesOn of a subclass reads it, so it must be set before the
   * first draw.
   */
  protected switchId = '';
  private prizes!: PrizeList;

  /**
   * Takes the index of the open tab, 0 or 1, and is asked again at each draw, so it should work
   * from switchId and page alone.
   */
  protected abstract prizesOn(page: number): RankPrize[];

  /**
   * The order matters: draw at the end needs switchId for prizesOn, the list to show the prizes
   * in, and the selected tab to know the page. Opened with page 1, BeatQueenCheckRankWnd thus
   * starts with 'GAward'.
   */
  override onInit(page: 0 | 1, switchId: string): void {
    const { list, tabType } = this.view;
    const [btnType_0, btnType_1] = this.tabs;
    this.switchId = switchId;
    this.frame.setTitle(LMgr.TN(TITLE));
    this.captions({ desStr: 52001, btnType_0, btnType_1, closeBtn: OK });
    this.prizes = this.own(PrizeList.on(list));
    tabType.selectedIndex = page;
    this.draw();
  }

  protected override regEvent(): void {
    this.view.tabType.onChange(this.draw, this);
    this.view.closeBtn.onClick(() => this.hiddenSelf(), this);
  }

  private draw(): void {
    this.prizes.show(this.prizesOn(this.view.tabType.selectedIndex));
  }
}
