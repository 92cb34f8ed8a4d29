// Pictures of the package that all windows share.
import type { Pictures } from '../Picture';
import { bars } from './bars';
import { buttons } from './buttons';
import { frames } from './frames';
import { signs } from './signs';
import { slots } from './slots';

export const pictures: Pictures = { ...frames, ...buttons, ...bars, ...slots, ...signs };
