// A scene owns what is on the stage while it runs: map layers at the bottom, the UI in the middle, the mask on top.
import { Container, stage } from '#engine/index';
import { root } from '#kit/index';
import { CGame } from '../hub/CGame';
import { LayerDefine } from './LayerDefine';
import { type BaseSpriteLayer, BaseUILayer } from './layers';

export class BaseScene {
  private readonly _containerBg = new Container();
  private readonly _containerTop = new Container();
  private readonly _containers: BaseSpriteLayer[] = [];
  private readonly _components: BaseUILayer[] = [];

  constructor() {
    this._containerBg.name = 'canvas';
    this._containerTop.name = 'canvasTop';
  }

  update(_elapsed: number): void {}
  onResize(): void {}
  protected regEvent(): void {}
  protected unregEvent(): void {}

  onEnter(): void {
    stage.addChild(this._containerBg);
    root.attach(stage);
    stage.addChild(this._containerTop);
    this.regEvent();
  }

  /** The top container stays: the mask on it covers the change of scenes. */
  onExit(): void {
    this.unregEvent();
    CGame.ui.hideAllPanel(true);
    this._containerBg.removeFromParent();
    root.displayObject.removeFromParent();
    this.removeAllLayer();
  }

  protected addLayer(layer: BaseSpriteLayer | BaseUILayer): void {
    if (layer instanceof BaseUILayer) {
      root.addLayer(layer);
      this._components.push(layer);
    } else {
      this._containerBg.addChild(layer);
      this._containers.push(layer);
    }
  }

  protected addTopLayer(layer: BaseSpriteLayer): void {
    this._containerTop.addChild(layer);
  }

  /** A network error outlives the scene: without an answer the player would be stuck in the next. */
  private removeAllLayer(): void {
    for (const layer of [...this._components.splice(0), ...this._containers.splice(0)]) {
      if (layer !== LayerDefine.it().UINetTip) layer.removeChildren();
      layer.removeFromParent();
    }
  }
}
