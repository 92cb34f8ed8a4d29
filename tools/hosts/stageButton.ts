// A button of the host's own that lies over a part of the stage, where the client has drawn one.
import type { Placement } from '../../src/core/channel/platform';

/** Answers how to take it away. */
export function coverStage(place: Placement, onTap: () => void): () => void {
  const scale = innerWidth / place.stageWidth;
  const button = document.createElement('button');
  button.style.cssText =
    'position:fixed;background:none;border:2px dashed #7fd4ff;border-radius:6px;z-index:8';
  for (const [side, size] of [
    ['left', place.x],
    ['top', place.y],
    ['width', place.btnWidth],
    ['height', place.btnHeight],
  ] as const)
    button.style[side] = `${size * scale}px`;
  button.onclick = onTap;
  document.body.append(button);
  return () => button.remove();
}
