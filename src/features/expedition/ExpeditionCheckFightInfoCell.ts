// The sections of an inspected line-up, with a row for each army.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LV_SHORT } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CArrow } from '#core/movie/CArrow';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row as TableRow } from '#core/tables/Tables';
import { type ArmyAttribute, shownValue } from '#data/attributes/armsList';
import type { BagItemData } from '#data/bag/BagItemData';
import type { GodBeastAttribData } from '#data/records/GodBeastAttribData';
import type { EquipSlotData } from '#protocol/index';
import { CMovieActionType, CMovieUnitType } from '#types/guide';
import type {
  UI_ExpeditionCheckFightInfoCell,
  UI_ExpeditionHeroAndSkillCell,
  UI_ExpeditionPartIcon,
  UI_PartsTypeCell,
} from '#ui/bindings/ExpeditionRes';
import { Content } from '#ui/common/dialogs/notes';
import { CCollegePartIcon } from '#ui/common/icons/CCollegePartIcon';
import { CHeroIcon } from '#ui/common/icons/CHeroIcon';
import { CHeroSkillIcon } from '#ui/common/icons/CHeroSkillIcon';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { ComAnimotionAndImgCell } from '#ui/common/icons/ComAnimotionAndImgCell';
import { ComGodBeastIcon } from '#ui/common/icons/ComGodBeastIcon';
import { ComAttrCell_0 } from '#ui/common/rows/attributeRows';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { LineUpOf } from './lineUps';

/**
 * Fills the sections of a line-up from one FightInfo: research, parts and equipment by army, then
 * heroes with their skills, attributes and the beast. Each id or piece is tagged with a Row in
 * upData, and the tag travels through PartsTypeCell to ExpeditionPartIcon, which chooses its page,
 * its drawing and the answer to a tap by it. All cells are built once in onInit and only refilled
 * later, so data that is missing has to clear what an earlier call left.
 */
const LABELS = {
  desStr_0: 52502,
  desStr_1: 52503,
  desStr_2: 52504,
  desStr_3: 52505,
  desStr_4: 54694,
  desStr_5: 21424,
} as const;

/** Pages of `HasGodBeast`. */
const [NO_BEAST, HAS_BEAST] = [2, 3] as const;

/** What a row tells of; also `goType` of its entries. */
const enum Row {
  Part = 0,
  Research = 1,
  Equipment = 2,
}

/** Pages of an icon. */
const enum Shows {
  Part = 0,
  Research = 1,
  Nothing = 2,
  /**
   * This is 3 while Row.Equipment is 2. The two enums agree only in their first two values, so a
   * Row can't serve as a page.
   */
  Equipment = 3,
}

/**
 * A slot with what lies in it; bagItemData is null when no piece is known for the slot.
 */
interface Piece {
  equipSlotData: EquipSlotData;
  bagItemData: BagItemData | null;
}
/**
 * What cfgId holds depends on goType: a number for parts and research, a whole Piece for
 * equipment. Checking goType first lets the compiler tell them apart.
 */
type Entry = { goType: Row.Part | Row.Research; cfgId: number } | { goType: Row.Equipment; cfgId: Piece };

/**
 * The outer index of the lists by army is the position of the row, 0 to 2. In skillData it is the
 * position of the hero in heroData, so these two must keep the same order.
 */
export interface FightInfo {
  goType: LineUpOf;
  /** By army: rows of research, and items of parts. */
  armsListData: readonly (readonly number[])[];
  partListData: readonly (readonly number[])[];
  heroData: readonly { heroId: number; heroLv: number; heroStar: number; cfg: TableRow<'Hero'> | null }[];
  skillData: readonly (readonly { skillId: number; skillLv: number }[])[];
  attrData: readonly ArmyAttribute[];
  godBeastID: number;
  godBeastLev: number;
  /**
   * Slots and pieces come separately and are joined by the slot's Id in upData. A piece whose key
   * matches no slot is not shown.
   */
  godEquipData: {
    equipSlotData: readonly (readonly EquipSlotData[])[];
    bagItemData: Readonly<Record<string, BagItemData | null>>;
  };
}

class ExpeditionPartIcon extends UIComponent<UI_ExpeditionPartIcon> {
  private part!: CCollegePartIcon;
  private item!: CItemIcon;
  /**
   * Stays null until the first upData, and explain ignores taps until then.
   */
  private entry: Entry | null = null;

