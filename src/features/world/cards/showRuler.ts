// Who rules there: head, name, power and alliance, on the cards of cities and camps.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { getPlayerHeadUrl } from '#data/items/names';
import type { TextView } from '#kit/index';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import type { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';

const POWER = 10133;
const ALLIANCE = 10134;
const NONE = 20564;
const PLACE = 20435;

type Lines = { readonly [Name in 'txtUserName' | 'txtForce' | 'txtGuild' | 'txtPos']: TextView };

export function showRuler(view: Lines, head: ComPlayerHeadIcon, unit: WorldMapUnitData): void {
  view.txtUserName.text = unit.userName;
  view.txtForce.text = LMgr.Targs(POWER, CMath.numToString(unit.userPower));
  view.txtGuild.text = LMgr.Targs(ALLIANCE, unit.gangName || LMgr.TN(NONE));
  view.txtPos.text = LMgr.Targs(PLACE, unit.xTile, unit.yTile);
  head.setIcon(unit.userID === App.P.getUserId() ? App.P.getHeadUrl() : getPlayerHeadUrl(unit.faceUrl));
  head.setPlayerLv(unit.userLev);
}
