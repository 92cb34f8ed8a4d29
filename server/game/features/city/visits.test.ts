/*
 * Checks visits from both sides: what a visitor gets and when he is refused, and what the host
 * gains. The first test visits a city found on the map, going from a search to the owner's id and
 * then to the ids of his buildings. The second seats two players in one league, prepares the
 * host's camp, infirmary, research and beast, and measures all four around each visit.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { BuildType } from '#protocol/records/city';
import { MapObjType } from '#protocol/records/world';
import { rowOf } from '../../../../content/city/buildings';
import { addUnit } from '../../city/board';
import { healingLeft } from '../../city/healing';
import { building } from '../../city/rows';
import { openCamp } from '../../city/supply';
import { openLeague } from '../../league';
import { now } from '../../players';
import { playWith } from '../../testing';
import { WAR } from '../../world/wars/sea';
import * as world from '../world/world';
import * as visits from './visits';

// Puts the real clock back, which the second test replaces.
afterEach(() => void vi.useRealTimers());

test('a visitor helps a ruler’s camp once, and is given something by the hall', () => {
  const { ask, user } = playWith([world, visits], { UserID: 100_001, Name: 'Mira' });
  const Pos = ask('C2S_WMSearch', { Type: MapObjType.Player, SType: 0, CId: -1 }).Pos;
  const all = ask('C2S_WMList', { Pos }).List;
  // The search gives only a place, so the owner's id is looked up in the map's list by its
  // coordinates.
  const UId = all.find((one) => one.Pos.X === Pos.X && one.Pos.Y === Pos.Y)?.UId ?? 0;
  const { List = {} } = ask('C2S_LookAttr', { UId }).MainCity;
  const idOf = (type: BuildType): string =>
    Object.values(List).find((unit) => unit.Type === MapObjType.Build && building(unit.CId)?.Type === type)
      ?.Id ?? '';
  const [camp, hall, house] = [BuildType.InfantryCamp, BuildType.MainCity, BuildType.House].map(idOf);
  const help = (OId = '') => ask('C2S_VisitHelp', { UId, OId }).Ret;
  // The second help for the same camp is refused for the day, and a house can't be helped at all.
  expect([help(camp), help(camp), help(house)]).toEqual([1, 0, 0]);
  const take = () => ask('C2S_VisitGetAward', { UId, OId: hall ?? '' });
  expect(take()).toMatchObject({ Ret: 1, TarInfo: { BVisitAwardNum: 1 } });
  // The visitor's own limit is tested before whether he has been to this hall, so the answer is 3
  // and not 0.
  user.Visit.VisitAwardNum = 99;
  expect(take().Ret, 'he has had enough gifts today').toBe(3);
});

test('where a visitor helps, the host’s city gets on, also while he fights at sea', async () => {
  // The clock stands still: what is left of a time would shrink between two looks.
  vi.useFakeTimers({ toFake: ['Date'] });
  const league = await openLeague();
  const [host, guest] = [league.enter(1, 1), league.enter(2, 1)];
  // Marks the host as away at the war, yet the help must still reach the city he left.
  host.abroad = WAR;
  const { user } = host;
  // The same object that the host's research uses, so its time can be read directly later on; the
  // beast below is shared in the same way.
  const [line] = Object.values(user.College.List ?? {});
  const beast = { CId: 1, Type: 1, Lv: 1, Exp: 0, FreeNum: 0, HighNum: 0, CritNum: 0, Time: 0 };
  user.GodBeast = { ...user.GodBeast, ViewId: beast.CId, List: { [beast.CId]: beast } };
  openCamp(host, BuildType.InfantryCamp, 400);
  // Starts the camp at 7, neither empty nor full, so that a gain shows as an addition.
  Object.assign(user.ArmVal.List?.[BuildType.InfantryCamp] ?? {}, { Cur: 7, Time: now() });
  Object.assign(line ?? {}, { Time: now() + 600 });
  user.Hospital = { STime: now(), List: [{ Id: 'wounded', CId: 1001, Time: 600 }] };

  const gains = [BuildType.InfantryCamp, BuildType.Hospital, BuildType.Research, BuildType.BeastAltar].map(
    (type) => {
      // Supplies, healing time, research time and the beast's experience, in the order of the
      // buildings visited. Each visit should therefore change only its own column.
      const measure = () => [
        user.ArmVal.List?.[BuildType.InfantryCamp]?.Cur ?? 0,
        healingLeft(host),
        (line?.Time ?? 0) - now(),
        beast.Exp,
      ];
      const { Id } = addUnit(host, { Type: MapObjType.Build, CId: rowOf(type, 1), Pos: { X: 0, Y: 0 } });
      // Measured after the building is placed, so that only the visit itself can make a
      // difference.
      const before = measure();
      expect(league.ask(guest, 'C2S_VisitHelp', { UId: user.UserID, OId: Id }).Ret).toBe(1);
      return measure().map((value, i) => Math.round(value - (before[i] ?? 0)));
    },
  );
  // The camp gains 10 hundredths of 400, which is 40. Healing and research each get 60 seconds
  // shorter, and the beast gains 20 experience.
  expect(gains).toEqual([
    [40, 0, 0, 0],
    [0, -60, 0, 0],
    [0, 0, -60, 0],
    [0, 0, 0, 20],
  ]);
});
