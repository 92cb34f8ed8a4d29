// How a small game is played, in a picture without words.
import type { MiniGameType } from '#types/cdef/screens';
import { UI_GameHelpPanel } from '#ui/bindings/GameHallRes';
import { UIWindow } from '#ui/framework/UIWindow';

export class GameHelpPanel extends UIWindow<UI_GameHelpPanel> {
  static {
    this.register(UI_GameHelpPanel, { closedBy: ['bgMask', 'imgLoader'] });
  }

  override onInit(game: MiniGameType): void {
    this.view.imgLoader.url = `gameHelp_${game}_png`;
    this.view.movShow.play();
  }
}
