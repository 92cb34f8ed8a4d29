// A scene without a map: only windows, on the layers that every scene has.
import { BaseScene } from './BaseScene';
import { LayerDefine } from './LayerDefine';
import { SceneManager } from './SceneManager';
import { TopBanner } from './TopBanner';

export abstract class WindowScene extends BaseScene {
  /**
   * Called last in onEnter, when the layers are in place and the clouds have been told to part.
   */
  protected abstract openWindow(): void;

  override onEnter(): void {
    super.onEnter();
    const { GameMain, UIMain, TweenLayer, UITips, UIGuide, UINetTip, TopMain, UIMinGameBtn } =
      LayerDefine.it();
    for (const layer of [GameMain, UIMain, TweenLayer, UITips, UIGuide, UINetTip]) this.addLayer(layer);
    this.addTopLayer(TopMain);
    this.addLayer(UIMinGameBtn);
    // There is one banner for all window scenes, so each scene that enters adds the same object
    // again.
    TopMain.addChild(TopBanner.it());
    SceneManager.it().hideMaskPanel();
    this.openWindow();
  }
}
