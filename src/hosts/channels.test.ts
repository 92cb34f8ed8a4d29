// What channels are told: their servers compare it letter by letter.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Host } from '#core/channel/Host';
import { identity } from '#core/channel/identity';
import type { BootLoader, Portal } from '#core/channel/Portal';
import { page } from '#core/channel/page';
import { GameConfig } from '#core/config/GameConfig';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { questions } from '#core/net/questions';
import { journey, Step } from '#core/start/journey';
import { csvMgr } from '#core/tables/csvMgr';
import { Player } from '#data/player/Player';
import { capabilities, http, stepFrame } from '#engine/index';
import { LoginMgr } from '#login/LoginMgr';
import { sampleUser } from '#protocol/samples/user';
import { QuickGame } from './minigame/QuickGame';
import { NativeSDK } from './native/NativeSDK';
import { PagePortal } from './PagePortal';
import { Sharing } from './Sharing';

/**
 * One manager serves all the tests here, so whatever a test changes on it has to be put back
 * afterwards.
 */
const channel = ChannelMgr.it();
const goods = { Id: 7, Money: '6.00', Name: 'ingots', Des: 'many', CpID: 'p7', Cash: 60 };
let sent: [name: string, message: unknown][];

beforeEach(() => {
  sent = [];
  // The connection claims to be up and sendMsg only takes notes, so what would go to a server can
  // be compared without one.
  vi.spyOn(Net.getConnection(), 'getIsConnect').mockReturnValue(true);
  vi.spyOn(Net, 'sendMsg').mockImplementation((name, message) => void sent.push([name, message]));
  // Two kinds of share for the last test: kind 2 has a Count of 2 and a CDTime of 60 and no
  // videos, kind 6 has a Count of 5, no pause and the one video "a".
  csvMgr.txt['wxshare_txt'] = 'Id,ShareType,Count,CDTime,ADs\r\n2,0,2,60,[]\r\n6,1,5,0,"[""a""]"';
  GameConfig.config = { use_sdk: true, appIds: { krv: 'K' }, payUrl: '//pay' };
  const identity = { UserID: 9, AccID: 8, ServerId: 3, Name: 'Lin' };
  Player.it().setUserData(sampleUser(identity, 1_700_000_000));
});

afterEach(() => {
  // Restoring the mocks only undoes the spies. Fields that tests assign directly, such as the
  // host, the runtime and the bridge, keep their values until they are set back here.
  vi.restoreAllMocks();
  vi.useRealTimers();
  channel.host = new Host();
  channel.userInfo = { agent: '', loginData: {} };
  identity.isStoreBuild = false;
  capabilities.runtime = 'web';
  delete page.nativeBridge;
});

test('a portal’s adapter gets the purchases of iOS shells, with the way to the payment service', () => {
  const sold = vi.fn();
  const loader = { setsLoadingProgressAc: () => {} } as BootLoader;
  page.h5sdkTmv = loader;
  new PagePortal({ IosPurchaseAc: sold, GorvaPidAc: () => '12' } as unknown as Portal);
  loader.IosPurchaseAc?.('receipt', 'transaction', 'order');
  const access = { url: '//pay', ticket: channel.getTicket(), playerId: '9', chanName: '' };
  expect(sold).toHaveBeenCalledWith('receipt', 'transaction', 'order', access);
  // The portal answers with the text '12', and the loader must hand on the number 12.
  expect(loader.GorvaPidAc?.()).toBe(12);
  // A portal without these methods takes over the same loader: the id falls back to 0 and a
  // purchase gives undefined instead of throwing.
  new PagePortal({} as Portal);
  expect([loader.GorvaPidAc?.(), loader.IosPurchaseAc?.('', '', '')]).toEqual([0, undefined]);
  delete page.h5sdkTmv;
});

// ---- native apps -----------------------------------------------------------------------------------------------------

function openApp(name: string): { calls: Map<string, string>; answer: (name: string, text: string) => void } {
  // Keeps only the last text of each call, so a test sees what was said most recently under a
  // name, not how often.
  const calls = new Map<string, string>();
  const client = new Map<string, (text: string) => void>();
  page.nativeBridge = {
    call: (call, text) => calls.set(call, text),
    addCallback: (answer, fn) => client.set(answer, fn),
  };
  capabilities.runtime = 'native';
  channel.host = new NativeSDK();
  // An answer for which the client has registered nothing is dropped silently; the test then fails
  // at its expectation, not here.
  const answer = (call: string, text: string): void => client.get(call)?.(text);
  // The name is told before inintSdk runs, so the kit's start already finds it in place.
  answer('n2c_channelName', name);
  channel.host.inintSdk();
  return { calls, answer };
}

/**
 * Each pair holds what the app answers and the Url the login server must then get. Here T%201 is
 * decoded to "T 1", and K is the krv entry of appIds from the setup above.
 */
