// What is to happen once the next map is shown.
import { CGame } from '#core/hub/CGame';
import { beforeLogin } from '#core/start/beforeRecord';
import type { e } from '#types/events';

type PlainEvent = e.e20101;

let opens: { name: string; args: readonly unknown[] } | null = null;
let event: PlainEvent | 0 = 0;

beforeLogin(() => {
  opens = null;
  event = followUps.showLookViewModel = 0;
});

export const followUps = {
  /** How a visited city was opened: `LookMapModel`. */
  showLookViewModel: 0,

  setAutoOpenWnd(name: string, args: readonly unknown[] = []): void {
    opens = { name, args };
  },

  setAutoDispatchEvent(id: PlainEvent): void {
    event = id;
  },

  /** Tells whether a window was to open. */
  checkAutoOpenWnd(): boolean {
    const waiting = opens;
    opens = null;
    if (waiting) CGame.ui.showPanelByName(waiting.name, waiting.args);
    return waiting !== null;
  },

  checkAutoDispatchEvent(): void {
    const waiting = event;
    event = 0;
    if (waiting) CGame.dispatchEvent(waiting);
  },
};