  override onInit(): void {
    this.part = this.own(CCollegePartIcon.on(this.view.partIcon));
    this.item = this.own(CItemIcon.on(this.view.itemCell));
    // The tips of the inner icons are off, because a tap anywhere on the view is answered by
    // explain.
    this.part.isShowDefaultTip = this.item.isShowDefaultTip = false;
  }

  protected override regEvent(): void {
    this.view.onClick(this.explain, this);
  }

  upData(entry: Entry): void {
    this.entry = entry;
    this.view.hideType.selectedIndex = this.draw(entry);
  }

  /**
   * Fills the controls for the entry and returns the page on which they are; upData then turns to
   * that page.
   */
  private draw(entry: Entry): Shows {
    const { view, part, item } = this;
    // Cleared for every kind of entry, since an id of 0 sets nothing below and would otherwise
    // leave the part of an earlier entry.
    part.clear();
    if (entry.goType === Row.Equipment) {
      const { bagItemData } = entry.cfgId;
      if (bagItemData) item.setConfigData(bagItemData.itemCfgID, bagItemData.itemAmount);
      else item.clear();
      return Shows.Equipment;
    }
    if (entry.goType === Row.Part) {
      if (entry.cfgId > 0) part.setConfigData(entry.cfgId, 1);
      return Shows.Part;
    }
    // An id without a row in the table ends on the page Nothing, and the icon and level set before
    // are left untouched.
    const row = csvMgr.getCsvData('College')?.[entry.cfgId];
    if (!row) return Shows.Nothing;
    view.loadIcon.url = row.Icon;
    view.txtLevel.text = LMgr.Targs(LV_SHORT, row.Level);
    return Shows.Research;
  }

  private explain(): void {
    const { entry, view } = this;
    if (!entry) return;
    if (entry.goType === Row.Equipment) {
      // An empty slot gives no answer. For a filled one the slot and the piece go along with the
      // id, so the panel receives the data of a piece that isn't the player's.
      const { equipSlotData, bagItemData } = entry.cfgId;
      if (bagItemData)
        CGame.ui.showPanel('ComEquipInfoPanel', bagItemData.id, OTHERS_PIECE, { equipSlotData, bagItemData });
      return;
    }
    // Places without a part or research carry 0 and have nothing to explain.
    if (entry.cfgId <= 0) return;
    const kind = entry.goType === Row.Part ? Content.Item : Content.Research;
    // The tip is given the icon's own origin in global coordinates, as it opens in a panel outside
    // this view.
    CGame.ui.showPanel('TipContentPanel', view.localToGlobal(0, 0), kind, { cId: entry.cfgId });
  }
}

/** How the panel of equipment shows a piece that isn't the player's. */
const OTHERS_PIECE = 3;

/**
 * The figure of one army beside its entries. It hands the entries on without looking into them, so
 * the same class serves research, parts and equipment.
 */
class PartsTypeCell extends UIComponent<UI_PartsTypeCell> {
  private figure!: ComAnimotionAndImgCell;
  private showIcons!: ShowRows<Entry>;

  override onInit(): void {
    this.figure = this.own(ComAnimotionAndImgCell.on(this.view.animotionCell));
    this.showIcons = this.rowsOf(this.view.list, ExpeditionPartIcon);
  }

  upData(army: number, entries: readonly Entry[]): void {
    const look = Global.it().getArmsTypeAnimotionId(army);
    this.figure.setData_2(CMovieUnitType.ARMY, look, CMovieActionType.STAND, CArrow.BOTTOM_RIGHT);
    this.showIcons(entries);
  }
}

class ExpeditionHeroAndSkillCell extends UIComponent<UI_ExpeditionHeroAndSkillCell> {
  private hero!: CHeroIcon;
  private skills!: CHeroSkillIcon[];

  override onInit(): void {
    const { heroCell, skillCell_0, skillCell_1, skillCell_2, skillCell_3 } = this.view;
    this.hero = this.own(CHeroIcon.on(heroCell));
    this.skills = [skillCell_0, skillCell_1, skillCell_2, skillCell_3].map((skill) =>
      this.own(CHeroSkillIcon.on(skill)),
    );
  }

