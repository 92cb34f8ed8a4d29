// Several rulers want the same captive, and his allies want him back.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BuildType } from '#protocol/records/city';
import { MapObjType } from '#protocol/records/world';
import { rowOf } from '../../../content/city/buildings';
import { cityTables } from '../../../content/city/tables';
import { addUnit } from '../city/board';
import { mailsOf } from '../features/mail';
import { army, openLeague } from '../league';
import { now, type Player } from '../players';
import { held } from './captives';

const HOUR = 3600;
const BATTLE = 'world.mail.';

let league: Awaited<ReturnType<typeof openLeague>>;
let mira: Player, ann: Player, tom: Player, bo: Player;

beforeEach(async () => {
  vi.useFakeTimers({ now: 1_800_000_000_000 });
  league = await openLeague();
  const enter = (account: number, name: string, soldiers: number): Player => {
    const player = league.enter(account, 1, name);
    league.drill(player, soldiers);
    player.user.CoverTime = 0;
    addUnit(player, { Type: MapObjType.Build, CId: rowOf(BuildType.Prison, 1), Pos: { X: 1, Y: 1 } });
    return player;
  };
  [mira, ann] = [enter(1, 'Mira', 5000), enter(2, 'Ann', 5000)];
  [tom, bo] = [enter(3, 'Tom', 10), enter(4, 'Bo', 5000)];
});
afterEach(() => void vi.useRealTimers());

const cityOf = ({ user }: Player) => user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };
const marchOf = ({ user }: Player) => Object.values(user.WorldMap.Marches ?? {})[0];
const arrive = (player: Player) => league.wait((marchOf(player)?.ETime ?? 0) - now() + 1);
const letters = (player: Player) =>
  Object.values(mailsOf(player)).flatMap(({ title, text }) => (text ? [{ ...title, ...text }] : []));

function beat(player: Player): void {
  expect(league.ask(player, 'C2S_WMAttack', { Pos: cityOf(tom), Info: army(2000) }).Ret).toBe(1);
  arrive(player);
  arrive(player);
}

function take(player: Player): number {
  const Gold = cityTables.Capture.find(({ Id }) => Id === tom.user.MainLv)?.Money[0]?.[1] ?? 0;
  const request = { UId: tom.user.UserID, Gold, MailId: '', Info: army(500) };
  return league.ask(player, 'C2S_CaptureSet', request).Ret;
}

test('of two who have beaten him only the faster one holds him', () => {
  beat(mira);
  beat(ann);
  expect([take(ann), take(mira)]).toEqual([1, 0]);
  expect([Object.keys(held(ann)).length, Object.keys(held(mira)).length]).toEqual([1, 0]);
  expect(tom.user.Capture.Master?.Obj.UName).toBe('Ann');
});

test('the report offers him for an hour, and no ally is taken', () => {
  beat(mira);
  const [report] = letters(mira);
  expect(report?.Report?.Capture).toMatchObject({ UId: tom.user.UserID });
  const left = (report?.Report?.Capture?.Time ?? 0) - now();
  expect(left).toBeGreaterThan(HOUR / 2);
  league.found(mira, 'Herons', 'HRN');
  league.join(tom, mira);
  expect(take(mira), 'he is an ally').toBe(0);
  league.ask(tom, 'C2S_GangExit', { GangName: '' });
  league.wait(left, 60);
  expect(take(mira), 'the offer is over').toBe(0);
});

test('a captor who fights at sea is still known by his home', () => {
  beat(ann);
  expect(take(ann)).toBe(1);
  const home = { ...cityOf(ann) };
  expect(league.ask(ann, 'C2S_CrossWarJoin', { CId: 1 })?.Ret).toBe(1);
  const [prison = ''] = Object.keys(held(ann));
  league.wait(120, 60);
  league.ask(ann, 'C2S_CaptureTax', { BId: prison });
  expect(tom.user.Capture.Master?.Obj.Pos).toEqual(home);
});

test('who is taken or set free while he fights at sea is known as such when he’s home', () => {
  const goAndReturn = (meanwhile: () => unknown) => {
    expect(league.ask(tom, 'C2S_CrossWarJoin', { CId: 1 })?.Ret).toBe(1);
    meanwhile();
    const atSea = tom.user.WorldMap.Obj?.Master?.UName;
    league.ask(tom, 'C2S_CrossWarExit', { CId: 1 });
    return [atSea, tom.user.WorldMap.Obj?.Master?.UName];
  };
  beat(ann);
  expect(goAndReturn(() => take(ann))).toEqual(['Ann', 'Ann']);
  const [captive] = Object.values(held(ann));
  expect(goAndReturn(() => league.ask(ann, 'C2S_CaptureFree', { Id: captive?.Id ?? '' }))).toEqual([
    undefined,
    undefined,
  ]);
});

test('who joins his captor’s alliance is free', () => {
  beat(ann);
  league.found(ann, 'Herons', 'HRN');
  expect(take(ann)).toBe(1);
  league.wait(5);
  expect(tom.user.Capture.Master).toBeDefined();
  league.join(tom, ann);
  league.wait(2);
  expect([tom.user.Capture.Master, held(ann)]).toEqual([undefined, {}]);
});

test.each([
  ['fails', 100, ['lost|#Ann'], ['defended|#Bo'], undefined],
  ['succeeds', 4000, ['won|#Ann'], ['drivenOff|#Bo'], 'captive.text.saved|#Ann|#Bo'],
])('when a rescue %s, both sides read whom they have fought', (_, soldiers, his, captors, thanks) => {
  beat(ann);
  expect(take(ann)).toBe(1);
  league.found(bo, 'Herons', 'HRN');
  league.join(tom, bo);
  league.ask(bo, 'C2S_WMCaptureHelp', { Pos: cityOf(tom), Info: army(soldiers) });
  arrive(bo);
  const battles = (player: Player) =>
    letters(player).flatMap(({ Title }) => (Title.startsWith(BATTLE) ? [Title.slice(BATTLE.length)] : []));
  expect([battles(bo), battles(ann).slice(1)]).toEqual([his, captors]);
  expect(battles(tom), 'he only sat there').toEqual(['plundered|#Ann']);
  expect(letters(tom).find(({ Title }) => Title === 'captive.title.4|#Ann')?.Text).toBe(thanks);
});
