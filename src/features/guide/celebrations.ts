// What fills the screen for a moment because something good has happened: the tutorial waits until he has seen it.
import { CGame } from '#core/hub/CGame';

export const CELEBRATIONS = [
  'CommonNewBuildPanel',
  'CommonNewArmyPanel',
  'PlayerUpgradePanel',
  'CommonGetRewardPanel',
  'CommonFunOpenUnlockPanel',
];

export const isCelebration = (window: string): boolean => CELEBRATIONS.includes(window);

/** They wait for each other unseen. */
export const isCelebrating = (): boolean =>
  CELEBRATIONS.some((window) => CGame.ui.getPanelByName(window)?.visible);
