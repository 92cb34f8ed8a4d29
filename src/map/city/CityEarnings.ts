// What the city earns flies to where it's kept: gold, experience, what was in a box.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { getCostCfgID } from '#data/items/amounts';
import { Point, Tween } from '#engine/index';
import { BuildType, type ItemPair, type MainCityObj, type Received, TokenType } from '#protocol/index';
import { e } from '#types/events';
import { MenuCode, menuButtonName } from '#types/menuCode';
import { cityBuildings } from '../data/cityBuildings';
import { cityUnits } from '../data/cityUnits';
import { ComAddCost } from '../layers/ComAddCost';
import type { GMapMovieLayer } from '../layers/GMapMovieLayer';
import type { CityScene } from './CityScene';
import type { CitySelection } from './CitySelection';

const OPEN_MS = 1200;
/** Beside the middle of the harvester's seal, in pixels. */
const ASIDE = 25;

interface Box {
  Id: string;
  Award: readonly ItemPair[];
  Obj?: Received<MainCityObj>;
}

export class CityEarnings {
  constructor(
    private readonly scene: CityScene,
    private readonly selection: CitySelection,
    private readonly coins: GMapMovieLayer,
  ) {}

  listen(): void {
    const { event } = CGame;
    event.on(e.e20027, this.onGold, this);
    event.on(e.e20081, this.onGold, this);
    event.on(e.e20033, this.onHarvest, this);
    event.on(e.e20026, this.onRedPacket, this);
    event.on(e.e20028, this.onExperience, this);
    event.on(e.e20031, this.onCollected, this);
    event.on(e.e20018, this.onBox, this);
    event.on(e.e20101, this.onBlessed, this);
  }

  ignore(): void {
    CGame.event.clear(this);
  }

  /** Of a button over the building, its first one by default, or the building's middle. */
  private placeOf(id: string, button = 'btnOne'): Point | null {
    const isPicked = cityUnits.selectUnitID === id;
    const cell = isPicked ? this.selection.cell : this.scene.board.cellOf(id);
    if (!cell) return null;
    const { menus, camera } = this.scene;
    const place = isPicked ? this.selection.menu.getButtonPos(button) : menus.getButtonPos(id, button);
    return place ?? camera.toStage(cell.centerX, cell.centerY, new Point());
  }

  private onGold(id: string, amount: number): void {
    const from = this.placeOf(id);
    if (!from) return;
    CGame.dispatchEvent(e.e10011, from.x, from.y - CGame.uiTopOffset);
    ComAddCost.float(from, getCostCfgID(TokenType.Gold), amount);
    this.scene.menus.refreshUnit(id);
  }

  private onHarvest(amount: number): void {
    const harvester = cityBuildings.getBuildUnitByType(BuildType.Harvester);
    if (harvester) this.onGold(harvester.objId, amount);
  }

  /** What was in it flies from the palace. */
  private onRedPacket(): void {
    const hall = cityBuildings.getBuildUnitByType(BuildType.MainCity);
    const from = hall && this.placeOf(hall.objId);
    if (from) CGame.dispatchEvent(e.e10012, from.x, from.y - CGame.uiTopOffset);
  }

  /** A building is new, or a camp has trained somebody: it shows what that cost. */
  private onExperience(id: string): void {
    const unit = cityUnits.getCityUnitByID(id);
    const row = unit?.IsBuildUnit ? csvMgr.getDataById('Build', unit.cfgID) : null;
    const from = row && this.placeOf(id, row.Production > 0 ? menuButtonName(MenuCode.Train) : undefined);
    if (!from) return;
    const troops = row.Production > 0 ? csvMgr.getDataById('Arms', row.Production) : null;
    const [cost] = listCell<ItemPair>(troops?.Cost);
    if (cost) ComAddCost.float(from, cost[0], -cost[1]);
    // The view may be on its way to where the next house will stand.
    const [x, y] = this.scene.camera.way;
    CGame.dispatchEvent(e.e10010, from.x + x, from.y + y - CGame.uiTopOffset);
  }

  /** From a house to the harvester. */
  private onCollected(from: Point | null): void {
    const harvester = cityBuildings.getBuildUnitByType(BuildType.Harvester);
    const to = harvester && this.placeOf(harvester.objId);
    if (!from || !to) return;
    const { camera } = this.scene;
    this.coins.playMoneyMovie(
      camera.toMapX(from.x),
      camera.toMapY(from.y),
      camera.toMapX(to.x) - ASIDE,
      camera.toMapY(to.y) - ASIDE,
    );
  }

  /** A talent of the player has filled the stores: every house gives something. */
  private onBlessed(): void {
    const hall = cityBuildings.getBuildUnitByType(BuildType.MainCity);
    const to = hall && this.scene.board.cellOf(hall.objId);
    if (!to) return;
    for (const { cellData, parent, centerX, centerY } of this.scene.board.units)
      if (parent && cityUnits.getCityUnitByID(cellData.unitID)?.buildType === BuildType.House)
        this.coins.playMoneyMovie(centerX, centerY, to.centerX, to.centerY);
  }

  /** The box is gone from the model already; here it opens first. */
  private onBox({ Id, Award, Obj }: Box): void {
    const { board, camera } = this.scene;
    const cell = board.release(Id);
    if (!cell) return;
    cell.playBoxOpenEffect();
    Tween.get(cell, { override: true })
      .wait(OPEN_MS)
      .call(() => {
        const place = camera.toStage(cell.centerX, cell.centerY, new Point());
        board.drop(cell);
        const found = Obj?.Id ? board.cellOf(Obj.Id) : null;
        if (found) found.isAway = false;
        if (Award.length === 0) return;
        CGame.dispatchEvent(e.e10013, Award, place);
        App.U.tipIconAc(Award);
      });
    if (Obj?.Id) this.hideUntilOpen(Obj.Id);
  }

  /** Who was in the box comes to the board at once, but isn't seen before it's open. */
  private hideUntilOpen(id: string): void {
    const onAdded = (added: string): void => {
      if (added !== id) return;
      const cell = this.scene.board.cellOf(id);
      if (cell) cell.isAway = true;
      CGame.event.off(e.e20023, onAdded, this);
    };
    CGame.event.on(e.e20023, onAdded, this);
  }
}
