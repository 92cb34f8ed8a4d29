// Players who are held captive: by the player, in his prisons, and the player himself.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { BuildType, type ById, type Capture, type CaptureObj, type CapturePlayer } from '#protocol/index';
import { cityBuildings } from './cityBuildings';

let players: readonly CapturePlayer[] = [];
let captives: ById<CaptureObj> = {};
let lastMasterId = 0;
/** Beaten rulers whom the player was too late to take. */
const missed = new Set<number>();

const prisonsAt = (level: number): number => csvMgr.getCsvData('Capture')?.[level]?.Num ?? 0;

const minutesSince = (time = 0): number => Math.floor(Math.max(0, CGame.time.serverTime - time) / 60);

export const captures = {
  /** Who holds the player; null while he's free. */
  selfCaptureMaster: null as CaptureObj | null,
  /** The player hasn't looked yet who captured him. */
  isShowCapterTip: false,

  initCaptureInfo(capture: Capture | undefined): void {
    captures.setMaster(capture?.Master ?? null);
    players = capture?.Arr ?? [];
    captives = { ...capture?.List };
    missed.clear();
  },

  setMaster(master: CaptureObj | null): void {
    captures.selfCaptureMaster = master;
    const id = master?.Obj?.UId ?? 0;
    if (id !== lastMasterId) captures.isShowCapterTip = id !== 0;
    lastMasterId = id;
  },

  setCaptive(prisonId: string, captive: CaptureObj | null): void {
    if (captive) captives[prisonId] = captive;
    else delete captives[prisonId];
  },

  /** Without a list, forgets those who can be captured again. */
  updateCapturePlayers(list: readonly CapturePlayer[] | null): void {
    players = list ?? players.filter(({ Time = 0 }) => CGame.time.getLastSec(Time) > 0);
  },

  getCaptureDataByID: (prisonId: string): CaptureObj | null => captives[prisonId] ?? null,

  getCaptureDataByUserID: (userId: number): CaptureObj | null =>
    Object.values(captives).find(({ Obj }) => Obj?.UId === userId) ?? null,

  IsHasCaptureByUserID: (userId: number): boolean => captures.getCaptureDataByUserID(userId) !== null,

  /** He was captured lately and can't be captured again yet. */
  IsCaptureComplteUser: (userId: number): boolean =>
    players.some(({ UId, Time = 0 }) => UId === userId && CGame.time.getLastSec(Time) > 0),

  /** Until he's beaten once more. */
  setMissed: (userId: number, isMissed: boolean): void =>
    void (isMissed ? missed.add(userId) : missed.delete(userId)),

  isMissed: (userId: number): boolean => missed.has(userId),

  // ---- prisons ---------------------------------------------------------------------------------------------------

  getCaptureMaxCount: (): number => prisonsAt(App.P.getMainCityLev()),

  getCaptureFreeSpace(): number {
    const prison = cityBuildings.getBuildID(BuildType.Prison);
    return cityBuildings.getBuildAmountByID(prison) - Object.keys(captives).length;
  },

  /** Main city level that allows one more prison, or 0. */
  getCaptureNextLev(): number {
    const owned = captures.getCaptureMaxCount();
    const next = (csvMgr.getCsvDataArray('Capture') ?? []).find(({ Num }) => Num > owned);
    return next?.Id ?? 0;
  },

  /** Gold that waits in a prison. */
  GetCaptureTax(prisonId: string): number {
    const captive = captives[prisonId];
    return captive?.Obj ? minutesSince(captive.TaxTime) * (captive.Tax ?? 0) : 0;
  },

  IsHasCaptureTax: (prisonId: string): boolean => captures.GetCaptureTax(prisonId) > 0,

  /** Seconds until the captive can be beaten again. */
  GetCaptureNextHitTime: (prisonId: string): number =>
    CGame.time.getLastSec(captives[prisonId]?.HitTime ?? 0),

  IsHasCaptureHit: (prisonId: string): boolean =>
    !!captives[prisonId]?.Obj && captures.GetCaptureNextHitTime(prisonId) === 0,
};
