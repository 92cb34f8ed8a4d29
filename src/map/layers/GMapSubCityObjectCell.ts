// A unit on the board of a city, or the mist over a locked area. It's drawn when it first comes near the screen.
import type { Armature } from '#core/movie/Armature';
import { register } from '#core/registry';
import { ObjectPool } from '#core/runtime/ObjectPool';
import type { MapViewCellData } from '../data/MapViewCellData';
import { mapFiles } from '../data/mapFiles';
import { SceneCityObject } from '../objects/SceneCityObject';
import { MapObjectCell } from './MapObjectCell';

export class GMapSubCityObjectCell extends MapObjectCell<SceneCityObject> {
  static {
    register('GMapSubCityObjectCell', this);
  }

  /** Over the mist of an area. */
  cloudMovie: Armature | null = null;
  /** The city is another player's. */
  isVisitModel = false;
  /** It has been drawn since its data was set. */
  isDrawn = false;
  private away = false;

  /** Something else shows the unit for the moment: the player holds it, or it's still on its way. */
  get isAway(): boolean {
    return this.away;
  }

  set isAway(away: boolean) {
    this.away = away;
    this.visible = !away;
  }

  protected makeView(): SceneCityObject {
    return ObjectPool.it().pop(SceneCityObject);
  }

  initObject(): void {
    this.visible = true;
    this.isDrawn = false;
  }

  /** Shows with `resetDisplay`. */
  setData(data: MapViewCellData | null): void {
    this.cellData.copy(data);
    this.isDrawn = false;
  }

  resetDisplay(): void {
    const { cellData } = this;
    const { xTile, yTile, resType, cfgID, unitID, tileDataID } = cellData;
    this.clearAllMovie();
    this.isDrawn = true;
    const seen = !this.away;
    if (tileDataID > 0 && mapFiles.getCityMapTileInfo(tileDataID)?.IsMaskTileHead) {
      this.ensureView().setMaskData(xTile, yTile, tileDataID);
      this.visible = seen;
    } else if (cfgID > 0 || unitID) {
      const view = this.ensureView();
      view.isVisitModel = this.isVisitModel;
      view.setData(xTile, yTile, resType, cfgID, unitID);
      // Wounds and captives are the model's own.
      if (!this.isVisitModel) this.playStatueMovie();
      this.visible = seen;
    } else this.clearView();
    this.rename();
  }

  /** What the unit would become. */
  setVisualData(cfgId: number): void {
    this.shown?.setVisualData(cfgId);
  }

  playBoxOpenEffect(): void {
    this.shown?.playBoxOpenEffect();
  }

  override onDestroy(): void {
    this.cloudMovie?.destroy();
    this.cloudMovie = null;
    super.onDestroy();
    this.isVisitModel = this.isDrawn = this.away = false;
  }
}
