// What was gained or paid rises over a building and fades.
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { ObjectPool } from '#core/runtime/ObjectPool';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { itemInfo } from '#data/items/itemInfo';
import { getItemName } from '#data/items/names';
import { Ease, type Point, Tween } from '#engine/index';
import { createView } from '#kit/index';
import { UI_AddCost } from '#ui/bindings/SceneRes';
import { costs } from '#ui/utils/costs';

/** Pixels of the stage. */
const RISE = 70;

/**
 * Shows one line of an item's icon, name and amount that rises and fades, then goes back to the
 * pool. float() takes a line from the pool, puts it on the stage and starts it; the end of the
 * rise calls onDestroy, which returns it.
 */
export class ComAddCost extends BaseSpriteLayer {
  static {
    register('ComAddCost', this);
  }

  private com: UI_AddCost | null = null;

  constructor() {
    super('addCost');
    this.touchEnabled = this.touchChildren = false;
  }

  static float({ x, y }: Point, itemId: number, amount: number): void {
    const line = ObjectPool.it().pop(ComAddCost);
    line.x = x;
    line.y = y;
    CGame.stageMain.addChild(line);
    line.playMovie(itemId, amount, false);
  }

  get hasCom(): boolean {
    return this.com !== null;
  }

  playMovie(itemId: number, amount: number, isCombined: boolean): void {
    const item = itemInfo(itemId);
    // Built on the first play and kept while the line is in the pool, so later plays reuse it.
    this.com ??= createView(UI_AddCost);
    const { com: view } = this;
    if (!item || !view) {
      this.onDestroy();
      return;
    }
    costs.setCommonCostInfo(view.costIcon, itemId);
    view.txtAdd.text = `${getItemName(itemId)} ${amount > 0 ? '+' : ''}${CMath.numToString(amount)}`;
    view.IsComb.selectedIndex = isCombined ? 1 : 0;
    const { displayObject } = view;
    this.addChild(displayObject);
    displayObject.x = -view.width / 2;
    displayObject.y = 0;
    // Position and alpha are reset because the last play left the view at -70 and invisible.
    displayObject.alpha = 1;
    // `override` drops earlier tweens of this object, so the rise has to be set up before the
    // fade. Both finish together: 400 + 240 = 640.
    Tween.get(displayObject, { override: true })
      .to({ y: -RISE }, 640, Ease.sineOut)
      .call(() => this.onDestroy());
    Tween.get(displayObject).wait(400).to({ alpha: 0 }, 240);
  }

  onDestroy(): void {
    // Without this, a line that is removed early would be pushed to the pool again when its rise
    // ends.
    if (this.com) Tween.removeAll(this.com.displayObject);
    this.removeFromParent();
    ObjectPool.it().push(this);
  }
}
