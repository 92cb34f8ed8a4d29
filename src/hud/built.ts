// Buttons lead only to windows that are there: a feature's button appears with its window.
import { CGame } from '#core/hub/CGame';
import { classOf } from '#core/registry';

export const isBuilt = (window: string): boolean => classOf(window) !== null;

/** What a new player may already do. */
export const isUnlocked = (): boolean => CGame.guild?.isShowBuildButton ?? true;
