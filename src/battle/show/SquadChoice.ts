// The squads that the player has touched: one of his own, and whom it shall fight.
import { Bitmap, type Container, resources, type Texture } from '#engine/index';
import type { Battlefield } from '../field/Battlefield';
import { Side } from '../field/FormationDefine';
import type { FormationView } from '../field/FormationView';

export const RING = 'select_png';
/** Around a leader's place, his squad's flag included. */
const REACH = { side: 40, up: 140, down: 30 };
const FEET = 14;

export class SquadChoice {
  private own: FormationView | null = null;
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
    else if (this.own?.isAlive) {
      this.enemy = squad;
      this.own.setTFView(squad);
    }
    this.follow();
    return true;
  }

  /** Who stands nearer to us is touched first. */
  private squadAt(x: number, y: number): FormationView | null {
    let found: FormationView | null = null;
    for (const side of [this.field.attacker, this.field.defender])
      for (const squad of side.squads.values()) {
        const { hero } = squad;
        const isHit =
          squad.isAlive &&
          Math.abs(x - hero.x) <= REACH.side &&
          y >= hero.y - REACH.up &&
          y <= hero.y + REACH.down;
        if (isHit && (!found || hero.y > found.hero.y)) found = squad;
      }
    return found;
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
