// All marches around the view.
import { CGame } from '#core/hub/CGame';
import { ObjectPool } from '#core/runtime/ObjectPool';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { e } from '#types/events';
import type { WorldAttackMovieData } from '../data/WorldAttackMovieData';
import type { WorldMarchData } from '../data/WorldMarchData';
import { worldMarches } from '../data/worldMarches';
import { type Moment, GMapViewWorldMarchObject as View } from './GMapViewWorldMarchObject';
import { MarchBattles } from './MarchBattles';
import type { Sight } from './Sight';
import { TowerArrows } from './TowerArrows';

/** Pixels that the signs of a way creep in a millisecond. */
const CREEP = 0.033;
/** ms between two steps of the marches: they are slow. Only the one whose menu is open moves with each frame. */
const STEP = 30;

export class GMapSubMarchLayer extends BaseSpriteLayer {
  /** The ways of all marches. */
  readonly ways = new BaseSpriteLayer('wayLayer');
  private readonly views = new Map<string, View>();
  private readonly battles = new MarchBattles(this);
  private readonly arrows = new TowerArrows(this);
  private readonly moment: Moment = { seconds: 0, crept: 0, time: 0, isLand: () => true };
  private movedAt = Number.NEGATIVE_INFINITY;

  constructor(private readonly sight: Sight) {
    super('marchLayer');
    this.touchEnabled = this.touchChildren = false;
    this.ways.touchEnabled = this.ways.touchChildren = false;
    // They change with every frame; the land below seldom does.
    this.isLayer = this.ways.isLayer = true;
  }

  /** At sea armies go by boat but where this says that there is land. */
  set isLand(isLand: Moment['isLand']) {
    this.moment.isLand = isLand;
  }

  listen(): void {
    const { event } = CGame;
    event.on(e.e20037, this.show, this);
    event.on(e.e20039, this.drop, this);
    event.on(e.e20040, this.showAll, this);
    event.on(e.e20044, this.beginBattle, this);
    event.on(e.e20045, this.endBattle, this);
    event.on(e.e71006, this.arrows.shoot, this.arrows);
    this.showAll();
  }

  private showAll(): void {
    for (const march of worldMarches.getWorldMarches().values()) this.show(march);
  }

  /** One that stands still has no way. */
  private show(march: WorldMarchData): void {
    const { objID: id } = march;
    if (march.IsStopModel || march.IsMusterWait) {
      this.drop(id);
      return;
    }
    if (!march.IsCanShowMarch) return;
    let view = this.views.get(id);
    if (!view) {
      view = ObjectPool.it().pop(View);
      this.views.set(id, view);
      this.addChild(view);
      this.ways.addChild(view.line);
    }
    view.setData(march);
    view.look(this.sight);
  }

  private drop(id: string): void {
    const view = this.views.get(id);
    if (!view) return;
    this.views.delete(id);
    view.onDestroy();
    ObjectPool.it().push(view);
  }

  /** All who fight are hidden, and all come back. */
  private beginBattle(attack: WorldAttackMovieData): void {
    const [first] = this.fighters(attack, true);
    if (first) this.battles.begin(attack, first);
  }

  private endBattle(attack: WorldAttackMovieData): void {
    for (const id of attack.lstMarch) this.battles.end(id);
    this.fighters(attack, false);
  }

  private fighters({ lstMarch }: WorldAttackMovieData, areFighting: boolean): View[] {
    const fighters = lstMarch.flatMap((id) => this.views.get(id) ?? []);
    for (const view of fighters) {
      view.isFighting = areFighting;
      view.look(this.sight);
    }
    return fighters;
  }

  /** After the view has moved on. */
  look(): void {
    for (const view of this.views.values()) view.look(this.sight);
  }

  follow(time: number): void {
    const { moment } = this;
    const isDue = time - this.movedAt >= STEP;
    if (isDue) this.movedAt = time;
    moment.seconds = CGame.time.serverUTime / 1000;
    moment.crept = time * CREEP;
    moment.time = time;
    for (const view of this.views.values()) if (isDue || view.isLit) view.follow(this.sight, moment);
  }

  viewOf(id: string): View | null {
    return this.views.get(id) ?? null;
  }

  /** The player's own army at a point of the map. */
  getTouchArmy(x: number, y: number): WorldMarchData | null {
    for (const view of this.views.values()) if (view.march?.IsOwn && view.isArmyAt(x, y)) return view.march;
    return null;
  }

  /** The march whose way leads through a point of the map. */
  getTouchCell(x: number, y: number): WorldMarchData | null {
    for (const view of this.views.values()) if (view.isLineAt(x, y)) return view.march;
    return null;
  }

  clear(): void {
    CGame.event.clear(this);
    CGame.event.clear(this.arrows);
    this.arrows.clear();
    this.battles.clear();
    for (const id of [...this.views.keys()]) this.drop(id);
  }
}
