// What lies over a battle: both sides with their health, the time, heroes' skills, and the buttons that hurry it.
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { FunOpen } from '#data/progress/FunOpen';
import type { BattleHero, BattleInfoEx } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { BattleEvent, e } from '#types/events';
import { FunOpenType } from '#types/features';
import { UI_FightPVEWnd } from '#ui/bindings/FightPVERes';
import { UIWindow } from '#ui/framework/UIWindow';
import { BattleMgr } from '../BattleMgr';
import { Consts } from '../field/Consts';
import { Side } from '../field/FormationDefine';
import { HeroSkills } from './HeroSkills';
import { SkillClock } from './SkillClock';
import { Subtitles } from './Subtitles';
import { enemyCorner, ownCorner, SideView } from './sides';

const SKIP = 'battle.skip';
const CHEER_HEIGHT = 150;

/**
 * onInit builds both sides, the clock, the skills and the subtitles; from then on battle events
 * drive them. The window holds the display, while speed, stopping and skipping are asked of
 * BattleMgr.
 */
export class FightPVEWnd extends UIWindow<UI_FightPVEWnd> {
  static {
    this.register(UI_FightPVEWnd, { is: ['overBattles'] });
  }

  private mine!: SideView;
  private enemy!: SideView;
  private subtitles!: Subtitles;
  /**
   * Kept for welcomeHero, which changes its Info.Hero.
   */
  private attacker: BattleInfoEx | null = null;
  /**
   * An arena challenge keeps this clock without heroes; other kinds replace it in onInit.
   */
  private clock = new SkillClock();
  private skills!: HeroSkills;
  /**
   * Set by skip and never taken back: from then on the speed can't be changed and skipping isn't
   * offered again.
   */
  private isSkipping = false;
  private hasHelp = false;

  override onInit(
    attacker: BattleInfoEx,
    defender: BattleInfoEx,
    kind = 0,
    chapter: number | null = null,
  ): void {
    const { view } = this;
    this.attacker = attacker;
    this.mine = new SideView(ownCorner(view));
    this.enemy = new SideView(enemyCorner(view));
    // Owned parts go with the window.
    for (const part of [...this.mine.parts, ...this.enemy.parts]) this.own(part);
    this.mine.showPlayer(attacker);
    // The enemy in an arena challenge is shown as a player; elsewhere the corner shows troops.
    if (kind === Kind.TYPE_25_Arena_Challenge) this.enemy.showPlayer(defender);
    else this.enemy.showTroops(defender);
    this.mine.showHeroes(attacker.Info.Hero);
    this.enemy.showHeroes(defender.Info.Hero);
    // Contests are decided by troops alone.
    if (kind !== Kind.TYPE_25_Arena_Challenge)
      this.clock = new SkillClock(attacker.Info.Hero, defender.Info.Hero);
    view.Speed.selectedIndex = BattleMgr.it().getMulSpeed() === 1 ? 0 : 1;
    // The constant is in milliseconds and the text takes seconds, as onSecond later passes them.
    view.txtCD.text = CGame.time.formatSec(Consts.BATTLE_COUNTDOWN / 1000, true);
    view.BtnJump.title = LMgr.TN(SKIP);
    // Must come after the clock has been chosen, as HeroSkills keeps the one it gets. The heroes
    // are passed as a function because welcomeHero puts a new array into Info.Hero, which a stored
    // array would miss.
    this.skills = this.own(new HeroSkills(view, this.clock, () => attacker.Info.Hero ?? []));
    this.subtitles = new Subtitles(view, kind, chapter);
    // Both sides are filled once by hand, since UPDATE_HP only comes when health changes.
    this.showHealth(Side.Down);
    this.showHealth(Side.Up);
  }

  override get outlivesLine(): boolean {
    return BattleMgr.it().outlivesLine;
  }

