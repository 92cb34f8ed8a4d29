// The war between servers: its rounds, who fights in it, and what they have won. Who joins leaves his city at home and
// gets one on the sea; his troops, goods and heroes go with him.
import type { Point, Time } from '#protocol/common';
import type { RankData } from '#protocol/records/player';
import type { CrossWarData } from '#protocol/records/war';
import { MapObjType, type MarchData, type WorldMapData } from '#protocol/records/world';
import { CrossWar1Kill } from '#protocol/supplement/numbers';
import { FunOpenType } from '#types/features';
import settings from '../../../../content/settings/limits/city.json' with { type: 'json' };
import { AWARDS, pointsFor, SCUFFLE, warTables } from '../../../../content/war/tables';
import { WORLDS } from '../../../worlds';
import type { Services } from '../../features/index';
import { reward } from '../../features/mail';
import { kept, now, type Player } from '../../players';
import { pairsOf } from '../../purse';
import { homeOf } from '../absence';
import { allianceOf, gangOf } from '../alliances/allianceBook';
import { changeCity } from '../changeCity';
import { cityOf } from '../land';
import { dismissAll, finish } from '../marches';
import { moveCity } from '../relocation';
import { settle } from '../settling';
import { homeWorldOf, type March, type World, worldBy } from '../World';
import { freeIsles, WAR } from './sea';

const HOUR = 3600;
const DAY = 24 * HOUR;
/** Seconds of a round, and how long the first one has run when somebody hears of the war. */
const ROUND = 2 * HOUR;
const BEGUN = 300;
const ROUNDS = 6;
/** Everybody at sea reads that a battle is near. */
const NEXT_ROUND = 1;

/** Who is beaten has a share of the points for troops. */
const DEFEAT = 0.1;

const DEFENCE = settings.Defense.MaxDefense;
/** What a defeat costs a city of it: after two it's lost. */
const BLOW = DEFENCE / 2;
/** Seconds until another ruler is back on his island. */
const EXILE = 600;

interface Points {
  city: number;
  kill: number;
  fly: number;
}

interface Scores extends Points {
  /** When the war began in which they were won. */
  war: Time;
  byRound: Record<number, Points>;
}

const NONE: Points = { city: 0, kill: 0, fly: 0 };

const sumOf = ({ city, kill, fly }: Points): number => city + kill + fly;

const meritsOf = ({ kill, city, fly }: Points) => ({ HitKill: kill, HitCity: city, HitFly: fly });
const hits = (own: Points) => ({ CId: SCUFFLE, HitSum: sumOf(own), ...meritsOf(own) });

function add(own: Points, { city, kill, fly }: Points): void {
  own.city += city;
  own.kill += kill;
  own.fly += fly;
}

/** Nobody is called to sea who hasn't seen the world yet. */
export const isCalled = ({ abroad, user }: Player): boolean =>
  abroad === WAR || user.OpenFlag[FunOpenType.TYPE_1006] === 1;

/** The next defeat drives its ruler off. */
const isLastDefence = ({ Def = DEFENCE }: WorldMapData): boolean => Def <= BLOW;

function pointsOfAttack(target: WorldMapData, wins: boolean): Points {
  const level = target.MLv ?? 1;
  return {
    kill: pointsFor('troops', level) * (wins ? 1 : DEFEAT),
    city: wins ? pointsFor('city', level) : 0,
    fly: wins && isLastDefence(target) ? pointsFor('ruler', level) : 0,
  };
}

export class War {
  private readonly state: { begins: Time; round: number };
  /** By side and ruler: attacks that he has won, and defences, one after the other. */
  private readonly streaks = {
    [CrossWar1Kill.Att]: new Map<number, number>(),
    [CrossWar1Kill.Def]: new Map<number, number>(),
  };

  /** The chart as it was last told. */
  private drawn = '';

  constructor(private readonly services: Services) {
    this.sea.onBattle = (march, target, wins) => this.fought(march, target, wins);
    this.sea.meritsFor = (target, wins) => ({
      CWCId: SCUFFLE,
      CWAtt: meritsOf(pointsOfAttack(target, wins)),
      CWDef: meritsOf(NONE),
    });
    this.state = kept(this.sea, 'war', () => ({ begins: now() - BEGUN, round: 1 }));
  }

  get sea(): World {
    return worldBy(this.services, WAR);
  }

  get record(): CrossWarData {
    const { begins, round: Round } = this.state;
    const at = (round: number): number => begins + (round - 1) * ROUND;
    const rounds = Array.from({ length: ROUNDS }, (_, i) => i + 1);
    return {
      Base: {
        CId: SCUFFLE,
        Type: 1,
        Round,
        StartTime: begins,
        EndTime: at(ROUNDS + 1),
        FrontTime: begins - DAY,
        AfterTime: at(ROUNDS + 1) + DAY,
      },
      Round: Object.fromEntries(
        rounds.map((round) => [round, { StartTime: at(round), EndTime: at(round + 1) }]),
      ),
      SvrArr: WORLDS.map(({ Id }) => Id),
    };
  }

