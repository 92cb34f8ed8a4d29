// Who fights between servers comes home to what he left, with all his soldiers.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ArmType } from '#protocol/records/battle';
import { ArmState } from '#protocol/records/city';
import { MapObjType, type MarchData, type WorldMapData } from '#protocol/records/world';
import { CrossWar1Kill } from '#protocol/supplement/numbers';
import { FunOpenType } from '#types/features';
import { troopRow } from '../../../content/city/troops';
import { pointsFor, SCUFFLE } from '../../../content/war/tables';
import { unitsOf } from '../city/board';
import { now } from '../players';
import { giveTroops, playWith } from '../testing';
import { worldBy } from '../world/World';
import { WAR } from '../world/wars/sea';
import * as state from './account/state';
import * as mail from './mail';
import { mailsOf } from './mail';
import * as war from './war';
import * as marches from './world/marches';
import * as world from './world/world';

const INFANTRY = troopRow(ArmType.Infantry, 6);
const army = { Plan: [{ CId: INFANTRY, Num: 8, Hp: 0 }], GodId: 0 };

/**
 * Built anew before each test, so no score, march or war carries over from one to the next.
 */
let game: ReturnType<typeof playWith>;
beforeEach(() => {
  // Before playWith(), so that the game begins on the fake clock.
  vi.useFakeTimers();
  game = playWith([world, marches, war, mail, state], { UserID: 100_001, Name: 'Mira', MonsterLv: 3 });
  // Twice the size of the army above: with one army of 8 out, 8 are still at home.
  giveTroops(game.player, INFANTRY, 16);
});
afterEach(() => {
  vi.useRealTimers();
});

const join = () => game.ask('C2S_CrossWarJoin', { CId: SCUFFLE }).Ret;
const leave = () => game.ask('C2S_CrossWarExit', { CId: SCUFFLE }).Ret;
const around = (): WorldMapData[] => game.ask('C2S_WMList', { Pos: { X: 0, Y: 0 } }).List;
const attack = (): unknown => {
  // The first city in sight that isn't his own. If there's none, the attack goes to 0, 0 and the
  // expected Ret of 1 shows that something is amiss.
  const rival = around().find(({ Type, UId }) => Type === MapObjType.Player && UId !== game.user.UserID);
  return game.ask('C2S_WMAttack', { Pos: rival?.Pos ?? { X: 0, Y: 0 }, Info: army }).Ret;
};
const ready = (): number =>
  Object.values(unitsOf(game.player)).filter((unit) => unit.ArmState === ArmState.Standby).length;

test('a war is joined and left: city, place and soldiers are as before, though an army was still out', () => {
  const { user } = game;
  // At home he's protected: an attack at sea doesn't end that.
  user.CoverTime = now() + 86_400;
  // A deep copy: joining changes what the user's WorldMap holds, and a mere reference could end up
  // being compared with itself.
  const home = structuredClone([user.WorldMap, user.CoverTime]);
  expect([join(), user.CrossWarUser.CId]).toEqual([1, SCUFFLE]);
  expect(user.WorldMap).not.toEqual(home[0]);
  expect(around().some(({ UId }) => UId === user.UserID)).toBe(true);
  expect([attack(), ready()]).toEqual([1, 8]);
  // No time passes between the attack and the leaving, so the 8 who were out are brought back by
  // the leaving itself and not by their march.
  expect([leave(), user.CrossWarUser.CId, ready()]).toEqual([1, 0, 16]);
  expect([user.WorldMap, user.CoverTime]).toEqual(home);
  // Nothing with an id of the isles is left in sight; he looks at his home world again.
  expect(around().every(({ Id }) => !Id.startsWith('isle_'))).toBe(true);
});

test('nobody joins twice, or while an army of his is in the world, and nobody leaves who is at home', () => {
  // The entries run from left to right: leaving fails at home, the attack sends an army out, and
  // that army then stops the joining.
  expect([leave(), attack(), join()]).toEqual([0, 1, 0]);
  // An hour is enough for the army to come home; after that the same join succeeds.
  vi.advanceTimersByTime(3_600_000);
  expect([join(), join(), leave(), leave()]).toEqual([1, 0, 1, 0]);
});

