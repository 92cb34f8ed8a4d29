// What the servers' messages change here, for `../messages.test.ts`.
import { e } from '#types/events';
import type { Change, Names } from '../testingMessages';
import { EquipData } from './EquipData';

/**
 * Each entry holds a message, its content, a reading of the store afterwards, the value expected
 * and the events sent. The reset expects the stone to stay unlocked, because its Tree carries no
 * Attr.
 */
export const changes: readonly Change[] = [
  [
    'S2C_EquipWear',
    { Ret: 1, Arm: 1, Slot: 2, Id: '9', Power: 40 },
    () => EquipData.it().checkEquipArtifaceInSlot(1, 2, '9'),
    true,
    [e.e37016],
  ],
  [
    'S2C_EquipCollegeLearn',
    { Ret: 1, Obj: { UIType: 4, CId: 4002, Lv: 2 }, UsePoint: 2 },
    () => EquipData.it().getCollegeByUIType(4)?.Lv,
    2,
    [e.e37002],
  ],
  [
    'S2C_EquipCollegeReset',
    { Ret: 1, Tree: { UsePoint: 0, List: {} } },
    () => EquipData.it().isUnlockStone,
    true,
    [e.e37003],
  ],
  ['S2C_EquipCollegeAttr', { Attr: { StoneLock: 0 } }, () => EquipData.it().isUnlockStone, false, [e.e37018]],
];

/**
 * The stone is locked by default. Unlocking it first lets the reset show that attributes survive,
 * and lets the last entry show a real change from true to false.
 */
export const prepare = (): void => EquipData.it().syncEquipCollegeAttr({ StoneLock: 1 });

/** Their rewards are shown. */
export const rewards: Names = ['S2C_EquipStone', 'S2C_EquipSplit'];
