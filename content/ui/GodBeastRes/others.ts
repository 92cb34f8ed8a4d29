// Parts of GodBeastRes that no window names.
import { component, movie, text } from '../form';

export const ExpAddText = component('y6f01e', { txtValue: text, showMovie: movie });
