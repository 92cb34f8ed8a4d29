// Three prizes of a victory, which appear one after the other.
import { SoundControl } from '#core/sound/SoundControl';
import { Tween } from '#engine/index';
import type { ItemPair } from '#protocol/index';
import type { UI_FightVictoryAwardLine } from '#ui/bindings/FightRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { UIComponent } from '#ui/framework/UIComponent';

/**
 * Must equal the number of cells gathered in onInit. The victory window also divides by it to get
 * its number of lines.
 */
export const PER_LINE = 3;

/** ms */
const FIRST = 1350;
const EACH = 50;
const LINE = 100;
const GROW = 160;

export class FightVictoryAwardLine extends UIComponent<UI_FightVictoryAwardLine> {
  private icons: readonly CAwardIcon[] = [];

  override onInit(): void {
    const { cell_1, cell_2, cell_3 } = this.view;
    this.icons = [cell_1, cell_2, cell_3].map((view) =>
      this.own(CAwardIcon.on(view, { name: true, amount: true })),
    );
  }

  show(awards: readonly Readonly<ItemPair>[], row: number): void {
    const own = awards.slice(row * PER_LINE, (row + 1) * PER_LINE);
    const start = FIRST + EACH * (row * PER_LINE + own.length) + LINE * row;
    for (const [place, icon] of this.icons.entries()) {
      const award = own[place];
      icon.isVisible = award !== undefined;
      if (!award) continue;
      icon.setConfigData(award[0], award[1]);
      this.reveal(icon, start + EACH * place);
    }
  }

  private reveal(icon: CAwardIcon, delay: number): void {
    const { displayObject } = icon;
    if (!displayObject) return;
    Tween.get(displayObject, { override: true })
      .set({ alpha: 0 })
      .wait(delay)
      .call(() => SoundControl.playSoundE(SoundControl.sound_tipAWard))
      .to({ alpha: 1 }, GROW);
  }
}
