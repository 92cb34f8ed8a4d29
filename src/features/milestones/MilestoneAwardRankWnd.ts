// What the places of a goal win.
import { NOTHING_YET } from '#core/language/commonTexts';
import { MilestoneData } from '#data/milestones/MilestoneData';
import type { MilestonePrize } from '#data/milestones/tables';
import type { ItemPair } from '#protocol/index';
import { type UI_MilestoneAwardRankCell, UI_MilestoneAwardRankWnd } from '#ui/bindings/MilestoneRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { medalOf } from '#ui/common/rows/medals';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

export class MilestoneAwardRankWnd extends UIWindow<UI_MilestoneAwardRankWnd> {
  static {
    this.register(UI_MilestoneAwardRankWnd, { title: 21083 });
  }

  override onInit(prizes: readonly MilestonePrize[] = []): void {
    const { list, desStr_0 } = this.view;
    this.captions({ desStr_0: NOTHING_YET });
    list.setVirtual();
    this.rowsOf(list, MilestoneAwardRankCell, (row, prize: MilestonePrize, i) => row.show(prize, i))(prizes);
    desStr_0.visible = prizes.length === 0;
  }
}

class MilestoneAwardRankCell extends UIComponent<UI_MilestoneAwardRankCell> {
  private showAwards!: ShowRows<ItemPair>;

  override onInit(): void {
    this.view.list.setVirtual();
    this.showAwards = this.rowsOf(this.view.list, CItemIcon, null, { name: true, amount: true });
  }

  show({ cfg, rankStr, awardData }: MilestonePrize, index: number): void {
    const medal = medalOf(index + 1);
    const place = MilestoneData.it().isOfCities(cfg.MilestoneId) ? index + 1 : rankStr;
    this.view.RankIndex.selectedIndex = medal;
    this.view.txtRank.text = medal > 0 ? '' : place;
    this.showAwards(awardData);
  }
}
