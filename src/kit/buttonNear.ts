// Buttons smaller than a finger needs are also tapped beside their edges, where nothing else wants the tap.
import { Point, stage } from '#engine/index';
import type { Component } from './Component';
import type { KitObject } from './KitObject';
import { isButton, ownersOf } from './touched';

/** What a finger needs: 44 points. */
const FINGER = 88;

const corner = new Point();
const end = new Point();

/** The only button within reach of a tap that met these objects, from the inside out. */
export function buttonNear(met: readonly KitObject[], x: number, y: number): KitObject | null {
  const outermost = met.at(-1);
  if (!outermost || met.some((object) => object.takesTaps)) return null;
  const near = buttonsIn(outermost).filter((button) => isInReach(button, x, y));
  return near.length === 1 ? (near[0] as KitObject) : null;
}

function buttonsIn(object: KitObject): KitObject[] {
  if (!object.isShown) return [];
  if (isButton(object)) return [object];
  return 'children' in object ? (object as Component).children.flatMap(buttonsIn) : [];
}

/** Also tells whether it can be tapped: the nearest point of it must not be covered, cut off or disabled. */
function isInReach(button: KitObject, x: number, y: number): boolean {
  button.localToGlobal(0, 0, corner);
  button.localToGlobal(button.width, button.height, end);
  const nearX = nearest(x, corner.x, end.x);
  const nearY = nearest(y, corner.y, end.y);
  if (nearX === null || nearY === null) return false;
  const hit = stage.hitTest(nearX, nearY);
  return hit !== null && ownersOf(hit).includes(button);
}

/** The place inside that is closest to a finger, or null where it's out of reach. */
function nearest(finger: number, oneEnd: number, otherEnd: number): number | null {
  const [from, to] = [Math.min(oneEnd, otherEnd), Math.max(oneEnd, otherEnd)];
  const margin = Math.max(0, (FINGER - (to - from)) / 2);
  if (finger < from - margin || finger > to + margin) return null;
  return Math.min(Math.max(finger, from + 1), to - 1);
}
