// Allies who help each other with what takes long.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GHelp } from '#protocol/records/alliance';
import { ArmType } from '#protocol/records/battle';
import type { HospitalObj } from '#protocol/records/city';
import { TokenType } from '#protocol/records/item';
import { ArrowType, CollectType, MapObjType, type MarchData } from '#protocol/records/world';
import { sampleUser } from '#protocol/samples/user';
import { troopRow } from '../../../../content/city/troops';
import { healingLeft } from '../../city/healing';
import * as helps from '../../features/alliance/helps';
import * as mail from '../../features/mail';
import * as marches from '../../features/world/marches';
import * as world from '../../features/world/world';
import { now, type Player } from '../../players';
import { giveTroops, playWith } from '../../testing';

/**
 * Drives the calls for help through the same requests that clients send: one player asks, an ally
 * in the same alliance answers, and the clock is moved by hand. Healing, research and gathering
 * are each checked for what a help takes off, and calls must fail when nothing is under way.
 * Besides the ally, rulers whom nobody plays join in as time passes, so the expected numbers
 * depend on how long a test waits.
 */
const INFANTRY = troopRow(ArmType.Infantry, 8);
const OURS = 20_002;

let game: ReturnType<typeof playWith>;
let ally: Player;

// The clock is faked before the game is set up, so that every time taken from now() starts from
// the same standstill and moves only with wait().
beforeEach(() => {
  vi.useFakeTimers();
  game = playWith([world, marches, mail, helps], { UserID: 100_001, Name: 'Mira', GangId: OURS });
  game.user.Attr.MarchQueue = 3;
  ally = {
    world: 1,
    user: sampleUser({ UserID: 100_002, Name: 'Ben', GangId: OURS }, now()),
    features: {},
    lastSeen: now(),
  };
  game.others.push(ally);
});
afterEach(() => void vi.useRealTimers());

const wait = (seconds: number): void => void vi.advanceTimersByTime(seconds * 1000);
/**
 * 1 when the call has gone out, 0 when there is nothing to help with or the same call is still
 * open.
 */
const ask = (Type: GHelp, MarchId = '') =>
  game.ask('C2S_GangSendHelp', { Type, Text: '', Arr: [], MarchId }).Ret;
const help = () => game.askAs(ally, 'C2S_GangSupplyHelp', { HId: '' }).Ret;

test('each ally takes a minute off healing, once; other rulers help, too, until it’s over', () => {
  expect(ask(GHelp.Hospital)).toBe(0);
  const patient: HospitalObj = { Id: 'a', CId: INFANTRY, Time: 900 };
  game.user.Hospital = { List: [patient], Wait: [], STime: now() };
  expect([ask(GHelp.Hospital), ask(GHelp.Hospital)]).toEqual([1, 0]);
  // 900 - 60 = 840; the second help finds the ally among the helpers already and changes nothing.
  expect([help(), help(), healingLeft(game.player)]).toEqual([1, 0, 840]);
  expect(game.pushed).toContainEqual(['S2C_NGangHelpWhoHelp', expect.objectContaining({ Name: 'Ben' })]);
  wait(60);
  // Other rulers follow 8 seconds apart until five have helped in all. The ally was the first, so
  // four more take off a minute each within this wait, which leaves 540.
  expect(healingLeft(game.player)).toBe(840 - 60 - 4 * 60);
  wait(541);
  expect([healingLeft(game.player), ask(GHelp.Hospital)]).toEqual([0, 0]);
});

test('who helps with all at once is paid as if he had helped one by one', () => {
  const line = { Type: 1, CId: 1, Time: now() + 900 };
  game.user.College.List = { 1: line };
  game.user.Hospital = { List: [{ Id: 'a', CId: INFANTRY, Time: 900 }], Wait: [], STime: now() };
  expect([ask(GHelp.Hospital), ask(GHelp.ArmEnhance)]).toEqual([1, 1]);
  // The empty HId answers both open calls, at 50 for each: 100.
  expect(game.askAs(ally, 'C2S_GangSupplyHelp', { HId: '' }).Award).toEqual([[490001, 100]]);
  expect(ally.user.Tokens[TokenType.GangContr]).toBe(100);
});

test('of all that is researched, help hurries what ends first', () => {
  expect(ask(GHelp.ArmEnhance)).toBe(0);
  // A line that rests has Time 0 and stays 0 here instead of turning into a negative rest.
  const ends = () => Object.values(game.user.College.List ?? {}).map(({ Time }) => Time && Time - now());
  const line = (Type: number, left: number) => ({ Type, CId: 1, Time: left && now() + left });
  game.user.College.List = { 1: line(1, 0), 2: line(2, 900), 3: line(3, 300) };
  expect([ask(GHelp.ArmEnhance), help(), ends()]).toEqual([1, 1, [0, 900, 240]]);
});

test('an army that gathers is done sooner, with as much as before', () => {
  giveTroops(game.player, INFANTRY, 60);
  const { Pos } = game.ask('C2S_WMSearch', {
    Type: MapObjType.Resource,
    SType: CollectType.Wood,
    CId: -1,
  });
  game.ask('C2S_WMAttack', { Pos, Info: { Plan: [{ CId: INFANTRY, Num: 60, Hp: 0 }], GodId: 0 } });
  const march = () => Object.values(game.user.WorldMap.Marches ?? {})[0] as MarchData;
  expect(ask(GHelp.Collection, march().Id)).toBe(0);
  wait(march().ETime - now() + 1);
  // Read before the help, which changes both the speed and the end.
  const [end, amount] = [march().ETime, (march().ETime - march().STime) * (march().Collect?.Speed ?? 0)];
  expect([ask(GHelp.Collection, march().Id), help()]).toEqual([1, 1]);
  expect(march().ETime).toBeLessThan(end);
  while (march().Arrow === ArrowType.Stop) wait(1);
  const [[, brought = 0] = []] = march().Items ?? [];
  // One help makes the speed 1.05 times what it was and shortens the rest to match. The end is
  // rounded up to whole seconds, so the haul may differ a little.
  expect(Math.abs(brought - amount) / amount).toBeLessThan(0.02);
});
