// A row of a list of heroes: four of them, or the title above those whom the player has yet to meet.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { UI_SubHeroLine } from '#ui/bindings/HeroRes';
import { CHeroIcon } from '#ui/common/icons/CHeroIcon';
import { UIComponent } from '#ui/framework/UIComponent';

const NOT_MET = 54820;
const PER_ROW = 4;

/** Pages of `ViewModel`, and how high the row is then. */
const enum Kind {
  None = 0,
  Title = 1,
  Heroes = 2,
}
const HEIGHTS = [24, 56, 214];

interface HeroRow {
  kind: Kind;
  heroes: readonly number[];
}
export type HeroRows = readonly HeroRow[];

const inFours = (heroes: readonly number[]): HeroRow[] =>
  Array.from({ length: Math.ceil(heroes.length / PER_ROW) }, (_, row) => ({
    kind: Kind.Heroes,
    heroes: heroes.slice(row * PER_ROW, (row + 1) * PER_ROW),
  }));

const NOTHING: HeroRow = { kind: Kind.None, heroes: [] };

/** `always`: the title of the others stands there even if there are none. */
export function rowsOf(own: readonly number[], others: readonly number[], always = false): HeroRows {
  const rows = [...(own.length > 0 ? inFours(own) : [NOTHING])];
  if (others.length === 0 && !always) return rows;
  return [...rows, { kind: Kind.Title, heroes: [] }, ...(others.length > 0 ? inFours(others) : [NOTHING])];
}

export class HeroMainListCell extends UIComponent<UI_SubHeroLine> {
  static {
    register('HeroMainListCell', this);
  }

  private icons: readonly CHeroIcon[] = [];
  private heroes: readonly number[] = [];

  override onInit(): void {
    const { heroIcon1, heroIcon2, heroIcon3, heroIcon4, txtTitle } = this.view;
    this.icons = [heroIcon1, heroIcon2, heroIcon3, heroIcon4].map((icon) => this.own(CHeroIcon.on(icon)));
    txtTitle.text = LMgr.TN(NOT_MET);
  }

  /** `picks`: a tap chooses instead of opening the hero. */
  setData(index: number, row: HeroRow = NOTHING, picks = false): void {
    const { view } = this;
    if (!this.viewName.startsWith('lstCell_')) this.viewName = `lstCell_${index}`;
    this.heroes = row.heroes;
    view.ViewModel.selectedIndex = row.kind;
    view.HeroCount.selectedIndex = Math.max(0, row.heroes.length - 1);
    view.setSize(view.width, HEIGHTS[row.kind] ?? 0);
    for (const [place, icon] of this.icons.entries()) {
      icon.viewName = `heroIcon${PER_ROW * index + place}`;
      const hero = row.heroes[place];
      if (hero) icon.setData(hero, { picks, marks: true });
    }
  }

  changeSelectID(selected: number): void {
    for (const [place, icon] of this.icons.entries()) icon.isSelected = this.heroes[place] === selected;
  }
}
