// What the ranks of an activity win: a row for each range of ranks.
import { App } from '#core/hub/App';
import { register } from '#core/registry';
import { listCell } from '#core/tables/listCell';
import { itemInfo } from '#data/items/itemInfo';
import type { ItemPair } from '#protocol/index';
import type { UI_ComItemIcon, UI_ComRankAwardCell } from '#ui/bindings/CommonRes';
import { showItemIcon } from '#ui/common/icons/showItem';
import { medalOf } from '#ui/common/rows/medals';
import { UIComponent } from '#ui/framework/UIComponent';

const AMOUNT_SIZE = 28;
/** Arabic digits need more room. */
const AMOUNT_SIZE_RTL = 18;

/** The columns that all tables of such awards have. */
export interface RankAwardRow {
  /**
   * First and last rank of the range, both included; they're equal where the award is for a single
   * rank.
   */
  MinNum: number;
  MaxNum: number;
  Award: string;
}

export class TopKingAwardListCell extends UIComponent<UI_ComRankAwardCell> {
  static {
    register('TopKingAwardListCell', this);
  }

  private awards: readonly ItemPair[] = [];

  override onInit(): void {
    const { listAward } = this.view;
    listAward.setVirtual();
    // Draws by index from `awards`, whatever that holds at the time, so the renderer is set only
    // once.
    listAward.renderer = (index, icon) => this.draw(index, icon);
  }

  setData({ MinNum, MaxNum, Award }: RankAwardRow): void {
    const [first, last] = [Number(MinNum), Number(MaxNum)];
    // Only a single rank can have a medal. 2 to 2 gives medal 2 and no text; 1 to 3 gives no medal
    // and "1-3"; 4 to 4 gives none either and reads "4-4".
    const medal = first === last ? medalOf(first) : 0;
    this.view.RankIndex.selectedIndex = medal;
    this.view.txtRank.text = medal > 0 ? '' : `${first}-${last}`;
    // The awards must be replaced before `itemCount` is set, since drawing the icons reads them.
    this.awards = listCell<ItemPair>(Award);
    this.view.listAward.itemCount = this.awards.length;
  }

  private draw(index: number, icon: UI_ComItemIcon): void {
    // An index without an award, an id for which `itemInfo` finds nothing, or a missing amount
    // ends the draw and leaves the icon as it was.
    const [id, amount] = this.awards[index] ?? [];
    const item = id === undefined ? undefined : itemInfo(Number(id));
    if (!item || amount === undefined) return;
    icon.numLabel.size = App.isRTFModel ? AMOUNT_SIZE_RTL : AMOUNT_SIZE;
    showItemIcon(icon, item, amount);
  }
}

/**
 * The same row under a second registered name.
 */
export class ScuffleRankAwardCell extends TopKingAwardListCell {
  static {
    register('ScuffleRankAwardCell', this);
  }
}
