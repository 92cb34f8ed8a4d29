// Last steps before drawing, such as sending changed texts to the graphics card. What changes often marks itself and is
// brought up to date here, once a frame.

export const beforeDrawing: (() => void)[] = [];

export function settleDrawing(): void {
  for (let i = 0; i < beforeDrawing.length; i++) beforeDrawing[i]?.();
}
