// How a city is shown, the player's own or one that he visits: its ground, what stands on it and the menus over it.
import { Armature } from '#core/movie/Armature';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { SceneManager } from '#core/scenes/SceneManager';
import { now, resources, type Texture } from '#engine/index';
import { ARMDef } from '#types/ARMDef';
import { ConstUI } from '#types/ConstUI';
import { CMapResCache } from '../data/CMapResCache';
import { mapFiles } from '../data/mapFiles';
import { tutorial } from '../data/tutorial';
import { MapCamera } from '../view/MapCamera';
import { MapView } from '../view/MapView';
import { whenLoaded } from '../view/whenLoaded';
import { CityBoard } from './CityBoard';
import { CityGround } from './CityGround';
import { CityMenus } from './CityMenus';

/** While a new player sees nothing but his first steps. */
const CLOSE = 1.4;

const BIRDS = { x: 2555, y: 1825, speed: 0.5 };

/** ms that the clouds wait for pictures at most. */
const PATIENCE = 12_000;

export interface Scales {
  smallest: number;
  normal: number;
  largest: number;
}

export abstract class CityView extends MapView {
  readonly ground = new CityGround('bgLayer', this.camera, false);
  readonly over = new CityGround('wellLayer', this.camera, true);
  readonly board: CityBoard;
  readonly menus: CityMenus;
  protected readonly sky = new BaseSpriteLayer('topEffectLayer');
  private birds: Armature | null = null;
  /** Counts the stays: what was begun in one ends with it. */
  private stay = 0;
  protected isUp = false;

  constructor(
    name: string,
    private readonly scales: Scales,
    isVisit: boolean,
  ) {
    super(name, new MapCamera(scales.smallest, scales.largest));
    this.board = new CityBoard(this.camera, isVisit);
    this.menus = new CityMenus(this.camera, isVisit);
    this.sky.touchEnabled = this.sky.touchChildren = false;
  }

  /** Shows the city around a tile; the clouds part when its first pictures are there. */
  initMap(x: number, y: number): void {
    if (this.isUp) this.onDestroy();
    void this.open(++this.stay, x, y);
  }

  private async open(stay: number, x: number, y: number): Promise<void> {
    const isOver = (): boolean => stay !== this.stay;
    const until = now() + PATIENCE;
    this.isUp = true;
    const firstPiece = mapFiles.getCurrentBigMapTileUrl(0, 0);
    CMapResCache.it().hold(firstPiece, true);
    await whenLoaded([firstPiece], until);
    if (isOver()) return;
    this.layGround(firstPiece, x, y);
    await this.loadPackage(ConstUI.SceneRes);
    if (isOver()) return;
    this.board.fill();
    this.regEvent();
    if (this.hasBirds) {
      const { x, y, speed } = BIRDS;
      this.birds = Armature.create(this.sky, ARMDef.NIAO, ARMDef.NIAO, x, y, 0, speed);
    }
    this.onEnterFrame();
    await whenLoaded([...this.ground.pictures(), ...this.board.picturesInSight()], until);
    if (isOver()) return;
    SceneManager.it().hideMaskPanel();
    await this.loadPackage(ConstUI.CommonRes);
    if (isOver()) return;
    this.menus.visible = true;
    this.arrived();
  }

  private layGround(firstPiece: string, x: number, y: number): void {
    const { mapRow, mapCol, tileWidth, tileHeight } = mapFiles.current;
    const [width, height] = [mapRow * tileWidth, (mapCol * tileHeight) / 2];
    const piece = resources.get<Texture>(firstPiece) ?? resources.get<Texture>(ConstUI.cityMainBgLoop);
    this.fitStage();
    this.camera.setMap(width, height);
    this.camera.zoomAt(tutorial.showsBuildButton ? this.scales.normal : CLOSE);
    if (piece) for (const layer of [this.ground, this.over]) layer.fill(piece, width, height);
    this.jumpToTile(x, y);
  }

  protected abstract regEvent(): void;
  protected abstract readonly hasBirds: boolean;

  /** The clouds open, and everything can be used. */
  protected arrived(): void {}

  protected override syncLayers(time: number): void {
    this.ground.sync();
    this.over.sync();
    this.board.sync(time);
    this.menus.sync();
  }

  /** Leaves nothing behind but itself. */
  onDestroy(): void {
    this.stay++;
    this.isUp = false;
    this.ignoreTouches();
    this.fingers.clear();
    this.camera.stop();
    this.birds?.destroy();
    this.birds = null;
    for (const layer of [this.ground, this.board, this.over, this.menus]) layer.clear();
    CMapResCache.it().clearAllRes();
  }
}
