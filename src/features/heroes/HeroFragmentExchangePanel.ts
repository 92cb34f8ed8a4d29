// Common fragments become the hero's own: as many as the next step or the next star lacks, or any number.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { EXCHANGE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { HeroMgr } from '#data/heroes/HeroMgr';
import { STEPS_OF_A_STAR } from '#data/heroes/stars';
import type { Button } from '#kit/index';
import { e } from '#types/events';
import { UI_HeroFragmentExchangePanel } from '#ui/bindings/HeroRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { UIWindow } from '#ui/framework/UIWindow';

const AND_RISE = 54789;
const MAX = 54788;
const HOW_MANY = 51220;
const NEXT_STEP = 20541;
const NEXT_STAR = 20542;
const TEN = 10;

export class HeroFragmentExchangePanel extends UIWindow<UI_HeroFragmentExchangePanel> {
  static {
    this.register(UI_HeroFragmentExchangePanel, { title: 20577, closedBy: ['bgMask'] });
  }

  private heroId = 0;
  private common = 0;
  private fragment = 0;
  private owned = 0;
  private amount = 1;
  /** What the next step and the next star lack. */
  private lacks = { step: 0, star: 0 };
  /** The hero rises as soon as the fragments have come. */
  private thenRises = false;
  private given!: CItemIcon;
  private taken!: CItemIcon;

  override onInit(heroId: number): void {
    this.heroId = heroId;
    const { view } = this;
    this.captions({ btnExchange: EXCHANGE, btnUpgrade: AND_RISE, btnAddMax: MAX, desStr: HOW_MANY });
    view.btnAddTen.title = `+${TEN}`;
    this.given = this.own(CItemIcon.on(view.itemFragment));
    this.taken = this.own(CItemIcon.on(view.itemExchange));
    for (const icon of [this.given, this.taken]) icon.isShowName = icon.isShowNum = true;
    this.count();
    this.choose(1);
  }

  protected override regEvent(): void {
    const { view } = this;
    view.btnAdd.onClick(() => this.choose(this.amount + 1), this);
    view.btnAddTen.onClick(() => this.choose(this.amount + TEN), this);
    view.btnAddMax.onClick(() => this.choose(this.owned), this);
    view.btnDel.onClick(() => this.choose(Math.max(1, this.amount - 1)), this);
    view.btnCheckRank.onClick(() => this.fill(view.btnCheckRank, view.btnCheckStar, this.lacks.step), this);
    view.btnCheckStar.onClick(() => this.fill(view.btnCheckStar, view.btnCheckRank, this.lacks.star), this);
    view.btnExchange.onClick(() => this.exchange(false), this);
    view.btnUpgrade.onClick(() => this.exchange(true), this);
    this.listen(e.e31015, this.onExchanged);
    this.listenToGoods(this.recount);
  }

  private count(): void {
    const hero = App.P.getHeroData().getDataByID(this.heroId);
    const row = csvMgr.getDataById('Hero', this.heroId);
    if (!hero || !row) return;
    const { view } = this;
    this.common = Global.it().getHeroCommFragment(hero.quality);
    this.fragment = row.Fragment;
    this.owned = App.U.getTotalAmount(this.common);
    const costs = listCell<number>(row.StarCost);
    const ofStar = costs
      .slice(hero.star, hero.starBig * STEPS_OF_A_STAR)
      .reduce((sum, cost) => sum + cost, 0);
    const has = App.U.getTotalAmount(this.fragment);
    this.lacks = { step: (costs[hero.star] ?? 0) - has, star: ofStar - has };
    const { step, star } = this.lacks;
    view.txtCheckRank.text = LMgr.Targs(NEXT_STEP, Math.max(0, step));
    view.txtCheckStar.text = LMgr.Targs(NEXT_STAR, Math.max(0, star));
    view.UpgradeType.selectedIndex = step > 0 ? 2 : star > 0 ? 1 : 0;
  }

  /** What the player has chosen stays, as far as he still owns it; a ticked box goes on filling up. */
  private recount(): void {
    this.count();
    const { btnCheckRank, btnCheckStar } = this.view;
    const { step, star } = this.lacks;
    const filled = btnCheckRank.selected ? step : btnCheckStar.selected ? star : this.amount;
    this.choose(Math.max(1, filled));
  }

  private choose(amount: number): void {
    const { btnAdd, btnAddTen, btnAddMax, btnDel, txtValue } = this.view;
    this.amount = Math.min(amount, this.owned);
    btnAdd.grayed = btnAddTen.grayed = btnAddMax.grayed = this.amount === this.owned;
    btnDel.grayed = this.amount <= 1;
    txtValue.text = this.amount;
    this.given.setConfigData(this.common, this.amount);
    this.given.setAmount(`${CMath.numToString(this.amount)}/${CMath.numToString(this.owned)}`);
    this.taken.setConfigData(this.fragment, this.amount);
  }

  /** One of the two boxes can be ticked. */
  private fill(box: Button, other: Button, lacks: number): void {
    other.selected = false;
    this.view.ExchangeModel.selectedIndex = box.selected ? 1 : 0;
    if (box.selected) this.choose(Math.max(1, lacks));
  }

  private exchange(thenRises: boolean): void {
    if (this.amount <= 0) return;
    this.thenRises = thenRises;
    HeroMgr.it().sendFragmentExchange(this.heroId, this.amount);
  }

  private onExchanged(): void {
    if (this.thenRises) HeroMgr.it().sendHeroUpgradeStar(this.heroId);
    this.hiddenSelf();
  }
}
