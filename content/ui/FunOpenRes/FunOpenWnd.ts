// FunOpenWnd.
import { ComItemIcon } from '../CommonRes';
import { component, list, mask } from '../form';

export const FunOpenWnd = component('gwxi5', { sprMask: mask, list: list(ComItemIcon) });
