// What mails tell of marches is what the world has seen.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ArmType } from '#protocol/records/battle';
import type { MailDB, PVPMailReportInfo } from '#protocol/records/mail';
import { MapObjType, type MarchData, type WorldMapData } from '#protocol/records/world';
import { sampleUser } from '#protocol/samples/user';
import { troopRow } from '../../../content/city/troops';
import * as allianceLand from '../features/alliance/land';
import * as mail from '../features/mail';
import * as marches from '../features/world/marches';
import * as world from '../features/world/world';
import { now, type Player } from '../players';
import { owned } from '../purse';
import { giveTroops, playWith } from '../testing';
import { infoOf } from './alliances/alliances';
import { worldOf } from './World';

const INFANTRY = troopRow(ArmType.Infantry, 8);
/**
 * Three times Tom's 30, so that the attack on his city is won.
 */
const SOLDIERS = 90;
const DAY = 86_400;
const GOLD = 400_001;
const army = (Num: number) => ({ Plan: [{ CId: INFANTRY, Num, Hp: 0 }], GodId: 0 });

let game: ReturnType<typeof playWith>;
let tom: Player;

/** Other rulers' armies might be first at a field. */
vi.mock('./roaming', () => ({ roam: () => {} }));

beforeEach(() => {
  vi.useFakeTimers();
  game = playWith([world, marches, mail, allianceLand], { UserID: 100_001, Name: 'Mira' });
  tom = {
    world: 1,
    user: sampleUser({ UserID: 100_002, Name: 'Tom' }, now()),
    features: {},
    lastSeen: now(),
  };
  world.begin(tom);
  game.others.push(tom);
  // Tom's city lies 10 tiles from the player's on the same row, and both get a fixed number of
  // soldiers, so that the sums below can be exact.
  for (const [player, soldiers, X] of [
    [game.player, SOLDIERS, 110],
    [tom, 30, 120],
  ] as const) {
    const { WorldMap, Attr } = player.user;
    Attr.MarchQueue = 2;
    if (WorldMap.Obj) WorldMap.Obj.Pos = { X, Y: 240 };
    giveTroops(player, INFANTRY, soldiers);
  }
});
afterEach(() => void vi.useRealTimers());

const marchOf = ({ user }: Player): MarchData | undefined => Object.values(user.WorldMap.Marches ?? {})[0];
/**
 * Goes one second beyond the end of the first march, be it the way out or the way home; without a
 * march the clock moves by a single second.
 */
const arrive = (player: Player): void =>
  void vi.advanceTimersByTime(((marchOf(player)?.ETime ?? now()) - now() + 1) * 1000);
const nearest = (Type: MapObjType, SType = 0): WorldMapData['Pos'] =>
  game.ask('C2S_WMSearch', { Type, SType, CId: -1 }).Pos;
/**
 * Asks for the map as a client would, so `Castle` is read as players see it. Undefined if nothing
 * in the answer stands exactly there.
 */
const at = (Pos: WorldMapData['Pos']): WorldMapData | undefined =>
  game.ask('C2S_WMList', { Pos }).List.find((one) => one.Pos.X === Pos.X && one.Pos.Y === Pos.Y);

/** Those that have come since, the oldest first; anybody may read what is shared. */
function mails(): MailDB[] {
  return game.news('S2C_MailEvent').flatMap(({ Id }) => game.ask('C2S_MailDetail', { Id }).Mail ?? []);
}
/**
 * Sums over all squads, in the order of number, alive, hurt, killed.
 */
const troopsOf = ({ Arms = [] }: PVPMailReportInfo) => {
  const sum = (field: 'Num' | 'Alive' | 'Hurt' | 'Kill') => Arms.reduce((all, arm) => all + arm[field], 0);
  return [sum('Num'), sum('Alive'), sum('Hurt'), sum('Kill')];
};
const left = (march?: MarchData): number =>
  (march?.Info?.Plan ?? []).reduce((sum, { Arm }) => sum + (Arm.Alive ?? 0), 0);

test('scouts tell who is at home', () => {
  const Pos = tom.user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };
  expect(game.ask('C2S_WMLook', { Pos }).Ret).toBe(1);
  // Remembered before arrival, because the same record then serves the way home, which has to take
  // as long.
  const there = marchOf(game.player)?.Sec;
  arrive(game.player);
  // The empty default makes a missing mail fail at the expectation below rather than here.
  const [{ Look } = {} as MailDB] = mails();
  expect(marchOf(game.player)?.Sec, 'the way home').toBe(there);
  expect(Look).toMatchObject({ Sta: 1, Name: 'Tom', Pos });
  const [{ TitleD } = { TitleD: null }] = game.news('S2C_MailEvent');
  expect(TitleD?.Title, 'a name is no text that could be looked up').toBe('world.mail.scouted|#Tom');
  // Nobody has fought, so all 30 are alive, and `sideOf` sets the kills to 0.
  expect(Look?.DefInfo?.map(troopsOf)).toEqual([[30, 30, 0, 0]]);
});

