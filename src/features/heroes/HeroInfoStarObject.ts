// The page on which a hero rises by a star with his own fragments.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { EXCHANGE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { HeroMgr } from '#data/heroes/HeroMgr';
import { STEPS_OF_A_STAR } from '#data/heroes/stars';
import { itemInfo } from '#data/items/itemInfo';
import { getItemName } from '#data/items/names';
import { tell } from '#data/tell';
import { e } from '#types/events';
import type { UI_HeroInfoStarCom } from '#ui/bindings/HeroRes';
import { UIComponent } from '#ui/framework/UIComponent';

/**
 * Shows the stars of an owned hero and the fragments held against the cost of his next rise, and
 * sends the request for it. syncInfo works out his fragment, the common fragment and the cost, and
 * stores them for the buttons. At a click the hero and the amounts are looked up again, but the
 * cost is the one stored. Two events redraw the page for the same hero.
 */
const OWNED_OF = 20530;
const GET = 54798;
const RISE = 54795;
const ALL_STARS = 54799;
const NO_MORE_STARS = 20646;
const NOTHING_TO_RAISE = 20544;

export class HeroInfoStarObject extends UIComponent<UI_HeroInfoStarCom> {
  static {
    register('HeroInfoStarObject', this);
  }

  private heroId = 0;
  private fragment = 0;
  private common = 0;
  private needed = 0;

  override onInit(): void {
    this.captions({ btnGetFragment: GET, btnExchange: EXCHANGE, btnUpgrade: RISE, txtMaxStar: ALL_STARS });
  }

  protected override regEvent(): void {
    const { btnGetFragment, btnExchange, btnUpgrade } = this.view;
    const find = (): unknown => CGame.ui.showPanel('CommonAccessPanel', this.fragment, this.needed);
    btnGetFragment.onClick(find, this);
    btnExchange.onClick(this.exchange, this);
    btnUpgrade.onClick(this.rise, this);
    // The arrow reads heroId when the event comes, so the hero shown at that moment is redrawn.
    for (const changed of [e.e23001, e.e23002] as const)
      this.listen(changed, () => this.syncInfo(this.heroId));
  }

  syncInfo(heroId: number): void {
    this.heroId = heroId;
    const hero = App.P.getHeroData().getDataByID(heroId);
    const row = csvMgr.getDataById('Hero', heroId);
    // The stars come from the hero, the fragment and the costs from the row. If either is absent,
    // the page and the stored costs stay as they were.
    if (!hero || !row) return;
    const { view } = this;
    const isFull = hero.IsMaxStar();
    this.fragment = row.Fragment;
    this.common = Global.it().getHeroCommFragment(hero.quality);
    // The hero's star is the place in the list of costs: with 10, 20, 30 and star 1 he needs 20. A
    // place past the end falls back to Merge.
    this.needed = listCell<number>(row.StarCost)[hero.star] ?? row.Merge;
    view.comStar.StarCount.selectedIndex = hero.starBig;
    // With all stars the page is STEPS_OF_A_STAR, whatever starRank says.
    view.starBar.SubStar.selectedIndex = isFull ? STEPS_OF_A_STAR : hero.starRank;
    view.IsMaxStar.selectedIndex = isFull ? 1 : 0;
    view.ShowExchange.selectedIndex = isFull ? 0 : 1;
    // An item without info gives an empty url, and the rest is still drawn.
    view.imgFragment.url = itemInfo(this.fragment)?.row.Icon ?? '';
    const owned = LMgr.Targs(OWNED_OF, App.U.getTotalAmount(this.fragment), this.needed);
    view.txtFragment.text = `${getItemName(this.fragment)}  ${owned}`;
    view.imgLoader.url = itemInfo(this.common)?.row.Icon ?? '';
    view.txtCommFragment.text = `${getItemName(this.common)}  ${App.U.getTotalAmount(this.common)}`;
    App.U.setGObjectRedFlag(view.btnUpgrade, hero.IsCanUpgradeStar());
  }

  private rise(): void {
    const hero = App.P.getHeroData().getDataByID(this.heroId);
    if (!hero) return;
    // Asked before the amount, because a hero with all his stars may still have fragments enough
    // to pass the next test.
    if (hero.IsMaxStar()) tell(NO_MORE_STARS);
    else if (App.U.getTotalAmount(this.fragment) >= this.needed)
      HeroMgr.it().sendHeroUpgradeStar(this.heroId);
    else App.U.showItemNotEnoughTip(this.fragment);
  }

  private exchange(): void {
    const hero = App.P.getHeroData().getDataByID(this.heroId);
    if (!hero) return;
    // A lack of common fragments is told first, even for a hero with all his stars. The panel
    // opens if there is at least one and he can still rise.
    if (App.U.getTotalAmount(this.common) === 0) App.U.showItemNotEnoughTip(this.common);
    else if (hero.IsMaxStar()) tell(NOTHING_TO_RAISE);
    else CGame.ui.showPanel('HeroFragmentExchangePanel', this.heroId);
  }
}
