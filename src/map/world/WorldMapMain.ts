// The world: a land of cities, camps and fields that is told piece by piece as the player moves over it. The view is made
// once and shown again for each stay.
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { SceneManager } from '#core/scenes/SceneManager';
import { StoryPlayer } from '#data/guide/StoryPlayer';
import { now, Point } from '#engine/index';
import { MarchType } from '#protocol/index';
import { ConstUI } from '#types/ConstUI';
import { e } from '#types/events';
import { TMapLayerType } from '#types/map';
import { CMapResCache } from '../data/CMapResCache';
import { followUps } from '../data/followUps';
import { mapFiles } from '../data/mapFiles';
import { ownCity } from '../data/ownCity';
import { tileAt } from '../data/TMapSpace';
import type { WorldMarchData } from '../data/WorldMarchData';
import { worldSight } from '../data/worldSight';
import { isOnItsWay } from '../messages/worldRequests';
import { MapCamera } from '../view/MapCamera';
import { MapFingers } from '../view/MapFingers';
import { MapView } from '../view/MapView';
import { whenLoaded } from '../view/whenLoaded';
import { GMapSubGangLandEffectLayer } from './GMapSubGangLandEffectLayer';
import { GMapSubMarchLayer } from './GMapSubMarchLayer';
import { GMapSubWorldObjectLayer } from './GMapSubWorldObjectLayer';
import type { Ground } from './Ground';
import { MarchSelection } from './MarchSelection';
import { RebelTalk } from './RebelTalk';
import { Sight } from './Sight';
import { TowerVolleys } from './TowerVolleys';
import { WorldMeadow } from './WorldMeadow';
import { WorldPictures } from './WorldPictures';
import { WorldScenery } from './WorldScenery';
import { WorldStream } from './WorldStream';
import { WorldTools } from './WorldTools';
import { WorldTouch } from './WorldTouch';

const SMALLEST = 0.8;
const LARGEST = 1.5;
const NORMAL = 1;

/** ms that the clouds wait for pictures at most. */
const PATIENCE = 5000;

const DIGGING: readonly MarchType[] = [MarchType.Ruins, MarchType.Treasure];

/** Where the way home is shown: shares of the screen's width from its middle. */
const POINTER = 0.35;

/**
 * A stay runs from initMap() through open(), which loads, lays out and starts listening, to
 * onDestroy(). Within it syncLayers() carries the camera's place to the layers, the stream and the
 * main screen, while events make the objects look again in between.
 */
export class WorldMapMain extends MapView {
  static {
    register('WorldMapMain', this);
  }

  /**
   * One Sight for all: objects and marches hold it, grounds get it in look(). Fields are set up in
   * the order they stand, so it has to come before the layers that take it, as objects before
   * rebels and marches before selection.
   */
  protected readonly sight = new Sight();
  private readonly stream = new WorldStream();
  private readonly volleys = new TowerVolleys();
  private readonly plates = new BaseSpriteLayer('menuNameLayer');
  readonly objects = new GMapSubWorldObjectLayer(this.sight, this.plates);
  private readonly rebels = new RebelTalk(this.objects);
  readonly marches = new GMapSubMarchLayer(this.sight);
  /** Doesn't move with the map. */
  protected readonly screen = new BaseSpriteLayer('uiLayer');
  readonly selection = new MarchSelection(this.marches, this.camera, this.screen);
  readonly tools = new WorldTools(this.camera);
  readonly touch = new WorldTouch(this.objects, this.selection, this.tools);
  readonly fingers = new MapFingers(this.camera, this.touch);
  private readonly stories = new StoryPlayer(
    { showTalk: (lines, done) => void CGame.ui.showPanel('GuideTalkPanel', lines, done, this) },
    () => CGame.guild?.checkNextStep(true),
  );
  /** The tile in the middle of the screen. */
  private readonly centre = new Point(-1, -1);
  /**
   * Handed to tileAt() at each call to spare a new Point. It must not be centre itself, which
   * still holds the last tile for the comparison.
   */
  private readonly scratch = new Point();
  /** Counts the stays: what was begun in one ends with it. */
  private stay = 0;
  /**
   * Set from the start of loading, not from the first picture: initMap() uses it to close a stay
   * that is still being opened.
   */
  private isUp = false;
  /** What the main screen has heard last of the player's own city. */
  private toldAway = false;

