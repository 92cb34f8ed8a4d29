// The garrison of a famous city or of the emperor's: the player's own army first, then all others.
import { LMgr } from '#core/language/LMgr';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import { e } from '#types/events';
import { UI_WorldCityArmyInfoPane } from '#ui/bindings/SceneRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { emperorCity, famousCity, type Garrison } from './garrisons';
import { WorldCityArmyInfoCell } from './WorldCityArmyInfoCell';

/**
 * Shows a garrison as one flat list in which strings are headings and the rest are marches. The
 * `Garrison` chosen on opening covers the difference between the two kinds of city and does the
 * asking. Events then either ask again or call `syncDisplay`, which builds the rows anew from what
 * the garrison holds. The checks for departures and arrivals go over those same rows.
 */
const OWN = 20801;
const OTHERS = 20802;

/** Second argument of the window. */
const EMPEROR = 2;

export class WorldCityArmyInfoPanel extends UIWindow<UI_WorldCityArmyInfoPane> {
  static {
    this.register(UI_WorldCityArmyInfoPane, { name: 'WorldCityArmyInfoPanel', title: 20787 });
  }

  private city = 0;
  private garrison!: Garrison;
  /** Titles and armies. */
  private rows: readonly (string | WorldMarchData)[] = [];
  private showRows!: ShowRows<string | WorldMarchData>;
  private count: readonly [inside: number, room: number] = [0, 0];

  override onInit(city: number, kind = 0, unit?: WorldMapUnitData): void {
    const { lstPlayer } = this.view;
    this.city = city;
    // The emperor's city needs its map unit as well; without one the window falls back to
    // `famousCity`.
    this.garrison = kind === EMPEROR && unit ? emperorCity(unit) : famousCity(city);
    this.showRows = this.rowsOf(lstPlayer, WorldCityArmyInfoCell, (cell, row) => {
      if (typeof row === 'string') cell.showTitle(row);
      else if (row) cell.showArmy(row, this.garrison);
    });
    // Draws what is already known before the answer comes.
    this.syncDisplay();
    this.garrison.ask();
  }

  protected override regEvent(): void {
    const isThis = (city: number): boolean => city === this.city;
    this.listen(e.e32009, (city) => isThis(city) && this.syncDisplay());
    this.listen(e.e32011, (city) => isThis(city) && this.garrison.ask());
    this.listen(e.e32010, ({ CId = 0, Num = 0, MNum = 0 }) => isThis(CId) && this.showCount(Num, MNum));
    this.listen(e.e20037, this.followOwn);
    this.listen(e.e99999, this.askForArrivals);
    // The events below carry no city id to compare, so a window opened for a city with an id above
    // 0 must not listen to them.
    if (this.city > 0) return;
    this.listen(e.e71007, this.syncDisplay);
    this.listen(e.e71009, () => this.garrison.ask());
    this.listen(e.e71004, ({ Num = 0, MNum = 0 }) => this.showCount(Num, MNum));
    // The player's army has left.
    this.listen(e.e20009, this.hiddenSelf);
  }

  private showCount(inside: number, room: number): void {
    // Kept in a field because each rebuild of the rows writes it into the second heading; until
    // the first count arrives that reads 0 and 0.
    this.count = [inside, room];
    this.syncDisplay();
  }

  private syncDisplay(): void {
    const { garrison } = this;
    const own = garrison.own();
    // The player's own army has a place of its own above, so it is left out here; without one the
    // id is undefined and the others all stay.
    const others = garrison.armies().filter(({ objID }) => objID !== own?.objID);
    // A garrison that isn't open shows no rows, not even the headings.
    this.rows = garrison.isOpen()
      ? [...(own ? [LMgr.TN(OWN), own] : []), LMgr.Targs(OTHERS, ...this.count), ...others]
      : [];
    this.showRows(this.rows);
  }

  /** It may have been called home. */
  private followOwn(march: WorldMarchData): void {
    const isListed = this.rows.some((row) => typeof row !== 'string' && row.objID === march.objID);
    // Marches of other players, and own ones that aren't in this list, cause no request.
    if (march.IsOwn && isListed) this.garrison.ask();
  }

  /** The server's clock says when they are inside: asked once a second at most. */
  private askForArrivals(): void {
    // Due is a march that is still under way, not on its way back, and has no time left. It stays
    // due until new data replaces it, so the request is repeated with each tick.
    const isDue = (row: string | WorldMarchData): boolean =>
      typeof row !== 'string' && !row.IsStopModel && !row.IsReturn && row.getLastSec() <= 0;
    if (this.rows.some(isDue)) this.garrison.ask();
  }
}
