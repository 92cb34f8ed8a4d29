// Which moulds and pieces of equipment a selection shows.
import { Item_Type } from '#protocol/index';
import { QuilityColor } from '#types/cdef/items';
import type { BagItemData } from './BagItemData';

export const enum EquipView {
  All = 0,
  Moulds = 1,
  Equipment = 2,
}

/** 0 lets all pass; 1 those without, 2 those with a skill. Likewise free and bound ones. */
type Choice = 0 | 1 | 2;

export interface EquipSelectInfo {
  /** Green, blue, purple, orange. */
  lstQuality: readonly boolean[];
  /** Infantry, cavalry, ranged. */
  lstArmy: readonly boolean[];
  /** Helmet, clothes, arms. */
  lstSlot: readonly boolean[];
  viewModel: EquipView;
  skillModel: Choice;
  bindModel: Choice;
}

export const showAllEquipment = (): EquipSelectInfo => ({
  lstQuality: [true, true, true, true],
  lstArmy: [true, true, true],
  lstSlot: [true, true, true],
  viewModel: EquipView.All,
  skillModel: 0,
  bindModel: 0,
});

export const isEquipment = ({ bigType }: BagItemData): boolean => bigType === Item_Type.Equip;
export const isMould = ({ bigType }: BagItemData): boolean => bigType === Item_Type.EquipMould;

/** A quality or army without a flag never passes. */
export const passesFlags = (
  { quality, smallType }: BagItemData,
  qualities: readonly boolean[],
  armies: readonly boolean[],
): boolean => qualities[quality - QuilityColor.QUALITY_GREEN] === true && armies[smallType] === true;

const fits = (choice: Choice, has: boolean): boolean => choice === 0 || (choice === 2) === has;

export function passesFilter(item: BagItemData, filter: EquipSelectInfo): boolean {
  const { viewModel, lstQuality, lstArmy, lstSlot, bindModel, skillModel } = filter;
  const isShown = isMould(item) ? viewModel !== EquipView.Equipment : viewModel !== EquipView.Moulds;
  if (!isShown || !passesFlags(item, lstQuality, lstArmy)) return false;
  // Slot, binding and skill only tell pieces of equipment apart, and only when nothing else is listed.
  if (viewModel !== EquipView.Equipment) return true;
  const skill = item.equpInfo?.SId;
  return (
    lstSlot[item.skillType] === true &&
    fits(bindModel, item.isBind) &&
    (skillModel === 0 || (skill !== undefined && fits(skillModel, skill > 0)))
  );
}