  constructor(
    private readonly grounds: readonly Ground[] = [
      new WorldMeadow(),
      new WorldScenery(TMapLayerType.FLOOR_BOTTOM),
      new WorldScenery(TMapLayerType.FLOOR_TOP),
      new WorldPictures(),
      new GMapSubGangLandEffectLayer(),
    ],
  ) {
    super('mapViewLayer', new MapCamera(SMALLEST, LARGEST));
    this.plates.touchEnabled = this.plates.touchChildren = false;
    // Children added later lie over earlier ones: grounds at the bottom, then objects, the
    // marches' ways, plates, marches and the tools on top.
    for (const layer of [...grounds, this.objects, this.marches.ways, this.plates, this.marches, this.tools])
      this.map.addChild(layer);
    this.screen.touchEnabled = false;
    this.addChild(this.screen);
    // The tools outlive a stay, so a change of the menu is reported only while one is up.
    this.tools.onMenu = () => void (this.isUp && this.report());
  }

  // ---- a stay ----------------------------------------------------------------------------------------------------

  initMap(x: number, y: number): void {
    if (this.isUp) this.onDestroy();
    void this.open(++this.stay, x, y);
  }

  /**
   * Each wait may outlast the stay. Since initMap() and onDestroy() both raise the count, isOver()
   * after each await keeps an old call from laying out or uncovering a newer stay.
   */
  private async open(stay: number, x: number, y: number): Promise<void> {
    const isOver = (): boolean => stay !== this.stay;
    // One deadline for both waits for pictures: if the grounds and the package take 3000 ms
    // together, the objects have 2000 left.
    const until = now() + PATIENCE;
    this.isUp = true;
    for (const picture of this.groundPictures) CMapResCache.it().hold(picture);
    await whenLoaded(this.groundPictures, until);
    if (isOver()) return;
    await this.loadPackage(ConstUI.SceneRes);
    if (isOver()) return;
    this.layOut(x, y);
    this.regEvent();
    this.onEnterFrame();
    await whenLoaded(this.objects.picturesInSight(), until);
    if (isOver()) return;
    SceneManager.it().hideMaskPanel();
    this.arrived();
  }

  /** Without them the clouds don't open. */
  protected get groundPictures(): string[] {
    return [WorldMeadow.url];
  }

  /** The clouds open. */
  protected arrived(): void {
    this.tools.placement.checkGangBuildInfo();
    // checkAutoOpenWnd() goes first: the tile to select is opened only if it answers false.
    if (!followUps.checkAutoOpenWnd()) this.openSelected();
    CGame.guild?.startHandCheck();
  }

  private layOut(x: number, y: number): void {
    const { mapRow, mapCol, tileWidth, tileHeight } = mapFiles.land;
    this.fitStage();
    this.stream.begin(worldSight.getSearchPos());
    // Half a tile at each side belongs to no row.
    this.camera.setMap((mapRow - 1) * tileWidth, ((mapCol - 1) * tileHeight) / 2);
    this.camera.zoomAt(NORMAL);
    this.jumpToTile(x, y);
  }

  /** Leaves nothing behind but itself. */
  onDestroy(): void {
    this.stay++;
    this.isUp = false;
    this.ignoreTouches();
    CGame.event.clear(this);
    // The stories listen with themselves as context, so clearing this view's listeners doesn't
    // reach them.
    CGame.event.clear(this.stories);
    this.stories.stop();
    this.selection.end();
    this.fingers.clear();
    this.camera.stop();
    // With its edges at zero, the next follow() reports a move even at the same place, so the
    // layers emptied below are filled again.
    this.sight.forget();
    this.rebels.clear();
    // Matches no tile of the map, so the first frame of the next stay reports its centre.
    this.centre.set(-1, -1);
    for (const layer of [...this.grounds, this.objects, this.marches, this.tools]) layer.clear();
    CMapResCache.it().clearAllRes();
  }

  protected regEvent(): void {
    const { event } = CGame;
    this.takeTouches();
    this.marches.listen();
    this.selection.begin();
    this.tools.listen();
    event.on(e.e20102, this.onList, this);
    event.on(e.e20049, this.onObject, this);
    event.on(e.e99999, this.onSecond, this);
    for (const news of [e.e71005, e.e32003, e.e32006, e.e35001, e.e35002, e.e68000] as const)
      event.on(news, this.onObject, this);
    event.on(e.e20037, this.onMarch, this);
    event.on(e.e20039, (_, march) => this.onMarch(march), this);
    event.on(e.e20036, this.touch.openTile, this.touch);
    event.on(e.e20061, this.openSelected, this);
    event.on(e.e20022, this.report, this);
    event.on(e.e20058, this.stories.play, this.stories);
  }

