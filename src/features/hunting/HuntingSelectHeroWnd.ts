// Chooses who goes hunting.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { Net } from '#core/net/Net';
import { CMath } from '#core/runtime/CMath';
import { UnionMgr } from '#data/alliance/UnionMgr';
import type { HeroInfoData } from '#data/heroes/HeroInfoData';
import {
  type UI_HuntingHeroInfoCell,
  type UI_HuntingSelectHeroLine,
  UI_HuntingSelectHeroWnd,
} from '#ui/bindings/UnionRes';
import { numbered } from '#ui/common/controls/numbered';
import { CHeroIcon } from '#ui/common/icons/CHeroIcon';
import { inLines } from '#ui/framework/inLines';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Lists the heroes that can still hunt today, best rate first, and starts a hunt with the chosen
 * one. `refresh` builds the list from the stores and hands it on in lines of four; a tap on a cell
 * goes back up through the line to `choose`, which keeps the id and draws the list again. The
 * button sends that id to the server.
 */
const RATE = 21011;
const PER_LINE = 4;

export class HuntingSelectHeroWnd extends UIWindow<UI_HuntingSelectHeroWnd> {
  static {
    this.register(UI_HuntingSelectHeroWnd, { title: 21014, coversMap: true, is: ['membersOnly'] });
  }

  /**
   * A `cfgID`; 0 as long as there is no hero to choose.
   */
  private chosen = 0;
  private showHeroes!: ShowRows<readonly HeroInfoData[]>;

  override onInit(): void {
    const { view } = this;
    this.captions({ btnPage1: 23107, btnPage2: 23108, btnPage3: 23109, btnPage4: 23110 });
    this.captions({ txtDesc: 23111, btnEnter: 23112 });
    view.lstHeroHave.setVirtual();
    // The line reads `chosen` when it's drawn, so a new choice shows only after `showHeroes` has
    // run again.
    this.showHeroes = this.rowsOf(view.lstHeroHave, HuntingSelectHeroLine, (line, heroes) =>
      line.show(heroes, this.chosen, (hero) => this.choose(hero)),
    );
    this.refresh();
  }

  protected override regEvent(): void {
    const { HeroType, btnEnter } = this.view;
    HeroType.onChange(this.refresh, this);
    btnEnter.onClick(() => UnionMgr.it().sendHuntingStart(this.chosen), this);
  }

  /** Whoever has hunted today rests. */
  private refresh(): void {
    const store = App.P.getHeroData();
    const tired = App.P.getUnionHuntingHeros() ?? [];
    const heroes = store
      .getHerosByType(this.view.HeroType.selectedIndex)
      .flatMap((id) => (tired.includes(id) ? [] : (store.getDataByID(id) ?? [])))
      .sort((a, b) => b.getUnionHuntingRate() - a.getUnionHuntingRate());
    // Picks the best hero only while nobody is chosen. Switching to another type keeps the choice,
    // even if that hero isn't in the list shown.
    this.chosen ||= heroes[0]?.cfgID ?? 0;
    this.showHeroes(inLines(heroes, PER_LINE));
  }

  override get outlivesLine(): boolean {
    // True only while the request to start a hunt is still open.
    return Net.isAsked('C2S_HuntingStart');
  }

  private choose({ cfgID }: HeroInfoData): void {
    this.chosen = cfgID;
    this.refresh();
  }
}

class HuntingSelectHeroLine extends UIComponent<UI_HuntingSelectHeroLine> {
  private cells: readonly HuntingHeroCell[] = [];

  override onInit(): void {
    this.cells = numbered<UI_HuntingHeroInfoCell>(this.view, 'cell_').map((cell) =>
      this.own(HuntingHeroCell.on(cell)),
    );
  }

  show(heroes: readonly HeroInfoData[], chosen: number, onChoose: (hero: HeroInfoData) => void): void {
    // Goes over the cells and not the heroes, so a last line with two heroes hides its other
    // cells, which may still show heroes from an earlier use.
    for (const [i, cell] of this.cells.entries()) {
      const hero = heroes[i];
      cell.isVisible = hero !== undefined;
      if (hero) cell.show(hero, hero.cfgID === chosen, () => onChoose(hero));
    }
  }
}

class HuntingHeroCell extends UIComponent<UI_HuntingHeroInfoCell> {
  private card!: CHeroIcon;

  override onInit(): void {
    this.card = this.own(CHeroIcon.on(this.view.heroIcon));
  }

  show(hero: HeroInfoData, isChosen: boolean, onChoose: () => void): void {
    this.card.setData(hero.cfgID, { picks: true });
    this.card.isSelected = isChosen;
    // Set on each show, as a cell in a reused line must choose the hero it shows now.
    this.card.setClickFunc(onChoose, this);
    this.view.txtRate.text = LMgr.Targs(RATE, CMath.getNumRoundString(hero.getUnionHuntingRate()));
  }
}
