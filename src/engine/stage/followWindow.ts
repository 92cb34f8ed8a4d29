// Gives the stage the window's size, but never the rest that a phone's keyboard leaves of it.
import { capabilities } from './capabilities';
import { stage } from './Stage';

/** ms in which a keyboard goes away, and the tap that sent it away has ended. */
const KEYBOARD_GOES = 500;

const isTyping = (): boolean =>
  capabilities.isMobile && document.activeElement?.matches('input, textarea') === true;

export function followWindow(player: HTMLElement): void {
  let hasTyped = false;
  let later = 0;
  /** A phone may be turned while somebody types: its size counts once he's done. */
  const measure = (): void => {
    later = 0;
    if (isTyping() || hasTyped) {
      hasTyped = isTyping();
      later = window.setTimeout(measure, KEYBOARD_GOES);
      return;
    }
    const { clientWidth, clientHeight } = player;
    if (clientWidth > 0 && clientHeight > 0) stage.setWindowSize(clientWidth, clientHeight);
  };
  new ResizeObserver(() => later || measure()).observe(player);
  measure();
}
