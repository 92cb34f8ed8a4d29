// A round of the war for the famous cities.
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { GangPosition } from '#protocol/records/alliance';
import { ArmType } from '#protocol/records/battle';
import { FamousCityState } from '#protocol/records/war';
import { ArrowType, MapObjType, type MarchData, type WorldMapData } from '#protocol/records/world';
import { troopRow } from '../../../../content/city/troops';
import * as famousCities from '../../features/famousCities';
import * as mail from '../../features/mail';
import * as marches from '../../features/world/marches';
import * as world from '../../features/world/world';
import type { Player } from '../../players';
import { giveTroops, playWith } from '../../testing';
import { postOf } from '../alliances/members';
import { worldOf } from '../World';
import { count, grant, NEEDED } from './famousCities';
import { WAR } from './sea';

const INFANTRY = troopRow(ArmType.Infantry, 8);
const Info = { Plan: [{ CId: INFANTRY, Num: 60, Hp: 0 }], GodId: 0 };
const REGISTER = 2;
const MINUTE = 60;

let game: ReturnType<typeof playWith>;

beforeEach(() => {
  vi.useFakeTimers();
  // The full hour: alliances begin to register.
  vi.setSystemTime(3_600_000 * 500_000);
  game = playWith([world, marches, mail, famousCities], { UserID: 100_001, Name: 'Mira', GangId: 20002 });
  garrison(game.player);
});

function garrison(player: Player): void {
  giveTroops(player, INFANTRY, 60);
}
afterEach(() => void vi.useRealTimers());

const wait = (seconds: number): void => void vi.advanceTimersByTime(seconds * 1000);
const march = () => Object.values(game.user.WorldMap.Marches ?? {})[0] as MarchData;
const registered = () => game.ask('C2S_FCApply', { Type: 1 }).CIds;
const city = (CId: number) => game.ask('C2S_FCQuery', { CId }).Base;
const placeOf = (id: number): WorldMapData['Pos'] =>
  worldOf(game.services, game.player)
    .land.all()
    .find(({ Type, CId }) => Type === MapObjType.FamousCity && CId === id)?.Pos ?? { X: 0, Y: 0 };

test('only the leader registers, for as many cities as the rules allow, while it’s time for it', () => {
  const [near = 0, next = 0] = registered();
  const register = (...CIds: number[]) => game.ask('C2S_FCApply', { Type: REGISTER, CIds }).Ret;
  expect(register(next)).toBe(0);
  postOf(game.player).position = GangPosition.Owner;
  expect([register(1, 2, 3), register(999), register(next)]).toEqual([0, 0, 1]);
  expect(registered()).toEqual([next]);
  wait(11 * MINUTE);
  expect([register(near), registered()]).toEqual([0, [next]]);
});

test('who holds a city long enough takes it; the army comes home by itself', () => {
  const [near = 0] = registered();
  const other = [1, 2, 3, 4].find((id) => !registered().includes(id)) ?? 0;
  const attack = (id: number) => game.ask('C2S_WMAttack', { Pos: placeOf(id), Info }).Ret;
  expect(attack(near)).toBe(0);
  wait(11 * MINUTE);
  expect([game.ask('C2S_FCState', {}).State, attack(other), attack(near)]).toEqual([
    FamousCityState.Battle,
    0,
    1,
  ]);
  wait(march().ETime - Date.now() / 1000 + 1);
  const since = march().STime;
  wait(4 * MINUTE);
  expect(city(near)).toMatchObject({ GId: 20002, Win: 9, UName: 'Mira', DefTime: since });
  expect(game.ask('C2S_FCGoNum', { CId: near }).Num).toBe(60);
  wait(12 * MINUTE);
  expect(city(near)).toMatchObject({ State: FamousCityState.Reward, UName: 'Mira', Win: 20, DefTime: 0 });
  expect(march()?.Arrow ?? ArrowType.Return).toBe(ArrowType.Return);
});

test('a battle that brings the last win takes the city at once', () => {
  const [near = 0] = registered();
  count(worldOf(game.services, game.player), near, 20002, NEEDED - 5, () => undefined);
  wait(11 * MINUTE);
  game.ask('C2S_WMAttack', { Pos: placeOf(near), Info });
  expect(city(near).UName).toBe('');
  wait(march().ETime - Date.now() / 1000 + 1);
  expect([city(near).UName, march().Arrow]).toEqual(['Mira', ArrowType.Return]);
});

test('who commands there sends others home, and governs, though another has set out before him', () => {
  const [near = 0] = registered();
  const late = game.welcome({ UserID: 100_002, Name: 'Bo', GangId: 20002 });
  garrison(late);
  const { X, Y } = placeOf(near);
  Object.assign(game.user.WorldMap.Obj?.Pos ?? {}, { X, Y: Y + 12 });
  wait(11 * MINUTE);
  const attack = (one: Player) => game.as(one).ask('C2S_WMAttack', { Pos: placeOf(near), Info }).Ret;
  expect([attack(late), attack(game.player)]).toEqual([1, 1]);
  wait(10 * MINUTE);
  const guests = () => game.ask('C2S_FCGoList', { CId: near }).List;
  const sendHome = (one: Player, Id = '') => game.as(one).ask('C2S_FCReturn', { CId: near, Id }).Ret;
  const [own, help] = ['Mira', 'Bo'].map((name) => guests().find(({ UName }) => UName === name)?.Id);
  expect([sendHome(late, own), sendHome(game.player, help)]).toEqual([0, 1]);
  wait(8 * MINUTE);
  expect(city(near).UName).toBe('Mira');
});

