// Parts of GodBeastRes that no window names.
import { component, movie, stack, text } from '../form';

/** Experience that a meal has brought; rises and fades. */
export const ExpAddText = component(
  'y6f01e',
  { txtValue: text, showMovie: movie },
  ({ txtValue, showMovie }) => {
    const value = txtValue({ style: 'number', size: 34, at: 'center', w: 260 });
    return stack(
      { w: 260, h: 48 },
      value,
      showMovie(
        { box: value, property: 'y', at: 0, lasts: 700, from: 0, to: -90, ease: 'sineOut' },
        { box: value, property: 'alpha', at: 0, from: 1, to: 1 },
        { box: value, property: 'alpha', at: 450, lasts: 250, from: 1, to: 0 },
      ),
    );
  },
);
