// Where the armies of a city's garrison are known, who may send them home, and whom to ask: for famous cities and for the
// emperor's.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { EmperorData } from '#data/emperor/EmperorData';
import { EmperorMgr } from '#data/emperor/EmperorMgr';
import { MCData } from '#data/famousCities/MCData';
import { MingChenMgr } from '#data/famousCities/MingChenMgr';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import { ArrowType, MarchType } from '#protocol/index';

export interface Garrison {
  /** The list and the numbers come as events. */
  ask(): void;
  armies(): WorldMarchData[];
  /** The player's own army there. */
  own(): WorldMarchData | null;
  /** Nobody else sees who is inside. */
  isOpen(): boolean;
  maySendHome(): boolean;
  sendHome(march: string): void;
  nameOf(march: WorldMarchData): string;
  /** Of whoever sent it. */
  rankOf(march: WorldMarchData): Rank;
}

/** Who holds the city, or leads the alliance that does. */
export const enum Rank {
  None = 0,
  Governor = 1,
  Leader = 2,
}

export function famousCity(id: number): Garrison {
  const city = () => MCData.it().getCityInfoByID(id);
  // Defenders that nobody sent are named by text keys.
  const nameOf = ({ battleInfo }: WorldMarchData): string => LMgr.TC(battleInfo?.Base?.Name ?? '');
  return {
    ask() {
      MingChenMgr.it().sendQueryCityGoList(id);
      MingChenMgr.it().sendQueryCityGoArmyNum(id);
    },
    armies: () => MCData.it().getGoList(id),
    own() {
      const { xTile, yTile } = city() ?? {};
      return xTile === undefined || yTile === undefined
        ? null
        : CMapData.it().getSelfMarchByPos(xTile, yTile);
    },
    isOpen: () => city()?.gangID === App.P.getGangId(),
    maySendHome: () => city()?.userName === App.P.getName() || App.F.IsUnionMaster(),
    sendHome: (march) => MingChenMgr.it().sendCityGoReturn(id, march),
    nameOf,
    rankOf(march) {
      const name = nameOf(march);
      if (name === '') return Rank.None;
      if (name === city()?.userName) return Rank.Governor;
      return name === App.F.getFamilyOwerName() ? Rank.Leader : Rank.None;
    },
  };
}

export function emperorCity({ xTile, yTile, occupyGangId }: WorldMapUnitData): Garrison {
  return {
    ask() {
      EmperorMgr.it().C2SEmperorCityGoList(xTile, yTile);
      EmperorMgr.it().C2SEmperorCityGoNum(xTile, yTile);
    },
    armies: () => Object.values(EmperorData.it().getGoList()),
    own: () => CMapData.it().getSelfMarchByPos(xTile, yTile, MarchType.EmperorCity, ArrowType.Stop),
    isOpen: () => true,
    maySendHome: () =>
      (occupyGangId > 0 && occupyGangId === App.P.getGangId() && App.F.IsUnionMaster()) ||
      EmperorData.it().getLingShiPlayerId() === App.P.getUserId(),
    sendHome: (march) => EmperorMgr.it().C2SEmperorCityRecall(march),
    nameOf: ({ battleInfo }) => battleInfo?.Base?.Name ?? '',
    rankOf: () => Rank.None,
  };
}
