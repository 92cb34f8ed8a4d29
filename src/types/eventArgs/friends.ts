// What the events of friends carry.
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e27001]: [page: number];
    [e.e27003]: [friendId: number];
    [e.e56001]: [found: Field<'S2C_FriendFind', 'FindMap'>, text: string];
    [e.e56003]: [friends: Field<'S2C_ShowFriendList', 'FriendMap'>];
  }
}
