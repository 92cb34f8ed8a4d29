// Learns a talent of the player.
import { learningDialog, learningMembers } from '../CommonRes/learning';
import { component, pages } from '../form';
import { PlayerCollegeIcon } from './shared';

/**
 * Reuses the shared learning dialog with its members, adding a controller and the talent icon that
 * the dialog shows.
 */
export const PlayerCollegeUpgradePanel = component(
  'ho4o2g',
  { ...learningMembers, IsPlayerSkill: pages('no', 'yes'), iconCollege: PlayerCollegeIcon },
  (m) => learningDialog(m, m.iconCollege),
);
