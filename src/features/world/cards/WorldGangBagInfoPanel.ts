// An alliance's warehouse, where members keep what mustn't be plundered.
import { App } from '#core/hub/App';
import { AT_PLACE, DETAILS } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { type Check, checks, march, say } from '#features/world/armies/marchChecks';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { MarchType } from '#protocol/index';
import { UI_WorldGangBagInfoPanel } from '#ui/bindings/SceneRes';
import { BLUE, ObjectCard, RED, YELLOW } from './ObjectCard';

const ALLIANCE = 21183;
const STORE = 54213;
const TAKE_OUT = 54214;
const BRINGS_GOODS = 54227;
const FETCHES_GOODS = 54240;

/** `gangBagT` of a march that brings goods. */
const STORES = 1;
/** Pages of the windows that they open. */
const WAREHOUSE = 0;
const [PAGE_STORE, PAGE_TAKE_OUT] = [0, 1];

const hasNoGoodsOut: Check = ({ xTile, yTile }) => {
  const own = CMapData.it().getSelfMarchByPos(xTile, yTile, MarchType.GangBag);
  return own === null || say(own.gangBagT === STORES ? BRINGS_GOODS : FETCHES_GOODS);
};

export class WorldGangBagInfoPanel extends ObjectCard<UI_WorldGangBagInfoPanel> {
  static {
    this.register(UI_WorldGangBagInfoPanel);
  }

  protected override readonly goesWithObject = true;

  protected override draw(unit: WorldMapUnitData): void {
    const { comInfo } = this.view;
    const { type, cfgID, xTile, yTile } = unit;
    comInfo.txtUserName.text = CMapData.it().getCfgTypeName(type, cfgID);
    comInfo.txtPos.text = LMgr.Targs(AT_PLACE, xTile, yTile);
    comInfo.gangNameStr.text = LMgr.Targs(ALLIANCE, unit.gangName);
    comInfo.imgLoader.url = CMapData.it().getResURL(type, cfgID);
    const isOurs = unit.gangId > 0 && unit.gangId === App.P.getGangId();
    comInfo.ActModel.selectedIndex = isOurs ? 0 : 3;
    if (!isOurs) {
      this.showActions();
      return;
    }
    const opensGoods = (page: number) => {
      const open = this.opens('UnionBagSaveWnd', [this.unitId, page], true);
      return open && (() => march(unit, [hasNoGoodsOut, checks.hasSlot], open));
    };
    this.showActions(
      [BLUE, DETAILS, this.opens('UnionBagInfoWnd', [this.unitId, WAREHOUSE], true)],
      [YELLOW, STORE, opensGoods(PAGE_STORE)],
      [RED, TAKE_OUT, opensGoods(PAGE_TAKE_OUT)],
    );
  }
}
