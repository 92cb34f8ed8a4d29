// A place in the rankings of the trial at the ruins, of a player or of an alliance.
import { App } from '#core/hub/App';
import { register } from '#core/registry';
import type { Ranked } from '#data/activities/ranks';
import type { UI_SNRankListCell } from '#ui/bindings/ActivityRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { ComUnionIcon } from '#ui/common/icons/ComUnionIcon';
import { medalOf } from '#ui/common/rows/medals';
import { UIComponent } from '#ui/framework/UIComponent';

/** Pages of `RankIndex` behind those of the medals. */
const [OTHERS, OWN] = [0, 4];

/**
 * Draws one ranking entry, both in the list and as the player's own row beside it. Whether
 * `emblem` is set decides between alliance and player.
 */
export class SNRankListCell extends UIComponent<UI_SNRankListCell> {
  static {
    register('SNRankListCell', this);
  }

  private head!: ComPlayerHeadIcon;
  private emblem!: ComUnionIcon;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.userIcon));
    this.emblem = this.own(ComUnionIcon.on(this.view.gangImgLoader));
  }

  setData({ place, placeText, name, score, head = '', vip = 0, emblem }: Ranked, isOwn = false): void {
    const { view } = this;
    // A medal gives the page and hides the number. Without one the page is 4 for the player's own
    // row and 0 for others, so his place 7 without a medal shows "7" on page 4, while a medal wins
    // even in his own row.
    const medal = medalOf(place);
    view.RankType.isOn = emblem !== undefined;
    view.RankIndex.selectedIndex = medal || (isOwn ? OWN : OTHERS);
    view.txtRank.text = medal > 0 ? '' : placeText;
    view.txtName.text = name;
    view.txtScore.text = score;
    // Only the icon of the kind at hand is filled; the other keeps its old content, so `RankType`
    // must be set on each call.
    if (emblem) this.emblem.setIcon(...emblem);
    else {
      this.head.setIcon(App.U.getPlayerHeadUrl(head));
      this.head.setVipLv(vip);
    }
  }
}
