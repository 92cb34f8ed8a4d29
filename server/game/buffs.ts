// Skills that players use themselves are at work for a while, and can be used again later still; so are blessings.
import { ruleTables } from '../../content/rules';
import { BUFF_GAINS } from '../../content/rules/buffs';
import type { Push } from './answers';
import { type Attributes, addTo, giveBonus } from './bonuses';
import { now, type Player } from './players';

/** False while it can't be used again. */
export function startBuff({ user }: Player, id: number, push: Push): boolean {
  const skill = ruleTables.PlayerBuff.find(({ Id }) => Id === id);
  user.PlayerBuff.List ??= {};
  const buffs = user.PlayerBuff.List;
  if (!skill || (buffs[id]?.CDTime ?? 0) > now()) return false;
  const buff = { CId: id, KeepTime: now() + skill.KeepTime, CDTime: now() + skill.CDTime };
  buffs[id] = buff;
  push('S2C_PlayerBuffUp', { PlayerBuffObj: buff });
  return true;
}

/** What skills and blessings add while they last. */
export function countBlessings(player: Player, push?: Push): void {
  const { Buff, PlayerBuff } = player.user;
  const gives: Attributes = {};
  for (const { CId, Time } of Object.values(Buff.List ?? {}))
    if (Time > now()) addTo(gives, BUFF_GAINS[CId] ?? {});
  for (const { CId, KeepTime } of Object.values(PlayerBuff.List ?? {})) {
    const row = ruleTables.PlayerBuff.find(({ Id }) => Id === CId);
    if (KeepTime > now()) addTo(gives, ruleTables.Attribute.find(({ Id }) => Id === row?.AttrId) ?? {});
  }
  giveBonus(player, 'blessings', gives, push);
}
