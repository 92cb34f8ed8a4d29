// Measures and draws text the way the browser does.
import { AFTools } from './AFTools';
import type { Line } from './breakLines';
import type { TextRun } from './TextRun';

/** What runs without looks of their own take. */
export interface FieldStyle {
  font: string;
  size: number;
  bold: boolean;
  color: number;
  stroke: number;
  strokeColor: number;
}

type Canvas = OffscreenCanvasRenderingContext2D;

/** Covers Latin, Chinese, Japanese and Arabic on phones and desktops. */
export const DEFAULT_FONT =
  '"Noto Sans", "PingFang SC", "Hiragino Sans", "Noto Sans CJK SC", "Microsoft YaHei", "Geeza Pro", "Noto Sans Arabic", sans-serif';

const MAX_MEASURED = 5000;
const measured = new Map<string, number>();
let ruler: Canvas | null = null;

const fontOf = (style: TextRun, field: FieldStyle): string =>
  `${(style.bold ?? field.bold) ? 'bold ' : ''}${style.size ?? field.size}px ${field.font || DEFAULT_FONT}`;

export function measureText(text: string, style: TextRun, field: FieldStyle): number {
  const font = fontOf(style, field);
  const key = `${font}|${text}`;
  const known = measured.get(key);
  if (known !== undefined) return known;
  ruler ??= new OffscreenCanvas(1, 1).getContext('2d') as Canvas;
  ruler.font = font;
  const { width } = ruler.measureText(text);
  if (measured.size >= MAX_MEASURED) measured.clear();
  measured.set(key, width);
  return width;
}

const css = (color: number): string => `#${color.toString(16).padStart(6, '0')}`;

/**
 * Draws laid-out lines with their left edge at 0 in a box of the given width. In right-to-left languages each run
 * ends as far from the right edge as it would begin from the left.
 */
export function drawLines(
  canvas: Canvas,
  lines: readonly Line[],
  { width, align, lineSpacing }: { width: number; align: 'left' | 'center' | 'right'; lineSpacing: number },
  field: FieldStyle,
): void {
  const mirrored = AFTools.textRTL;
  canvas.textBaseline = 'middle';
  canvas.lineJoin = 'round';
  canvas.textAlign = mirrored ? 'right' : 'left';
  canvas.direction = mirrored ? 'rtl' : 'ltr';
  let top = 0;
  for (const line of lines) {
    const room = width - line.width;
    let x = align === 'center' ? room / 2 : align === 'right' ? room : 0;
    for (const { text, width: runWidth, style } of line.runs) {
      canvas.font = fontOf(style, field);
      drawRun(canvas, text, mirrored ? width - x : x, top + line.height / 2, style, field);
      x += runWidth;
    }
    top += line.height + lineSpacing;
  }
}

function drawRun(
  canvas: Canvas,
  text: string,
  x: number,
  y: number,
  style: TextRun,
  field: FieldStyle,
): void {
  const stroke = style.stroke ?? field.stroke;
  if (stroke > 0) {
    canvas.lineWidth = stroke * 2;
    canvas.strokeStyle = css(style.strokeColor ?? field.strokeColor);
    canvas.strokeText(text, x, y);
  }
  canvas.fillStyle = css(style.color ?? field.color);
  canvas.fillText(text, x, y);
}
