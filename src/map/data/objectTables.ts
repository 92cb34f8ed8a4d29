// Everything on a map is drawn from a row of table MapRes. Each kind of object reaches it through a table of its own.
import { Global } from '#core/config/Global';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row, TableName } from '#core/tables/Tables';
import { BuildType, MapObjType } from '#protocol/index';
import { ConstUI } from '#types/ConstUI';
import { CMovieActionType, CMovieUnitType } from '#types/guide';

interface Kind {
  /** Without a table, the object's id is the row of MapRes itself. */
  table?: TableName;
  /** Columns of the table. */
  res?: string;
  name?: string;
  level?: string;
  picture?: (mapResId: number) => string;
  /** Tiles, where MapRes doesn't say. */
  size?: number;
}

const ALLIANCE: Kind = {
  table: 'GangBuild',
  res: 'FResId',
  name: 'Name',
  picture: ConstUI.getWorldResourceResPath,
};
const FAMOUS: Kind = {
  table: 'FamousCity',
  res: 'MapResId',
  name: 'Name',
  picture: ConstUI.getWorldCityResPath,
};

const KINDS: Partial<Record<MapObjType, Kind>> = {
  [MapObjType.MapTile]: { picture: ConstUI.getFloorTilePath },
  [MapObjType.Build]: {
    table: 'Build',
    res: 'MapResId',
    name: 'Name',
    level: 'Level',
    picture: ConstUI.getBuildResPath,
  },
  [MapObjType.Arm]: { table: 'Arms', res: 'MapResId', name: 'Name', level: 'Level' },
  [MapObjType.Player]: {
    table: 'Castle',
    res: 'Res',
    name: 'Name',
    picture: ConstUI.getWorldPlayerSkinPath,
    size: 4,
  },
  [MapObjType.Monster]: {
    table: 'WorldMapMonster',
    res: 'Res',
    name: 'Name',
    level: 'Level',
    picture: ConstUI.getWorldMonsterResPath,
  },
  [MapObjType.Resource]: {
    table: 'WorldMapResource',
    res: 'Res',
    name: 'Name',
    level: 'Level',
    picture: ConstUI.getWorldResourceResPath,
  },
  [MapObjType.GangLand]: { ...ALLIANCE, size: 4 },
  [MapObjType.FamousCity]: FAMOUS,
  [MapObjType.EmperorCity]: FAMOUS,
  [MapObjType.EmperorCityTa]: FAMOUS,
  [MapObjType.Ruins]: {
    table: 'WorldMapRuins',
    res: 'Res',
    name: 'Name',
    picture: ConstUI.getWorldResourceResPath,
  },
  [MapObjType.GangIron]: ALLIANCE,
  [MapObjType.GangBag]: ALLIANCE,
  [MapObjType.GangPagoda]: ALLIANCE,
  [MapObjType.DarkFortress]: {
    table: 'WorldMapDarkFortress',
    res: 'MapResId',
    name: 'Name',
    level: 'Lev',
    picture: ConstUI.getWorldResourceResPath,
  },
  [MapObjType.DragonComing]: { table: 'WorldMapMonster', res: 'Res', name: 'Name' },
  [MapObjType.Treasure]: {
    table: 'Treasure',
    res: 'MapResId',
    name: 'Des',
    picture: ConstUI.getWorldResourceResPath,
  },
  [MapObjType.Camp]: { picture: ConstUI.getWorldResourceResPath, size: 1 },
  [MapObjType.GangResource]: { picture: ConstUI.getWorldResourceResPath, size: 1 },
};

/** These stand on one tile and have no row. */
const SIZES: Partial<Record<MapObjType, number>> = { [MapObjType.MapBox]: 1 };

/** Which table and column are read is data here, so of the row is only known that it has cells. */
const rowOf = ({ table }: Kind, id: number): Readonly<Record<string, string | number>> | null =>
  table && id > 0 ? csvMgr.getDataById(table, id) : null;

/** What to draw: a still picture, or an animation. */
export interface ObjectLook {
  loadIconState: boolean;
  loadIconStr: string;
  animationData: {
    animationType: CMovieUnitType;
    animationId: number;
    actType: string;
    actResId: string;
  };
}

export const objectTables = {
  getResConfig(type: MapObjType, id: number): Row<'MapRes'> | null {
    const kind = KINDS[type];
    if (!kind || id <= 0) return null;
    const resId = kind.table ? Number(rowOf(kind, id)?.[kind.res ?? ''] ?? 0) : id;
    return resId > 0 ? csvMgr.getDataById('MapRes', resId) : null;
  },

  /** Tiles that it covers: 1, 4, 9 or 16; 0 when the tables don't say. */
  getResSize(type: MapObjType, id: number): number {
    const fixed = KINDS[type]?.size ?? SIZES[type];
    return fixed ?? objectTables.getResConfig(type, id)?.Size ?? 0;
  },

  getCfgTypeName(type: MapObjType, id: number): string {
    if (id <= 0) return '';
    if (type === MapObjType.GangResource)
      return Global.it().getWorldResTownName(id) || Global.it().getWorldBuffTownName(id);
    const kind = KINDS[type];
    const key = kind?.name && rowOf(kind, id)?.[kind.name];
    return key ? LMgr.TC(key) : '';
  },

  getResLevel(type: MapObjType, id: number): number {
    const kind = KINDS[type];
    if (!kind?.level || !objectTables.getResConfig(type, id)) return 0;
    return Number(rowOf(kind, id)?.[kind.level] ?? 0);
  },

  /** The picture's name; troops and bosses are animations and have none. */
  getResURL(type: MapObjType, id: number): string {
    const row = objectTables.getResConfig(type, id);
    return (row && KINDS[type]?.picture?.(row.Id)) ?? '';
  },

  getCfgTypeAnimationOrIconData(
    type: MapObjType,
    id: number,
    level = 0,
    iconOnly = false,
    castleId = 0,
  ): ObjectLook {
    const look: ObjectLook = {
      loadIconState: iconOnly,
      loadIconStr: '',
      animationData: {
        animationType: CMovieUnitType.MONSTER,
        animationId: -1,
        actType: CMovieActionType.STAND,
        actResId: '',
      },
    };
    if (id <= 0) {
      if (type !== MapObjType.Player) return look;
      return { ...look, loadIconState: true, loadIconStr: citySkinOf(castleId, level) };
    }
    if (!iconOnly && type === MapObjType.Arm) {
      const animationId = csvMgr.getDataById('Arms', id)?.MapResId ?? -1;
      Object.assign(look.animationData, { animationType: CMovieUnitType.ARMY, animationId });
    } else if (!iconOnly && (type === MapObjType.Monster || type === MapObjType.DragonComing)) {
      const res = String(csvMgr.getDataById('WorldMapMonster', id)?.Res ?? '');
      Object.assign(look.animationData, { animationId: id, actType: res, actResId: res });
    } else if (type > 0) {
      look.loadIconState = true;
      look.loadIconStr = objectTables.getResURL(type, id);
    }
    return look;
  },
};

/** How a player's city looks: the skin that it wears, or its palace. */
export function citySkinOf(castleId: number, mainCityLevel: number): string {
  const res =
    castleId > 0
      ? csvMgr.getDataById('Castle', castleId)?.Res
      : csvMgr.getDataBy('Build', { Type: BuildType.MainCity, Level: mainCityLevel })?.MapResId;
  return res ? ConstUI.getWorldPlayerSkinPath(res) : '';
}
