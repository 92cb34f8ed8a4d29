// Heroes' skills in a battle: a film shows who uses which, and when it has ended the skill works.
import { csvMgr } from '#core/tables/csvMgr';
import { getItemName } from '#data/items/names';
import { type BattleHero, HeroQuality } from '#protocol/index';
import { ConstUI } from '#types/ConstUI';
import { e } from '#types/events';
import type { UI_FightPVEWnd } from '#ui/bindings/FightPVERes';
import { CHeroSkillIcon } from '#ui/common/icons/CHeroSkillIcon';
import { Owner } from '#ui/framework/Owner';
import { BattleMgr } from '../BattleMgr';
import { Side } from '../field/FormationDefine';
import { QTEContainer } from './QTEContainer';
import { battleBuff, type SkillClock } from './SkillClock';

/** Pages of `ShowSkill`. */
const enum Film {
  /**
   * The numbers are also the keys of films and the values of ShowSkill.selectedIndex, so they must
   * match its pages.
   */
  None = 0,
  Own = 1,
  Enemy = 2,
  /** The player has hit the moment. */
  Hit = 3,
}

/** Pages of a skill's button. */
const enum Status {
  Waiting = 1,
  Done = 2,
}

/**
 * A skill starts from the clock through check, or from a button through callOut. Both lead to
 * show, which plays a film, and the end of that film calls work, which adds the buff and lets the
 * battle go on. At most one film of each kind runs at a time, recorded in running.
 */
export class HeroSkills extends Owner(Object) {
  private readonly films;
  private readonly buttons;
  /**
   * The rings while they are open. As long as it isn't null, no other skill can be called out and
   * work keeps the battle stopped.
   */
  private moment: QTEContainer | null = null;
  /** What the films that run will do at their end. */
  private readonly running = new Map<Film, () => void>();

  constructor(
    private readonly view: UI_FightPVEWnd,
    private readonly clock: SkillClock,
    /** The player's; help may change them. */
    private readonly heroes: () => readonly BattleHero[],
  ) {
    super();
    const sign = (icon: UI_FightPVEWnd['iconSkill']) => this.own(CHeroSkillIcon.on(icon));
    this.films = {
      [Film.Own]: {
        film: view.showSkill,
        portrait: view.heroLoader,
        title: view.skillNameLoader,
        words: view.txtSkill,
        sign: sign(view.iconSkill),
      },
      [Film.Enemy]: {
        film: view.showEnemySkill,
        portrait: view.heroLoaderEnemy,
        title: view.skillNameLoaderEnemy,
        words: view.txtSkillEnemy,
        sign: sign(view.iconSkillEnemy),
      },
      [Film.Hit]: {
        film: view.showSkillQTE,
        portrait: view.heroLoaderQTE,
        title: view.skillNameQTE1,
        words: view.txtSkillQTE,
        sign: sign(view.iconSkillQTE),
      },
    };
    // Place 0 and 1 stand for the player's first two heroes.
    this.buttons = [view.skillCmp1, view.skillCmp2];
    for (const [place, button] of this.buttons.entries()) {
      button.visible = false;
      button.onClick(() => this.callOut(place), this);
    }
    this.listen(e.e97777, this.check);
    this.dressNext();
  }

  private check(): void {
    // The clock is asked only during a battle; otherwise nothing is shown.
    const moment = BattleMgr.it().getInBattle() ? this.clock.next() : null;
    if (moment) this.show(moment.hero, moment.isOwn ? Film.Own : Film.Enemy);
  }

  /** A hero who comes in the middle of the battle uses his skill at once; nobody fights before it works. */
  welcome(hero: BattleHero): void {
    this.clock.add(hero);
    // The stop is lifted by work at the end of the hero's film. Without a row show returns early
    // and no film would lift it, hence the test first.
    if (csvMgr.getDataById('HeroSkillBuff', battleBuff(hero))) BattleMgr.it().setBStop(true);
  }

  // ---- called out by the player --------------------------------------------------------------------------------------

