// What armies and scouts write home.
import type { ItemPair } from '#protocol/common';
import type { PVPBattleInfo } from '#protocol/records/battle';
import type { CapturePlayer } from '#protocol/records/city';
import {
  type MailCapture,
  MailCollectType,
  MailFlag,
  type MailText,
  MailType,
  type PVPBase,
  type PVPMailDragonComing,
  type PVPMailReportInfo,
  type PVPMailReportPower,
} from '#protocol/records/mail';
import { MapObjType, MarchType, type WorldMapData } from '#protocol/records/world';
import { worldTables } from '../../../content/world/tables';
import { townTables } from '../../../content/world/towns';
import { troops } from '../city/rows';
import { countBattle } from '../city/standing';
import { deliver, literally } from '../features/mail';
import { heroOf } from '../heroes/rank';
import { now, type Player } from '../players';
import { fateOf, strengthsOf } from './clash';
import type { March, World } from './World';

/** Names of players, or text keys. */
function nameOf({ Type, CId, Name }: WorldMapData): string {
  // Types that share a table differ only in what stands on the map. Treasures keep their text in
  // `Des`, so it's brought into the shape of the others. Rulers' cities have no entry here.
  const named = {
    [MapObjType.Monster]: worldTables.WorldMapMonster,
    [MapObjType.DragonComing]: worldTables.WorldMapMonster,
    [MapObjType.Resource]: worldTables.WorldMapResource,
    [MapObjType.FamousCity]: townTables.FamousCity,
    [MapObjType.EmperorCity]: townTables.FamousCity,
    [MapObjType.EmperorCityTa]: townTables.FamousCity,
    [MapObjType.GangLand]: worldTables.GangBuild,
    [MapObjType.GangPagoda]: worldTables.GangBuild,
    [MapObjType.GangIron]: worldTables.GangBuild,
    [MapObjType.GangBag]: worldTables.GangBuild,
    [MapObjType.Ruins]: worldTables.WorldMapRuins,
    [MapObjType.Treasure]: worldTables.Treasure.map(({ Id, Des }) => ({ Id, Name: Des })),
    [MapObjType.DarkFortress]: worldTables.WorldMapDarkFortress,
  } as Partial<Record<MapObjType, readonly { Id: number; Name: string }[]>>;
  // Falls back to the object's own name if the type has no table or the table no such row. A bar
  // separates the parts of a title, so one within a name becomes a space: "A|B" is told as "A B".
  return named[Type]?.find(({ Id }) => Id === CId)?.Name ?? (Name ?? '').replaceAll('|', ' ');
}

/**
 * A `CId` above 0 marks a name that came from the tables as a text key and goes out as it is.
 * Otherwise it's a ruler's own name, which `literally` marks so that it isn't looked up: "#Tom".
 */
const titleOf = ({ CId = 0, Name }: PVPBase): string => (CId > 0 ? Name : literally(Name));

const baseOf = (object: WorldMapData): PVPBase => {
  const { UId = 0, Head = '', Lv = 0, Gang, Pos, CId, Type } = object;
  return { UId, Name: nameOf(object), Head, Lv, Code: Gang?.Code ?? '', Pos, CId, Type };
};

/**
 * `Pos` is where the army set out from, not where it fights. A wave from the ruins has its level
 * in `ULv`, and that serves as its `CId` too.
 */
const marching = ({ record }: March): PVPBase => {
  const { UId, UName, UHead, ULv, GangCode, Sta, Type } = record;
  const base = { UId, Name: UName, Head: UHead, Lv: ULv, Code: GangCode, Pos: Sta };
  return Type === MarchType.RuinsProbe ? { ...base, CId: ULv, Type: MapObjType.Ruins } : base;
};

