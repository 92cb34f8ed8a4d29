// A turning sign on top of everything while an answer is late. It takes no taps: the player can go on.
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { tell } from '#data/tell';
import { createView, root } from '#kit/index';
import { UI_WaitingSign } from '#ui/bindings/CommonRes';

const NO_ANSWER = 20825;
/** Its place, as a share of the stage's height: above most dialogs. */
const TOP = 0.07;

export class WaitingSign {
  static {
    register('WaitingSign', this);
  }

  private static readonly instance = new WaitingSign();
  private view: UI_WaitingSign | null = null;

  static it(): WaitingSign {
    return WaitingSign.instance;
  }

  show(isWaiting: boolean): void {
    if (isWaiting) this.turn();
    else if (this.view) {
      this.view.movWaiting.stop();
      this.view.removeFromParent();
    }
  }

  private turn(): void {
    if (!CGame.initCommonRes) return;
    this.view ??= createView(UI_WaitingSign);
    if (!this.view || this.view.parent) return;
    this.view.touchable = false;
    this.view.setXY((CGame.uiStageWidth - this.view.width) / 2, CGame.uiStageHeight * TOP);
    root.addChild(this.view);
    this.view.movWaiting.play(undefined, undefined, -1);
  }

  /** The waiting panel, where there is one, says so itself. */
  tellNoAnswer(): void {
    if (!CGame.ui.isCovered) tell(NO_ANSWER);
  }
}
