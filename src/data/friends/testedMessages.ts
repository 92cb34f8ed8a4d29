// What the servers' messages change here, for `../messages.test.ts`.
import { App } from '#core/hub/App';
import { e } from '#types/events';
import type { Change } from '../testingMessages';
import { FriendData } from './FriendData';

/**
 * `Send`, `Get` and `TarInfo` are left out on purpose of the count: a friend without `Send` still
 * has a point to be sent, which lights the red point in the `S2C_ShowFriendList` entry.
 */
const friend = (FriendId: number) => ({
  FriendId,
  FriendName: '',
  HeadId: '',
  Vip: 0,
  Identity: 1,
  Power: 5,
  Area: '',
  OffLine: 0,
});

const lin = { Userid: 8, Name: 'Lin', Head: '', Vip: 0, Sex: 1, GangCode: '', Lv: 9, Area: '' };
/**
 * Lin, who is 8, writes to 7. This one line is what makes his conversation readable in the last
 * entry.
 */
const line = { SendUser: lin, ReceUser: { ...lin, Userid: 7 }, Txt: 'Hello', ChatTime: 5 };

/**
 * The first two entries change friend 9, whom `prepare` puts there. `Get` 2 and `GetNum` 3 are
 * read back as `[2, 3]`, from the friend and from the day's number.
 */
export const changes: readonly Change[] = [
  [
    'S2C_FriendPointOne',
    { Ret: 1, Obj: { UId: 9, Send: 1, Get: 2 }, GetNum: 3 },
    () => [FriendData.it().getFriendInfo(9)?.Get, FriendData.it().getFriendDayPoint()],
    [2, 3],
    [e.e27003],
  ],
  [
    'S2C_FriendPointAll',
    { Ret: 1, List: [{ UId: 9, Send: 1, Get: 2 }], GetNum: 4 },
    () => [FriendData.it().getFriendInfo(9)?.Get, FriendData.it().getFriendDayPoint()],
    [2, 4],
    [e.e27004],
  ],
  [
    'S2C_ShowFriendList',
    { Ret: 1, GetNum: 4, FriendMap: { 8: friend(8) } },
    () => [
      FriendData.it().isFriend('8'),
      FriendData.it().getFriendDayPoint(),
      FriendData.it().IsFriendRedFlag(),
    ],
    [true, 4, true],
    [e.e27001, e.e56003],
  ],
  [
    'S2C_ShowBlackList',
    { Ret: 1, BlackMap: { 8: friend(8) } },
    () => FriendData.it().isBlackFriend('8'),
    true,
    [e.e27001, e.e56000],
  ],
  // Nobody can read what an unknown ruler has said.
  [
    'S2C_ChatToChatList',
    { Ret: 1, ChatToChatList: { 8: [line] }, ChatToChatWait: { 8: 2, 9: 1 } },
    () => App.P.getChatToChatWait(),
    { 8: 2 },
    [e.e57000, e.e57002, e.e10029],
  ],
];

/**
 * Without friend 9 the point messages would find nobody to change, and his `Get` would read as
 * undefined.
 */
export const prepare = (): void => FriendData.it().setFriendList({ 9: friend(9) });
