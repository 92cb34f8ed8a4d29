import { hasRenderer, renderer } from '../stage/renderer';

/** Bytes that all pictures take on the graphics card. */
export function pictureMemory(): number {
  if (!hasRenderer()) return 0;
  // Released pictures leave holes.
  const sources = renderer().texture.managedTextures.filter(Boolean);
  return sources.reduce((bytes, { pixelWidth, pixelHeight }) => bytes + 4 * pixelWidth * pixelHeight, 0);
}
