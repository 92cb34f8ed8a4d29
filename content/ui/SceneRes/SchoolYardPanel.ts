// SchoolYardPanel.
import { component } from '../form';

/**
 * Registers an id alone, with neither parts nor a layout.
 */
export const SchoolYardPanel = component('txct38');
