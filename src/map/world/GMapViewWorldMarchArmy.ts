// The army of a march, in the look of its ruler's city. At sea a boat carries it.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CArrow } from '#core/movie/CArrow';
import type { CMovie2D } from '#core/movie/CMovie2D';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { csvMgr } from '#core/tables/csvMgr';
import { MarchType } from '#protocol/index';
import { CMovieActionType, CMovieUnitType } from '#types/guide';
import type { WorldMarchData } from '../data/WorldMarchData';
import { wars } from '../data/wars';

const DEFAULT_SKIN = 40_000;
const BOAT = 99_999;
const ARMY = { scale: 0.6, speed: 3 } as const;
/** Below an army without a look of its own. */
const SMALL_BOAT = 0.5;

interface Spot {
  readonly x: number;
  readonly y: number;
}

/** Armies of the ruins have one of their own. */
export function skinOf({ type, marchCastle }: WorldMarchData): number {
  const ofRuins = type === MarchType.RuinsProbe ? Global.it().getRuinsActivitySkin() : 0;
  const castle = ofRuins || marchCastle;
  return Number((castle > 0 && csvMgr.getDataById('Castle', castle)?.Res) || DEFAULT_SKIN);
}

export class GMapViewWorldMarchArmy extends BaseSpriteLayer {
  private army: CMovie2D | null = null;
  /** Only at sea. */
  boat: CMovie2D | null = null;

  constructor() {
    super('viewNpc');
    this.touchEnabled = this.touchChildren = false;
  }

  get isThere(): boolean {
    return this.army !== null;
  }

  /** On its way from one spot of the map to another. */
  show(march: WorldMarchData, action: CMovieActionType, from: Spot, to: Spot): void {
    const skin = skinOf(march);
    const direction = CArrow.getArrowByPos(from.x, from.y, to.x, to.y);
    if (wars.IsInCrossServiceSucffleMap) {
      this.boat ??= this.take(skin === DEFAULT_SKIN ? SMALL_BOAT : ARMY.scale);
      this.boat.setData(CMovieUnitType.SKIN, BOAT);
      this.boat.playMovie(CMovieActionType.RUN, direction);
    }
    this.army ??= this.take(ARMY.scale);
    this.army.setData(CMovieUnitType.SKIN, skin);
    this.army.playMovie(action, direction);
  }

  private take(scale: number): CMovie2D {
    const movie = App.U.getCacheMovie2D();
    movie.scaleX = movie.scaleY = scale;
    movie.setSpeed(ARMY.speed);
    this.addChild(movie);
    return movie;
  }

  clear(): void {
    App.U.pushCacheMovie2D(this.army);
    App.U.pushCacheMovie2D(this.boat);
    this.army = this.boat = null;
  }
}