test('who beats a city on the sea wins points, and its ruler is driven off after the second time', () => {
  join();
  const score = () => game.ask('C2S_CW1Query', { CId: SCUFFLE });
  // The 16 from the setup wouldn't do, as 3000 are sent out twice.
  game.user.MainCity.Square = { [INFANTRY]: { CId: INFANTRY, Num: 9999, Standby: 9999, SetOut: 0, Hurt: 0 } };
  // A weak city, so that 3000 soldiers win. One without an MLv counts as 9 and is passed over.
  const weak = around().find(({ UId, MLv }) => UId !== game.user.UserID && (MLv ?? 9) < 4);
  const Pos = weak?.Pos ?? { X: 0, Y: 0 };
  // Taken from the table by the city's level, so the test doesn't depend on the numbers in it.
  const worth = pointsFor('city', weak?.MLv ?? 0);
  const isThere = (): boolean => around().some(({ Id }) => Id === weak?.Id);
  const scores: unknown[] = [];
  for (let times = 0; times < 2; times++) {
    // A bit over fifteen minutes before each attack, then five for the march and the battle: 1201
    // seconds a turn.
    vi.advanceTimersByTime(901_000);
    const Info = { Plan: [{ CId: INFANTRY, Num: 3000, Hp: 0 }], GodId: 0 };
    expect(game.ask('C2S_WMAttack', { Pos, Info }).Ret).toBe(1);
    vi.advanceTimersByTime(300_000);
    scores.push([score().HitCity, Number(score().HitFly) > 0, isThere()]);
  }
  // The first victory brings points and leaves the city in its place. The second doubles HitCity,
  // adds to HitFly, and the city is gone.
  expect(scores).toEqual([
    [worth, false, true],
    [2 * worth, true, false],
  ]);
  const reports = Object.values(mailsOf(game.player)).flatMap(({ text }) => text?.Report ?? []);
  // Each report shows the merit of its own battle: HitCity is worth both times, where the running
  // score reached twice that.
  const merits = reports.map(({ CWCId, CWAtt }) => [CWCId, CWAtt?.HitCity, (CWAtt?.HitFly ?? 0) > 0]);
  expect(merits).toEqual([
    [SCUFFLE, worth, false],
    [SCUFFLE, worth, true],
  ]);
  const pointsOf = (Round: number): number | undefined =>
    game.ask('C2S_CW1Rank', { CId: SCUFFLE, Round }).List.find(({ U }) => U === 100_001)?.V;
  // In the first round the sum for Round 0 equals that of Round 1, as nothing else has been scored
  // yet; Round 2 is still empty.
  expect([0, 1, 2].map(pointsOf)).toEqual([score().HitSum, score().HitSum, 0]);
  const told = () => game.news('S2C_CW1Update').at(-1)?.HitSum;
  expect(told()).toBe(score().HitSum);
  const { EndTime = 0 } = game.ask('C2S_CWList', { CId: SCUFFLE }).List[0]?.Round?.[1] ?? {};
  // Setting the clock fires no timers. The second that is advanced afterwards lets the game notice
  // that the round is over.
  vi.setSystemTime((EndTime + 1) * 1000);
  vi.advanceTimersByTime(1000);
  // The message counts the new round and shows 0, while the query still has the points from
  // before.
  expect([told(), score().HitSum > 0], 'the round begins from nothing').toEqual([0, true]);
  const rank = score().Rank;
  leave();
  // The rank must also be above 0; otherwise two equal answers without a rank would pass.
  expect([score().Rank, rank], 'known at home, too').toEqual([rank, expect.toSatisfy((place) => place > 0)]);
});

test('who has just begun hears of the war once the world opens to him', () => {
  const { user } = game;
  const wars = () => game.ask('C2S_CWList', { CId: 0 }).List.length;
  // Takes away the flags that the sample player has, so that the wars are closed to him at first.
  user.OpenFlag = {};
  expect([wars(), game.news('S2C_CWUpdate').length]).toEqual([0, 0]);
  // Opening some other feature must not bring the news; the next request opens the right one, and
  // then it comes exactly once.
  game.ask('C2S_OpenFlag', { Ids: [String(FunOpenType.TYPE_1007)] });
  expect(game.news('S2C_CWUpdate')).toEqual([]);
  game.ask('C2S_OpenFlag', { Ids: [String(FunOpenType.TYPE_1006)] });
  expect([wars(), game.news('S2C_CWUpdate').length]).toEqual([1, 1]);
});

