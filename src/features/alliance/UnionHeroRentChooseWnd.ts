// Chooses the two heroes whom the player lends.

import { bonusOf } from '#battle/choose/hiring';
import { App } from '#core/hub/App';
import { OK } from '#core/language/commonTexts';
import { ExpeditionMgr } from '#data/expedition/ExpeditionMgr';
import type { HeroInfoData } from '#data/heroes/HeroInfoData';
import { HeroType } from '#protocol/index';
import {
  type UI_UnionHeroRentChooseCell,
  UI_UnionHeroRentChooseWnd,
  type UI_UnionHeroSmallLine,
} from '#ui/bindings/UnionRes';
import { numbered } from '#ui/common/controls/numbered';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { CHeroIcon } from '#ui/common/icons/CHeroIcon';
import { ComAttrCell_5 } from '#ui/common/rows/attributeRows';
import { inLines } from '#ui/framework/inLines';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

const PER_LINE = 5;
type Place = 0 | 1;

export class UnionHeroRentChooseWnd extends UIWindow<UI_UnionHeroRentChooseWnd> {
  static {
    this.register(UI_UnionHeroRentChooseWnd, { title: 52565, is: ['membersOnly'] });
  }

  /** Heroes by place; 0 is nobody. */
  private readonly lent: [number, number] = [0, 0];
  /** The place that the next hero takes. */
  private place: Place = 0;
  private cells: readonly UnionHeroRentChooseCell[] = [];
  private showHeroes!: ShowRows<readonly HeroInfoData[]>;

  override onInit(first = 0, second = 0): void {
    const { view } = this;
    this.lent[0] = first;
    this.lent[1] = second;
    this.captions({ desStr: 51309, btnOK: OK });
    this.cells = [view.heroChooseCell_0, view.heroChooseCell_1].map((cell) =>
      this.own(UnionHeroRentChooseCell.on(cell)),
    );
    for (const place of [0, 1] as const) {
      this.cells[place]?.setCB(() => this.turnTo(place), this);
      this.cells[place]?.setDeleteClickFunc(() => this.clear(place), this);
    }
    view.lstHero.setVirtual();
    this.showHeroes = this.rowsOf(view.lstHero, UnionHeroSmallLine, (line, heroes) =>
      line.show(heroes, (hero) => this.choose(hero)),
    );
    this.refresh();
  }

  protected override regEvent(): void {
    this.view.btnOK.onClick(() => {
      ExpeditionMgr.it().C2SGangRHRent([...this.lent]);
      this.hiddenSelf();
    }, this);
  }

  private refresh(): void {
    const fighters = App.P.getHeroData()
      .getQDictionaryHeroData()
      .values.filter(({ type }) => type === HeroType.ZhanZheng);
    const find = (id: number) => fighters.find(({ cfgID }) => cfgID === id) ?? null;
    for (const place of [0, 1] as const) {
      this.cells[place]?.upData(find(this.lent[place]));
      this.cells[place]?.setSelectedAc(place === this.place);
    }
    const free = fighters
      .filter(({ cfgID }) => !this.lent.includes(cfgID))
      .sort((a, b) => b.level - a.level || b.quality - a.quality || a.cfgID - b.cfgID);
    const here = find(this.lent[this.place]);
    this.showHeroes(inLines(here ? [here, ...free] : free, PER_LINE));
  }

  private turnTo(place: Place): void {
    this.place = place;
    this.refresh();
  }

  private clear(place: Place): void {
    this.lent[place] = 0;
    this.turnTo(place);
  }

  private choose({ cfgID }: HeroInfoData): void {
    if (this.lent.includes(cfgID)) return;
    this.lent[this.place] = cfgID;
    this.refresh();
  }
}

class UnionHeroRentChooseCell extends UIComponent<UI_UnionHeroRentChooseCell> {
  private card!: CHeroIcon;
  private showBonuses!: ShowRows<string>;

  override onInit(): void {
    const { heroCell, attrList } = this.view;
    this.card = this.own(CHeroIcon.on(heroCell));
    this.captions({ desStr: 51315 });
    attrList.setVirtual();
    this.showBonuses = this.rowsOf(attrList, ComAttrCell_5);
  }

  upData(hero: HeroInfoData | null): void {
    if (hero)
      this.card.setData(hero.cfgID, { picks: true, checkOwn: false, star: hero.star, level: hero.level });
    else this.card.clean(true);
    this.card.isCanDeleted = hero !== null;
    this.view.desStr.visible = hero !== null;
    this.showBonuses(hero ? bonusOf(hero.cfgID, hero.attr) : []);
  }

  setSelectedAc(selected: boolean): void {
    this.card.isSelected = selected;
  }

  setCB(call: () => void, owner: object): void {
    this.card.setClickFunc(call, owner);
  }

  setDeleteClickFunc(call: () => void, owner: object): void {
    this.card.setDeleteClickFunc(call, owner);
  }
}

class UnionHeroSmallLine extends UIComponent<UI_UnionHeroSmallLine> {
  private icons: readonly CAwardIcon[] = [];

  override onInit(): void {
    this.icons = numbered<UI_UnionHeroSmallLine['cell_1']>(this.view, 'cell_').map((cell) =>
      this.own(CAwardIcon.on(cell, { name: true, amount: true })),
    );
  }

  show(heroes: readonly HeroInfoData[], onChoose: (hero: HeroInfoData) => void): void {
    for (const [i, icon] of this.icons.entries()) {
      const hero = heroes[i];
      icon.isVisible = hero !== undefined;
      if (!hero) continue;
      icon.viewName = `hero_${hero.cfgID}`;
      icon.setHeroInfo(hero.cfgID, false, hero.level, hero.star);
      icon.setCB(() => onChoose(hero), this);
    }
  }
}
