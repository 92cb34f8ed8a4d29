// Streaks of victories in the war between servers.
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { CrossWar1Kill, type GameReplies, type Point, type Received } from '#protocol/index';

type Kill = Received<GameReplies['S2C_CW1Kill']>;

/** Somebody has ended a streak; the attacker, the defender has one. */
const ENDED = 21780;
const ATTACKER = 21778;
const DEFENDER = 21779;

const isAttacker = ({ Type }: Kill): boolean => Type === CrossWar1Kill.Att;

/** Where the one stands of whom the notice tells. */
export function getScuffleKillPos(kill: Kill | null): Point | null {
  if (!kill) return null;
  const isAttackersPlace = isAttacker(kill) !== (kill.Flag === 1);
  return (isAttackersPlace ? kill.AttP : kill.DefP) ?? null;
}

export function getScuffleKillInfo(kill: Kill | null): string {
  if (!kill) return '';
  const [attacker, defender] = [playerText(kill.AttN ?? ''), playerText(kill.DefN ?? '')];
  const streak = kill.Num ?? 0;
  if (kill.Flag === 1)
    return isAttacker(kill)
      ? LMgr.Targs(ENDED, defender, attacker, streak)
      : LMgr.Targs(ENDED, attacker, defender, streak);
  const { X = 0, Y = 0 } = getScuffleKillPos(kill) ?? {};
  return isAttacker(kill)
    ? LMgr.Targs(ATTACKER, attacker, X, Y, streak)
    : LMgr.Targs(DEFENDER, defender, X, Y, streak);
}
