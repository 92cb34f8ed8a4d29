// The chat: where messages are shown and counted, and what their texts make of what other players have written.
import { beforeEach, expect, test, vi } from 'vitest';
import '../index';
import '#ui/utils/UIUtils';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import {
  type ChatInfo,
  ConstChatType,
  CrossWar1Kill,
  Item_Type,
  MapObjType,
  SysMsgId,
} from '#protocol/index';
import { sampleBag, sampleUser } from '#protocol/samples/user';
import { FriendData } from '../friends/FriendData';
import { countMoveCityCostData } from '../items/travelItems';
import { takeLogin } from '../player/newRecord';
import { resetStores } from '../stores';
import { forgetTables, useTables } from '../testing';
import { useWindows } from '../testingWindows';
import { ChatData } from './ChatData';
import { getSortContentStr, getSortMainContentStr } from './contents';
import { getSortNameStr, getSortNameStr_2 } from './senders';

const {
  Type_0_World: WORLD,
  Type_1_System: SYSTEM,
  Type_2_Service: ALL,
  Type_3_Guild: GUILD,
} = {
  Type_0_World: ConstChatType.Type_0_World,
  Type_1_System: ConstChatType.Type_1_System,
  Type_2_Service: ConstChatType.Type_2_Service,
  Type_3_Guild: ConstChatType.Type_3_Guild,
} as const;
const OWN = 20_000;
const NOW = 1_700_000_000;

useWindows();

beforeEach(() => {
  forgetTables();
  resetStores();
  CGame.time.syncServerTime(NOW);
  takeLogin(sampleUser({ UserID: 7, GangName: 'Jade Gate', GangId: OWN }));
  // A text shows its number and its arguments.
  vi.spyOn(LMgr, 'Targs').mockImplementation((id, ...args) => [id, ...args].join(' '));
  App.texts.set('54130', 'At {0}, {1}');
});

let ids = 0;
const message = (changes: Partial<ChatInfo> = {}): ChatInfo => ({
  Id: String(ids++),
  ChatType: WORLD,
  SysMsgId: SysMsgId.None,
  Time: NOW,
  UserId: 9,
  Name: 'Lin',
  GangId: OWN,
  ...changes,
});
const shared = (kind: SysMsgId, ...SysMsgArgs: string[]): ChatInfo => message({ SysMsgId: kind, SysMsgArgs });

/** How many each channel shows, and how many of them are unread. */
const channels = () =>
  [WORLD, SYSTEM, ALL, GUILD].map((channel) => [
    ChatData.it().getChatTypeDataArr(channel).length,
    ChatData.it().getChatTypeNum(channel),
  ]);

const NONE = [0, 0];
const NEW = [1, 1];
const SHOWN = [1, 0];

test.each([
  ['typed to all', WORLD, message(), [NEW, NONE, NONE, NONE]],
  ['typed to the own alliance', GUILD, message(), [NONE, NONE, NONE, NEW]],
  ['a recruit of the own alliance', SYSTEM, shared(SysMsgId.Hero, '1'), [NONE, SHOWN, NONE, NEW]],
  ['a place for all', SYSTEM, shared(SysMsgId.WorldXY, '1', '2'), [NEW, SHOWN, NONE, NONE]],
  ["the system's red packet", SYSTEM, shared(SysMsgId.Red, '1', '', '', '', 'x'), [NEW, SHOWN, NONE, NONE]],
  ["a member's red packet", SYSTEM, shared(SysMsgId.Red, '1', '', '', ''), [NONE, SHOWN, NONE, NEW]],
  ['a broken red packet', SYSTEM, message({ SysMsgId: SysMsgId.Red }), [NONE, SHOWN, NONE, NONE]],
  ['an exchange as a system message', SYSTEM, shared(SysMsgId.GangTSEx), [NONE, SHOWN, NONE, NONE]],
  [
    'news of another alliance',
    SYSTEM,
    message({ SysMsgId: SysMsgId.GangAdd, GangId: 5 }),
    [NONE, SHOWN, NONE, NONE],
  ],
  ['a channel that nobody knows', 9, message(), [NONE, NONE, NONE, NONE]],
])('%s', (_, channel, news, expected) => {
  ChatData.it().onUpdateTypeCell(news, channel, true);
  ChatData.it().onUpdateTypeCell({ ...news, Text: 'again' }, channel, true);
  expect(channels()).toEqual(expected);
});

test('who looks at a channel has read it, and no other', () => {
  for (const channel of [WORLD, GUILD, GUILD] as const)
    ChatData.it().onUpdateTypeCell(message(), channel, true);
  ChatData.it().initChatTypeNum(GUILD);
  expect(channels()).toEqual([NEW, NONE, NONE, [2, 0]]);
});

