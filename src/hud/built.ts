// Buttons lead only to windows that are there: a feature's button appears with its window.
import { classOf } from '#core/registry';

export const isBuilt = (window: string): boolean => classOf(window) !== null;
