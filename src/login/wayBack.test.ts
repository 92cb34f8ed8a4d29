// The way into the game and back into it, against servers that cut, freeze, stay silent and hang up.
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { GameConfig } from '#core/config/GameConfig';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { FarEnd } from '#core/net/testing';
import { register } from '#core/registry';
import { ResourceMgr } from '#core/resources/ResourceMgr';
import { BaseScene } from '#core/scenes/BaseScene';
import { SceneManager } from '#core/scenes/SceneManager';
import { journey, Step } from '#core/start/journey';
import { MainControl } from '#core/start/MainControl';
import { setRestOfGame } from '#core/start/restOfGame';
import { type AccountText, LocalStorageMgr } from '#core/storage/LocalStorageMgr';
import { advance, stepFrame, stopClock } from '#engine/index';
import { boardLocks } from '#map/data/boardLocks';
import { AccData_State, S2C_AccBind, S2C_Auth, S2C_Close, S2C_Login } from '#protocol/index';
import { RefreshType } from '#types/cdef/world';
import { e } from '#types/events';
import { SceneConsts } from '#types/screens';
import { CommonTip } from '#ui/common/CommonTip';
import { LoginMgr } from './LoginMgr';

const LOST = 'lost';
const REPEATED = 'repeated';
const NO_NETWORK = 'no network';

/** What the player reads in dialogs; `confirm` taps the last one's button. */
const asked: string[] = [];
let confirm = (): void => {};
let isCovered = false;
const hidden: string[] = [];

class EmptyScene extends BaseScene {
  override onEnter(): void {}
  override onExit(): void {}
}

const CHOSEN = { Id: 5, Ip: 'chosen:3' };
const SERVERS = [{ Id: 1, Ip: 'game:2' }, CHOSEN];

/** Answers of both servers, in the order of the way. */
const ANSWERS: Record<string, [name: string, message: object][]> = {
  C2S_Login: [['S2C_Login', { Err: S2C_Login.OK, Key: 'k', List: SERVERS, Last: 1, State: 1 }]],
  C2S_Auth: [
    ['S2C_Auth', { Err: S2C_Auth.OK }],
    ['S2C_User', { User: { UserID: 7, Name: 'Lin' }, NowTime: 1 }],
  ],
  C2S_JoinGame: [['S2C_JoinGame', {}]],
};

/** Lets time pass while the servers answer all but `silent`. Null: they aren't even reached. */
async function pass(ms: number, silent: string | null = ''): Promise<void> {
  for (let passed = 0; passed < ms; passed += 100) {
    const far = FarEnd.latest;
    if (far?.readyState === 0 && silent !== null) far.open();
    if (far?.readyState === 2) far.drop();
    for (const text of far?.received.splice(0) ?? []) {
      const [name = ''] = Object.keys(JSON.parse(text));
      for (const answer of name === silent ? [] : (ANSWERS[name] ?? [])) far?.say(...answer);
    }
    stepFrame(100);
    await Promise.resolve();
  }
}

function enter(scene: SceneConsts): void {
  SceneManager.it().runScene(scene, false, false);
}

/** He has been in the city for some minutes. */
async function play(): Promise<void> {
  enter(SceneConsts.City);
  Net.getConnection().connect('game', 2);
  await pass(300);
  journey.go(Step.Plays);
  advance(300_000);
}

/** A service that does only this. */
function standIn(name: string, methods: object): void {
  register(
    name,
    class {
      static it = () => methods;
    },
  );
}

