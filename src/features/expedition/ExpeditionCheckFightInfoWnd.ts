// All that makes a line-up strong: that of a checkpoint's guards, or of a ranked player.

import { csvMgr } from '#core/tables/csvMgr';
import { AttributeData } from '#data/attributes/AttributeData';
import { getArmsListData } from '#data/attributes/armsList';
import { BagData } from '#data/bag/BagData';
import { ExpeditionMgr } from '#data/expedition/ExpeditionMgr';
import { CollegeData } from '#data/research/CollegeData';
import { ArmType, type GameReplies, type Received } from '#protocol/index';
import { e } from '#types/events';
import { UI_ExpeditionCheckFightInfoWnd } from '#ui/bindings/ExpeditionRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { ExpeditionCheckFightInfoCell, type FightInfo } from './ExpeditionCheckFightInfoCell';
import type { Inspected, LineUpOf, RankedLineUp } from './lineUps';

/**
 * Asks for the equipment of a line-up and, when it comes, shows it with the rest. The target
 * passed at opening holds everything but the equipment, in one of two shapes, which ofRanked and
 * ofGuards turn into the same StrongPoints. The content stays hidden until the event with the
 * equipment calls show.
 */
const ARMIES = [ArmType.Infantry, ArmType.Cavalry, ArmType.Long] as const;

type Equipment = Received<GameReplies['S2C_GetEquipData']>;
type StrongPoints = Omit<FightInfo, 'goType' | 'godEquipData'>;

/**
 * The key rankQuery alone tells the two shapes apart; a target without it is treated as guards.
 */
const isRanked = (target: Inspected): target is RankedLineUp => 'rankQuery' in target;

/**
 * A missing Info or College gives empty lists instead of an error. The beast is 0 for both id and
 * level, which the cell takes as none.
 */
function ofRanked({ rankQuery: { Info, College } }: RankedLineUp): StrongPoints {
  const lines = College?.List ?? {};
  const heroes = Info?.Hero ?? [];
  return {
    armsListData: ARMIES.map((army) =>
      Array.from({ length: CollegeData.MaxArmyTypeIndex }, (_, i) => {
        // Army types count from 1, the index from 0. A line without research gives 0 rather than
        // being left out, so each army has MaxArmyTypeIndex entries and every type keeps its
        // place.
        const line = CollegeData.getCollegeArmyType(i + 1, army);
        return Number(lines[line]?.CId ?? 0);
      }),
    ),
    partListData: College?.ArmPart ?? [],
    heroData: heroes.map(({ Id, Lv, Star }) => ({ heroId: Id, heroLv: Lv, heroStar: Star, cfg: rowOf(Id) })),
    skillData: heroes.map(({ Skills = [] }) => Skills.map(({ Id, Lv }) => ({ skillId: Id, skillLv: Lv }))),
    attrData: getArmsListData(new AttributeData(Info?.Attr)),
    godBeastID: 0,
    godBeastLev: 0,
  };
}

/**
 * Ids of 0 or below skip the table and give null, which the cell accepts as a hero without a row.
 */
const rowOf = (hero: number) => (hero > 0 ? csvMgr.getDataById('Hero', hero) : null);

export class ExpeditionCheckFightInfoWnd extends UIWindow<UI_ExpeditionCheckFightInfoWnd> {
  static {
    this.register(UI_ExpeditionCheckFightInfoWnd, { title: 52512 });
  }

  private content!: ExpeditionCheckFightInfoCell;

  override onInit(kind: LineUpOf, target: Inspected): void {
    const { expeditionCheckFightInfoCell } = this.view;
    this.content = this.own(ExpeditionCheckFightInfoCell.on(expeditionCheckFightInfoCell));
    // Empty slots would look as if he had neither heroes nor skills.
    this.content.isVisible = false;
    // Listens before the request goes out, so the answer finds somebody waiting. The closure keeps
    // kind and target, which aren't stored elsewhere.
    this.listen(e.e540234, (equipment) => this.show(kind, target, equipment));
    // Without an id nothing is asked for, and the content stays hidden.
    const id = isRanked(target) ? target.rankQuery.Info?.Base?.UId : target.expeditionCfg.MonsterID;
    // Players are 1, guards are 2.
    if (id) ExpeditionMgr.it().C2SGetEquipData(isRanked(target) ? 1 : 2, id);
  }

  private show(goType: LineUpOf, target: Inspected, { Bags = {}, Equips }: Equipment): void {
    // Guards without hero data give null, and then the content isn't shown even though the
    // equipment has come.
    const strong = isRanked(target) ? ofRanked(target) : ofGuards(target);
    if (!strong) return;
    // The keys of Bags are kept while the values become bag items, because the cell finds a piece
    // by the Id of its slot.
    const pieces = Object.entries(Bags).map(([id, item]) => [id, BagData.createBagItemData(id, item)]);
    const godEquipData = { equipSlotData: Equips ?? [], bagItemData: Object.fromEntries(pieces) };
    this.content.upData({ ...strong, goType, godEquipData });
    this.content.isVisible = true;
  }
}

/**
 * The lists are handed on as they are, not copied, so they must not be changed by whoever shows
 * them. For guards attrData is empty.
 */
function ofGuards({ monsterHeroData }: Exclude<Inspected, RankedLineUp>): StrongPoints | null {
  if (!monsterHeroData) return null;
  const { sortArmAdd, sortAddPart, sortHeroData, sortHeroSkillData, godBeastID, godBeastLev } =
    monsterHeroData;
  return {
    armsListData: sortArmAdd,
    partListData: sortAddPart,
    attrData: [],
    godBeastID,
    godBeastLev,
    heroData: sortHeroData,
    skillData: sortHeroSkillData,
  };
}
