// CommonDelayPanel.
import { component, mask } from '../form';

export const CommonDelayPanel = component('jb9odw', { bgMask: mask });
