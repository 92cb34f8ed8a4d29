// Skills that players use themselves: they are at work for a while, and can be used again later still.
import { talentTables } from '../../content/rules/talents';
import type { Push } from './answers';
import { now, type Player } from './players';

/** False while it can't be used again. */
export function startBuff({ user }: Player, id: number, push: Push): boolean {
  const skill = talentTables.PlayerBuff.find(({ Id }) => Id === id);
  user.PlayerBuff.List ??= {};
  const buffs = user.PlayerBuff.List;
  if (!skill || (buffs[id]?.CDTime ?? 0) > now()) return false;
  const buff = { CId: id, KeepTime: now() + skill.KeepTime, CDTime: now() + skill.CDTime };
  buffs[id] = buff;
  push('S2C_PlayerBuffUp', { PlayerBuffObj: buff });
  return true;
}
