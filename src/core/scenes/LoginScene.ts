// Login and choice of the server.
import { CGame } from '../hub/CGame';
import { BaseScene } from './BaseScene';
import { LayerDefine } from './LayerDefine';
import { SceneManager } from './SceneManager';
import { TopBanner } from './TopBanner';

export class LoginScene extends BaseScene {
  override onEnter(): void {
    super.onEnter();
    const { GameMain, UIMain, TweenLayer, UITips, UIGuide, UINetTip, TopMain, UIMinGameBtn } =
      LayerDefine.it();
    for (const layer of [GameMain, UIMain, TweenLayer, UITips, UIGuide, UINetTip]) this.addLayer(layer);
    this.addTopLayer(TopMain);
    this.addLayer(UIMinGameBtn);
    TopMain.addChild(TopBanner.it());
    SceneManager.it().hideMaskPanel();
    CGame.sound?.setBgOn(false);
    const open = CGame.ui.getPanel('LoginWindow');
    if (open) open.ResetToLogin();
    else CGame.ui.showPanel('LoginWindow');
  }
}
