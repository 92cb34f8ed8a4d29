// What the tutorial allows on the maps. Without one, everything.
import { CGame } from '#core/hub/CGame';

export const tutorial = {
  get isNewUser(): boolean {
    return CGame.guild?.isNewUser ?? false;
  },
  /** He is in the main tutorial: nothing else may ask for his attention. */
  get isLed(): boolean {
    return CGame.guild?.isMainGuildEnd === false;
  },
  /** The opening movie of a new player runs: the map takes no touches. */
  get playsOpening(): boolean {
    return CGame.guild?.IsGameInitMovie ?? false;
  },
  get isSoft(): boolean {
    return CGame.guild?.isInSoftGuide ?? false;
  },
  get showsBuildButton(): boolean {
    return CGame.guild?.isShowBuildButton ?? true;
  },
  get allowsDrag(): boolean {
    return CGame.guild?.isCanDrag ?? true;
  },
  get locksDelete(): boolean {
    return CGame.guild?.isLockedDelete ?? false;
  },
  get showsNextArea(): boolean {
    return CGame.guild?.isShowUnlockMapTile ?? true;
  },
  /** The hand is over a building or a box, and nothing may cover what it points at. */
  get isAtBuilding(): boolean {
    return CGame.guild?.isAtBuilding ?? false;
  },
  get allowsUnlock(): boolean {
    return CGame.guild?.isCanUnlockTile ?? true;
  },
};
