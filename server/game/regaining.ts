// Points that come back with time, up to their limit: stamina for marches, and those for hunts on one's own.
import settings from '../../content/settings/limits/player.json' with { type: 'json' };
import type { Push } from './answers';
import { now, type Player } from './players';

type Points = 'Strength' | 'Sweep';

function regain({ user }: Player, kind: Points): void {
  const points = user[kind];
  const every = settings[kind].RecoveryTime;
  const steps = Math.floor((now() - points.Time) / every);
  if (points.Value < points.Max) points.Value = Math.min(points.Max, points.Value + steps);
  points.Time = points.Value < points.Max ? points.Time + steps * every : now();
}

export function tell({ user }: Player, kind: Points, push: Push): void {
  if (kind === 'Strength') push('S2C_Strength', { Strength: user.Strength });
  else push('S2C_Sweep', { Sweep: user.Sweep });
}

export function has(player: Player, kind: Points, cost: number): boolean {
  regain(player, kind);
  return player.user[kind].Value >= cost;
}

/** Whether he had enough. */
export function spend(player: Player, kind: Points, cost: number, push: Push): boolean {
  if (!has(player, kind, cost)) return false;
  player.user[kind].Value -= cost;
  tell(player, kind, push);
  return true;
}

export function add(player: Player, kind: Points, gain: number, push: Push): void {
  player.user[kind].Value += gain;
  tell(player, kind, push);
}
