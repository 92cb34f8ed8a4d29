// Which windows the buttons over buildings open.
import { MenuCode } from '#types/menuCode';
import type { WindowName } from '#ui/framework/UIWindow';

/**
 * Partial because a code may have no window here, which windowOf covers. HeroPub and SkillPub
 * share HeroPubWnd, so a window's name can't be traced back to a single code. The names are
 * checked against WindowName, so their spelling has to match it letter by letter.
 */
const WINDOWS: Partial<Record<MenuCode, WindowName>> = {
  [MenuCode.Captive]: 'CaptureBuildInfoPanel',
  [MenuCode.Research]: 'CollegeWnd',
  [MenuCode.Heal]: 'HospitalPanel',
  [MenuCode.Upgrade]: 'BuildUpgradePanel',
  [MenuCode.TaxHall]: 'TaxHallWnd',
  [MenuCode.Harvester]: 'TexCollectionPanel',
  [MenuCode.Supply]: 'SupllyHallPanel',
  [MenuCode.Mine]: 'MiningMainWnd',
  [MenuCode.WarHall]: 'FightHallWnd',
  [MenuCode.Appoint]: 'AppointMainWnd',
  [MenuCode.Repair]: 'GodBeastBuildPanel',
  [MenuCode.Arena]: 'ArenaMainWnd',
  [MenuCode.Beast]: 'GodBeastMainWnd',
  [MenuCode.Games]: 'GameHallMainWnd',
  [MenuCode.Shop]: 'GiftShopWnd',
  [MenuCode.HeroPub]: 'HeroPubWnd',
  [MenuCode.SkillPub]: 'HeroPubWnd',
  [MenuCode.Milestone]: 'MilestoneMainWnd',
  [MenuCode.Expedition]: 'ExpeditionMainWnd',
  [MenuCode.ExpeditionAward]: 'ChapterGetAwardWnd',
  [MenuCode.EquipResearch]: 'EquipCollegeWnd',
  [MenuCode.Equip]: 'EquipMainWnd',
  [MenuCode.Wear]: 'EquipWearWnd',
  [MenuCode.Probe]: 'WorldRandomEventListPanel',
};

/**
 * A code without an entry gives the fallback, not undefined. The return type is plain string, so
 * callers lose the check against WindowName.
 */
export const windowOf = (code: MenuCode): string => WINDOWS[code] ?? '';

/** The houses of magic boxes have nothing to open. */
export const isOffered = (code: MenuCode): boolean => code !== MenuCode.MagicBox;
