// The march that the player has picked: the view goes with its army until he drags the map away, and a menu says what
// can be done with it. A tap on its way only opens the menu.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import type { BaseSpriteLayer } from '#core/scenes/layers';
import { endDoubleTap } from '#engine/index';
import { MarchType } from '#protocol/index';
import { e } from '#types/events';
import type { WorldAttackMovieData } from '../data/WorldAttackMovieData';
import type { WorldMarchData } from '../data/WorldMarchData';
import { worldMarches } from '../data/worldMarches';
import { MapMgr } from '../messages/MapMgr';
import type { MapCamera } from '../view/MapCamera';
import type { GMapSubMarchLayer } from './GMapSubMarchLayer';
import { SceneWorldMarchMenu } from './SceneWorldMarchMenu';

/** Further than so many screens away the view jumps. */
const FAR = 2;
/** Between the menu and the army, or the finger; and the edge of the screen. */
const GAP = { army: 56, finger: 24, edge: 8 } as const;
/** At one side the main screen lists the player's marches. */
const LIST = 320;

export class MarchSelection {
  /** The view goes with it. */
  private followed = '';
  private menu: SceneWorldMarchMenu | null = null;

  constructor(
    private readonly marches: GMapSubMarchLayer,
    private readonly camera: MapCamera,
    private readonly screen: BaseSpriteLayer,
  ) {}

  /** With each stay of the map's view. */
  begin(): void {
    this.menu ??= SceneWorldMarchMenu.open();
    this.menu.isVisible = false;
    const { event } = CGame;
    event.on(e.e20008, this.select, this);
    event.on(e.e20009, this.clear, this);
    event.on(e.e20037, this.onChange, this);
    event.on(e.e20039, this.onGone, this);
    event.on(e.e20044, this.onBattle, this);
  }

  end(): void {
    this.followed = '';
    CGame.event.clear(this);
    this.menu?.onDestroy();
    this.menu = null;
  }

  get isMenuOpen(): boolean {
    return this.menu?.isOpen ?? false;
  }

  // ---- picking ---------------------------------------------------------------------------------------------------

  /** Whether the tap was meant for a march. */
  tap(stageX: number, stageY: number): boolean {
    const [x, y] = [this.camera.toMapX(stageX), this.camera.toMapY(stageY)];
    const army = this.marches.getTouchArmy(x, y);
    if (army) {
      if (!army.isFullInfo) MapMgr.it().sendQueryMarchInfo(army.objID);
      this.select(army.objID);
      return true;
    }
    const way = this.marches.getTouchCell(x, y);
    if (!way) return false;
    this.clear();
    if (isPlayers(way)) this.open(way.objID, stageX, stageY + GAP.finger);
    return true;
  }

  /** An empty id picks none. */
  private select(id: string): void {
    this.clear();
    const place = this.marches.viewOf(id)?.place;
    if (!place) return;
    const { camera } = this;
    const isFar =
      Math.abs(place.x - camera.x) > FAR * camera.stageWidth ||
      Math.abs(place.y - camera.y) > FAR * camera.stageHeight;
    if (isFar) camera.lookAt(place.x, place.y);
    this.followed = id;
    this.open(id, camera.stageWidth / 2, camera.stageHeight / 2 + GAP.army);
  }

  private open(id: string, x: number, y: number): void {
    const { menu } = this;
    if (!menu?.displayObject) return;
    this.light(menu.marchID, false);
    this.light(id, true);
    this.screen.addChild(menu.displayObject);
    menu.marchID = id;
    menu.show(this.followed === id);
    const { stageWidth, stageHeight } = this.camera;
    const room = stageWidth - menu.objWidth;
    // Where there isn't room for both, the menu rather reaches under the list than off the screen.
    const [least, most] = App.isRTFModel
      ? [Math.min(LIST, room - GAP.edge), room - GAP.edge]
      : [GAP.edge, Math.max(GAP.edge, room - LIST)];
    menu.setPos(
      Math.min(Math.max(least, x - menu.objWidth / 2), most),
      Math.min(y, stageHeight - menu.objHeight),
    );
    endDoubleTap();
    CGame.dispatchEvent(e.e10021, id);
  }

  private light(id: string, isLit: boolean): void {
    const view = this.marches.viewOf(id);
    if (view) view.isLit = isLit;
  }

  /** Once a frame. */
  follow(isDragging: boolean): void {
    if (isDragging && this.isMenuOpen) this.clear();
    if (!this.followed) return;
    const place = this.marches.viewOf(this.followed)?.place;
    if (!place) this.clear();
    else this.camera.easeTowards(place.x, place.y);
  }

  // ---- letting go ------------------------------------------------------------------------------------------------

  /** Whether there was something to close. */
  clear(): boolean {
    const wasOpen = this.isMenuOpen;
    if (this.menu) this.light(this.menu.marchID, false);
    this.menu?.hidden();
    if (this.followed) {
      this.followed = '';
      this.camera.stop();
    }
    if (wasOpen) CGame.dispatchEvent(e.e10022);
    return wasOpen;
  }

  private onChange(march: WorldMarchData): void {
    if (march.objID !== this.menu?.marchID) return;
    if (march.IsStopModel || march.IsMusterWait) this.clear();
    else this.menu.syncDisplay();
  }

  private onGone(id: string): void {
    if (id === this.menu?.marchID) this.clear();
  }

  private onBattle({ lstMarch }: WorldAttackMovieData): void {
    if (this.followed && lstMarch.includes(this.followed)) this.clear();
  }
}

/** The player's own, or a rally that he has joined. */
const isPlayers = (march: WorldMarchData): boolean =>
  march.IsOwn ||
  (march.type === MarchType.Muster && worldMarches.checkInMusterMarch(march.teamMasterMarchID));
