// Last steps before drawing, such as sending changed texts to the graphics card.

export const beforeDrawing: (() => void)[] = [];
