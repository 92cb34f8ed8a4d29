// What the mightiest win.
import { SURE } from '#core/language/commonTexts';
import { csvMgr } from '#core/tables/csvMgr';
import type { Entry } from '#data/activities/entries';
import { UI_TopKingRankAwardPanel } from '#ui/bindings/ActivityRes';
import { type RankAwardRow, TopKingAwardListCell } from '#ui/common/rows/rankAwards';
import { UIWindow } from '#ui/framework/UIWindow';

export class TopKingAwardPanel extends UIWindow<UI_TopKingRankAwardPanel> {
  static {
    this.register(UI_TopKingRankAwardPanel, {
      name: 'TopKingAwardPanel',
      title: 23116,
      closedBy: ['closeBtn'],
    });
  }

  override onInit({ cfg }: Entry): void {
    const { awardList } = this.view;
    this.captions({ desStr: 21974, closeBtn: SURE });
    awardList.setVirtual();
    const rows = csvMgr.getCsvDataArray('ActivityPowerRankAward') ?? [];
    const showRows = this.rowsOf(awardList, TopKingAwardListCell, (row, prize: RankAwardRow) =>
      row.setData(prize),
    );
    showRows(rows.filter(({ SwitchId }) => SwitchId === cfg.Id));
  }
}