const KRV = ['errorCode=1&tokenStr=T%201', 'gameappid=K&accesstoken=T 1'] as const;
/**
 * The uid goes out twice, as uid and as deviceid; gameid becomes appid, the two channels are
 * renamed, and unionid is dug out of the JSON in loginUrl. The userage is left out.
 */
const KVX = [
  'uid=u&gameid=g&main_channel=m&sub_channel=s&userage=12&loginUrl={"data":{"unionid":"n"}}',
  'uid=u&deviceid=u&appid=g&channelid=m&subchid=s&system=android&ip=&unionid=n',
] as const;

// The columns are the app's name, the name the login server hears, the logo afterwards and the
// pair from above. The two names may differ: kvxAndroid_4 logs in as kvxAndroid_3, and a name
// nobody knows as kvxAndroid_2.
test.each([
  ['zarazerAdadura', 'zarazerAdadura', 'login_logo_3_png', KRV],
  ['rududuzUdadizi_2', 'zarazerAdadura_huawei', 'login_logo_3_png', KRV],
  ['deraderEDI', 'deraderEDI', 'own', KRV],
  ['kvxAndroid_2', 'kvxAndroid_2', 'login_logo_2_png', KVX],
  ['kvxAndroid_3', 'kvxAndroid_2', 'login_logo_1_png', KVX],
  ['kvxAndroid_4', 'kvxAndroid_3', 'login_logo_1_png', KVX],
  ['unheard-of', 'kvxAndroid_2', 'own', KVX],
])('app %s logs in as %s', (name, ChanName, logo, [answer, Url]) => {
  // A mark that no channel sets: where 'own' is expected, the logo must have been left alone.
  CGame.LOGO_URL = 'own';
  const app = openApp(name);
  channel.login();
  app.answer('loginSdkInfoAc', answer);
  expect(sent).toEqual([['C2S_SDKLogin', { ChanName, Url, YName: '', Pass: '' }]]);
  expect(CGame.LOGO_URL).toBe(logo);
});

test('old phones of one publisher get no full-screen effects', () => {
  const effectsOn = (name: string, version: string): boolean => {
    // Switched on anew each time, because an earlier call may have switched it off.
    CGame.IsOpenFullEffect = true;
    openApp(name).answer('n2c_version', version);
    return CGame.IsOpenFullEffect;
  };
  expect(effectsOn('rududuzUdadizi_2', '27')).toBe(false);
  expect(effectsOn('rududuzUdadizi_2', '28')).toBe(true);
  // Version 9 is below 28 as well, so this shows that the limit goes by the app's name and not by
  // the version alone.
  expect(effectsOn('deraderEDI', '9')).toBe(true);
});

test('the app store’s user id is account and password; a visitor’s own account comes along once', () => {
  const app = openApp('store');
  app.answer('n2c_pkgname', 'com.mirtashen.quorvalen.gp');
  LoginMgr.it().saveLocalData('guest', 'secret', 1);
  app.answer('n2c_login', '{"uid":77}');
  expect(sent.at(-1)).toEqual([
    'C2S_SDKLogin',
    { ChanName: 'mirtashen', Url: 'data=77', YName: 'guest', Pass: 'secret' },
  ]);
  // Once the saved account is the store's own, 77 with 77, there is no visitor's account left to
  // send, and both fields go out empty.
  LoginMgr.it().saveLocalData('77', '77', 3);
  app.answer('n2c_login', '{"uid":77}');
  expect(sent.at(-1)?.[1]).toMatchObject({ YName: '', Pass: '' });
  // This answer is no JSON; it must neither throw nor send anything, so the count stays at the two
  // logins before.
  app.answer('n2c_login', 'error');
  expect(sent).toHaveLength(2);
  channel.pay(goods, 'o1');
  expect(app.calls.get('c2n_pay')).toBe('o1&p7');
});

test('the app’s kit hears of a new level of the main city', () => {
  const { calls } = openApp('zarazerAdadura');
  channel.cityLevelUp();
  expect(calls.has('upSdkRoleInfo')).toBe(true);
});

test('an app that isn’t known gets no payment and no kit of another’s', () => {
  const { calls } = openApp('unheard-of');
  channel.login();
  channel.pay(goods, 'o1');
  // Filtering the calls, rather than asking for each, makes a failure show which of the two was
  // made.
  expect([...calls.keys()].filter((name) => name === 'c2n_pay' || name === 'qeltInitSdkAc')).toEqual([]);
  expect(channel.getOrderExtension(goods)).toEqual({});
});

test('what a channel wants to know of an order is told in texts', () => {
  // The login's answer has to come first, as the deviceid 'u' in the order's details is taken from
  // it.
  openApp('kvxAndroid_3').answer('loginSdkInfoAc', KVX[0]);
  const told = channel.getOrderExtension(goods);
  expect(told).toMatchObject({ who: '9', deviceid: 'u', currencyamount: '6', virtualcoinamount: '60' });
  // Lists every value that is not a text. The price '6.00' must arrive as '6' and the number 60 as
  // '60'.
  expect(Object.values(told).filter((value) => typeof value !== 'string')).toEqual([]);
});