beforeAll(() => {
  stopClock();
  vi.stubGlobal('WebSocket', FarEnd);
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const errorCode = { 0: { 10018: REPEATED, 10019: LOST, 10022: NO_NETWORK } };
  GameConfig.config = { ips: ['login'], ports: [1], errorCode };
  vi.spyOn(CommonTip, 'showNetErrorTip').mockImplementation((text, onOk) => {
    asked.push(text);
    confirm = onOk;
  });
  vi.spyOn(CommonTip, 'showLabelTip').mockImplementation(() => {});
  standIn('Player', { getMiningData: () => ({}), getUserData: () => null });
  standIn('UIManage', {
    showDelayPanel: () => {
      isCovered = true;
    },
    hiddenDelayPanel: () => {
      isCovered = journey.isReturning;
    },
    hideAllPanel() {},
    hidePanel: (name: string) => hidden.push(name),
  });
  for (const scene of [SceneConsts.City, SceneConsts.Login])
    SceneManager.it().register(scene, new EmptyScene());
  setRestOfGame(async () => {});
  // All files are there.
  vi.spyOn(ResourceMgr.it(), 'loadTables').mockResolvedValue();
  vi.spyOn(ResourceMgr.it(), 'setConnectComplete').mockImplementation(() => LoginMgr.it().C2SJoinGame());
  Net.getConnection().watch(journey);
  LoginMgr.it().registerMsg();
  LoginMgr.it().saveLocalData('lin', 'lantern', AccData_State.Register);
});
afterAll(() => vi.unstubAllGlobals());

beforeEach(async () => {
  enter(SceneConsts.Login);
  journey.go(Step.Resting);
  Net.getConnection().closeSocket(false);
  await pass(300);
  asked.length = FarEnd.dialled.length = 0;
});

test('a line that breaks in the city is mended while the screen is covered', async () => {
  await play();
  FarEnd.latest.drop();
  stepFrame();
  expect([isCovered, journey.isReturning]).toEqual([true, true]);
  await pass(3000);
  expect([isCovered, journey.step, asked]).toEqual([false, Step.Plays, []]);
});

test('an item whose use was never answered doesn’t hold the map for ever', async () => {
  standIn('CMapData', { ...boardLocks, setFastDrag() {} });
  await play();
  boardLocks.setRefreshLockedFlag(RefreshType.BAG_USE_ITEM, true);
  FarEnd.latest.drop();
  await pass(3000);
  expect([journey.step, boardLocks.getRefreshLockedFlag()]).toEqual([Step.Plays, false]);
});

test.each([
  ['can’t be reached', null],
  ['doesn’t answer the login', 'C2S_Login'],
  ['doesn’t send the player’s record', 'C2S_Auth'],
  ['doesn’t let him join', 'C2S_JoinGame'],
])('a server that %s is tried some times; then the player decides', async (_case, silent) => {
  await play();
  FarEnd.latest.drop();
  await pass(30_000, silent);
  expect([isCovered, journey.comesBack, asked]).toEqual([true, true, []]);
  await pass(70_000, silent);
  expect([isCovered, asked]).toEqual([false, [LOST]]);
  const dials = FarEnd.dialled.length;
  await pass(60_000, silent);
  expect(FarEnd.dialled.length).toBe(dials);
});

test('lines that are cut after each join end in a question; after long play the tries count anew', async () => {
  await play();
  for (let cuts = 0; cuts < 4; cuts++) {
    expect(asked).toEqual([]);
    FarEnd.latest.drop();
    await pass(10_000);
  }
  expect(asked).toEqual([LOST]);
  confirm();
  asked.length = 0;
  await play();
  for (let cuts = 0; cuts < 6; cuts++) {
    await pass(70_000);
    FarEnd.latest.drop();
    await pass(3000);
  }
  expect([journey.step, asked]).toEqual([Step.Plays, []]);
});

test('an open line through which nothing comes counts as broken', async () => {
  await play();
  let beats = 0;
  while (Net.getConnection().beat()) beats++;
  expect(beats).toBeGreaterThan(5);
  FarEnd.latest.say('S2C_WG', { Num: 1 });
  expect(Net.getConnection().beat()).toBe(true);
  journey.onSilence();
  await pass(4000);
  expect([journey.step, FarEnd.dialled.length]).toEqual([Step.Plays, 3]);
});

