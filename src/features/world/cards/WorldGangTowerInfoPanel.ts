// An alliance's tower, which claims the land around it: who owns it, and whether it still goes up.
import { App } from '#core/hub/App';
import { AT_PLACE, DETAILS } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { buildInfoOf, buildingPicture } from '#map/data/buildPoints';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { UI_WorldGangTowerInfoPanel } from '#ui/bindings/SceneRes';
import { demolish } from './buildingActions';
import { BLUE, ObjectCard, RED } from './ObjectCard';

/**
 * Picks the tower's buttons from two facts read at each redraw: whether the player's alliance
 * holds it, and whether buildInfoOf reports BGood. Outsiders get no actions, holders of a tower
 * with BGood get its details, and holders of one without it get BUILD and DEMOLISH.
 */
const ALLIANCE = 21183;
const BUILD = 54215;
const DEMOLISH = 54194;

/** Page of the window about warehouses and towers. */
const TOWER = 1;

export class WorldGangTowerInfoPanel extends ObjectCard<UI_WorldGangTowerInfoPanel> {
  static {
    this.register(UI_WorldGangTowerInfoPanel);
  }

  protected override readonly goesWithObject = true;

  protected override draw(unit: WorldMapUnitData): void {
    const { comInfo } = this.view;
    const { type, cfgID, xTile, yTile, gangId, gangName } = unit;
    comInfo.txtUserName.text = CMapData.it().getCfgTypeName(type, cfgID);
    comInfo.txtPos.text = LMgr.Targs(AT_PLACE, xTile, yTile);
    comInfo.gangNameStr.text = LMgr.Targs(ALLIANCE, gangName);
    comInfo.imgLoader.url = buildingPicture(unit);
    // Zero is ruled out first, or a player without an alliance would pass as holder of a tower
    // whose gangId is 0.
    if (gangId === 0 || gangId !== App.P.getGangId()) this.showActions();
    else if (buildInfoOf(unit)?.BGood)
      this.showActions([BLUE, DETAILS, this.opens('UnionBagInfoWnd', [this.unitId, TOWER], true)]);
    else {
      // The whole handler of BUILD, and also handed to demolish.
      const close = (): void => this.hiddenSelf();
      // Without the manager's right the entry stays in the list, but with null in place of a
      // handler.
      const tearDown = App.F.IsUnionManageUser() ? () => demolish(unit, close) : null;
      this.showActions([BLUE, BUILD, close], [RED, DEMOLISH, tearDown]);
    }
  }
}