test('the kit with rewarded videos hears of the player’s first look at the world', () => {
  const { calls } = openApp('kvxAndroid_3');
  vi.spyOn(LoginMgr.it(), 'getServerInfo').mockReturnValue({ Id: 3, Name: 'Jade River' } as never);
  channel.firstGoWorld();
  // Compared as text, so the order of the keys counts, and so does the id 9 going out as a number.
  expect(calls.get('c2n_af')).toBe(
    '{"server_id":3,"server_name":"Jade River","role_id":9,"role_name":"Lin","role_level":12,"balance":0,' +
      '"ectype_name":"","eventName":"startPlay"}',
  );
});

// ---- quick games -----------------------------------------------------------------------------------------------------

test('a quick game’s order is signed as sorted text and handed to the portal’s kit', () => {
  const user = { vexluid: '5', channelid: '1', timestamp: 'late', vexltimestamp: 'early', usertoken: 't' };
  const gamePay = vi.fn();
  // The kit calls back at once, so the login message is already in the list when login returns.
  page.Quasksdk = { gameLogin: (done) => done(user), gamePay };
  capabilities.runtime = 'quickgame2';
  channel.host = new QuickGame();
  channel.login();
  // The user brings two times, and the one sent as vexltimestamp is his timestamp, 'late', not the
  // 'early' of the same name.
  expect(sent[0]?.[1]).toMatchObject({
    Url: expect.stringMatching(/^vexluid=5&channelid=1&.*&vexltimestamp=late&sign=$/),
  });
  // Stands in for the service that signs orders. It answers within the call, so gamePay has been
  // called by the time pay returns.
  const post = vi
    .spyOn(http, 'postJson')
    .mockImplementation((_, __, done) => done(200, { Ret: 1, Sign: 's' }));
  channel.pay(goods, 'o1');
  // Para is taken out because it holds the current time; the rest can be compared as a whole.
  const { Para, ...record } = post.mock.lastCall![1] as { Para: string };
  expect(record).toEqual({ Type: 1, SType: 0, ChanName: 'ykta', UserId: 9, Ticket: '' });
  // The keys stand in alphabetical order and empty values keep their place. The price '6.00' has
  // become 6.
  expect(Para).toMatch(
    /^channelid=1&channeluid=&cpgameid=&cpguid=&ext=&fee=6&goodsname=ingots&order=o1&timestamp=\d+&vexluid=5$/,
  );
  // The kit takes its arguments by position: the signature 's' comes next to last and the user's
  // token 't' last.
  expect(gamePay).toHaveBeenCalledWith(
    '',
    '',
    '5',
    '1',
    '',
    'o1',
    6,
    'ingots',
    '',
    expect.any(String),
    's',
    't',
  );
});

// ---- sharing ---------------------------------------------------------------------------------------------------------

test('a share counts from a second and a half on, while some are left and its pause is over', () => {
  // The faked clock covers Date.now too, from which Sharing works out how long the player was
  // away.
  vi.useFakeTimers();
  const share = (kind: number, ms: number): number => {
    sent = [];
    questions.forget();
    // The kind is passed as text, which begin turns into a number. The datum '3' comes back below
    // as Idx 3.
    const begin = () => Sharing.it().begin({ shareType: String(kind), needData: '3' });
    begin();
    Sharing.it().markShared();
    // A double tap.
    begin();
    // The second begin names the same kind, so the time noted by markShared stays; another kind
    // would have set it to 0, and nothing would be earned.
    vi.advanceTimersByTime(ms);
    Sharing.it().isRequireShareAc();
    // The line has broken meanwhile, and the player comes back into his game.
    journey.go(Step.Pauses);
    // The reward has been granted but waits in whenBack: nothing may be sent while the journey
    // pauses, and it goes out once play goes on.
    stepFrame(500);
    expect(sent).toEqual([]);
    journey.go(Step.Plays);
    stepFrame(500);
    return sent.length;
  };
  // The limit itself counts: 1499 ms earn nothing, 1500 ms do.
  expect(share(2, 1499)).toBe(0);
  expect(share(2, 1500)).toBe(1);
  expect(share(6, 1500)).toBe(1);
  expect(sent).toEqual([['C2S_VideoShopBuy', { Idx: 3 }]]);
  CGame.time.setServerTime(1000);
  // The list is indexed by kind. With the server's time at 1000, a last share at 950 is 50 ago,
  // short of the pause of 60; one at 900 is 100 ago and past it.
  Player.it().setWXShareListTime([0, 0, 950]);
  expect(share(2, 1500)).toBe(0);
  Player.it().setWXShareListTime([0, 0, 900]);
  expect(share(2, 1500)).toBe(1);
  // Two shares are used up out of a Count of 2. The pause is over since the step before, so only
  // the count can refuse this one.
  Player.it().setWXShareList([0, 0, 2]);
  expect(share(2, 1500)).toBe(0);
});
