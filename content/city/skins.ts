// Other looks of the city and of marches: what they are bought with, for a week or for good, and what they add.
import { CASTLES } from './looks';

const JADE = 420001;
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

/** `Time`: seconds; 0 is for good. */
const CastleCost = SKINS.flatMap(({ price }, i) => [
  { Id: 2 * i + 1, CastleId: i + 1, Ok: [[JADE, price]], Time: 0 },
  { Id: 2 * i + 2, CastleId: i + 1, Ok: [[JADE, Math.round(price / 5)]], Time: WEEK },
]);

export const skinTables = { Castle, Attribute, CastleCost };
