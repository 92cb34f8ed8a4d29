// How a small game is played, in a picture without words.
import { register } from '#core/registry';
import type { MiniGameType } from '#types/cdef/screens';
import { UI_GameHelpPanel } from '#ui/bindings/GameHallRes';
import { UIWindow } from '#ui/framework/UIWindow';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    GameHelpPanel: GameHelpPanel;
  }
}

export class GameHelpPanel extends UIWindow<UI_GameHelpPanel> {
  static {
    register('GameHelpPanel', this);
  }

  constructor() {
    super(UI_GameHelpPanel);
  }

  override onInit(game: MiniGameType): void {
    this.view.imgLoader.url = `gameHelp_${game}_png`;
    this.view.movShow.play();
  }

  protected override regEvent(): void {
    const { bgMask, imgLoader } = this.view;
    for (const part of [bgMask, imgLoader]) part.onClick(this.hiddenSelf, this);
  }
}
