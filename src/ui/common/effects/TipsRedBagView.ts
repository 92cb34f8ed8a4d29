// Red packets that fall over the screen until somebody taps them.
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { CommonUtils } from '#core/runtime/CommonUtils';
import { MathUtils } from '#core/runtime/MathUtils';
import { ObjectPool } from '#core/runtime/ObjectPool';
import { LayerDefine } from '#core/scenes/LayerDefine';
import { beforeRecord } from '#core/start/beforeRecord';
import { FunOpen } from '#data/progress/FunOpen';
import { stage, Tween } from '#engine/index';
import { Component, createView } from '#kit/index';
import { FunOpenType } from '#types/features';
import { UI_TipsRedBagBtn } from '#ui/bindings/CommonRes';

const MAX_NUM = 5;
const COLUMNS = 5;
/** ms for each pixel of the way. */
const SLOWNESS = 10;
const TILT = 10;
/** Packets of the system, for the window that opens them. */
const SYSTEM = 1;

class TipsRedBagBtn extends Component {
  static {
    register('TipsRedBagBtn', this);
  }

  readonly view = this.addChild(createView(UI_TipsRedBagBtn) as UI_TipsRedBagBtn);
  packet = 0;

  constructor() {
    super();
    this.view.rotation = TILT;
    this.view.onClick(() => TipsRedBagView.it().open(this), this);
  }
}

export class TipsRedBagView extends Component {
  static {
    register('TipsRedBagView', this);
    beforeRecord(() => TipsRedBagView.it().destroy());
  }

  private static instance: TipsRedBagView | null = null;

  /** Newest first. */
  private readonly falling: TipsRedBagBtn[] = [];

  static it(): TipsRedBagView {
    TipsRedBagView.instance ??= new TipsRedBagView();
    return TipsRedBagView.instance;
  }

  /** Lets one fall, unless there are enough already. */
  showSysyRedBag({ RedId }: { RedId: number }): void {
    const isOpen = CGame.initCommonRes && FunOpen.it().IsFunOpen(FunOpenType.TYPE_1032);
    if (!isOpen || this.falling.length >= MAX_NUM) return;
    if (!this.parent) LayerDefine.it().TweenLayer.addChild(this);
    const packet = ObjectPool.it().pop(TipsRedBagBtn);
    packet.packet = RedId;
    this.addChild(packet);
    this.falling.unshift(packet);
    const { width, height } = packet.view;
    const column = (): number =>
      (CommonUtils.it().getRandomNum(1, COLUMNS) * stage.stageWidth) / COLUMNS - width;
    const [from, to] = [column(), column()];
    packet.setXY(from, -height);
    const way = MathUtils.it().getDistance(from, -height, to, stage.stageHeight);
    Tween.get(packet, { override: true })
      .to({ x: to, y: stage.stageHeight }, way * SLOWNESS)
      .call(() => this.remove(packet));
  }

  open(packet: TipsRedBagBtn): void {
    CGame.ui.showPanel('UnionOpenRedBagWnd', packet.packet, SYSTEM);
    this.remove(packet);
  }

  /** It has been taken in another window. */
  removeGetRedBagObj(redId: number): void {
    const packet = this.falling.findLast((one) => one.packet === redId);
    if (packet) this.remove(packet);
  }

  /** All of them. */
  destroy(): void {
    for (const packet of [...this.falling].reverse()) this.remove(packet);
  }

  private remove(packet: TipsRedBagBtn): void {
    Tween.removeAll(packet);
    this.falling.splice(this.falling.indexOf(packet), 1);
    packet.removeFromParent();
    ObjectPool.it().push(packet);
    if (this.falling.length === 0) this.removeFromParent();
  }
}