  /**
   * Copes with a place that has no hero: the hero icon is cleaned, and the missing skills count as
   * an empty list.
   */
  upData(hero: FightInfo['heroData'][number] | undefined, skills: FightInfo['skillData'][number] = []): void {
    if (hero && hero.heroId > 0)
      this.hero.setData(hero.heroId, { checkOwn: false, star: hero.heroStar, level: hero.heroLv });
    else this.hero.clean();
    for (const [i, icon] of this.skills.entries()) {
      // All four icons are set each time. A hero with two skills leaves id 0 and level 0 for the
      // other two, so no skill of an earlier hero stays.
      const { skillId = 0, skillLv = 0 } = skills[i] ?? {};
      // The hero is made known before the skill is set. Naming cfg again after the spread gives
      // the object a cfg that can't be null for the compiler.
      if (hero?.cfg) icon.setHeroCfg({ ...hero, cfg: hero.cfg });
      icon.setData(skillId, skillLv);
    }
  }
}

export class ExpeditionCheckFightInfoCell extends UIComponent<UI_ExpeditionCheckFightInfoCell> {
  private research!: PartsTypeCell[];
  private parts!: PartsTypeCell[];
  private equipment!: PartsTypeCell[];
  private heroes!: ExpeditionHeroAndSkillCell[];
  private beast!: ComGodBeastIcon;
  private showAttributes!: ShowRows<ArmyAttribute>;
  private showBeast!: ShowRows<GodBeastAttribData>;

  override onInit(): void {
    const { view } = this;
    this.captions(LABELS);
    // Shared by the three sections below. The order of the cells in each array is the order of the
    // armies, as upData uses the index as the army.
    const row = (cell: UI_PartsTypeCell): PartsTypeCell => this.own(PartsTypeCell.on(cell));
    this.research = [view.partsSkillTypeCell_0, view.partsSkillTypeCell_1, view.partsSkillTypeCell_2].map(
      row,
    );
    this.parts = [view.partsTypeCell_0, view.partsTypeCell_1, view.partsTypeCell_2].map(row);
    this.equipment = [view.equipTypeCell_0, view.equipTypeCell_1, view.equipTypeCell_2].map(row);
    this.heroes = [view.heroAndskillCell_0, view.heroAndskillCell_1].map((cell) =>
      this.own(ExpeditionHeroAndSkillCell.on(cell)),
    );
    this.beast = this.own(ComGodBeastIcon.on(view.godIcon));
    this.showAttributes = this.rowsOf(view.attrList, ComAttrCell_0, (cell, attribute: ArmyAttribute) => {
      cell.setAttrDes(attribute.name);
      cell.setAttrValue(shownValue(attribute));
      cell.hideJianTou(false);
    });
    this.showBeast = this.rowsOf(view.lstGodAttrib, ComAttrCell_0, (cell, gift: GodBeastAttribData) => {
      cell.setAttrDes(gift.attribName);
      cell.setAttrValue(gift.currentAttrib);
      cell.hideJianTou(false);
    });
  }

  upData(info: FightInfo): void {
    const { equipSlotData, bagItemData } = info.godEquipData;
    // An army without a list gets an empty one, which empties its row instead of leaving earlier
    // entries there.
    for (const [army, row] of this.research.entries())
      row.upData(
        army,
        (info.armsListData[army] ?? []).map((cfgId) => ({ goType: Row.Research, cfgId })),
      );
    for (const [army, row] of this.parts.entries())
      row.upData(
        army,
        (info.partListData[army] ?? []).map((cfgId) => ({ goType: Row.Part, cfgId })),
      );
    // Here slot and piece are joined: a slot with Id 12 takes bagItemData[12], or null when there
    // is none, and draw then clears the item.
    for (const [army, row] of this.equipment.entries())
      row.upData(
        army,
        (equipSlotData[army] ?? []).map((slot) => ({
          goType: Row.Equipment,
          cfgId: { equipSlotData: slot, bagItemData: bagItemData[slot.Id] ?? null },
        })),
      );
    // Heroes and skills are paired by index. There are two cells, so anything beyond the second
    // hero isn't shown.
    for (const [i, cell] of this.heroes.entries()) cell.upData(info.heroData[i], info.skillData[i]);
    this.showAttributes(info.attrData);
    this.view.hideAttr.isOn = info.goType === LineUpOf.checkType_rankPlayer;
    this.showGodBeast(info.godBeastID, info.godBeastLev);
  }

  /**
   * Id and level must both be above 0; a ranked player comes with 0 for both and so gets the page
   * without a beast. The early return leaves the beast's icon and rows unchanged.
   */
  private showGodBeast(id: number, level: number): void {
    const hasBeast = id > 0 && level > 0;
    this.view.HasGodBeast.selectedIndex = hasBeast ? HAS_BEAST : NO_BEAST;
    if (!hasBeast) return;
    this.beast.setData(id, true);
    this.showBeast(App.P.getGodBeastData().getGodBeastAttrib(id, level));
  }
}
