// Pieces that cover the picture of the jigsaw, and how they look when they can be turned over.
import type { Picture, Pictures } from '../Picture';
import { brackets, corners, lacquer, type Material, round } from '../paint';

const SIZE = 140;

const piece = (material: Material): Picture => ({
  w: SIZE,
  h: SIZE,
  svg: lacquer(round(SIZE, SIZE, 6), material, { rim: 4 }) + brackets(corners(SIZE, SIZE, 30, 1)),
});

export const jigsaw: Pictures = { piece: piece('blue'), pieceReady: piece('vermilion') };
