// Shows the alliance a place of the world map.
import { App } from '#core/hub/App';
import { NO_ALLIANCE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { tell } from '#data/tell';
import { MapObjType, SysMsgId } from '#protocol/index';
import { ChatMgr } from './ChatMgr';

const FREE_GROUND = 20621;

/**
 * The name and code are read only for a player; other listed types are looked up by type and
 * cfgID.
 */
interface Shown {
  type: MapObjType;
  cfgID: number;
  userName?: string;
  gangCode?: string;
}

/** What is told of each kind of thing: nothing, its name, or its level too. */
const KINDS: { readonly [Type in MapObjType]?: readonly [kind: SysMsgId, told: 0 | 1 | 2] } = {
  [MapObjType.DarkFortress]: [SysMsgId.GangRPos, 2],
  [MapObjType.Resource]: [SysMsgId.GangRPos, 2],
  [MapObjType.Monster]: [SysMsgId.GangMPos, 2],
  [MapObjType.GangResource]: [SysMsgId.GangEPos, 1],
  [MapObjType.GangPagoda]: [SysMsgId.GangEPos, 1],
  [MapObjType.DragonComing]: [SysMsgId.GangEPos, 1],
  [MapObjType.Treasure]: [SysMsgId.GangEPos, 1],
  [MapObjType.EmperorCity]: [SysMsgId.GangEPos, 1],
  [MapObjType.EmperorCityTa]: [SysMsgId.GangEPos, 1],
  [MapObjType.Ruins]: [SysMsgId.GangEPos, 1],
  [MapObjType.GangIron]: [SysMsgId.GangIron, 1],
  [MapObjType.GangBag]: [SysMsgId.GangCk, 1],
  [MapObjType.GangLand]: [SysMsgId.GangGand, 1],
  [MapObjType.FamousCity]: [SysMsgId.FamousCity, 1],
  [MapObjType.Camp]: [SysMsgId.Empty, 0],
};

/**
 * The arguments go out by position, as contents.ts reads them back: x, y, then the name, then a
 * level or, for a player, his alliance code. A monster of level 5 at 10, 20 is sent as "10", "20",
 * its name, "5".
 */
export function worldShareRequirtAc(shown: Shown | null, x: number, y: number): void {
  if (!App.F.getHasFamily()) {
    tell(NO_ALLIANCE);
    return;
  }
  const [kind, ...told] = describe(shown);
  ChatMgr.it().C2SChatShare(kind, [x, y, ...told].map(String));
}

function describe(shown: Shown | null): [SysMsgId, ...(string | number)[]] {
  // Players are handled before the table because their texts come from the caller, not from
  // configuration.
  if (shown?.type === MapObjType.Player)
    return [SysMsgId.GangPPos, shown.userName ?? '', shown.gangCode ?? ''];
  const known = shown && KINDS[shown.type];
  // No object and a type missing from KINDS end alike: the place is shared as free ground.
  if (!known) return [SysMsgId.GangEPos, LMgr.TN(FREE_GROUND)];
  const [kind, count] = known;
  const { type, cfgID } = shown;
  // The count cuts the pair of name and level from the end: 2 keeps both, 1 the name, 0 neither. A
  // camp thus sends bare coordinates, and its text is built from the sender's own name.
  return [
    kind,
    ...[App.M?.getCfgTypeName(type, cfgID) ?? '', App.M?.getResLevel(type, cfgID) ?? 0].slice(0, count),
  ];
}
