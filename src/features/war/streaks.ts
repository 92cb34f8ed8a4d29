// What notices say of streaks in the war between servers.
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { LEGEND, NOTICED } from '#map/messages/CSMapMgr';
import { CrossWar1Kill, type GameReplies, type Received } from '#protocol/index';

export type Kill = Received<GameReplies['S2C_CW1Kill']>;

const ENDED = 21776;
const WON = 21783;
const HELD = 21784;
const LEGEND_OF_ATTACK = 21774;
const LEGEND_OF_DEFENCE = 21775;

const isAttack = ({ Type }: Kill): boolean => Type === CrossWar1Kill.Att;

export function titleOf(kill: Kill): string {
  if (kill.Flag === 1) return 'scuffle_300_png';
  const streak = Math.min(kill.Num ?? 0, LEGEND);
  const isKnown = streak === LEGEND || NOTICED.includes(streak);
  return isKnown ? `scuffle_${(isAttack(kill) ? 100 : 200) + streak}_png` : '';
}

/** A streak is ended by the other side. */
export function textOf(kill: Kill): string {
  const { AttN = '', DefN = '', Num = 0 } = kill;
  const [winner, beaten] = (isAttack(kill) ? [DefN, AttN] : [AttN, DefN]).map(playerText);
  if (kill.Flag === 1) return LMgr.Targs(ENDED, winner ?? '', beaten ?? '', Num);
  return LMgr.Targs(isAttack(kill) ? WON : HELD, Num);
}

/** For everybody: whose streak it is, and whether he attacks or defends. */
export function legendOf(kill: Kill): { side: 'atk' | 'def'; text: string } {
  const { AttN = '', DefN = '', Num = 0 } = kill;
  return isAttack(kill)
    ? { side: 'atk', text: LMgr.Targs(LEGEND_OF_ATTACK, playerText(AttN), Num) }
    : { side: 'def', text: LMgr.Targs(LEGEND_OF_DEFENCE, playerText(DefN), Num) };
}
