// The gold of houses: each gives some every minute, collected by hand or by the harvester while it runs.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { BuildType, type ById } from '#protocol/index';
import { CDefine } from '#types/map';
import { cityUnits } from './cityUnits';
import type { MapUnitData } from './MapUnitData';

function houses(): MapUnitData[] {
  return [...cityUnits.getAllUnit().values()].filter(({ buildType }) => buildType === BuildType.House);
}

const outputOf = ({ cfgID }: MapUnitData): number => csvMgr.getDataById('Build', cfgID)?.Value ?? 0;

/** With what research, heroes and the story add to it. */
const yieldOf = (house: MapUnitData): number =>
  Math.floor(outputOf(house) * (1 + App.P.getAttrib().getData('Gold', false)));

const isDue = ({ houseTime }: MapUnitData): boolean =>
  houseTime > 0 && CGame.time.getLastSec(houseTime) === 0;

export const houseIncome = {
  IsAutoGetMoney: (): boolean => CGame.time.getLastSec(App.P.getHarvesterEndTime() ?? 0) > 0,

  /** Its gold is there, and only the player can fetch it. */
  isWaiting: ({ houseTime }: MapUnitData): boolean =>
    !houseIncome.IsAutoGetMoney() && CGame.time.getLastSec(houseTime) === 0,

  HasHouseGetGold: (): boolean => !houseIncome.IsAutoGetMoney() && houses().some(isDue),

  /** Gold of all houses each minute. */
  getTotalHouseOutput: (): number => houses().reduce((sum, house) => sum + yieldOf(house), 0),
  /** Of the best one, by which taxes are counted: nothing is added there. */
  getMaxHouseOutput: (): number => Math.max(0, ...houses().map(outputOf)),

  updateHouseTime(id: string, time: number): void {
    const house = cityUnits.getCityUnitByID(id);
    if (house) house.houseTime = time;
  },

  /** The house begins to yield anew. */
  startHouseTime(id: string, since: number): void {
    houseIncome.updateHouseTime(id, (since || CGame.time.serverTime) + CDefine.HOUSE_GET_TIME);
  },

  /** What the harvester collects right now, by id. */
  getSyncHouseUnitData(): ById<MapUnitData> {
    if (!houseIncome.IsAutoGetMoney()) return {};
    return Object.fromEntries(
      houses()
        .filter(isDue)
        .map((house) => [house.objId, house]),
    );
  },

  /** What waits in the harvester; -1 when it never ran. */
  getHarvesteMoney(): number {
    const end = Number(App.P.getHarvesterEndTime()) || 0;
    if (end <= 0) return -1;
    const last = Number(App.P.getHarvesterLastHandTime()) || 0;
    const minutes = Math.floor((Math.min(CGame.time.serverTime, end) - last) / CDefine.HOUSE_GET_TIME);
    return Math.floor(minutes * houseIncome.getTotalHouseOutput());
  },
};
