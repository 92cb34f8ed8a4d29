// Chooses the three heroes who watch over the camp.

import { App } from '#core/hub/App';
import { OK } from '#core/language/commonTexts';
import { ExpeditionMgr } from '#data/expedition/ExpeditionMgr';
import type { HeroInfoData } from '#data/heroes/HeroInfoData';
import { e } from '#types/events';
import { type UI_ExpeditionChooseHeroCell, UI_ExpeditionChooseHeroWnd } from '#ui/bindings/ExpeditionRes';
import { Tappable } from '#ui/common/controls/Tappable';
import { CHeroIcon } from '#ui/common/icons/CHeroIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { ownHero, watchingHeroes, watchOf, watchOfAll } from './watchers';

/**
 * Lets the player put heroes into slots and sends the choice when qdBtn is pressed. The array
 * slots is a working copy that is sent only by that button. Taps change slots or selected through
 * place and select, which end in refresh, and refresh draws both lists and the total from these
 * two fields. One cell class serves both lists: upData for candidates, upData_2 for places.
 */
const LABELS = { desStr_1: 52516, desStr_2: 52517, desStr_3: 52553, qdBtn: OK } as const;

class ExpeditionChooseHeroCell extends Tappable<UI_ExpeditionChooseHeroCell> {
  private icon!: CHeroIcon;

  override onInit(): void {
    this.icon = this.own(CHeroIcon.on(this.view.heroIcon));
  }

  /**
   * Separate from the tap on the whole cell: this call belongs to deleting on the icon.
   */
  setCB_2(call: () => void, owner: object): void {
    this.icon.setDeleteClickFunc(call, owner, []);
  }

  /** Somebody who could watch. */
  upData(hero: HeroInfoData, isChosen: boolean): void {
    this.icon.setData(hero.cfgID, { picks: true });
    this.icon.setMask(isChosen ? 1 : 0);
    this.view.isChoose.isOn = isChosen;
    this.showValue(hero);
  }

  /** A place, with whoever has it. */
  upData_2(hero: HeroInfoData | null, isSelected: boolean): void {
    if (hero) this.icon.setData(hero.cfgID, { picks: true });
    else this.icon.clean(false, true);
    // Only a place that somebody has can be emptied.
    this.icon.isCanDeleted = hero !== null;
    this.icon.isSelected = isSelected;
    this.showValue(hero);
  }

  private showValue(hero: HeroInfoData | null): void {
    this.view.valueBg.visible = hero !== null;
    this.view.jianJunValue.text = hero ? watchOf(hero) : '';
  }
}

/** The best watcher first. */
const byWatch = (a: HeroInfoData, b: HeroInfoData): number =>
  watchOf(b) - watchOf(a) ||
  b.quality - a.quality ||
  b.star - a.star ||
  b.level - a.level ||
  a.cfgID - b.cfgID;

export class ExpeditionChooseHeroWnd extends UIWindow<UI_ExpeditionChooseHeroWnd> {
  static {
    this.register(UI_ExpeditionChooseHeroWnd, { title: 20595 });
  }

  /**
   * A hero whom the player doesn't own becomes 0, but the place stays: 7, 9, 4 without hero 9
   * becomes 7, 0, 4.
   */
  private readonly slots = watchingHeroes().map((id) => (ownHero(id) ? id : 0));
  private selected = 0;
  /**
   * Set by the first change and not taken back, even if the old heroes are put in again. Until
   * then qdBtn is disabled.
   */
  private hasChanged = false;
  private showSlots!: ShowRows<number>;
  private showHeroes!: ShowRows<HeroInfoData>;

  override onInit(slot = 0): void {
    this.selected = slot;
    const { chooseList, heroList } = this.view;
    this.captions(LABELS);
    this.showSlots = this.rowsOf(chooseList, ExpeditionChooseHeroCell, (cell, id: number, index) => {
      // A tap selects the place, while deleting puts 0 into it. Both go by the index, since empty
      // places share the id 0.
      cell.setCB(this.select, this, index);
      cell.setCB_2(() => this.place(index, 0), this);
      cell.upData_2(ownHero(id), index === this.selected);
    });
    // A virtual list uses its cells again for other rows, so upData has to set everything that
    // differs between heroes.
    heroList.setVirtual();
    this.showHeroes = this.rowsOf(heroList, ExpeditionChooseHeroCell, (cell, hero: HeroInfoData) => {
      cell.setCB(this.choose, this, hero.cfgID);
      cell.upData(hero, this.slots.includes(hero.cfgID));
    });
    this.refresh();
    ExpeditionMgr.it().C2SExpeditionWeekHero();
  }

  protected override regEvent(): void {
    // Sends a copy, so that later changes to slots can't reach what was handed over.
    this.view.qdBtn.onClick(() => ExpeditionMgr.it().C2SExpeditionSetHero([...this.slots]), this);
    this.listen(e.e54004, this.refresh);
  }

  private refresh(): void {
    const { slots, selected, view } = this;
    // Heroes in the other places aren't offered again, but the one in the selected place is, and
    // he is marked as chosen. With 7, 0, 4 and the first place selected, only hero 4 is left out.
    const others = slots.filter((id, slot) => id > 0 && slot !== selected);
    // An empty array in flatMap drops the entry, so one pass removes both the heroes in other
    // places and the ids for which ownHero has nobody.
    const candidates = App.P.getHeroData()
      .getHerosByType()
      .flatMap((id) => (others.includes(id) ? [] : (ownHero(id) ?? [])));
    this.showSlots(slots);
    this.showHeroes(candidates.toSorted(byWatch));
    view.powerStr.text = watchOfAll(slots);
    view.qdBtn.enabled = this.hasChanged;
  }

  private select(slot: number): void {
    if (slot === this.selected) return;
    this.selected = slot;
    this.refresh();
  }

  private choose(hero: number): void {
    // Heroes in other places aren't in the list, so this holds back only a tap on the one already
    // in the selected place. He leaves it by deletion or when another takes it.
    if (!this.slots.includes(hero)) this.place(this.selected, hero);
  }

  /**
   * Hero 0 empties the place. The place that was touched becomes the selected one, so after a
   * deletion the next hero tapped goes there.
   */
  private place(slot: number, hero: number): void {
    this.slots[slot] = hero;
    this.selected = slot;
    this.hasChanged = true;
    this.refresh();
  }
}
