// The equipment that the player's armies wear.
import { register } from '#core/registry';
import type { EquipMod, EquipSlotData } from '#protocol/index';
import { storeOf } from '../stores';

declare module '#core/tables/Tables' {
  interface Tables {
    EquipSkillLv: { Id: string; SkillId: string; Level: string };
  }
}

export class EquipData {
  static {
    register('EquipData', this);
  }

  private slots: EquipSlotData[][] = [];

  static it(): EquipData {
    return storeOf(EquipData);
  }

  initData(equipment: EquipMod | undefined): void {
    this.slots = equipment?.Equips ?? this.slots;
  }

  getEquipSlotInfo(army: number, slot: number): EquipSlotData | null {
    return this.slots[army]?.[slot] ?? null;
  }

  checkEquipArtifaceInSlot(army: number, slot: number, bagId: string): boolean {
    return this.getEquipSlotInfo(army, slot)?.Id === bagId;
  }
}
