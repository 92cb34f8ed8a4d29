// Raises a hero or a skill by many levels at once: the player chooses the level, the window the items.
import { App } from '#core/hub/App';
import { CANCEL, OK } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { Net } from '#core/net/Net';
import { register } from '#core/registry';
import { HeroMgr } from '#data/heroes/HeroMgr';
import { getItemName } from '#data/items/names';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { type UI_HeroItemUseLine, UI_HeroUpgradeLevelPanel } from '#ui/bindings/HeroRes';
import { CommonGroupSlider, SliderTitle } from '#ui/common/controls/CommonGroupSlider';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { countsOf } from './experience';
import { allItems, heroAsLearner, itemsFor, type Learner, reachable, skillAsLearner } from './spending';

const USED = 54818;
const REACHES = 20903;
const RAISE_HERO = 20531;
const RAISE_SKILL = 20532;

/** What it's opened for. */
const enum Raises {
  Hero = 1,
  Skill = 2,
}

export class HeroExpItemUseLine extends UIComponent<UI_HeroItemUseLine> {
  static {
    register('HeroExpItemUseLine', this);
  }

  private icon!: CItemIcon;

  override onInit(): void {
    this.icon = this.own(CItemIcon.on(this.view.itemIcon));
  }

  setData(itemId: number, amount: number): void {
    this.icon.setConfigData(itemId, amount);
    this.view.txtName.text = getItemName(itemId);
    this.view.txtAmount.text = `x${amount}`;
  }
}

export class HeroUpgradeLevelPanel extends UIWindow<UI_HeroUpgradeLevelPanel> {
  static {
    this.register(UI_HeroUpgradeLevelPanel, { title: 20583, closedBy: ['btnCancel', 'bgMask'] });
  }

  private raises = Raises.Hero;
  private heroId = 0;
  private slot = 0;
  private slider!: CommonGroupSlider;
  private chosen: readonly ItemPair[] = [];
  /** The player hasn't moved the slider from where it stood: a hero gets all that he can use. */
  private isUntouched = true;
  /** Answers to items that were used one by one may still come before. */
  private isSent = false;
  private showChosen!: ShowRows<ItemPair>;

  override onInit(raises: Raises, heroId: number, slot = 0): void {
    this.raises = raises;
    this.heroId = heroId;
    this.slot = slot;
    const { barLevel, lstItems } = this.view;
    this.slider = this.own(CommonGroupSlider.on(barLevel));
    this.slider.isWideTitle = true;
    this.slider.titleType = SliderTitle.ValueAndMax;
    this.slider.setChangeFunction(() => {
      this.isUntouched = false;
      this.choose();
    }, this);
    this.captions({ btnOK: OK, btnCancel: CANCEL, desStr: USED });
    this.showChosen = this.rowsOf(lstItems, HeroExpItemUseLine, (line, item) => line.setData(...item));
  }

  protected override regEvent(): void {
    const { btnOK } = this.view;
    btnOK.onClick(this.send, this);
    for (const done of [e.e31012, e.e31013] as const) this.listen(done, this.onRaised);
    for (const changed of [e.e23001, e.e23002] as const) this.listen(changed, this.choose);
    // A refusal, or no answer at all, gives the button back.
    this.listen(e.e99999, this.syncButton);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.showRange();
  }

  private onRaised(): void {
    if (this.isSent) this.hiddenSelf();
    else this.showRange();
  }

  private showRange(): void {
    const { learner } = this;
    if (!learner) return;
    const best = reachable(learner);
    const most = this.raises === Raises.Hero ? learner.cap : best;
    this.slider.setRange(learner.level, most, best);
    this.isUntouched = true;
    this.view.txtExDesc.text = LMgr.Targs(REACHES, best);
    this.view.txtInfo.text = LMgr.Targs(
      this.raises === Raises.Hero ? RAISE_HERO : RAISE_SKILL,
      learner.name,
      learner.level,
    );
    this.view.UpgradeModel.selectedIndex = most > learner.level ? 1 : 0;
    this.choose();
  }

  private get learner(): Learner | null {
    const hero = App.P.getHeroData().getDataByID(this.heroId);
    const skill = hero?.lstSkills[this.slot];
    if (!hero) return null;
    if (this.raises === Raises.Hero) return heroAsLearner(hero);
    return skill?.cfgID ? skillAsLearner(hero, skill) : null;
  }

  private choose(): void {
    const { learner } = this;
    if (!learner) return;
    this.chosen = this.takesAll(learner) ? allItems(learner) : itemsFor(learner, this.slider.value);
    this.showChosen(this.chosen);
    this.syncButton();
  }

  /** A hero whom all items together don't bring to the top gets them all. */
  private takesAll(learner: Learner): boolean {
    const best = reachable(learner);
    return (
      this.raises === Raises.Hero && this.isUntouched && best < learner.cap && this.slider.value === best
    );
  }

  private syncButton(): void {
    const isUnderWay = Net.isAsked(this.raises === Raises.Hero ? 'C2S_HeroLevel' : 'C2S_SkillLevel');
    this.view.btnOK.enabled = this.chosen.length > 0 && !isUnderWay;
  }

  private send(): void {
    const { learner, heroId, slot, chosen } = this;
    if (!learner || chosen.length === 0) return;
    const counts = countsOf(learner.items, chosen);
    if (this.raises === Raises.Hero) HeroMgr.it().raiseHero(heroId, counts);
    else HeroMgr.it().raiseSkill(heroId, slot, counts);
    this.isSent = true;
    this.syncButton();
  }
}
