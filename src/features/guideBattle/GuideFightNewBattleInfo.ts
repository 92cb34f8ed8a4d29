// Over the scripted battle: who fights whom, with which heroes, and how many are left.
import { App } from '#core/hub/App';
import { TAGGED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import type { Armature } from '#core/movie/Armature';
import { register } from '#core/registry';
import { getPlayerHeadUrl } from '#data/items/names';
import type { TextView } from '#kit/index';
import type { BattleArm, PVPMailReport, PVPMailReportInfo } from '#protocol/index';
import { ARMDef } from '#types/ARMDef';
import type { UI_FightInfoTitle } from '#ui/bindings/FightNewRes';
import { lightUp } from '#ui/common/effects/lightUp';
import { CHeroItemIcon } from '#ui/common/icons/CHeroItemIcon';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { type ArmyRow, armyTypeOf, type Script } from './script';

const STRENGTH = 20924;
const GLOW = 1.8;

/**
 * Base HP times number, added up over the rows. A row of 30 soldiers with 10 HP adds 300; a row
 * whose id has no known army type adds nothing.
 */
const strengthOf = (rows: readonly ArmyRow[]): number =>
  rows.reduce((sum, [id = 0, count = 0]) => {
    const isKnown = armyTypeOf(id) >= 0;
    return isKnown ? sum + App.U.getArmyBaseHp(id) * count : sum;
  }, 0);

/** Who leads each side, and with which troops it began. */
interface Report extends Pick<PVPMailReport, 'AttInfo' | 'DefInfo'> {
  AttRow?: readonly BattleArm[];
  DefRow?: readonly BattleArm[];
}

const pairOf = ({ CId, Num }: BattleArm): ArmyRow => [CId, Num];

/**
 * The script or a report sets names, heads and the full length of both bars. After that setFight()
 * alone moves the bars, so begin() has to come first.
 */
export class GuideFightNewBattleInfo extends UIComponent<UI_FightInfoTitle> {
  static {
    register('GuideFightNewBattleInfo', this);
  }

  private heads!: readonly [left: ComPlayerHeadIcon, right: ComPlayerHeadIcon];
  private heroes!: { readonly left: readonly CHeroItemIcon[]; readonly right: readonly CHeroItemIcon[] };
  private glow: Armature | null = null;

  override onInit(): void {
    const { leftPlayerIcon, rightPlayerIcon, leftHero1, leftHero2, rightHero1, rightHero2 } = this.view;
    this.heads = [
      this.own(ComPlayerHeadIcon.on(leftPlayerIcon)),
      this.own(ComPlayerHeadIcon.on(rightPlayerIcon)),
    ];
    this.heroes = {
      left: [leftHero1, leftHero2].map((icon) => this.own(CHeroItemIcon.on(icon))),
      right: [rightHero1, rightHero2].map((icon) => this.own(CHeroItemIcon.on(icon))),
    };
  }

  /**
   * Called twice for a scripted battle. The first call fills the bars. The second, with heroes,
   * must leave them as they are, because the fight has already cost strength, so it returns before
   * begin().
   */
  setGuideBattleInfo({ armInfo, heroInfo }: Script, withHeroes = false): void {
    const { view } = this;
    this.heads[0].setIcon(`head_${armInfo.atkIcon}`);
    this.heads[1].setIcon(`head_${armInfo.defIcon}`);
    view.txtSelfName.text = LMgr.byNumber(armInfo.atkName);
    view.txtEnemyName.text = LMgr.byNumber(armInfo.defName);
    if (withHeroes) {
      // The controller's page is the number of heroes. There are two icons on the left, and a
      // third hero in the script would find no icon and be passed over.
      view.LeftHero.selectedIndex = heroInfo.heroCfgID.length;
      for (const [i, hero] of heroInfo.heroCfgID.entries())
        this.heroes.left[i]?.setData(hero, false, heroInfo.heroLevel, heroInfo.heroStar);
      return;
    }
    this.begin(strengthOf(armInfo.atkRow), strengthOf(armInfo.defRow));
  }

  /** In place of a script: a battle that was fought. */
  setRoleInfo({ AttInfo, DefInfo, AttRow = [], DefRow = [] }: Report): void {
    const { LeftHero, RightHero, txtSelfName, txtEnemyName } = this.view;
    // Just the first entry of each side is shown, and the page of heroes follows from what
    // showSide() returns. Missing rows count as no troops.
    LeftHero.selectedIndex = this.showSide(AttInfo?.[0], txtSelfName, this.heads[0], this.heroes.left);
    RightHero.selectedIndex = this.showSide(DefInfo?.[0], txtEnemyName, this.heads[1], this.heroes.right);
    this.begin(strengthOf(AttRow.map(pairOf)), strengthOf(DefRow.map(pairOf)));
  }

  /** The number of heroes. */
  private showSide(
    side: PVPMailReportInfo | undefined,
    name: TextView,
    head: ComPlayerHeadIcon,
    icons: readonly CHeroItemIcon[],
  ): number {
    // Without a leader the name and head stay as they were, and the side shows no heroes.
    if (!side) return 0;
    const { Head, Name, Code } = side.Base;
    // Name may be a key of the language tables; where no text is found for it, it is shown as it
    // stands.
    const known = LMgr.TC(Name) || Name;
    head.setIcon(getPlayerHeadUrl(Head));
    name.text = Code ? LMgr.Targs(TAGGED, Code, known) : known;
    // Cut to the number of icons first, then freed of empty places. With two icons, the ids 0, 7,
    // 9 leave just 7, which moves up to the first icon; 9 isn't taken in its stead.
    const heroes = (side.Hero ?? []).slice(0, icons.length).filter(({ Id }) => Id > 0);
    for (const [i, { Id, Lv, Star }] of heroes.entries()) icons[i]?.setData(Id, false, Lv, Star);
    return heroes.length;
  }

  showTitle(title: string): void {
    this.view.ShowTitle.isOn = title !== '';
    this.view.txtTitle.text = title;
  }

  /** Both sides are at their full strength. */
  private begin(left: number, right: number): void {
    // At least 1, so that a side without troops doesn't get a bar of no length.
    this.view.barLeftHP.max = Math.max(1, left);
    this.view.barRightHP.max = Math.max(1, right);
    this.setFight(left, right);
  }

  /**
   * The window calls this on every tick of the battle, so a bar and its text are touched only when
   * the number has changed.
   */
  setFight(left: number, right: number): void {
    const { view } = this;
    if (view.barLeftHP.value !== left) {
      view.barLeftHP.value = left;
      view.txtSelfForce.text = LMgr.Targs(STRENGTH, left);
    }
    if (view.barRightHP.value !== right) {
      view.barRightHP.value = right;
      view.txtEnemyForce.text = LMgr.Targs(STRENGTH, right);
    }
  }

  /**
   * One glow at a time for both sides together. A hero who has no icon here leaves the present
   * glow alone, since the old one is cleared only after the icon has been found.
   */
  playHeroSkillEffect(isLeft: boolean, heroId: number): void {
    const icons = isLeft ? this.heroes.left : this.heroes.right;
    const icon = icons.find(({ heroConfigID }) => heroConfigID === heroId)?.view;
    if (!icon) return;
    this.clearHeroSkillEffect();
    this.glow = lightUp(icon, ARMDef.HERO_SKILL_RUN);
    this.glow.setScale(GLOW);
  }

  /**
   * May be called when nothing glows, and again after that, because the reference is dropped with
   * the effect.
   */
  clearHeroSkillEffect(): void {
    this.glow?.destroy();
    this.glow = null;
  }

  protected override onDestroyChildren(): void {
    this.clearHeroSkillEffect();
  }
}
