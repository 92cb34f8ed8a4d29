// The experience that was just gained rises over its bar and fades. A finger that rests on an item makes many of them.
import { register } from '#core/registry';
import { ObjectPool } from '#core/runtime/ObjectPool';
import { Tween } from '#engine/index';
import { Component, createView } from '#kit/index';
import { UI_AddExpLabel } from '#ui/bindings/HeroRes';

export class HeroAddExpLabel extends Component {
  static {
    register('HeroAddExpLabel', this);
  }

  private readonly label = this.addChild(createView(UI_AddExpLabel) as UI_AddExpLabel);

  constructor() {
    super();
    this.touchable = false;
  }

  static float(place: Component, experience: number): void {
    const label = ObjectPool.it().pop(HeroAddExpLabel);
    place.addChild(label);
    label.rise(`+${experience}`);
  }

  private rise(text: string): void {
    const { label } = this;
    label.txtAdd.text = text;
    label.setXY(-label.width / 2, -20);
    label.alpha = 1;
    Tween.get(label, { override: true })
      .to({ y: -50 }, 50)
      .to({ y: -80 }, 250)
      .to({ y: -96, alpha: 0 }, 250)
      .call(() => this.end());
  }

  private end(): void {
    this.removeFromParent();
    if (!this.disposed) ObjectPool.it().push(this);
  }
}