test.each([
  ['after the server has thrown the player out', SceneConsts.City, S2C_Close.InnerError, [LOST]],
  ['after a farewell without a reason', SceneConsts.City, S2C_Close._0, []],
  ['outside the city', SceneConsts.Login, undefined, [LOST]],
  ['after somebody else has logged in', SceneConsts.City, S2C_Close.LoginRepeated, [REPEATED]],
] as const)('a loss %s', async (_case, scene, reason, expected) => {
  await play();
  enter(scene);
  if (reason !== undefined) FarEnd.latest.say('S2C_Close', { Err: reason });
  FarEnd.latest.drop();
  stepFrame();
  expect(asked).toEqual(expected);
});

test('what the server said before it hung up still counts', async () => {
  enter(SceneConsts.Login);
  LoginMgr.it().loginConnect();
  await pass(300);
  const lists: unknown[] = [];
  CGame.event.on(e.e67001, (reply) => lists.push(reply.Key), lists);
  LoginMgr.it().C2SLogin('lin', 'lantern');
  const [answer] = ANSWERS['C2S_Login'] ?? [];
  if (answer) FarEnd.latest.say(...answer);
  FarEnd.latest.drop();
  await pass(300);
  expect([lists, asked]).toEqual([['k'], []]);
  CGame.event.clear(lists);
});

test('a visitor goes on with the account that another window got meanwhile', async () => {
  enter(SceneConsts.Login);
  const texts: Partial<Record<AccountText, string>> = {
    account: 'first',
    password: 'secret',
    accountState: '1',
  };
  const read = vi
    .spyOn(LocalStorageMgr.it(), 'getAccountText')
    .mockImplementation((key) => texts[key] ?? null);
  LoginMgr.it().loginConnect();
  await pass(300);
  await LoginMgr.it().startAsVisitor();
  expect(FarEnd.latest.received.at(-1)).toBe('{"C2S_Login":{"Acc":"first","Pass":"secret"}}');
  read.mockRestore();
});

test('what is pushed while an app still loads its packs finds the stores ready', async () => {
  enter(SceneConsts.Login);
  const { host } = ChannelMgr.it();
  const holds = vi.spyOn(host, 'holdsPlayerBack').mockReturnValue(true);
  const heard: unknown[] = [];
  CGame.msg.on('S2C_Token', () => heard.push(journey.step), heard);
  LoginMgr.it().loginConnect();
  await pass(300);
  LoginMgr.it().C2SLogin('lin', 'lantern');
  await pass(300);
  LoginMgr.it().OnClickGoGame();
  await pass(500);
  FarEnd.latest.say('S2C_Token', {});
  await pass(300);
  expect(heard).toEqual([]);
  LoginMgr.it().goGame();
  expect(heard).toEqual([Step.Joins]);
  holds.mockRestore();
  CGame.msg.offAll(heard);
});

test('a join that is never confirmed is tried again from the login screen, too', async () => {
  enter(SceneConsts.Login);
  LoginMgr.it().loginConnect();
  await pass(300);
  LoginMgr.it().C2SLogin('lin', 'lantern');
  await pass(300);
  LoginMgr.it().OnClickGoGame();
  await pass(15_500, 'C2S_JoinGame');
  expect([journey.isReturning, journey.comesBack]).toEqual([true, false]);
  await pass(5000);
  expect([journey.step, asked]).toEqual([Step.Plays, []]);
});

test('he comes back to the server that he chose, and its heartbeat begins anew', async () => {
  LoginMgr.it().chooseServer(CHOSEN as never);
  await play();
  MainControl.it().setWGNum(77);
  FarEnd.latest.drop();
  await pass(3000);
  expect([journey.step, FarEnd.latest.url]).toEqual([Step.Plays, 'ws://chosen:3']);
  expect(MainControl.it().getWGNum()).toBe(0);
  LoginMgr.it().chooseServer(null);
});

test('a visitor who logs in as somebody else leaves the way back to his city', async () => {
  const kept = vi.spyOn(LocalStorageMgr.it(), 'setVisitor').mockImplementation(() => {});
  LoginMgr.it().saveLocalData('guest1', 'pw', AccData_State.YK);
  LoginMgr.it().changeAccount('guest1', 'pw', AccData_State.YK);
  expect(kept).not.toHaveBeenCalled();
  LoginMgr.it().changeAccount('lin', 'lantern', AccData_State.Register);
  expect(kept.mock.calls).toEqual([['guest1', 'pw']]);
});

