// Who stands near a place, found without asking everybody: soldiers by squares of the field, made anew each tick.
import type { GuideFightNewRoleAI as Role } from './GuideFightNewRoleAI';
import { GuideFightNewUtils } from './GuideFightNewUtils';

const SIDE = 64;
const COLUMNS = 64;
/** Places left of and above the field have squares, too. */
const MARGIN = 16;

const squareOf = (x: number, y: number): number =>
  (Math.floor(y / SIDE) + MARGIN) * COLUMNS + Math.floor(x / SIDE) + MARGIN;

export class Crowd {
  private readonly squares = new Map<number, Role[]>();

  gather(roles: readonly Role[]): void {
    for (const square of this.squares.values()) square.length = 0;
    for (const role of roles) {
      if (role.IsDead) continue;
      const key = squareOf(role.x, role.y);
      const square = this.squares.get(key);
      if (square) square.push(role);
      else this.squares.set(key, [role]);
    }
  }

  /** Somebody else who bars the way there. */
  at(x: number, y: number, isOther: (role: Role) => boolean): Role | null {
    const reach = GuideFightNewUtils.DIS_ROLE;
    for (let down = -reach; down <= reach; down += 2 * reach)
      for (let across = -reach; across <= reach; across += 2 * reach) {
        const square = this.squares.get(squareOf(x + across, y + down));
        for (const role of square ?? [])
          if (Math.hypot(role.x - x, role.y - y) <= reach && !role.IsDead && isOther(role)) return role;
      }
    return null;
  }
}