  // ---- the view --------------------------------------------------------------------------------------------------

  protected override syncLayers(time: number): void {
    const { camera, sight } = this;
    this.selection.follow(this.fingers.isDragging);
    // True only when the stepped edges have changed: the looks of all layers run then. Between
    // steps only grounds that are still bare look again.
    if (sight.follow(camera)) {
      for (const ground of this.grounds) ground.look(sight);
      this.objects.moveOn();
      this.marches.look();
      this.tools.probe.check();
    } else for (const ground of this.grounds) if (ground.isBare) ground.look(sight);
    for (const ground of this.grounds) ground.play?.(time);
    this.marches.follow(time);
    this.tools.follow(this.fingers.count > 0);
    const { tileWidth, tileHeight } = mapFiles.land;
    const { x, y } = tileAt(camera.x, camera.y, tileWidth, tileHeight, this.scratch);
    // Reports go out from here when the middle enters another tile, not with each frame.
    if (x !== this.centre.x || y !== this.centre.y) {
      this.centre.set(x, y);
      worldSight.setCurrentViewPos(x, y);
      this.report();
    }
    this.stream.follow(this.centre, camera);
  }

  private onList(): void {
    this.tools.placement.checkGangBuildInfo();
    this.stream.hear(worldSight.getSearchPos());
    this.onObject();
    this.openSelected();
  }

  private onSecond(): void {
    this.objects.count();
    this.rebels.turn();
    this.volleys.update();
  }

  /** Who digs somewhere is named there. */
  private onMarch(march: WorldMarchData | null): void {
    if (march && DIGGING.includes(march.type)) this.onObject();
  }

  /**
   * Objects look first, since isHomeAway asks them; the main screen hears of it only if the answer
   * differs from the last one told.
   */
  private onObject(): void {
    this.objects.look();
    if (this.isHomeAway !== this.toldAway) this.report();
  }

  /** Who wants to be elsewhere leaves the army that he has followed. */
  override jumpToTile(x: number, y: number): void {
    this.selection.clear();
    super.jumpToTile(x, y);
    this.camera.stop();
    // After the jump, so that the stream takes the camera at its new place.
    this.stream.jump(this.camera);
  }

  /**
   * Called on arrival, with each list and by an event. If it returns early, the wish is kept for a
   * later call; once taken, it's cleared before the tile opens, so it opens once.
   */
  private openSelected(): void {
    const tile = worldSight.getAutoSelectPos();
    // An earlier list doesn't tell what stands there.
    if (!tile || !this.isUp || isOnItsWay()) return;
    worldSight.clearAutoSelectPos();
    this.onEnterFrame();
    this.touch.openTile(tile.x, tile.y);
  }

  private get isHomeAway(): boolean {
    return !this.objects.isInSight(ownCity.selfInfo.objId);
  }

  /** Tells the main screen where the player looks, and the way home. */
  private report(): void {
    const { centre, camera } = this;
    const { xTile, yTile } = ownCity.selfInfo;
    // In tiles, rounded down: from 100, 100 to a city at 103, 104 it's 5.
    const far = Math.floor(Math.hypot(centre.x - xTile, centre.y - yTile));
    const [left, top] = mapFiles.getMapCellPosXY(xTile, yTile);
    // On the screen y grows downwards, so a city straight to the right gives 0 and one straight
    // above -90 degrees. With the 90 added below they become 90 and 0: a turn clockwise from up.
    const angle = Math.atan2(top - camera.y, left - camera.x);
    // On a screen 750 wide the reach is 262.5, so for a city straight to the right the pointer
    // stands at x 637.5, halfway down.
    const reach = POINTER * camera.stageWidth;
    const pointer: [number, number] = [
      camera.stageWidth / 2 + reach * Math.cos(angle),
      camera.stageHeight / 2 + reach * Math.sin(angle),
    ];
    // Kept without regard to the menu, so onObject() compares like with like; only isShown takes
    // the menu into account.
    this.toldAway = this.isHomeAway;
    // The pointer would lie on the menu's buttons.
    const isShown = this.toldAway && !this.tools.isMenuOpen;
    CGame.dispatchEvent(e.e10016, String(far), (angle * 180) / Math.PI + 90, pointer, isShown);
    CGame.dispatchEvent(e.e10015, centre.x, centre.y, this.map.x, this.map.y);
  }
}
