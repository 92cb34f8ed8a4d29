// What the events of login and updates carry.
import type { LoginReplies } from '#protocol/index';
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e67001]: [reply: LoginReplies['S2C_Login']];
    [e.e67003]: [shown: boolean];
    [e.e67004]: [keepAccount?: 1];
    [e.e67005]: [text: string, done?: () => void, owner?: object];
    [e.e67008]: [text: string];
    [e.e73001]: [done: number, total: number, packageName?: string, index?: number, count?: number];
    [e.e73002]: [status: string];
    [e.e73003]: [windowType: number];
  }
}
