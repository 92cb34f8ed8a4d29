// All the player's troops by kind, while he fights between servers.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { CMapData } from '#map/data/CMapData';
import type { MArmyInfo } from '#types/records';
import {
  UI_CSScuffleArmyLiboaryPanel,
  type UI_ScuffleArmyGroup,
  type UI_ScuffleArmyInfo,
} from '#ui/bindings/CrossServiceRes';
import { CArmyIcon } from '#ui/common/icons/CArmyIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { showWhole } from '#ui/utils/wholeList';

/**
 * Lists the player's troops in three groups, one for each kind, under the totals of them all. The
 * counts are taken once from CMapData when the window opens. Each group fills its own list, grows
 * to the height of it, and only then can the panel place the next one below.
 */
const ALL = 21045;
const FREE = 21046;
const AWAY = 21048;
const WOUNDED = 21049;
/** Infantry, cavalry, archers. */
const KINDS = [21050, 21051, 21052] as const;

/**
 * Used twice: as the margin under the list within a group, and as the space between two groups.
 */
const GAP = 5;

/**
 * One sort of troops: an icon with the total on it, and beside it how many are free, away and
 * wounded. The icon's own name is switched off because the row writes the name itself.
 */
class ScuffleArmyInfo extends UIComponent<UI_ScuffleArmyInfo> {
  static {
    register('ScuffleArmyInfo', this);
  }

  private icon!: CArmyIcon;

  override onInit(): void {
    this.icon = this.own(CArmyIcon.on(this.view.armyIcon));
    this.icon.isShowName = false;
    this.icon.isShowNum = true;
  }

  setData({ armyID, total, free, work, hospital }: MArmyInfo): void {
    const { view } = this;
    this.icon.setData(armyID, total);
    // An arm that the table lacks gets an empty name instead of breaking the row.
    view.txtArmyName.text = LMgr.TC(csvMgr.getDataById('Arms', armyID)?.Name ?? '');
    view.txtFree.text = LMgr.Targs(FREE, free);
    view.txtWork.text = LMgr.Targs(AWAY, work);
    view.txtHospital.text = LMgr.Targs(WOUNDED, hospital);
  }
}

/**
 * All sorts of one kind under a common heading. The type is an index into KINDS and also part of
 * the picture's address, so it has to be 0, 1 or 2.
 */
class ScuffleArmyGroupObject extends UIComponent<UI_ScuffleArmyGroup> {
  static {
    register('ScuffleArmyGroupObject', this);
  }

  private showKinds!: ShowRows<MArmyInfo>;

  override onInit(): void {
    this.showKinds = this.rowsOf(this.view.lstArms, ScuffleArmyInfo);
  }

  /** As high as its list. */
  setData(type: number, total: number, kinds: readonly MArmyInfo[]): void {
    const { view } = this;
    view.txtArmyName.text = LMgr.Targs(KINDS[type], total);
    view.bgArmy.url = `ui://CommonRes/army${type}`;
    this.showKinds(kinds);
    // The order matters: the rows are filled first, then the list is shown whole, and only then is
    // its height read. A list at 40 that is 200 high makes the group 40 + 200 + 5 = 245 high.
    showWhole(view.lstArms);
    view.height = view.lstArms.y + view.lstArms.height + GAP;
  }
}

export class CSScuffleArmyListPanel extends UIWindow<UI_CSScuffleArmyLiboaryPanel> {
  static {
    this.register(UI_CSScuffleArmyLiboaryPanel, {
      name: 'CSScuffleArmyListPanel',
      title: 21656,
      closedBy: ['bgMask'],
    });
  }

  override onInit(): void {
    const { view } = this;
    const { total, armyType, dicArms } = CMapData.it().getArmysCountInfo();
    view.txtTotal.text = LMgr.Targs(ALL, total.total);
    view.txtFree.text = LMgr.Targs(FREE, total.free);
    view.txtWork.text = LMgr.Targs(AWAY, total.work);
    view.txtHospital.text = LMgr.Targs(WOUNDED, total.hospital);
    const { infoType0, infoType1, infoType2 } = view.armyInfo;
    let top = 0;
    for (const [type, part] of [infoType0, infoType1, infoType2].entries()) {
      // The position in the loop doubles as the Type of the Arms table. An arm without a row there
      // matches no group and is left out.
      const kinds = Object.values(dicArms).filter(
        ({ armyID }) => csvMgr.getDataById('Arms', armyID)?.Type === type,
      );
      this.own(ScuffleArmyGroupObject.on(part)).setData(type, armyType[type]?.total ?? 0, kinds);
      // Placed after setData, which settles the height. With groups of 245 and 105 the tops are 0,
      // 250 and 360.
      part.y = top;
      top += part.height + GAP;
    }
  }
}
