// Finds the button that a tutorial step points at: "name", or "container#name" for a direct child.
import { Point } from '#engine/index';
import { Component, type KitObject } from '#kit/index';

export function findButton(container: Component | null, target: string): KitObject | null {
  if (!container) return null;
  const parts = target.split('#');
  const [owner, name] = parts.length === 2 ? parts : [undefined, target];
  return search(container, name, owner);
}

/** Null also while it's hidden: nobody is pointed at empty air. */
export function findButtonCentre(container: Component | null, target: string): Point | null {
  const found = findButton(container, target);
  return found?.displayObject.isOnShow
    ? found.localToGlobal(found.width / 2, found.height / 2, new Point())
    : null;
}

/** Parts that code has taken over may carry other names than in the layout. */
const isCalled = (part: KitObject, name: string): boolean =>
  part.name === name || part.parent?.member(name) === part;

function search(container: Component, name: string, owner?: string): KitObject | null {
  const isOwner = owner === undefined || isCalled(container, owner);
  for (const child of container.children) {
    if (isOwner && isCalled(child, name) && child.displayObject.stage) return child;
    if (isOwner && owner !== undefined) continue;
    const deeper = child instanceof Component ? search(child, name, owner) : null;
    if (deeper) return deeper;
  }
  return null;
}
