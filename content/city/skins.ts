// Other looks of the city and of marches: what they are bought with, for a week or for good, and what they add.
import { FuncType, Item_Type } from '../../src/protocol/records/item';
import { Way } from '../rules/ways';
import { CASTLES } from './looks';

/** Way to the shop. */
const WEEK = 7 * 86_400;
/** Rows of table Attribute that nothing else uses. */
const ATTRIBUTES = 920_000;

export const enum SkinKind {
  City = 1,
  March = 2,
}

interface Skin {
  kind: SkinKind;
  look: number;
  /** Jade for having it for good. */
  price: number;
  /** Attributes for whoever owns it, and while it's worn. */
  owned: Readonly<Record<string, number>>;
  worn: Readonly<Record<string, number>>;
}

const SKINS: readonly Skin[] = [
  { kind: SkinKind.City, look: CASTLES[0] ?? 0, price: 1500, owned: { Gold: 500 }, worn: { AAtt: 300 } },
  { kind: SkinKind.City, look: CASTLES[1] ?? 0, price: 1000, owned: { ResSpeed: 300 }, worn: { ADef: 300 } },
  { kind: SkinKind.March, look: 40_001, price: 800, owned: { Weight: 500 }, worn: { MarchSpeed: 500 } },
];

const Castle = SKINS.map(({ kind, look }, i) => ({
  Id: i + 1,
  SkinType: kind,
  Res: look,
  Name: `castle.${i + 1}`,
  HasAttrId: ATTRIBUTES + 2 * i,
  WearAttrId: ATTRIBUTES + 2 * i + 1,
}));

const Attribute = SKINS.flatMap(({ owned, worn }, i) => [
  { Id: ATTRIBUTES + 2 * i, ...owned },
  { Id: ATTRIBUTES + 2 * i + 1, ...worn },
]);

interface Offer {
  id: number;
  skin: number;
  jade: number;
  /** Seconds; 0 is for good. */
  lasts: number;
}

export const SKIN_OFFERS = SKINS.flatMap(({ price }, i): Offer[] => [
  { id: 2 * i + 1, skin: i + 1, jade: price, lasts: 0 },
  { id: 2 * i + 2, skin: i + 1, jade: Math.round(price / 5), lasts: WEEK },
]);

/** The item that brings the skin. */
export const deedOf = (offer: number): number => 130_200 + offer;

const CastleCost = SKIN_OFFERS.map(({ id, skin }) => ({ Id: id, CastleId: skin, Ok: [[deedOf(id), 1]] }));

const Item = SKIN_OFFERS.map(({ id, skin, lasts }) => ({
  Id: deedOf(id),
  Type: Item_Type.Function,
  ItemType: FuncType.Castle,
  SkillType: 0,
  Quality: lasts ? 4 : 5,
  Icon: SKINS[skin - 1]?.kind === SkinKind.City ? 'item_key' : 'item_armour',
  Price: 0,
  UseGain: id,
  MergeId: 0,
  Name: `castle.${skin}`,
  Description: lasts ? 'skin.forWeek' : 'skin.forGood',
  JumpUI: [Way.BuyIt],
  BuyId: deedOf(id),
  Show: lasts ? 'item.show.7d' : '',
}));

/** Jade for the items. */
export const SKIN_PRICES: Readonly<Record<number, number>> = Object.fromEntries(
  SKIN_OFFERS.map(({ id, jade }) => [deedOf(id), jade]),
);

export const skinTables = { Castle, Attribute, CastleCost, Item };
