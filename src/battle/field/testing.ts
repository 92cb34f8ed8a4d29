// Fights a battle to its end without a screen, for tests of who wins.
import type { BattleInfoEx } from '#protocol/records/battle';
import { Battlefield } from './Battlefield';
import { NOBODY } from './BattleScene';

/** Until the leaders have had their say, ms. */
const OPENING = 5800;
const WHOLE = 180;

/** The same `luck` brings the same battle. `left` and `theirs`: shares of both sides' strength at the end. */
export function fight(attacker: BattleInfoEx, defender: BattleInfoEx, luck: number) {
  let seed = luck;
  let isWon = false;
  const random = (): number => {
    seed = (seed * 48271) % 2147483647;
    return seed / 2147483647;
  };
  const ended = (won: boolean): void => {
    isWon = won;
  };
  const field = new Battlefield(attacker, defender, { random, scene: { ...NOBODY, ended } });
  field.after(OPENING, () => field.charge());
  while (field.isLive) field.step();
  const before = new Battlefield(attacker, defender);
  const left = field.attacker.getCurHp() / before.attacker.getMaxHp();
  const theirs = field.defender.getCurHp() / before.defender.getMaxHp();
  return { isWon, left, theirs, seconds: WHOLE - field.timeLeft / 1000 };
}
