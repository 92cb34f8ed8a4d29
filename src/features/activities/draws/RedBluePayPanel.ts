// The pack with red tickets that is sold next.
import { App } from '#core/hub/App';
import { PRICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { listCell } from '#core/tables/listCell';
import type { Entry } from '#data/activities/entries';
import { scoreOf } from '#data/activities/goals';
import { RechargeMgr } from '#data/recharge/RechargeMgr';
import { type ItemPair, RechType } from '#protocol/index';
import { UI_RedBluePayPanel } from '#ui/bindings/ActivityRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { UIWindow } from '#ui/framework/UIWindow';

/** Of the progress: which pack is next. */
const PACK = 1;

/**
 * Looks up one pack when it opens and keeps it, so what is bought is the pack whose price and
 * contents were shown, even if the progress moves on meanwhile.
 */
export class RedBluePayPanel extends UIWindow<UI_RedBluePayPanel> {
  static {
    this.register(UI_RedBluePayPanel, { closedBy: ['btnClose', 'bgMask'] });
  }

  private goods: ReturnType<typeof packOf> = null;

  override onInit({ cfg }: Entry): void {
    const { bgLoader, imgBox, imgTitle, btnBuy, lstAwards } = this.view;
    bgLoader.url = 'redBlue_payBg_png';
    imgBox.url = 'redBlue_payBox_png';
    imgTitle.url = 'redBlue_payTitle_png';
    this.captions({ txtDesc: 21471 });
    this.goods = packOf(scoreOf(cfg, PACK));
    btnBuy.visible = this.goods !== null;
    // Without a pack there is no price or award to show. The button is already hidden by now, so
    // its handler can't be tapped with goods still null.
    if (!this.goods) return;
    btnBuy.title = LMgr.Targs(PRICE, this.goods.UIMoney);
    const awards = listCell<ItemPair>(this.goods.Award);
    this.rowsOf(lstAwards, CAwardIcon, null, { amount: true })(App.U.getSortAwardList(awards));
  }

  protected override regEvent(): void {
    const { btnBuy } = this.view;
    btnBuy.onClick(() => {
      // The window closes right after the request, without waiting for how the payment ends.
      RechargeMgr.it().requireRechangeAc(this.goods);
      this.hiddenSelf();
    }, this);
  }
}

/** The last pack stays when all have been bought. */
function packOf(level: number) {
  // Asks for the pack at this level first and the one before it second, and the first hit wins.
  // With packs up to 3, level 3 finds pack 3; level 4 finds nothing of its own and falls back to
  // pack 3.
  const packs = [level, level - 1].flatMap((index) =>
    RechargeMgr.it().getRechargeCfg(RechType.RedBlue, index),
  );
  // Null when neither level has a pack; onInit then hides the button.
  return packs[0] ?? null;
}
