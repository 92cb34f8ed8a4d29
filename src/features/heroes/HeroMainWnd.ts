// All heroes: the player's own first, with those whose fragments are complete, then the others.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { HeroTJData } from '#data/heroes/HeroTJData';
import { e } from '#types/events';
import { UI_HeroMainListWnd } from '#ui/bindings/HeroRes';
import { TabButton } from '#ui/common/controls/TabButton';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { HeroMainListCell, type HeroRows, rowsOf } from './HeroMainListCell';
import { HERO_KINDS } from './heroKinds';

/**
 * Shows the heroes of one kind in rows, the owned above the others, and opens a hero's window with
 * a list to walk through. The selected page is the kind. A change of page, several events, the end
 * of opening and the return to the top lead to refresh, which reads both lists again and scrolls
 * to the first row. The mark on the catalogue button can also be updated alone, which leaves the
 * list where it was scrolled.
 */
const LIBRARY = 20653;
const CATALOGUE = 53601;

export class HeroMainWnd extends UIWindow<UI_HeroMainListWnd> {
  static {
    this.register(UI_HeroMainListWnd, { name: 'HeroMainWnd', title: 20599, coversMap: true });
  }

  private showRows!: ShowRows<HeroRows[number]>;

  override onInit(): void {
    const { btnPage1, btnPage2, btnPage3, btnPage4, lstHero } = this.view;
    for (const [page, tab] of [btnPage1, btnPage2, btnPage3, btnPage4].entries())
      this.own(TabButton.on(tab)).setTabName(LMgr.TN(HERO_KINDS[page]), false);
    this.captions({ skillKuBtn: LIBRARY, heroTJBtn: CATALOGUE });
    lstHero.setVirtual();
    // The index goes along because a virtual list uses its cells again for other rows, and a cell
    // names its icons by it.
    this.showRows = this.rowsOf(lstHero, HeroMainListCell, (cell, row, index) => cell.setData(index, row));
  }

  protected override regEvent(): void {
    const { PageIndex, skillKuBtn, heroTJBtn } = this.view;
    PageIndex.onChange(this.refresh, this);
    skillKuBtn.onClick(() => CGame.ui.showPanel('HeroSkillLearnPanel', 2, 0, 0), this);
    heroTJBtn.onClick(() => CGame.ui.showPanel('HeroTJTypeListWnd'), this);
    for (const changed of [e.e31002, e.e31011] as const) this.listen(changed, this.refresh);
    for (const changed of [e.e31008, e.e31019] as const) this.listen(changed, this.showCatalogueMark);
    this.listen(e.e31004, this.onMerged);
    this.listen(e.e31006, this.openHero);
    this.listen(e.e21002, this.offerGift);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.refresh();
  }

  protected override onTopAgain(): void {
    // The windows that lay above may have changed the heroes.
    this.refresh();
  }

  private get kind(): number {
    return this.view.PageIndex.selectedIndex;
  }

  private refresh(): void {
    const { lstHero, heroTJBtn } = this.view;
    const heroes = App.P.getHeroData();
    // With no guide object the player counts as not being taught, and getHerosByType gets true.
    const isTaught = CGame.guild?.isInFunGuide ?? false;
    // The last argument keeps the title even if there are no others. With 5 owned and no others
    // there are four rows: two of heroes, the title and a blank one.
    this.showRows(
      rowsOf(heroes.getHerosByType(this.kind, !isTaught), heroes.getNotGetHeros(this.kind), true),
    );
    lstHero.scrollToRow(0);
    heroTJBtn.visible = !ChannelMgr.it().hidesPayment();
    this.showCatalogueMark();
  }

  private showCatalogueMark(): void {
    App.U.setGObjectRedFlag(this.view.heroTJBtn, HeroTJData.it().heroTJMainRP);
  }

  private onMerged(heroId: number): void {
    // The list is filled before the panel opens over it.
    this.refresh();
    CGame.ui.showPanel('HeroGetNewPanel', heroId, true);
  }

  /** He can be left through in the order of the list. */
  private openHero(heroId: number, picks: boolean): void {
    // The tap was a choice, so no window opens.
    if (picks) return;
    const heroes = App.P.getHeroData();
    // The whole kind and not just the tapped row, so that turning runs on from the owned heroes
    // into the others.
    const all = [...heroes.getHerosByType(this.kind), ...heroes.getNotGetHeros(this.kind)];
    CGame.ui.showPanel('HeroInfoMainWnd', heroId, all);
  }

  private offerGift(): void {
    // The event can come while the window is hidden; then no gift is offered.
    if (this.visible) App.U.buyHeroGiftAc();
  }
}
