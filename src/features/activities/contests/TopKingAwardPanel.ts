// What the mightiest win.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import type { Entry } from '#data/activities/entries';
import { UI_TopKingRankAwardPanel } from '#ui/bindings/ActivityRes';
import { CommonTabWindow } from '#ui/common/CommonWindow';
import { type RankAwardRow, TopKingAwardListCell } from '#ui/common/rows/rankAwards';
import { UIWindow } from '#ui/framework/UIWindow';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    TopKingAwardPanel: TopKingAwardPanel;
  }
}

const TITLE = 23116;

export class TopKingAwardPanel extends UIWindow<UI_TopKingRankAwardPanel> {
  static {
    register('TopKingAwardPanel', this);
  }

  constructor() {
    super(UI_TopKingRankAwardPanel);
  }

  override onInit({ cfg }: Entry): void {
    const { comWindow, awardList } = this.view;
    this.own(CommonTabWindow.on(comWindow, LMgr.TN(TITLE), this));
    this.captions({ desStr: 21974, closeBtn: 23135 });
    awardList.setVirtual();
    const rows = csvMgr.getCsvDataArray('ActivityPowerRankAward') ?? [];
    const showRows = this.rowsOf(awardList, TopKingAwardListCell, (row, prize: RankAwardRow) =>
      row.setData(prize),
    );
    showRows(rows.filter(({ SwitchId }) => SwitchId === cfg.Id));
  }

  protected override regEvent(): void {
    this.view.closeBtn.onClick(this.hiddenSelf, this);
  }
}
