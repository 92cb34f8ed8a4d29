// What sticks out of a layout: it would stand on the frame of its window, or beside it.
import type { ChildDescription } from '#kit/description';
import type { Definition } from './component';

export const faultsOf = (definition: Definition): string[] =>
  [
    ...definition.laidOut.faults,
    ...definition.laidOut.children.flatMap((child) => gridFault(definition, child)),
  ].map((fault) => `${definition.url}: ${fault}`);

/** Rows of a column become as narrow as their list, cells of a grid don't. */
function gridFault({ members }: Definition, { name = '', width = 0, list }: ChildDescription): string[] {
  const member = members[name]?.member;
  const cell = member && 'row' in member ? member.row?.laidOut : undefined;
  if (!cell || list?.layout !== 'grid' || !list.columns) return [];
  const missing = list.columns * cell.w + (list.columns - 1) * (list.columnGap ?? 0) - width;
  return missing > 0 ? [`the cells of ${name} need ${Math.ceil(missing)} px more`] : [];
}
