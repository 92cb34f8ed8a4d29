// What is to happen once the next map is shown.
import { CGame } from '#core/hub/CGame';
import { e } from '#types/events';

type PlainEvent = e.e20101;

let opens: { name: string; args: readonly unknown[] } | null = null;
let story = 0;
let event: PlainEvent | 0 = 0;

export const followUps = {
  /** How a visited city was opened: `LookMapModel`. */
  showLookViewModel: 0,

  setAutoOpenWnd(name: string, args: readonly unknown[] = []): void {
    opens = { name, args };
  },

  setAutoPlayStory(number: number): void {
    story = number;
  },

  setAutoDispatchEvent(id: PlainEvent): void {
    event = id;
  },

  /** Opens the window; else plays the story. Tells whether there was anything. */
  checkAutoOpenWnd(): boolean {
    const [waiting, number] = [opens, story];
    opens = null;
    story = 0;
    if (waiting) CGame.ui.showPanelByName(waiting.name, waiting.args);
    else if (number > 0) CGame.dispatchEvent(e.e20058, number);
    return waiting !== null || number > 0;
  },

  checkAutoDispatchEvent(): void {
    const waiting = event;
    event = 0;
    if (waiting) CGame.dispatchEvent(waiting);
  },
};
