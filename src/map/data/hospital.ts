// The hospital: troops that are healed one after the other, and those who wait for a bed.
import { read } from '#core/config/settings';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import type { Hospital, HospitalObj, Received } from '#protocol/index';

const ANY = -1;
/** Beds of a new hospital. */
const firstBeds = read('Hospital.InitNum', 4);

let healing: readonly HospitalObj[] = [];
let waiting: readonly HospitalObj[] = [];
let startTime = 0;

const isOf = ({ CId }: HospitalObj, armyType: number): boolean =>
  armyType === ANY || csvMgr.getDataById('Arms', CId)?.Type === armyType;

/** Who is being healed, since when and until when. */
function current(): { unit: HospitalObj; start: number; end: number } | null {
  let start = startTime;
  for (const unit of healing) {
    const end = start + unit.Time;
    if (end > CGame.time.serverTime) return { unit, start, end };
    start = end;
  }
  return null;
}

export const hospital = {
  updateHospitalInfo({ List = [], Wait = [], STime = 0 }: Received<Hospital> = {}): void {
    healing = List;
    waiting = Wait;
    startTime = STime;
  },

  delHospital(ids: readonly string[]): void {
    const stays = ({ Id }: HospitalObj): boolean => !ids.includes(Id);
    // Healing goes on where it was: what is taken out was healed in its time.
    for (const unit of healing) {
      if (stays(unit)) break;
      startTime = Math.min(startTime + unit.Time, CGame.time.serverTime);
    }
    healing = healing.filter(stays);
    waiting = waiting.filter(stays);
  },

  getHospitalArmyList: (treated: boolean, waits: boolean, armyType = ANY): HospitalObj[] =>
    [...(treated ? healing : []), ...(waits ? waiting : [])].filter((unit) => isOf(unit, armyType)),

  checkIsInHospital: (id: string): boolean => healing.some(({ Id }) => Id === id),

  HasHospitalWoundedArmy: (): boolean => waiting.length > 0,
  IsHospitalWork: (): boolean => healing.length > 0,

  /** Seconds until everybody is healed. */
  getTotalHospotalTime(): number {
    const total = healing.reduce((sum, { Time }) => sum + Time, 0);
    return healing.length > 0 ? CGame.time.getLastSec(startTime + total) : 0;
  },

  getTotalHospitalCount: (): number => Math.max(firstBeds(), App.P.getAttrib().getData('Hospital', false)),
  getHospitalUseCount: (): number => healing.length + waiting.length,

  getCurrentHospitalUnit: (): HospitalObj | null => current()?.unit ?? null,
  /** Server time at which the one being healed is well, and at which his healing began. */
  getCurrentHospitalLastTime: (): number => current()?.end ?? 0,
  getCurrentHospitalStartTime: (): number => current()?.start ?? 0,
};
