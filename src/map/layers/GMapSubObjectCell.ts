// The unit that the player has picked up, or the building that he is about to place: it lies above all others and shows
// whether it may stand where it is.
import { register } from '#core/registry';
import { Point } from '#engine/index';
import { freePlaces } from '../data/freePlaces';
import type { MapViewCellData } from '../data/MapViewCellData';
import { mapFiles } from '../data/mapFiles';
import { type Tile, tileAt } from '../data/TMapSpace';
import { SceneTileObj } from '../objects/SceneTileObj';
import { MapObjectCell } from './MapObjectCell';

const scratch = new Point();

export class GMapSubObjectCell extends MapObjectCell<SceneTileObj> {
  static {
    register('GMapSubObjectCell', this);
  }

  private selected = false;

  constructor(
    name: string,
    /** Half transparent: the building isn't there yet. */
    private readonly isGhost: boolean,
  ) {
    super();
    this.name = name;
    this.visible = false;
  }

  /** The tutorial knows these two by their roles. */
  protected override rename(): void {}

  protected makeView(): SceneTileObj {
    const view = new SceneTileObj();
    view.visualViewModel = this.isGhost;
    view.isSelectModel = !this.isGhost;
    return view;
  }

  setData(data: MapViewCellData): void {
    this.cellData.copy(data);
    this.resetDisplay();
  }

  resetDisplay(): void {
    const { xTile, yTile, resType, cfgID, unitID } = this.cellData;
    this.clearAllMovie();
    if (cfgID <= 0 && !unitID) {
      this.clearView();
      return;
    }
    this.ensureView().setData(xTile, yTile, resType, cfgID, unitID);
    this.playStatueMovie();
    this.visible = true;
  }

  setSelected(selected: boolean): void {
    this.selected = selected;
    if (!selected) this.hiddenTiles();
  }

  /** Whether its ground is free there; while it's selected, the ground shows it. */
  updateState(x: number, y: number, takes = true): boolean {
    if (takes) this.setCellIndex(x, y);
    if (!this.selected) return false;
    const fits = freePlaces.checkIsCanUse(x, y, this.viewSize) !== null;
    this.showGround(fits);
    return fits;
  }

  showGround(isGood: boolean): void {
    if (this.selected) this.shown?.setDragStatue(!isGood, true);
  }

  hiddenTiles(): void {
    this.shown?.setDragStatue(false, false);
  }

  /** The tile whose middle its lowest tile lies nearest to. */
  get tileBelow(): Tile {
    const { x, y } = tileAt(
      this.posHeadX,
      this.posHeadY,
      mapFiles.getTileWidth(),
      mapFiles.getTileHeight(),
      scratch,
    );
    return [x, y];
  }

  clean(): void {
    this.stopHiddenMovie();
    this.clearView();
    this.selected = false;
    this.cellData.copy(null);
  }
}
