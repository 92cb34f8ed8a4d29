// What a step asks for may have happened though nobody heard of it: the line broke, or the player came back later.
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import type { GuideStep } from '#data/guide/GuideStep';
import { Button, type KitObject } from '#kit/index';
import { cityAreas } from '#map/data/cityAreas';
import { cityBuildings } from '#map/data/cityBuildings';
import { cityUnits } from '#map/data/cityUnits';
import { GuideActType, GuideType } from '#types/guide';
import { findButton } from '#ui/framework/buttonSearch';

const unitsOf = (type: number) =>
  [...cityUnits.getAllUnit().values()].filter((unit) => unit.IsBuildUnit && unit.buildType === type);

function isRepaired(row: number): boolean {
  const units = unitsOf(cityBuildings.getBuildTypeByID(row));
  return units.length > 0 && units.every((unit) => !unit.IsNeedRepair);
}

export function isDoneAlready({ Type, BuildType, Value }: GuideStep): boolean {
  switch (Type) {
    case GuideActType.TYPE_REPAIR:
      return isRepaired(BuildType);
    case GuideActType.TYPE_MAP_UNLOCK:
      return cityAreas.isUnlocked(BuildType);
    case GuideActType.TYPE_MAP_UNLOCK_COMPLETE:
      return cityAreas.isFree(BuildType);
    case GuideActType.TYPE_BUILD_BTN:
    case GuideActType.TYPE_CLICK_BTN:
      return Value > 0 && unitsOf(BuildType).some((unit) => unit.level >= Value);
    default:
      return false;
  }
}

const buttonOf = ({ PanelName, BtnName }: GuideStep): KitObject | null =>
  findButton(CGame.ui.getPanelByName(PanelName)?.view ?? null, BtnName);

export const isButtonSeen = (step: GuideStep): boolean => buttonOf(step)?.displayObject.isOnShow === true;

/** Its tab is open: another tap there brings nothing new. */
export function isOnTab(step: GuideStep): boolean {
  const button = buttonOf(step);
  return button instanceof Button && button.selected;
}

/**
 * Another button has taken the place of the one that he should tap, and what comes next is there: who has chosen his
 * soldiers himself needn't have them chosen.
 */
export function hasGivenWay(step: GuideStep, next: GuideStep | null): boolean {
  const isInWindow = step.Type === GuideActType.TYPE_CLICK_BTN && next?.Type === step.Type;
  if (!isInWindow || next.PanelName !== step.PanelName) return false;
  return buttonOf(step)?.isShown === false && isButtonSeen(next);
}

/** A lesson that builds or raises something isn't over with a tap: the request may get lost. */
export function awaitsDeed(step: GuideStep): boolean {
  const { GuideType: kind, Type, BuildType } = step;
  const isDeed = Type === GuideActType.TYPE_CITY_MENU || Type === GuideActType.TYPE_CLICK_BTN;
  const isBuilding = csvMgr.getDataBy('Build', { Type: BuildType }) !== null;
  const hasLevel = Type === GuideActType.TYPE_CITY_MENU || step.Value > 0;
  return kind === GuideType.GUIDE_TYPE_MAIN && isDeed && isBuilding && hasLevel && !isDoneAlready(step);
}