test('blocked players are silent, but what happens to them is told', () => {
  FriendData.it().updateBlackUserMap({ 9: {} as never });
  for (const kind of [SysMsgId.None, SysMsgId.WorldXY, SysMsgId.GangPos])
    ChatData.it().onUpdateTypeCell(shared(kind, '0', '1'), SYSTEM);
  expect(
    ChatData.it()
      .getChatTypeDataArr(SYSTEM)
      .map(({ SysMsgId }) => SysMsgId),
  ).toEqual([SysMsgId.GangPos]);
});

test('what somebody has said before he is blocked goes', () => {
  const chat = ChatData.it();
  for (const UserId of [9, 8]) {
    chat.onUpdateTypeCell(message({ UserId }), WORLD);
    chat.onUpdateTypeCell(message({ UserId }), GUILD);
  }
  FriendData.it().updateBlackUserMap({ 9: {} as never });
  chat.forgetBlocked();
  for (const channel of [WORLD, GUILD] as const)
    expect(chat.getChatTypeDataArr(channel).map(({ UserId }) => UserId)).toEqual([8]);
});

test('stored messages replace all, and stand by their time when they are complete', () => {
  const chat = ChatData.it();
  chat.onUpdateTypeCell(message(), WORLD, true);
  chat.setChatTypeArr([message({ Time: 3 }), message({ Time: 1 })], WORLD);
  chat.setChatTypeArr([null, message({ Time: 2 })], WORLD);
  chat.setChatTypeArr([], -1);
  expect(chat.getChatTypeDataArr(WORLD).map(({ Time }) => Time)).toEqual([1, 2, 3]);
  expect(chat.getChatTypeNum(WORLD)).toBe(1);
  chat.setChatTypeArr([], WORLD);
  expect(chat.getChatTypeDataArr(WORLD)).toEqual([]);
});

test('older messages show a player as he is now', () => {
  const [old, later, elsewhere] = [message({ Time: 1 }), message({ Time: 9 }), message({ Time: 1 })];
  ChatData.it().onUpdateTypeCell(old, WORLD);
  ChatData.it().onUpdateTypeCell(later, GUILD);
  ChatData.it().onUpdateTypeCell(elsewhere, ALL);
  ChatData.it().onUpdateTypeCell(message({ Time: 5, Name: 'Wei' }), WORLD);
  expect([old, later, elsewhere].map(({ Name }) => Name)).toEqual(['Wei', 'Lin', 'Lin']);
});

test('offers and invitations that are over are closed', () => {
  const mining = shared(SysMsgId.MiningEx, '1', '2', '0');
  const exchange = shared(SysMsgId.GangTSEx, JSON.stringify({ isExChange: 0 }));
  const team = shared(SysMsgId.GangComm, JSON.stringify({ shareType: 3, otherData: { canJoin: true } }));
  const broken = shared(SysMsgId.GangComm, '{"shareType":3}');
  const all = [mining, exchange, team, broken];
  for (const one of all) ChatData.it().onUpdateTypeCell(one, GUILD);
  ChatData.it().changeMiningChatData(
    all.map(({ Id }) => Id),
    [mining.Id],
  );
  expect(all.map(({ SysMsgArgs }) => SysMsgArgs?.at(-1))).toEqual([
    '1',
    '{"isExChange":2}',
    '{"shareType":3,"otherData":{"canJoin":false}}',
    '{"shareType":3}',
  ]);
});

test('notices of one second are lines of their own', () => {
  const place = { X: 1, Y: 2 };
  for (const Num of [5, 8])
    ChatData.it().addScuffleWorldKillMessage({
      Flag: 0,
      Type: CrossWar1Kill.Att,
      AttN: '[b]Lin',
      AttP: place,
      DefP: place,
      Num,
    });
  const notices = ChatData.it()
    .getChatTypeDataArr(WORLD)
    .map(({ Id }) => ChatData.it().getChatTypeIdByData(Id, WORLD));
  expect(notices.map((notice) => notice && getSortMainContentStr(notice))).toEqual([
    '21778 [\u200bb]Lin 1 2 5',
    '21778 [\u200bb]Lin 1 2 8',
  ]);
});

const RED = '[color=#ff0000]x';
const SAFE = '[\u200bcolor=#ff0000]x';

