// The squads that the player has touched: one of his own, and whom it shall fight.
import { Bitmap, type Container, resources, type Texture } from '#engine/index';
import type { Battlefield } from '../field/Battlefield';
import type { Formation } from '../field/Formation';
import { Side } from '../field/FormationDefine';
import type { FormationView } from '../field/FormationView';

export const RING = 'select_png';
/** Around a leader's place, his squad's flag included. */
const REACH = { side: 40, up: 140, down: 30 };
const FEET = 14;
/** From a leader's place to the middle of his body. */
const WAIST = 30;

/** Among the leaders whose area is touched. */
function nearest({ squads }: Formation, x: number, y: number): FormationView | null {
  let found: FormationView | null = null;
  let least = Number.POSITIVE_INFINITY;
  for (const squad of squads.values()) {
    const dx = x - squad.hero.x;
    const dy = y - squad.hero.y;
    const isHit = squad.isAlive && Math.abs(dx) <= REACH.side && dy >= -REACH.up && dy <= REACH.down;
    const distance = Math.hypot(dx, dy + WAIST);
    if (!isHit || distance >= least) continue;
    least = distance;
    found = squad;
  }
  return found;
}

export class SquadChoice {
  own: FormationView | null = null;
  private enemy: FormationView | null = null;
  private readonly rings = { own: new Bitmap(), enemy: new Bitmap() };

  constructor(
    private readonly field: Battlefield,
    ground: Container,
  ) {
    for (const ring of [this.rings.own, this.rings.enemy]) {
      ring.visible = false;
      ground.addChild(ring);
    }
  }

  /** On the map; false when no leader stands there. */
  touch(x: number, y: number): boolean {
    const squad = this.squadAt(x, y);
    if (!squad) return false;
    if (squad.side === Side.Down) this.own = squad;
    else {
      this.enemy = squad;
      this.own?.setTFView(squad);
    }
    this.follow();
    return true;
  }

  /** In a melee areas lie over each other: once a squad of ours is chosen, the touch is meant for its enemy. */
  private squadAt(x: number, y: number): FormationView | null {
    const { attacker, defender } = this.field;
    const enemy = this.own?.isAlive ? nearest(defender, x, y) : null;
    return enemy ?? nearest(attacker, x, y);
  }

  follow(): void {
    this.lay(this.rings.own, this.own);
    this.lay(this.rings.enemy, this.enemy);
  }

  private lay(ring: Bitmap, squad: FormationView | null): void {
    ring.visible = squad?.isAlive ?? false;
    if (!squad || !ring.visible) return;
    ring.texture ??= resources.get<Texture>(RING);
    ring.anchorX = (ring.texture?.width ?? 0) / 2;
    ring.anchorY = (ring.texture?.height ?? 0) / 2;
    ring.x = squad.hero.x;
    ring.y = squad.hero.y + FEET;
  }
}
