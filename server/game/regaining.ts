// Points that come back with time, up to their limit: stamina for marches, and those for hunts on one's own.
import equipment from '../../content/settings/limits/equipment.json' with { type: 'json' };
import settings from '../../content/settings/limits/player.json' with { type: 'json' };
import type { Push } from './answers';
import { now, type Player } from './players';

type Points = 'Strength' | 'Sweep' | 'EquipEnergy';

/** Seconds for each. */
const EVERY: Record<Points, number> = {
  Strength: settings.Strength.RecoveryTime,
  Sweep: settings.Sweep.RecoveryTime,
  EquipEnergy: equipment.Equip.EnergySec,
};

function regain({ user }: Player, kind: Points): void {
  const points = user[kind];
  const every = EVERY[kind];
  const steps = Math.floor((now() - points.Time) / every);
  if (points.Value < points.Max) points.Value = Math.min(points.Max, points.Value + steps);
  points.Time = points.Value < points.Max ? points.Time + steps * every : now();
}

export function tell({ user }: Player, kind: Points, push: Push): void {
  if (kind === 'Strength') push('S2C_Strength', { Strength: user.Strength });
  else if (kind === 'EquipEnergy') push('S2C_EquipEnergy', { EquipEnergy: user.EquipEnergy });
  else push('S2C_Sweep', { Sweep: user.Sweep });
}

/** Tells of what has come back since he was last told. */
export function recover(player: Player, kind: Points, push: Push): void {
  const { Value } = player.user[kind];
  regain(player, kind);
  if (player.user[kind].Value !== Value) tell(player, kind, push);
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
