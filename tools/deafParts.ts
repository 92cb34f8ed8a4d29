// Finds the parts of an open window that wait for taps and get none where the player sees them: something lies over them,
// or nothing in them can be touched.
import { CGame } from '#core/hub/CGame';
import { type DisplayObject, type Point, stage } from '#engine/index';
import { Component, type KitObject, List } from '#kit/index';
import { isButton, ownersOf } from '#kit/touched';
import { UIWindow } from '#ui/framework/UIWindow';

/** Where fingers come down, in shares of a part's width and height: first in its middle. */
const SPOTS = [
  [0.5, 0.5],
  [0.4, 0.4],
  [0.6, 0.4],
  [0.4, 0.6],
  [0.6, 0.6],
] as const;

/** Lies behind all of a window, to be tapped beside it. */
const isGround = ({ width, height }: KitObject): boolean =>
  width >= CGame.uiStageWidth && height >= CGame.uiStageHeight;

/** Of a list the rows are tapped. */
function waitsForTaps(part: KitObject): boolean {
  if (part instanceof List || isGround(part) || part.width * part.height === 0) return false;
  return part.takesTaps || (part.parent instanceof List && part.parent.takesTaps);
}

/** Not beside the screen, and not scrolled away. */
function isInView(part: KitObject, { x, y }: Point): boolean {
  if (x < 0 || y < 0 || x >= stage.stageWidth || y >= stage.stageHeight) return false;
  for (let at: DisplayObject | null = part.displayObject; at?.parent; at = at.parent) {
    const inParent = at.parent.globalToLocal(x, y);
    if (at.isMaskedAt(inParent.x, inParent.y)) return false;
  }
  return true;
}

/** A button that lies on the part takes taps in its place; one of another window lies beneath. */
function getsTapAt(part: KitObject, { x, y }: Point): boolean {
  const hit = stage.hitTest(x, y);
  const met = hit ? ownersOf(hit) : [];
  const around = ownersOf(part.displayObject).slice(1);
  const isInWindow = met.some((owner) => owner instanceof UIWindow && around.includes(owner));
  return (
    met.includes(part) || (isInWindow && met.some((owner) => waitsForTaps(owner) && !around.includes(owner)))
  );
}

function isDeaf(part: KitObject): boolean {
  const spots = SPOTS.map(([x, y]) => part.localToGlobal(part.width * x, part.height * y));
  const seen = spots.filter((spot) => isInView(part, spot));
  const deaf = seen.filter((spot) => !getsTapAt(part, spot));
  return seen.includes(spots[0] as Point) && deaf.length > seen.length / 2;
}

/** `letsIn`: nothing around the part keeps taps away. Where something does, icons are there to be seen, but no buttons. */
function search(part: KitObject, path: string, found: Set<string>, letsIn = true): void {
  if (!part.isShown || !part.enabled || part.alpha === 0) return;
  const isMeant = part.touchable && (letsIn || isButton(part));
  if (isMeant && waitsForTaps(part) && isDeaf(part)) found.add(path);
  if (!(part instanceof Component)) return;
  const letsAllIn = letsIn && part.touchable && part.touchChildren;
  for (const child of part.children)
    search(child, child.name ? `${path}/${child.name}` : path, found, letsAllIn);
}

/** By their way in the layout, such as "FriendsMainWnd/friendsList/bgBox". */
export function deafParts(window: string): string[] {
  const found = new Set<string>();
  const panel = CGame.ui.getPanelByName(window);
  if (panel) search(panel, window, found);
  return [...found];
}