test.each([
  ['a thing', shared(SysMsgId.GangMPos, '3', '4', RED, '9'), `54173 ${SAFE} 9 3 4`],
  ['a place in words of ours', shared(SysMsgId.WorldXY, '3', '4', '54130', '3', '4'), 'At 3, 4'],
  [
    "a member's camp",
    message({ SysMsgId: SysMsgId.Empty, SysMsgArgs: ['3', '4'], GangCode: 'JG' }),
    '54175 JG Lin 3 4',
  ],
  [
    "a stranger's camp",
    message({ SysMsgId: SysMsgId.Empty, SysMsgArgs: ['3', '4'], GangId: 0 }),
    '54176 Lin 3 4',
  ],
  ['a promotion', shared(SysMsgId.GangPos, '1', '3', 'Wei'), '54179 Wei 50188 50190'],
  ['no promotion', shared(SysMsgId.GangPos, '2', '2', 'Wei'), '54181 Wei 50189 50189'],
  ['a recruit', shared(SysMsgId.Hero, '1'), '50506  Lin [color=#ee7dd5]Zhao[/color]'],
  ['stars', shared(SysMsgId.GangHStar, '1', '0', '3'), '50531  Lin [color=#ee7dd5]Zhao[/color] 20536 3'],
  ['a red packet that is gone', shared(SysMsgId.Red, '1', RED, '0', '1'), `${SAFE}\n52920`],
  [
    'a rally against a player',
    shared(SysMsgId.GangMuster, '', '', '', '', `${MapObjType.Player}`, '0', RED),
    `54165 ${SAFE}`,
  ],
  [
    'a treasure',
    shared(
      SysMsgId.GangComm,
      JSON.stringify({ shareType: 2, otherData: { nameStr: RED, posX: 3, posY: '4' } }),
    ),
    `54176 ${SAFE} 3 4`,
  ],
  ['a share without its data', shared(SysMsgId.GangComm, '{"shareType":2}'), ''],
  ['a wish for nothing', shared(SysMsgId.GangComm, '{"shareType":1,"otherData":{"wish":null}}'), ''],
  ['a share of another kind', shared(SysMsgId.GangComm, '{"shareType":5}'), ''],
  ['no share at all', shared(SysMsgId.GangComm, '{'), ''],
  ['an exchange without its cost', shared(SysMsgId.GangTSEx, '{"Cost":7}'), ''],
  [
    'a battle report',
    shared(
      SysMsgId.GangBInfo,
      JSON.stringify({ mailId: 'm', subType: 1, titleStr: RED, sortReportData: { rightBaseInfo: {} } }),
    ),
    SAFE,
  ],
  [
    'a battle report without an enemy',
    shared(SysMsgId.GangBInfo, '{"mailId":1,"subType":1,"titleStr":"x"}'),
    '',
  ],
  ['a scouting report without a target', shared(SysMsgId.GangBInfo, '{"mailId":"m","subType":2}'), ''],
  ['an exchange of finds', shared(SysMsgId.MiningEx, '1', '2', '0'), '50514'],
])('the text of %s', (_, news, text) => {
  useTables({ Hero: [{ Id: 1, Name: 'Zhao', Quality: 3 }] });
  expect(getSortContentStr(news)).toBe(text);
});

test('who says it, and where he is', () => {
  const typed = message({ GangCode: 'JG', Identity: 12 });
  const rally = shared(SysMsgId.GangMuster, ...Array(10).fill(''), '123,244');
  expect(
    [typed, { ...typed, SysMsgId: SysMsgId.Hero }, shared(SysMsgId.WorldComm)].map(getSortNameStr),
  ).toEqual(['50502 JG Lin', 'Lin', '']);
  App.P.updateSelfWorldMapInfo({ Obj: { Pos: { X: 120, Y: 240 } } as never });
  expect([typed, rally].map(getSortNameStr_2)).toEqual(['10132 12', '54164 5']);
});

test('the city moves with an item that the player has, else with one that he can buy', () => {
  useTables({
    Item: [
      { Id: 1, Type: Item_Type.MoveCity, ItemType: 1, BuyId: 4 },
      { Id: 2, Type: Item_Type.MoveCity, ItemType: 2, BuyId: 4 },
      { Id: 3, Type: Item_Type.MoveCity, ItemType: 1, Flag: 1 },
    ],
  });
  const choose = (bag: Record<number, number>, isAtWar = false): number[] => {
    takeLogin(sampleUser({ Bags: sampleBag(bag) }));
    vi.spyOn(App, 'CS', 'get').mockReturnValue({ InCSMap: isAtWar } as never);
    return [1, 2].map(countMoveCityCostData);
  };
  expect([choose({}), choose({ 2: 1 }), choose({ 1: 1, 3: 1 }), choose({ 1: 1, 3: 1 }, true)]).toEqual([
    [1, 1],
    [1, 2],
    [1, 1],
    [3, 3],
  ]);
});
