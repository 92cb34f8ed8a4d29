// The fixed layers that every scene puts on the stage in the same order.
import { BaseSpriteLayer, BaseUILayer } from './layers';

export class LayerDefine {
  private static instance: LayerDefine | null = null;

  readonly GameMain = new BaseSpriteLayer('gameMain');
  readonly BattleLayer = new BaseSpriteLayer('BattleLayer');
  readonly TopMain = new BaseSpriteLayer('topMain');
  /** Windows, unless they say otherwise. */
  readonly UIMain = new BaseUILayer('uiMain');
  readonly TweenLayer = new BaseUILayer('TweenLayer');
  readonly UITips = new BaseUILayer('uiTip');
  readonly UIRollContent = new BaseUILayer('uiRollContent');
  readonly UIGuide = new BaseUILayer('uiGuide');
  readonly UINetTip = new BaseUILayer('uiNetTip');
  readonly UIMinGameBtn = new BaseUILayer('uiMinGameBtn');

  static it(): LayerDefine {
    LayerDefine.instance ??= new LayerDefine();
    return LayerDefine.instance;
  }
}
