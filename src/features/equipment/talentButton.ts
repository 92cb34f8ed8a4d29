// The button that opens the smiths' talents says how much they have learned.
import { LMgr } from '#core/language/LMgr';
import { EquipData } from '#data/equipment/EquipData';
import type { UI_BtnTalentPoint } from '#ui/bindings/EquipRes';

const TALENTS = 21428;

export function showTalent(button: UI_BtnTalentPoint): void {
  button.txtName.text = LMgr.TN(TALENTS);
  button.title = String(EquipData.it().curTalentPoint);
}
