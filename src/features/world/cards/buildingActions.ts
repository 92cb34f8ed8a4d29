// What can be done with an alliance's building, from its card and from the window about it.
import { App } from '#core/hub/App';
import { ONLY_OFFICERS } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { say } from '#features/world/armies/marchChecks';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { MapObjType } from '#protocol/index';
import { CommonTip, TipType } from '#ui/common/CommonTip';

const SURE = 21179;

/** `Held`: another alliance's, which the player or his alliance has taken. */
export const enum Relation {
  Own = 0,
  Held = 1,
  Foreign = 2,
}

export function relationTo({ gangId, occupyGangId, occupyTime }: WorldMapUnitData): Relation {
  const alliance = App.P.getGangId();
  const isMine = alliance > 0 && gangId === alliance;
  const isTaken = occupyGangId !== 0 || occupyTime !== 0;
  if (isMine) return !isTaken || occupyGangId === alliance ? Relation.Own : Relation.Foreign;
  const isHeld = (alliance > 0 && occupyGangId === alliance) || occupyTime === App.P.getUserId();
  return isHeld ? Relation.Held : Relation.Foreign;
}

/** Mines and warehouses are for other things once they're finished. */
export const hasOwnCard = ({ type }: WorldMapUnitData): boolean =>
  type === MapObjType.GangIron || type === MapObjType.GangBag;

/** Asks first; only officers may. */
export function demolish({ type, cfgID, xTile, yTile }: WorldMapUnitData, then: () => void): void {
  if (!App.F.IsUnionManageUser()) {
    say(ONLY_OFFICERS);
    return;
  }
  const send: Partial<Record<MapObjType, () => void>> = {
    [MapObjType.GangLand]: () => UnionMgr.it().C2SGangLandDel(cfgID),
    [MapObjType.GangIron]: () => UnionMgr.it().C2SGangIronDel(cfgID),
    [MapObjType.GangBag]: () => UnionMgr.it().C2SGangBagDel(cfgID),
    [MapObjType.GangPagoda]: () => UnionMgr.it().sendGangPagodaDelete(xTile, yTile),
  };
  CommonTip.showTip({
    text: LMgr.Targs(SURE, CMapData.it().getCfgTypeName(type, cfgID)),
    type: TipType.TIP_TYPE_2,
    onOk() {
      send[type]?.();
      then();
    },
  });
}
