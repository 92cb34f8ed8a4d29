// Parts of the armies' gear: a kind for each slot of an army, in three grades. Three alike make the next grade.
import { Item_Type } from '../../src/protocol/records/item';
import { Way } from './ways';

interface Grade {
  price: number;
  /** What it adds for its army, a percent being 100. */
  gain: number;
}
const GRADES: readonly Grade[] = [
  { price: 10, gain: 12 },
  { price: 20, gain: 30 },
  { price: 40, gain: 70 },
];
const ALIKE = 3;

/** Their icons, and what they are good for, by turns: attack, defence and health. */
const KINDS = ['item_infantry', 'item_cavalry', 'item_archer', 'item_banner', 'item_buckle'];
const GOOD_FOR = ['attack', 'defence', 'health'];

export const partOf = (kind: number, grade: number): number => 180_101 + 100 * kind + grade;
/** Rows of table MergeItem. */
const recipeOf = (kind: number, grade: number): number => 1 + kind * (GRADES.length - 1) + grade;
const [FOR_PARTS, LAST] = [1, GRADES.length - 1];

const all = KINDS.flatMap((icon, kind) => GRADES.map((row, grade) => ({ icon, kind, grade, ...row })));

/** The kinds by turns; stronger foes have better ones. */
export const spoiledPart = (level: number): number => partOf((level - 1) % KINDS.length, level > 5 ? 1 : 0);

const Item = all.map(({ icon, kind, grade, price, gain }) => ({
  Id: partOf(kind, grade),
  Type: Item_Type.ArmPart,
  ItemType: kind,
  SkillType: grade + 1,
  Quality: grade + 1,
  Icon: icon,
  Price: price,
  UseGain: gain,
  MergeId: grade < LAST ? recipeOf(kind, grade) : 0,
  Name: `item.${partOf(kind, grade)}`,
  Description: `item.about.part.${GOOD_FOR[kind % GOOD_FOR.length]}`,
  JumpUI: [Way.Bandits],
  BuyId: 0,
  Show: `item.show.${grade + 1}`,
}));

const MergeItem = all
  .filter(({ grade }) => grade < LAST)
  .map(({ kind, grade }) => ({
    Id: recipeOf(kind, grade),
    Type: FOR_PARTS,
    Item: [[partOf(kind, grade + 1), 1]],
    Cost: [[partOf(kind, grade), ALIKE]],
  }));

export const partTables = { Item, MergeItem };
