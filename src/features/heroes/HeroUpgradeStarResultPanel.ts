// A hero has risen by a star: before and after.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { HERO_ATTRIBUTES, OK } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { attributesOfShown } from '#data/heroes/bonus';
import type { HeroInfoData } from '#data/heroes/HeroInfoData';
import { starsOf, stepsOf } from '#data/heroes/stars';
import { SysMsgId } from '#protocol/index';
import { type UI_HeroUpgradeAttribLine, UI_HeroUpgradeStarPanel } from '#ui/bindings/HeroRes';
import { CHeroIcon } from '#ui/common/icons/CHeroIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { tellAlliance } from './tellAlliance';

const SHARE = 54819;
const RISEN = 20540;
/** "2 stars, 3rd step", and "2 stars". */
const STAR_AND_STEP = 20535;
const STAR = 20536;
const POWER = 20537;
const HERO_CAP = 20538;
const SKILL_CAP = 20539;

/**
 * Both arguments and results go through one running count: starsOf gives its whole stars, stepsOf
 * what is left over. With no step left over the shorter text is used, so "3rd step" is not
 * replaced by a "0th".
 */
const nameOf = (steps: number): string =>
  stepsOf(steps)
    ? LMgr.Targs(STAR_AND_STEP, starsOf(steps), stepsOf(steps))
    : LMgr.Targs(STAR, starsOf(steps));

/**
 * One row of the panel: a name, the old number and the new one. The panel fills six of these, for
 * three attributes, the power and two level caps.
 */
export class HeroUpgradeAttribLine extends UIComponent<UI_HeroUpgradeAttribLine> {
  static {
    register('HeroUpgradeAttribLine', this);
  }

  setInfo(name: string, before: number, after: number, isPower = false): void {
    const { txtAttrib, txtPrev, txtCur, IsFight } = this.view;
    // Page 1 is for the power row; the other rows leave isPower at its default and get page 0.
    IsFight.selectedIndex = isPower ? 1 : 0;
    txtAttrib.text = name;
    txtPrev.text = before;
    txtCur.text = after;
  }
}

/**
 * onInit keeps the three values and sets up both icons, onShowDone writes the texts and numbers,
 * and then the movie's hooks bring in the new state bit by bit. The right side therefore starts
 * partly on the old state on purpose.
 */
export class HeroUpgradeStarResultPanel extends UIWindow<UI_HeroUpgradeStarPanel> {
  static {
    this.register(UI_HeroUpgradeStarPanel, { name: 'HeroUpgradeStarResultPanel', closedBy: ['btnOK'] });
  }

  /**
   * Here before and after count steps, not whole stars. Pass them through starsOf or stepsOf
   * wherever one of the two is meant.
   */
  private heroId = 0;
  private before = 0;
  private after = 0;
  private icon!: CHeroIcon;
  /**
   * Null until the movie reaches its first hook, so closing the window early leaves nothing to
   * destroy.
   */
  private light: Armature | null = null;

  override onInit(heroId: number, before: number, after: number): void {
    this.heroId = heroId;
    this.before = before;
    this.after = after;
    const { view } = this;
    this.captions({ btnOK: OK, btnShare: SHARE });
    // The old icon stays a local, since nothing touches it after onInit; the new one is a field
    // because showStar plays its last star later.
    const last = this.own(CHeroIcon.on(view.iconPrev));
    this.icon = this.own(CHeroIcon.on(view.iconCur));
    // The icons take the full step count as star, not the result of starsOf.
    last.setData(heroId, { checkOwn: false, star: before });
    this.icon.setData(heroId, { checkOwn: false, star: after });
    last.isShowLevel = this.icon.isShowLevel = false;
    // A tap would open the hero, and hide what the player has just won.
    last.touchEnabled = this.icon.touchEnabled = false;
  }

  protected override regEvent(): void {
    this.view.btnShare.onClick(this.share, this);
  }

