// Who is held captive, or holds the player: head, name, power, alliance.
import { ALLIANCE_IS, LV_SHORT, POWER_IS, TAGGED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { getPlayerHeadUrl } from '#data/items/names';
import type { TextView } from '#kit/index';
import type { CapturePlayer } from '#protocol/index';
import type { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';

/**
 * Fills the lines about a ruler that the captive windows share. showRuler asks only for three text
 * views and a head icon, so any view with those names fits; nameOf gives just the name, with the
 * alliance's tag if he has one.
 */
const NONE = 20564;

type Lines = { readonly [Name in 'txtUserName' | 'txtPower' | 'txtGangName']: TextView };

export function showRuler(view: Lines, head: ComPlayerHeadIcon, ruler: CapturePlayer): void {
  view.txtUserName.text = LMgr.Targs(LV_SHORT, `${ruler.ULv} ${ruler.UName}`);
  view.txtPower.text = LMgr.Targs(POWER_IS, CMath.numToString(ruler.UPower));
  // A GId of 0 or less means no alliance, and GName isn't used then.
  view.txtGangName.text = LMgr.Targs(ALLIANCE_IS, ruler.GId > 0 ? ruler.GName : LMgr.TN(NONE));
  head.setIcon(getPlayerHeadUrl(ruler.UHead));
}

export const nameOf = ({ GCode, UName }: CapturePlayer): string =>
  GCode ? LMgr.Targs(TAGGED, GCode, UName) : UName;
