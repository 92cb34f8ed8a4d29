// What the events of mails carry.
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e13002]: [mailId: [string]];
    [e.e13003]: [mailId: [string]];
    [e.e13004]: [mailId: [string]];
    [e.e13005]: [mailId: [string]];
  }
}
