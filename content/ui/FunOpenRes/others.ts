// Parts of FunOpenRes that no window names.
import { component, loader, text } from '../form';

export const FunOpenCell = component('gwxi2', { desStr: text, loadIcon: loader });
