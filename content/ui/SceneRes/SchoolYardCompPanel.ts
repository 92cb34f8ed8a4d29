// What merging all army parts of the bag would bring.
import { ComAwardIcon } from '../CommonRes';
import { component } from '../form';
import { mergeParts, mergeWindow } from './merging';

export const SchoolYardCompPanel = component('ovwjq0', mergeParts(ComAwardIcon), (m) => mergeWindow(m, 52));
