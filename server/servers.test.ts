/*
 * Drives the login and game servers from outside, through real WebSocket connections. Each test
 * gets freshly started servers and a temporary data folder of its own, both kept in shared
 * variables that the helpers read at every call. The usual path is an account from the login
 * server, then `login` for a key, then `enter` to hand that key to the game server. Replies are
 * read in the order of their arrival, and reading one drops those before it, so the order of the
 * `receive` calls is part of what is tested.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  type GameReplies,
  type GameRequests,
  type LoginReplies,
  type LoginRequests,
  S2C_AccBind,
  S2C_Auth,
  S2C_Close,
  S2C_Create,
  S2C_Login,
  S2C_Register,
} from '#protocol/index';
import { type Servers, startServers } from './main';
import { TestClient } from './testClient';
import { WORLDS } from './worlds';

let dataFolder: string;
let servers: Servers;

beforeEach(async () => {
  dataFolder = mkdtempSync(join(tmpdir(), 'servers-'));
  servers = await startServers({ port: 0, dataFolder });
});

afterEach(async () => {
  // The servers stop before their folder goes, so that none of them still writes into it.
  await servers.stop();
  rmSync(dataFolder, { recursive: true });
});

const toLogin = () => TestClient.connect<LoginRequests, LoginReplies>(servers.loginPort);
const toGame = () => TestClient.connect<GameRequests, GameReplies>(servers.gamePort);

/**
 * Opens a new connection for each login, so it also works after the servers have been restarted on
 * other ports.
 */
async function login(Acc: string, Pass: string) {
  return (await toLogin()).ask('C2S_Login', { Acc, Pass }, 'S2C_Login');
}

/**
 * Returns `Err` instead of throwing, so a test can expect a refusal. What the server sends after
 * `S2C_Auth` stays queued in the client, which is why callers can go on with
 * `receive('S2C_User')`.
 */
async function enter(Key: string, ServerId = 2) {
  const client = await toGame();
  const where = { CliType: '', CliId: '', ChannelId: 0, Referrer: 0, AccID: 0 };
  const { Err } = await client.ask('C2S_Auth', { Key, ServerId, ...where }, 'S2C_Auth');
  return { client, Err };
}

const name = (Name: string) => ({ Name, Head: 'head_2', Pos: 'Yun' });

test('a visitor names a ruler, joins, and is still there after a restart', async () => {
  const { Acc, Pass } = await (await toLogin()).ask('C2S_Visitor', { ChanName: '' }, 'S2C_Visitor');
  const first = await login(Acc, Pass);
  // Every world is reached through the same game server, so all entries of the list carry one
  // address.
  expect(first.List.map((server) => server.Ip)).toEqual(
    Array(WORLDS.length).fill(`localhost:${servers.gamePort}`),
  );

  const { client } = await enter(first.Key);
  // A visitor has a player before he has a name; `C2S_Create` fills it in, and a second `S2C_User`
  // then brings the result.
  expect((await client.receive('S2C_User')).User.Name).toBe('');
  expect(await client.ask('C2S_Create', name(' '), 'S2C_Create')).toEqual({ Err: S2C_Create.NameInvalid });
  expect(await client.ask('C2S_Create', name('Lin'), 'S2C_Create')).toEqual({ Err: S2C_Create.OK });
  expect((await client.receive('S2C_User')).User).toMatchObject({
    Name: 'Lin',
    Head: 'head_2',
    Sex: 1,
    ServerId: 2,
  });
  await client.ask('C2S_JoinGame', {}, 'S2C_JoinGame');
  await client.ask('C2S_OneFlag', { Key: '1002', Val: '1' }, 'S2C_OneFlag');

  // The second start reads the same folder. Assigning to the shared variable makes `login` and
  // `enter` use the new ports and lets `afterEach` stop the new servers.
  await servers.stop();
  servers = await startServers({ port: 0, dataFolder });
  const again = await login(Acc, Pass);
  // World 2 is the default of `enter`, used before the restart.
  expect([again.Last, again.LoginList]).toEqual([2, [2]]);
  const { User } = await (await enter(again.Key)).client.receive('S2C_User');
  // The flag was sent as the text '1' and comes back as a number.
  expect([User.Name, User.OneFlag]).toEqual(['Lin', { 1002: '1' }]);
});

test('accounts are registered, bound and checked', async () => {
  const client = await toLogin();
  const register = async (Acc: string, Pass: string) =>
    (await client.ask('C2S_Register', { Acc, Pass, ChanName: '' }, 'S2C_Register')).Err;
  expect(await register('lin', 'secret')).toBe(S2C_Register.OK);
  // A name that is taken is refused even with another password.
  expect(await register('lin', 'other')).toBe(S2C_Register.Have);
  expect(await register('a b', 'secret')).toBe(S2C_Register.AccInvalid);
  expect((await login('lin', 'wrong')).Err).toBe(S2C_Login.PassError);
  expect((await login('nobody', 'secret')).Err).toBe(S2C_Login.NoHave);

  const guest = await client.ask('C2S_Visitor', { ChanName: '' }, 'S2C_Visitor');
  const bind = async (OldAcc: string, OldPass: string, NewAcc: string) =>
    (await client.ask('C2S_AccBind', { OldAcc, OldPass, NewAcc, NewPass: 'new' }, 'S2C_AccBind')).Err;
  // The two refusals must leave the guest's account as it was, because the third attempt uses the
  // same name and password and has to succeed.
  expect(await bind(guest.Acc, 'wrong', 'mei')).toBe(S2C_AccBind.PassError);
  expect(await bind(guest.Acc, guest.Pass, 'lin')).toBe(S2C_AccBind.Have);
  expect(await bind(guest.Acc, guest.Pass, 'mei')).toBe(S2C_AccBind.OK);
  // Once bound, the account is no longer a guest's and can't be bound a second time.
  expect(await bind('mei', 'new', 'mei2')).toBe(S2C_AccBind.NoYK);
  expect((await login('mei', 'new')).Err).toBe(S2C_Login.OK);
});