  protected override regEvent(): void {
    const { view } = this;
    this.listen(BattleEvent.UPDATE_HP, this.showHealth);
    this.listen(BattleEvent.UPDATE_TIME, this.onSecond);
    this.listen(BattleEvent.CHECK_JUMP, this.offerSkipping);
    this.listen(BattleEvent.MAP_BATTLE_END, this.onEnd);
    this.listen(BattleEvent.CHAT_FOCUS_OUT, () => this.subtitles.closeInput());
    this.listen(e.e97777, () => this.subtitles.update());
    this.listen(e.e24005, (text, flag) => this.subtitles.hear(text, flag));
    this.listen(e.e21021, this.welcomeHero);
    view.BtnSpeed.onClick(() => this.setSpeed(2), this);
    view.BtnSpeedTwo.onClick(() => this.setSpeed(1), this);
    view.BtnJump.onClick(this.skip, this);
  }

  // ---- health and time ---------------------------------------------------------------------------------------------

  private showHealth(side: Side): void {
    const view = side === Side.Up ? this.enemy : this.mine;
    // There may be no map layer yet, in which case the side is given undefined.
    view.showHealth(BattleMgr.it().getMapLayer()?.field.formation(side));
  }

  private onSecond(left: number): void {
    this.view.txtCD.text = CGame.time.formatSec(left, true);
    // The clock moves only with this event, so skills follow the battle's time and not the real
    // one.
    this.clock.tick();
  }

  // ---- speed -------------------------------------------------------------------------------------------------------

  private setSpeed(speed: 1 | 2): void {
    if (this.isSkipping || !FunOpen.it().IsFunOpen(FunOpenType.TYPE_1013, true)) return;
    // Page 0 belongs to speed 1 and page 1 to speed 2, as in onInit.
    this.view.Speed.selectedIndex = speed - 1;
    BattleMgr.it().setMulSpeed(speed);
  }

  /**
   * The button stays on its former page while the feature is closed or once the player has
   * skipped.
   */
  private offerSkipping(): void {
    if (!this.isSkipping && FunOpen.it().IsFunOpen(FunOpenType.TYPE_1014))
      this.view.ShowJump.selectedIndex = 1;
  }

  private skip(): void {
    if (!FunOpen.it().IsFunOpen(FunOpenType.TYPE_1014, true)) return;
    this.isSkipping = true;
    this.view.ShowJump.selectedIndex = 0;
    BattleMgr.it().setJumpModel(true);
  }

  /** In the battle that unlocks the first hero he comes with the help. */
  private welcomeHero(): void {
    const [CId = 0, Lv = 1, Star = 0, skill = 0] = Global.it().getHeroUnlockChapterHeroInfo();
    // The event may come more than once, but the help joins only the first time. A CId of 0 or
    // less means that no such hero is set.
    if (this.hasHelp || !this.attacker || CId <= 0) return;
    this.hasHelp = true;
    const hero: BattleHero = { CId, Lv, Star, Skills: [skill] };
    const { Info } = this.attacker;
    // The help takes the first place: [A, B] becomes [help, B], and no heroes at all become
    // [help].
    Info.Hero = [hero, ...(Info.Hero ?? []).slice(1)];
    this.mine.showHeroes(Info.Hero);
    this.showHealth(Side.Down);
    // Comes after Info.Hero has changed, because HeroSkills looks for this very object among the
    // heroes to find its button.
    this.skills.welcome(hero);
  }

  protected override onDestroyChildren(): void {
    this.subtitles.destroy();
  }

  // ---- the end -----------------------------------------------------------------------------------------------------

  private onEnd(isWon: boolean): void {
    const { view } = this;
    // Stopped on defeat as well, so no film or ring goes on after the battle.
    this.skills.stop();
    if (!isWon) return;
    const [x, y] = [view.width / 2, view.height / 2 - CHEER_HEIGHT];
    const cheer = Armature.create(view.displayListContainer, 'jikui', 'jikui', x, y, 1, 1, true);
    // The movie removes itself when it has played.
    cheer.setCompleteCallBack(() => cheer.destroy(), this);
  }
}
