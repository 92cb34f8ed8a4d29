// Calls the alliance to where somebody attacks the player, or holds him captive.
import { App } from '#core/hub/App';
import { NO_ALLIANCE } from '#core/language/commonTexts';
import { SysMsgId } from '#protocol/index';
import { tell } from '../tell';
import { ChatMgr } from './ChatMgr';

/** Texts by number, since everybody reads them in his own language: of an enemy with an alliance, and of one without. */
const CALLS = {
  attacked: { tagged: '50534', plain: '50535' },
  captive: { tagged: '21339', plain: '21340' },
} as const;

/** False when nothing was sent: he has no alliance, or calls too often. */
export function callForHelp(
  why: keyof typeof CALLS,
  place: readonly [x: number, y: number],
  tag: string | undefined,
  enemy: string,
): boolean {
  if (!App.F.getHasFamily()) {
    tell(NO_ALLIANCE);
    return false;
  }
  const { tagged, plain } = CALLS[why];
  const who = tag ? [tagged, tag, enemy] : [plain, enemy];
  return ChatMgr.it().C2SChatShare(SysMsgId.GangXY, [...place.map(String), ...who]);
}
