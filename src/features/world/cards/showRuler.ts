// Who rules there: head, name, power and alliance, on the cards of cities and camps.
import { App } from '#core/hub/App';
import { ALLIANCE_IS, AT_PLACE, POWER_IS } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { getPlayerHeadUrl } from '#data/items/names';
import type { TextView } from '#kit/index';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import type { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';

/**
 * Copies one map unit into four text fields and a head icon that the caller supplies. It holds no
 * state, so calling it again with another unit overwrites every field.
 */
const NONE = 20564;

type Lines = { readonly [Name in 'txtUserName' | 'txtForce' | 'txtGuild' | 'txtPos']: TextView };

export function showRuler(view: Lines, head: ComPlayerHeadIcon, unit: WorldMapUnitData): void {
  view.txtUserName.text = unit.userName;
  view.txtForce.text = LMgr.Targs(POWER_IS, CMath.numToString(unit.userPower));
  // With `||` an empty alliance name counts as none, too, and gets the text of NONE.
  view.txtGuild.text = LMgr.Targs(ALLIANCE_IS, unit.gangName || LMgr.TN(NONE));
  view.txtPos.text = LMgr.Targs(AT_PLACE, unit.xTile, unit.yTile);
  // The player's own picture comes from his profile, anyone else's from the unit's faceUrl.
  head.setIcon(unit.userID === App.P.getUserId() ? App.P.getHeadUrl() : getPlayerHeadUrl(unit.faceUrl));
  head.setPlayerLv(unit.userLev);
}
