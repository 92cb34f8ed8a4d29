// What merging all troops of a drill ground would bring.
import { component } from '../form';
import { mergeParts, mergeWindow } from './merging';
import { SchoolYardNewCell } from './shared';

export const SchoolYardCompNewPanel = component('xfsyn0', mergeParts(SchoolYardNewCell), (m) =>
  mergeWindow(m, 12),
);