/** What becomes of a place, as its defenders read it. */
function titleFor({ record }: March, isTaken: boolean, isCity: boolean): string {
  // A wave has no ruler to name, so its level is told: "ruins.wave.lost|#3" for a wave of level 3
  // that broke through.
  if (record.Type === MarchType.RuinsProbe)
    return `ruins.wave.${isTaken ? 'lost' : 'withstood'}|#${record.ULv}`;
  // Whether it's a city matters only once it is lost: a place that held is "defended" either way.
  const outcome = !isTaken ? 'defended' : isCity ? 'plundered' : 'drivenOff';
  return `world.mail.${outcome}|${literally(record.UName)}`;
}

/** Who fought or was seen: a ruler with his own troops. */
export interface Force {
  base: PVPBase;
  info: PVPBattleInfo;
  /** What strengthens him. */
  player?: Player | null | undefined;
  /** What has been carried off from him. */
  lost?: ItemPair[];
}

/**
 * `own` goes before the army in the record. With neither, the side has no squads and adds 0 to
 * every sum.
 */
const forceOf = (march: March): Force => ({
  base: marching(march),
  info: march.own ?? march.record.Info ?? {},
  player: march.player,
});

/** Allies who stand there. */
export const helping = (marches: readonly March[]): Force[] => marches.map(forceOf);

/** As scouts see him. */
function sideOf({ base: Base, info, player }: Force): PVPMailReportInfo {
  const { Plan = [], Hero = [] } = info;
  // A hero's attributes can be looked up only with his player; without one they stay undefined.
  const heroes = Hero.map((hero) => ({ ...hero, Attr: player ? heroOf(player, hero.Id)?.Attr : undefined }));
  const Arms = Plan.map(({ Arm: { CId, Num = 0, Alive = 0, Hurt = 0, Loss = 0 } }) => ({
    CId,
    Num,
    Alive,
    Hurt,
    Loss,
    Kill: 0,
  }));
  // `Attr` is left out altogether, not set to undefined, when there are no strengths to tell.
  const Attr = strengthsOf(info);
  return { Base, Hero: heroes, Arms, ...(Attr && { Attr }) };
}

/** As he came out of the battle. */
const foughtAs = (force: Force): PVPMailReportInfo => ({
  ...sideOf(force),
  Arms: (force.info.Plan ?? []).map((squad) => ({ CId: squad.Arm.CId, ...fateOf(squad), Loss: 0, Kill: 0 })),
});

type Arms = NonNullable<PVPMailReportInfo['Arms']>;

/**
 * Flattens the squads of several armies without copying them: `shareKills` writes into these very
 * objects, and so into the report.
 */
const armsOf = (side: readonly PVPMailReportInfo[]): Arms => side.flatMap(({ Arms = [] }) => Arms);
const sum = (arms: Arms, worth: (arm: Arms[number]) => number): number =>
  arms.reduce((all, arm) => all + worth(arm), 0);
/**
 * Troops without a row weigh nothing, so they get no share of the kills unless they come last.
 */
const powerOf = (CId: number): number => troops(CId)?.Power ?? 0;

/** Nobody sees who strikes whom: the strong have beaten more. */
function shareKills(side: readonly PVPMailReportInfo[], enemies: readonly PVPMailReportInfo[]): void {
  const arms = armsOf(side);
  const beaten = sum(armsOf(enemies), ({ Hurt, Loss }) => Hurt + Loss);
  const strength = sum(arms, ({ CId, Num }) => powerOf(CId) * Num);
  let left = beaten;
  for (const [i, arm] of arms.entries()) {
    // With 10 beaten and strengths of 300 and 100, the first squad gets 7.5, rounded to 8, and the
    // last the remaining 2. If no squad has any strength, dividing by 1 keeps the shares at 0
    // instead of NaN.
    const share = Math.round((beaten * powerOf(arm.CId) * arm.Num) / (strength || 1));
    // The last squad takes what is left, so the kills add up to exactly what the enemies lost. The
    // minimum keeps rounding from giving out too many: 2 beaten among four equal squads make 1, 1,
    // 0, 0 and never a negative rest.
    arm.Kill = i === arms.length - 1 ? left : Math.min(left, share);
    left -= arm.Kill;
  }
}

