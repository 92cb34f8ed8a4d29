// Lifts the page while a phone's keyboard covers the line that is typed in.
const GAP = 12;
/** How far the page is lifted now. */
let lift = 0;

export interface Lift {
  /** The line has moved. */
  follow(): void;
  /** Puts the page back, unless another line is typed in by then. */
  lower(): void;
}

export const NO_LIFT: Lift = { follow() {}, lower() {} };

export function stayAboveKeyboard(box: HTMLElement): Lift {
  const seen = window.visualViewport;
  const page = box.parentElement;
  if (!seen || !page) return NO_LIFT;
  const liftBy = (by: number): void => {
    lift = by;
    page.style.translate = by ? `0 ${-by}px` : '';
    // Some apps make the page as low as what the keyboard leaves of it: the line lies below its edge then.
    page.style.overflow = by ? 'visible' : '';
  };
  const follow = (): void => {
    const covered = box.getBoundingClientRect().bottom + lift - seen.offsetTop - seen.height;
    liftBy(covered > 0 ? covered + GAP : 0);
  };
  seen.addEventListener('resize', follow);
  seen.addEventListener('scroll', follow);
  follow();
  const lower = (): void => {
    seen.removeEventListener('resize', follow);
    seen.removeEventListener('scroll', follow);
    if (!page.contains(document.activeElement)) liftBy(0);
  };
  return { follow, lower };
}
