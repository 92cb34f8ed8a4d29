// GameHelpPanel.
import { component, loader, mask, movie } from '../form';

export const GameHelpPanel = component('e1uh2q', { bgMask: mask, imgLoader: loader, movShow: movie });
