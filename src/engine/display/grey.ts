// Grey pictures without a filter. Filters draw their object into a picture of its own first, which phones are slow at: a
// window with a dozen greyed buttons would stutter. So the shader that draws all pictures is taught to leave out colour.
import { generateTextureBatchBitGl, type Container as PixiContainer, ViewContainer } from 'pixi.js';

/** In the flags that the shader gets with each corner of a picture; 1 is the drawing library's own. */
const GREY_FLAG = 2;

/** Before the first drawing. */
export function teachShaderGrey(maxTextures: number): void {
  const { vertex, fragment } = generateTextureBatchBitGl(maxTextures);
  if (!vertex || !fragment) return;
  vertex.header += 'out float vGrey;\n';
  vertex.main += `vGrey = step(${GREY_FLAG}.0, aTextureIdAndRound.x);\n`;
  fragment.header += 'in float vGrey;\n';
  fragment.end =
    'finalColor.rgb = mix(finalColor.rgb, vec3(dot(finalColor.rgb, vec3(0.3, 0.6, 0.0))), vGrey);\n';
}

/** False for nodes that draw nothing themselves: those need the filter. */
export function drawGrey(node: PixiContainer, grey: boolean): boolean {
  if (!(node instanceof ViewContainer)) return false;
  (node as { _roundPixels: number })._roundPixels = grey ? GREY_FLAG : 0;
  // The flag is read when the node is first drawn: make it new.
  if (node.parentRenderGroup) node.parentRenderGroup.structureDidChange = true;
  node.unload();
  return true;
}
