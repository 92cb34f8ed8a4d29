// Talents and player skills.
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import type { PlayerBuff, PlayerCollege } from '#protocol/index';

export class PlayerCollegeData {
  private points = 0;

  constructor(
    readonly talents: PlayerCollege = {},
    readonly skills: PlayerBuff = {},
  ) {}

  /** Points that the role's level gives. */
  get totalTalentPoint(): number {
    return this.points;
  }

  updateTotalTalentPoint(): void {
    const level = csvMgr.hasData('Identity') && csvMgr.getDataById('Identity', App.P.getRoleLev());
    this.points = level ? Number(level.PlayerCollegePoint) : 0;
  }
}
