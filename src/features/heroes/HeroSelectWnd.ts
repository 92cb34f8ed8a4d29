// Chooses the hero for whom a pub should look.
import { App } from '#core/hub/App';
import { OK } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { HeroMgr } from '#data/heroes/HeroMgr';
import { Pub } from '#protocol/index';
import { e } from '#types/events';
import { UI_HeroSelectWnd } from '#ui/bindings/HeroRes';
import { TabButton } from '#ui/common/controls/TabButton';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { HeroMainListCell, type HeroRows, rowsOf } from './HeroMainListCell';
import { HERO_KINDS } from './heroKinds';
import { wantedIn } from './pubButtons';

export class HeroSelectWnd extends UIWindow<UI_HeroSelectWnd> {
  static {
    this.register(UI_HeroSelectWnd, { title: 20601, coversMap: true });
  }

  private pub = Pub.Normal;
  private selected = 0;
  private showRows!: ShowRows<HeroRows[number]>;
  private readonly cells = new Set<HeroMainListCell>();

  override onInit(pub: Pub): void {
    this.pub = pub;
    this.selected = wantedIn(pub);
    const { btnPage1, btnPage2, btnPage3, btnPage4, btnOK, lstHero } = this.view;
    for (const [page, tab] of [btnPage1, btnPage2, btnPage3, btnPage4].entries())
      this.own(TabButton.on(tab)).setTabName(LMgr.TN(HERO_KINDS[page]), false);
    btnOK.title = LMgr.TN(OK);
    lstHero.setVirtual();
    this.showRows = this.rowsOf(lstHero, HeroMainListCell, (cell, row, index) => {
      this.cells.add(cell);
      cell.setData(index, row, true);
      cell.changeSelectID(this.selected);
    });
  }

  protected override regEvent(): void {
    this.view.PageIndex.onChange(this.refresh, this);
    this.view.btnOK.onClick(() => HeroMgr.it().sendHeroLook(this.pub, this.selected), this);
    this.listen(e.e31006, this.select);
    this.listen(e.e31001, this.hiddenSelf);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.refresh();
  }

  private refresh(): void {
    const { lstHero, PageIndex, btnOK } = this.view;
    const heroes = App.P.getHeroData();
    const kind = PageIndex.selectedIndex;
    this.showRows(
      rowsOf(heroes.getSelectHerosByType(this.pub, kind), heroes.getSelectNoGetHeroByType(this.pub, kind)),
    );
    lstHero.scrollToRow(0);
    btnOK.enabled = this.selected > 0;
  }

  private select(hero: number, picks: boolean): void {
    if (!picks) return;
    this.selected = hero;
    this.view.btnOK.enabled = hero > 0;
    for (const cell of this.cells) cell.changeSelectID(hero);
  }
}
