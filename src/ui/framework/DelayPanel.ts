// What the window manager needs of the overlay that covers the screen while a request is under way.
import type { UIWindow } from './UIWindow';

export interface DelayPanel extends UIWindow {
  /** Starts its clock. */
  show(): void;
  /** Stops its clock and takes it off the screen. */
  hidden(): void;
}
