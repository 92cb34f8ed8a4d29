// What lies over the objects of the world and takes taps itself: the menu of a free tile, and what is being placed.
import { CGame } from '#core/hub/CGame';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { endDoubleTap, Point, Rectangle } from '#engine/index';
import { e } from '#types/events';
import { mapFiles } from '../data/mapFiles';
import { tileAt } from '../data/TMapSpace';
import { wars } from '../data/wars';
import { worldGround } from '../data/worldGround';
import { footprintBox } from '../view/footprint';
import { GroundMark } from '../view/GroundMark';
import type { MapCamera } from '../view/MapCamera';
import { type Box, wayToFreePlace } from './freePlace';
import { GMapSubWorldExtendMenuCell } from './GMapSubWorldExtendMenuCell';
import { MapViewTileSelectObject } from './MapViewTileSelectObject';
import { WorldPlacement } from './WorldPlacement';

/** Page of the menu: nobody builds there. */
const AT_SEA = 18;
/** Between the tile and its menu. */
const GAP = 8;
/** Between the player's head and the place; in between the main screen tells what else it covers. */
const HEAD = 286;
const FOOT = 456;
/** Where it's narrow, the menu may reach so far over the rims of what stands beside it. */
const RIM = 30;

const scratch = new Point();

const withoutRim = ({ left, right, top, bottom }: Box): Box => ({
  left: left + RIM,
  right: right - RIM,
  top,
  bottom,
});

export class WorldTools extends BaseSpriteLayer {
  readonly placement: WorldPlacement;
  readonly probe = new GMapSubWorldExtendMenuCell();
  private readonly mark = new GroundMark();
  private readonly tileBox = new Rectangle();
  private menu: MapViewTileSelectObject | null = null;
  private wasTouched = false;
  /** The menu of a free tile opens or closes. */
  onMenu: () => void = () => undefined;

  constructor(private readonly camera: MapCamera) {
    super('placeLayer');
    this.addChild(this.probe);
    this.addChild(this.mark);
    this.placement = new WorldPlacement(camera, this);
  }

  listen(): void {
    this.placement.listen();
    CGame.event.on(e.e20042, this.hiddenTileSelectMenu, this);
    CGame.event.on(e.e33041, this.probe.check, this.probe);
    this.probe.check();
  }

  /** Once a frame; `isTouched`: fingers are on the map. */
  follow(isTouched: boolean): void {
    if (this.wasTouched && !isTouched) this.placement.checkReach(true);
    this.wasTouched = isTouched;
    this.placement.follow();
  }

  // ---- a free tile -----------------------------------------------------------------------------------------------

  get isMenuOpen(): boolean {
    return this.menu?.isVisible ?? false;
  }

  /** A tap on free ground opens its menu, the next one closes it. */
  tap(x: number, y: number): void {
    const { camera } = this;
    const { tileWidth, tileHeight } = mapFiles.land;
    const tile = tileAt(camera.toMapX(x), camera.toMapY(y), tileWidth, tileHeight, scratch);
    this.checkFloorTouch(tile.x, tile.y);
  }

  checkFloorTouch(x: number, y: number): void {
    const closes = this.isMenuOpen;
    this.hiddenTileSelectMenu();
    if (!closes && mapFiles.checkTileAction(x, y)) this.openMenu(x, y);
  }

  private openMenu(x: number, y: number): void {
    this.menu ??= this.makeMenu();
    const { displayObject, objWidth, objHeight } = this.menu;
    if (!displayObject) return;
    const { tileWidth, tileHeight } = mapFiles.land;
    const [left, top] = mapFiles.getMapCellPosXY(x, y);
    this.menu.menuType = wars.InCSMap ? AT_SEA : worldGround.GetWorldFloorPlaceInfo(x, y).menuType;
    this.menu.setClickWorldPos(x, y);
    this.menu.isVisible = true;
    displayObject.x = left + (tileWidth - objWidth) / 2;
    displayObject.y = top - objHeight - GAP;
    this.mark.x = left;
    this.mark.y = top;
    this.mark.show(footprintBox(1, tileWidth, tileHeight, this.tileBox), true);
    this.bringIntoView(left + tileWidth / 2, top, objWidth, objHeight);
    this.onMenu();
    // The second half would close it again, or press what has come under the finger.
    endDoubleTap();
  }

  /** A menu at the edge of the screen couldn't be used. */
  private bringIntoView(x: number, bottom: number, width: number, height: number): void {
    const { camera } = this;
    const { x: stageX, y: stageY } = camera.toStage(x, bottom - height / 2, scratch);
    const [across, down] = [(width * camera.scale) / 2 + GAP, (height * camera.scale) / 2 + GAP];
    const menu = { left: stageX - across, right: stageX + across, top: stageY - down, bottom: stageY + down };
    const { uiTopOffset: top } = CGame;
    const frame = { left: 0, right: camera.stageWidth, top: HEAD + top, bottom: camera.stageHeight - FOOT };
    const edges = CGame.ui.getPanel('HudWnd')?.edges ?? [];
    const way = wayToFreePlace(menu, frame, edges) ?? wayToFreePlace(menu, frame, edges.map(withoutRim));
    if (way && (way.x !== 0 || way.y !== 0))
      camera.easeTowards(camera.x - way.x / camera.scale, camera.y - way.y / camera.scale);
  }

  private makeMenu(): MapViewTileSelectObject {
    const menu = MapViewTileSelectObject.open((record) => this.placement.start(record));
    if (menu.displayObject) this.addChild(menu.displayObject);
    return menu;
  }

  hiddenTileSelectMenu(): void {
    this.mark.hide();
    if (!this.menu || !this.isMenuOpen) return;
    this.menu.isVisible = false;
    this.onMenu();
  }

  clear(): void {
    CGame.event.clear(this);
    CGame.event.clear(this.probe);
    this.probe.clear();
    this.placement.clear();
    this.hiddenTileSelectMenu();
  }
}