test('who is at home hears of the next round, and of the next war', () => {
  const told = () => game.news('S2C_CWUpdate').at(-1)?.List[0]?.Base;
  // Set directly, without the request, so no news is sent for the opening. He doesn't join in this
  // test and still has to be told.
  game.user.OpenFlag[FunOpenType.TYPE_1006] = 1;
  const [war] = game.ask('C2S_CWList', { CId: SCUFFLE }).List;
  // The end of the first round to the second; the one advanced below carries the clock past it.
  vi.setSystemTime((war?.Round?.[1]?.EndTime ?? 0) * 1000);
  vi.advanceTimersByTime(1000);
  expect(told()?.Round).toBe(2);
  vi.setSystemTime((war?.Base?.EndTime ?? 0) * 1000);
  vi.advanceTimersByTime(1000);
  // The new war may not begin before the old one ends. Should the old end be missing, NaN makes
  // the comparison fail instead of passing by chance.
  expect(told()?.StartTime).toBeGreaterThanOrEqual(war?.Base?.EndTime ?? Number.NaN);
});

test('streaks of both sides are told, and who ends one', () => {
  join();
  const told = () => game.news('S2C_CW1Kill').map(({ Flag, Type, Num }) => [Flag, Type, Num]);
  // The battle hook of the sea is called directly, so the streaks can be tested without marches or
  // real fights.
  const sea = worldBy(game.services, WAR);
  const rival = around().find(({ UId, Type }) => Type === MapObjType.Player && UId !== game.user.UserID);
  // Just the fields filled in here are given, and the cast covers the rest; a hook that reads more
  // of the march would need them added.
  const record = { UId: 100_001, UName: 'Mira', Sta: { X: 0, Y: 0 } } as MarchData;
  const fight = (wins: boolean): void =>
    sea.onBattle?.({ record, player: game.player }, rival ?? ({} as WorldMapData), wins);
  // Two wins make an attack streak of 1, then 2. The first loss starts the defence at 1 and
  // reports the ended attack streak of 2 with Flag 1. The second loss makes the defence 2, and the
  // last win starts the attack at 1 and ends that defence.
  for (const wins of [true, true, false, false, true]) fight(wins);
  const [attack, defence] = [CrossWar1Kill.Att, CrossWar1Kill.Def];
  expect(told()).toEqual([
    ...[
      [0, attack, 1],
      [0, attack, 2],
      [0, defence, 1],
      [1, attack, 2],
    ],
    ...[
      [0, defence, 2],
      [0, attack, 1],
      [1, defence, 2],
    ],
  ]);
});

test('after the last round the next war begins, and everybody starts from nothing', () => {
  join();
  const times = () => game.ask('C2S_CWList', { CId: SCUFFLE }).List[0]?.Base;
  const { StartTime = 0, EndTime = 0 } = times() ?? {};
  const sum = () => game.ask('C2S_CW1Query', { CId: SCUFFLE }).HitSum;
  // Scores are planted instead of fought for, and marked with the StartTime of the war they belong
  // to. 300 for cities and 9 for kills give the 309 expected below.
  game.player.features.warScores = { war: StartTime, city: 300, kill: 9, fly: 0 };
  const before = sum();
  // One second past the end of the whole war, not merely of a round.
  vi.setSystemTime((EndTime + 1) * 1000);
  vi.advanceTimersByTime(1000);
  // The sum is back at 0 although nobody cleared the planted scores in the test, and the rounds
  // count from 1 again.
  expect([before, sum(), times()?.Round]).toEqual([309, 0, 1]);
  expect(times()?.EndTime).toBeGreaterThan(now());
  const mails = game.news('S2C_MailEvent').map(({ TitleD }) => TitleD.Title);
  expect(mails, 'the best are paid once').toEqual(['mail.war.best']);
});
