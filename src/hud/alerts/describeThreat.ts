// What a march towards the player says of itself: whose it is, where it goes, when it arrives.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { PLACE, TAGGED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { csvMgr } from '#core/tables/csvMgr';
import { FunOpen } from '#data/progress/FunOpen';
import { ownCity } from '#map/data/ownCity';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import { MapMgr } from '#map/messages/MapMgr';
import { MarchType } from '#protocol/index';
import { FunOpenType } from '#types/features';

/**
 * Works out what the warning windows say of a march: its kind, sender, target and time left.
 * Nothing is stored here; each call reads the march and the player's data afresh, so the caller
 * has to ask again after a change. threatOf sorts the marches, and showWay builds on it for the
 * wording of the time. goTo is the one with wider effect, as it moves the map and closes the
 * windows.
 */
const LEVEL = 20828;
const RUINS_ARMY = 20889;
const WAVE = 20890;
const TO_MY_CITY = 20830;
const TO_MY_ARMY = 20831;
const TO_ALLY = 21154;
const GATHERING = 20810;

/** Pages of what shows a march. */
export const enum Threat {
  Attack = 0,
  Help = 1,
  Rally = 2,
  Scout = 3,
  /**
   * FSAttackInfoPanel treats what comes after Scout as an attack, so the place of a new value in
   * this order matters.
   */
  OwnProbe = 4,
  Probe = 5,
}

export type Tile = readonly [x: number, y: number];

/**
 * The first match wins, so the order counts: a helping march of type Muster is Help, not Rally. A
 * Muster that neither waits nor stands still falls through to Attack.
 */
export function threatOf(march: WorldMarchData): Threat {
  if (march.type === MarchType.Look) return Threat.Scout;
  if (march.IsHelpType) return Threat.Help;
  if (march.type === MarchType.Muster && (march.IsMusterWait || march.IsStopModel)) return Threat.Rally;
  if (march.type === MarchType.RuinsProbe) return march.IsOwn ? Threat.OwnProbe : Threat.Probe;
  return Threat.Attack;
}

/** Armies of the ruins have no player: their level is their wave. */
export function senderOf(march: WorldMarchData): { name: string; level: string; head: string } {
  // Decided first, so that the user's name, alliance and head aren't read for such an army.
  if (march.type === MarchType.RuinsProbe)
    return { name: LMgr.TN(RUINS_ARMY), level: LMgr.Targs(WAVE, waveOf(march)), head: '' };
  const name = playerText(march.userName);
  return {
    name: march.gangID > 0 ? LMgr.Targs(TAGGED, playerText(march.gangCode), name) : name,
    level: LMgr.Targs(LEVEL, march.userLevel),
    head: march.userHead,
  };
}

/**
 * The march's userLevel is the key of a table row, and the wave is that row's Step: if row 7 has
 * Step 3, a userLevel of 7 gives 3. A missing table or row gives 0.
 */
export const waveOf = ({ userLevel }: WorldMarchData): number =>
  csvMgr.getCsvData('RuinsProbe')?.[userLevel]?.Step ?? 0;

/** Who joins a rally goes to its gathering place first. */
export const targetOf = (march: WorldMarchData): Tile =>
  march.type !== MarchType.Muster && march.IsMusterWait
    ? [march.xMusterTile, march.yMusterTile]
    : [march.xEnd, march.yEnd];

export const placeText = ([x, y]: Tile): string => LMgr.Targs(PLACE, x, y);

export function isMyCity([x, y]: Tile): boolean {
  const { xTile, yTile } = ownCity.selfInfo;
  return x === xTile && y === yTile;
}

/**
 * The owner of the target is tested first. A march against the player counts as one on his army
 * whenever the tile isn't that of his city.
 */
export function aimText({ endUserId }: WorldMarchData, target: Tile): string {
  if (endUserId !== App.P.getUserId()) return LMgr.TN(TO_ALLY);
  return LMgr.TN(isMyCity(target) ? TO_MY_CITY : TO_MY_ARMY);
}

/**
 * Only what showWay touches, so bars from different views fit.
 */
interface TimeBar {
  max: number;
  value: number;
  titleStr: { text: string | number };
}

export const timeLeft = (march: WorldMarchData): string =>
  CGame.time.formatSec(Math.max(0, march.getLastSec()));

/**
 * The bar grows with the time that has passed: of 120 seconds with 30 left it shows 90. Once the
 * time is over, the rest counts as 0 and the bar stays full at 120.
 */
export function showWay(bar: TimeBar, march: WorldMarchData): void {
  bar.max = march.totalSec;
  bar.value = march.totalSec - Math.max(0, march.getLastSec());
  const time = timeLeft(march);
  bar.titleStr.text = threatOf(march) === Threat.Rally ? LMgr.Targs(GATHERING, time) : time;
}

/** Shows the place on the world map, unless the world is still closed. */
export function goTo([x, y]: Tile): void {
  // Leaves before anything is hidden, so the windows stay open while the world is closed.
  if (!FunOpen.it().IsFunOpen(FunOpenType.TYPE_1006, true)) return;
  MapMgr.it().sendWorldMapInfo(x, y);
  // Both are closed, whichever the tap came from, since the list may lie open beneath the details.
  for (const window of ['FSAttackInfoPanel', 'FSAttackListWnd']) CGame.ui.hidePanelByName(window);
}