test('“Play now” asks for a new visitor once the remembered one is unknown', async () => {
  const texts: Partial<Record<AccountText, string>> = { account: 'gone', password: 'pw', accountState: '1' };
  const read = vi
    .spyOn(LocalStorageMgr.it(), 'getAccountText')
    .mockImplementation((key) => texts[key] ?? null);
  const play = async (): Promise<string | undefined> => {
    LoginMgr.it().loginConnect();
    await pass(300);
    await LoginMgr.it().startAsVisitor();
    return FarEnd.latest.received.at(-1);
  };
  expect(await play()).toContain('gone');
  FarEnd.latest.say('S2C_Login', { Err: S2C_Login.NoHave });
  stepFrame();
  expect(asked).toHaveLength(1);
  expect(await play()).toBe('{"C2S_Visitor":{"ChanName":""}}');
  read.mockRestore();
});

test('a visitor who asks for another name after a lost answer is known by the first', async () => {
  const login = LoginMgr.it();
  const kept = vi.spyOn(LocalStorageMgr.it(), 'setVisitor').mockImplementation(() => {});
  kept.mockClear();
  login.saveLocalData('guest', 'pw', AccData_State.YK);
  login.C2SRegister('mira', 'lantern');
  await pass(300);
  FarEnd.latest.drop();
  await pass(300);
  login.C2SRegister('miranda', 'lantern');
  await pass(300);
  FarEnd.latest.say('S2C_AccBind', { Err: S2C_AccBind.NoHave });
  // This line breaks, too.
  await pass(300, 'C2S_Login');
  FarEnd.latest.drop();
  await pass(300);
  login.loginConnect();
  await pass(300);
  await login.startAsVisitor();
  await pass(300);
  expect([login.getAccount(), kept.mock.calls]).toEqual(['mira', []]);
  kept.mockRestore();
  login.saveLocalData('lin', 'lantern', AccData_State.Register);
});

test('a store’s account that was bound as the line broke leads back into the game', async () => {
  const login = LoginMgr.it();
  login.saveLocalData('guest', 'pw', AccData_State.YK);
  await play();
  login.C2SYKBindSDK('store', 77, 'guest', 'pw');
  const usual = ANSWERS['C2S_Login'];
  ANSWERS['C2S_Login'] = [['S2C_Login', { Err: S2C_Login.NoHave }]];
  ANSWERS['C2S_SDKLogin'] = usual ?? [];
  FarEnd.latest.drop();
  await pass(4000);
  expect([journey.step, asked, login.getAccount()]).toEqual([Step.Plays, [], '77']);
  // The next lost line isn't one of a visitor any longer.
  FarEnd.latest.drop();
  await pass(6000);
  expect([journey.step, asked]).toEqual([Step.Plays, []]);
  if (usual) ANSWERS['C2S_Login'] = usual;
  login.saveLocalData('lin', 'lantern', AccData_State.Register);
});

test('a store logs in though its page has cost the line, and the news of that goes away', async () => {
  enter(SceneConsts.Login);
  LoginMgr.it().loginConnect();
  await pass(300);
  FarEnd.latest.drop();
  stepFrame();
  expect(asked).toEqual([LOST]);
  hidden.length = 0;
  LoginMgr.it().C2SSDKLogin('store', 'data=78');
  LoginMgr.it().setLoginTempAcc('78', '78');
  ANSWERS['C2S_SDKLogin'] = ANSWERS['C2S_Login'] ?? [];
  await pass(500);
  expect([LoginMgr.it().getAccount(), hidden]).toEqual(['78', ['ComNetErrorPanel', 'LoginTipWnd']]);
  LoginMgr.it().saveLocalData('lin', 'lantern', AccData_State.Register);
});
