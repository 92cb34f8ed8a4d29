// How a text looks: what runs without looks of their own take from their field.
import type { TextRun } from './TextRun';

export interface TextLook {
  font: string;
  size: number;
  bold: boolean;
  color: number;
  /** Outline width. */
  stroke: number;
  strokeColor: number;
}

/** Covers Latin, Chinese, Japanese and Arabic on phones and desktops. */
export const DEFAULT_FONT =
  '"Noto Sans", "PingFang SC", "Hiragino Sans", "Noto Sans CJK SC", "Microsoft YaHei", "Geeza Pro", "Noto Sans Arabic", sans-serif';

/** Font descriptions by size, weight and name: the browser is quicker with texts that it knows. */
const fonts = new Map<string, string>();

export function fontOf(run: TextRun, look: TextLook): string {
  const key = faceOf(run, look);
  let font = fonts.get(key);
  if (!font) {
    font = `${(run.bold ?? look.bold) ? 'bold ' : ''}${run.size ?? look.size}px ${look.font || DEFAULT_FONT}`;
    fonts.set(key, font);
  }
  return font;
}

export const faceOf = (run: TextRun, look: TextLook): string =>
  `${run.size ?? look.size}${(run.bold ?? look.bold) ? 'b' : 'n'}${look.font}`;

export const cssColor = (color: number): string => `#${color.toString(16).padStart(6, '0')}`;
