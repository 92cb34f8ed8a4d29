// The update's windows come before the shared package, so they bring what they need of it.
import { pictures as common } from '../CommonRes';
import type { Pictures } from '../Picture';

const NEEDED = ['panel', 'title', 'close', 'button2', 'button3', 'shade', 'barBack', 'barGold'];

export const pictures: Pictures = Object.fromEntries(
  Object.entries(common).filter(([name]) => NEEDED.includes(name)),
);
