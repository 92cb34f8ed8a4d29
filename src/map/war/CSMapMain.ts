// The war between servers: the world's map at sea. Everybody who fights in it has a city on an island there.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { filesOf } from '#core/movie/Armature';
import { register } from '#core/registry';
import { LoadAsync } from '#core/resources/LoadAsync';
import { Bitmap, type Texture } from '#engine/index';
import { MapObjType } from '#protocol/index';
import { e } from '#types/events';
import { TMapLayerType } from '#types/map';
import type { WorldMapUnitData } from '../data/WorldMapUnitData';
import { worldRequests } from '../messages/worldRequests';
import { WorldMapMain } from '../world/WorldMapMain';
import { WorldScenery } from '../world/WorldScenery';
import { CityTarget } from './CityTarget';
import { GMapSubCSBgImageLayer, SEA_WAVES } from './GMapSubCSBgImageLayer';
import { GMapSubCSSucffleIslandLayer, ISLAND } from './GMapSubCSSucffleIslandLayer';
import { MapBorder } from './MapBorder';

const DEEP_SEA = 'haishui';
/** Beyond the screen's edges. */
const OVER = 50;
const RADAR = 'leida';
const CHOOSING = 'WorldPlayerCitySelectedPanel';

/**
 * Adds islands, waves and the choice of a target city to the world map. Its own listeners join
 * those of the parent class.
 */
export class CSMapMain extends WorldMapMain {
  static {
    register('CSMapMain', this);
  }

  /**
   * A child of the whole scene and not of the map, so it is laid out by the size of the stage in
   * fitStage and not by tiles.
   */
  private readonly deep = new Bitmap();
  private readonly target = new CityTarget();

  /**
   * The layer is made as a default parameter because it is needed in the list for super(), before
   * `this` may be used, and must be the same object that the field keeps afterwards.
   */
  constructor(private readonly islands = new GMapSubCSSucffleIslandLayer()) {
    super([
      ...[new GMapSubCSBgImageLayer(), new MapBorder()],
      ...[new WorldScenery(TMapLayerType.FLOOR_BOTTOM), new WorldScenery(TMapLayerType.FLOOR_TOP)],
      islands,
    ]);
    this.deep.touchEnabled = false;
    // Index 0 puts it beneath all that the parent class has added.
    this.addChildAt(this.deep, 0);
    this.map.addChild(this.target);
    // Marches ask the islands that stand at that moment. These are only the ones raised for the
    // current sight, so a city out of sight doesn't count as land.
    this.marches.isLand = (x, y) => islands.reach(x, y);
    LoadAsync.it().load<Texture>(
      DEEP_SEA,
      (texture) => {
        this.deep.texture = texture;
      },
      this,
    );
  }

  protected override get groundPictures(): string[] {
    return [SEA_WAVES, DEEP_SEA, ...filesOf(ISLAND)];
  }

  /**
   * On a stage of 1000 by 600 the picture starts at -50, -50 and measures 1100 by 700, so it
   * reaches 50 pixels past each edge.
   */
  protected override fitStage(): void {
    super.fitStage();
    const { deep, width, height } = this;
    deep.x = deep.y = -OVER;
    deep.width = width + 2 * OVER;
    deep.height = height + 2 * OVER;
  }

  protected override arrived(): void {
    CGame.ui.showPanel('CSScuffleLoginPanel');
  }

  protected override regEvent(): void {
    super.regEvent();
    const { event } = CGame;
    for (const change of [e.e20102, e.e20049] as const) event.on(change, this.onCities, this);
    event.on(e.e100103, this.goToFound, this);
    event.on(e.e100104, this.beginChoice, this);
    event.on(e.e100105, this.endChoice, this);
  }

  /**
   * Cities can change while the view stands still, so the islands are compared again with the last
   * sight. The target goes if no city is left under it.
   */
  private onCities(): void {
    this.islands.look(this.sight);
    this.target.check();
  }

  /** Somebody was searched for and found. */
  private goToFound({ X, Y }: { X: number; Y: number }): void {
    // The request isn't sent here but handed to the panel as a callback, along with the name of
    // the movie.
    const go = (): void => worldRequests.sendWorldMapInfo(X, Y);
    CGame.ui.showPanel('ComMoviePanel', RADAR, RADAR, go);
  }

  // ---- a scroll is used on another player's city -------------------------------------------------------------------

  private beginChoice(): void {
    // This callback is also the mark that a choice is running: endChoice does nothing without it.
    this.touch.onChoice = (unit) => this.choose(unit);
    this.tools.hiddenTileSelectMenu();
    this.selection.clear();
    CGame.dispatchEvent(e.e20064);
    CGame.ui.showPanel(CHOOSING);
  }

  private choose(unit: WorldMapUnitData | null): void {
    // Nothing under the finger leaves the earlier choice as it is. The player's own city, or
    // anything that isn't a city, takes it back.
    if (!unit) return;
    const isOthers = unit.type === MapObjType.Player && unit.userID !== App.P.getUserId();
    this.target.choose(isOthers ? unit : null);
  }

  private endChoice(): void {
    // Makes a second call harmless. onDestroy calls this in any case, and without a running choice
    // no panel is hidden and no event sent.
    if (!this.touch.onChoice) return;
    this.touch.onChoice = null;
    this.target.choose(null);
    CGame.ui.hidePanelByName(CHOOSING);
    CGame.dispatchEvent(e.e20065);
  }

  override onDestroy(): void {
    // Comes before the parent's cleanup, as ending a choice still uses the touch handling and the
    // target.
    this.endChoice();
    super.onDestroy();
  }
}