  /** The battle waits only for a skill that will be shown. */
  private callOut(place: number): void {
    const hero = this.heroes()[place];
    const button = this.buttons[place];
    if (!hero || !button || this.moment || !BattleMgr.it().getInBattle()) return;
    // Tested before the battle is stopped, for the same reason as in welcome.
    if (!csvMgr.getDataById('HeroSkillBuff', battleBuff(hero))) return;
    button.status.selectedIndex = Status.Waiting;
    // One use for each button: nothing here makes it touchable again.
    button.touchable = false;
    BattleMgr.it().setBStop(true);
    const quality = csvMgr.getDataById('Hero', hero.CId)?.Quality ?? 0;
    // Lower qualities go straight to the film; a hero without a row counts as quality 0. The
    // others get the rings first, whose outcome picks the film.
    if (quality < HeroQuality._3) this.show(hero, Film.Own);
    else {
      this.moment = new QTEContainer((isHit) => {
        // Cleared before the film starts. Otherwise work would still find rings open and leave the
        // battle stopped.
        this.moment = null;
        this.show(hero, isHit ? Film.Hit : Film.Own);
      });
      this.view.displayListContainer.addChild(this.moment);
    }
  }

  // ---- films -------------------------------------------------------------------------------------------------------

  private show(hero: BattleHero, kind: Film.Own | Film.Enemy | Film.Hit): void {
    const buff = battleBuff(hero);
    const row = csvMgr.getDataById('HeroSkillBuff', buff);
    if (!row) return;
    // A film that begins anew forgets what it was to do.
    this.running.get(kind)?.();
    // Done at the start of the film, so it precedes the addSkillBuff of the same buff in work.
    if (kind === Film.Hit) BattleMgr.it().addQTEBuffs(buff);
    this.dress(hero, kind);
    this.view.ShowSkill.selectedIndex = kind;
    const { film } = this.films[kind];
    // Read when the film starts; a change of speed reaches the next one.
    film.timeScale = BattleMgr.it().getMulSpeed();
    const work = (): void => this.work(hero, buff, kind);
    // Kept so that a second show of the same kind can call it at once: the earlier skill then
    // still works, though its film is cut short.
    this.running.set(kind, work);
    film.play(work, this);
  }

  private dress(hero: BattleHero, kind: Film.Own | Film.Enemy | Film.Hit): void {
    const { portrait, title, words, sign } = this.films[kind];
    const { NameIcon = '' } = csvMgr.getDataById('HeroSkillBuff', battleBuff(hero)) ?? {};
    const { SkillId = 0, Level = 0 } = csvMgr.getDataById('HeroSkillLevel', hero.Skills?.[0] ?? 0) ?? {};
    portrait.url = ConstUI.getHeroImageResPath(hero.CId);
    // A NameIcon of 'abc' loads 'abc_png' and empties the words; without one the picture is empty
    // and the item's name is written instead.
    title.url = NameIcon && `${NameIcon}_png`;
    words.text = NameIcon ? '' : getItemName(SkillId);
    sign.setData(SkillId, Level);
  }

  /** Pictures are there before the film that shows them. */
  private dressNext(): void {
    // Hit isn't prepared, as it depends on how the player does with the rings.
    for (const kind of [Film.Own, Film.Enemy] as const) {
      const hero = this.clock.upcoming(kind === Film.Own);
      // A running film keeps its hero; dressing it now would swap the pictures before the player's
      // eyes.
      if (hero && !this.running.has(kind)) this.dress(hero, kind);
    }
  }

  private work(hero: BattleHero, buff: number, kind: Film): void {
    // Removed first, so that dressNext below may already dress this film for the next hero.
    this.running.delete(kind);
    this.view.ShowSkill.selectedIndex = Film.None;
    // A film of the enemy can end while the player's rings are open; the battle then has to stay
    // stopped.
    BattleMgr.it().setBStop(this.moment !== null);
    // An enemy's hero isn't among the player's, so indexOf gives -1 and no button is found.
    const button = this.buttons[this.heroes().indexOf(hero)];
    if (button) button.status.selectedIndex = Status.Done;
    // Own and Hit both strengthen the player's side, which is Down.
    const side = kind === Film.Enemy ? Side.Up : Side.Down;
    BattleMgr.it().getMapLayer()?.field.formation(side).addSkillBuff(buff);
    this.dressNext();
  }

  /** The battle is decided. */
  stop(): void {
    // Destroying the rings drops their callback, so no film follows from them.
    this.moment?.destroy();
    this.moment = null;
    // Films that are cut off here never reach work, so their buffs are not added.
    this.running.clear();
    for (const { film } of Object.values(this.films)) film.stop();
    this.view.ShowSkill.selectedIndex = Film.None;
  }

  onDestroy(): void {
    // Films and rings end before the owned parts are given back.
    this.stop();
    this.giveBack();
  }
}
