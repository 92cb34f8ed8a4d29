// What one sees of a soldier: he stands, runs, strikes and falls. He tells when a blow or a shot has come, and his end.

import { type FrameSheets, type Frames, NO_FRAMES } from '#battle/show/frames';
import { Armature } from '#core/movie/Armature';
import { CArrow } from '#core/movie/CArrow';
import { Bitmap, type Container } from '#engine/index';
import { ArmType } from '#protocol/index';
import { ARMDef } from '#types/ARMDef';
import { CMovieActionType as Action } from '#types/guide';
import { GuideFightNewUtils } from './GuideFightNewUtils';

/** ms */
const TICK = 30;
/**
 * Longer than a tick and no multiple of it, so pictures change after 4, 3 and 3 ticks in turn: ten
 * ticks of 30 ms for three pictures.
 */
const FRAME = 100;
/** Of movements whose pictures are still on their way. */
const USUAL_FRAMES = 6;
/** An arrow leaves the bow with this picture. */
const SHOT = 4;

/** Rows of the pictures; the left side is the mirrored right. */
const ROWS: { readonly [direction: number]: number } = {
  [CArrow.TOP_RIGHT]: 4,
  [CArrow.BOTTOM_RIGHT]: 2,
  [CArrow.TOP_LEFT]: -4,
  [CArrow.BOTTOM_LEFT]: -2,
};
const LEADER = 1.25;
const SOLDIER = 0.9;
/** Actions of the charge's dust, by side. */
const CHARGES = { attacker: '4', defender: '2' };

/**
 * findFrames adds an underscore and the action to this name, and the result is the key under which
 * the sheets are asked.
 */
export const looksOf = (type: number, isAttacker: boolean): string =>
  `Army_${GuideFightNewUtils.getArmySkin(type, isAttacker)}`;

export class GuideFightNewRoleObject extends Bitmap {
  action = Action.STAND;
  onStrike: () => void = () => {};
  onShot: () => void = () => {};
  onFallen: () => void = () => {};
  private readonly looks: string;
  private readonly size: number;
  /**
   * Must be set before the constructor calls begin, since findFrames picks the row by it. It holds
   * until setPos brings another direction.
   */
  private direction: number;
  private frames: Frames = NO_FRAMES;
  private frame = 0;
  private elapsed = 0;
  /** A blow has begun: its end is told once, whatever follows it. */
  private isStriking = false;
  private hasShot = false;
  private charge: Armature | null = null;
  private blessing: Armature | null = null;

  constructor(
    readonly armyType: number,
    readonly isAtkRole: boolean,
    isLeader: boolean,
    private readonly sheets: FrameSheets,
    private readonly effects: Container,
  ) {
    super();
    this.looks = looksOf(armyType, isAtkRole);
    this.size = isLeader ? LEADER : SOLDIER;
    this.direction = isAtkRole ? CArrow.TOP_RIGHT : CArrow.BOTTOM_LEFT;
    this.begin(Action.STAND);
  }

  get IsDead(): boolean {
    // Death is final because each other movement checks this before it calls begin; a new movement
    // must do so too.
    return this.action === Action.DIE;
  }

  // ---- movements ---------------------------------------------------------------------------------------------------

  private begin(action: Action): void {
    this.action = action;
    this.frame = this.elapsed = 0;
    this.findFrames();
    this.draw();
  }

  private findFrames(): void {
    // Only the size of the row number counts here: TOP_LEFT is -4 and takes row 4, and draw
    // mirrors it because of the minus.
    this.frames = this.sheets.get(`${this.looks}_${this.action}`, Math.abs(ROWS[this.direction] ?? 1));
  }

  /** Every 30 ms. */
  tick(): void {
    this.elapsed += TICK;
    if (this.elapsed < FRAME) return;
    // The rest is kept rather than dropped: at 120 ms the picture changes and 20 ms count towards
    // the next.
    this.elapsed -= FRAME;
    this.frame++;
    if (this.frames.length === 0) this.findFrames();
    // Movements last as if they had six pictures while none are there, so a blow still ends after
    // 600 ms and the battle doesn't wait for loading.
    const count = this.frames.length || USUAL_FRAMES;
    // Asked before the end of the pass, so an attack of exactly four pictures still shoots. With
    // the usual six the arrow leaves at tick 14 and the blow ends at tick 20.
    if (this.action === Action.ATTACK && this.frame === SHOT && !this.hasShot) this.shoot();
    if (this.frame < count) this.draw();
    else this.endPass();
  }

