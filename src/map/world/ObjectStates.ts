// What can be seen of an object's state: a shield over it, fire, chains.

import { CGame } from '#core/hub/CGame';
import { Armature } from '#core/movie/Armature';
import { BaseSpriteLayer } from '#core/scenes/layers';
import type { Rectangle } from '#engine/index';
import { ARMDef } from '#types/ARMDef';
import { buildInfoOf, buildPoints } from '../data/buildPoints';
import type { WorldMapUnitData } from '../data/WorldMapUnitData';

type Holds = (unit: WorldMapUnitData) => boolean;

/** Shields have an action for each size: by the tiles that the object covers. */
const sideOf = ({ resSize }: WorldMapUnitData): string => ({ 4: '2', 16: '4' })[resSize] ?? '3';

interface State {
  movie: string;
  action: string | ((unit: WorldMapUnitData) => string);
  holds: Holds;
  /** At the lower edge of the ground, not in its middle. */
  isBelow?: true;
}

/** An alliance's building that goes up, or is torn down. */
function isChanging(unit: WorldMapUnitData): boolean {
  const info = buildInfoOf(unit);
  return info !== null && buildPoints(info).speed !== 0;
}

const STATES: readonly State[] = [
  {
    movie: ARMDef.CITY_FANHUZHAO,
    action: sideOf,
    holds: (unit) => unit.IsInvincibleState() && !unit.IsCSInvincibleState(),
  },
  { movie: ARMDef.CITY_FANHUZHAO_JIN, action: sideOf, holds: (unit) => unit.IsCSInvincibleState() },
  {
    movie: ARMDef.MODIFY_BUILD,
    action: ({ resSize }) => (resSize > 1 ? '2x2' : '1x1'),
    holds: isChanging,
  },
  { movie: ARMDef.CITY_FIRE, action: ARMDef.CITY_FIRE, holds: (unit) => unit.IsFireEffect() },
  {
    movie: ARMDef.CITY_LUNXIAN,
    action: '2',
    holds: (unit) => unit.IsWorldPlayer && unit.masterInfo !== null,
  },
  {
    movie: ARMDef.CITY_JINGU,
    action: ARMDef.CITY_JINGU,
    holds: (unit) => unit.IsWorldPlayer && CGame.time.getLastSec(unit.fixedTime) > 0,
    isBelow: true,
  },
];

export class ObjectStates extends BaseSpriteLayer {
  private readonly movies = new Map<State, Armature>();

  constructor() {
    super('effectTop');
    this.touchEnabled = this.touchChildren = false;
  }

  get isEmpty(): boolean {
    return this.movies.size === 0;
  }

  /** Whether there is anything to see. */
  static has = (unit: WorldMapUnitData): boolean => STATES.some(({ holds }) => holds(unit));

  show(unit: WorldMapUnitData, ground: Rectangle): void {
    this.x = ground.x + ground.width / 2;
    this.y = ground.y + ground.height / 2;
    for (const state of STATES) {
      const shown = this.movies.get(state);
      if (!state.holds(unit)) this.end(state);
      else if (!shown) {
        const action = typeof state.action === 'string' ? state.action : state.action(unit);
        const y = state.isBelow ? ground.height / 2 : 0;
        this.movies.set(state, Armature.create(this, state.movie, action, 0, y, 0));
      }
    }
  }

  private end(state: State): void {
    this.movies.get(state)?.destroy();
    this.movies.delete(state);
  }

  clear(): void {
    for (const state of [...this.movies.keys()]) this.end(state);
  }
}
