// Pictures of the UI packages, by package. Layouts name them "CommonRes/panel".
import { CommonRes } from './CommonRes';
import type { Pictures } from './Picture';

/** The update's windows come before the shared package, so they bring what they need of it. */
const NEEDED_BY_UPDATE = ['panel', 'title', 'close', 'button0', 'button1', 'shade', 'barBack', 'barGold'];

const CheckVersionRes: Pictures = Object.fromEntries(
  Object.entries(CommonRes).filter(([name]) => NEEDED_BY_UPDATE.includes(name)),
);

export const packagePictures: Record<string, Pictures> = { CommonRes, CheckVersionRes };
