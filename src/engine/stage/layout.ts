// How the stage fits into the window.

export type ScaleMode = 'showAll' | 'fixedWidth' | 'fixedHeight';

export interface Layout {
  stageWidth: number;
  stageHeight: number;
  /** Window pixels per stage unit. */
  scale: number;
  /** Left and top of the stage in the window. */
  left: number;
  top: number;
}

export function layOut(
  mode: ScaleMode,
  window: { width: number; height: number },
  content: { width: number; height: number },
): Layout {
  const byWidth = window.width / content.width;
  const byHeight = window.height / content.height;
  if (mode === 'fixedWidth') {
    return filling(content.width, Math.round(window.height / byWidth), byWidth);
  }
  if (mode === 'fixedHeight') {
    return filling(Math.round(window.width / byHeight), content.height, byHeight);
  }
  const scale = Math.min(byWidth, byHeight);
  return {
    ...filling(content.width, content.height, scale),
    left: (window.width - content.width * scale) / 2,
    top: (window.height - content.height * scale) / 2,
  };
}

const filling = (stageWidth: number, stageHeight: number, scale: number): Layout => ({
  stageWidth,
  stageHeight,
  scale,
  left: 0,
  top: 0,
});
