// AnswerMainWnd.
import { component } from '../form';

/**
 * Declares a component by its id alone, without parts or layout.
 */
export const AnswerMainWnd = component('sr2bg8');