  private shoot(): void {
    this.hasShot = true;
    if (this.armyType === ArmType.Long) this.onShot();
  }

  private endPass(): void {
    this.frame = 0;
    // Death comes before the blow: who is killed while striking never reports that strike.
    if (this.IsDead) {
      this.visible = false;
      this.onFallen();
      return;
    }
    if (this.isStriking) {
      // Cleared, and the soldier set to stand, before onStrike is called. The handler may then
      // start the next blow at once; playAttackMovie would refuse it while the action is still
      // ATTACK.
      this.isStriking = false;
      this.begin(Action.STAND);
      this.onStrike();
    } else this.draw();
  }

  private draw(): void {
    const texture = this.frames[this.frame % (this.frames.length || 1)];
    // Without a picture the last one stays, so he doesn't vanish when a new movement has not
    // loaded.
    if (!texture || texture === this.texture) return;
    this.texture = texture;
    this.anchorX = texture.width / 2;
    this.anchorY = texture.height / 2;
    this.scaleY = this.size;
    this.scaleX = (ROWS[this.direction] ?? 1) < 0 ? -this.size : this.size;
  }

  playStandMovie(): void {
    if (this.action !== Action.STAND && !this.IsDead) this.begin(Action.STAND);
  }

  playAttackMovie(): void {
    if (this.action === Action.ATTACK || this.IsDead) return;
    // Stays set if running or standing cuts the attack short; the blow is then told at the end of
    // that movement's pass.
    this.isStriking = true;
    this.hasShot = false;
    this.begin(Action.ATTACK);
  }

  playDeadMovie(): void {
    // The lasting blessing would otherwise stay on the field after him.
    this.dropEffects();
    this.begin(Action.DIE);
  }

  /** Who stood, or turns, runs. */
  setPos(x: number, y: number, direction = 0): void {
    this.x = x;
    this.y = y;
    // Dust and blessing lie in the effects container and not in him, so they have to be moved
    // along by hand.
    for (const effect of [this.charge, this.blessing]) if (effect) [effect.x, effect.y] = [x, y];
    const turns = direction !== 0 && direction !== this.direction;
    if (turns) this.direction = direction;
    // Who runs already isn't started again unless he turns: begin goes back to the first picture,
    // and a call each tick would freeze him there. A blow without a turn also plays on.
    if (!this.IsDead && (turns || this.action === Action.STAND)) this.begin(Action.RUN);
  }

  // ---- light and dust ----------------------------------------------------------------------------------------------

  playRunEffect(): void {
    this.clearRunEffect();
    const action = this.isAtkRole ? CHARGES.attacker : CHARGES.defender;
    this.charge = Armature.create(this.effects, ARMDef.ARM_CHARGE, action, this.x, this.y, 0);
  }

  clearRunEffect(): void {
    this.charge?.destroy();
    this.charge = null;
  }

  /** The first plays once; the second stays on him for as long as he lives. */
  playSkillMovie(once: string, lasting = ''): void {
    // The old one goes first, so he carries one at most; two empty names merely take it away.
    this.blessing?.destroy();
    this.blessing = null;
    const name = once || lasting;
    if (!name || this.IsDead) return;
    // The single animation hands over to the lasting one by calling this method again, which does
    // nothing if he has died meanwhile.
    const onEnd = once ? () => this.playSkillMovie('', lasting) : null;
    const { x, y } = this;
    this.blessing = Armature.create(
      this.effects,
      name,
      'play',
      x,
      y,
      once ? 1 : 0,
      1,
      false,
      null,
      null,
      onEnd,
      this,
    );
    this.blessing.setScale(this.size);
  }

  private dropEffects(): void {
    this.clearRunEffect();
    this.blessing?.destroy();
    this.blessing = null;
  }

  onDestroy(): void {
    this.dropEffects();
    this.removeFromParent();
  }
}
