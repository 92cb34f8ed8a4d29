// Troops by what became of them: survivors first, then the wounded, then the fallen.
import type { PVPMailReportArm } from '#protocol/index';
import { ArmyState } from '#types/cdef/world';
import type { CAwardIcon } from '#ui/common/icons/CAwardIcon';

export interface TroopPart {
  CId: number;
  amount: number;
  state: ArmyState | 0;
}

const FATES = [
  ['Alive', 0],
  ['Hurt', ArmyState.Hospital],
  ['Loss', ArmyState.Hurt],
] as const;

export const splitTroops = (armies: readonly PVPMailReportArm[] = []): TroopPart[] =>
  FATES.flatMap(([fate, state]) =>
    armies.flatMap(({ CId, [fate]: amount }) => (amount > 0 ? { CId, amount, state } : [])),
  );

export const showTroops = (icon: CAwardIcon, { CId, amount, state }: TroopPart): void =>
  icon.setArmyInfo(CId, amount, state);
