// A soldier of the scripted battle: where he is, whom he fights and how he gets there. He does nothing by himself.
import { CArrow } from '#core/movie/CArrow';
import { CMath } from '#core/runtime/CMath';
import type { Bitmap } from '#engine/index';
import { ArmType } from '#protocol/index';
import type { UI_ArmyFlag } from '#ui/bindings/FightNewRes';
import type { GuideFightNewRoleObject } from './GuideFightNewRoleObject';
import { distance, type Place, GuideFightNewUtils as Utils } from './GuideFightNewUtils';

/** Steps in one direction before he looks for a new one. */
const REPEATS = 4;
const REMEMBERED = 5;
/** Of a flag over its leader, and its height when nobody is missing. */
const FLAG = { above: 120, height: 32 };
const FLAG_PAGES = 3;

const REACH: { readonly [Type in ArmType]?: number } = {
  [ArmType.Long]: Utils.ATK_LONG_DISTANCE,
  [ArmType.Cavalry]: Utils.ATK_CAVALRY_DISTANCE,
};

export class GuideFightNewRoleAI implements Place {
  x = 0;
  y = 0;
  groupID = 0;
  private aim: GuideFightNewRoleAI | null = null;
  /** How many enemies aim at him, and how many blows he has taken. */
  lockedCount = 0;
  hitCount = 0;
  /** Each tick that he slides after a charge has killed him. */
  drift: Place | null = null;
  readonly armyType: number;
  readonly isAtkRole: boolean;
  readonly moveSpeed: number;
  readonly atkDistance: number;
  private readonly history: Place[] = [];
  private readonly step: Place = { x: 0, y: 0 };
  private repeats = REPEATS;

  constructor(
    readonly armyID: number,
    readonly baseHp: number,
    readonly comRoleObj: GuideFightNewRoleObject,
    private readonly shadow: Bitmap,
    /** Of a leader. */
    readonly flag: UI_ArmyFlag | null = null,
  ) {
    this.armyType = comRoleObj.armyType;
    this.isAtkRole = comRoleObj.isAtkRole;
    this.moveSpeed = this.isAtkRole ? Utils.BASE_ATK_SPEED : Utils.BASE_DEF_SPEED;
    this.atkDistance = REACH[this.armyType as ArmType] ?? Utils.ATK_INFANTRY_DISTANCE;
    if (flag) flag.ArmyType.selectedIndex = 1 + this.armyType + (this.isAtkRole ? 0 : FLAG_PAGES);
  }

  get isBigArmy(): boolean {
    return this.flag !== null;
  }

  get IsDead(): boolean {
    return this.comRoleObj.IsDead;
  }

  get target(): GuideFightNewRoleAI | null {
    return this.aim;
  }

  /** Each enemy knows how many aim at him. */
  set target(target: GuideFightNewRoleAI | null) {
    if (target === this.aim) return;
    if (this.aim) this.aim.lockedCount--;
    if (target) target.lockedCount++;
    this.aim = target;
  }

  IsCanAttack(other = this.aim): boolean {
    return other !== null && !other.IsDead && distance(this, other) <= this.atkDistance;
  }

  // ---- moving ------------------------------------------------------------------------------------------------------

  setPos(x: number, y: number): void {
    const { aim, comRoleObj, flag, shadow } = this;
    const oldest = this.history.length < REMEMBERED ? { x, y } : (this.history.shift() as Place);
    oldest.x = x;
    oldest.y = y;
    this.history.push(oldest);
    const facing =
      aim && !aim.IsDead ? CArrow.getFourArrow(CMath.getArrowAngle(this.x, this.y, aim.x, aim.y)) : 0;
    this.x = x;
    this.y = y;
    comRoleObj.setPos(x, y, facing);
    shadow.x = x;
    shadow.y = y;
    if (flag) flag.setXY(x, y - FLAG.above);
  }

  moveToPos(x: number, y: number): void {
    this.step.x = x - this.x;
    this.step.y = y - this.y;
    this.repeats = 0;
    this.setPos(x, y);
  }

  /** The last step once more; false when it's time to look around. */
  moveToNextPos(): boolean {
    const { step } = this;
    if (this.repeats >= REPEATS || (step.x === 0 && step.y === 0)) return false;
    this.repeats++;
    this.setPos(this.x + step.x, this.y + step.y);
    return true;
  }

  /** Places around him, towards his enemy first, without those that lead back. */
  getFindPoints(): Place[] {
    const { aim, moveSpeed } = this;
    if (!aim || aim.IsDead || this.IsCanAttack()) return [];
    const isBack = (probe: Place): boolean => {
      const next = Utils.getLinePoint(this.x, this.y, probe.x, probe.y, moveSpeed);
      return this.history.some(
        ({ x, y }) => Math.floor(x) === Math.floor(next.x) && Math.floor(y) === Math.floor(next.y),
      );
    };
    return Utils.getPathPoint(this.x, this.y, aim.x, aim.y, Utils.DIS_ROLE, true).filter(
      (probe) => !isBack(probe),
    );
  }

  // ---- fighting ----------------------------------------------------------------------------------------------------

  /** False when he has fallen already. */
  playDeadMovie(): boolean {
    if (this.IsDead) return false;
    this.comRoleObj.playDeadMovie();
    return true;
  }

  setCount(alive: number, total: number): void {
    const { flag } = this;
    if (!flag) return;
    const height = (FLAG.height * alive) / total;
    flag.selfBar.height = flag.enemyBar.height = height;
    if (height <= 0) flag.movLight.play();
  }

  /** Nothing of him is left on the field. */
  leave(): void {
    this.target = null;
    this.shadow.visible = false;
    if (this.flag) this.flag.visible = false;
  }

  onDestroy(): void {
    this.comRoleObj.onDestroy();
    this.shadow.removeFromParent();
    this.flag?.removeFromParent();
    this.flag?.dispose();
    this.aim = null;
  }
}