test('scouts see nothing of a city in the mist', () => {
  const MIST = 6;
  const Pos = tom.user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };
  game.ask('C2S_WMLook', { Pos });
  // The mist is raised when the scout is already on his way: what counts is the moment he arrives.
  // The only news then is that he's back.
  tom.user.Buff.List = { [MIST]: { CId: MIST, Time: now() + DAY, Idx: 0 } };
  arrive(game.player);
  expect(game.news('S2C_MailEvent').map(({ TitleD }) => TitleD.Title)).toEqual(['world.back']);
});

test('scouts tell how whole an alliance’s building is', () => {
  const tower = worldOf(game.services, game.player)
    .land.all()
    .find(({ Type }) => Type === MapObjType.GangPagoda) as WorldMapData;
  expect(game.ask('C2S_WMLook', { Pos: tower.Pos }).Ret).toBe(1);
  arrive(game.player);
  const [{ Look } = {} as MailDB] = mails();
  expect(Look).toMatchObject({ Type: MapObjType.GangPagoda, Pos: tower.Pos });
  // The mail has to carry the same state of the building that `infoOf` works out from the object
  // on the land.
  expect(Look?.Gang?.Pagoda).toMatchObject({ CId: tower.CId, BuildInfo: infoOf(tower) });
});

test('who was plundered reads what the winner carries home', () => {
  const Pos = tom.user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };
  const before = owned(tom, GOLD);
  game.ask('C2S_WMAttack', { Pos, Info: army(SOLDIERS) });
  arrive(game.player);
  // `reportBattle` writes to the defenders before the attacker, so Tom's mail is the first of the
  // two.
  const [lost, won] = mails().map(({ Report }) => Report?.Items ?? []);
  expect(lost).toContainEqual([GOLD, before - owned(tom, GOLD)]);
  // Without this, a plunder of nothing would pass too, as [GOLD, 0] on both sides.
  expect(before).toBeGreaterThan(owned(tom, GOLD));
  expect(won).toEqual(lost);
});

test('what was gathered is what the field lacks, and what comes home', () => {
  const WOOD = 450_001;
  const before = owned(game.player, WOOD);
  const Pos = nearest(MapObjType.Resource, 2);
  // `Castle` holds what is left in the field; the difference after gathering must equal the amount
  // in the mail.
  const full = at(Pos)?.Castle ?? 0;
  game.ask('C2S_WMAttack', { Pos, Info: army(9) });
  arrive(game.player);
  // Five minutes of gathering, cut short by the recall. The mail is written then, before the army
  // is home.
  vi.advanceTimersByTime(300_000);
  game.ask('C2S_WMRecall', { Id: marchOf(game.player)?.Id ?? '', CId: 0 });
  const [{ Collect } = {} as MailDB] = mails();
  const [[item = 0, amount = 0] = []] = Collect?.Items ?? [];
  expect([item, Collect?.Pos]).toEqual([WOOD, Pos]);
  expect(amount).toBeGreaterThan(0);
  expect(full - (at(Pos)?.Castle ?? 0)).toBe(amount);
  // The wood reaches the purse only with the army, so the clock has to run through the way home
  // before it's counted.
  arrive(game.player);
  expect(owned(game.player, WOOD) - before).toBe(amount);
});

test('who is driven from a fortress hears of it, without the wounds of earlier battles', () => {
  const Pos = nearest(MapObjType.DarkFortress);
  const row = troopRow(ArmType.Infantry, 7);
  // Replaces the soldiers given before each test: these battles need more of them, and of another
  // row.
  for (const [{ user }, Num] of [
    [tom, 150],
    [game.player, 400],
  ] as const)
    user.MainCity.Square = { [row]: { CId: row, Num, Standby: Num, SetOut: 0, Hurt: 0 } } as never;
  const all = (Num: number) => ({ Plan: [{ CId: row, Num, Hp: 0 }], GodId: 0 });
  game.askAs(tom, 'C2S_WMDarkFortress', { Pos, Info: all(150) });
  arrive(tom);
  // Tom's survivors of the fight with the guards. They are the number with which he enters the
  // next battle.
  const held = left(marchOf(tom));
  expect(held, 'its guards were strong').toBeLessThan(150);

  game.ask('C2S_WMDarkFortress', { Pos, Info: all(400) });
  arrive(game.player);
  // The first mail is Tom's own, about taking the fortress, and is skipped. Then come the loser's
  // and the winner's, in the order in which `reportBattle` writes them.
  const [, lost, won] = mails();
  const [mine, his] = [left(marchOf(game.player)), left(marchOf(tom))];
  for (const mail of [lost, won]) {
    const { AttInfo = [], DefInfo = [], Win } = mail?.Report ?? {};
    // `Win` is the attacker's in both mails, so the loser reads true as well. The defender named
    // is Tom, not the fortress he holds.
    expect([Win, DefInfo[0]?.Base.Name]).toEqual([true, 'Tom']);
    expect(AttInfo.map(troopsOf)).toEqual([[400, mine, 400 - mine, held - his]]);
    // Tom's number is `held`, not the 150 he set out with: those wounded by the guards don't count
    // again. With one squad on each side, its kills are all that the other side has lost.
    expect(DefInfo.map(troopsOf)).toEqual([[held, his, held - his, 400 - mine]]);
  }
});
