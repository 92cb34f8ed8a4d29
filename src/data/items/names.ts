// Names of items and the colours of their quality.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { CollectType, Item_Type, type ItemPair, TokenType } from '#protocol/index';
import { ColorDef } from '#types/ColorDef';
import { QuilityColor } from '#types/cdef/items';
import type { TextKey } from '#ui/bindings/texts';
import { itemInfo } from './itemInfo';

/** Followed by a quality: a text with the colour in it. */
const COLOUR_TEXT = 1012;

/** Currencies go by one name, bound or not. */
const TOKEN_NAMES: Partial<Record<TokenType, TextKey>> = {
  [TokenType.Gold]: 20611,
  [TokenType.BindGold]: 20611,
  [TokenType.Food]: 20613,
  [TokenType.BindFood]: 20613,
  [TokenType.Wood]: 20612,
  [TokenType.BindWood]: 20612,
  [TokenType.Iron]: 53401,
  [TokenType.BindIron]: 53401,
  [TokenType.Cash]: 30071,
};

const COLLECT_NAMES: Partial<Record<CollectType, TextKey>> = {
  [CollectType.Food]: 23186,
  [CollectType.Wood]: 23187,
  [CollectType.Iron]: 23188,
  [CollectType.Gold]: 23189,
};

const EQUIP_COLOURS: Partial<Record<number, number>> = {
  [QuilityColor.QUALITY_GREEN]: ColorDef.equip_green,
  [QuilityColor.QUALITY_BLUE]: ColorDef.equip_blue,
  [QuilityColor.QUALITY_PURPLE]: ColorDef.equip_purple,
  [QuilityColor.QUALITY_ORANGE]: ColorDef.equip_orange,
};

/** Colours of `ColorDef` by quality; above them a text keeps its own. */
const QUALITY_NAMES = ['white', 'white', 'green', 'blue', 'violet', 'yellow'] as const;

/** By tier: the name of a slot's grade. */
const SLOT_GRADES = [21544, 21545, 21546, 21547] as const;

/** Tells the console when an item is missing. */
export function getItemCfg(itemId: number): Row<'Item'> | null {
  const row = itemInfo(itemId)?.row ?? null;
  if (!row) console.warn(`没有这个道具id:${itemId}`);
  return row;
}

/** What it's good for; of chests, books and the like also how much they bring. */
export function aboutItem({ Description, UseGain }: Row<'Item'>): string {
  const [spoils] = listCell<ItemPair>(csvMgr.getCsvData('dropItem')?.[UseGain]?.Reward);
  const [item = 0, amount = UseGain] = spoils ?? [];
  return LMgr.TargsStr(LMgr.TC(Description), CMath.numToString(amount), spoils ? getItemName(item) : '');
}

export function getItemName(itemId: number, coloured = false): string {
  const item = itemInfo(itemId);
  if (!item) return '';
  const name = LMgr.TC(item.row.Name);
  return coloured ? getColorString(name, item.quality) : name;
}

/** The short name: of currencies what players call them. */
export function getSortItemName(row: Row<'Item'> | null): string {
  if (!row) return '';
  const name = row.Type === Item_Type.Token && TOKEN_NAMES[row.ItemType as TokenType];
  return name ? LMgr.TN(name) : LMgr.TC(row.Name);
}

export function getResTypeName(type: CollectType): string {
  return LMgr.TN(COLLECT_NAMES[type]);
}

/** For marked-up fields; the language's own template. */
export const getColorString = (text: string, quality: number): string =>
  LMgr.TargsStr(LMgr.byNumber(`${COLOUR_TEXT}${Math.max(1, quality)}`), text);

/** For marked-up fields. */
export function getQualityString(text: string, quality: number, plain = true): string {
  const colour = QUALITY_NAMES[quality];
  const templates = plain ? ColorDef.defaule_type : ColorDef.bold_type;
  return colour ? LMgr.TargsStr(templates[colour], text) : text;
}

export const getEquipColor = (quality: number): number => EQUIP_COLOURS[quality] ?? ColorDef.white;

/** A slot's grade as a name and a step: five steps a name. */
export function getEquipSlotQuality(grade: number): string {
  const name = SLOT_GRADES[Math.floor(grade / 5)];
  return name ? LMgr.Targs(name, grade % 5) : '';
}

/** Who has chosen no head shows the first one. */
export const getPlayerHeadUrl = (head = ''): string =>
  head || (csvMgr.getCsvDataArray('Head')?.[0]?.Head ?? head);

/** Where a player lives; some channels may not tell. */
export const getLocalName = (area: string, fallback = ''): string =>
  ChannelMgr.it().getIsShowArea() ? area || fallback : '';
