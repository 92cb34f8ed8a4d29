// The dragon's visit: waves of its young, then the dragon; armies wear it down together, and it leaves in time.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ArmType } from '#protocol/records/battle';
import type { MarchData, MonsterStatus } from '#protocol/records/world';
import { troopRow } from '../../../../content/city/troops';
import { bossTables } from '../../../../content/rules/worldBoss';
import { troops } from '../../city/rows';
import * as mail from '../../features/mail';
import * as marches from '../../features/world/marches';
import * as world from '../../features/world/world';
import * as worldBoss from '../../features/worldBoss';
import { kept } from '../../players';
import { giveTroops, playWith } from '../../testing';
import { worldOf } from '../World';
import type { Visit } from './dragon';

const INFANTRY = troopRow(ArmType.Infantry, 6);
const HOUR = 3600;
const BEGIN = 2 * HOUR * 240_000;

let game: ReturnType<typeof playWith>;

beforeEach(() => {
  vi.useFakeTimers();
  vi.setSystemTime(BEGIN * 1000);
  game = playWith([world, marches, mail, worldBoss], { UserID: 100_001, Name: 'Mira' });
  giveTroops(game.player, INFANTRY, 40);
});
afterEach(() => {
  vi.useRealTimers();
});

const wait = (seconds: number): void => void vi.advanceTimersByTime(seconds * 1000);
const visit = () => game.ask('C2S_DragonComingShowInfo', {});
const beasts = () => Object.values(visit().Monster as Record<string, MonsterStatus>);
const seen = (Pos: MonsterStatus['Pos']): string[] =>
  game.ask('C2S_WMList', { Pos: Pos ?? { X: 0, Y: 0 } }).List.map(({ Id }) => Id);

test('young come in waves and the dragon at last; all go away together', () => {
  const counts = [0, 300, 300, 300].map((seconds) => {
    wait(seconds);
    return [visit().Po, beasts().length];
  });
  expect(counts).toEqual([
    [1, 4],
    [2, 8],
    [3, 12],
    [4, 13],
  ]);
  const [beast] = beasts();
  expect(seen(beast?.Pos)).toContain(beast?.Id);
  wait(1.6 * HOUR);
  expect(seen(beast?.Pos)).not.toContain(beast?.Id);
});

test('an army hurts what it reaches and is paid; what nobody hunts any more is no target', () => {
  const [beast] = beasts();
  const Pos = beast?.Pos ?? { X: 0, Y: 0 };
  const Info = { Plan: [{ CId: INFANTRY, Num: 2, Hp: 0 }], GodId: 0 };
  const hunt = () => game.ask('C2S_WMDragonComing', { Pos, Info }).Ret;
  expect(hunt()).toBe(1);
  const [march] = Object.values(game.user.WorldMap.Marches ?? {}) as MarchData[];
  wait((march?.ETime ?? 0) - Date.now() / 1000 + 1);
  const { CurHp = 0, MaxHp = 0 } = beasts().find(({ Id }) => Id === beast?.Id) ?? {};
  const { Score, MarchesLog } = visit().UserInfo as { Score: number; MarchesLog: object };
  expect([MaxHp - CurHp, Object.keys(MarchesLog).length]).toEqual([Score, 1]);
  expect(CurHp).toBeLessThan(MaxHp);
  expect(march?.Items?.length).toBeGreaterThan(0);
  const { Id = '' } = game.news('S2C_MailEvent').at(-1) ?? {};
  expect(game.ask('C2S_MailLook', { Id }).TextD.Report, 'as the mail tells').toMatchObject({
    Items: march?.Items,
    Pos,
    DragonComing: { SelfAtt: Score, MonsterStatus: { BossId: beast?.BossId, CurHp, MaxHp } },
  });
  wait(1.9 * HOUR);
  expect(hunt()).toBe(0);
});

test('the best troops against it hurt it more than others', () => {
  const best = visit().SeedArm as ArmType;
  const damages = [INFANTRY, troopRow(best, 6)].map((CId) => {
    giveTroops(game.player, CId, 2);
    const beast = beasts().find(({ CurHp, MaxHp }) => CurHp === MaxHp);
    const Pos = beast?.Pos ?? { X: 0, Y: 0 };
    game.ask('C2S_WMDragonComing', { Pos, Info: { Plan: [{ CId, Num: 2, Hp: 0 }], GodId: 0 } });
    wait(HOUR / 12);
    const { CurHp = 0, MaxHp = 0 } = beasts().find(({ Id }) => Id === beast?.Id) ?? {};
    return (MaxHp - CurHp) / (troops(CId)?.Power ?? 1);
  });
  expect(damages[1]).toBeGreaterThan(1.3 * (damages[0] ?? 0));
  expect(damages[0]).toBeGreaterThan(0);
});

test('who slays one has the treasure that is shown for it', () => {
  const [beast] = beasts();
  const visiting = kept(worldOf(game.services, game.player), 'dragon', () => ({}) as Visit);
  const target = visiting.beasts[beast?.Id ?? ''];
  if (target) target.CurHp = 1;
  const Pos = beast?.Pos ?? { X: 0, Y: 0 };
  game.ask('C2S_WMDragonComing', { Pos, Info: { Plan: [{ CId: INFANTRY, Num: 2, Hp: 0 }], GodId: 0 } });
  const [march] = Object.values(game.user.WorldMap.Marches ?? {}) as MarchData[];
  wait((march?.ETime ?? 0) - Date.now() / 1000 + 1);
  const [treasure] = bossTables.DragonComingLuckyAward;
  expect(march?.Items).toEqual(expect.arrayContaining(treasure?.Reward as unknown[]));
});

test('damage opens boxes, once; when the dragon leaves, the bravest are paid by mail', () => {
  visit();
  const open = (AwardID: number) => game.ask('C2S_DragonComingScoreAward', { AwardID }).Ret;
  game.player.features.dragon = { visit: BEGIN, damage: 10_000, attacks: [], boxes: [] };
  expect([open(1), open(1), open(2), open(3)]).toEqual([1, 0, 1, 0]);
  expect(game.ask('C2S_DragonComingRank', {}).UserRank).toMatchObject([{ N: 'Mira', V: 10_000 }]);
  const paid = () => game.news('S2C_MailEvent').length;
  const before = paid();
  wait(1.8 * HOUR);
  expect([open(3), paid() - before]).toEqual([0, 1]);
});
