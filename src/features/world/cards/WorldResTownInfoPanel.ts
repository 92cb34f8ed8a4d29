// A town that feeds the alliance that holds it, or makes it stronger.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { AT_PLACE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { AttributeData } from '#data/attributes/AttributeData';
import type { TextView } from '#kit/index';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import type { ItemPair } from '#protocol/index';
import type { UI_ComCostIcon } from '#ui/bindings/CommonRes';
import { UI_WorldResTownInfoPanel } from '#ui/bindings/SceneRes';
import type { TextKey } from '#ui/bindings/texts';
import type { Line } from './CardFlow';
import { ObjectCard } from './ObjectCard';

/**
 * Shows who holds a town and up to three gains: one for the vault, one for the members, and an
 * attribute bonus. draw asks Global for each by the town's cfgID; showGain writes the first two
 * and showBonus the third. A gain that is missing has its icon hidden and its texts emptied, so
 * nothing of an earlier draw remains. The card adds no buttons of its own.
 */
const VAULT = 23197;
const MEMBERS = 23198;
const HELD_BY = 21157;
const HELD_BY_NOBODY = 21158;
const AN_HOUR = 21156;
const A_MINUTE = 21181;

export class WorldResTownInfoPanel extends ObjectCard<UI_WorldResTownInfoPanel> {
  static {
    this.register(UI_WorldResTownInfoPanel);
  }

  protected override lines(): Line[] {
    const { comInfo: c } = this.view;
    // Amount, name and icon of a gain belong together, so each of the three gains forms one line.
    return [
      [c.txtRes1, c.txtInfo_1, c.resIcon1],
      [c.txtRes2, c.txtInfo_2, c.resIcon2],
      [c.txtRes3, c.txtInfo_3, c.attIcon],
    ];
  }

  protected override draw(unit: WorldMapUnitData): void {
    const { comInfo } = this.view;
    const { type, cfgID } = unit;
    comInfo.txtUserName.text = CMapData.it().getCfgTypeName(type, cfgID);
    comInfo.txtPos.text = LMgr.Targs(AT_PLACE, unit.xTile, unit.yTile);
    comInfo.imgLoader.url = CMapData.it().getResURL(type, cfgID);
    comInfo.txtDescTitle.text =
      unit.gangId > 0 ? LMgr.Targs(HELD_BY, unit.gangName) : LMgr.TN(HELD_BY_NOBODY);
    // Only the first pair of each product is used; an empty list leaves undefined, which showGain
    // takes as no gain.
    const [vault] = Global.it().getWorldResTownVauitProduct(cfgID);
    const [members] = Global.it().getWorldResTownMemberProduct(cfgID);
    const bonus = Global.it().getWorldResTownMemberAttribId(cfgID);
    // The bonus decides first. A bonus of 0 gives page 0 even with a gain for the vault; a bonus
    // of 12 gives page 2 beside either product and page 1 without one.
    comInfo.TownType.selectedIndex = bonus === 0 ? 0 : vault || members ? 2 : 1;
    this.showGain(comInfo.resIcon1, comInfo.txtInfo_1, comInfo.txtRes1, [VAULT, AN_HOUR], vault);
    this.showGain(comInfo.resIcon2, comInfo.txtInfo_2, comInfo.txtRes2, [MEMBERS, A_MINUTE], members);
    this.showBonus(bonus);
  }

  /**
   * The pair holds the item first and the amount second: [3, 500] writes 500 into the text of the
   * rate and dresses the icon for item 3.
   */
  private showGain(
    icon: UI_ComCostIcon,
    name: TextView,
    amount: TextView,
    [title, each]: readonly [title: TextKey, each: TextKey],
    gain: Readonly<ItemPair> | undefined,
  ): void {
    icon.visible = Boolean(gain);
    name.text = gain ? LMgr.TN(title) : '';
    amount.text = gain ? LMgr.Targs(each, CMath.numToString(gain[1])) : '';
    if (gain) App.U.setCommonCostInfo(icon, gain[0]);
  }

  private showBonus(id: number): void {
    const { attIcon, txtInfo_3, txtRes3 } = this.view.comInfo;
    // An id of 0 passes null to the comparison, so no attribute set is built for a town without a
    // bonus.
    const set = id > 0 ? new AttributeData().formatFromConfigID(id) : null;
    const lines = Object.entries(App.U.getAttributeCompare(set));
    // Takes the first entry with a positive aSortValue and ignores later ones. A missing value
    // becomes NaN, which fails the comparison, and without a match key and bonus both stay
    // undefined.
    const [key, bonus] = lines.find(([, line]) => Number(line?.aSortValue) > 0) ?? [];
    attIcon.visible = Boolean(bonus);
    txtInfo_3.text = bonus?.attrName ?? '';
    txtRes3.text = bonus ? `+${bonus.aSortAttrValue}` : '';
    // Without a key the icon keeps its old type, which doesn't show because it was hidden above.
    if (key) attIcon.Type.selectedIndex = App.U.getUnionBuffIconIndex(key);
  }
}
