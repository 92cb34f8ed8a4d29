// A typeface at one size, with all that has been measured in it.
import { AFTools } from './AFTools';
import { piecesOf } from './pieces';
import type { TextLook } from './TextLook';
import type { TextRun } from './TextRun';

/** What a piece of text takes up, from where it begins and from its middle line. */
export interface Extent {
  width: number;
  /** The drawn letters may reach beyond the width. */
  left: number;
  right: number;
  above: number;
  below: number;
}

/** For Latin letters: phones and desktops have one of the first, which are about equally wide; the last is wider. */
const LATIN = 'Roboto, "Helvetica Neue", Helvetica, Arial, "Liberation Sans", "Noto Sans", ';
/** For Chinese, Japanese and Arabic. */
const FONTS =
  '"PingFang SC", "Noto Sans CJK SC", "Microsoft YaHei", "Hiragino Sans", "Geeza Pro", "Noto Sans Arabic", sans-serif';
/** Chinese and Japanese share characters but not their shapes: the page's language comes first. */
const FONTS_BY_LANGUAGE: Record<string, string> = {
  ja: '"Hiragino Sans", "Noto Sans CJK JP", "Yu Gothic", ',
  'zh-Hant': '"PingFang TC", "Noto Sans CJK TC", "Microsoft JhengHei", ',
};

const usualFonts = (): string =>
  `${LATIN}${FONTS_BY_LANGUAGE[globalThis.document?.documentElement.lang] ?? ''}${FONTS}`;

const MAX_REMEMBERED = 3000;
const faces = new Map<string, Face>();
let ruler: CanvasRenderingContext2D | null = null;

export function faceOf(run: TextRun, look: TextLook): Face {
  const size = run.size ?? look.size;
  const weight = (run.bold ?? look.bold) ? 'bold ' : '';
  const name = `${weight}${size}${look.font}`;
  let face = faces.get(name);
  if (!face) {
    face = new Face(name, size, `${weight}${size}px ${look.font || usualFonts()}`);
    faces.set(name, face);
  }
  return face;
}

export class Face {
  private readonly extents = new Map<string, Extent>();
  private sinking: number | null = null;

  constructor(
    readonly name: string,
    readonly size: number,
    /** As the browser reads it. */
    readonly css: string,
  ) {}

  /** How much the middle line must lie below a line's middle for letters to look centred: as in the browser's own lines. */
  get sink(): number {
    this.sinking ??= globalThis.document ? sinkOf(this.css) : 0;
    return this.sinking;
  }

  /** The width of any text, as it is drawn: piece by piece. */
  measure(text: string): number {
    let width = 0;
    for (const piece of piecesOf(text, AFTools.textRTL)) width += this.extentOf(piece).width;
    return width;
  }

  extentOf(piece: string): Extent {
    let extent = this.extents.get(piece);
    if (extent) return extent;
    if (this.extents.size >= MAX_REMEMBERED) this.extents.clear();
    extent = globalThis.document ? extentOnPage(piece, this.css) : estimate(piece, this.size);
    this.extents.set(piece, extent);
    return extent;
  }
}

function measureOnPage(text: string, font: string): TextMetrics {
  if (!ruler) {
    ruler = document.createElement('canvas').getContext('2d') as CanvasRenderingContext2D;
    ruler.textBaseline = 'middle';
    ruler.textAlign = 'left';
  }
  ruler.font = font;
  ruler.direction = AFTools.textRTL ? 'rtl' : 'ltr';
  return ruler.measureText(text);
}

const extentOnPage = (text: string, font: string): Extent => {
  const box = measureOnPage(text, font);
  return {
    width: box.width,
    left: box.actualBoundingBoxLeft,
    right: box.actualBoundingBoxRight,
    above: box.actualBoundingBoxAscent,
    below: box.actualBoundingBoxDescent,
  };
};

function sinkOf(font: string): number {
  const { fontBoundingBoxAscent, fontBoundingBoxDescent } = measureOnPage('', font);
  return (fontBoundingBoxAscent - fontBoundingBoxDescent) / 2;
}

/** Without a page nothing is drawn, but windows still lay themselves out. */
function estimate(text: string, size: number): Extent {
  const width = (text.length * size) / 2;
  return { width, left: 0, right: width, above: size / 2, below: size / 2 };
}
