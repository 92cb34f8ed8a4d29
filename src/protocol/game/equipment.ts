// Forging, wearing and improving equipment. `Id` is the piece's bag entry.
import type { Flag, ItemPair, NoFields } from '../common';
import type { ArmType } from '../records/battle';
import type { Equip_Slot, EquipCollegeAttr, EquipCollegeObj, EquipCollegeTree } from '../records/item';

interface Slot {
  Arm: ArmType;
  Slot: Equip_Slot;
}

declare module '../catalogue' {
  interface GameRequests {
    C2S_EquipMould: { CId: number };
    /** A mould and the stones put into it. */
    C2S_EquipMake: { CId: number; CIds: number[] };
    /** `Nums`: how many of each rough stone, in the page's order. */
    C2S_EquipStone: { Type: number; Nums: number[] };
    /** `Id` "" takes off. */
    C2S_EquipWear: Slot & { Id: string };
    C2S_EquipSlotEnhance: Slot;
    C2S_EquipSlotStar: Slot;
    C2S_EquipSkillLook: { Id: string };
    /** `TId`: the piece that is used up. */
    C2S_EquipSkillLv: { Id: string; TId: string };
    C2S_EquipLock: { Id: string; Lock: Flag };
    C2S_EquipSplit: { Ids: string[] };
    /** `Type` 1 learns all that the points allow, 2 one level. */
    C2S_EquipCollegeLearn: { CId: number; Type: number };
    C2S_EquipCollegeReset: NoFields;
  }

  interface GameReplies {
    S2C_EquipMould: { Ret: number; TalentVal: number; TalentPoint: number; Items: ItemPair[] };
    /** `Id`: the new piece, or "". */
    S2C_EquipMake: { Ret: number; TalentVal: number; TalentPoint: number; Id: string; TalentAdd: number };
    S2C_EquipStone: { Ret: number; Items: ItemPair[] };
    S2C_EquipWear: Slot & { Ret: number; Id: string; Power: number };
    S2C_EquipSlotEnhance: Slot & { Ret: number; Enhance: number; EnhanceExp: number };
    S2C_EquipSlotStar: Slot & { Ret: number; Star: number };
    S2C_EquipSkillLook: { Ret: number; Id: string };
    S2C_EquipSkillLv: { Ret: number; Id: string };
    S2C_EquipLock: { Ret: number; Id: string };
    S2C_EquipSplit: { Ret: number; Items: ItemPair[] };
    S2C_EquipCollegeLearn: { Ret: number; Obj: EquipCollegeObj; UsePoint: number };
    S2C_EquipCollegeReset: { Ret: number; Tree: EquipCollegeTree };
    S2C_EquipCollegeAttr: { Attr: EquipCollegeAttr };
  }
}
