// CSScuffleHelpPanel.
import { component, loader, mask } from '../form';

export const CSScuffleHelpPanel = component('jxebj', { bgMask: mask, imgLoader: loader });
