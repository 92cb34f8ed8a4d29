// What fills the screen for a moment because something good has happened: the tutorial waits until he has seen it.
import { CGame } from '#core/hub/CGame';

export const isCelebration = (window: string): boolean => CGame.ui.is(window, 'celebration');

/** They wait for each other unseen. */
export const isCelebrating = (): boolean => CGame.ui.openOf('celebration').some(({ visible }) => visible);
