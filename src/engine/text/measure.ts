// Measures text the way the browser draws it, and remembers what it has measured.
import { AFTools } from './AFTools';
import { faceOf, fontOf, type TextLook } from './TextLook';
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

const MAX_REMEMBERED = 5000;
const remembered = new Map<string, Extent>();
let ruler: CanvasRenderingContext2D | null = null;

export function measure(text: string, run: TextRun, look: TextLook): Extent {
  const key = `${faceOf(run, look)}|${text}`;
  let extent = remembered.get(key);
  if (extent) return extent;
  if (remembered.size >= MAX_REMEMBERED) remembered.clear();
  extent = globalThis.document
    ? measureOnPage(text, fontOf(run, look))
    : estimate(text, run.size ?? look.size);
  remembered.set(key, extent);
  return extent;
}

function measureOnPage(text: string, font: string): Extent {
  if (!ruler) {
    ruler = document.createElement('canvas').getContext('2d') as CanvasRenderingContext2D;
    ruler.textBaseline = 'middle';
  }
  ruler.font = font;
  ruler.direction = AFTools.textRTL ? 'rtl' : 'ltr';
  const box = ruler.measureText(text);
  return {
    width: box.width,
    left: box.actualBoundingBoxLeft,
    right: box.actualBoundingBoxRight,
    above: box.actualBoundingBoxAscent,
    below: box.actualBoundingBoxDescent,
  };
}

/** Without a page nothing is drawn, but windows still lay themselves out. */
function estimate(text: string, size: number): Extent {
  const width = (text.length * size) / 2;
  return { width, left: 0, right: width, above: size / 2, below: size / 2 };
}
