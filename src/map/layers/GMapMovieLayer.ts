// Coins that fly over the map, from where they're earned to where they're kept.
import { register } from '#core/registry';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { Ease, Tween } from '#engine/index';
import { createView } from '#kit/index';
import { UI_ComCostIcon } from '#ui/bindings/CommonRes';

/**
 * Sends three coins from one point to another on each call of `playMoneyMovie`. A coin first
 * bursts aside and grows, then speeds to the target and shrinks, and its last step calls `remove`.
 * `coins` holds those still in flight, so that `clear` can end them early in the same way.
 */
const MONEY = 7;
/** They burst apart before they find their way. */
const COINS = [
  { ms: 240, x: -17, y: 40, turn: 720 },
  { ms: 320, x: -81, y: 0, turn: -720 },
  { ms: 440, x: -60, y: -47, turn: 720 },
] as const;

export class GMapMovieLayer extends BaseSpriteLayer {
  static {
    register('GMapMovieLayer', this);
  }

  private readonly coins = new Set<UI_ComCostIcon>();

  constructor() {
    super('movieLayer');
    this.touchChildren = false;
  }

  playMoneyMovie(x: number, y: number, toX: number, toY: number): void {
    for (const burst of COINS) {
      const coin = createView(UI_ComCostIcon);
      if (!coin) return;
      this.coins.add(coin);
      coin.Type.selectedIndex = MONEY;
      const { displayObject } = coin;
      // With the anchor in its middle, the coin turns and scales around its own centre.
      Object.assign(displayObject, { anchorX: coin.width / 2, anchorY: coin.height / 2, x, y });
      displayObject.rotation = Math.random() * 90 - 45;
      this.addChild(displayObject);
      Tween.get(displayObject)
        .to({ x: x + burst.x, y: y + burst.y, scaleX: 1.2, scaleY: 1.2 }, burst.ms)
        .to({ x: toX, y: toY, scaleX: 0.8, scaleY: 0.8 }, 600, Ease.cubicIn)
        .call(this.remove, this, [coin]);
      // A separate tween lets the turning run through both legs. It ends at 800 ms, before the
      // earliest coin lands at 240 + 600 = 840.
      Tween.get(displayObject).to({ rotation: burst.turn }, 800);
    }
  }

  private remove(coin: UI_ComCostIcon): void {
    this.coins.delete(coin);
    // Stops path and turning alike; a coin cleared in mid-flight would otherwise reach its
    // callback after `dispose`.
    Tween.removeAll(coin.displayObject);
    coin.displayObject.removeFromParent();
    coin.dispose();
  }

  clear(): void {
    for (const coin of [...this.coins]) this.remove(coin);
  }
}