test('an army that is called home leaves the city to whoever comes next', () => {
  const [near = 0] = registered();
  wait(11 * MINUTE);
  game.ask('C2S_WMAttack', { Pos: placeOf(near), Info });
  wait(march().ETime - Date.now() / 1000 + 1);
  const back = (Id: string) => game.ask('C2S_FCReturn', { CId: near, Id }).Ret;
  expect([back('nobody'), back(march().Id), march().Arrow]).toEqual([0, 1, ArrowType.Return]);
  wait(10 * MINUTE);
  expect(city(near)).toMatchObject({ GId: 20002, Win: 5, State: FamousCityState.Battle });
});

describe('what cities yield', () => {
  const CITY = 6;
  const conquer = (wins: number) => grant(worldOf(game.services, game.player), game.player, CITY, wins);
  const mails = () => game.news('S2C_MailEvent').map(({ TitleD }) => TitleD.Title);
  const [shares, tribute] = [0, 1];
  const left = (kind: number): number => {
    const [city] = game.ask('C2S_FCRewardQuery', { CId: [CITY] }).Infos;
    return city?.Rewards?.[kind]?.Reward[1] ?? -1;
  };
  const give = (Num: number, UserId = game.user.UserID, Type = shares): number =>
    game.ask('C2S_FCRewardSplit', { CId: CITY, Type, UserId, Num }).Ret;

  test('the leader hands it out within the rules, and it’s lost with the city', () => {
    expect([left(shares), give(1)]).toEqual([-1, 0]);
    conquer(20);
    expect(city(CITY).Time).toBe(Date.now() / 1000 + 120 * MINUTE);
    expect(mails()).toEqual(['mail.city.governor', 'mail.city.taken']);
    expect(give(1)).toBe(0);
    postOf(game.player).position = GangPosition.Owner;
    expect([give(2), give(0.5), give(-1), give(1, 5), give(1, game.user.UserID, 3)]).toEqual([0, 0, 0, 0, 0]);
    expect([give(1), give(1), left(shares), left(tribute)]).toEqual([1, 0, 9, 0]);
    expect(game.ask('C2S_GangFCSplit', {}).Split).toMatchObject([{ UName: 'Mira', TName: 'Mira', Num: 1 }]);

    wait(60 * MINUTE);
    expect([left(tribute), mails().at(-1), city(CITY).UName]).toEqual([5, 'mail.city.held', 'Mira']);
    wait(60 * MINUTE);
    expect([city(CITY).UName, left(shares)]).toEqual(['', -1]);
    expect(game.ask('C2S_GangFCLoss', {}).Loss).toContainEqual(
      expect.objectContaining({ CId: CITY, UName: 'Mira', Num: 9 }),
    );
    expect(game.ask('C2S_FCOwner', { CId: CITY }).Owners).toMatchObject([{ UName: 'Mira', Num: 1 }]);
  });

  test('it strengthens all members until it’s lost, also those who fight at sea', () => {
    const ally = game.welcome({ UserID: 100_002, Name: 'Bo', GangId: 20002 });
    ally.abroad = WAR;
    const speeds = () => [game.user, ally.user].map(({ Attr }) => Attr.ResSpeed ?? 0);
    const before = speeds();
    conquer(20);
    wait(1);
    expect(speeds()).toEqual(before.map((speed) => speed + 100));
    expect(game.ask('C2S_FCState', {}).NextWeekReset).toBe(3600 * 500_001);
    wait(120 * MINUTE);
    expect(speeds()).toEqual(before);
  });

  test('between the battles its tasks bring wins, and the last one the city', () => {
    conquer(19);
    const donate = () => game.did('C2S_GangSkillNew', {}, { Ret: 1 });
    const task = () => game.ask('C2S_FCALL', {}).FCTask.Detail?.[CITY];
    for (let i = 0; i < 9; i++) donate();
    wait(2);
    expect(task()).toMatchObject({ TaskData: { CurC: 9 }, Lun: 0 });
    wait(11 * MINUTE);
    donate();
    wait(2);
    expect([task()?.TaskData.CurC, city(CITY).Win]).toEqual([9, 19]);
    wait(40 * MINUTE);
    donate();
    wait(2);
    expect([task(), city(CITY).Win, city(CITY).UName]).toEqual([undefined, 20, 'Mira']);
    expect(game.ask('C2S_FCALL', {}).Rank).toEqual([]);
    wait(120 * MINUTE);
    conquer(19);
    expect(task(), 'the next time all begins anew').toMatchObject({ TaskData: { CurC: 0 }, Lun: 0 });
  });
});
