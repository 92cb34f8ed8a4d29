// What the main screen's tables say of an icon at the edge. It appears when `shown` agrees.
import type { HUDMenuType } from '#types/cdef/screens';
import type { WindowName } from '#ui/framework/UIWindow';

export interface EdgeIcon {
  type: HUDMenuType;
  window?: WindowName;
  /** There is one icon for each of these gifts or activities; the other questions get it as `key`. */
  keys?(): readonly number[];
  shown(key: number): boolean;
  /** What the window opens with. */
  args?(key: number): readonly unknown[];
  /** Instead of opening the window. */
  open?(key: number): void;
  /** Red when above 0. */
  news?(key: number): number | boolean;
  /** When it ends, in seconds of the server's clock. */
  ends?(key: number): number;
}
