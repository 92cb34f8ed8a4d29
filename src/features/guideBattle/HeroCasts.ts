// Heroes turn the battle: a storm over the enemy, a blessing on one's own troops, and then storms until it's decided.

import { CGame } from '#core/hub/CGame';
import { Armature } from '#core/movie/Armature';
import { getItemName } from '#data/items/names';
import { stage } from '#engine/index';
import { ConstUI } from '#types/ConstUI';
import type { UI_FightNewReportWnd } from '#ui/bindings/FightNewRes';
import { CHeroSkillIcon } from '#ui/common/icons/CHeroSkillIcon';
import { Owner } from '#ui/framework/Owner';
import type { Battle } from './Battle';
import type { Field } from './Field';
import type { GuideFightNewBattleInfo } from './GuideFightNewBattleInfo';
import type { GuideFightNewRoleAI as Role } from './GuideFightNewRoleAI';
import { distance, type Place } from './GuideFightNewUtils';
import type { HeroSkill, Script } from './script';

/**
 * Pixels of the field. Crowds are counted within 150 of a soldier, but a storm kills within twice
 * that, 300.
 */
const REACH = 150;
/** ms */
const STORM = 2100;
const PAUSE = { slow: 5000, fast: 2500 };
/** While the archers who have come to help stand, the next storm is near. */
const HELPED_PAUSE = { first: 1000, later: 3000 };
const HELPERS = 30_050;
/** Whose leader is seen when one's own troops are blessed. */
const GUARDS = 10_004;

export class HeroCasts extends Owner(Object) {
  private readonly sign: CHeroSkillIcon;
  /**
   * Casts that are over: 0 means the first storm is due, 1 the blessing, 2 and more further
   * storms.
   */
  private count = 0;
  /** Who falls by one storm, at most. */
  private most = 0;
  private storm: Armature | null = null;

  constructor(
    private readonly view: UI_FightNewReportWnd,
    private readonly field: Field,
    private readonly battle: Battle,
    private readonly bar: GuideFightNewBattleInfo,
    private readonly heroes: Script['heroInfo'],
    /** Nobody strikes while a hero is shown. */
    private readonly setPaused: (isPaused: boolean) => void,
  ) {
    super();
    this.sign = this.own(CHeroSkillIcon.on(view.iconSkill));
  }

  begin(): void {
    // Half of the deaths still due, rounded up: 51 give 26. It's fixed here, so later storms don't
    // shrink along with what is left.
    this.most = Math.ceil(this.battle.defender.deaths.left / 2);
    this.next();
  }

  private next(): void {
    const { heroSkill_1: storm, heroSkill_2: blessing } = this.heroes;
    // Only end calls next again, so a turn that shows nothing closes the chain: when the enemy's
    // deaths are complete, or the script has no skill for this turn. The blessing doesn't ask
    // whether they are complete.
    const isOver = this.battle.defender.deaths.isComplete;
    if (this.count === 1 && blessing)
      this.show(blessing, this.battle.leaderOf(GUARDS), () => this.bless(blessing));
    else if (this.count !== 1 && storm && !isOver) {
      // Chosen once and handed on, so the view, the storm and the deaths share one place although
      // the soldiers move on meanwhile.
      const centre = this.crowdedPlace();
      this.show(storm, centre, () => this.strike(storm, centre));
    }
  }

  private show({ heroId, skillId, nameUrl }: HeroSkill, centre: Place | null, then: () => void): void {
    const { view } = this;
    this.setPaused(true);
    view.ShowSkill.selectedIndex = 1;
    view.skillNameLoader.url = nameUrl && `${nameUrl}_png`;
    view.txtSkill.text = nameUrl ? '' : getItemName(skillId);
    view.heroLoader.url = ConstUI.getHeroImageResPath(heroId);
    this.sign.setData(skillId);
    this.bar.playHeroSkillEffect(true, heroId);
    if (centre) this.field.lookAt(centre);
    // The fight is released before the skill takes effect, so blows go on during the storm and the
    // wait after it.
    view.showSkill.play(() => {
      view.ShowSkill.selectedIndex = 0;
      this.setPaused(false);
      then();
    }, this);
  }

  private bless({ targetArm = [], skillName, loopSkillName = '' }: HeroSkill): void {
    // A skill that names no kinds of troops blesses nobody, but its pause still runs and the next
    // storm follows.
    for (const role of this.battle.attacker.standing)
      if (!role.IsDead && targetArm.includes(role.armyType))
        role.comRoleObj.playSkillMovie(skillName, loopSkillName);
    this.end(CGame.IsFastModel() ? PAUSE.fast : PAUSE.slow);
  }

  private strike(skill: HeroSkill, centre: Place): void {
    const { x, y } = centre;
    this.storm = Armature.create(this.field.sky, skill.skillName, 'play', x, y, 1);
    // Every living enemy is marked, also those out of the storm's reach.
    if (skill.hitSkillName)
      for (const role of this.enemies()) role.comRoleObj.playSkillMovie(skill.hitSkillName, '');
    this.field.wait(STORM, () => this.reap(skill, centre));
  }

  private reap({ loopSkillName }: HeroSkill, centre: Place): void {
    this.dropStorm();
    let left = this.most;
    // The list is a copy, so kill may change the standing troops during the loop. They fall in the
    // order of that list, not the nearest first; who is out of reach or over the number lives and
    // gets the lasting animation.
    for (const role of this.enemies()) {
      if (left > 0 && distance(role, centre) <= 2 * REACH) {
        this.battle.kill(role);
        left--;
      } else if (loopSkillName) role.comRoleObj.playSkillMovie('', loopSkillName);
    }
    const { first, later } = HELPED_PAUSE;
    const usual = CGame.IsFastModel() ? PAUSE.fast : PAUSE.slow;
    // The count still leaves out this storm, since end raises it afterwards. With the helpers
    // standing, the first storm is followed by 1000 ms and later ones by 3000; without them it's
    // 5000, or 2500 in the fast mode.
    this.end(!this.battle.leaderOf(HELPERS) ? usual : this.count === 0 ? first : later);
  }

  private end(pause: number): void {
    this.bar.clearHeroSkillEffect();
    this.count++;
    this.field.wait(pause, () => this.next());
  }

  private enemies(): Role[] {
    return this.battle.defender.standing.filter((role) => !role.IsDead);
  }

  /** Where enough of them stand together, or else the most. */
  private crowdedPlace(): Place {
    const enemies = this.enemies();
    // Starts below zero so that a lone soldier, with nobody near him, is still chosen.
    let [best, most] = [null as Role | null, -1];
    for (const one of enemies) {
      let near = 0;
      for (const other of enemies) {
        if (other === one || distance(one, other) > REACH) continue;
        // He doesn't count himself, so with 26 to fall this needs 26 others around him. The first
        // such place will do, which spares comparing the rest.
        if (++near >= this.most) return { x: one.x, y: one.y };
      }
      if (near > most) [best, most] = [one, near];
    }
    if (best) return { x: best.x, y: best.y };
    // With no enemy alive, a point right of the middle of the screen, turned into the field's own
    // measure.
    return this.field.globalToLocal(0.7 * stage.stageWidth, 0.5 * stage.stageHeight);
  }

  private dropStorm(): void {
    this.storm?.destroy();
    this.storm = null;
  }

  onDestroy(): void {
    this.view.showSkill.stop();
    this.dropStorm();
    this.giveBack();
  }
}
