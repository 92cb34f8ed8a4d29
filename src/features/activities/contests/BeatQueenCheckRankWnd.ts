// What the places of a contest win: players, and their alliances.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { type RankPrize, rankPrizes } from '#data/activities/ranks';
import { UI_ZQJZCheckRankWnd } from '#ui/bindings/ActivityRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { ZQJZCheckRankCell } from '../parts/ranks';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    BeatQueenCheckRankWnd: BeatQueenCheckRankWnd;
  }
}

const TITLE = 52002;

export class BeatQueenCheckRankWnd extends UIWindow<UI_ZQJZCheckRankWnd> {
  static {
    register('BeatQueenCheckRankWnd', this);
  }

  private switchId = '';
  private showPrizes!: ShowRows<RankPrize>;

  constructor() {
    super(UI_ZQJZCheckRankWnd);
  }

  /** `page`: 0 players, 1 alliances. */
  override onInit(page: 0 | 1, switchId: string): void {
    const { comWindow, list, tabType } = this.view;
    this.switchId = switchId;
    this.own(CommonWindow.on(comWindow, LMgr.TN(TITLE), this));
    this.captions({ desStr: 52001, btnType_0: 55201, btnType_1: 50032, closeBtn: 10102 });
    list.setVirtual();
    this.showPrizes = this.rowsOf(list, ZQJZCheckRankCell, (row, { rankStr, awards }: RankPrize, place) =>
      row.upData(
        { rankStr, awardData: App.U.getSortAwardList(awards).map((awardData) => ({ awardData })) },
        place,
      ),
    );
    tabType.selectedIndex = page;
    this.draw();
  }

  protected override regEvent(): void {
    this.view.tabType.onChange(this.draw, this);
    this.view.closeBtn.onClick(() => this.hiddenSelf(), this);
  }

  private draw(): void {
    this.showPrizes(rankPrizes(this.switchId, this.view.tabType.isOn ? 'GAward' : 'PAward'));
  }
}