  get chart() {
    return { CId: SCUFFLE, List: this.places() };
  }

  /** When somebody has come, gone or moved. */
  private tellChart(): void {
    const drawn = JSON.stringify(this.places());
    if (drawn === this.drawn) return;
    this.drawn = drawn;
    this.sea.tell('S2C_CW1Map', this.chart);
  }

  /** A round is over: the best are shown, and everybody goes home. After the last one the next war begins. */
  advance(): void {
    this.tellChart();
    const { state, sea } = this;
    const round = 1 + Math.floor((now() - state.begins) / ROUND);
    // A clock that is set back ends no round.
    if (round <= state.round) return;
    sea.tell('S2C_CW1Finish', { CId: SCUFFLE, List: this.ranks(state.round).slice(0, 3) });
    this.payRanks(AWARDS.round, state.round);
    if (round > ROUNDS) this.payRanks(AWARDS.war, 0);
    Object.assign(state, round > ROUNDS ? { begins: now(), round: 1 } : { round });
    for (const side of Object.values(this.streaks)) side.clear();
    for (const player of this.services.players.all())
      if (isCalled(player)) this.services.pushTo(player)('S2C_CWUpdate', { List: [this.record] });
    sea.tell('S2C_CW1Event', { Type: NEXT_ROUND });
    for (const player of sea.players) this.tellRound(player);
  }

  private scoresOf(player: Player): Scores {
    const { begins: war } = this.state;
    const none = { war, ...NONE, byRound: {} };
    const scores = kept(player, 'warScores', (): Scores => none);
    if (scores.war !== war) Object.assign(scores, none);
    // Those of long ago know no rounds.
    scores.byRound ??= {};
    return scores;
  }

  // ---- coming and going ------------------------------------------------------------------------------------------

  /** Not while armies are out, and only while there's room. */
  join(player: Player): boolean {
    const { user } = player;
    const armies = Object.keys(user.WorldMap.Marches ?? {}).length;
    const place = this.freeIsle();
    if (player.abroad !== undefined || armies > 0 || !place || !user.WorldMap.Obj) return false;
    const home = homeWorldOf(this.services, player);
    homeOf(player);
    dismissAll(home, cityOf(player));
    home.tell('S2C_WMObjDel', { Ids: [cityOf(player).Id] });
    const Obj = { ...user.WorldMap.Obj, Pos: { ...place }, Time: 0, Fire: 0, Def: DEFENCE };
    user.WorldMap = { Obj, Marches: {} };
    Object.assign(user, { CoverTime: 0, CoverCD: 0, CoverKeep: 0 });
    user.CrossWarUser = { CId: SCUFFLE };
    player.abroad = WAR;
    if (user.GangId > 0) Obj.Gang = cityOf(player).Gang;
    this.sea.tell('S2C_WMObjUp', { List: [cityOf(player)] });
    return true;
  }

  /** A city may have moved beside one, and cover a part of it. */
  private freeIsle(): Point | undefined {
    return freeIsles.find((Pos) => this.sea.hasRoom({ Type: MapObjType.Player, CId: 0, Pos }));
  }

  places() {
    const cities = [...this.sea.land.all(), ...this.sea.players.map(cityOf)];
    return cities.map(({ UId = 0, Pos }) => ({ UId, Pos }));
  }

  // ---- what is won -----------------------------------------------------------------------------------------------

  private fought({ record, player }: March, target: WorldMapData, wins: boolean): void {
    if (!player || target.Type !== MapObjType.Player) return;
    this.tellStreaks(record, target, wins);
    const won = pointsOfAttack(target, wins);
    const isDrivenOff = wins && this.weaken(target, record.UName);
    const own = this.scoresOf(player);
    const { round } = this.state;
    own.byRound[round] ??= { ...NONE };
    for (const scores of [own, own.byRound[round]]) add(scores, won);
    if (isDrivenOff) this.sea.push(player)('S2C_CW1HitFly', this.roundOf(player));
    this.tellRound(player);
  }

  private tellRound(player: Player): void {
    this.sea.push(player)('S2C_CW1Update', this.roundOf(player));
  }

  /** The winner's goes on, and the loser's on the other side ends. */
  private tellStreaks(record: MarchData, target: WorldMapData, wins: boolean): void {
    const both = {
      AttU: record.UId,
      AttN: record.UName,
      AttP: record.UPos ?? record.Sta,
      DefU: target.UId ?? 0,
      DefN: target.Name ?? '',
      DefP: target.Pos,
    };
    const ids = { [CrossWar1Kill.Att]: both.AttU, [CrossWar1Kill.Def]: both.DefU };
    const [winner, loser] = wins
      ? ([CrossWar1Kill.Att, CrossWar1Kill.Def] as const)
      : ([CrossWar1Kill.Def, CrossWar1Kill.Att] as const);
    const streak = (this.streaks[winner].get(ids[winner]) ?? 0) + 1;
    this.streaks[winner].set(ids[winner], streak);
    this.sea.tell('S2C_CW1Kill', { ...both, Flag: 0, Type: winner, Num: streak });
    const ended = this.streaks[loser].get(ids[loser]) ?? 0;
    this.streaks[loser].delete(ids[loser]);
    if (ended > 1) this.sea.tell('S2C_CW1Kill', { ...both, Flag: 1, Type: loser, Num: ended });
  }