test('a login key opens one door once, and a second login ends the first', async () => {
  const { Acc, Pass } = await (await toLogin()).ask('C2S_Visitor', { ChanName: '' }, 'S2C_Visitor');
  const { Key } = await login(Acc, Pass);
  const { client } = await enter(Key);
  // The first `enter` has used up the key, so the same one is refused here.
  expect((await enter(Key)).Err).toBe(S2C_Auth.AccInvalid);
  // This needs a fresh key. It's the entry of the same account that makes the server tell the
  // first client why it has to go, and then close it.
  await enter((await login(Acc, Pass)).Key);
  expect(await client.receive('S2C_Close')).toEqual({ Err: S2C_Close.LoginRepeated });
  await client.untilClosed();
});

test('a new day gives back what can be done once a day', async () => {
  const { Acc, Pass } = await (await toLogin()).ask('C2S_Visitor', { ChanName: '' }, 'S2C_Visitor');
  const { client } = await enter((await login(Acc, Pass)).Key);
  const { User } = await client.receive('S2C_User');
  // Starts the new day at once instead of waiting for midnight.
  servers.game.newDay();
  // The two messages are awaited in the order in which they are sent. Asked for the other way
  // round, the first call would drop `S2C_NotiyTime` and the second would wait in vain.
  await client.receive('S2C_NotiyTime');
  expect((await client.receive('S2C_NGangDTask')).Flag ?? 0).toBe(0);
  const later = await (await enter((await login(Acc, Pass)).Key)).client.receive('S2C_User');
  expect(later.User.TotalDay).toBe(User.TotalDay + 1);
});

test('meals of beasts and draws of heroes are there again, at a new login and at midnight', async () => {
  // Creates the player inside the servers, so the test can change his state directly instead of
  // playing up to it.
  const { name, password, player } = servers.newPlayer();
  const draws = { LowNum: 1, LowTime: 0, LowMax: 200, HighMax: 50 };
  const beast = { CId: 1, Type: 1, Lv: 2, Exp: 0, Time: 0, FreeNum: 1, HighNum: 20, CritNum: 3 };
  const useUp = (): void => {
    Object.assign(player.user.Hero.HeroGet ?? {}, draws);
    // A copy, so that changes made by the game don't reach `beast` and the second `useUp` starts
    // from the same values.
    player.user.GodBeast.List = { 1: { ...beast } };
    // Counted the day before.
    Object.assign(player.features, { recruiting: { day: 1 }, beast1: { day: 1, free: 1 } });
  };
  // The first round is used up before the login, the second while the player is connected: two
  // different ways to the same reset.
  useUp();
  const { client } = await enter((await login(name, password)).Key, player.world);
  const { User } = await client.receive('S2C_User');
  const fresh = { LowNum: 0, LowMax: 0, HighMax: 0 };
  // Only the daily count returns to 0, from 20; `CritNum` keeps its 3.
  expect([User.Hero?.HeroGet, User.GodBeast?.List?.[1]]).toMatchObject([fresh, { HighNum: 0, CritNum: 3 }]);
  useUp();
  servers.game.newDay();
  expect((await client.receive('S2C_GodBeast')).GodBeast.List?.[1]).toMatchObject({ FreeNum: 0, HighNum: 0 });
  // What holds nothing but 0 may be missing.
  const { HeroGet = fresh } = await client.receive('S2C_HeroGetObj');
  const { SkillGet = { LowMax: 0 } } = await client.receive('S2C_SkillGetObj');
  expect([HeroGet, SkillGet]).toMatchObject([fresh, { LowMax: 0 }]);
});

test('bad frames and unknown messages disturb nothing', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const client = await toLogin();
  // Broken JSON is dropped without a warning, as the expected calls below show.
  client.sendBytes(Buffer.from('{"C2S_Login":'));
  // Every plain object inherits `constructor` and `toString`, so a careless lookup in a table of
  // answers would find them.
  client.sendBytes(Buffer.from('{"constructor":{}}'));
  client.sendBytes(Buffer.from('{"toString":{}}'));
  // The answer shows that the connection survived, and that the frames sent before it have been
  // handled when the warnings are checked.
  await client.ask('C2S_Ping', {}, 'S2C_Ping');
  expect(warn.mock.calls).toEqual([
    ['The login server has no answer to constructor'],
    ['The login server has no answer to toString'],
  ]);
  warn.mockRestore();
});

test('tests can refuse connections and close them', async () => {
  const client = await toLogin();
  servers.login.closeSockets(S2C_Close.InnerError);
  expect(await client.receive('S2C_Close')).toEqual({ Err: S2C_Close.InnerError });
  await client.untilClosed();
  servers.login.refuse = true;
  // The server destroys the socket before the handshake is done. The client reports an error
  // instead of opening, and that rejects `connect`.
  await expect(toLogin()).rejects.toThrow();
  servers.login.refuse = false;
  await toLogin();
});
