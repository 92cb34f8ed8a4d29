// What a piece of equipment is worth in its slot: its attributes, raised by the slot, and its skill.
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { AttributeValue } from '#data/attributes/AttributeValue';
import { attributeNameId } from '#data/attributes/attributes';
import { getEquipSlotQuality } from '#data/items/names';
import type { EquipAttr, EquipData, EquipSlotData, ItemPair } from '#protocol/index';

const WHOLE = 10_000;
/** Before the attributes that stones have added. */
const FURTHER = 21966;
const OF_SLOT = 21540;
const SLOT_LEVEL = 21529;
const SLOT_GRADE = 21530;

/** By how much a slot raises what is in it, in ten-thousandths. */
export interface Bonuses {
  own: number;
  further: number;
}

const bonusOf = (table: 'EquipEnhance' | 'EquipStar', reached: number): number =>
  reached > 0 ? (csvMgr.getCsvData(table)?.[reached]?.AttrAdd ?? 0) : 0;

export const bonusesOf = (slot: EquipSlotData | null): Bonuses => ({
  own: bonusOf('EquipEnhance', slot?.Enhance ?? 0),
  further: bonusOf('EquipStar', slot?.Star ?? 0),
});

/** The next level of a slot, or its next star. */
export interface SlotStep {
  now: number;
  /** 0 at the end. */
  next: number;
  costs: readonly ItemPair[];
  odds: number;
}

/** The first step costs as much as the second and is as likely, though it begins at nothing. */
export function slotStep(table: 'EquipEnhance' | 'EquipStar', reached: number): SlotStep {
  const rows = csvMgr.getCsvData(table);
  const row = rows?.[Math.max(1, reached)];
  const next = rows?.[Math.max(1, reached) + 1];
  return {
    now: bonusOf(table, reached),
    next: bonusOf(table, reached + 1),
    costs: row && next ? listCell<ItemPair>(next.Cost).slice(0, 2) : [],
    odds: row && 'Odds' in row ? row.Odds : 0,
  };
}

/** What a slot adds to an attribute: worked out in whole numbers, divided last. */
export const addedBy = (bonus: number, value: number): number => Math.floor((value * bonus) / WHOLE);

/** A line for each. */
export const attributesOf = (list: EquipData['AId']): EquipAttr[] =>
  Object.values(list ?? {}).flatMap((attribute) => attribute ?? []);

/** "Damage reduction" rather than "Infantry damage reduction": the piece's army is shown beside it. */
export function shortName(attribute: AttributeValue): string {
  const common = attributeNameId(attribute.key.slice(1));
  return common ? LMgr.TN(common) : attribute.getKeyName();
}

export interface AttributeTexts {
  /** Of `name` what matters most, for narrow places. */
  short: string;
  name: string;
  value: string;
  /** What the slot adds; empty for nothing. */
  extension: string;
  quality: number;
}

export function textsOf({ CId, Val }: EquipAttr, bonus = 0): AttributeTexts | null {
  const row = csvMgr.getCsvData('EquipAttr')?.[CId];
  if (!row) return null;
  const added = addedBy(bonus, Val);
  const attribute = new AttributeValue(row.AttrName, Val + added);
  return {
    short: shortName(attribute),
    name: `${row.Type === 2 ? LMgr.TN(FURTHER) : ''}${attribute.getKeyName()}`,
    value: `+${attribute.getValueString()}`,
    extension: bonus > 0 ? LMgr.Targs(OF_SLOT, attribute.getValueString(added)) : '',
    quality: row.Quality,
  };
}

export const skillRow = (piece: EquipData | null | undefined): Row<'EquipSkillLv'> | null =>
  piece && piece.SId > 0 ? csvMgr.getDataBy('EquipSkillLv', { SkillId: piece.SId, Level: piece.SLv }) : null;

export const skillName = ({ Name, Level }: Row<'EquipSkillLv'>): string => `${LMgr.TC(Name)} ${Level}`;

/** Whether a piece has a skill, and whether that is known. Pages of several controllers. */
export const enum SkillState {
  None = 0,
  Hidden = 1,
  Known = 2,
}

export const skillState = (piece: EquipData | null | undefined): SkillState =>
  !piece || piece.SId === 0 ? SkillState.None : piece.SJd === 1 ? SkillState.Known : SkillState.Hidden;

export const slotLevel = ({ Enhance }: EquipSlotData): string => LMgr.Targs(SLOT_LEVEL, Enhance);
export const slotGrade = ({ Star }: EquipSlotData): string =>
  LMgr.Targs(SLOT_GRADE, getEquipSlotQuality(Star));

const STARS = 4;
const STEPS = STARS + 1;

/** Colours of the four stars of a slot: those of its grade, as far as they are lit. */
export const starsOf = (count: number): number[] =>
  Array.from({ length: STARS }, (_, i) => (i < count % STEPS ? Math.floor(count / STEPS) + 1 : 0));
