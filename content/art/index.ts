// Pictures of the UI packages, by package. Layouts name them "CommonRes/panel".
import { CommonRes } from './CommonRes';
import type { Pictures } from './Picture';

export const packagePictures: Record<string, Pictures> = { CommonRes };
