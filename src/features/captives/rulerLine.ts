// Who is held captive, or holds the player: head, name, power, alliance.
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { getPlayerHeadUrl } from '#data/items/names';
import type { TextView } from '#kit/index';
import type { CapturePlayer } from '#protocol/index';
import type { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';

const LEVEL = 10112;
const POWER = 10133;
const ALLIANCE = 10134;
const NONE = 20564;
const WITH_TAG = 20643;

type Lines = { readonly [Name in 'txtUserName' | 'txtPower' | 'txtGangName']: TextView };

export function showRuler(view: Lines, head: ComPlayerHeadIcon, ruler: CapturePlayer): void {
  view.txtUserName.text = LMgr.Targs(LEVEL, `${ruler.ULv} ${ruler.UName}`);
  view.txtPower.text = LMgr.Targs(POWER, CMath.numToString(ruler.UPower));
  view.txtGangName.text = LMgr.Targs(ALLIANCE, ruler.GId > 0 ? ruler.GName : LMgr.TN(NONE));
  head.setIcon(getPlayerHeadUrl(ruler.UHead));
}

export const nameOf = ({ GCode, UName }: CapturePlayer): string =>
  GCode ? LMgr.Targs(WITH_TAG, GCode, UName) : UName;
