// What is in boxes of the bag, by row of table Item.
import { caskets } from './court';

type Pairs = readonly (readonly [item: number, amount: number])[];

export const boxes: Readonly<Record<number, Pairs>> = {
  ...caskets,
  110101: [
    [100013, 5],
    [450001, 5000],
  ],
  110102: [
    [110019, 1],
    [400001, 3000],
  ],
  110103: [
    [110020, 1],
    [110041, 2],
    [420001, 100],
  ],
  120001: [[430001, 5000]],
  120002: [[450001, 5000]],
  120003: [[470001, 2000]],
  120004: [[400001, 3000]],
  120011: [
    [100013, 2],
    [110019, 1],
  ],
  120012: [
    [100015, 1],
    [110020, 1],
    [110070, 1],
  ],
  // Of treasures: who begins, explores and digs finds other pieces of the next map.
  120041: [
    [100013, 5],
    [400001, 5000],
    [220011, 1],
  ],
  120042: [
    [100014, 1],
    [110019, 1],
    [220012, 1],
  ],
  120043: [
    [100015, 1],
    [110020, 1],
    [220013, 1],
  ],
};

export const boxTables = {
  dropItem: Object.entries(boxes).map(([Id, Reward]) => ({ Id: Number(Id), Reward })),
};
