// The player's power has risen: the number counts up over a glow, then fades.
import { Armature } from '#core/movie/Armature';
import { register } from '#core/registry';
import { LayerDefine } from '#core/scenes/LayerDefine';
import { stage, Tween } from '#engine/index';
import { Component, createView } from '#kit/index';
import { UI_PromotePowerWnd } from '#ui/bindings/CommonRes';

/** ms */
const COUNT = 1000;
const STAY = 1100;
const FADE = 1000;
const MOVIE = 'zhanli';

export class PromotePowerView extends Component {
  static {
    register('PromotePowerView', this);
  }

  private static instance: PromotePowerView | null = null;
  private view: UI_PromotePowerWnd | null = null;
  private m_Armature: Armature | null = null;
  private readonly counter = { power: 0 };

  static get it(): PromotePowerView {
    PromotePowerView.instance ??= new PromotePowerView();
    return PromotePowerView.instance;
  }

  constructor() {
    super();
    this.touchable = false;
  }

  setPower(from: number, to: number): void {
    const view = this.view ?? this.createView();
    if (!view) return;
    this.x = (stage.stageWidth - view.width) / 2;
    this.count(view, from, to);
    view.alpha = 1;
    Tween.get(view, { override: true })
      .wait(STAY)
      .to({ alpha: 0.1 }, FADE)
      .call(() => this.destroy());
  }

  private createView(): UI_PromotePowerWnd | null {
    this.view = createView(UI_PromotePowerWnd);
    if (!this.view) return null;
    this.addChild(this.view);
    LayerDefine.it().UITips.addChild(this);
    const { width, height, displayListContainer } = this.view.animationGroup;
    this.m_Armature = Armature.create(displayListContainer, MOVIE, MOVIE, width / 2, height / 2);
    return this.view;
  }

  private count({ powerStr }: UI_PromotePowerWnd, from: number, to: number): void {
    const { counter } = this;
    counter.power = from;
    const show = (): void => {
      powerStr.text = String(Math.floor(counter.power));
    };
    Tween.get(counter, { override: true, onChange: show }).to({ power: to }, COUNT);
    show();
  }

  destroy(): void {
    this.m_Armature?.destroy();
    this.m_Armature = null;
    Tween.removeAll(this.counter);
    this.view?.dispose();
    this.view = null;
    this.removeFromParent();
  }
}
