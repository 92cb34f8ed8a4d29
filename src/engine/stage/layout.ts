// How the stage lies in the window: plain sums, without a page.

export type ScaleMode = 'showAll' | 'fixedWidth' | 'fixedHeight';

export interface Size {
  width: number;
  height: number;
}

export interface Layout {
  stageWidth: number;
  stageHeight: number;
  /** Window pixels per stage unit. */
  scale: number;
  /** Where the stage's top left corner lies in the window. */
  left: number;
  top: number;
  /** Turned by a quarter, clockwise: a portrait game on a phone that lies on its side. */
  turned: boolean;
}

export function layOut(mode: ScaleMode, window: Size, content: Size, turned: boolean): Layout {
  const width = turned ? window.height : window.width;
  const height = turned ? window.width : window.height;
  const byWidth = width / content.width;
  const byHeight = height / content.height;
  if (mode === 'fixedWidth') {
    const stage = { stageWidth: content.width, stageHeight: Math.round(height / byWidth), scale: byWidth };
    return { ...stage, left: turned ? window.width : 0, top: 0, turned };
  }
  if (mode === 'fixedHeight') {
    const stage = { stageWidth: Math.round(width / byHeight), stageHeight: content.height, scale: byHeight };
    return { ...stage, left: turned ? window.width : 0, top: 0, turned };
  }
  const scale = Math.min(byWidth, byHeight);
  const besideIt = (width - content.width * scale) / 2;
  const aboveIt = (height - content.height * scale) / 2;
  return {
    stageWidth: content.width,
    stageHeight: content.height,
    scale,
    left: turned ? window.width - aboveIt : besideIt,
    top: turned ? besideIt : aboveIt,
    turned,
  };
}

/** The style that lays an element of the stage's size, in stage units, over the stage. */
export function styleOver({ left, top, scale, turned }: Layout): string {
  return `translate(${left}px, ${top}px)${turned ? ' rotate(90deg)' : ''} scale(${scale})`;
}

/** A place in the window, in stage units. */
export function toStage(
  { left, top, scale, turned }: Layout,
  x: number,
  y: number,
): { x: number; y: number } {
  return turned
    ? { x: (y - top) / scale, y: (left - x) / scale }
    : { x: (x - left) / scale, y: (y - top) / scale };
}
