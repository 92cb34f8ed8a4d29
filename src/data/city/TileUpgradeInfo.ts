// Merging two units into the next level: research says how high each kind may go.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { HIGHEST } from '#core/language/commonTexts';
import { csvMgr } from '#core/tables/csvMgr';
import { tell } from '#data/tell';
import { MapObjType } from '#protocol/index';

export class TileUpgradeInfo {
  constructor(
    readonly unitType: MapObjType,
    readonly currCfgID: number,
    readonly nextCfgID: number,
  ) {}

  private get row() {
    if (this.unitType === MapObjType.Build) return csvMgr.getDataById('Build', this.currCfgID);
    return this.unitType === MapObjType.Arm ? csvMgr.getDataById('Arms', this.currCfgID) : null;
  }

  /** The row of table College that limits the kind. */
  private get research() {
    const type = this.row?.Type ?? -1;
    const id =
      this.unitType === MapObjType.Build ? App.C.getBuildMaxGroupLev(type) : App.C.getArmyMaxGroupLev(type);
    return id > 0 ? csvMgr.getDataById('College', id) : null;
  }

  IsCanUpgrade(): boolean {
    const { row, research } = this;
    return row !== null && row.NextId > 0 && (research?.Value ?? 0) > row.Level;
  }

  /** Offers the research that lets the kind go higher. */
  ShowCollegeUpgradePanel(): void {
    const { research } = this;
    if (!research) return;
    if (research.NextId > 0) CGame.ui.showPanel('CollegeUpgradeWnd', research.Id);
    else tell(HIGHEST);
  }
}
