// A skill that the player uses himself. It runs for a while, and can be used again later still.
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import type { Time } from '#protocol/index';
import { skillTalents } from './skillTalents';

const BATTLE = 3;

export class PlayerSkillCellInfo {
  constructor(
    readonly playerBuffID: number,
    public keepTime: Time = 0,
    public cdTime: Time = 0,
    private readonly level = 0,
  ) {}

  cleanTime(): void {
    this.keepTime = this.cdTime = 0;
  }

  /** The talent behind it. */
  getConfig(): Row<'PlayerCollege'> | null {
    return skillTalents().get(this.playerBuffID) ?? null;
  }

  get collegeID(): number {
    return this.getConfig()?.Id ?? 0;
  }

  get collegeLevel(): number {
    return this.getConfig() ? this.level : 0;
  }

  IsRunSkill(): boolean {
    return CGame.time.getLastSec(this.keepTime) > 0;
  }

  IsCDTime(): boolean {
    return CGame.time.getLastSec(this.cdTime) > 0;
  }

  IsPlayerBattleCollege(): boolean {
    return csvMgr.getCsvData('PlayerBuff')?.[this.playerBuffID]?.UIType === BATTLE;
  }
}
