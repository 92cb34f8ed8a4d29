// Fills the strip above the UI that the host's safe area leaves free.
import { Bitmap, loadPicture } from '#engine/index';
import { GameConfig } from '../config/GameConfig';
import { CGame } from '../hub/CGame';

export class TopBanner extends Bitmap {
  private static instance: TopBanner | null = null;

  static it(): TopBanner {
    TopBanner.instance ??= new TopBanner();
    return TopBanner.instance;
  }

  constructor() {
    super();
    this.touchEnabled = true;
    // The size is first set when the picture has arrived.
    loadPicture(`${GameConfig.getRoot()}assets/image/common/bg_top_blank.png`, (texture) => {
      this.texture = texture;
      this.syncHeight();
    });
  }

  syncHeight(): void {
    this.visible = CGame.uiTopOffset > 0;
    this.width = CGame.stageWidth;
    // One more than the offset: 40 gives 41, while 0 hides the banner and leaves it no height.
    this.height = this.visible ? CGame.uiTopOffset + 1 : 0;
  }
}