  /**
   * Without data for the hero the comparison rows are skipped, but the names, the title and the
   * movie still come.
   */
  protected override onShowDone(): void {
    super.onShowDone();
    const { view, before, after } = this;
    const hero = App.P.getHeroData().getDataByID(this.heroId);
    // Both bars start on the old step, the current one too. showStep moves it on later and tells a
    // new step by comparing with the page set here.
    for (const bar of [view.comPrevRank, view.comCurRank]) bar.SubStar.selectedIndex = stepsOf(before);
    view.txtPrevStar.text = nameOf(before);
    view.txtCurStar.text = nameOf(after);
    view.txtTitle.text = LMgr.Targs(RISEN, nameOf(after));
    if (hero) this.compare(hero);
    this.celebrate();
  }

  private compare(hero: HeroInfoData): void {
    const { view, before, after } = this;
    const row = csvMgr.getDataById('Hero', this.heroId);
    if (!row) return;
    // Both sets use the same row and the hero's present level, so the difference comes from the
    // star alone. Values are rounded down here, before they are shown or summed.
    const [old, now] = [before, after].map((star) =>
      attributesOfShown(row, star, hero.level).map(Math.floor),
    );
    const line = (lineView: UI_HeroUpgradeAttribLine, ...info: [string, number, number, boolean?]): void =>
      this.own(HeroUpgradeAttribLine.on(lineView)).setInfo(...info);
    for (const [i, attribute] of [view.attInfo1, view.attInfo2, view.attInfo3].entries())
      line(attribute, LMgr.TN(HERO_ATTRIBUTES[i]), old?.[i] ?? 0, now?.[i] ?? 0);
    // The power is the sum of the floored attributes on top of the skill power. With attributes
    // 100, 80 and 60 and a skill power of 500 it is 740. The skill power is the same on both
    // sides, so it does not add to the difference.
    const power = (attributes: readonly number[] = []): number =>
      attributes.reduce((sum, value) => sum + value, hero.getAllSkillPower());
    line(view.attFight, LMgr.TN(POWER), power(old), power(now), true);
    // The caps are asked for by whole stars, so a rise within one star asks twice with the same
    // number.
    const caps = (capOf: (stars: number) => unknown): [number, number] => [
      Number(capOf(starsOf(before))),
      Number(capOf(starsOf(after))),
    ];
    line(view.attHeroLevel, LMgr.TN(HERO_CAP), ...caps(Global.it().getHeroMaxLevelByStar));
    line(view.attSkillLevel, LMgr.TN(SKILL_CAP), ...caps(Global.it().getHeroSkillMaxLevelByStar));
  }

  /** Its movie says when: first the fireworks, then the new step, at last the whole new star. */
  private celebrate(): void {
    // The hooks are in place before play, so that none of the labels can pass without its handler.
    const { movAutoRun } = this.view;
    movAutoRun.setHook('playCaiDai', this.lightUp, this);
    movAutoRun.setHook('playJinDu', this.showStep, this);
    movAutoRun.setHook('playStar', this.showStar, this);
    movAutoRun.play();
  }

  private lightUp(): void {
    // Should the label be reached again, the earlier effect goes first; otherwise it would stay on
    // the stage with no reference left to destroy it.
    this.light?.destroy();
    this.light = Armature.create(this.view.loadArmature.displayObject, 'shengli', 'shengli', 0, 0, 1);
  }

  private showStep(): void {
    const { comCurRank: bar } = this.view;
    const step = stepsOf(this.after);
    // Compared before the next line overwrites the page. From page 1 to step 2 this is true and
    // star_2 plays, at index 1; from page 3 to step 0 the bar just changes its page.
    const isNew = step > bar.SubStar.selectedIndex;
    bar.SubStar.selectedIndex = step;
    if (isNew) [bar.star_1, bar.star_2, bar.star_3, bar.star_4][step - 1]?.play();
  }

  private showStar(): void {
    // A rise by a step alone leaves the star count equal, and the icon then plays nothing.
    if (starsOf(this.after) > starsOf(this.before)) this.icon.playLastStarAc();
  }

  private share(): void {
    // The order is hero, step, stars, the reverse of the text in nameOf, which takes the stars
    // first.
    tellAlliance(SysMsgId.GangHStar, [this.heroId, stepsOf(this.after), starsOf(this.after)]);
    this.hiddenSelf();
  }

  protected override onDestroyChildren(): void {
    // The light was created directly and not through own, so the panel has to destroy it itself.
    this.light?.destroy();
  }
}
