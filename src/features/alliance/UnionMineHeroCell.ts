// An army at a building of the alliance. It unfolds to show its heroes and troops.
import { LMgr } from '#core/language/LMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import { fateOf } from '#features/world/armies/MarchArmyInfoCell';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import { MapMgr } from '#map/messages/MapMgr';
import type { PVPMailReportArm } from '#protocol/index';
import type { UI_UnionMineHeroCell } from '#ui/bindings/UnionRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { CHeroIcon } from '#ui/common/icons/CHeroIcon';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';

const SOLDIERS = 54200;
const FOLDED = 120;
/** Of the heroes' cards, with what stands above and below them. */
const HEROES = 345;
const ABOVE = 176;
const BELOW = 12;

/**
 * Whether the card is open is kept by its owner, not here. A tap only calls onTurn, and the owner
 * draws again with the new state.
 */
export class UnionMineHeroCell extends UIComponent<UI_UnionMineHeroCell> {
  private head!: ComPlayerHeadIcon;
  private heroes!: readonly CHeroIcon[];
  private showTroops!: ShowRows<PVPMailReportArm>;
  /**
   * Replaced on each draw. The button's listener, added once, reads it at the tap and so reaches
   * the march shown now.
   */
  private onTurn = (): void => {};

  override onInit(): void {
    const { headIcon, heroIconCell_0, heroIconCell_1, list, nextBtn } = this.view;
    this.head = this.own(ComPlayerHeadIcon.on(headIcon));
    this.heroes = [heroIconCell_0, heroIconCell_1].map((icon) => this.own(CHeroIcon.on(icon)));
    // Each troop's row gets its id and then whatever fateOf gives for it, spread as further
    // arguments.
    this.showTroops = this.rowsOf(list, CAwardIcon, (icon, troop: PVPMailReportArm) => {
      icon.setLook({ name: true, amount: true });
      icon.setArmyInfo(troop.CId, ...fateOf(troop));
    });
    this.captions({ titleCell: 54151, desStr: 54189 });
    nextBtn.onClick(() => this.onTurn(), this);
  }

  upData(march: WorldMarchData, isOpen: boolean, onTurn: () => void): void {
    const { view } = this;
    this.onTurn = onTurn;
    // Only asks for the details. The draw goes on with what the march already holds, so heroes or
    // troops may still be lacking.
    if (!march.isFullInfo) MapMgr.it().sendQueryMarchInfo(march.objID);
    this.head.setIcon(getPlayerHeadUrl(march.userHead));
    this.head.setPlayerLv(march.userLevel);
    view.playerName.text = march.userName;
    view.curNum.text = LMgr.TN(SOLDIERS) + march.getTotalArmyCount();
    for (const [place, icon] of this.heroes.entries()) {
      // A place without a hero is still set, with Id 0, so that the hero of an earlier march does
      // not stay there.
      const { Id = 0, Star, Lv } = march.getHeros()[place] ?? {};
      icon.setData(Id, { checkOwn: false, star: Star, level: Lv });
    }
    this.showTroops(march.getArms());
    view.shouSuoState.selectedIndex = isOpen ? 0 : 1;
    view.nextBtn.Arrow.isOn = isOpen;
    // Comes after the troops are shown, as it depends on their rows, and before the card's size,
    // which is worked out from it.
    view.list.height = view.list.rowsHeight;
    // An open card is never lower than the heroes need. A list of 100 gives 176 + 100 + 12 = 288,
    // so 345 holds; a list of 200 gives 388. Folded it is 120.
    view.setSize(view.width, isOpen ? Math.max(HEROES, ABOVE + view.list.height + BELOW) : FOLDED);
  }
}
