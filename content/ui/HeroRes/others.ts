// Parts of HeroRes that no window names.
import { component, stack, text } from '../form';

/** Experience that has just been gained; rises and fades. */
export const AddExpLabel = component('eu70yf', { txtAdd: text }, ({ txtAdd }) =>
  stack({ w: 240, h: 44 }, txtAdd({ style: 'number', size: 32, at: 'center', w: 240, markup: true })),
);
