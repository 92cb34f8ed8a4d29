// A battle, from the first step to the last: two sides, their time, and who wins. It needs no screen, and with the same
// line-ups and the same luck it always ends the same way, at whatever speed it is watched.
import { CrowdSimulator } from '#engine/index';
import type { BattleInfoEx } from '#protocol/records/battle';
import { type BattleScene, NOBODY } from './BattleScene';
import { Consts } from './Consts';
import { Formation } from './Formation';
import { Side } from './FormationDefine';
import type { FormationView } from './FormationView';

const CROWD = {
  timeStep: 2,
  timeHorizon: 10,
  neighbourDistance: 40,
  maxNeighbours: Consts.AGENT_maxNeighbors,
  radius: Consts.AGENT_radius,
  maxSpeed: 1,
};

interface Options {
  random?: () => number;
  scene?: BattleScene;
  /** The battle that unlocks the first hero. */
  isHeroUnlock?: boolean;
}

export class Battlefield {
  readonly crowd = new CrowdSimulator(CROWD);
  readonly random: () => number;
  readonly scene: BattleScene;
  readonly isHeroUnlock: boolean;
  readonly attacker: Formation;
  readonly defender: Formation;
  /** Skills for which the player has hit the moment. */
  readonly qteBuffs: number[] = [];
  /** What the player looks at. */
  readonly focus = { x: Consts.MAP_W / 2, y: Consts.MAP_H / 2 };
  timeLeft: number = Consts.BATTLE_COUNTDOWN;
  /** Nobody has won yet. */
  isLive = true;
  private now = 0;
  private readonly plans: { at: number; run: () => void }[] = [];
  private readonly isAttackerFaster: boolean;

  constructor(attacker: BattleInfoEx, defender: BattleInfoEx, options: Options = {}) {
    this.random = options.random ?? Math.random;
    this.scene = options.scene ?? NOBODY;
    this.isHeroUnlock = options.isHeroUnlock ?? false;
    this.attacker = new Formation(this, Side.Down, attacker);
    this.defender = new Formation(this, Side.Up, defender);
    this.isAttackerFaster = this.attacker.getAllSpeed() >= this.defender.getAllSpeed();
    this.attacker.setAtkFirst(this.isAttackerFaster);
    this.defender.setAtkFirst(!this.isAttackerFaster);
  }

  formation(side: Side): Formation {
    return side === Side.Up ? this.defender : this.attacker;
  }

  enemies(side: Side): Formation {
    return side === Side.Up ? this.attacker : this.defender;
  }

  /** Later in the battle's own time. */
  after(ms: number, run: () => void): void {
    this.plans.push({ at: this.now + ms, run });
  }

  charge(): void {
    this.defender.chargeFormation(this.attacker.squads);
    this.attacker.chargeFormation(this.defender.squads);
  }

  step(): void {
    this.now += Consts.STEP;
    this.runPlans();
    this.attacker.update(Consts.STEP);
    this.defender.update(Consts.STEP);
    if (this.isLive) this.fight();
    this.crowd.step();
  }

  private runPlans(): void {
    for (let i = 0; i < this.plans.length; ) {
      const plan = this.plans[i]!;
      if (plan.at > this.now) i++;
      else {
        this.plans.splice(i, 1);
        plan.run();
      }
    }
  }

  private fight(): void {
    const [first, second] = this.isAttackerFaster
      ? [this.attacker, this.defender]
      : [this.defender, this.attacker];
    first.skillUpdate(Consts.STEP);
    second.skillUpdate(Consts.STEP);
    this.countDown();
    this.checkBattleEnd();
  }

  private countDown(): void {
    const before = Math.ceil(this.timeLeft / 1000);
    this.timeLeft = Math.max(0, this.timeLeft - Consts.STEP);
    const second = Math.ceil(this.timeLeft / 1000);
    if (second !== before) this.scene.second(second);
  }

  /** The player must win in time. */
  private checkBattleEnd(): void {
    const isWon = this.defender.squads.size === 0 && this.attacker.squads.size > 0;
    if (!isWon && this.attacker.squads.size > 0 && this.timeLeft > 0) return;
    this.isLive = false;
    this.scene.ended(isWon);
  }

  /** The fight goes on with fresh help, and with time for it. */
  resume(): FormationView | null {
    const help = this.attacker.addSingleUnit(this.defender.squads);
    if (this.timeLeft <= 0) this.timeLeft = Consts.BATTLE_COUNTDOWN;
    this.isLive = help !== null;
    return help;
  }

  onLoss(squad: FormationView): void {
    for (const enemy of this.enemies(squad.side).squads.values()) enemy.onLoss(squad);
  }

  clear(): void {
    this.plans.length = 0;
    this.attacker.clearFView();
    this.defender.clearFView();
  }
}
