// The two lines beside a message: who says it, and where he is.
import { App } from '#core/hub/App';
import { LV } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { MathUtils } from '#core/runtime/MathUtils';
import { type ChatInfo, SysMsgId } from '#protocol/index';
import { ExChatType } from '#types/cdef/social';
import { getLocalName } from '../items/names';

const WITH_CODE = 50502;
const LEVEL_AND_REGION = 50503;
const DISTANCE = 54164;

/** Nobody sends them. */
const isAnonymous = ({ SysMsgId: kind }: ChatInfo): boolean =>
  kind === SysMsgId.WorldComm || Number(kind) >= ExChatType.CS_CHAT_10000;

/**
 * Code and name are cleaned here, so callers hand them over raw. An empty code selects the plain
 * name.
 */
export const getPrivateSortNameStr = (code: string, name: string): string =>
  code ? LMgr.Targs(WITH_CODE, playerText(code), playerText(name)) : playerText(name);

/**
 * The region decides the form: when getLocalName gives an empty text, the level stands alone.
 */
export function getPrivateSortNameStr_2(level: number, area: string): string {
  const region = getLocalName(area);
  return region ? LMgr.Targs(LEVEL_AND_REGION, level, playerText(region)) : LMgr.Targs(LV, level);
}

export const getPlayerName = ({ Name = '', GangCode = '' }: ChatInfo, withCode = false): string =>
  getPrivateSortNameStr(withCode ? GangCode : '', Name);

export const getLoaclName = ({ Identity = 0, Area = '' }: ChatInfo): string =>
  getPrivateSortNameStr_2(Identity, Area);

/**
 * For CreateGang the code and name come from arguments 1 and 4 instead of the message's own
 * fields. Otherwise the code is added only to typed messages, those whose kind is 0 or absent.
 */
export function getSortNameStr(message: ChatInfo): string {
  const { SysMsgId: kind, SysMsgArgs: args = [] } = message;
  if (isAnonymous(message)) return '';
  if (kind === SysMsgId.CreateGang) return getPrivateSortNameStr(args[1] ?? '', args[4] ?? '');
  return getPlayerName(message, !kind);
}

/**
 * A rally shows how far away it is in place of level and region; its argument 10 holds the place
 * as "x,y".
 */
export function getSortNameStr_2(message: ChatInfo): string {
  const { SysMsgId: kind, SysMsgArgs: args = [] } = message;
  if (isAnonymous(message) || kind === SysMsgId.CreateGang) return '';
  return kind === SysMsgId.GangMuster ? distanceTo(args[10] ?? '') : getLoaclName(message);
}

/** From the player's city, in tiles. */
function distanceTo(place: string): string {
  const home = App.P.getWorldMap()?.Obj?.Pos;
  // "12,34" gives x = 12 and y = 34. An empty text gives 0 for both: Number('') is 0, and the
  // missing second part takes its default.
  const [x = 0, y = 0] = place.split(',').map(Number);
  // Without a known home position there is nothing to measure from and the line stays empty.
  // Fractions are dropped, so 7.9 shows as 7.
  return home ? LMgr.Targs(DISTANCE, Math.floor(MathUtils.it().getDistance(home.X, home.Y, x, y))) : '';
}
