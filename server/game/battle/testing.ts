// Fights a battle as the server arms both sides.
import { fight } from '#battle/field/testing';
import type { BattleInfoEx } from '#protocol/records/battle';
import { recordAgainst } from './records';

export const battle = (attacker: BattleInfoEx, defender: BattleInfoEx, luck: number) =>
  fight(recordAgainst(attacker, defender), recordAgainst(defender, attacker), luck);
