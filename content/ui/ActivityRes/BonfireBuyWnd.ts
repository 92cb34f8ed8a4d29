// BonfireBuyWnd.
import { component } from '../form';

/**
 * Declares a component by its id alone, without parts or layout.
 */
export const BonfireBuyWnd = component('d8wpty');
