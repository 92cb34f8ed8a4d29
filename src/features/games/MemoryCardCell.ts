// A card of the memory game.
import { register } from '#core/registry';
import type { UI_MomoryCardCell } from '#ui/bindings/GameHallRes';
import { UIComponent } from '#ui/framework/UIComponent';

export class MemoryCardCell extends UIComponent<UI_MomoryCardCell> {
  static {
    register('MemoryCardCell', this);
  }

  /** Face down, whatever became of the last one. */
  deal(face: number): void {
    const { CardType, MovOpen, MovClose, MovLight, MovStart } = this.view;
    for (const movie of [MovOpen, MovClose, MovLight]) movie.stop();
    CardType.selectedIndex = face;
    MovStart.play();
  }

  open(done: () => void): void {
    this.view.MovOpen.play(done, this);
  }

  close(done: () => void): void {
    this.view.MovClose.play(done, this);
  }

  /** It has found its like. */
  vanish(done: () => void): void {
    this.view.MovLight.play(done, this);
  }
}
