// How far the ruler is on his level.
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';

/** From the beginning of his level to its end. */
export const neededExperience = (): number => csvMgr.getDataById('Identity', App.P.getRoleLev())?.Exp ?? 0;

/** Full at the end of all levels only, where more of it would be lost. */
export const isFullyLearned = (): boolean => {
  const needed = neededExperience();
  return needed > 0 && App.P.getRoleExp() >= needed;
};
