// What the servers' messages change here, for `../messages.test.ts`.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { ConstChatType, SysMsgId } from '#protocol/index';
import { e } from '#types/events';
import type { Change } from '../testingMessages';
import { ChatData } from './ChatData';

/**
 * Each entry holds a message's name, its body, a reading of the state, the values that go with
 * that reading, and a list of events. The time is compared with serverTime inside the reading, so
 * no fixed time is needed.
 */
export const changes: readonly Change[] = [
  [
    'S2C_SelfChat',
    { Ret: 1, Type: ConstChatType.Type_0_World },
    () => [App.P.getLastWorldChatNum(), App.P.getLastWorldChatTime() === CGame.time.serverTime],
    [1, true],
    [],
  ],
  [
    'S2C_Chat',
    { ChatInfos: [{ Id: '1', ChatType: 0, SysMsgId: SysMsgId.None, Time: 5, Text: 'hi' }] },
    () => [
      ChatData.it().getChatTypeDataArr(ConstChatType.Type_0_World).length,
      ChatData.it().getChatTypeNum(0),
    ],
    [1, 1],
    [e.e10029, e.e24001],
  ],
];
