// Toasts: the newest stands lowest, older ones rise and go.
import { register } from '#core/registry';
import { ObjectPool } from '#core/runtime/ObjectPool';
import { LayerDefine } from '#core/scenes/LayerDefine';
import { stage, Tween } from '#engine/index';
import { Component, createView } from '#kit/index';
import { UI_TipsLabelView } from '#ui/bindings/CommonRes';

/** Two looks of a toast: how it comes and how long it stays (ms). */
const LOOKS = [
  { alpha: 1, rise: 40, stay: 500 },
  { alpha: 0, rise: 60, stay: 1000 },
] as const;
const MOVE = 500;
const FADE = 200;

const MAX_NUM = 20;
/** Pixels between two toasts, and the highest that one is pushed. */
const MOVE_DIS = 80;
const MAX_DIS = 800;
/** Place of the newest, as a share of the stage's height. */
const TOP_Y = 0.35;

class TipsLabelItem extends Component {
  static {
    register('TipsLabelItem', this);
  }

  readonly view = this.addChild(createView(UI_TipsLabelView) as UI_TipsLabelView);

  constructor() {
    super();
    this.touchable = false;
  }

  setText(text: string, altBg = false): void {
    this.view.hasIcon.selectedIndex = 0;
    this.view.label.text = text;
    this.view.BgModel.selectedIndex = altBg ? 1 : 0;
    this.rise();
  }

  setIconText(prefix: string, text: string, icon = ''): void {
    this.view.hasIcon.selectedIndex = 1;
    this.view.label_2.text = prefix;
    this.view.label_3.text = text;
    this.view.loadIcon.url = icon;
    this.rise();
  }

  private rise(): void {
    const { view } = this;
    const { alpha, rise, stay } = LOOKS[view.BgModel.selectedIndex === 1 ? 1 : 0];
    view.alpha = alpha;
    view.y = 0;
    Tween.get(view, { override: true })
      .to({ y: -rise, alpha: 1 }, MOVE)
      .wait(stay)
      .to({ alpha: 0 }, FADE)
      .call(() => TipsLabelView.it().removeTip(this));
  }
}

export class TipsLabelView extends Component {
  private static instance: TipsLabelView | null = null;

  /** Newest first. */
  private readonly toasts: TipsLabelItem[] = [];

  static it(): TipsLabelView {
    TipsLabelView.instance ??= new TipsLabelView();
    return TipsLabelView.instance;
  }

  showTips(text: string, altBg = false): void {
    this.addToast()?.setText(text, altBg);
  }

  showIconTips(prefix: string, text: string, icon = ''): void {
    this.addToast()?.setIconText(prefix, text, icon);
  }

  private addToast(): TipsLabelItem | null {
    if (this.toasts.length >= MAX_NUM) return null;
    if (!this.parent) LayerDefine.it().UITips.addChild(this);
    const toast = ObjectPool.it().pop(TipsLabelItem);
    toast.setXY(0, 0);
    this.addChild(toast);
    this.setXY(stage.stageWidth / 2 - toast.view.width / 2, stage.stageHeight * TOP_Y);
    this.toasts.unshift(toast);
    this.toasts.forEach((other, place) => {
      Tween.get(other, { override: true }).to({ y: -Math.min(MOVE_DIS * place, MAX_DIS) }, MOVE);
    });
    return toast;
  }

  removeTip(toast: TipsLabelItem): void {
    Tween.removeAll(toast);
    this.toasts.splice(this.toasts.indexOf(toast), 1);
    toast.view.loadIcon.url = '';
    toast.removeFromParent();
    ObjectPool.it().push(toast);
    if (this.toasts.length === 0) this.removeFromParent();
  }
}
