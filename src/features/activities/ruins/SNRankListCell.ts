// A place in the rankings of the trial at the ruins, of a player or of an alliance.
import { App } from '#core/hub/App';
import { register } from '#core/registry';
import type { Ranked } from '#data/activities/ranks';
import type { UI_SNRankListCell } from '#ui/bindings/ActivityRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { ComUnionIcon } from '#ui/common/icons/ComUnionIcon';
import { UIComponent } from '#ui/framework/UIComponent';

const MEDALS = 3;
/** Pages of `RankIndex` behind those of the medals. */
const [OTHERS, OWN] = [0, 4];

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
    const hasMedal = place >= 1 && place <= MEDALS;
    view.RankType.isOn = emblem !== undefined;
    view.RankIndex.selectedIndex = hasMedal ? place : isOwn ? OWN : OTHERS;
    view.txtRank.text = hasMedal ? '' : placeText;
    view.txtName.text = name;
    view.txtScore.text = score;
    if (emblem) this.emblem.setIcon(...emblem);
    else {
      this.head.setIcon(App.U.getPlayerHeadUrl(head));
      this.head.setVipLv(vip);
    }
  }
}