  /** Whether the city was its ruler's last defence here: then he's driven off, to another island. */
  private weaken(target: WorldMapData, UName: string): boolean {
    const { sea } = this;
    const { Pos, Def = DEFENCE } = target;
    const isLost = isLastDefence(target);
    const city = sea.at(Pos);
    const owner = city && sea.ownerOf(city);
    const place = owner && isLost ? this.freeIsle() : undefined;
    if (city && isLost && !owner) sea.remove({ ...city, Def: DEFENCE }, EXILE);
    else if (city) changeCity(sea, city, { Def: isLost ? DEFENCE : Def - BLOW });
    if (owner && place) {
      moveCity(sea, owner, place, sea.push(owner));
      sea.push(owner)('S2C_HitFly', { Pos: place, UName });
    }
    return isLost;
  }

  /** In the whole war. */
  totalOf(player: Player) {
    return hits(this.scoresOf(player));
  }

  roundOf(player: Player) {
    return hits(this.scoresOf(player).byRound[this.state.round] ?? NONE);
  }

  /** Who has won points keeps his rank at home, too. */
  private get fighters(): Player[] {
    return this.services.players
      .all()
      .filter((player) => player.abroad === WAR || sumOf(this.scoresOf(player)) > 0);
  }

  /** Round 0 is the whole war. Other rulers have what their city is worth. */
  ranks(round = 0): RankData[] {
    const lords = this.sea.land.all().map(
      ({ UId = 0, Name = '', Head = '', Lv = 1, MLv = 1, SvrId = 1 }): RankData => ({
        U: UId,
        H: Head,
        N: Name,
        L: Lv,
        S: SvrId,
        I: 0,
        V: pointsFor('city', MLv),
      }),
    );
    const players = this.fighters.map(
      (player): RankData => ({
        U: player.user.UserID,
        H: player.user.Head,
        N: player.user.Name,
        L: player.user.IdentityLv,
        S: player.world,
        I: player.user.Vip,
        V: this.pointsOf(player, round),
      }),
    );
    return [...players, ...lords].sort((a, b) => b.V - a.V);
  }

  private pointsOf(player: Player, round: number): number {
    const own = this.scoresOf(player);
    return sumOf(round > 0 ? (own.byRound[round] ?? NONE) : own);
  }

  /** The best of a round, or of the whole war, are paid. */
  private payRanks(type: number, round: number): void {
    for (const [i, { U }] of this.ranks(round).entries()) {
      const player = this.fighters.find(({ user }) => user.UserID === U);
      const award = warTables.CrossWarRankAward.find(
        ({ Type, MinNum, MaxNum }) => Type === type && MinNum <= i + 1 && i + 1 <= MaxNum,
      );
      if (!player || !award || this.pointsOf(player, round) === 0) continue;
      const items = pairsOf(award.Award);
      reward(player, type === AWARDS.war ? 'mail.war.best' : 'mail.war.round', items, this.sea.push(player));
    }
  }

  rankOf({ user }: Player): number {
    return 1 + this.ranks().findIndex(({ U }) => U === user.UserID);
  }
}

/** Home again, with every soldier: into his old place, or a new one if somebody has taken it. */
export function leaveWar(services: Services, player: Player): boolean {
  const { user } = player;
  if (player.abroad === undefined) return false;
  const sea = worldBy(services, player.abroad);
  for (const Id of Object.keys(user.WorldMap.Marches ?? {})) {
    const march = sea.marches.get(Id);
    if (march) finish(sea, march);
  }
  sea.tell('S2C_WMObjDel', { Ids: [cityOf(player).Id] });
  Object.assign(user, homeOf(player));
  delete player.features.home;
  delete player.abroad;
  user.CrossWarUser = { CId: 0 };
  returnTo(homeWorldOf(services, player), player);
  return true;
}

function returnTo(world: World, player: Player): void {
  const { WorldMap, Capture, GangId } = player.user;
  // Meanwhile he may have been taken captive or set free, or belong to others.
  const { UId, UName, GId } = Capture.Master?.Obj ?? {};
  if (WorldMap.Obj && UId) WorldMap.Obj.Master = { UId, UName, GId };
  else delete WorldMap.Obj?.Master;
  const alliance = allianceOf(world, GangId);
  if (WorldMap.Obj && alliance) WorldMap.Obj.Gang = gangOf(alliance);
  else delete WorldMap.Obj?.Gang;
  settle(world, player);
  world.tell('S2C_WMObjUp', { List: [cityOf(player)] });
}
