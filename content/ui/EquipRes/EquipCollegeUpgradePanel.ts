// Learns a talent of the smiths.
import { learningDialog, learningMembers } from '../CommonRes/learning';
import { component, pages } from '../form';
import { EquipCollegeIcon } from './shared';

/**
 * Builds a learning dialogue from the shared learning members and layout, handing over its own
 * icon to be placed.
 */
export const EquipCollegeUpgradePanel = component(
  '6zi57',
  { ...learningMembers, IsBuff: pages(2), iconCollege: EquipCollegeIcon },
  (m) => learningDialog(m, m.iconCollege),
);
