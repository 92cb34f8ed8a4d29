// Who has hurt the dragon most, and the player's own place.
import { App } from '#core/hub/App';
import { TAGGED, UNRANKED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import { DragonComingMgr } from '#data/worldBoss/DragonComingMgr';
import type { RankData } from '#protocol/index';
import { e } from '#types/events';
import { type UI_WorldBossDamageRankCell, UI_WorldBossDamageRankPanel } from '#ui/bindings/ActivityRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { showPlace } from './places';

/**
 * Lists the players by damage and repeats the player's own entry in a separate row. `onInit` draws
 * the own row as unranked and then asks the server for the ranks; the answer arrives as event
 * `e35003`, and `take` draws the list and the own row from the same array. Both use
 * `WorldBossDamageRankCell`, so they look alike. The array has to come sorted, because a place is
 * nothing but an index plus one.
 */
export class WorldBossDamageRankPanel extends UIWindow<UI_WorldBossDamageRankPanel> {
  static {
    this.register(UI_WorldBossDamageRankPanel, { title: 20947 });
  }

  private ownRow!: WorldBossDamageRankCell;
  private showRanks!: ShowRows<RankData>;

  override onInit(): void {
    const { lstRank, selfInfo } = this.view;
    this.captions({ desStr_0: 54612, desStr_1: 54637, desStr_2: 54638 });
    this.ownRow = this.own(WorldBossDamageRankCell.on(selfInfo));
    lstRank.setVirtual();
    // The index counts from 0 and places from 1, so the row at index 0 gets place 1.
    this.showRanks = this.rowsOf(lstRank, WorldBossDamageRankCell, (row, one: RankData, i) =>
      row.setData(i + 1, one),
    );
    this.showOwn([]);
    DragonComingMgr.it().sendQueryDamageRank();
  }

  protected override regEvent(): void {
    this.listen(e.e35003, this.take);
  }

  private take(ranks: readonly RankData[]): void {
    this.showRanks(ranks);
    this.showOwn(ranks);
  }

  /**
   * A player who is not in the list gives -1 + 1 = 0, the place for none; `ranks[-1]` is then
   * undefined and the base data steps in. At index 2 the place is 3 and the entry `ranks[2]`.
   */
  private showOwn(ranks: readonly RankData[]): void {
    const place = ranks.findIndex(({ U }) => U === App.P.getUserId()) + 1;
    this.ownRow.setData(place, ranks[place - 1] ?? App.U.getBaseRankData());
  }
}

class WorldBossDamageRankCell extends UIComponent<UI_WorldBossDamageRankCell> {
  private head!: ComPlayerHeadIcon;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.playerIcon));
  }

  /** `place`: from 1; 0 for none. */
  setData(place: number, { U, H, N, J, C = '', I = 0, V }: RankData): void {
    const { view } = this;
    // Place 0 is falsy, so it shows the text for the unranked in place of a number. The comparison
    // of ids also marks the player's entry inside the list, not just the separate row.
    showPlace(view, place, place || LMgr.TN(UNRANKED), U === App.P.getUserId());
    this.head.setIcon(getPlayerHeadUrl(H));
    this.head.setVipLv(I, 1);
    view.txtUserName.text = J ? LMgr.Targs(TAGGED, C, N) : N;
    view.txtScore.text = V;
  }
}
