// Finds the kit objects that a touched display object belongs to.
import { type DisplayObject, stage, type TouchEvent } from '#engine/index';
import type { KitObject } from './KitObject';

/** Kept on the display object itself: a window has hundreds of them. */
const OWNER = Symbol('kit object');
type Owned = { [OWNER]?: KitObject };

export function setOwner(display: DisplayObject & Owned, object: KitObject): void {
  display[OWNER] = object;
}

/** From the inside out. */
export function ownersOf(display: DisplayObject): KitObject[] {
  const objects: KitObject[] = [];
  for (let at: (DisplayObject & Owned) | null = display; at; at = at.parent) {
    const owner = at[OWNER];
    if (owner) objects.push(owner);
  }
  return objects;
}

/** The kit object that a display object is in, also one that code put there; null for the map and the like. */
export const ownerOf = (display: DisplayObject): KitObject | null => ownersOf(display)[0] ?? null;

export const isInButton = (display: DisplayObject): boolean => ownersOf(display).some(isButton);

export const isButton = (object: KitObject): boolean => 'isButton' in object;

/** Whether the finger was lifted over the object or something in it. */
export function isReleasedIn(object: DisplayObject, { stageX, stageY }: TouchEvent): boolean {
  let at: DisplayObject | null = stage.hitTest(stageX, stageY);
  while (at && at !== object) at = at.parent;
  return at !== null;
}
