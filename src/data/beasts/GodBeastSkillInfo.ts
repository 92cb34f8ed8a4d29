// The skill of a divine beast that the player uses himself.
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import type { Time } from '#protocol/index';

export class GodBeastSkillInfo {
  keepTime: Time = 0;
  cdTime: Time = 0;

  constructor(
    readonly godBeastID: number,
    readonly cfgID: number,
    readonly isUnlocked: boolean,
  ) {}

  /** Ends of the effect and of the cool-down. */
  setTime(keepTime: Time, cdTime: Time): void {
    this.keepTime = keepTime;
    this.cdTime = cdTime;
  }

  getConfig(): Row<'GodBeastSkill'> | null {
    return csvMgr.getDataById('GodBeastSkill', this.cfgID);
  }

  IsRunSkill(): boolean {
    return CGame.time.getLastSec(this.keepTime) > 0;
  }

  IsCDTime(): boolean {
    return CGame.time.getLastSec(this.cdTime) > 0;
  }
}
