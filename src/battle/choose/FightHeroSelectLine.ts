// Four heroes side by side, of whom one can be picked.
import { register } from '#core/registry';
import type { UI_FightHeroSelectLine } from '#ui/bindings/FightRes';
import { CHeroIcon } from '#ui/common/icons/CHeroIcon';
import { UIComponent } from '#ui/framework/UIComponent';

export const PER_LINE = 4;

export class FightHeroSelectLine extends UIComponent<UI_FightHeroSelectLine> {
  static {
    register('FightHeroSelectLine', this);
  }

  private icons: readonly CHeroIcon[] = [];
  private heroes: readonly number[] = [];

  override onInit(): void {
    const { cell_1, cell_2, cell_3, cell_4 } = this.view;
    this.icons = [cell_1, cell_2, cell_3, cell_4].map((view, place) => {
      const icon = this.own(CHeroIcon.on(view));
      icon.viewName = `heroIcon${place + 1}`;
      return icon;
    });
  }

  /** `base`: who holds the place now. */
  setData(heroes: readonly number[], selected: number, base: number): void {
    this.heroes = heroes;
    for (const [place, icon] of this.icons.entries()) {
      const hero = heroes[place];
      icon.isVisible = hero !== undefined;
      if (hero === undefined) continue;
      icon.setData(hero, { picks: true });
      icon.isShowInBattleFlag = hero === base;
    }
    this.changeSelectID(selected);
  }

  changeSelectID(selected: number): void {
    for (const [place, icon] of this.icons.entries()) icon.isSelected = this.heroes[place] === selected;
  }
}