/**
 * `Power` is what was lost, not what the army was worth: 7 hurt of power 3 make 21. After
 * `foughtAs` the losses are 0, so here the hurt alone count.
 */
function lossesOf(side: readonly PVPMailReportInfo[]): PVPMailReportPower {
  const arms = armsOf(side);
  return {
    Power: Math.round(sum(arms, ({ CId, Hurt, Loss }) => powerOf(CId) * (Hurt + Loss))),
    Num: sum(arms, ({ Num }) => Num),
    Alive: sum(arms, ({ Alive }) => Alive),
    Loss: sum(arms, ({ Loss }) => Loss),
    Hurt: sum(arms, ({ Hurt }) => Hurt),
    L2H: 0,
    H2A: 0,
  };
}

function sidesOf(attackers: readonly Force[], defenders: readonly Force[]) {
  // Both sides must be complete before kills are shared, since each side's kills are the other's
  // hurt. `shareKills` changes nothing but `Kill`, so its two calls may come in either order.
  const [AttInfo, DefInfo] = [attackers.map(foughtAs), defenders.map(foughtAs)];
  shareKills(AttInfo, DefInfo);
  shareKills(DefInfo, AttInfo);
  return { AttInfo, DefInfo, AttPower: lossesOf(AttInfo), DefPower: lossesOf(DefInfo) };
}

function write(
  world: World,
  player: Player | null | undefined,
  type: MailType,
  title: string,
  text: MailText,
): string {
  // A side that nobody plays gets no mail, and an empty id stands for it.
  return player ? deliver(player, { title, type, flag: MailFlag.Battle, text }, world.push(player)) : '';
}

/** Tells one side how a captivity goes; `other` is who holds him, or whom he holds, `helper` the ally who has freed him. */
export function reportCapture(
  world: World,
  player: Player,
  other: CapturePlayer,
  outcome: MailCapture,
  helper = '',
): void {
  const { UName, UHead, GId, GCode, Pos = { X: 0, Y: 0 } } = other;
  const name = literally(UName);
  const letter = {
    title: `captive.title.${outcome}|${name}`,
    words: helper
      ? `captive.text.saved|${name}|${literally(helper)}`
      : `captive.text.${outcome}|${name}|#${Pos.X}|#${Pos.Y}`,
    type: MailType.Capture,
    flag: MailFlag.Battle,
    outcome,
  };
  deliver(player, { ...letter, text: { Capture: { Pos, UName, UHead, GId, GCode } } }, world.push(player));
}

/**
 * Tells both sides; `forces` have defended the place, the first of them leads. Gives the id of the attacker's mail.
 * `Capture`: whom he may take captive.
 */
