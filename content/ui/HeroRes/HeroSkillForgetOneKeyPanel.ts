// HeroSkillForgetOneKeyPanel.
import { component } from '../form';

/**
 * Declared by its id alone, with no members or layout.
 */
export const HeroSkillForgetOneKeyPanel = component('id7avb');
