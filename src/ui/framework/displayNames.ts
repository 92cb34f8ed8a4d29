// Gives buttons and lists the names of the members that hold them: the tutorial finds its targets by these names.
import { type Component, KitObject, List } from '#kit/index';

/** What the tutorial reads besides the display object's own name differs a little by kind of owner. */
interface Naming {
  /** The kit object takes the name too, not only its display object. */
  kitNames?: boolean;
  /** Lists get their member's name, not only what is in them. */
  lists?: boolean;
}

export function nameMembers(view: Component, naming: Naming = {}): void {
  for (const { name, kind, value } of view.members()) {
    if (kind === 'other' || !(value instanceof KitObject)) continue;
    if (value instanceof List) {
      nameMembers(value, naming);
      if (!naming.lists) continue;
    }
    if (naming.kitNames) value.name = name;
    value.displayObject.name = name;
  }
}