export function reportBattle(
  world: World,
  march: March,
  target: WorldMapData,
  forces: readonly Force[],
  Win: boolean,
  Items: ItemPair[] = [],
  Capture?: CapturePlayer,
): string {
  // The leader comes first, then those who marched with him; the report lists them in this order.
  const attackers = [forceOf(march), ...helping(march.company ?? [])];
  // Some hold it with several armies.
  const defenders = new Set(forces.map(({ player }) => player));
  // Merits are told only of battles for a ruler's city, and only if the world provides them.
  const merits = target.Type === MapObjType.Player ? world.meritsFor?.(target, Win) : undefined;
  const Report = { Pos: target.Pos, Time: now(), Win, ...sidesOf(attackers, forces), ...merits };
  // `defended` is what the defenders have lost, `attacked` what the attackers have. Each is one
  // side's beaten and the other's lost: with 12 and 5, attackers count 12 beaten and 5 lost,
  // defenders the reverse. Everyone is credited with his whole side.
  const [defended = 0, attacked = 0] = [Report.DefPower, Report.AttPower].map(
    ({ Hurt, Loss }) => Hurt + Loss,
  );
  for (const player of [march.player, ...(march.company ?? []).map((other) => other.player)])
    if (player)
      countBattle(player, { attacks: true, wins: Win, beaten: defended, lost: attacked }, world.push(player));
  for (const player of defenders)
    if (player)
      countBattle(
        player,
        { attacks: false, wins: !Win, beaten: attacked, lost: defended },
        world.push(player),
      );
  // With no defenders at all, the place itself stands in, so that the title still has a name.
  const [foe = guarding(target, {})] = forces;
  const title = `world.mail.${Win ? 'won' : 'lost'}|${titleOf(foe.base)}`;
  for (const player of defenders) {
    // Only the owner reads that his city was plundered; allies who guarded it read that they were
    // driven off.
    const isAtHome = target.Type === MapObjType.Player && player?.user.UserID === target.UId;
    // Takes the first of a ruler's forces, so what was carried off from him must be noted on that
    // one.
    const lost = forces.find((force) => force.player === player)?.lost ?? [];
    const told = titleFor(march, Win, isAtHome);
    write(world, player, MailType.Battle, told, { Report: { ...Report, Items: lost } });
  }
  // Companions read the same spoils as the leader, but not whom he may take captive: that goes
  // into his mail alone, whose id is returned.
  for (const { player } of march.company ?? [])
    write(world, player, MailType.Battle, title, { Report: { ...Report, Items } });
  return write(world, march.player, MailType.Battle, title, {
    Report: { ...Report, Items, ...(Capture && { Capture }) },
  });
}

/** What an army has done to a beast that many hunt. */
export function reportHunt(
  world: World,
  march: March,
  target: WorldMapData,
  DragonComing: PVPMailDragonComing,
  Items: ItemPair[],
): void {
  // A beast without a status counts as having no health left, and so as slain.
  const Win = (DragonComing.MonsterStatus?.CurHp ?? 0) <= 0;
  // The beast has no squads, so the army's kills stay 0 and only its own hurt show; what it did to
  // the beast is in `DragonComing`.
  const sides = sidesOf([forceOf(march)], [{ base: baseOf(target), info: {} }]);
  const Report = { Pos: target.Pos, Time: now(), Win, ...sides, DragonComing, Items };
  const title = `world.mail.${Win ? 'slain' : 'hurt'}|${nameOf(target)}`;
  write(world, march.player, MailType.Battle, title, { Report });
}

/** Of an alliance's building, its state and who guards it. */
export function reportScouting(
  world: World,
  march: March,
  target: WorldMapData,
  forces: readonly Force[],
): void {
  const base = baseOf(target);
  const { Name, Head, Lv } = base;
  const { Land, Pagoda } = target.Gang ?? {};
  // Only land and tower are passed on from what is known of the alliance. Without either, `Look`
  // has neither `Gang` nor `Type`.
  const Gang = Land || Pagoda ? { Land, Pagoda } : undefined;
  const Look = {
    Sta: 1,
    Name,
    Head,
    Lv,
    Pos: target.Pos,
    DefInfo: forces.map(sideOf),
    ...(Gang && { Type: target.Type, Gang }),
  };
  write(world, march.player, MailType.Look, `world.mail.scouted|${titleOf(base)}`, { Look });
}

/** The place's own guards, as one force. */
export const guarding = (target: WorldMapData, info: PVPBattleInfo, player?: Player): Force => ({
  base: baseOf(target),
  info,
  player,
});

/**
 * Places not listed here are reported as `_0`.
 */
const TABLES: Partial<Record<MapObjType, MailCollectType>> = {
  [MapObjType.GangIron]: MailCollectType._2,
  [MapObjType.Ruins]: MailCollectType._1,
  [MapObjType.DarkFortress]: MailCollectType._3,
};

export function reportGathering(world: World, march: March, target: WorldMapData, Items: ItemPair[]): void {
  const Type = TABLES[target.Type] ?? MailCollectType._0;
  const Collect = { Type, CId: target.CId, Pos: target.Pos, Items };
  write(world, march.player, MailType.Collect, `world.mail.gathered|${nameOf(target)}`, { Collect });
}
