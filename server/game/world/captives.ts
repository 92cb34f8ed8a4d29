// Rulers who have lost their city's defence can be held captive, in a prison and under guard, until their time is up or
// somebody frees them.
import { randomUUID } from 'node:crypto';
import type { Point } from '#protocol/common';
import type { BattleInfo, PVPBattleInfo } from '#protocol/records/battle';
import { BuildType, type CaptureObj, type CapturePlayer } from '#protocol/records/city';
import { TokenType } from '#protocol/records/item';
import { MailCapture } from '#protocol/records/mail';
import { MapObjType, type WorldMapData } from '#protocol/records/world';
import { cityTables } from '../../../content/city/tables';
import settings from '../../../content/settings/limits/city.json' with { type: 'json' };
import type { Push } from '../answers';
import { giveBonus } from '../bonuses';
import { unitsOf } from '../city/board';
import { building } from '../city/rows';
import { kept, now, type Player } from '../players';
import { itemOf } from '../purse';
import { cityAtHome, placeAtHome } from './absence';
import { comeHome, sendOut } from './armies';
import { cityOf } from './land';
import { reportCapture } from './reports';
import type { World } from './World';

/** Gold a minute, for each level of the captive's city hall. */
const TAX = 6;
/** Ten-thousandths of what the captive's houses yield: he goes without them. */
const TAKEN = 3000;
/** Seconds that he can't be captured again. */
const PEACE = 21_600;
/** Seconds after a battle in which its winner may take the beaten one captive. */
const OFFERED = 3600;
const WHOLE = 100;

/** Whom the player may take captive: he has beaten them. */
const offersOf = (player: Player): Record<number, CapturePlayer> => kept(player, 'captures', () => ({}));

export const held = ({ user }: Player): Record<string, CaptureObj> => {
  user.Capture.List ??= {};
  return user.Capture.List;
};

const freePrison = (player: Player): string | undefined =>
  Object.values(unitsOf(player)).find(
    ({ Id, Type, CId }) =>
      Type === MapObjType.Build && building(CId)?.Type === BuildType.Prison && !held(player)[Id],
  )?.Id;

const recordOf = ({ UId = 0, Name, Head, Lv, Power, Gang, Pos, MLv }: WorldMapData): CapturePlayer => ({
  UId,
  UName: Name ?? '',
  UHead: Head ?? '',
  ULv: Lv ?? 1,
  UPower: Power ?? 0,
  Pos,
  GId: Gang?.Id ?? 0,
  GName: Gang?.Name ?? '',
  GCode: Gang?.Code ?? '',
  UMLv: MLv ?? 1,
  Tax: TAX * (MLv ?? 1),
});

const isAtPeace = ({ user }: Player, id: number): boolean =>
  (user.Capture.Arr ?? []).some(({ UId, Time = 0 }) => UId === id && Time > now());

/** Whom the player may take captive after he has won at this city: nobody, in a war between servers. */
export const captiveFrom = (player: Player, city: WorldMapData): CapturePlayer | undefined =>
  player.abroad !== undefined || city.Master || !freePrison(player) || isAtPeace(player, city.UId ?? 0)
    ? undefined
    : { ...recordOf(city), Time: now() + OFFERED };

/** `MailId`: of the report that tells of the battle. */
export function offerCaptive(world: World, player: Player, ruler: CapturePlayer, MailId: string): void {
  offersOf(player)[ruler.UId] = ruler;
  world.push(player)('S2C_CaptureTrigger', { Player: ruler, MailId });
}

/** What a ruler like him is worth, by the level of his city hall. */
const worthOf = ({ UMLv = 1 }: CapturePlayer): number =>
  cityTables.Capture.find(({ Id }) => Id === UMLv)?.Money[0]?.[1] ?? 0;

export function isFair(ruler: CapturePlayer, ransom: number): boolean {
  const [least = 0, most = 0] = settings.Capture.RansomRange;
  const share = (ransom * WHOLE) / worthOf(ruler);
  // What the player sees is rounded down.
  return Number.isInteger(ransom) && share > least - 1 && share <= most;
}

export const moneyOf = (ransom: number): CaptureObj['Money'] => [[itemOf(TokenType.Gold), ransom]];

/** Where a ruler lives whom nobody plays. */
const lordBy = (world: World, id: number): WorldMapData | undefined =>
  world.land.all().find(({ UId, Type }) => UId === id && Type === MapObjType.Player);

const placeOf = (world: World, id: number): Point | undefined => {
  const player = world.citizen(id);
  return player ? placeAtHome(player) : lordBy(world, id)?.Pos;
};

/** His city shows who holds him. */
function mark(world: World, { UId }: CapturePlayer, Master: WorldMapData['Master']): void {
  const captive = world.citizen(UId);
  const city = captive?.user.WorldMap.Obj;
  if (captive && city) {
    Object.assign(city, { Master });
    // At sea it isn't seen from home.
    if (captive.abroad === undefined) world.tell('S2C_WMObjUp', { List: [cityOf(captive)] });
    return;
  }
  const lord = lordBy(world, UId);
  if (lord) world.put({ ...lord, Master });
}

/** Who was an enemy may be one by now. */
function isAlly(world: World, { user }: Player, { UId }: CapturePlayer): boolean {
  const other = world.citizen(UId)?.user;
  return user.GangId > 0 && user.GangId === (other ? other.GangId : lordBy(world, UId)?.Gang?.Id);
}

