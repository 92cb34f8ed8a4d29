// The line that says whom a dialog is about: his head, his name and what he is.
import { type Box, column, GAP, type Part, row } from '../form';

export const who = (head: Part, name: Part, what: Part): Box =>
  row({ gap: GAP.far, h: 130 }, head, column({ grow: true, gap: GAP.tight, justify: 'center' }, name, what));
