// Parts of HeroRes that no window names.
import { component, text } from '../form';

export const AddExpLabel = component('eu70yf', { txtAdd: text });
