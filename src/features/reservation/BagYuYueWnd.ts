// The rewards that wait for the game's opening.
import { YuYueMgr } from '#data/reservation/YuYueMgr';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { UI_BagYuYueWnd } from '#ui/bindings/YuYueRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { UIWindow } from '#ui/framework/UIWindow';

/** A smaller bag shows empty places. */
const PLACES = 20;
/** Page of the icon: the frame of an item. */
const EMPTY_ITEM = 1;

export class BagYuYueWnd extends UIWindow<UI_BagYuYueWnd> {
  static {
    this.register(UI_BagYuYueWnd, { title: 20301 });
  }

  /**
   * Empty until e66002 brings the goods; till then drawPlace finds nothing at any index and draws
   * empty places.
   */
  private bag: readonly Readonly<ItemPair>[] = [];

  override onInit(): void {
    const { awardList } = this.view;
    this.list(awardList, CAwardIcon, this.drawPlace, { name: true, amount: true });
    awardList.itemCount = PLACES;
    YuYueMgr.it().C2SQueryBag();
  }

  protected override regEvent(): void {
    this.listen(e.e66002, (bag) => {
      this.bag = bag;
      // Three goods still give 20 places, of which 17 are empty; 25 goods give 25. Setting the
      // count comes after the new bag is stored, because drawPlace reads from it.
      this.view.awardList.itemCount = Math.max(PLACES, bag.length);
    });
  }

  private drawPlace(icon: CAwardIcon, index: number): void {
    const goods = this.bag[index];
    if (goods) icon.setConfigData(...goods);
    else {
      // The icon may still hold goods from an earlier drawing, so it is cleared before the empty
      // frame is chosen.
      icon.clear();
      icon.view.AwardType.selectedIndex = EMPTY_ITEM;
    }
  }
}
