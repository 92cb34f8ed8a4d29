// What lower layers ask of maps.

import type { FunOpenData } from '#data/progress/FunOpenData';
import type { CWorldSearchData } from '#data/records/CWorldSearchData';
import type { Container } from '#engine/index';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import type {
  BuildType,
  CrossWarData,
  CrossWarUser,
  MapObjType,
  MarchData,
  Received,
  UserData,
} from '#protocol/index';
import type { RefreshType } from '#types/cdef/world';
import type { e } from '#types/events';
import type { CMapIndex } from '#types/map';
import type { OwnMarch } from '#types/records';

type User = Received<UserData>;

declare module '../ports' {
  interface Ports {
    CMapManage: {
      clear(): void;
      readonly IsLookModel: boolean;
      showLookMap(): void;
      hiddenLookMap(place: { readonly x: number; readonly y: number }): void;
      initLayer(layer: Container | null): void;
      startGame(): void;
      ChangeSceneView(map: CMapIndex, x?: number, y?: number): void;
    };
    CMapData: {
      cleanData(full?: boolean): void;
      setFastDrag(on: boolean): void;
      /** Frees the locks of requests whose replies never came. */
      freeLocks(): void;
      /** Areas of the city that are open. */
      getMaxMapUnlockedCount(): number;
      /** The player record's parts. */
      syncSelfWorldMapData(map: User['WorldMap']): void;
      initMainMapData(city: User['MainCity']): void;
      initBuildLevData(builds: User['Build']): void;
      updateHospitalInfo(hospital: User['Hospital']): void;
      setVisitData(visit: User['Visit']): void;
      updateCityMapMaskData(): void;
      syncUnitMapDistance(): void;
      initArmyBuildInfo(supplies: User['ArmVal']): void;
      initCaptureInfo(capture: User['Capture']): void;
      searchData: CWorldSearchData;
      setRefreshLockedFlag(lock: RefreshType, locked: boolean): void;

      readonly IsInCityMap: boolean;
      readonly IsInWorldMap: boolean;
      /** The player's city on the world map. */
      readonly selfInfo: { readonly xTile: number; readonly yTile: number };
      /** Who has captured the player. */
      readonly selfCaptureMaster: { readonly Obj?: { readonly UId: number } | null } | null;
      getBuildUnitByType(
        type: BuildType,
      ): { readonly objId?: string; readonly IsNeedRepair?: boolean } | null;
      /** By `BuildType`. */
      getAllBuildTypeMaxLv(): Readonly<Record<string, number>>;
      getUnitByID(id: string): { readonly cfgID: number; readonly IsArmyBuildUnit: boolean } | null;
      getFunOpenData(type: BuildType): FunOpenData | null;
      getTotalSpaceTiles(): number;
      isHasBuildBuilding(type: BuildType): boolean;
      getMaxLevelBuildUnitByType(type: BuildType): { readonly level: number } | null;
      getArmyFreeAmount(armsId: number): number;
      IsHospitalWork(): boolean;
      /** Visits to friends' cities that still give something today. */
      getVisitMainCityAwardLastNum(): number;
      /** Names and levels of what the tables know. */
      getCfgTypeName(type: MapObjType, id: number): string;
      getResLevel(type: MapObjType, id: number): number;
      /** How something on a map looks: a picture, or an animation. */
      getGroundPicture(x: number, y: number): string;
      getCfgTypeAnimationOrIconData(
        type: MapObjType,
        id: number,
        level?: number,
        iconOnly?: boolean,
        castleId?: number,
      ): {
        readonly loadIconState: boolean;
        readonly loadIconStr: string;
        readonly animationData: {
          readonly animationType: string;
          readonly animationId: number;
          readonly actType: string;
        };
      };
      /** Marches of others and help for one's own come with the world map. */
      updateWorldMarch(march: MarchData): void;
      isHasMyHelpCollectRes(): ReadonlySet<string> | null;
      getArmyBuildInfoByType(type: BuildType): { readonly Cur: number } | null;
      /** Marches and alliance land come with the world map. */
      createWorldMarchData(march: MarchData): WorldMarchData;
      getSelfMarchList(): ReadonlyMap<string, OwnMarch>;
      getSelfMarchByID(id: string): OwnMarch | null;
      getSelfMaxMarchCount(): number;
      checkBuildInGangLane(x: number, y: number, size: number): boolean;
      upateSearchPos(x: number, y: number): boolean;
      /** Opens once the next map is shown. */
      setAutoOpenWnd(window: string, args: readonly unknown[]): void;
      /** Raised once the next map is shown. */
      setAutoDispatchEvent(event: e): void;
      /** What an action that lacked an item needs to go on once it's bought; empty, 0 or null is nothing. */
      curActionMarchID: string;
      curAddSpeedItemCfgID: number;
      curFastBuyData: { x: number; y: number } | null;
    };
    /** The world's messages come with the world map. */
    MapMgr: {
      sendWorldMapInfo(x: number, y: number, select?: boolean): void;
      /** -1: any; -2: ruins. */
      sendWorldSearch(type: MapObjType, subType: number, cfgId: number): void;
      sendEasyBuyMsg(type: number, cfgId: number, index: number, amount: number): void;
      sendWorldMapEnter(): void;
      sendWorldMapQuit(): void;
      /** Asks for a march's troops. */
      sendQueryMarchInfo(marchId: string): void;
      sendWorldMarchFast(marchId: string, itemId: number): void;
      sendWorldMatchReturn(marchId: string, itemId: number): void;
      /** Asks who marches towards the player. */
      sendQueryFlashScreenMarchList(): void;
    };
    CSMapData: {
      readonly InCSMap: boolean;
      /** A place of the home world, which can't be seen from there. */
      isBeyondSea(x: number, y: number): boolean;
      /** On the map where everybody fights everybody. */
      readonly IsInCrossServiceSucffleMap: boolean;
      cleanData(): void;
      setWarState(war: CrossWarUser): void;
      getCSActivityInfoByID(id: number): CrossWarData | null;
    };
  }
}
