// Tells an object and all below it that they have come onto the stage or left it.
import type { DisplayObject } from './DisplayObject';

/** A handler may have taken the child away again. */
export function joinStage(child: DisplayObject): void {
  const stage = child.parent?.stage;
  if (!stage || child.stage === stage) return;
  child.setStage(stage);
  for (const object of listeners(child, 'addedToStage')) if (object.stage) object.emit('addedToStage');
}

/** Who has heard of the leaves under way: handlers often take their own object away, and hear only once. */
const told = new Set<DisplayObject>();
let leaves = 0;

/** Handlers still read the stage; one of them may put the child back. */
export function leaveStage(child: DisplayObject): void {
  if (!child.stage) return;
  leaves++;
  for (const object of listeners(child, 'removedFromStage')) {
    if (child.parent?.stage) break;
    if (!object.stage || told.has(object)) continue;
    told.add(object);
    object.emit('removedFromStage');
  }
  if (!child.parent?.stage) child.setStage(null);
  if (--leaves === 0) told.clear();
}

/** Found before the first is told, since handlers may change the tree. */
function listeners(child: DisplayObject, type: 'addedToStage' | 'removedFromStage'): DisplayObject[] {
  const found: DisplayObject[] = [];
  child.collectListeners(type, found);
  return found;
}