/** Somebody else may have been faster. */
const canBeTaken = (world: World, player: Player, ruler: CapturePlayer): boolean =>
  (ruler.Time ?? 0) > now() &&
  !isAlly(world, player, ruler) &&
  !world.citizen(ruler.UId)?.user.Capture.Master &&
  !jailOf(world, ruler.UId);

/** Who is held has less of his houses. */
export const countCaptivity = (player: Player, push?: Push): void =>
  giveBonus(player, 'captivity', player.user.Capture.Master ? { Gold: -TAKEN } : {}, push);

/** Tells both sides how things stand. */
export function tellCaptivity(world: World, player: Player, prison: string): void {
  const captive = held(player)[prison];
  if (!captive) return;
  world.push(player)('S2C_CaptureUp', { BId: prison, Obj: captive });
  const other = world.citizen(captive.Obj.UId);
  if (!other) return;
  const { Id, Info, Money, Time } = captive;
  other.user.Capture.Master = { Id, Info, Money, Time, Obj: recordOf(cityAtHome(player)) };
  world.push(other)('S2C_CaptureMaster', { Master: other.user.Capture.Master });
  countCaptivity(other, world.push(other));
}

export function takeCaptive(world: World, player: Player, id: number, ransom: number, guards: BattleInfo) {
  const ruler = offersOf(player)[id];
  const prison = freePrison(player);
  if (!ruler || !prison || !isFair(ruler, ransom) || player.user.Capture.Master?.Obj.UId === id) return false;
  delete offersOf(player)[id];
  if (!canBeTaken(world, player, ruler)) return false;
  // His city may have moved since the battle.
  const Pos = placeOf(world, id) ?? ruler.Pos;
  const { UserID, Name, GangId } = player.user;
  held(player)[prison] = {
    Id: randomUUID(),
    Obj: { ...ruler, ...(Pos && { Pos }) },
    Info: sendOut(player, guards, world.push(player)),
    Money: moneyOf(ransom),
    Time: now() + settings.Capture.Time,
    Tax: ruler.Tax,
    TaxTime: now(),
    HitTime: now(),
  };
  mark(world, ruler, { UId: UserID, UName: Name, GId: GangId });
  tellCaptivity(world, player, prison);
  reportCapture(world, player, ruler, MailCapture.Win);
  const other = world.citizen(id);
  if (other) reportCapture(world, other, recordOf(cityAtHome(player)), MailCapture.Hit);
  return true;
}

/** On the captive's side. */
function release(world: World, player: Player): void {
  const push = world.push(player);
  delete player.user.Capture.Master;
  push('S2C_CaptureMaster', {});
  countCaptivity(player, push);
}

/** `helper`: the ally who has beaten the guards. */
export function setFree(world: World, player: Player, prison: string, helper = ''): void {
  const captive = held(player)[prison];
  if (!captive) return;
  delete held(player)[prison];
  const push = world.push(player);
  if (captive.Info) comeHome(player, captive.Info, push);
  const { user } = player;
  user.Capture.Arr = [...(user.Capture.Arr ?? []), { ...captive.Obj, Time: now() + PEACE }];
  push('S2C_CaptureDel', { BId: prison, Id: captive.Id });
  push('S2C_CaptureArr', { Arr: user.Capture.Arr });
  mark(world, captive.Obj, undefined);
  reportCapture(world, player, captive.Obj, MailCapture.Loss);
  const other = world.citizen(captive.Obj.UId);
  if (!other) return;
  release(world, other);
  reportCapture(world, other, recordOf(cityAtHome(player)), MailCapture.TLoss, helper);
}

/** Who holds a ruler, and where. */
export function jailOf(world: World, id: number) {
  for (const captor of world.citizens)
    for (const [prison, captive] of Object.entries(held(captor)))
      if (captive.Obj.UId === id) return { captor, prison, guards: captive.Info ?? ({} as PVPBattleInfo) };
  return null;
}

/** His city has moved: his captor finds him there. */
export function followCaptive(world: World, id: number, Pos: Point): void {
  const jail = jailOf(world, id);
  const captive = jail && held(jail.captor)[jail.prison];
  if (!captive) return;
  captive.Obj.Pos = { ...Pos };
  tellCaptivity(world, jail.captor, jail.prison);
}

/** From the captive's side. Of a captor who doesn't play only the captive's record tells. */
export function goFree(world: World, player: Player): void {
  const { user } = player;
  const jail = jailOf(world, user.UserID);
  const captor = user.Capture.Master?.Obj;
  if (jail) setFree(world, jail.captor, jail.prison);
  else if (captor) {
    release(world, player);
    mark(world, recordOf(cityAtHome(player)), undefined);
    reportCapture(world, player, captor, MailCapture.TLoss);
  }
}

/** Everybody whose time is up goes home, and who has become an ally of his captor. */
export function endCaptivities(world: World): void {
  for (const player of world.citizens) {
    for (const [prison, { Time, Obj }] of Object.entries(held(player)))
      if (Time <= now() || isAlly(world, player, Obj)) setFree(world, player, prison);
    if ((player.user.Capture.Master?.Time ?? Number.POSITIVE_INFINITY) <= now()) goFree(world, player);
  }
}
