// What armies and scouts write home.
import type { ItemPair } from '#protocol/common';
import type { PVPBattleInfo } from '#protocol/records/battle';
import type { CapturePlayer } from '#protocol/records/city';
import {
  MailCollectType,
  MailFlag,
  type MailText,
  MailType,
  type PVPBase,
  type PVPMailDragonComing,
  type PVPMailReportInfo,
} from '#protocol/records/mail';
import { MapObjType, type WorldMapData } from '#protocol/records/world';
import { worldTables } from '../../../content/world/tables';
import { townTables } from '../../../content/world/towns';
import { deliver } from '../features/mail';
import { now, type Player } from '../players';
import type { March, World } from './World';

/** Names of players, or text keys. */
function nameOf({ Type, CId, Name }: WorldMapData): string {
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
  return named[Type]?.find(({ Id }) => Id === CId)?.Name ?? (Name ?? '').replaceAll('|', ' ');
}

const baseOf = (object: WorldMapData): PVPBase => {
  const { UId = 0, Head = '', Lv = 0, Gang, Pos, CId, Type } = object;
  return { UId, Name: nameOf(object), Head, Lv, Code: Gang?.Code ?? '', Pos, CId, Type };
};

const marching = ({ record }: March): PVPBase => {
  const { UId, UName, UHead, ULv, GangCode, Sta } = record;
  return { UId, Name: UName, Head: UHead, Lv: ULv, Code: GangCode, Pos: Sta };
};

const sideOf = (Base: PVPBase, { Plan = [], Hero = [] }: PVPBattleInfo): PVPMailReportInfo => ({
  Base,
  Hero,
  Arms: Plan.map(({ Arm: { CId, Num = 0, Alive = 0, Hurt = 0, Loss = 0 } }) => ({
    ...{ CId, Num, Alive, Hurt, Loss },
    Kill: 0,
  })),
});

function write(
  world: World,
  player: Player | null | undefined,
  type: MailType,
  title: string,
  text: MailText,
): string {
  return player ? deliver(player, { title, type, flag: MailFlag.Battle, text }, world.push(player)) : '';
}

/** Gives the id of the attacker's mail. `Capture`: whom he may take captive. */
export function reportBattle(
  world: World,
  march: March,
  target: WorldMapData,
  guards: PVPBattleInfo,
  Win: boolean,
  Items: ItemPair[],
  defenders: readonly (Player | null | undefined)[] = [],
  Capture?: CapturePlayer,
): string {
  const Report = {
    ...{ Pos: target.Pos, Time: now(), Win },
    AttInfo: [sideOf(marching(march), march.record.Info ?? {})],
    DefInfo: [sideOf(baseOf(target), guards)],
  };
  const title = `world.mail.${Win ? 'won' : 'lost'}|${nameOf(target)}`;
  const told = `world.mail.${Win ? 'plundered' : 'defended'}|${march.record.UName.replaceAll('|', ' ')}`;
  for (const player of defenders) write(world, player, MailType.Battle, told, { Report });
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
  const Win = (DragonComing.MonsterStatus?.CurHp ?? 0) <= 0;
  const AttInfo = [sideOf(marching(march), march.record.Info ?? {})];
  const DefInfo = [sideOf(baseOf(target), {})];
  const Report = { Pos: target.Pos, Time: now(), Win, AttInfo, DefInfo, DragonComing, Items };
  const title = `world.mail.${Win ? 'slain' : 'hurt'}|${nameOf(target)}`;
  write(world, march.player, MailType.Battle, title, { Report });
}

export function reportScouting(
  world: World,
  march: March,
  target: WorldMapData,
  guards: PVPBattleInfo,
): void {
  const { Name, Head, Lv } = baseOf(target);
  const Look = { Sta: 1, Name, Head, Lv, Pos: target.Pos, DefInfo: [sideOf(baseOf(target), guards)] };
  write(world, march.player, MailType.Look, `world.mail.scouted|${Name}`, { Look });
}

const TABLES: Partial<Record<MapObjType, MailCollectType>> = {
  [MapObjType.Ruins]: MailCollectType._1,
  [MapObjType.DarkFortress]: MailCollectType._3,
};

export function reportGathering(world: World, march: March, target: WorldMapData, Items: ItemPair[]): void {
  const Type = TABLES[target.Type] ?? MailCollectType._0;
  const Collect = { Type, CId: target.CId, Pos: target.Pos, Items };
  write(world, march.player, MailType.Collect, `world.mail.gathered|${nameOf(target)}`, { Collect });
}
